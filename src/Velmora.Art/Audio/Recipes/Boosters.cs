using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;
using static Velmora.Art.Audio.Synthesis.Curve;
using static Velmora.Art.Audio.Synthesis.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>What flies through the arena, and what gets people up again.</summary>
internal static class Boosters
{
    /// <summary>An arm swings, and off it goes.</summary>
    public static Mix FirstThrow(Rng r) => new Mix(0.4)
        .Add(Noise(0.08, r).BandPass(570, 1).Swell(0.03, 0.04), 0.4, pan: -0.5)
        .Add(Noise(0.22, r).BandPass(Sweep(820, 2800, 0.2), 1.6).Swell(0.11, 0.11), 0.9, at: 0.05)
        .Add(Sine(0.2, Sweep(330, 740, 0.18)).Swell(0.1, 0.08), 0.25, at: 0.06, pan: 0.4);

    /// <summary>A bottle that turns over and over.</summary>
    public static Mix SecondThrow(Rng r) => new Mix(0.5)
        .Add(Ring(0.06, 1480, Timbre.Glass), 0.35, pan: -0.5)
        .Add(Noise(0.42, r).BandPass(2600, 2.2).Shape(((Curve)1).Wobble(0.95, 13)).Swell(0.05, 0.2), 0.8, at: 0.03)
        .Add(Blown(0.4, 415, 0.1, _ => 1).Shape(((Curve)1).Wobble(0.95, 13)).Swell(0.05, 0.2), 0.3, 0.03, pan: 0.3);

    /// <summary>With both hands, since it is heavy.</summary>
    public static Mix ThirdThrow(Rng r) => new Mix(0.5)
        .Add(Noise(0.13, r).BandPass(Sweep(1500, 2600, 0.12), 0.7).Swell(0.02, 0.09), 0.4, pan: -0.4)
        .Add(Noise(0.3, r).LowPass(Sweep(1300, 360, 0.3), 1.3).Swell(0.07, 0.2), 1, at: 0.1)
        .Add(Sine(0.3, Sweep(290, 120, 0.28)).Swell(0.08, 0.18), 0.4, at: 0.1, pan: 0.2);

    /// <summary>Pin, a bounce, and then.</summary>
    public static Mix Grenade(Rng r) => Blast(
        new Mix(2.4)
            .Add(Ring(0.2, 3100, Timbre.Coin), 0.16, pan: -0.5)
            .Add(Ring(0.1, 820, Timbre.Steel), 0.2, at: 0.2, pan: -0.2),
        r, at: 0.42, size: 1)
        .Room(1.3, 2500);

    /// <summary>The larger sister: two blows, and splinters that take their time.</summary>
    public static Mix HeavyGrenade(Rng r) => Blast(
        Blast(new Mix(2.9).Add(Ring(0.12, 610, Timbre.Steel), 0.25, pan: -0.3), r, at: 0.2, size: 0.8),
        r, at: 0.36, size: 1.5)
        .Scatter(r, 26, 0.7, 2.1, () => Ring(0.2, r.Between(1400, 4200), Timbre.Steel), 0.14, 0.4)
        .Room(1.5, 3000);

    /// <summary>A fuse in a soup pot, and the lid comes last.</summary>
    public static Mix HandmadeBomb(Rng r) => Blast(
        new Mix(2.6).Add(
            Noise(0.7, r).BandPass(4200, 0.8).Shape(((Curve)1).Wobble(0.5, 19)).Swell(0.04, 0.02), 0.3, pan: -0.2),
        r, at: 0.7, size: 0.9)
        .Add(Ring(0.6, 410, Timbre.Steel), 0.5, at: 0.71, pan: 0.2, send: 0.3)
        .Add(Ring(0.3, 655, Timbre.Steel), 0.35, at: 1.55, pan: 0.5, send: 0.2)
        .Add(Ring(0.25, 690, Timbre.Steel), 0.28, at: 1.74, pan: 0.5, send: 0.2)
        .Add(Ring(0.25, 720, Timbre.Steel), 0.22, at: 1.86, pan: 0.5, send: 0.2)
        .Room(1.1, 2800);

    /// <summary>Three beeps, and the windows of the whole street.</summary>
    public static Mix BigExplosion(Rng r) => Blast(
        new Mix(3.4).Notes(r, Band.Chime, "A5:.5 -:.5 A5:.5 -:.5 D6:1.4", 0.13, 0.3, pan: -0.3),
        r, at: 0.62, size: 2)
        .Scatter(r, 50, 0.75, 2.4, () => Ring(0.25, r.Between(2300, 6500), Timbre.Glass), 0.16, 0.4)
        .Add(Saw(1.6, Sweep(58, 34, 1.5)).LowPass(300).Swell(0.05, 1.2), 0.5, at: 0.65)
        .Room(2, 2400);

    /// <summary>Five layers of wrapping, each with a surprise.</summary>
    public static Mix PartingGift(Rng r)
    {
        var m = new Mix(2.7);
        double[] chain = [0, 0.17, 0.31, 0.43, 0.53];
        for (int i = 0; i < chain.Length; i++)
        {
            Blast(m, r, chain[i], size: 0.45 + i * 0.16, pan: -0.6 + i * 0.3);
        }

        return m.Room(1.4, 2600);
    }

    /// <summary>All white, then only the ears are left.</summary>
    public static Mix Flashbang(Rng r) => new Mix(1.4)
        .Add(Noise(0.16, r).HighPass(900).Drive(8).LowPass(6500).Pluck(0.14, 0.0006), 1, send: 0.2)
        .Add(Sine(0.2, Glide(400, 70, 0.04)).Drive(3).Pluck(), 0.8)
        .Add(Sine(0.8, Glide(2700, 2580, 0.4)).Swell(0.06, 0.7), 0.08, at: 0.06, pan: 0.3)
        .Add(Sine(0.7, 2310).Swell(0.06, 0.6), 0.05, at: 0.08, pan: -0.4)
        .Add(Noise(0.8, r).LowPass(420).Swell(0.1, 0.65), 0.2, at: 0.1)
        .Room(0.8, 2200);

    /// <summary>A tin opens, three gulps, and the heart remembers its job.</summary>
    public static Mix EnergyDrink(Rng r)
    {
        var m = new Mix(2.1)
            .Add(Ring(0.07, 1700, Timbre.Steel), 0.6)
            .Add(Noise(0.3, r).BandPass(5200, 0.7).Pluck(0.28, 0.004), 0.35, at: 0.04, pan: 0.1);
        for (int i = 0; i < 3; i++)
        {
            m.Add(Sine(0.1, Sweep(210 + i * 22, 400 + i * 40, 0.08)).Pluck(0, 0.012), 0.8, at: 0.32 + i * 0.15);
        }

        return m.Notes(r, Band.Vibes, "D5 A5 D6:5", 0.07, 0.45, at: 0.8, send: 0.3).Room(0.7);
    }

    /// <summary>A plaster torn off its roll, and a warm hand.</summary>
    public static Mix SingleRecover(Rng r) => new Mix(2)
        .Add(
            Noise(0.18, r).BandPass(Sweep(1800, 4400, 0.16), 1.5).Shape(((Curve)1).Wobble(0.6, 70)).Swell(0.02, 0.03),
            0.5,
            pan: -0.2)
        .Notes(r, Band.Keys, "F4+C5:1 A4+F5:5", 0.14, 0.75, at: 0.22, send: 0.3)
        .Room(0.9);

    /// <summary>Bottles for everybody, and a toast.</summary>
    public static Mix RecoveryDrinks(Rng r)
    {
        var m = new Mix(2.6);
        double[] clinks = [1568, 1760, 2093, 2349];
        for (int i = 0; i < clinks.Length; i++)
        {
            m.Add(
                Ring(0.5, clinks[i], Timbre.Glass),
                0.5,
                at: i * 0.085 + r.Next() * 0.01,
                pan: i * 0.4 - 0.6,
                send: 0.25);
        }

        return m
            .Scatter(r, 40, 0.3, 1.2, () => Ring(0.02, r.Between(3500, 7000), Timbre.Wood), 0.1)
            .Notes(r, Band.Keys, "C4+F4+A4:1.5 D4+G4+C5:5", 0.2, 0.7, at: 0.42, send: 0.3)
            .Room(1);
    }

    /// <summary>It charges, it fires, and there is a pulse.</summary>
    public static Mix ReviveKit(Rng r) => Heartbeat(Charge(new Mix(3), r, from: 330, shocks: 1), at: 0.95)
        .Notes(r, Band.Vibes, "F5:5", 0.2, 0.4, at: 1.3, send: 0.4)
        .Room(0.9);

    /// <summary>The same for the whole team: clear, clear, clear.</summary>
    public static Mix TeamReviveKit(Rng r) => Heartbeat(Charge(new Mix(3.5), r, from: 196, shocks: 3), at: 1.4)
        .Notes(r, Band.Vibes, "F5 A5 C6:6", 0.1, 0.4, at: 1.75, send: 0.4)
        .Notes(r, Band.Brass, "F4+A4+C5:4", 0.2, 0.4, at: 1.95, send: 0.3)
        .Room(1.1);

    /// <summary>Size 1 is a grenade; what is larger is lower and lasts longer.</summary>
    private static Mix Blast(Mix m, Rng r, double at, double size, double pan = 0)
    {
        double length = 1.3 * Math.Sqrt(size), low = 130 / Math.Sqrt(size);
        double gain = Math.Min(1.2, 0.4 + size * 0.6), small = Math.Min(1, size);
        var crack = Noise(0.02, r).HighPass(2000).Drive(5).LowPass(9000).Pluck(0.02, 0.0004);
        var cloud = Noise(length, r).LowPass(Glide(6500, low, 0.45 * size)).Drive(3).Pluck(length * 0.92, 0.001);
        var weight = Sine(length * 0.7, Glide(low, 30, 0.18)).Drive(2.5).Pluck();
        return m
            .Add(crack, 0.8 * small, at, pan)
            .Add(cloud, gain, at, pan, send: 0.3)
            .Add(weight, gain, at)
            .Scatter(r, (int)(40 * size), at + 0.18, at + 0.5 + length * 0.7, () => Crumb(r), 0.16 * small, 0.2);
    }

    private static Voice Crumb(Rng r) => Noise(0.02, r).BandPass(r.Between(500, 3000), 2).Pluck();

    private static Mix Charge(Mix m, Rng r, double from, int shocks)
    {
        m.Add(Fm(0.5, Sweep(from, from * 4, 0.5), 2, 0.6).Swell(0.2, 0.03), 0.35, pan: 0.2);
        for (int i = 0; i < shocks; i++)
        {
            double at = 0.54 + i * 0.22;
            m.Add(Noise(0.06, r).BandPass(2600, 0.6).Drive(5).LowPass(6000).Pluck(), 0.6, at, i * 0.5 - 0.3);
            m.Add(Sine(0.2, Glide(210, 62, 0.04)).Drive(2).Pluck(), 1, at);
        }

        return m;
    }

    private static Mix Heartbeat(Mix m, double at) => m
        .Add(Sine(0.14, Glide(150, 82, 0.04)).Pluck(0, 0.004), 0.8, at)
        .Add(Sine(0.16, Glide(130, 72, 0.04)).Pluck(0, 0.004), 0.65, at + 0.17);
}
