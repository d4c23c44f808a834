using static Velmora.Art.Audio.Curve;
using static Velmora.Art.Audio.Voice;

namespace Velmora.Art.Audio;

/// <summary>What things are made of, for Voice.Ring.</summary>
public static class Material
{
    public static readonly Mode[]
        // Tuned bar with a soft mallet.
        Bar = [(1, 1, 1), (3.98, 0.22, 0.22), (9.9, 0.05, 0.07)],
        // An electric piano's little fork.
        Tine = [(1, 1, 1), (2, 0.45, 0.5), (3.001, 0.3, 0.35), (4.003, 0.15, 0.25), (7.03, 0.2, 0.08)],
        Wood = [(1, 1, 1), (2.57, 0.5, 0.6), (4.93, 0.25, 0.4)],
        Coin = [(1, 0.8, 1), (1.73, 1, 0.8), (2.41, 0.7, 0.7), (3.62, 0.4, 0.5), (4.37, 0.25, 0.4)],
        // Heavy, soft, warm.
        Gold = [(1, 1, 1), (2.01, 0.5, 0.8), (2.76, 0.5, 0.6), (5.4, 0.25, 0.4), (8.9, 0.1, 0.2)],
        Steel = [
            (1, 1, 1), (1.007, 0.7, 0.9), (2.76, 0.9, 0.8), (2.79, 0.5, 0.7), (4.2, 0.5, 0.6), (5.4, 0.6, 0.5),
            (8.93, 0.4, 0.35), (13.3, 0.2, 0.2),
        ],
        Glass = [(1, 1, 1), (2.32, 0.6, 0.7), (4.25, 0.4, 0.5), (6.63, 0.2, 0.3)],
        Bell = [
            (0.5, 0.6, 1), (1, 1, 0.8), (1.19, 0.6, 0.6), (1.5, 0.3, 0.5), (2, 0.7, 0.5), (2.51, 0.3, 0.35),
            (3.01, 0.3, 0.3), (4.1, 0.2, 0.2),
        ],
        // Plucked a fifth of the way along.
        String = Enumerable.Range(1, 14)
            .Select(
                n => new Mode(
                    n * (1 + n * n * 0.00006),
                    Math.Abs(Math.Sin(n * Math.PI * 0.21)) / Math.Pow(n, 0.9),
                    1 / (1 + 0.28 * (n - 1))))
            .ToArray(),
        Cymbal = Plate(new Rng(7), 36, 1, 18);

    /// <summary>Many unrelated parts between two ratios: plates and cymbals.</summary>
    private static Mode[] Plate(Rng r, int count, double low, double high) => Enumerable.Range(0, count)
        .Select(
            i => new Mode(
                low * Math.Pow(high / low, (i + r.Between(0, 1)) / count),
                r.Between(0.3, 1),
                r.Between(0.5, 1) * (1.1 - 0.7 * i / count)))
        .ToArray();
}

/// <summary>
/// The house band. The same players do the music and the rewards, so everything sounds like one city.
/// </summary>
public static class Band
{
    /// <summary>How much a region around centre counts, width in octaves.</summary>
    private static double Hill(double hz, double centre, double width)
    {
        double d = Math.Log2(hz / centre) / width;
        return Math.Exp(-d * d);
    }

    public static Voice Bass(double hz, double seconds, double force, Rng r) =>
        Ring(seconds + 0.09, hz * r.Near(1, 0.0012), Material.String, 3.2,
                f => (0.6 + Hill(f, 110, 0.7) + 0.8 * Hill(f, 260, 0.6)) / (1 + Math.Pow(f / (500 + 1500 * force), 2)))
            // The finger leaves the string.
            .Plus(Noise(0.03, r).LowPass(700).Pluck(), 0.14).Drive(0.8).Swell(0.004, 0.08);

    public static Voice Vibes(double hz, double seconds, double force, Rng r) => Ring(
        seconds + 0.5,
        hz * r.Near(1, 0.0006),
        Material.Bar,
        4.2 - hz / 500,
        f => 1 / (1 + Math.Pow(f / (1500 + 5000 * force), 2)))
        .Plus(Noise(0.012, r).BandPass(hz * 2, 0.8).Pluck(), 0.12 * force)
        .Shape(((Curve)1).Wobble(0.16, r.Near(4.6, 0.05)))
        .Swell(0.002, 0.42);

    /// <summary>One small tuned bar, gone when the note is: for the interface.</summary>
    public static Voice Chime(double hz, double seconds, double force, Rng r) =>
        Ring(seconds, hz * r.Near(1, 0.001), Material.Bar);

    public static Voice Keys(double hz, double seconds, double force, Rng r) => Ring(
        seconds + 0.16,
        hz * r.Near(1, 0.0008),
        Material.Tine,
        3.6 - hz / 400,
        f => 1 / (1 + Math.Pow(f / (900 + 3200 * force), 2)))
        .Swell(0.003, 0.15);

    /// <summary>
    /// A trumpet with its mute in: thin below, reedy in the middle, with a scoop at the start and a late vibrato.
    /// </summary>
    public static Voice Trumpet(double hz, double seconds, double force, Rng r) => Blown(
        seconds + 0.05,
        Glide(hz * r.Between(0.965, 0.985), hz * r.Near(1, 0.001), 0.09).Wobble(0.007, r.Near(5.1, 0.06), 0.35),
        Glide(0.1, 0.35 + 0.6 * force, 0.1),
        f => (0.3 + 0.8 * Hill(f, 1300, 0.5) + 0.35 * Hill(f, 2600, 0.3)) / (1 + Math.Pow(f / 4200, 4)))
        .Plus(Noise(0.09, r).BandPass(2100, 1.5).Swell(0.02, 0.06), 0.05)
        .Swell(0.04, 0.1);

    /// <summary>Open brass, two players: for winning.</summary>
    public static Voice Brass(double hz, double seconds, double force, Rng r) =>
        Blown(seconds + 0.06, Glide(hz * 0.975, hz, 0.06), Glide(0.1, 0.3 + 0.6 * force, 0.09),
                f => (0.6 + Hill(f, 1000, 0.9)) / (1 + Math.Pow(f / 3800, 3)), players: 2).Swell(0.02, 0.09);

    public static Voice Pad(double hz, double seconds, double force, Rng r) => Blown(
        seconds + 1.2,
        hz,
        ((Curve)(0.2 + 0.4 * force)).Wobble(0.4, 0.19),
        f => 1 / (1 + Math.Pow(f / 900, 3)),
        players: 2)
        .Swell(1, 1.3);

    /// <summary>A low string through an old amplifier: for fights.</summary>
    public static Voice Growl(double hz, double seconds, double force, Rng r) => Saw(
        seconds + 0.03, hz * r.Near(1, 0.001))
        .LowPass(Glide(500 + 1500 * force, 260, 0.09), 1.6)
        .Drive(1.6)
        .Swell(0.003, 0.05);

    // ---- drums, played with brushes; hz is not used ---------------------------------------------

    public static Voice Kick(double _, double __, double force, Rng r) =>
        Sine(0.26, Glide(r.Near(118), 54, 0.07)).Pluck(0, 0.002).Plus(Noise(0.02, r).LowPass(900).Pluck(), 0.1 * force);

    public static Voice Tap(double _, double __, double force, Rng r) => Noise(0.2, r)
        .BandPass(r.Near(2600, 0.1), 0.5)
        .Pluck(0.17, 0.003)
        .Plus(Sine(0.09, Glide(230, 185, 0.03)).Pluck(), 0.3 * force);

    public static Voice Sweep(double _, double seconds, double force, Rng r) =>
        Noise(1.1, r).BandPass(((Curve)r.Near(2600, 0.1)).Wobble(0.35, r.Near(1, 0.2)), 0.6).Swell(0.45, 0.6);

    public static Voice Hat(double _, double __, double force, Rng r) =>
        Noise(0.07, r).BandPass(7500, 0.8).Plus(Ring(0.07, 2900, Material.Cymbal), 0.3).Pluck(0.06);

    public static Voice Ride(double _, double __, double force, Rng r) => Ring(
        0.9, r.Near(900, 0.04), Material.Cymbal, 1.1, f => 0.2 + Hill(f, 4800, 1.6))
        .Plus(Noise(0.9, r).BandPass(5600, 0.7).Pluck(1.1), 0.9)
        .Plus(Ring(0.1, 3300, Material.Wood), 0.7 * force)
        .Swell(0.001, 0.4);

    /// <summary>A snare drum, played with sticks for once.</summary>
    public static Voice Snare(double _, double __, double force, Rng r) => Noise(0.19, r)
        .BandPass(r.Near(1900, 0.06), 0.4)
        .Pluck(0.16, 0.001)
        .Plus(Sine(0.12, Glide(265, 178, 0.03)).Pluck(), 0.8)
        .Drive(1.5);
}
