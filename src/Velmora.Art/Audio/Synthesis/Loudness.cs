using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>How loud people find a sound, in dB.</summary>
public static class Loudness
{
    private const int Rate = Voice.Rate;

    /// <summary>
    /// LUFS-like: K-weighted as in ITU-R BS.1770, but over blocks of 100 ms (the ear's own span) so that taps count
    /// too; blocks 10 dB under the mean are left out.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static double Of(ReadOnlySpan<float> l, ReadOnlySpan<float> r)
    {
        const int Hop = Rate / 40;
        double k = Math.Tan(Math.PI * 1681.97 / Rate), q = k / 0.70717;
        double h = Math.Pow(10, 3.99984 / 20), m = Math.Pow(h, 0.49966677);
        double n = 1 + q + k * k, b0 = (h + m * q + k * k) / n, b1 = 2 * (k * k - h) / n, b2 = (h - m * q + k * k) / n;
        double a1 = 2 * (k * k - 1) / n, a2 = (1 - q + k * k) / n;
        k = Math.Tan(Math.PI * 38.135 / Rate);
        q = k / 0.50033;
        n = 1 + q + k * k;
        double c1 = 2 * (k * k - 1) / n, c2 = (1 - q + k * k) / n;

        // Both halves at once: two ears, two places.
        int half = (l.Length + 2 * Hop - 1) / (2 * Hop), jump = half * Hop;
        var hops = new double[2 * half + 3];
        Vector256<double> s1 = default, s2 = default, t1 = default, t2 = default;
        // The second half warms up on the end of the first.
        for (int hop = -1, i = -Hop; hop < half; hop++)
        {
            var sum = Vector256<double>.Zero;
            for (int end = i + Hop; i < end; i++)
            {
                int j = i + jump;
                bool now = i >= 0 && i < l.Length, then = j < l.Length;
                var x = Vector256.Create(now ? l[i] : 0d, now ? r[i] : 0d, then ? l[j] : 0d, then ? r[j] : 0d);
                var y = x * b0 + s1;
                s1 = x * b1 + s2 - y * a1;
                s2 = x * b2 - y * a2;
                var z = y + t1;
                t1 = t2 - y * 2 - z * c1;
                t2 = y - z * c2;
                sum += z * z;
            }

            if (hop >= 0)
            {
                (hops[hop], hops[hop + half]) = ((sum[0] + sum[1]) / (Hop * 4), (sum[2] + sum[3]) / (Hop * 4));
            }
        }

        int blocks = Math.Max(1, l.Length / Hop - 3);
        double Mean(double over)
        {
            double all = 0;
            int count = 0;
            for (int i = 0; i < blocks; i++)
            {
                double e = hops[i] + hops[i + 1] + hops[i + 2] + hops[i + 3];
                if (e > over)
                {
                    all += e;
                    count++;
                }
            }

            return all / Math.Max(1, count);
        }

        return -0.691 + 10 * Math.Log10(Mean(Mean(1e-7) * 0.1) + 1e-12);
    }
}
