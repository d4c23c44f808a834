using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>
/// How loud people find a sound, in dB. LUFS-like: K-weighted as in ITU-R BS.1770, but over blocks of 100 ms (the ear's
/// own span) so that taps count too; blocks 10 dB under the mean are left out.
/// </summary>
public static class Loudness
{
    private const int Rate = Voice.Rate;

    /// <summary>Blocks overlap: each is four hops long, and one begins with each hop.</summary>
    private const int HopLength = Rate / 40;
    private const int HopsInBlock = 4;

    public static double Of(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        var hops = EnergyOfHops(left, right);
        int blocks = Math.Max(1, left.Length / HopLength - HopsInBlock + 1);
        double all = MeanOfBlocks(hops, blocks, above: 1e-7);
        double loud = MeanOfBlocks(hops, blocks, above: all * 0.1);
        return -0.691 + 10 * Math.Log10(loud + 1e-12);
    }

    private static double MeanOfBlocks(double[] hops, int blocks, double above)
    {
        double sum = 0;
        int count = 0;
        for (int i = 0; i < blocks; i++)
        {
            double energy = hops[i] + hops[i + 1] + hops[i + 2] + hops[i + 3];
            if (energy > above)
            {
                sum += energy;
                count++;
            }
        }

        return sum / Math.Max(1, count);
    }

    /// <summary>Both halves of the sound are heard at once: two ears, two places.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static double[] EnergyOfHops(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        // The head makes what is high louder.
        double k = Math.Tan(Math.PI * 1681.97 / Rate), q = k / 0.70717;
        double high = Math.Pow(10, 3.99984 / 20), middle = Math.Pow(high, 0.49966677), n = 1 + q + k * k;
        double b0 = (high + middle * q + k * k) / n, b1 = 2 * (k * k - high) / n, b2 = (high - middle * q + k * k) / n;
        double a1 = 2 * (k * k - 1) / n, a2 = (1 - q + k * k) / n;

        // What is very low is hardly heard.
        k = Math.Tan(Math.PI * 38.135 / Rate);
        q = k / 0.50033;
        n = 1 + q + k * k;
        double c1 = 2 * (k * k - 1) / n, c2 = (1 - q + k * k) / n;

        int half = (left.Length + 2 * HopLength - 1) / (2 * HopLength), jump = half * HopLength;
        var hops = new double[2 * half + HopsInBlock - 1];
        Vector256<double> s1 = default, s2 = default, t1 = default, t2 = default;

        // It begins a hop early: the second half warms up on the end of the first.
        for (int hop = -1, i = -HopLength; hop < half; hop++)
        {
            var energy = Vector256<double>.Zero;
            for (int end = i + HopLength; i < end; i++)
            {
                int j = i + jump;
                bool isHeard = i >= 0 && i < left.Length, isOtherHeard = j < left.Length;
                var x = Vector256.Create(
                    isHeard ? left[i] : 0d,
                    isHeard ? right[i] : 0d,
                    isOtherHeard ? left[j] : 0d,
                    isOtherHeard ? right[j] : 0d);
                var y = x * b0 + s1;
                s1 = x * b1 + s2 - y * a1;
                s2 = x * b2 - y * a2;
                var z = y + t1;
                t1 = t2 - y * 2 - z * c1;
                t2 = y - z * c2;
                energy += z * z;
            }

            if (hop >= 0)
            {
                hops[hop] = (energy[0] + energy[1]) / (HopLength * HopsInBlock);
                hops[hop + half] = (energy[2] + energy[3]) / (HopLength * HopsInBlock);
            }
        }

        return hops;
    }
}
