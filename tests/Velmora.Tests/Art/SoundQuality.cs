using System.Text.RegularExpressions;
using Velmora.Art.Audio;

namespace Velmora.Tests;

/// <summary>Nobody turns the volume down because of one sound, or takes it for another.</summary>
public sealed partial class SoundQuality
{
    /// <summary>In dB.</summary>
    private const double Tolerance = 1;

    /// <summary>-1 dB.</summary>
    private const int Ceiling = 29_200;

    /// <summary>Loops that are cut anywhere click at 2 to 70, whole ones stay below.</summary>
    private const double Click = 1.5;

    /// <summary>In dB.</summary>
    private const double MostLost = 5;

    /// <summary>In dB. Two takes of one recipe are 1 or 2 apart.</summary>
    private const double Alike = 3;

    /// <summary>Music takes longest, so it comes first.</summary>
    private static readonly Lazy<HeardSound[]> Heard =
        new(() => [.. Sounds.Names.Reverse().AsParallel().Select(name => HeardSound.Of(name))]);

    [Fact]
    public void EveryNameInTheSourceHasASound()
    {
        var names = SourceCode.FilesOfClient()
            .SelectMany(file => SoundName().Matches(File.ReadAllText(file)))
            .Select(match => match.Groups[1].Value)
            .ToHashSet();
        Assert.Superset(new HashSet<string> { "UpgradeStart", "CashCollect", "BottomMenuSwitch" }, names);
        Assert.Empty(names.Except(Sounds.Names));
    }

    [Fact]
    public void EachIsAsLoudAsItsKindAndWhole() => Assert.Empty(
        from sound in Heard.Value
        let difference = sound.Loudness - Sounds.LoudnessOf(sound.Name)
        where Math.Abs(difference) > Tolerance || sound.Peak > Ceiling || sound.Click > Click
        select $"{sound.Name}: {difference:0.0} dB too loud, peak {sound.Peak}, click {sound.Click:0.0}");

    [Fact]
    public void EachIsHeardOnAPhone() => Assert.Empty(
        from sound in Heard.Value
        where sound.LossOnPhones > MostLost
        select $"{sound.Name}: {sound.LossOnPhones:0.0} dB lost");

    [Fact]
    public void NoTwoAreAlike() => Assert.Empty(
        from one in ParallelEnumerable.Range(0, Heard.Value.Length)
        from other in Enumerable.Range(0, one)
        let difference = Heard.Value[one].DifferenceFrom(Heard.Value[other])
        where difference < Alike
        select $"{Heard.Value[other].Name} and {Heard.Value[one].Name}: {difference:0.0} dB");

    /// <summary>Several loud effects come within a second, over all that is heard behind them.</summary>
    [Theory]
    [InlineData(
        "PvpAmbience PvpGunfireLoop", 3,
        "PvpCriticalHit PvpBossDead PvpBossSwitch PvpBooster_Grenade PvpBooster_HeGrenade PvpBooster_BigExplosion PvpBooster_Explosivebelt PvpUseBooster_1")]
    [InlineData("EmpireBackground EmpireAmbience", 5, "UpgradeComplete UpgradeJingle CashCollect GoldCollect SteelCollect ConcreteCollect WeedCollect")]
    public void LoudMomentsStayBelowTheLimitOfTheSpeakers(string behind, int atOnce, string effects)
    {
        var (ground, loud) = (behind.Split(' ').Select(Sounds.Get).ToArray(), effects.Split(' ').Select(Sounds.Get).ToArray());
        var chance = new Random(1);
        var sum = new float[2 * 44_100 * 2];
        var peaks = Enumerable.Range(0, 100).Select(_ =>
        {
            Array.Clear(sum);
            chance.Shuffle(loud);
            Array.ForEach(ground, clip => Add(clip, from: chance.Next(clip.Pcm.Length / 2) * 2, at: 0));
            Array.ForEach(loud[..atOnce], clip => Add(clip, from: 0, at: chance.Next(44_100) * 2));
            return sum.Max(Math.Abs) / short.MaxValue;
        }).ToArray();
        Assert.True(peaks.Max() > 1, "The case is too easy.");
        Assert.InRange(peaks.Max() * Speakers.Headroom, 0, 1);

        void Add(Clip clip, int from, int at)
        {
            for (var i = 0; at + i < sum.Length && (clip.Loop || i < clip.Pcm.Length); i++)
            {
                sum[at + i] += clip.Pcm[(from + i) % clip.Pcm.Length];
            }
        }
    }

    /// <summary>A name where one is played, or handed on to be played.</summary>
    [GeneratedRegex(@"(?:\w*Sound\(|tapSound\b.*|BackgroundMusic\(|Music\b.* = .*|SoundVolume\(|Flyer\(.*|Launch\(.*)""([A-Z]\w+)""")]
    private static partial Regex SoundName();
}
