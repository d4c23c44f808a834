using static Velmora.Art.Audio.Curve;
using static Velmora.Art.Audio.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Brighter than the street: glass, coins, clockwork.</summary>
public static class Casino
{
    public static Mix SlotMachine_SpinLoop(Rng r)                                               // drums run past their pawls over a small motor
    {
        var m = new Mix(1.2, loop: true);
        for (int i = 0; i < 24; i++)
        {
            m.Add(Ring(.05, i % 3 == 0 ? 1650 : 1240, Material.Wood), r.Between(.5, .7), at: i * .05 + r.Next() * .0015, pan: i % 3 * .5 - .5);
        }

        for (int i = 0; i < 12; i++)
        {
            m.Notes(r, Band.Keys, ((string[])["F5", "A5", "C6", "D6", "C6", "A5"])[i % 6], .08, .22, at: i * .1, pan: .2);
        }

        return m.Add(Saw(1.2, 110).Endless().BandPass(700, .8), .12).Add(Noise(1.2, r).Endless().BandPass(2600, .7), .07);
    }

    public static Mix SlotMachine_LandFirst(Rng r) => new Mix(.5)                               // a reel drops into its notch
        .Add(Ring(.1, 390, Material.Wood), .9).Add(Sine(.11, Glide(190, 85, .03)).Pluck(), .9)
        .Add(Noise(.02, r).BandPass(3000).Pluck(), .4)
        .Add(Ring(.4, 1397, Material.Bar), .4, at: .02, send: .15).Room(.4);

    public static Mix Casino_Win(Rng r) => new Mix(2.6)                                         // the tray fills while the lights run round
        .Scatter(r, 46, .1, 1.7, () => Ring(.25, r.Between(2600, 4600), Material.Coin), .28, .2)
        .Notes(r, Band.Vibes, "F5 A5 C6 F5 A5 D6 F5 A5 C6 F6:8", .085, .5, pan: -.2, send: .3)
        .Notes(r, Band.Brass, "A4+C5+F5:.5 -:.5 A4+D5+F5:.5 -:.5 C5+F5+A5:4", .213, .6, send: .2)
        .Add(Band.Kick(0, 0, 1, r), .6, at: .85).Add(Band.Ride(0, 0, 1, r), .25, at: .85, pan: .3).Room(1.1);

    public static Mix GoldMachineTick(Rng r) => new Mix(.12)                                    // one tooth of a golden wheel
        .Add(Ring(.12, r.Near(2093, .01), Material.Gold), .8)
        .Add(Noise(.008, r).HighPass(4000).Pluck(0, .002), .2)
        .Add(Ring(.06, 880, Material.Wood), .5);

    public static Mix GoldMachineLeverPull(Rng r)                                               // a ratchet, a stop, and the spring takes it back
    {
        var m = new Mix(1);
        for (int i = 0; i < 9; i++)
        {
            m.Add(Ring(.045, 900 - i * 45, Material.Steel), .3 + i * .03, at: .025 * i + i * i * .0011, pan: -.2);
        }

        return m.Add(Ring(.3, 230, Material.Steel), .8, at: .36, send: .2).Add(Sine(.13, Glide(170, 70, .04)).Pluck(), 1, at: .36)
            .Add(Fm(.35, Sweep(300, 520, .3).Wobble(.12, 27), 2.76, 1.2).Pluck(), .25, at: .4, pan: .2, send: .2).Room(.5);
    }
}
