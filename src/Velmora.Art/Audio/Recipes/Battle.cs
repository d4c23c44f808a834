using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;
using static Velmora.Art.Audio.Synthesis.Curve;
using static Velmora.Art.Audio.Synthesis.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Low and hard, with a street behind it.</summary>
internal static class Battle
{
    /// <summary>A slapped bass string and the tick of a watch.</summary>
    public static Mix PvpCountdownNumbers(Rng r) => new Mix(0.4)
        .Add(Band.Bass(146.8, 0.16, 1, r).Drive(2).Pluck(0.22), 0.8)
        .Add(Ring(0.12, 587, Timbre.Wood), 0.6)
        .Add(Ring(0.08, 1760, Timbre.Wood), 0.8, send: 0.2)
        .Add(Noise(0.03, r).BandPass(2400).Pluck(), 0.6, send: 0.2)
        .Room(0.4);

    /// <summary>The same, and the brass lets go.</summary>
    public static Mix PvpCountdownAction(Rng r) => new Mix(1)
        .Notes(r, Band.Brass, "D4+A4+D5:1", 0.34, 0.9, send: 0.25)
        .Add(Sine(0.4, Glide(150, 45, 0.08)).Drive(2).Pluck(), 1)
        .Add(Noise(0.25, r).HighPass(2500).Pluck(), 0.4, send: 0.3)
        .Room(0.8);

    private static Voice Shot(Rng r, double weight) => Noise(0.19, r)
        .LowPass(Glide(9000, 500 + 300 / weight, 0.05))
        .Pluck(0.17, 0.0004)
        .Plus(Sine(0.12, Glide(r.Near(420, 0.06) / weight, 95, 0.04)).Pluck(), 0.8)
        .Drive(4)
        .Swell(0.0005, 0.03);

    /// <summary>Two guns: one steady, one in short bursts.</summary>
    public static Mix PvpGunfireLoop(Rng r)
    {
        var m = new Mix(1.6, loop: true);
        for (int i = 0; i < 16; i++)
        {
            m.Add(Shot(r, 1), r.Between(0.75, 0.95), at: 0.03 + i * 0.1 + r.Next() * 0.004, pan: -0.35, send: 0.3);
        }

        foreach (double at in (double[])[0.23, 0.37, 0.5, 1.07, 1.2])
        {
            m.Add(Shot(r, 1.5), 0.6, at: at + r.Next() * 0.006, pan: 0.5, send: 0.5);
        }

        // Cases on the pavement.
        m.Scatter(r, 9, 0, 1.6, () => Ring(0.12, r.Between(2800, 4600), Timbre.Coin), 0.1);
        return m.Echo(0.21, 0.3).Room(0.7, 3000);
    }

    /// <summary>A crack, the weight behind it, glass.</summary>
    public static Mix PvpCriticalHit(Rng r) => new Mix(0.8)
        .Add(Noise(0.08, r).BandPass(3200, 0.5).Drive(5).Pluck(0.07, 0.0005), 0.9)
        .Add(Sine(0.35, Glide(420, 52, 0.08)).Drive(3).Pluck(), 0.8)
        .Add(Fm(0.22, Glide(900, 260, 0.1), 1.41, Glide(5, 1, 0.12)).Pluck(), 1, send: 0.2)
        .Scatter(r, 14, 0.05, 0.4, () => Ring(0.16, r.Between(2400, 6800), Timbre.Glass), 0.22, 0.3)
        .Room(0.5);

    /// <summary>He falls; a bell; the street goes quiet.</summary>
    public static Mix PvpBossDead(Rng r) => new Mix(3.4)
        .Add(Sine(1, Glide(190, 40, 0.25)).Drive(3).Pluck(), 0.7)
        .Add(Noise(0.7, r).LowPass(Glide(2600, 160, 0.3)).Pluck(), 0.7, send: 0.3)
        .Add(
            Saw(1.5, Sweep(146.8, 55, 1.5)).LowPass(Glide(1300, 200, 1.2), 1.5).Swell(0.02, 0.9),
            0.5,
            at: 0.05,
            send: 0.3)
        .Add(Ring(2.8, 293.7, Timbre.Bell), 0.8, at: 0.55, send: 0.4)
        .Add(Ring(2, 277.2, Timbre.Bell), 0.35, at: 1.25, send: 0.5)
        .Room(2.2, 2500);

    /// <summary>A strut up to the tonic and a last hit.</summary>
    public static Mix PvpWon(Rng r) => new Mix(2.9)
        .Notes(
            r,
            Band.Brass,
            "F4+A4+C5:.33 -:.34 G4+C5+D5:.33 A4+D5+F5:1 C5+F5+G5:.67 A4+D5+F5:.33 C5+F5+A5:2.6",
            0.34,
            0.9,
            send: 0.25)
        .Notes(r, Band.Bass, "F2:.67 E2:.33 D2 Bb1:.67 C2:.33 F2:2.7", 0.34, 0.8)
        .Notes(r, Band.Hat, "A4 A4:.67 A4:.33 A4:.67 A4:.33", 0.34, 0.3, pan: 0.3)
        .Add(Band.Ride(0, 0, 1, r), 0.25, at: 1.02, pan: 0.3)
        .Add(Band.Kick(0, 0, 1, r), 0.8)
        .Add(Band.Kick(0, 0, 1, r), 0.9, at: 1.02)
        .Add(Band.Tap(0, 0, 1, r), 0.7, at: 0.91)
        .Room(1.1);

    /// <summary>A slow walk home in the rain.</summary>
    public static Mix PvpLost(Rng r) => new Mix(3.1)
        .Notes(r, Band.Trumpet, "A4:.67 G4:.33 F4:1 -:.33 E4:.67 Db4:2.7", 0.38, 0.75, send: 0.4)
        .Notes(r, Band.Bass, "D2 C2 Bb1 A1:2.8", 0.38, 0.8)
        .Notes(r, Band.Keys, "F3+A3+C4+E4:2 D3+F3+A3+C4 G3+Bb3+Db4+F4:2.9", 0.38, 0.6, pan: -0.3, send: 0.3)
        .Add(Noise(2.4, r).BandPass(5200, 0.5).Swell(0.6, 1.4), 0.035, at: 0.4)
        .Room(1.3, 2800);

    /// <summary>One steps back, the next one steps in.</summary>
    public static Mix PvpBossSwitch(Rng r) => new Mix(0.5)
        .Add(Noise(0.16, r).BandPass(Sweep(900, 3600, 0.15), 1.1).Swell(0.1, 0.05), 0.6, pan: -0.6)
        .Add(Noise(0.16, r).BandPass(Sweep(3400, 800, 0.15), 1.1).Swell(0.04, 0.11), 0.6, at: 0.13, pan: 0.6)
        .Add(Sine(0.14, Glide(170, 85, 0.04)).Pluck(), 1, at: 0.24)
        .Add(Ring(0.08, 1150, Timbre.Steel), 0.3, at: 0.25);

    /// <summary>Safety on, gun into leather.</summary>
    public static Mix PvpHideWeapons(Rng r) => new Mix(0.75)
        .Add(Ring(0.05, 1900, Timbre.Steel), 0.6, pan: 0.3)
        .Add(Ring(0.07, 1250, Timbre.Steel), 0.7, at: 0.11, pan: 0.3, send: 0.15)
        .Add(Noise(0.22, r).BandPass(Sweep(2400, 700, 0.2), 0.9).Swell(0.05, 0.12), 0.5, at: 0.2, pan: -0.1)
        .Add(Sine(0.12, Glide(180, 95, 0.03)).Pluck(), 0.8, at: 0.4)
        .Add(Ring(0.04, 2600, Timbre.Wood), 0.35, at: 0.47)
        .Room(0.3);

    /// <summary>The lift goes up, and the doors open on the top floor.</summary>
    public static Mix PvpPromote(Rng r) => new Mix(3)
        .Add(Saw(0.9, Sweep(70, 190, 0.85)).LowPass(900).Swell(0.15, 0.15), 0.35)
        .Notes(r, Band.Vibes, "D4 F4 G4 A4 C5 D5 F5 G5 A5", 0.095, 0.35, pan: 0.2, send: 0.3)
        .Add(Ring(1.4, 1174.7, Timbre.Bell), 0.5, at: 0.92, pan: -0.2, send: 0.3)
        .Notes(r, Band.Brass, "F4+A4+D5:.5 -:.5 G4+C5+E5:.5 -:.5 A4+D5+F5:4", 0.2, 0.8, at: 1.1, send: 0.25)
        .Notes(r, Band.Bass, "D2 C2 D2:4", 0.2, 0.7, at: 1.1)
        .Add(Band.Kick(0, 0, 1, r), 0.7, at: 1.5)
        .Add(Band.Ride(0, 0, 1, r), 0.3, at: 1.5, pan: 0.3)
        .Room(1.2);

    /// <summary>The lift goes down, further than expected.</summary>
    public static Mix PvpRelegate(Rng r) => new Mix(2.6)
        .Add(Saw(1.2, Sweep(185, 58, 1.15)).LowPass(Sweep(1000, 380, 1.1)).Swell(0.1, 0.12), 0.4)
        .Notes(r, Band.Keys, "A4 G4 F4 D4 C4 A3 G3", 0.15, 0.45, pan: -0.2, send: 0.3)
        .Add(Sine(0.5, Glide(120, 40, 0.1)).Drive(2).Pluck(), 1, at: 1.2)
        .Add(Ring(0.5, 233, Timbre.Steel), 0.5, at: 1.2, send: 0.3)
        .Add(Ring(1.1, 554.4, Timbre.Bell), 0.3, at: 1.48, pan: 0.3, send: 0.4)
        .Room(1.2, 2600);
}
