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
internal struct Walker
{
    private readonly double _end, _depth, _growth;
    private readonly int _turn;
    private double _value, _factor = 1, _summand, _grown;
    private int _stepsLeft, _phase;

    public Walker(Curve curve, int every)
    {
        double steps = curve.Seconds * Voice.Rate / every;
        (_value, _end, _depth) = (curve.From, curve.To, curve.Depth);
        _turn = (int)(curve.Speed * every / Voice.Rate * Waves.WholeTurn);
        _growth = curve.After > 0 ? 1 - Math.Exp(-every / (curve.After * Voice.Rate)) : 1;
        if (curve.From == curve.To || steps < 1)
        {
            _value = curve.To;
        }
        else if (curve.Even)
        {
            _factor = Math.Pow(curve.To / curve.From, 1 / steps);
            _stepsLeft = (int)steps;
        }
        else
        {
            _factor = Math.Exp(-4 / steps);
            _summand = curve.To * (1 - _factor);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public double Next()
    {
        double now = _value;
        _value = _value * _factor + _summand;
        if (_stepsLeft > 0 && --_stepsLeft == 0)
        {
            (_value, _factor) = (_end, 1);
        }

        if (_depth == 0)
        {
            return now;
        }

        _phase += _turn;
        _grown += (1 - _grown) * _growth;
        return now * (1 + _depth * _grown * Waves.Sin(new Vector<int>(_phase))[0]);
    }
}
