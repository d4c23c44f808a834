using System.Reflection;
using Velmora.Art.Audio.Synthesis;
using Velmora.Art.Audio.Themes;

namespace Velmora.Tests;

/// <summary>A bar with a beat too many shifts everything that a player plays after it.</summary>
public sealed class Scores
{
    [Fact]
    public void EveryBarHasFourBeats()
    {
        var bars =
            from theme in typeof(CityTheme).Assembly.GetTypes()
            where theme.Namespace == typeof(CityTheme).Namespace
            from part in theme.GetFields(BindingFlags.NonPublic | BindingFlags.Static)
            where part.IsLiteral && part.Name != "Chords"
            from bar in ((string)part.GetRawConstantValue()!).Split('|')
            select (Beats: BeatsOf(bar), Place: $"{theme.Name}, {part.Name}: {bar.Trim()}");
        Assert.NotEmpty(bars);
        Assert.Empty(bars.Where(bar => bar.Beats % 4 != 0).Select(bar => bar.Place));
    }

    /// <summary>Where a note after the last one would begin.</summary>
    private static double BeatsOf(string bar) => Pitch.Read(bar + " C4").Last().Beat;
}
