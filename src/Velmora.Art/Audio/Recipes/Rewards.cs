using static Velmora.Art.Audio.Curve;
using static Velmora.Art.Audio.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Each thing sounds like what it is made of; tunes use D F G A C, which fit both pieces of music.</summary>
public static class Rewards
{
    public static Mix CashCollect(Rng r)                                                        // notes riffled by a thumb, then the till
    {
        var m = new Mix(.75);
        for (int i = 0; i < 7; i++)
        {
            m.Add(Noise(.026, r).BandPass(1900 + i * 330, 1.3).Pluck(0, .004), .35 + i * .05, at: i * .03, pan: -.4 + i * .12);
        }

        return m.Add(Ring(.5, 2349, Material.Bar), .55, at: .21, send: .3).Add(Ring(.3, 3520, Material.Coin), .2, at: .215).Room(.5);
    }

    public static Mix GoldCollect(Rng r) => new Mix(1.1)                                        // two bars laid on each other
        .Add(Ring(.8, 587.3, Material.Gold), .7, pan: -.2, send: .25)
        .Add(Ring(.9, 880, Material.Gold), .8, at: .095, pan: .2, send: .25)
        .Add(Sine(.1, Glide(210, 120, .03)).Pluck(), .6)
        .Scatter(r, 6, .1, .45, () => Ring(.25, r.Between(4200, 6400), Material.Glass), .1, .4).Room(.8);

    public static Mix WeedCollect(Rng r) => new Mix(.5)                                         // a handful of leaves into a bag
        .Scatter(r, 26, 0, .26, () => Noise(.03, r).BandPass(r.Between(2500, 6500), 1.6).Pluck(0, .006), .5)
        .Add(Noise(.2, r).BandPass(Sweep(1400, 3400, .2), .8).Swell(.08, .1), .3)
        .Add(Sine(.12, Glide(262, 349, .05)).Pluck(0, .004), .75, at: .2);

    public static Mix ConcreteCollect(Rng r) => new Mix(.6)                                     // a sack hits the floor, grit follows
        .Add(Sine(.22, Glide(180, 84, .05)).Pluck(), 1)
        .Add(Noise(.16, r).LowPass(Glide(2400, 400, .1)).Pluck(), 1)
        .Scatter(r, 30, .03, .42, () => Noise(.012, r).BandPass(r.Between(700, 2400), 2).Pluck(), .3);

    public static Mix SteelCollect(Rng r) => new Mix(1)                                         // a girder set down on another
        .Add(Ring(.9, r.Near(311), Material.Steel), .8, pan: -.15, send: .2)
        .Add(Ring(.5, r.Near(466), Material.Steel), .5, at: .085, pan: .25, send: .2)
        .Add(Noise(.03, r).HighPass(2500).Pluck(), .4)
        .Add(Sine(.12, Glide(160, 80, .04)).Pluck(), .7).Room(.7);

    public static Mix ItemCollect(Rng r) => new Mix(.6)                                         // into the coat pocket
        .Add(Noise(.09, r).BandPass(Sweep(2600, 900, .09), 1.1).Swell(.02, .06), .35)
        .Notes(r, Band.Keys, "G4:.5 C5:2", .09, .8, at: .04, send: .2)
        .Room(.5);

    public static Mix SpendGold(Rng r)                                                          // coins pushed over the counter, drawer shuts
    {
        var m = new Mix(.7);
        double[] fall = [1760, 1568, 1397, 1175, 1047];
        for (int i = 0; i < 5; i++)
        {
            m.Add(Ring(.22, fall[i] * 1.5, Material.Coin), .55 - i * .05, at: i * .052 + r.Next() * .004, pan: .4 - i * .2);
        }

        return m.Add(Ring(.14, 260, Material.Wood), .9, at: .3).Add(Noise(.05, r).LowPass(1500).Pluck(), .6, at: .3);
    }

    public static Mix UpgradeComplete(Rng r) => new Mix(1.9)                                    // two hammer blows, then the lights come on
        .Add(Ring(.25, 620, Material.Steel), .5, pan: -.3).Add(Sine(.1, Glide(200, 90, .03)).Pluck(), .7)
        .Add(Ring(.25, 700, Material.Steel), .55, at: .14, pan: .3).Add(Sine(.1, Glide(220, 95, .03)).Pluck(), .7, at: .14)
        .Notes(r, Band.Vibes, "D5:.5 F5:.5 A5:.5 C6:6", .13, .55, at: .28, send: .3)
        .Notes(r, Band.Brass, "F4+A4+C5:5", .13, .5, at: .475, send: .2).Room(1);

    public static Mix MissionComplete(Rng r) => new Mix(3.2)                                    // the band signs it off
        .Notes(r, Band.Trumpet, "C5:.67 D5:.33 F5:.67 G5:.33 A5:3", .3, .6, send: .3)
        .Notes(r, Band.Bass, "C2:.67 -:.33 E2:.67 -:.33 F2:3.5", .3, .7)
        .Notes(r, Band.Keys, "-:2 A3+D4+G4+C5:3.5", .3, .6, pan: -.3, send: .2)
        .Notes(r, Band.Hat, "A4 A4:.67 A4:.33", .3, .25, pan: .3)
        .Add(Band.Ride(0, 0, 1, r), .2, at: .6, pan: .3).Add(Band.Kick(0, 0, 1, r), .7, at: .6).Room(1.3);

    static Mix Flip(Rng r, double length) => new Mix(length)                                    // a card turned on felt
        .Add(Noise(.07, r).BandPass(Sweep(1500, 5200, .06), 1.2).Swell(.045, .02), .45, pan: -.2)
        .Add(Noise(.03, r).LowPass(2400).Pluck(), .6, at: .075).Add(Sine(.07, Glide(210, 130, .02)).Pluck(), .5, at: .075);

    public static Mix RevealCommon(Rng r) => Flip(r, .8).Notes(r, Band.Chime, "F4:3.4", .2, .55, at: .08, send: .12).Room(.4);

    public static Mix RevealEpic(Rng r) => Flip(r, 2.1)
        .Add(Noise(.4, r).BandPass(Sweep(500, 6000, .4), 2).Swell(.36, .04), .3, at: .08, send: .3)
        .Notes(r, Band.Vibes, "D5:.3 A5:.3 C6:.3 E6:5", .2, .4, at: .46, pan: .2, send: .4)
        .Notes(r, Band.Keys, "D3+F4+A4+C5:6", .2, .7, at: .46, send: .3)
        .Add(Sine(.5, Glide(110, 49, .12)).Pluck(), .7, at: .46).Room(1.4);

    public static Mix RevealLegendary(Rng r)                                                    // a roll, a hush, then the whole skyline
    {
        var m = Flip(r, 3.2);
        m.Add(Noise(.9, r).BandPass(2600, .5).Shape(((Curve)1).Wobble(.7, 27)).Swell(.88, .02), .4, at: .1, send: .2);
        m.Add(Saw(.85, Sweep(55, 220, .85)).LowPass(Sweep(200, 2400, .85), 2).Swell(.8, .03), .35, at: .1);
        m.Add(Sine(1.2, Glide(120, 36.7, .2)).Pluck(), 1, at: 1.02).Add(Band.Ride(0, 0, 1, r), .35, at: 1.02, send: .3);
        m.Notes(r, Band.Brass, "D3+A3+F4+E5:1.3", 1, 1, at: 1.02, send: .4);
        m.Notes(r, Band.Vibes, "A5 C6 D6 F6 A6:6", .09, .3, at: 1.12, pan: .3, send: .5);
        return m.Scatter(r, 18, 1.1, 2.6, () => Ring(.4, r.Between(3000, 7500), Material.Glass), .09, .6).Room(1.3);
    }

    public static Mix VipLevelUp(Rng r) => new Mix(2.6)                                         // a cork, the fizz, a toast
        .Add(Sine(.07, Sweep(380, 1150, .05)).Pluck(), .9).Add(Noise(.05, r).BandPass(1300).Pluck(), .7, send: .4)
        .Scatter(r, 70, .07, 1.3, () => Ring(.02, r.Between(4500, 9500), Material.Wood), .12)
        .Notes(r, Band.Vibes, "F4 G4 A4 C5 D5 F5 G5 A5 C6:9", .055, .4, at: .2, pan: -.1, send: .3)
        .Notes(r, Band.Brass, "A4+D5+F5:.5 -:.5 A4+C5+F5:4", .2, .55, at: .7, send: .25)
        .Add(Ring(.9, 2794, Material.Glass), .25, at: .9, pan: .4, send: .4).Room(1.2);
}
