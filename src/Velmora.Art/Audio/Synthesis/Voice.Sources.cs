using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>Where sounds begin. Pitch moves in steps of up to 32 samples, too fine to hear.</summary>
public sealed partial class Voice
{
    /// <summary>Phases are ints: they wrap by themselves.</summary>
    private const double Turn = 4294967296.0 / Rate;
    private static readonly Vector<int> Steps = Vector.CreateSequence(0, 1);

    [MethodImpl(Hot)]
    public static Voice Sine(double seconds, Curve hz)
    {
        var v = new Voice(seconds);
        var f = hz.Start(Wide);
        int p = 0;
        foreach (ref var row in v.Rows)
        {
            int d = (int)(f.Next() * Turn);
            row = Waves.Sin(Steps * d + new Vector<int>(p));
            p += d * Wide;
        }

        return v;
    }

    /// <summary>
    /// A plain buzz: motors, growls, horns far away. Its corners are rounded so that it does not whistle.
    /// </summary>
    [MethodImpl(Hot)]
    public static Voice Saw(double seconds, Curve hz)
    {
        var v = new Voice(seconds);
        var f = hz.Start(8);
        var s = v.S;
        uint d = 1;
        for (int i = 0, p = 0; i < s.Length; i++, p += (int)d)
        {
            if (i % 8 == 0)
            {
                d = (uint)(f.Next() * Turn);
            }

            uint since = (uint)(p - int.MinValue), until = (uint)(int.MaxValue - p);
            float y = p * (1f / 2147483648f);
            if (since < d)
            {
                float t = 1 - (float)since / d;
                y += t * t;
            }
            else if (until < d)
            {
                float t = 1 - (float)until / d;
                y -= t * t;
            }

            s[i] = y;
        }

        return v;
    }

    /// <summary>FM: a sine bent by another one ratio times as high. Index 0 is pure, 1 warm, 4 harsh.</summary>
    [MethodImpl(Hot)]
    public static Voice Fm(double seconds, Curve hz, double ratio, Curve index)
    {
        var v = new Voice(seconds);
        Walker f = hz.Start(Wide), n = index.Start(Wide);
        int p = 0, m = 0;
        foreach (ref var row in v.Rows)
        {
            double now = f.Next() * Turn;
            int d = (int)now, e = (int)(now * ratio);
            var bend = Waves.Sin(Steps * e + new Vector<int>(m)) * (float)(n.Next() / Math.Tau * 65536);
            row = Waves.Sin(Steps * d + new Vector<int>(p) + Vector.ConvertToInt32(bend) * 65536);
            p += d * Wide;
            m += e * Wide;
        }

        return v;
    }

    /// <summary>
    /// Anything blown or bowed, from its overtones: colour says how strong each region in Hz is, bright (0 to 1) how
    /// many overtones join in, players how many play it, each a little out of tune with the others.
    /// </summary>
    [MethodImpl(Hot)]
    public static Voice Blown(double seconds, Curve hz, Curve bright, Func<double, double> colour, int players = 1)
    {
        const int Size = 1024, Run = 32;
        Voice v = new(seconds), soft = new((double)Size / Rate), full = new((double)Size / Rate);
        for (int n = 1; n < 40 && n * hz.To < 12000; n++)
        {
            double c = colour(n * hz.To);
            if (n < 9)
            {
                soft.AddMode((double)Rate / Size * n, c / (n * n * n), 1e6);
            }

            full.AddMode((double)Rate / Size * n, c / n, 1e6);
        }

        // One turn, soft and full side by side.
        var wave = new Vector2[Size + 1];
        for (int i = 0; i <= Size; i++)
        {
            wave[i] = new(soft.all[i % Size], full.all[i % Size]);
        }

        soft.Free();
        full.Free();
        for (int k = 0; k < players; k++)
        {
            Walker f = hz.Start(Run), w = bright.Start(Run);
            uint p = (uint)k * 1300000000;
            double tune = Turn * (1 + (k + 1) / 2 * (k % 2 == 0 ? 0.0021 : -0.0026));
            float next = (float)w.Next();
            for (int i = 0; i < v.length; i += Run)
            {
                float now = next;
                next = (float)w.Next();
                Read(
                    wave, v.S[i..Math.Min(v.length, i + Run)], ref p, (uint)(f.Next() * tune), now, (next - now) / Run);
            }

            if (k == 0)
            {
                for (int i = 0; i <= Size; i++)
                {
                    // The others stand further back, or they would cancel out.
                    wave[i] *= 0.55f;
                }
            }
        }

        return v;
    }

    [MethodImpl(Hot)]
    private static void Read(Vector2[] wave, Span<float> s, ref uint phase, uint turn, float bright, float step)
    {
        uint p = phase;
        for (int i = 0; i < s.Length; i++, p += turn, bright += step)
        {
            var x = wave[p >> 22];
            x += (wave[(p >> 22) + 1] - x) * ((int)(p & 0x3FFFFF) * (1f / 0x400000));
            s[i] += x.X + (x.Y - x.X) * bright;
        }

        phase = p;
    }

    [MethodImpl(Hot)]
    public static Voice Noise(double seconds, Rng r)
    {
        var v = new Voice(seconds);
        var s = v.S;
        for (int i = 0; i < s.Length; i++)
        {
            s[i] = r.Next();
        }

        return v;
    }

    /// <summary>
    /// A struck thing: a few sines that die away by themselves (see Timbre). The first is gone after decay seconds.
    /// </summary>
    public static Voice Ring(
        double seconds, double hz, Mode[] modes, double decay = 0, Func<double, double>? colour = null)
    {
        var v = new Voice(seconds);
        foreach (var m in modes)
        {
            v.AddMode(
                hz * m.Ratio, m.Gain * (colour?.Invoke(hz * m.Ratio) ?? 1), m.Length * (decay > 0 ? decay : seconds));
        }

        return v;
    }

    [MethodImpl(Hot)]
    private void AddMode(double hz, double gain, double decay)
    {
        if (hz > Rate * 0.45)
        {
            return;
        }

        int n = (int)Math.Min(whole, decay * Rate * 1.4) / Wide;
        var turn = Complex.FromPolarCoordinates(Math.Pow(0.001, 1 / (decay * Rate)), Math.Tau * hz / Rate);
        Span<float> re = stackalloc float[2 * Wide], im = stackalloc float[2 * Wide];
        Complex z = gain, jump = 1;
        for (int k = 0; k < re.Length; k++)
        {
            re[k] = (float)z.Real;
            im[k] = (float)z.Imaginary;
            z *= turn;
            jump *= turn;
        }

        Vector<float> x = new(re), y = new(im), u = new(re[Wide..]), v = new(im[Wide..]);
        Vector<float> c = new((float)jump.Real), d = new((float)jump.Imaginary);
        var rows = Rows;
        // Two rows turn at once.
        for (int i = 0; i < n; i += 2)
        {
            rows[i] += y;
            if (i + 1 < n)
            {
                rows[i + 1] += v;
            }

            (x, y, u, v) = (x * c - y * d, x * d + y * c, u * c - v * d, u * d + v * c);
        }
    }
}
