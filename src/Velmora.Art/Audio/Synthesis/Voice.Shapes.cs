using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>Loudness over time.</summary>
public sealed partial class Voice
{
    /// <summary>
    /// Struck: there at once, gone (-60 dB) after decay seconds, or at the end of the voice if not said.
    /// </summary>
    [MethodImpl(Hot)]
    public Voice Pluck(double decay = 0, double attack = 0.001)
    {
        if (decay == 0)
        {
            decay = (double)_length / Rate;
        }

        var samples = Samples;
        int end = Math.Min(samples.Length, (int)(decay * Rate * 1.5));
        int risen = Math.Min(end, (int)(attack * Rate));
        for (int i = 0; i < risen; i++)
        {
            samples[i] *= (float)i / risen;
        }

        float fall = (float)Math.Pow(0.001, 1 / (decay * Rate));
        float gain = 1;
        for (int i = 0; i < end; i++)
        {
            samples[i] *= gain;
            gain *= fall;
        }

        _memory.AsSpan(end, _fullLength - end).Clear();
        return this;
    }

    /// <summary>
    /// Blown or bowed: comes up over attack seconds, holds, and goes during the last release seconds.
    /// </summary>
    [MethodImpl(Hot)]
    public Voice Swell(double attack, double release)
    {
        var samples = Samples;
        int rise = Math.Min(samples.Length, (int)(attack * Rate));
        int fall = Math.Min(samples.Length, (int)(release * Rate));
        for (int i = 0; i < rise; i++)
        {
            samples[i] *= Ease((i + 0.5f) / rise);
        }

        for (int i = 0; i < fall; i++)
        {
            samples[samples.Length - 1 - i] *= Ease((i + 0.5f) / fall);
        }

        return this;
    }

    /// <summary>Any other loudness: a curve, such as a Glide to 0 or a Wobble.</summary>
    [MethodImpl(Hot)]
    public Voice Shape(Curve gain)
    {
        const int Every = 8;
        var gains = gain.Start(Every);
        float now = 0, step = 0, next = (float)gains.Next();
        var samples = Samples;
        for (int i = 0; i < samples.Length; i++)
        {
            if (i % Every == 0)
            {
                now = next;
                next = (float)gains.Next();
                step = (next - now) / Every;
            }

            samples[i] *= now;
            now += step;
        }

        return this;
    }

    /// <summary>From 0 to 1 without a corner.</summary>
    private static float Ease(float share) => share * share * (3 - 2 * share);
}
