using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>A value that may move while the sound runs; a plain number is one that does not.</summary>
public readonly record struct Curve(
    double From,
    double To,
    double Seconds,
    bool Even = false,
    double Depth = 0,
    double Speed = 0,
    double After = 0)
{
    public static implicit operator Curve(double value) => new(value, value, 0);

    /// <summary>Fast at first, then settles: drums, plucks, scoops.</summary>
    public static Curve Glide(double from, double to, double seconds) => new(from, to, seconds);

    /// <summary>Even in pitch all the way: risers, sirens, fly-bys.</summary>
    public static Curve Sweep(double from, double to, double seconds) => new(from, to, seconds, true);

    /// <summary>Vibrato: depth as a part of the value, speed in Hz, grown in after some seconds.</summary>
    public Curve Wobble(double depth, double speed, double after = 0) =>
        this with { Depth = depth, Speed = speed, After = after };

    internal bool Moves => From != To || Depth != 0;
    internal Walker Start(int every = 1) => new(this, every);
}

/// <summary>Walks a curve, one value every so many samples.</summary>
struct Walker
{
    private readonly double to, depth, grow;
    private readonly int turn;
    private double value, mul = 1, add, grown;
    private int left, phase;

    public Walker(Curve c, int every)
    {
        double steps = c.Seconds * Voice.Rate / every;
        (value, to, depth, turn) = (c.From, c.To, c.Depth, (int)(c.Speed * every / Voice.Rate * 4294967296.0));
        grow = c.After > 0 ? 1 - Math.Exp(-every / (c.After * Voice.Rate)) : 1;
        if (c.From == c.To || steps < 1)
        {
            value = c.To;
            return;
        }

        if (c.Even)
        {
            mul = Math.Pow(c.To / c.From, 1 / steps);
            left = (int)steps;
        }
        else
        {
            mul = Math.Exp(-4 / steps);
            add = c.To * (1 - mul);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public double Next()
    {
        double now = value;
        value = value * mul + add;
        if (left > 0 && --left == 0)
        {
            (value, mul) = (to, 1);
        }

        if (depth == 0)
        {
            return now;
        }

        phase += turn;
        grown += (1 - grown) * grow;
        return now * (1 + depth * grown * Waves.Sin(new Vector<int>(phase))[0]);
    }
}
