using Velmora.Art.Audio;
using Velmora.Art.Audio.Recipes;

namespace Velmora.Tests;

/// <summary>A bar with a beat too many shifts everything that a player plays after it.</summary>
public sealed class Scores
{
    public static TheoryData<string> Parts => [.. typeof(Sheets).GetFields()
        .Select(sheet => sheet.Name)
        .Where(name => !name.EndsWith("Chords"))];

    [Theory]
    [MemberData(nameof(Parts))]
    public void EveryBarHasFourBeats(string part)
    {
        var score = (string)typeof(Sheets).GetField(part)!.GetValue(null)!;
        var bars = score.Split('|');
        Assert.DoesNotContain(bars, bar => BeatsOf(bar) % 4 != 0);
    }

    /// <summary>Where a note after the last one would begin.</summary>
    private static double BeatsOf(string bar) => Pitch.Read(bar + " C4").Last().Beat;
}
