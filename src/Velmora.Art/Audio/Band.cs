using static Velmora.Art.Audio.Curve;
using static Velmora.Art.Audio.Voice;

namespace Velmora.Art.Audio;

/// <summary>What things are made of, for Voice.Ring.</summary>
public static class Material
{
    public static readonly Mode[]
        Bar = [(1, 1, 1), (3.98, .22, .22), (9.9, .05, .07)],                                   // tuned bar with a soft mallet
        Tine = [(1, 1, 1), (2, .45, .5), (3.001, .3, .35), (4.003, .15, .25), (7.03, .2, .08)],    // an electric piano's little fork
        Wood = [(1, 1, 1), (2.57, .5, .6), (4.93, .25, .4)],
        Coin = [(1, .8, 1), (1.73, 1, .8), (2.41, .7, .7), (3.62, .4, .5), (4.37, .25, .4)],
        Gold = [(1, 1, 1), (2.01, .5, .8), (2.76, .5, .6), (5.4, .25, .4), (8.9, .1, .2)],      // heavy, soft, warm
        Steel = [(1, 1, 1), (1.007, .7, .9), (2.76, .9, .8), (2.79, .5, .7), (4.2, .5, .6), (5.4, .6, .5), (8.93, .4, .35), (13.3, .2, .2)],
        Glass = [(1, 1, 1), (2.32, .6, .7), (4.25, .4, .5), (6.63, .2, .3)],
        Bell = [(.5, .6, 1), (1, 1, .8), (1.19, .6, .6), (1.5, .3, .5), (2, .7, .5), (2.51, .3, .35), (3.01, .3, .3), (4.1, .2, .2)],
        String = Enumerable.Range(1, 14).Select(n =>                                            // plucked a fifth of the way along
            new Mode(n * (1 + n * n * .00006), Math.Abs(Math.Sin(n * Math.PI * .21)) / Math.Pow(n, .9), 1 / (1 + .28 * (n - 1)))).ToArray(),
        Cymbal = Plate(new Rng(7), 36, 1, 18);

    /// <summary>Many unrelated parts between two ratios: plates and cymbals.</summary>
    static Mode[] Plate(Rng r, int count, double low, double high) => Enumerable.Range(0, count).Select(i =>
        new Mode(low * Math.Pow(high / low, (i + r.Between(0, 1)) / count), r.Between(.3, 1), r.Between(.5, 1) * (1.1 - .7 * i / count))).ToArray();
}

/// <summary>The house band. The same players do the music and the rewards, so everything sounds like one city.</summary>
public static class Band
{
    /// <summary>How much a region around centre counts, width in octaves.</summary>
    static double Hill(double hz, double centre, double width) { double d = Math.Log2(hz / centre) / width; return Math.Exp(-d * d); }

    public static Voice Bass(double hz, double seconds, double force, Rng r) =>
        Ring(seconds + .09, hz * r.Near(1, .0012), Material.String, 3.2,
                f => (.6 + Hill(f, 110, .7) + .8 * Hill(f, 260, .6)) / (1 + Math.Pow(f / (500 + 1500 * force), 2)))
            .Plus(Noise(.03, r).LowPass(700).Pluck(), .14)                                      // the finger leaves the string
            .Drive(.8).Swell(.004, .08);

    public static Voice Vibes(double hz, double seconds, double force, Rng r) =>
        Ring(seconds + .5, hz * r.Near(1, .0006), Material.Bar, 4.2 - hz / 500, f => 1 / (1 + Math.Pow(f / (1500 + 5000 * force), 2)))
            .Plus(Noise(.012, r).BandPass(hz * 2, .8).Pluck(), .12 * force)
            .Shape(((Curve)1).Wobble(.16, r.Near(4.6, .05))).Swell(.002, .42);

    /// <summary>One small tuned bar, gone when the note is: for the interface.</summary>
    public static Voice Chime(double hz, double seconds, double force, Rng r) => Ring(seconds, hz * r.Near(1, .001), Material.Bar);

    public static Voice Keys(double hz, double seconds, double force, Rng r) =>
        Ring(seconds + .16, hz * r.Near(1, .0008), Material.Tine, 3.6 - hz / 400, f => 1 / (1 + Math.Pow(f / (900 + 3200 * force), 2)))
            .Swell(.003, .15);

    /// <summary>A trumpet with its mute in: thin below, reedy in the middle, with a scoop at the start and a late vibrato.</summary>
    public static Voice Trumpet(double hz, double seconds, double force, Rng r) =>
        Blown(seconds + .05, Glide(hz * r.Between(.965, .985), hz * r.Near(1, .001), .09).Wobble(.007, r.Near(5.1, .06), .35),
                Glide(.1, .35 + .6 * force, .1), f => (.3 + .8 * Hill(f, 1300, .5) + .35 * Hill(f, 2600, .3)) / (1 + Math.Pow(f / 4200, 4)))
            .Plus(Noise(.09, r).BandPass(2100, 1.5).Swell(.02, .06), .05).Swell(.04, .1);

    /// <summary>Open brass, two players: for winning.</summary>
    public static Voice Brass(double hz, double seconds, double force, Rng r) =>
        Blown(seconds + .06, Glide(hz * .975, hz, .06), Glide(.1, .3 + .6 * force, .09),
                f => (.6 + Hill(f, 1000, .9)) / (1 + Math.Pow(f / 3800, 3)), players: 2).Swell(.02, .09);

    public static Voice Pad(double hz, double seconds, double force, Rng r) =>
        Blown(seconds + 1.2, hz, ((Curve)(.2 + .4 * force)).Wobble(.4, .19), f => 1 / (1 + Math.Pow(f / 900, 3)), players: 2).Swell(1, 1.3);

    // ---- drums, played with brushes; hz is not used ---------------------------------------------

    public static Voice Kick(double _, double __, double force, Rng r) =>
        Sine(.26, Glide(r.Near(118), 54, .07)).Pluck(0, .002).Plus(Noise(.02, r).LowPass(900).Pluck(), .1 * force);

    public static Voice Tap(double _, double __, double force, Rng r) =>
        Noise(.2, r).BandPass(r.Near(2600, .1), .5).Pluck(.17, .003).Plus(Sine(.09, Glide(230, 185, .03)).Pluck(), .3 * force);

    public static Voice Sweep(double _, double seconds, double force, Rng r) =>
        Noise(1.1, r).BandPass(((Curve)r.Near(2600, .1)).Wobble(.35, r.Near(1, .2)), .6).Swell(.45, .6);

    public static Voice Hat(double _, double __, double force, Rng r) =>
        Noise(.07, r).BandPass(7500, .8).Plus(Ring(.07, 2900, Material.Cymbal), .3).Pluck(.06);

    public static Voice Ride(double _, double __, double force, Rng r) =>
        Ring(.9, r.Near(900, .04), Material.Cymbal, 1.1, f => .2 + Hill(f, 4800, 1.6)).Plus(Noise(.9, r).BandPass(5600, .7).Pluck(1.1), .9)
            .Plus(Ring(.1, 3300, Material.Wood), .7 * force).Swell(.001, .4);
}
