using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>Where sounds begin. Pitch moves in steps of up to 32 samples, too fine to hear.</summary>
public sealed partial class Voice
{
    /// <summary>How far the phase of 1 Hz turns in a sample.</summary>
    private const double Turn = Waves.WholeTurn / Rate;

    private static readonly Vector<int> Steps = Vector.CreateSequence(0, 1);

    [MethodImpl(Hot)]
    public static Voice Sine(double seconds, Curve hz)
    {
        var voice = new Voice(seconds);
        var pitch = hz.Start(RowLength);
        int phase = 0;
        foreach (ref var row in voice.Rows)
        {
            int step = (int)(pitch.Next() * Turn);
            row = Waves.Sin(Steps * step + new Vector<int>(phase));
            phase += step * RowLength;
        }

        return voice;
    }

    /// <summary>
    /// A plain buzz: motors, growls, horns far away. Its corners are rounded so that it does not whistle.
    /// </summary>
    [MethodImpl(Hot)]
    public static Voice Saw(double seconds, Curve hz)
    {
        const int Every = 8;
        var voice = new Voice(seconds);
        var pitch = hz.Start(Every);
        var samples = voice.Samples;
        uint step = 1;
        for (int i = 0, phase = 0; i < samples.Length; i++, phase += (int)step)
        {
            if (i % Every == 0)
            {
                step = (uint)(pitch.Next() * Turn);
            }

            uint sinceCorner = (uint)(phase - int.MinValue), untilCorner = (uint)(int.MaxValue - phase);
            float sample = phase * (1f / Waves.HalfTurn);
            if (sinceCorner < step)
            {
                float near = 1 - (float)sinceCorner / step;
                sample += near * near;
            }
            else if (untilCorner < step)
            {
                float near = 1 - (float)untilCorner / step;
                sample -= near * near;
            }

            samples[i] = sample;
        }

        return voice;
    }

    /// <summary>FM: a sine bent by another one ratio times as high. Index 0 is pure, 1 warm, 4 harsh.</summary>
    [MethodImpl(Hot)]
    public static Voice Fm(double seconds, Curve hz, double ratio, Curve index)
    {
        // Radians become a phase in two steps: a whole one is too large to be converted at once.
        const int Part = 65536;
        var voice = new Voice(seconds);
        Walker pitch = hz.Start(RowLength), strength = index.Start(RowLength);
        int phase = 0, otherPhase = 0;
        foreach (ref var row in voice.Rows)
        {
            double turn = pitch.Next() * Turn;
            int step = (int)turn, otherStep = (int)(turn * ratio);
            var bend = Waves.Sin(Steps * otherStep + new Vector<int>(otherPhase))
                * (float)(strength.Next() / Math.Tau * Part);
            row = Waves.Sin(Steps * step + new Vector<int>(phase) + Vector.ConvertToInt32(bend) * Part);
            phase += step * RowLength;
            otherPhase += otherStep * RowLength;
        }

        return voice;
    }

    [MethodImpl(Hot)]
    public static Voice Noise(double seconds, Rng r)
    {
        var voice = new Voice(seconds);
        foreach (ref float sample in voice.Samples)
        {
            sample = r.Next();
        }

        return voice;
    }

    /// <summary>
    /// A struck thing: a few sines that die away by themselves (see Timbre). The first is gone after decay seconds.
    /// </summary>
    public static Voice Ring(
        double seconds, double hz, Mode[] modes, double decay = 0, Func<double, double>? colour = null)
    {
        var voice = new Voice(seconds);
        double longest = decay > 0 ? decay : seconds;
        foreach (var mode in modes)
        {
            double pitch = hz * mode.Ratio;
            voice.AddMode(pitch, mode.Gain * (colour?.Invoke(pitch) ?? 1), mode.Length * longest);
        }

        return voice;
    }

    /// <summary>A sine that dies away: a number that turns and shrinks, two rows at a time.</summary>
    [MethodImpl(Hot)]
    private void AddMode(double hz, double gain, double decay)
    {
        if (hz > Rate * 0.45)
        {
            return;
        }

        int rowsHeard = (int)Math.Min(_fullLength, decay * Rate * 1.4) / RowLength;
        var turn = Complex.FromPolarCoordinates(Math.Pow(0.001, 1 / (decay * Rate)), Math.Tau * hz / Rate);
        Span<float> real = stackalloc float[2 * RowLength], imaginary = stackalloc float[2 * RowLength];
        Complex now = gain, twoRows = 1;
        for (int i = 0; i < real.Length; i++)
        {
            real[i] = (float)now.Real;
            imaginary[i] = (float)now.Imaginary;
            now *= turn;
            twoRows *= turn;
        }

        Vector<float> x = new(real), y = new(imaginary);
        Vector<float> nextX = new(real[RowLength..]), nextY = new(imaginary[RowLength..]);
        Vector<float> c = new((float)twoRows.Real), d = new((float)twoRows.Imaginary);
        var rows = Rows;
        for (int i = 0; i < rowsHeard; i += 2)
        {
            rows[i] += y;
            if (i + 1 < rowsHeard)
            {
                rows[i + 1] += nextY;
            }

            (x, y) = (x * c - y * d, x * d + y * c);
            (nextX, nextY) = (nextX * c - nextY * d, nextX * d + nextY * c);
        }
    }
}
