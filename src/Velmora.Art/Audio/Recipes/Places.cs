using static Velmora.Art.Audio.Curve;
using static Velmora.Art.Audio.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Beds that run for as long as the scene does.</summary>
public static class Places
{
    public static Mix HelicopterPropeller(Rng r)                                                // 22 blades in 2 seconds, a turbine over them
    {
        var m = new Mix(2, loop: true);
        for (int i = 0; i < 22; i++)
        {
            double at = .02 + i / 11.0 + r.Next() * .0015, hard = i % 2 == 0 ? 1 : .82;
            m.Add(Noise(.085, r).BandPass(Glide(900, 320, .05), .6).Swell(.012, .06), hard, at, -.15, .1);
            m.Add(Sine(.09, Glide(165, 88, .04)).Swell(.008, .05), .6 * hard, at);
        }
        m.Add(Noise(2, r).Endless().BandPass(900, .5).Shape(((Curve)1).Wobble(.5, 11)), .25, pan: .2);
        return m.Add(Saw(2, ((Curve)1240).Wobble(.002, 1)).Endless().BandPass(2480, 4), .035).Room(.5, 2500);
    }

    static Mix Streets(Rng r, double t)                                                         // the hum of a city, never the same left and right
    {
        var m = new Mix(t, loop: true);
        foreach (int side in (int[])[-1, 1])
        {
            m.Add(Noise(t, r).Endless().LowPass(190).Shape(((Curve)1).Wobble(.2, 2 / t)), .3, pan: side * .7);
            m.Add(Noise(t, r).Endless().BandPass(((Curve)520).Wobble(.3, (2 + side) / t), .4).Shape(((Curve)1).Wobble(.3, 3 / t)), .11, pan: side);
        }
        return m.Add(Saw(t, 100).Endless().BandPass(1300, 3).Shape(((Curve)1).Wobble(.5, 5 / t)), .012, pan: .6);      // a neon sign
    }

    public static Mix EmpireAmbience(Rng r)                                                     // from a roof, two in the morning
    {
        var m = Streets(r, 32);
        foreach (var (at, side) in ((double, double)[])[(1, -1), (7.5, 1), (12, -1), (18.5, 1), (26.5, -1)])           // cars far below
        {
            for (int i = 0; i < 2; i++)
            {
                m.Add(Noise(5, r).BandPass(Sweep(r.Between(800, 1100), 420, 5), .8).Swell(2.4, 2.4), .16, at + i * .8, side * (.7 - 1.4 * i), .2);
            }
        }

        for (int i = 0; i < 16; i++)                                                            // a club, its door open for a while
        {
            m.Add(Sine(.3, Glide(95, 58, .05)).Pluck(0, .01), .1 * Math.Sin((i + .5) / 16 * Math.PI), 13 + i * .52, -.5, .3);
        }

        m.Add(Fm(5.5, 560, .3 / 560, 300).LowPass(1000).Swell(2, 2.8), .024, 21.5, -.7, 1);      // a siren, many blocks away
        m.Add(Saw(2.4, 233.1).Plus(Saw(2.4, 311.1)).LowPass(700).Swell(.3, 1), .05, 9.6, .6, 1); // a night train
        foreach (double at in (double[])[3.5, 6.5])
        {
            m.Add(Ring(5, 293.7, Material.Bell), .05, at, .4, 1);              // the clock
        }

        return m.Room(3.2, 1500);
    }
}
