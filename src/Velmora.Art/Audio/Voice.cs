using System.Buffers;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Velmora.Art.Audio;

/// <summary>
/// One ringing part of a struck thing: its pitch against the lowest, its strength, how long it lasts against the
/// first.
/// </summary>
public readonly record struct Mode(double Ratio, double Gain, double Length)
{
    public static implicit operator Mode((double Ratio, double Gain, double Length) m) =>
        new(m.Ratio, m.Gain, m.Length);
}

/// <summary>
/// One mono layer of a sound: start from a source, then shape it, each step in place.
/// Adding it to a Mix (or, with Plus, to another voice) uses it up: its memory goes to the next one.
/// </summary>
public sealed class Voice
{
    public const int Rate = 44100;
    private const MethodImplOptions Hot = MethodImplOptions.AggressiveOptimization;
    /// <summary>A row: as many samples as this machine counts at once.</summary>
    private static readonly int Wide = Vector<float>.Count;

    /// <summary>Whole rows, so a little longer than the sound.</summary>
    private float[] all;
    private readonly int length, whole;
    private bool endless;

    public Voice(double seconds)
    {
        length = Math.Max(1, (int)(seconds * Rate + 0.5));
        whole = (length / Wide + 1) * Wide;
        all = ArrayPool<float>.Shared.Rent(whole);
        Array.Clear(all, 0, whole);
    }

    internal void Free()
    {
        ArrayPool<float>.Shared.Return(all);
        all = [];
    }

    public Span<float> S => all.AsSpan(0, length);
    private Span<Vector<float>> Rows => MemoryMarshal.Cast<float, Vector<float>>(all.AsSpan(0, whole));

    // ---- sources (pitch moves in steps of up to 32 samples, too fine to hear) ------------------------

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
            row = Pitch.Sin(Steps * d + new Vector<int>(p));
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
            var bend = Pitch.Sin(Steps * e + new Vector<int>(m)) * (float)(n.Next() / Math.Tau * 65536);
            row = Pitch.Sin(Steps * d + new Vector<int>(p) + Vector.ConvertToInt32(bend) * 65536);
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
    /// A struck thing: a few sines that die away by themselves (see Material). The first is gone after decay seconds.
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

    // ---- loudness over time --------------------------------------------------------------------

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

    // ---- colour --------------------------------------------------------------------------------

    public Voice LowPass(Curve hz, double q = 0.7) => Filter(hz, 1 / q, 0, 0, 1);
    public Voice HighPass(Curve hz, double q = 0.7) => Filter(hz, 1 / q, 1, -1 / q, -1);
    public Voice BandPass(Curve hz, double q = 1) => Filter(hz, 1 / q, 0, 1 / q, 0);

    /// <summary>Lifts (or, below 0 dB, dips) one region: bodies, formants, mutes.</summary>
    public Voice Peak(Curve hz, double q, double db)
    {
        double a = Math.Pow(10, db / 40);
        return Filter(hz, 1 / (q * a), 1, (a * a - 1) / (q * a), 0);
    }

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

    /// <summary>Lays another voice over this one; each counts by its own loudest moment.</summary>
    [MethodImpl(Hot)]
    public Voice Plus(Voice other, double gain = 1, double at = 0)
    {
        var from = S[Math.Min(length, (int)(at * Rate))..];
        Lay(other.S[..Math.Min(other.length, from.Length)], from, (float)gain * Top() / other.Top());
        other.Free();
        return this;
    }

    /// <summary>Adds a to b.</summary>
    [MethodImpl(Hot)]
    internal static void Lay(ReadOnlySpan<float> a, Span<float> b, float gain)
    {
        int i = 0;
        for (; i + Wide <= a.Length; i += Wide)
        {
            (new Vector<float>(b[i..]) + new Vector<float>(a[i..]) * gain).CopyTo(b[i..]);
        }

        for (; i < a.Length; i++)
        {
            b[i] += a[i] * gain;
        }
    }

    /// <summary>The loudest moment.</summary>
    [MethodImpl(Hot)]
    public float Top()
    {
        var top = Vector<float>.Zero;
        float t = 1e-9f;
        foreach (var row in Rows)
        {
            top = Vector.Max(top, Vector.Abs(row));
        }

        for (int k = 0; k < Wide; k++)
        {
            t = Math.Max(t, top[k]);
        }

        return t;
    }
}
