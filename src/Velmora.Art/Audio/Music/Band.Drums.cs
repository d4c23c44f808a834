using Velmora.Art.Audio.Synthesis;
using static Velmora.Art.Audio.Synthesis.Curve;
using static Velmora.Art.Audio.Synthesis.Voice;

namespace Velmora.Art.Audio.Music;

/// <summary>Drums, played with brushes. They have no pitch, so the first number is not used.</summary>
internal static partial class Band
{
    public static Voice Kick(double _, double __, double force, Rng r) =>
        Sine(0.26, Glide(r.Near(118), 54, 0.07)).Pluck(0, 0.002).Plus(Noise(0.02, r).LowPass(900).Pluck(), 0.1 * force);

    public static Voice Tap(double _, double __, double force, Rng r) => Noise(0.2, r)
        .BandPass(r.Near(2600, 0.1), 0.5)
        .Pluck(0.17, 0.003)
        .Plus(Sine(0.09, Glide(230, 185, 0.03)).Pluck(), 0.3 * force);

    public static Voice Sweep(double _, double seconds, double force, Rng r) =>
        Noise(1.1, r).BandPass(((Curve)r.Near(2600, 0.1)).Wobble(0.35, r.Near(1, 0.2)), 0.6).Swell(0.45, 0.6);

    public static Voice Hat(double _, double __, double force, Rng r) =>
        Noise(0.07, r).BandPass(7500, 0.8).Plus(Ring(0.07, 2900, Timbre.Cymbal), 0.3).Pluck(0.06);

    public static Voice Ride(double _, double __, double force, Rng r) => Ring(
        0.9, r.Near(900, 0.04), Timbre.Cymbal, 1.1, f => 0.2 + Hill(f, 4800, 1.6))
        .Plus(Noise(0.9, r).BandPass(5600, 0.7).Pluck(1.1), 0.9)
        .Plus(Ring(0.1, 3300, Timbre.Wood), 0.7 * force)
        .Swell(0.001, 0.4);

    /// <summary>A snare drum, played with sticks for once.</summary>
    public static Voice Snare(double _, double __, double force, Rng r) => Noise(0.19, r)
        .BandPass(r.Near(1900, 0.06), 0.4)
        .Pluck(0.16, 0.001)
        .Plus(Sine(0.12, Glide(265, 178, 0.03)).Pluck(), 0.8)
        .Drive(1.5);
}
