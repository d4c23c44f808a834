using Velmora.Art.Audio;
using Velmora.Art.Audio.Synthesis;

namespace Velmora.Tests;

/// <summary>What can be said about a sound without ears.</summary>
internal sealed record HeardSound(string Name, double Loudness, double LossOnPhones, int Peak, double Click, double[] Print)
{
    private const double Silence = -70;

    /// <summary>Small speakers play nothing below.</summary>
    private const double PhoneBass = 250;

    private static readonly double[] Pitches = [.. Enumerable.Range(0, 15).Select(i => 90 * Math.Pow(2, i / 2.0))];

    /// <summary>In seconds. Short ones come first, since a tap is over by then.</summary>
    private static readonly double[] Moments = [0, 0.01, 0.025, 0.05, 0.08, 0.12, 0.18, 0.27, 0.4, 0.6, 0.9];

    public static HeardSound Of(string name, int variant = 0)
    {
        var clip = Sounds.Make(name, variant);
        var left = new float[clip.Pcm.Length / 2];
        var right = new float[left.Length];
        var peak = 0;
        for (var i = 0; i < left.Length; i++)
        {
            int l = clip.Pcm[2 * i], r = clip.Pcm[2 * i + 1];
            (left[i], right[i]) = (l / 32768f, r / 32768f);
            peak = Math.Max(peak, Math.Max(Math.Abs(l), Math.Abs(r)));
        }

        var click = clip.Loop ? ClickBetween(left[^100..], left[..100]) : Math.Max(Math.Abs(left[0]), Math.Abs(left[^1]));
        var (loudness, onPhones) = (LoudnessOf(left, right), LoudnessOf(WithoutBass(left), WithoutBass(right)));
        return new HeardSound(name, loudness, loudness - onPhones, peak, click, PrintOf(left, right));
    }

    /// <summary>The mean difference in dB, over all pitches and moments in which either is heard.</summary>
    public double DifferenceFrom(HeardSound other) => Print
        .Zip(other.Print)
        .Where(pair => pair.First > Silence || pair.Second > Silence)
        .Average(pair => Math.Abs(pair.First - pair.Second));

    private static double LoudnessOf(float[] left, float[] right) => Velmora.Art.Audio.Synthesis.Loudness.Of(left, right);

    private static float[] WithoutBass(float[] x)
    {
        var voice = new Voice((double)x.Length / Voice.Rate);
        x.AsSpan(0, voice.Samples.Length).CopyTo(voice.Samples);
        return voice.HighPass(PhoneBass).Samples.ToArray();
    }

    /// <summary>A click is a sharp bend that stands alone: above 1 it is sharper than everything around it.</summary>
    private static double ClickBetween(float[] end, float[] start)
    {
        float[] x = [.. end, .. start];
        var bends = Enumerable.Range(0, x.Length - 3)
            .Select(i => Math.Abs(x[i] - 3 * x[i + 1] + 3 * x[i + 2] - x[i + 3]))
            .ToArray();
        var join = end.Length - 2;
        return bends[(join - 3)..(join + 4)].Max() / bends[(join - 66)..(join - 3)].Concat(bends[(join + 4)..(join + 66)]).Max();
    }

    private static double[] PrintOf(float[] left, float[] right)
    {
        var length = Math.Min(left.Length, (int)(Moments[^1] * Voice.Rate));
        return [.. Pitches.SelectMany(pitch =>
        {
            var voice = new Voice(Moments[^1]);
            for (var i = 0; i < length; i++)
            {
                voice.Samples[i] = (left[i] + right[i]) / 2;
            }

            voice.BandPass(pitch, 2.8);
            return Moments.Zip(Moments.Skip(1), (from, to) => LevelOf(voice.Samples[Sample(from)..Sample(to)]));
        })];
    }

    private static int Sample(double seconds) => (int)(seconds * Voice.Rate);

    private static double LevelOf(ReadOnlySpan<float> x)
    {
        double sum = 0;
        foreach (var sample in x)
        {
            sum += sample * sample;
        }

        return Math.Max(Silence, 10 * Math.Log10(sum / x.Length + 1e-12));
    }
}
