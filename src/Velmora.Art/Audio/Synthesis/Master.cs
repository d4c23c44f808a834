using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>The last step: what every sound needs to stand beside the others.</summary>
internal static class Master
{
    private const int Rate = Voice.Rate;
    private const MethodImplOptions Hot = MethodImplOptions.AggressiveOptimization;

    /// <summary>-1.5 dB.</summary>
    private const float Ceiling = 0.84f;

    /// <summary>In dB: less than anybody hears.</summary>
    private const double Close = 0.2;

    /// <summary>
    /// Takes out rumble and dead air, sets the loudness, keeps peaks under the ceiling, closes the ends. Gives back
    /// how many samples are left.
    /// </summary>
    public static int Finish(Mix mix, double loudness)
    {
        Span<float> left = mix.Left, right = mix.Right;
        Unrumble(left, right, mix.Loop);
        if (!mix.Loop)
        {
            int end = EndOf(left, right);
            left = left[..end];
            right = right[..end];
        }

        // The ceiling takes some of the loudness, so it is asked for again.
        double missing = loudness - Loudness.Of(left, right);
        for (int round = 0; round < 5 && Scale(left, right, missing, mix.Loop); round++)
        {
            missing = loudness - Loudness.Of(left, right);
            if (Math.Abs(missing) < Close)
            {
                break;
            }

            missing *= 1.5;
        }

        if (!mix.Loop)
        {
            CloseEnds(left);
            CloseEnds(right);
        }

        return left.Length;
    }

    /// <summary>Where only silence follows.</summary>
    private static int EndOf(Span<float> left, Span<float> right)
    {
        const int Shortest = 64;
        int end = left.Length;
        float quiet = 0.0015f * Math.Max(Amplify(left, 1), Amplify(right, 1));
        while (end > Shortest && Math.Abs(left[end - 1]) + Math.Abs(right[end - 1]) < quiet)
        {
            end--;
        }

        return end;
    }

    private static void CloseEnds(Span<float> samples)
    {
        const int Rise = 24;
        int fall = Math.Min(samples.Length / 8, Rate / 50);
        for (int i = 0; i < Rise; i++)
        {
            samples[i] *= (float)i / Rise;
        }

        for (int i = 0; i < fall; i++)
        {
            float share = (float)i / fall;
            samples[^(i + 1)] *= share * share * (3 - 2 * share);
        }
    }

    /// <summary>Two gentle steps below 22 Hz; takes out DC as well.</summary>
    [MethodImpl(Hot)]
    private static void Unrumble(Span<float> left, Span<float> right, bool loop)
    {
        double keep = Math.Exp(-Math.Tau * 22 / Rate), fresh = 1 - keep;
        Vector128<double> first = default, second = default;
        int length = left.Length;
        for (int i = loop ? -Math.Min(length, Rate) : 0; i < length; i++)
        {
            int at = i < 0 ? i + length : i;
            var sample = Vector128.Create((double)left[at], right[at]);
            var once = sample - first;
            var twice = once - second;
            first = first * keep + sample * fresh;
            second = second * keep + once * fresh;
            if (i >= 0)
            {
                (left[i], right[i]) = ((float)twice[0], (float)twice[1]);
            }
        }
    }

    /// <summary>
    /// Louder or softer; where that goes over the ceiling it turns down just before the peak and slowly up again
    /// after it.
    /// </summary>
    /// <returns>Whether anything went over the ceiling.</returns>
    private static bool Scale(Span<float> left, Span<float> right, double db, bool loop)
    {
        float gain = (float)Math.Pow(10, db / 20);
        if (Math.Max(Amplify(left, gain), Amplify(right, gain)) <= Ceiling)
        {
            return false;
        }

        var (start, end) = loop ? (0, left.Length) : AroundPeaks(left, right);
        TurnDown(left[start..end], right[start..end], loop);
        return true;
    }

    /// <summary>There is nothing to turn down long before the first peak or after the last.</summary>
    [MethodImpl(Hot)]
    private static (int Start, int End) AroundPeaks(Span<float> left, Span<float> right)
    {
        int start = 0, end = left.Length;
        while (Math.Abs(left[start]) <= Ceiling && Math.Abs(right[start]) <= Ceiling)
        {
            start++;
        }

        while (Math.Abs(left[end - 1]) <= Ceiling && Math.Abs(right[end - 1]) <= Ceiling)
        {
            end--;
        }

        return (Math.Max(0, start - Rate / 50), Math.Min(left.Length, end + Rate / 3));
    }

    [MethodImpl(Hot)]
    private static void TurnDown(Span<float> left, Span<float> right, bool loop)
    {
        // A loop is gone through twice, so that its end is felt at its start.
        int rounds = loop ? 2 : 1;
        using var memory = new BriefSamples(left.Length);
        var excess = memory.All;
        float after = MathF.Exp(-1f / (0.05f * Rate)), before = MathF.Exp(-1f / (0.0015f * Rate));
        float now = 0;
        for (int round = 0; round < rounds; round++)
        {
            for (int i = 0; i < excess.Length; i++)
            {
                float peak = Math.Max(Math.Abs(left[i]), Math.Abs(right[i]));
                excess[i] = now = Math.Max(peak / Ceiling - 1, now * after);
            }
        }

        now = 0;
        for (int round = 0; round < rounds; round++)
        {
            for (int i = excess.Length - 1; i >= 0; i--)
            {
                excess[i] = now = Math.Max(excess[i], now * before);
            }
        }

        for (int i = 0; i < excess.Length; i++)
        {
            float gain = 1 / (1 + excess[i]);
            left[i] *= gain;
            right[i] *= gain;
        }
    }

    /// <summary>Gives back the new peak.</summary>
    [MethodImpl(Hot)]
    private static float Amplify(Span<float> samples, float gain)
    {
        var peaks = Vector<float>.Zero;
        int i = 0;
        for (; i + Vector<float>.Count <= samples.Length; i += Vector<float>.Count)
        {
            var row = new Vector<float>(samples[i..]) * gain;
            row.CopyTo(samples[i..]);
            peaks = Vector.Max(peaks, Vector.Abs(row));
        }

        float peak = 0;
        for (; i < samples.Length; i++)
        {
            samples[i] *= gain;
            peak = Math.Max(peak, Math.Abs(samples[i]));
        }

        for (int k = 0; k < Vector<float>.Count; k++)
        {
            peak = Math.Max(peak, peaks[k]);
        }

        return peak;
    }
}
