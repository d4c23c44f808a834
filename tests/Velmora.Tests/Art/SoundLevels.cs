using Velmora.Art.Audio;

namespace Velmora.Tests;

/// <summary>Nobody turns the volume down because of one sound.</summary>
public sealed class SoundLevels
{
    private const double Softest = -29;
    private const double Loudest = -12.5;

    /// <summary>-1 dB.</summary>
    private const int Ceiling = 29_200;

    /// <summary>Music is levelled by the same code, but takes a hundred times as long to make.</summary>
    [Fact]
    public void AreWithinBounds() =>
        Assert.Empty(Sounds.Names.Where(name => !IsMusic(name)).AsParallel().Select(Fault).OfType<string>());

    private static bool IsMusic(string name) => name.EndsWith("Background") || name.EndsWith("Ambience");

    private static string? Fault(string name)
    {
        var clip = Sounds.Make(name);
        var left = clip.Pcm.Where((_, i) => i % 2 == 0).Select(sample => sample / 32768f).ToArray();
        var right = clip.Pcm.Where((_, i) => i % 2 == 1).Select(sample => sample / 32768f).ToArray();
        var loudness = Clip.Loudness(left, right);
        if (loudness is < Softest or > Loudest)
        {
            return $"{name} has {loudness:0.0} dB";
        }

        if (clip.Pcm.Max(sample => Math.Abs((int)sample)) > Ceiling)
        {
            return $"{name} is torn at its peak";
        }

        return clip.Loop || (clip.Pcm[0] == 0 && clip.Pcm[^1] == 0) ? null : $"{name} clicks at an end";
    }
}
