using Velmora.Art.Audio.Synthesis;
using static Velmora.Art.Audio.Synthesis.Curve;
using static Velmora.Art.Audio.Synthesis.Voice;

namespace Velmora.Art.Audio.Music;

/// <summary>
/// The house band. The same players do the music and the rewards, so everything sounds like one city.
/// </summary>
internal static partial class Band
{
    /// <summary>How much a region around centre counts, width in octaves.</summary>
    private static double Hill(double hz, double centre, double width)
    {
        double d = Math.Log2(hz / centre) / width;
        return Math.Exp(-d * d);
    }

    /// <summary>At the start one hears the finger leave the string.</summary>
    public static Voice Bass(double hz, double seconds, double force, Rng r) => Ring(
        seconds + 0.09,
        hz * r.Near(1, 0.0012),
        Timbre.String,
        3.2,
        f => (0.6 + Hill(f, 110, 0.7) + 0.8 * Hill(f, 260, 0.6)) / (1 + Math.Pow(f / (500 + 1500 * force), 2)))
        .Plus(Noise(0.03, r).LowPass(700).Pluck(), 0.14)
        .Drive(0.8)
        .Swell(0.004, 0.08);

    public static Voice Vibes(double hz, double seconds, double force, Rng r) => Ring(
        seconds + 0.5,
        hz * r.Near(1, 0.0006),
        Timbre.Bar,
        4.2 - hz / 500,
        f => 1 / (1 + Math.Pow(f / (1500 + 5000 * force), 2)))
        .Plus(Noise(0.012, r).BandPass(hz * 2, 0.8).Pluck(), 0.12 * force)
        .Shape(((Curve)1).Wobble(0.16, r.Near(4.6, 0.05)))
        .Swell(0.002, 0.42);

    /// <summary>One small tuned bar, gone when the note is: for the interface.</summary>
    public static Voice Chime(double hz, double seconds, double force, Rng r) =>
        Ring(seconds, hz * r.Near(1, 0.001), Timbre.Bar);

    public static Voice Keys(double hz, double seconds, double force, Rng r) => Ring(
        seconds + 0.16,
        hz * r.Near(1, 0.0008),
        Timbre.Tine,
        3.6 - hz / 400,
        f => 1 / (1 + Math.Pow(f / (900 + 3200 * force), 2)))
        .Swell(0.003, 0.15);

    /// <summary>Nylon strings: for the road.</summary>
    public static Voice Guitar(double hz, double seconds, double force, Rng r) => Ring(
        seconds + 0.25,
        hz * r.Near(1, 0.001),
        Timbre.String,
        2.6 - hz / 400,
        f => (0.5 + Hill(f, 230, 0.6) + 0.5 * Hill(f, 950, 0.8)) / (1 + Math.Pow(f / (1100 + 2600 * force), 2)))
        .Plus(Noise(0.01, r).BandPass(1700).Pluck(), 0.1 * force)
        .Swell(0.002, 0.2);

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
    public static Voice Brass(double hz, double seconds, double force, Rng r) => Blown(
        seconds + 0.06,
        Glide(hz * 0.975, hz, 0.06),
        Glide(0.1, 0.3 + 0.6 * force, 0.09),
        f => (0.6 + Hill(f, 1000, 0.9)) / (1 + Math.Pow(f / 3800, 3)),
        players: 2)
        .Swell(0.02, 0.09);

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
}
