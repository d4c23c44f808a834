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
        Span<float> l = mix.L, r = mix.R;
        Unrumble(l, r, mix.Loop);
        if (!mix.Loop)
        {
            int end = EndOf(l, r);
            l = l[..end];
            r = r[..end];
        }

        // The ceiling takes some of the loudness, so it is asked for again.
        double missing = loudness - Loudness.Of(l, r);
        for (int round = 0; round < 5 && Scale(l, r, missing, mix.Loop); round++)
        {
            missing = loudness - Loudness.Of(l, r);
            if (Math.Abs(missing) < Close)
            {
                break;
            }

            missing *= 1.5;
        }

        if (!mix.Loop)
        {
            CloseEnds(l);
            CloseEnds(r);
        }

        return l.Length;
    }

    /// <summary>Where only silence follows.</summary>
    private static int EndOf(Span<float> l, Span<float> r)
    {
        int end = l.Length;
        float quiet = 0.0015f * Math.Max(Times(l, 1), Times(r, 1));
        while (end > 64 && Math.Abs(l[end - 1]) + Math.Abs(r[end - 1]) < quiet)
        {
            end--;
        }

        return end;
    }

    private static void CloseEnds(Span<float> x)
    {
        int start = 24, fade = Math.Min(x.Length / 8, Rate / 50);
        for (int i = 0; i < start; i++)
        {
            x[i] *= (float)i / start;
        }

        for (int i = 0; i < fade; i++)
        {
            float g = (float)i / fade;
            x[^(i + 1)] *= g * g * (3 - 2 * g);
        }
    }

    /// <summary>Two gentle steps below 22 Hz; takes out DC as well.</summary>
    [MethodImpl(Hot)]
    private static void Unrumble(Span<float> l, Span<float> r, bool loop)
    {
        double keep = Math.Exp(-Math.Tau * 22 / Rate), k = 1 - keep;
        Vector128<double> a = default, b = default;
        int n = l.Length;
        for (int i = loop ? -Math.Min(n, Rate) : 0; i < n; i++)
        {
            int at = i < 0 ? i + n : i;
            var x = Vector128.Create((double)l[at], r[at]);
            var y = x - a;
            var z = y - b;
            a = a * keep + x * k;
            b = b * keep + y * k;
            if (i >= 0)
            {
                (l[i], r[i]) = ((float)z[0], (float)z[1]);
            }
        }
    }

    /// <summary>
    /// Louder or softer; where that goes over the ceiling it turns down just before the peak and slowly up again
    /// after it.
    /// </summary>
    [MethodImpl(Hot)]
    private static bool Scale(Span<float> l, Span<float> r, double db, bool loop)
    {
        float gain = (float)Math.Pow(10, db / 20);
        if (Math.Max(Times(l, gain), Times(r, gain)) <= Ceiling)
        {
            return false;
        }

        int first = 0, n = l.Length;
        // Nothing to do long before the first peak or after the last.
        if (!loop)
        {
            while (Math.Abs(l[first]) <= Ceiling && Math.Abs(r[first]) <= Ceiling)
            {
                first++;
            }

            while (Math.Abs(l[n - 1]) <= Ceiling && Math.Abs(r[n - 1]) <= Ceiling)
            {
                n--;
            }

            first = Math.Max(0, first - Rate / 50);
            n = Math.Min(l.Length, n + Rate / 3);
        }

        var over = new float[n];
        float after = MathF.Exp(-1f / (0.05f * Rate)), before = MathF.Exp(-1f / (0.0015f * Rate)), e = 0;
        for (int round = loop ? 0 : 1; round < 2; round++)
        {
            for (int i = first; i < n; i++)
            {
                over[i] = e = Math.Max(Math.Max(Math.Abs(l[i]), Math.Abs(r[i])) / Ceiling - 1, e * after);
            }
        }

        e = 0;
        for (int round = loop ? 0 : 1; round < 2; round++)
        {
            for (int i = n - 1; i >= first; i--)
            {
                over[i] = e = Math.Max(over[i], e * before);
            }
        }

        for (int i = first; i < n; i++)
        {
            float g = 1 / (1 + over[i]);
            l[i] *= g;
            r[i] *= g;
        }

        return true;
    }

    /// <summary>Gives back the new top.</summary>
    [MethodImpl(Hot)]
    private static float Times(Span<float> x, float gain)
    {
        var top = Vector<float>.Zero;
        int i = 0;
        float t = 0;
        for (; i + Vector<float>.Count <= x.Length; i += Vector<float>.Count)
        {
            var v = new Vector<float>(x[i..]) * gain;
            v.CopyTo(x[i..]);
            top = Vector.Max(top, Vector.Abs(v));
        }

        for (; i < x.Length; i++)
        {
            x[i] *= gain;
            t = Math.Max(t, Math.Abs(x[i]));
        }

        for (int k = 0; k < Vector<float>.Count; k++)
        {
            t = Math.Max(t, top[k]);
        }

        return t;
    }
}
