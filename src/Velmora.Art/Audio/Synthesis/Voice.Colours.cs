using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>What filters and amplifiers do.</summary>
public sealed partial class Voice
{
    public Voice LowPass(Curve hz, double q = 0.7) => Filter(hz, 1 / q, 0, 0, 1);
    public Voice HighPass(Curve hz, double q = 0.7) => Filter(hz, 1 / q, 1, -1 / q, -1);
    public Voice BandPass(Curve hz, double q = 1) => Filter(hz, 1 / q, 0, 1 / q, 0);

    /// <summary>From here on the end is joined to the start: for beds that fill a whole loop.</summary>
    public Voice Endless()
    {
        endless = true;
        return this;
    }

    [MethodImpl(Hot)]
    private Voice Filter(Curve hz, double k, double dry, double band, double low)
    {
        const int Every = 16;
        var f = hz.Start(Every);
        var s = S;
        double s1 = 0, s2 = 0;
        band /= 2;
        low /= 2;
        for (int i = endless ? -Math.Min(s.Length, Rate / 2) : 0, end; i < s.Length; i = end)
        {
            end = !hz.Moves && i >= 0 ? s.Length : Math.Min(i < 0 ? 0 : s.Length, i + Every);
            double g = Math.Tan(Math.PI * Math.Clamp(i < 0 ? hz.From : f.Next(), 10, Rate * 0.45) / Rate);
            double n = 1 / (1 + g * (g + k));
            double a = 2 * n - 1, b = 2 * g * n, c = 1 - g * b, d = g * b;
            // A state variable filter: two memories that feed each other.
            for (int j = i; j < end; j++)
            {
                double x = s[j < 0 ? j + s.Length : j], n1 = a * s1 - b * s2 + b * x, n2 = b * s1 + c * s2 + d * x;
                if (j >= 0)
                {
                    s[j] = (float)(dry * x + band * (s1 + n1) + low * (s2 + n2));
                }

                s1 = n1;
                s2 = n2;
            }
        }

        return this;
    }

    /// <summary>Overdrive after levelling: 1 rounds off, 3 growls, 10 is torn.</summary>
    [MethodImpl(Hot)]
    public Voice Drive(double amount)
    {
        float g = (float)amount / Top();
        var three = new Vector<float>(3);
        foreach (ref var row in Rows)
        {
            var x = Vector.Min(three, Vector.Max(-three, row * g));
            var q = x * x;
            row = x * (q + three * 9) / (q * 9 + three * 9);
        }

        return this;
    }
}
