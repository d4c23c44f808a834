using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;
using static Velmora.Art.Audio.Synthesis.Curve;
using static Velmora.Art.Audio.Synthesis.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Brighter than the street: glass, coins, clockwork.</summary>
internal static class Casino
{
    /// <summary>Drums run past their pawls over a small motor.</summary>
    public static Mix SlotMachine_SpinLoop(Rng r)
    {
        var m = new Mix(1.2, loop: true);
        for (int i = 0; i < 24; i++)
        {
            m.Add(
                Ring(0.05, i % 3 == 0 ? 1650 : 1240, Timbre.Wood),
                r.Between(0.5, 0.7),
                at: i * 0.05 + r.Next() * 0.0015,
                pan: i % 3 * 0.5 - 0.5);
        }

        for (int i = 0; i < 12; i++)
        {
            m.Notes(
                r,
                Band.Keys,
                ((string[])["F5", "A5", "C6", "D6", "C6", "A5"])[i % 6],
                0.08,
                0.22,
                at: i * 0.1,
                pan: 0.2);
        }

        return m
            .Add(Saw(1.2, 110).Endless().BandPass(700, 0.8), 0.12)
            .Add(Noise(1.2, r).Endless().BandPass(2600, 0.7), 0.07);
    }

    /// <summary>A reel drops into its notch. Each one adds a note, so that everybody waits for the third.</summary>
    public static Mix SlotMachine_LandFirst(Rng r) => Land(r, weight: 190, "F5:4").Room(0.4);

    public static Mix SlotMachine_LandSecond(Rng r) => Land(r, weight: 165, "F5:1 A5:4").Room(0.5);

    public static Mix SlotMachine_LandThird(Rng r) => Land(r, weight: 140, "F5:1 A5:1 C6:5")
        .Add(Ring(0.16, 260, Timbre.Steel), 0.5, send: 0.2)
        .Room(0.6);

    /// <summary>The tray fills while the lights run round.</summary>
    public static Mix Casino_Win(Rng r) => new Mix(2.6)
        .Scatter(r, 46, 0.1, 1.7, () => Ring(0.25, r.Between(2600, 4600), Timbre.Coin), 0.28, 0.2)
        .Notes(r, Band.Vibes, "F5 A5 C6 F5 A5 D6 F5 A5 C6 F6:8", 0.085, 0.5, pan: -0.2, send: 0.3)
        .Notes(r, Band.Brass, "A4+C5+F5:.5 -:.5 A4+D5+F5:.5 -:.5 C5+F5+A5:4", 0.213, 0.6, send: 0.2)
        .Add(Band.Kick(0, 0, 1, r), 0.6, at: 0.85)
        .Add(Band.Ride(0, 0, 1, r), 0.25, at: 0.85, pan: 0.3)
        .Room(1.1);

    /// <summary>The tray runs over, and the whole band stands up.</summary>
    public static Mix Casino_Jackpot(Rng r) => new Mix(4.8)
        .Scatter(r, 130, 0.3, 3.6, () => Ring(0.25, r.Between(2400, 4800), Timbre.Coin), 0.24, 0.2)
        .Notes(r, Band.Vibes, "F5 A5 C6 F6 G5 Bb5 D6 G6 A5 C6 F6 A6 A5 C6 F6 A6:12", 0.1, 0.45, pan: -0.2, send: 0.3)
        .Notes(r, Band.Brass, "A4+C5+F5 A4+C5+F5:.5 A4+C5+F5:.5 Bb4+D5+G5 Bb4+D5+G5 C5+F5+A5:6", 0.4, 0.7, send: 0.25)
        .Notes(r, Band.Bass, "F2:2 Bb1:2 F2:6", 0.4, 0.7)
        .Add(Band.Kick(0, 0, 1, r), 0.7)
        .Add(Band.Kick(0, 0, 1, r), 0.9, at: 1.6)
        .Add(Band.Ride(0, 0, 1, r), 0.3, at: 1.6, pan: 0.3)
        .Room(1.2);

    /// <summary>One tooth of a golden wheel.</summary>
    public static Mix GoldMachineTick(Rng r) => new Mix(0.12)
        .Add(Ring(0.12, r.Near(2093, 0.01), Timbre.Gold), 0.8)
        .Add(Noise(0.008, r).HighPass(4000).Pluck(0, 0.002), 0.2)
        .Add(Ring(0.06, 880, Timbre.Wood), 0.5);

    /// <summary>A ratchet, a stop, and the spring takes it back.</summary>
    public static Mix GoldMachineLeverPull(Rng r)
    {
        var m = new Mix(1);
        for (int i = 0; i < 9; i++)
        {
            m.Add(Ring(0.045, 900 - i * 45, Timbre.Steel), 0.3 + i * 0.03, at: 0.025 * i + i * i * 0.0011, pan: -0.2);
        }

        return m.Add(Ring(0.3, 230, Timbre.Steel), 0.8, at: 0.36, send: 0.2)
            .Add(Sine(0.13, Glide(170, 70, 0.04)).Pluck(), 1, at: 0.36)
            .Add(Fm(0.35, Sweep(300, 520, 0.3).Wobble(0.12, 27), 2.76, 1.2).Pluck(), 0.25, at: 0.4, pan: 0.2, send: 0.2)
            .Room(0.5);
    }

    /// <summary>The drums come loose and find their speed; the loop takes over from here.</summary>
    public static Mix SlotMachine_SpinLoopStart(Rng r)
    {
        const double Length = 1.54;
        var m = new Mix(Length);
        double at = 0.06, step = 0.19;
        for (int i = 0; at < Length - 0.05; i++)
        {
            m.Add(Ring(0.05, i % 3 == 0 ? 1650 : 1240, Timbre.Wood), r.Between(0.5, 0.7), at, pan: i % 3 * 0.5 - 0.5);
            at += step;
            step = Math.Max(0.05, step * 0.86);
        }

        return m
            .Add(Ring(0.12, 300, Timbre.Steel), 0.7)
            .Add(Saw(Length, Sweep(48, 110, 0.9)).BandPass(700, 0.8).Swell(0.3, 0.02), 0.2)
            .Add(Noise(Length, r).BandPass(Sweep(900, 2600, 1), 0.7).Swell(0.7, 0.02), 0.08);
    }

    /// <summary>One more coin into the slot.</summary>
    public static Mix SlotMachine_AddCredit(Rng r) => new Mix(0.32)
        .Add(Ring(0.14, r.Near(2950), Timbre.Coin), 0.6, pan: -0.2)
        .Add(Ring(0.12, r.Near(3400), Timbre.Coin), 0.5, at: 0.055)
        .Add(Ring(0.07, 980, Timbre.Wood), 0.6, at: 0.12)
        .Notes(r, Band.Chime, "C6:1.4", 0.1, 0.4, at: 0.12);

    /// <summary>And one back into the hand.</summary>
    public static Mix SlotMachine_RemoveCredit(Rng r) => new Mix(0.32)
        .Add(Ring(0.06, 760, Timbre.Wood), 0.7)
        .Add(Ring(0.16, r.Near(2250), Timbre.Coin), 0.55, at: 0.05, pan: 0.2)
        .Add(Ring(0.13, r.Near(1850), Timbre.Coin), 0.45, at: 0.13, pan: 0.3)
        .Notes(r, Band.Chime, "F5:1.3", 0.1, 0.35, at: 0.05);

    /// <summary>A lit button with a spring.</summary>
    public static Mix SlotMachine_Select(Rng r) => new Mix(0.16)
        .Add(Ring(0.05, r.Near(1960), Timbre.Wood), 0.8)
        .Add(Ring(0.1, 2637, Timbre.Glass), 0.35, at: 0.02, pan: 0.2)
        .Add(Sine(0.06, Glide(330, 240, 0.02)).Pluck(), 0.5);

    /// <summary>The big button, and all lamps at once.</summary>
    public static Mix SlotMachine_StartButton(Rng r) => new Mix(0.75)
        .Add(Ring(0.12, 310, Timbre.Wood), 1)
        .Add(Sine(0.14, Glide(220, 90, 0.04)).Pluck(), 1)
        .Notes(r, Band.Vibes, "F5 A5 C6:3", 0.05, 0.45, at: 0.04, send: 0.25)
        .Add(Noise(0.2, r).BandPass(Sweep(1200, 5000, 0.18), 1).Swell(0.12, 0.06), 0.2, at: 0.03)
        .Room(0.5);

    /// <summary>The house is sorry.</summary>
    public static Mix SlotMachine_Negative(Rng r) => new Mix(0.5)
        .Add(Saw(0.14, 233).LowPass(1300).Swell(0.01, 0.03), 0.6)
        .Add(Saw(0.24, 165).LowPass(1000).Swell(0.01, 0.06), 0.7, at: 0.18)
        .Add(Ring(0.08, 420, Timbre.Wood), 0.6);

    private static Mix Land(Rng r, double weight, string notes) => new Mix(0.7)
        .Add(Ring(0.1, weight * 2.05, Timbre.Wood), 0.9)
        .Add(Sine(0.11, Glide(weight, weight * 0.45, 0.03)).Pluck(), 0.9)
        .Add(Noise(0.02, r).BandPass(3000).Pluck(), 0.4)
        .Notes(r, Band.Chime, notes, 0.08, 0.5, at: 0.02, send: 0.2);
}
