using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;
using static Velmora.Art.Audio.Synthesis.Curve;
using static Velmora.Art.Audio.Synthesis.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Each thing sounds like what it is made of; tunes use D F G A C, which fit both pieces of music.</summary>
internal static class Rewards
{
    /// <summary>Notes riffled by a thumb, then the till. Its bell changes, so a round of the houses makes a tune.</summary>
    public static Mix CashCollect(Rng r)
    {
        var m = new Mix(0.75);
        for (int i = 0; i < 7; i++)
        {
            m.Add(
                Noise(0.026, r).BandPass(1900 + i * 330, 1.3).Pluck(0, 0.004),
                0.35 + i * 0.05,
                at: i * 0.03,
                pan: -0.4 + i * 0.12);
        }

        return m.Add(Ring(0.5, r.OneOf(1760, 2093, 2349, 2794), Timbre.Bar), 0.55, at: 0.21, send: 0.3)
            .Add(Ring(0.3, 3520, Timbre.Coin), 0.2, at: 0.215)
            .Room(0.5);
    }

    /// <summary>Two bars laid on each other.</summary>
    public static Mix GoldCollect(Rng r) => new Mix(1.1)
        .Add(Ring(0.8, 587.3, Timbre.Gold), 0.7, pan: -0.2, send: 0.25)
        .Add(Ring(0.9, 880, Timbre.Gold), 0.8, at: 0.095, pan: 0.2, send: 0.25)
        .Add(Sine(0.1, Glide(210, 120, 0.03)).Pluck(), 0.6)
        .Scatter(r, 6, 0.1, 0.45, () => Ring(0.25, r.Between(4200, 6400), Timbre.Glass), 0.1, 0.4)
        .Room(0.8);

    /// <summary>A handful of leaves into a bag.</summary>
    public static Mix WeedCollect(Rng r) => new Mix(0.5)
        .Scatter(r, 26, 0, 0.26, () => Noise(0.03, r).BandPass(r.Between(2500, 6500), 1.6).Pluck(0, 0.006), 0.5)
        .Add(Noise(0.2, r).BandPass(Sweep(1400, 3400, 0.2), 0.8).Swell(0.08, 0.1), 0.3)
        .Add(Sine(0.12, Glide(262, 349, 0.05)).Pluck(0, 0.004), 0.75, at: 0.2);

    /// <summary>A sack hits the floor, grit follows.</summary>
    public static Mix ConcreteCollect(Rng r) => new Mix(0.6)
        .Add(Sine(0.22, Glide(180, 84, 0.05)).Pluck(), 1)
        .Add(Noise(0.16, r).LowPass(Glide(2400, 400, 0.1)).Pluck(), 1)
        .Scatter(r, 30, 0.03, 0.42, () => Noise(0.012, r).BandPass(r.Between(700, 2400), 2).Pluck(), 0.3);

    /// <summary>A girder set down on another.</summary>
    public static Mix SteelCollect(Rng r) => new Mix(1)
        .Add(Ring(0.9, r.Near(311), Timbre.Steel), 0.8, pan: -0.15, send: 0.2)
        .Add(Ring(0.5, r.Near(466), Timbre.Steel), 0.5, at: 0.085, pan: 0.25, send: 0.2)
        .Add(Noise(0.03, r).HighPass(2500).Pluck(), 0.4)
        .Add(Sine(0.12, Glide(160, 80, 0.04)).Pluck(), 0.7)
        .Room(0.7);

    /// <summary>Into the coat pocket.</summary>
    public static Mix ItemCollect(Rng r) => new Mix(0.6)
        .Add(Noise(0.09, r).BandPass(Sweep(2600, 900, 0.09), 1.1).Swell(0.02, 0.06), 0.35)
        .Notes(r, Band.Keys, "G4:.5 C5:2", 0.09, 0.8, at: 0.04, send: 0.2)
        .Room(0.5);

    /// <summary>Coins pushed over the counter, drawer shuts.</summary>
    public static Mix SpendGold(Rng r)
    {
        var m = new Mix(0.7);
        double[] fall = [1760, 1568, 1397, 1175, 1047];
        for (int i = 0; i < 5; i++)
        {
            m.Add(
                Ring(0.22, fall[i] * 1.5, Timbre.Coin),
                0.55 - i * 0.05,
                at: i * 0.052 + r.Next() * 0.004,
                pan: 0.4 - i * 0.2);
        }

        return m
            .Add(Ring(0.14, 260, Timbre.Wood), 0.9, at: 0.3)
            .Add(Noise(0.05, r).LowPass(1500).Pluck(), 0.6, at: 0.3);
    }

    /// <summary>Two hammer blows, then the lights come on.</summary>
    public static Mix UpgradeComplete(Rng r) => new Mix(1.9)
        .Add(Ring(0.25, 620, Timbre.Steel), 0.5, pan: -0.3)
        .Add(Sine(0.1, Glide(200, 90, 0.03)).Pluck(), 0.7)
        .Add(Ring(0.25, 700, Timbre.Steel), 0.55, at: 0.14, pan: 0.3)
        .Add(Sine(0.1, Glide(220, 95, 0.03)).Pluck(), 0.7, at: 0.14)
        .Notes(r, Band.Vibes, "D5:.5 F5:.5 A5:.5 C6:6", 0.13, 0.55, at: 0.28, send: 0.3)
        .Notes(r, Band.Brass, "F4+A4+C5:5", 0.13, 0.5, at: 0.475, send: 0.2)
        .Room(1);

    /// <summary>The band signs it off.</summary>
    public static Mix MissionComplete(Rng r) => new Mix(3.2)
        .Notes(r, Band.Trumpet, "C5:.67 D5:.33 F5:.67 G5:.33 A5:3", 0.3, 0.6, send: 0.3)
        .Notes(r, Band.Bass, "C2:.67 -:.33 E2:.67 -:.33 F2:3.5", 0.3, 0.7)
        .Notes(r, Band.Keys, "-:2 A3+D4+G4+C5:3.5", 0.3, 0.6, pan: -0.3, send: 0.2)
        .Notes(r, Band.Hat, "A4 A4:.67 A4:.33", 0.3, 0.25, pan: 0.3)
        .Add(Band.Ride(0, 0, 1, r), 0.2, at: 0.6, pan: 0.3)
        .Add(Band.Kick(0, 0, 1, r), 0.7, at: 0.6)
        .Room(1.3);

    /// <summary>A card turned on felt.</summary>
    private static Mix Flip(Rng r, double length) => new Mix(length)
        .Add(Noise(0.07, r).BandPass(Sweep(1500, 5200, 0.06), 1.2).Swell(0.045, 0.02), 0.45, pan: -0.2)
        .Add(Noise(0.03, r).LowPass(2400).Pluck(), 0.6, at: 0.075)
        .Add(Sine(0.07, Glide(210, 130, 0.02)).Pluck(), 0.5, at: 0.075);

    public static Mix RevealCommon(Rng r) => Flip(r, 0.8)
        .Notes(r, Band.Chime, "F4:3.4", 0.2, 0.55, at: 0.08, send: 0.12)
        .Room(0.4);

    public static Mix RevealEpic(Rng r) => Flip(r, 2.1)
        .Add(Noise(0.4, r).BandPass(Sweep(500, 6000, 0.4), 2).Swell(0.36, 0.04), 0.3, at: 0.08, send: 0.3)
        .Notes(r, Band.Vibes, "D5:.3 A5:.3 C6:.3 E6:5", 0.2, 0.4, at: 0.46, pan: 0.2, send: 0.4)
        .Notes(r, Band.Keys, "D3+F4+A4+C5:6", 0.2, 0.7, at: 0.46, send: 0.3)
        .Add(Sine(0.5, Glide(110, 49, 0.12)).Pluck(), 0.7, at: 0.46)
        .Room(1.4);

    /// <summary>A roll, a hush, then the whole skyline.</summary>
    public static Mix RevealLegendary(Rng r)
    {
        var m = Flip(r, 3.2);
        m.Add(
            Noise(0.9, r).BandPass(2600, 0.5).Shape(((Curve)1).Wobble(0.7, 27)).Swell(0.88, 0.02),
            0.4,
            at: 0.1,
            send: 0.2);
        m.Add(Saw(0.85, Sweep(55, 220, 0.85)).LowPass(Sweep(200, 2400, 0.85), 2).Swell(0.8, 0.03), 0.35, at: 0.1);
        m.Add(Sine(1.2, Glide(120, 36.7, 0.2)).Pluck(), 1, at: 1.02);
        m.Add(Band.Ride(0, 0, 1, r), 0.35, at: 1.02, send: 0.3);
        m.Notes(r, Band.Brass, "D3+A3+F4+E5:1.3", 1, 1, at: 1.02, send: 0.4);
        m.Notes(r, Band.Vibes, "A5 C6 D6 F6 A6:6", 0.09, 0.3, at: 1.12, pan: 0.3, send: 0.5);
        return m.Scatter(r, 18, 1.1, 2.6, () => Ring(0.4, r.Between(3000, 7500), Timbre.Glass), 0.09, 0.6).Room(1.3);
    }

    /// <summary>A cork, the fizz, a toast.</summary>
    public static Mix VipLevelUp(Rng r) => new Mix(2.6)
        .Add(Sine(0.07, Sweep(380, 1150, 0.05)).Pluck(), 0.9)
        .Add(Noise(0.05, r).BandPass(1300).Pluck(), 0.7, send: 0.4)
        .Scatter(r, 70, 0.07, 1.3, () => Ring(0.02, r.Between(4500, 9500), Timbre.Wood), 0.12)
        .Notes(r, Band.Vibes, "F4 G4 A4 C5 D5 F5 G5 A5 C6:9", 0.055, 0.4, at: 0.2, pan: -0.1, send: 0.3)
        .Notes(r, Band.Brass, "A4+D5+F5:.5 -:.5 A4+C5+F5:4", 0.2, 0.55, at: 0.7, send: 0.25)
        .Add(Ring(0.9, 2794, Timbre.Glass), 0.25, at: 0.9, pan: 0.4, send: 0.4)
        .Room(1.2);

    /// <summary>The alarm stops, and nobody saw a thing.</summary>
    public static Mix CrimeSuccess(Rng r) => new Mix(2.7)
        .Add(Fm(0.5, 740, 1, 1.5).Shape(((Curve)1).Wobble(1, 8)).Swell(0.01, 0.05), 0.22, pan: -0.5, send: 0.3)
        .Add(Ring(0.08, 900, Timbre.Steel), 0.5, at: 0.5)
        .Notes(r, Band.Bass, "D2:.67 F2:.33 G2:.67 Ab2:.33 A2 D2:3", 0.27, 0.85, at: 0.55)
        .Notes(r, Band.Trumpet, "-:2 C5:.67 A4:.33 D5:3", 0.27, 0.5, at: 0.55, send: 0.35)
        .Notes(r, Band.Tap, "-:1 A4 - A4", 0.27, 0.45, at: 0.55, pan: 0.2)
        .Notes(r, Band.Keys, "-:3 F3+A3+C4+E4:3", 0.27, 0.5, at: 0.55, pan: -0.3, send: 0.2)
        .Room(1.1);

    /// <summary>A siren catches up, and a cell door falls shut.</summary>
    public static Mix CrimeFailed(Rng r) => new Mix(2.8)
        .Add(Saw(0.36, Sweep(520, 780, 0.34)).LowPass(2200).Swell(0.03, 0.06), 0.4, pan: -0.6, send: 0.3)
        .Add(Saw(0.36, Sweep(780, 520, 0.34)).LowPass(2200).Swell(0.03, 0.06), 0.5, at: 0.34, pan: -0.1, send: 0.3)
        .Add(Ring(1.5, 185, Timbre.Steel), 1, at: 0.82, send: 0.5)
        .Add(Ring(0.5, 415, Timbre.Steel), 0.6, at: 0.84, pan: 0.2, send: 0.4)
        .Add(Sine(0.4, Glide(140, 55, 0.07)).Drive(2).Pluck(), 1, at: 0.82)
        .Add(Ring(0.07, 1500, Timbre.Steel), 0.5, at: 1.16, pan: 0.2, send: 0.3)
        .Notes(r, Band.Bass, "D2:.5 C2:.5 A1:3", 0.3, 0.7, at: 1.3)
        .Room(1.6, 2600);

    /// <summary>The last bell of the week; everybody takes off their hat, and then the band plays.</summary>
    public static Mix WeekOver(Rng r) => new Mix(3.6)
        .Add(Ring(1.8, 698.5, Timbre.Bell), 0.6, pan: -0.3, send: 0.3)
        .Add(Ring(1.8, 880, Timbre.Bell), 0.6, at: 0.3, pan: 0.3, send: 0.3)
        .Notes(r, Band.Brass, "C4+F4+A4:1 D4+G4+C5:1 -:.5 F4+A4+D5:.5 F4+C5+F5:4", 0.3, 0.8, at: 0.65, send: 0.25)
        .Notes(r, Band.Bass, "F2 G2 -:.5 A2:.5 F2:4", 0.3, 0.8, at: 0.65)
        .Notes(r, Band.Vibes, "C5 D5 F5 G5 A5 C6 D6 F6:6", 0.07, 0.3, at: 1.6, pan: 0.2, send: 0.4)
        .Add(Band.Ride(0, 0, 1, r), 0.3, at: 1.55, pan: 0.3)
        .Add(Band.Kick(0, 0, 1, r), 0.8, at: 1.55)
        .Room(1.2);

    /// <summary>Something falls out of the bag.</summary>
    public static Mix ItemDropNormal(Rng r) => Drop(r, 0.6)
        .Notes(r, Band.Chime, "D5:2", 0.14, 0.5, at: 0.1);

    /// <summary>Something heavy falls out of the bag, and it shines.</summary>
    public static Mix ItemDropEpic(Rng r) => Drop(r, 1.5)
        .Notes(r, Band.Vibes, "F5 A5 C6:5", 0.09, 0.5, at: 0.12, pan: 0.2, send: 0.4)
        .Scatter(r, 10, 0.2, 0.9, () => Ring(0.3, r.Between(3200, 6000), Timbre.Glass), 0.1, 0.5)
        .Room(1);

    /// <summary>Everybody turns round for it.</summary>
    public static Mix ItemDropLegendary(Rng r) => Drop(r, 2.4)
        .Add(Ring(1.4, 293.7, Timbre.Gold), 0.8, at: 0.08, send: 0.3)
        .Add(Sine(0.8, Glide(120, 44, 0.12)).Pluck(), 0.9, at: 0.08)
        .Notes(r, Band.Brass, "D4+A4+F5:4", 0.3, 0.6, at: 0.14, send: 0.35)
        .Notes(r, Band.Vibes, "A5 D6 F6 A6:6", 0.08, 0.35, at: 0.3, pan: 0.3, send: 0.5)
        .Room(1.4);

    private static Mix Drop(Rng r, double length) => new Mix(length)
        .Add(Noise(0.08, r).BandPass(Sweep(3200, 1100, 0.08), 1.1).Swell(0.03, 0.04), 0.3, pan: -0.2)
        .Add(Sine(0.13, Glide(200, 100, 0.03)).Pluck(), 0.9, at: 0.08)
        .Add(Ring(0.09, r.Near(510), Timbre.Wood), 0.5, at: 0.08);
}
