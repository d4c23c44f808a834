using static Velmora.Art.Audio.Curve;
using static Velmora.Art.Audio.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Small, dry and close: wood, felt, paper. Nothing here is longer than it must be.</summary>
public static class Interface
{
    public static Mix ButtonTap(Rng r) => new Mix(.1)
        .Add(Ring(.1, r.Near(1180), Material.Wood), .8)
        .Add(Sine(.08, Glide(420, 300, .02)).Pluck(0, .002), .6)
        .Add(Noise(.014, r).BandPass(3400).Pluck(0, .002), .25);

    public static Mix OpenDialogue(Rng r) => new Mix(.42)                                       // a folder opens, the lamp goes on
        .Add(Noise(.17, r).BandPass(Sweep(900, 4200, .16), 1.2).Swell(.12, .05), .4, pan: -.2)
        .Notes(r, Band.Chime, "A4:2.4", .11, .45, at: .06).Notes(r, Band.Chime, "D5:2.8", .11, .6, at: .125)
        .Add(Sine(.08, Glide(260, 150, .03)).Pluck(), .5, at: .15);

    public static Mix CloseDialogue(Rng r) => new Mix(.36)                                      // the same way back, ending in a soft thump
        .Add(Noise(.14, r).BandPass(Sweep(3800, 700, .14), 1.2).Swell(.02, .11), .4, pan: .2)
        .Notes(r, Band.Chime, "D5:1.8", .1, .4).Notes(r, Band.Chime, "A4:2.2", .1, .4, at: .05)
        .Add(Sine(.15, Glide(210, 110, .05)).Pluck(), .9, at: .11);

    public static Mix BottomMenuSwitch(Rng r) => new Mix(.13)                                   // a rotary switch: click, clack
        .Add(Ring(.04, r.Near(2300), Material.Wood), .6, pan: -.3)
        .Add(Ring(.07, r.Near(1540), Material.Wood), .9, at: .042, pan: .3)
        .Add(Noise(.02, r).BandPass(5200).Pluck(), .3, at: .042);

    public static Mix TapOnBuilding(Rng r) => new Mix(.145)                                     // a knuckle on the wall, and its neon sign flickers
        .Add(Sine(.12, Glide(260, 165, .03)).Pluck(0, .002), 1)
        .Add(Noise(.03, r).LowPass(1800).Pluck(0, .002), .5)
        .Add(Saw(.105, 120).BandPass(2100, 1.2).Shape(((Curve)1).Wobble(.8, 31)).Swell(.01, .05), .45, at: .035, pan: .2);

    public static Mix GridMove(Rng r) => new Mix(.14)                                           // stone slides one cell and sits
        .Add(Noise(.085, r).BandPass(Glide(1500, 700, .08), .9).Shape(((Curve)1).Wobble(.7, 62)).Swell(.015, .03), .6)
        .Add(Sine(.065, Glide(240, 140, .02)).Pluck(), 1, at: .075)
        .Add(Noise(.015, r).LowPass(2600).Pluck(), .5, at: .075);
}
