using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;
using static Velmora.Art.Audio.Synthesis.Curve;
using static Velmora.Art.Audio.Synthesis.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Beds that run for as long as the scene does.</summary>
internal static class Places
{
    /// <summary>22 blades in 2 seconds, a turbine over them.</summary>
    public static Mix HelicopterPropeller(Rng r)
    {
        var m = new Mix(2, loop: true);
        for (int i = 0; i < 22; i++)
        {
            double at = 0.02 + i / 11.0 + r.Next() * 0.0015, hard = i % 2 == 0 ? 1 : 0.82;
            m.Add(Noise(0.085, r).BandPass(Glide(900, 320, 0.05), 0.6).Swell(0.012, 0.06), hard, at, -0.15, 0.1);
            m.Add(Sine(0.09, Glide(165, 88, 0.04)).Swell(0.008, 0.05), 0.6 * hard, at);
        }

        m.Add(Noise(2, r).Endless().BandPass(900, 0.5).Shape(((Curve)1).Wobble(0.5, 11)), 0.25, pan: 0.2);
        return m.Add(Saw(2, ((Curve)1240).Wobble(0.002, 1)).Endless().BandPass(2480, 4), 0.035).Room(0.5, 2500);
    }

    /// <summary>The hum of a city, never the same left and right.</summary>
    private static Mix Streets(Rng r, double t)
    {
        var m = new Mix(t, loop: true);
        foreach (int side in (int[])[-1, 1])
        {
            m.Add(Noise(t, r).Endless().LowPass(190).Shape(((Curve)1).Wobble(0.2, 2 / t)), 0.3, pan: side * 0.7);
            m.Add(
                Noise(t, r)
                    .Endless()
                    .BandPass(((Curve)520).Wobble(0.3, (2 + side) / t), 0.4)
                    .Shape(((Curve)1).Wobble(0.3, 3 / t)),
                0.11,
                pan: side);
        }

        // A neon sign.
        return m.Add(Saw(t, 100).Endless().BandPass(1300, 3).Shape(((Curve)1).Wobble(0.5, 5 / t)), 0.012, pan: 0.6);
    }

    /// <summary>From a roof, two in the morning.</summary>
    public static Mix EmpireAmbience(Rng r)
    {
        var m = Streets(r, 32);
        // Cars far below.
        foreach (var (at, side) in ((double, double)[])[(1, -1), (7.5, 1), (12, -1), (18.5, 1), (26.5, -1)])
        {
            for (int i = 0; i < 2; i++)
            {
                m.Add(
                    Noise(5, r).BandPass(Sweep(r.Between(800, 1100), 420, 5), 0.8).Swell(2.4, 2.4),
                    0.16,
                    at + i * 0.8,
                    side * (0.7 - 1.4 * i),
                    0.2);
            }
        }

        // A club, its door open for a while.
        for (int i = 0; i < 16; i++)
        {
            m.Add(
                Sine(0.3, Glide(95, 58, 0.05)).Pluck(0, 0.01),
                0.1 * Math.Sin((i + 0.5) / 16 * Math.PI),
                13 + i * 0.52,
                -0.5,
                0.3);
        }

        // A siren, many blocks away.
        m.Add(Fm(5.5, 560, 0.3 / 560, 300).LowPass(1000).Swell(2, 2.8), 0.024, 21.5, -0.7, 1);
        // A night train.
        m.Add(Saw(2.4, 233.1).Plus(Saw(2.4, 311.1)).LowPass(700).Swell(0.3, 1), 0.05, 9.6, 0.6, 1);
        foreach (double at in (double[])[3.5, 6.5])
        {
            // The clock.
            m.Add(Ring(5, 293.7, Timbre.Bell), 0.05, at, 0.4, 1);
        }

        return m.Room(3.2, 1500);
    }

    /// <summary>Behind a curtain: somebody waits, and the bulbs hum.</summary>
    public static Mix BossRevealAmbience(Rng r)
    {
        const double Length = 12;
        var m = new Mix(Length, loop: true)
            .Add(Saw(Length, 73.5).Endless().LowPass(((Curve)320).Wobble(0.5, 1 / Length), 1.2), 0.3)
            .Add(Saw(Length, 110.25).Endless().LowPass(((Curve)420).Wobble(0.6, 2 / Length), 1.2), 0.16, pan: 0.4)
            .Add(Noise(Length, r).Endless().BandPass(((Curve)900).Wobble(0.5, 1 / Length), 0.6), 0.05, pan: -0.5);
        for (int beat = 0; beat < 8; beat++)
        {
            m.Add(Sine(0.2, Glide(130, 62, 0.05)).Pluck(0, 0.006), 0.55, 0.3 + beat * 1.5, send: 0.2);
            m.Add(Sine(0.2, Glide(115, 58, 0.05)).Pluck(0, 0.006), 0.4, 0.58 + beat * 1.5, send: 0.2);
        }

        return m
            .Notes(r, Band.Vibes, "D4:4 A4:4 F4:4 C5:4", 0.75, 0.34, at: 0.9, pan: 0.3, send: 0.7)
            .Notes(r, Band.Keys, "-:2 D3+A3+E4:6 -:2 D3+Bb3+F4:6", 0.75, 0.3, at: 0.3, pan: -0.3, send: 0.6)
            .Room(2.6, 2200);
    }
}
