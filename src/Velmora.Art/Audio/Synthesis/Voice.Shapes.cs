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
            decay = (double)length / Rate;
        }

        var s = S;
        float fall = (float)Math.Pow(0.001, 1 / (decay * Rate)), g = 1;
        int end = Math.Min(s.Length, (int)(decay * Rate * 1.5)), up = Math.Min(end, (int)(attack * Rate));
        for (int i = 0; i < up; i++)
        {
            s[i] *= (float)i / up;
        }

        for (int i = 0; i < end; i++)
        {
            s[i] *= g;
            g *= fall;
        }

        all.AsSpan(end, whole - end).Clear();
        return this;
    }

    /// <summary>
    /// Blown or bowed: comes up over attack seconds, holds, and goes during the last release seconds.
    /// </summary>
    [MethodImpl(Hot)]
    public Voice Swell(double attack, double release)
    {
        var s = S;
        int a = Math.Min(s.Length, (int)(attack * Rate)), b = Math.Min(s.Length, (int)(release * Rate));
        for (int i = 0; i < a; i++)
        {
            s[i] *= Rise((i + 0.5f) / a);
        }

        for (int i = 0; i < b; i++)
        {
            s[s.Length - 1 - i] *= Rise((i + 0.5f) / b);
        }

        return this;
    }

    private static float Rise(float x) => x * x * (3 - 2 * x);

    /// <summary>Any other loudness: a curve, such as a Glide to 0 or a Wobble.</summary>
    [MethodImpl(Hot)]
    public Voice Shape(Curve gain)
    {
        var g = gain.Start(8);
        float now = 0, step = 0, next = (float)g.Next();
        var s = S;
        for (int i = 0; i < s.Length; i++)
        {
            if (i % 8 == 0)
            {
                now = next;
                next = (float)g.Next();
                step = (next - now) / 8;
            }

            s[i] *= now;
            now += step;
        }

        return this;
    }
}
