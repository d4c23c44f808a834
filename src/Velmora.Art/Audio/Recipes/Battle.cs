using static Velmora.Art.Audio.Curve;
using static Velmora.Art.Audio.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Low and hard, with a street behind it.</summary>
public static class Battle
{
    public static Mix PvpCountdownNumbers(Rng r) => new Mix(.5)                                 // a slapped bass string and the tick of a watch
        .Notes(r, Band.Bass, "D2+D3", .26, 1)
        .Add(Ring(.08, 1760, Material.Wood), .4, send: .2).Add(Noise(.03, r).BandPass(2400).Pluck(), .45, send: .2).Room(.4);

    public static Mix PvpCountdownAction(Rng r) => new Mix(1)                                   // the same, and the brass lets go
        .Notes(r, Band.Brass, "D4+A4+D5:1", .34, .9, send: .25)
        .Add(Sine(.4, Glide(150, 45, .08)).Drive(2).Pluck(), 1)
        .Add(Noise(.25, r).HighPass(2500).Pluck(), .4, send: .3).Room(.8);

    static Voice Shot(Rng r, double weight) =>
        Noise(.19, r).LowPass(Glide(9000, 500 + 300 / weight, .05)).Pluck(.17, .0004)
            .Plus(Sine(.12, Glide(r.Near(230, .06) / weight, 62, .03)).Pluck(), 1.1).Drive(4).Swell(.0005, .03);

    public static Mix PvpGunfireLoop(Rng r)                                                     // two guns: one steady, one in short bursts
    {
        var m = new Mix(1.6, loop: true);
        for (int i = 0; i < 16; i++)
        {
            m.Add(Shot(r, 1), r.Between(.75, .95), at: .03 + i * .1 + r.Next() * .004, pan: -.35, send: .3);
        }

        foreach (double at in (double[])[.23, .37, .5, 1.07, 1.2])
        {
            m.Add(Shot(r, 1.5), .6, at: at + r.Next() * .006, pan: .5, send: .5);
        }

        m.Scatter(r, 9, 0, 1.6, () => Ring(.12, r.Between(2800, 4600), Material.Coin), .1);     // cases on the pavement
        return m.Echo(.21, .3).Room(.7, 3000);
    }

    public static Mix PvpCriticalHit(Rng r) => new Mix(.8)                                      // a crack, the weight behind it, glass
        .Add(Noise(.08, r).BandPass(3200, .5).Drive(5).Pluck(.07, .0005), .9)
        .Add(Sine(.35, Glide(320, 48, .07)).Drive(3).Pluck(), 1)
        .Add(Fm(.16, Glide(900, 240, .1), 1.41, Glide(7, 1, .12)).Pluck(), .5, send: .2)
        .Scatter(r, 14, .05, .4, () => Ring(.16, r.Between(2400, 6800), Material.Glass), .22, .3).Room(.5);

    public static Mix PvpBossDead(Rng r) => new Mix(3.4)                                        // he falls; a bell; the street goes quiet
        .Add(Sine(1, Glide(140, 34, .25)).Drive(3).Pluck(), 1).Add(Noise(.7, r).LowPass(Glide(2600, 160, .3)).Pluck(), .7, send: .3)
        .Add(Saw(1.5, Sweep(146.8, 55, 1.5)).LowPass(Glide(1300, 200, 1.2), 1.5).Swell(.02, .9), .5, at: .05, send: .3)
        .Add(Ring(2.8, 146.8, Material.Bell), .75, at: .55, send: .4)
        .Add(Ring(2, 138.6, Material.Bell), .3, at: 1.25, send: .5).Room(2.2, 2500);

    public static Mix PvpWon(Rng r) => new Mix(2.9)                                             // a strut up to the tonic and a last hit
        .Notes(r, Band.Brass, "F4+A4+C5:.33 -:.34 G4+C5+D5:.33 A4+D5+F5:1 C5+F5+G5:.67 A4+D5+F5:.33 C5+F5+A5:2.6", .34, .9, send: .25)
        .Notes(r, Band.Bass, "F2:.67 E2:.33 D2 Bb1:.67 C2:.33 F2:2.7", .34, .8)
        .Notes(r, Band.Hat, "A4 A4:.67 A4:.33 A4:.67 A4:.33", .34, .3, pan: .3).Add(Band.Ride(0, 0, 1, r), .25, at: 1.02, pan: .3)
        .Add(Band.Kick(0, 0, 1, r), .8).Add(Band.Kick(0, 0, 1, r), .9, at: 1.02).Add(Band.Tap(0, 0, 1, r), .7, at: .91).Room(1.1);

    public static Mix PvpLost(Rng r) => new Mix(3.1)                                            // a slow walk home in the rain
        .Notes(r, Band.Trumpet, "A4:.67 G4:.33 F4:1 -:.33 E4:.67 Db4:2.7", .38, .75, send: .4)
        .Notes(r, Band.Bass, "D2 C2 Bb1 A1:2.8", .38, .8)
        .Notes(r, Band.Keys, "F3+A3+C4+E4:2 D3+F3+A3+C4 G3+Bb3+Db4+F4:2.9", .38, .6, pan: -.3, send: .3)
        .Add(Noise(2.4, r).BandPass(5200, .5).Swell(.6, 1.4), .035, at: .4).Room(1.3, 2800);

    public static Mix PvpGrenade(Rng r) => new Mix(2.4)                                         // pin, a bounce, and then
        .Add(Ring(.2, 3100, Material.Coin), .16, pan: -.5).Add(Ring(.1, 820, Material.Steel), .2, at: .2, pan: -.2)
        .Add(Noise(.02, r).HighPass(2000).Drive(5).Pluck(.02, .0003), .8, at: .42)
        .Add(Noise(1.3, r).LowPass(Glide(6500, 130, .45)).Drive(3).Pluck(1.2, .001), 1, at: .42, send: .3)
        .Add(Sine(.9, Glide(130, 30, .18)).Drive(2.5).Pluck(), 1, at: .42)
        .Scatter(r, 40, .6, 1.8, () => Noise(.02, r).BandPass(r.Between(500, 3000), 2).Pluck(), .16, .2).Room(1.3, 2500);
}
