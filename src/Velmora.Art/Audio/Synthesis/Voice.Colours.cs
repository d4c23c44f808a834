using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>What filters and amplifiers do.</summary>
public sealed partial class Voice
{
    public Voice LowPass(Curve hz, double q = 0.7) => Filter(hz, damping: 1 / q, dry: 0, band: 0, low: 1);

    public Voice HighPass(Curve hz, double q = 0.7) => Filter(hz, damping: 1 / q, dry: 1, band: -1 / q, low: -1);

    public Voice BandPass(Curve hz, double q = 1) => Filter(hz, damping: 1 / q, dry: 0, band: 1 / q, low: 0);

    /// <summary>From here on the end is joined to the start: for beds that fill a whole loop.</summary>
    public Voice Endless()
    {
        _isEndless = true;
        return this;
    }

    /// <summary>Overdrive after levelling: 1 rounds off, 3 growls, 10 is torn.</summary>
    [MethodImpl(Hot)]
    public Voice Drive(double amount)
    {
        float gain = (float)amount / Peak();
        var limit = new Vector<float>(3);
        foreach (ref var row in Rows)
        {
            // Close to a hyperbolic tangent, and much quicker.
            var x = Vector.Min(limit, Vector.Max(-limit, row * gain));
            var square = x * x;
            row = x * (square + limit * 9) / (square * 9 + limit * 9);
        }

        return this;
    }

    /// <summary>
    /// A state variable filter: two memories that feed each other. Its three outputs, the sound itself and what
    /// is around and below the pitch, are mixed.
    /// </summary>
    [MethodImpl(Hot)]
    private Voice Filter(Curve hz, double damping, double dry, double band, double low)
    {
        const int Every = 16;
        var pitch = hz.Start(Every);
        var samples = Samples;
        double around = 0, below = 0;
        band /= 2;
        low /= 2;

        // An endless sound is heard before its start, so that the memories are warm.
        int start = _isEndless ? -Math.Min(samples.Length, Rate / 2) : 0;
        for (int i = start, end; i < samples.Length; i = end)
        {
            end = !hz.Moves && i >= 0 ? samples.Length : Math.Min(i < 0 ? 0 : samples.Length, i + Every);
            double now = Math.Clamp(i < 0 ? hz.From : pitch.Next(), 10, Rate * 0.45);
            double g = Math.Tan(Math.PI * now / Rate);
            double n = 1 / (1 + g * (g + damping));
            double a = 2 * n - 1, b = 2 * g * n, c = 1 - g * b, d = g * b;
            for (int j = i; j < end; j++)
            {
                double x = samples[j < 0 ? j + samples.Length : j];
                double nextAround = a * around - b * below + b * x, nextBelow = b * around + c * below + d * x;
                if (j >= 0)
                {
                    samples[j] = (float)(dry * x + band * (around + nextAround) + low * (below + nextBelow));
                }

                around = nextAround;
                below = nextBelow;
            }
        }

        return this;
    }
}
