using static Velmora.Art.Audio.Curve;
using static Velmora.Art.Audio.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Brighter than the street: glass, coins, clockwork.</summary>
public static class Casino
{
    /// <summary>Drums run past their pawls over a small motor.</summary>
    public static Mix SlotMachine_SpinLoop(Rng r)
    {
        var m = new Mix(1.2, loop: true);
        for (int i = 0; i < 24; i++)
        {
            m.Add(
                Ring(0.05, i % 3 == 0 ? 1650 : 1240, Material.Wood),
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

        return m.Add(Saw(1.2, 110).Endless().BandPass(700, 0.8), 0.12).Add(
            Noise(1.2, r).Endless().BandPass(2600, 0.7), 0.07);
    }

    /// <summary>A reel drops into its notch.</summary>
    public static Mix SlotMachine_LandFirst(Rng r) => new Mix(0.5)
        .Add(Ring(0.1, 390, Material.Wood), 0.9)
        .Add(Sine(0.11, Glide(190, 85, 0.03)).Pluck(), 0.9)
        .Add(Noise(0.02, r).BandPass(3000).Pluck(), 0.4)
        .Add(Ring(0.4, 1397, Material.Bar), 0.4, at: 0.02, send: 0.15)
        .Room(0.4);

    /// <summary>The tray fills while the lights run round.</summary>
    public static Mix Casino_Win(Rng r) => new Mix(2.6)
        .Scatter(r, 46, 0.1, 1.7, () => Ring(0.25, r.Between(2600, 4600), Material.Coin), 0.28, 0.2)
        .Notes(r, Band.Vibes, "F5 A5 C6 F5 A5 D6 F5 A5 C6 F6:8", 0.085, 0.5, pan: -0.2, send: 0.3)
        .Notes(r, Band.Brass, "A4+C5+F5:.5 -:.5 A4+D5+F5:.5 -:.5 C5+F5+A5:4", 0.213, 0.6, send: 0.2)
        .Add(Band.Kick(0, 0, 1, r), 0.6, at: 0.85)
        .Add(Band.Ride(0, 0, 1, r), 0.25, at: 0.85, pan: 0.3)
        .Room(1.1);

    /// <summary>One tooth of a golden wheel.</summary>
    public static Mix GoldMachineTick(Rng r) => new Mix(0.12)
        .Add(Ring(0.12, r.Near(2093, 0.01), Material.Gold), 0.8)
        .Add(Noise(0.008, r).HighPass(4000).Pluck(0, 0.002), 0.2)
        .Add(Ring(0.06, 880, Material.Wood), 0.5);

    /// <summary>A ratchet, a stop, and the spring takes it back.</summary>
    public static Mix GoldMachineLeverPull(Rng r)
    {
        var m = new Mix(1);
        for (int i = 0; i < 9; i++)
        {
            m.Add(Ring(0.045, 900 - i * 45, Material.Steel), 0.3 + i * 0.03, at: 0.025 * i + i * i * 0.0011, pan: -0.2);
        }

        return m.Add(Ring(0.3, 230, Material.Steel), 0.8, at: 0.36, send: 0.2)
            .Add(Sine(0.13, Glide(170, 70, 0.04)).Pluck(), 1, at: 0.36)
            .Add(Fm(0.35, Sweep(300, 520, 0.3).Wobble(0.12, 27), 2.76, 1.2).Pluck(), 0.25, at: 0.4, pan: 0.2, send: 0.2)
            .Room(0.5);
    }
}
