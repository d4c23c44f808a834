using System.Globalization;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio;

/// <summary>Repeatable chance: the same seed always gives the same sound.</summary>
public sealed class Rng(uint seed)
{
    private uint state = (seed ^ 0x9E3779B9) * 2654435769 | 1;

    /// <summary>Anything from -1 to 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Next()
    {
        uint s = state;
        s ^= s << 13;
        s ^= s >> 17;
        s ^= s << 5;
        state = s;
        return (int)s * (1f / 2147483648f);
    }

    public double Between(double low, double high) => low + (high - low) * (Next() * 0.5 + 0.5);
    public double Near(double value, double part = 0.015) => value * (1 + part * Next());
    public bool Chance(double part) => Between(0, 1) < part;
}

/// <summary>A value that may move while the sound runs; a plain number is one that does not.</summary>
public readonly record struct Curve(double From, double To, double Seconds, bool Even = false,
    double Depth = 0, double Speed = 0, double After = 0)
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
        return now * (1 + depth * grown * Pitch.Sin(new Vector<int>(phase))[0]);
    }
}

/// <summary>Note names to Hz, and text to notes.</summary>
public static class Pitch
{
    /// <summary>"Bb3" to 58.</summary>
    public static int Key(string name)
    {
        int octave = name.Length - 1;
        return 12 * (name[octave] - '0' + 1) + Class(name[..octave]);
    }

    /// <summary>"Bb" to 10.</summary>
    public static int Class(string name) =>
        "C D EF G A B".IndexOf(name[0]) + name.Count(c => c == '#') - name.Skip(1).Count(c => c == 'b');

    public static double Hz(double key) => 440 * Math.Pow(2, (key - 69) / 12);
    public static double Hz(string name) => Hz(Key(name));

    /// <summary>
    /// "D4:1.5 -:.5 F4+A4 | G4:2": each note is name:beats (1 beat if not said), + sounds notes together,
    /// - rests, and | is only for the eye.
    /// </summary>
    public static IEnumerable<(double Beat, double Beats, int[] Keys)> Read(string text)
    {
        double beat = 0;
        foreach (var word in text.Split([' ', '|', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            var part = word.Split(':');
            double beats = part.Length > 1 ? double.Parse(part[1], CultureInfo.InvariantCulture) : 1;
            if (part[0] != "-")
            {
                yield return (beat, beats, part[0].Split('+').Select(Key).ToArray());
            }

            beat += beats;
        }
    }

    /// <summary>
    /// Sines of a row of phases, where the whole range of int is one turn; good to one part in 100,000 and quick.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector<float> Sin(Vector<int> phase)
    {
        var x = Vector.ConvertToSingle(phase) * (MathF.Tau / 4294967296f);
        var half = new Vector<float>(MathF.PI / 2);
        var z = half - Vector.Abs(Vector.Abs(x) - half);
        var q = z * z;
        z *= Vector<float>.One - q * (
            new Vector<float>(1 / 6f) - q * (
                new Vector<float>(1 / 120f) - q * (new Vector<float>(1 / 5040f) - q * (1 / 362880f))));
        return Vector.ConditionalSelect(Vector.LessThan(x, Vector<float>.Zero), -z, z);
    }
}
