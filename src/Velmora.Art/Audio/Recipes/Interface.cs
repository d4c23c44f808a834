using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;
using static Velmora.Art.Audio.Synthesis.Curve;
using static Velmora.Art.Audio.Synthesis.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Small, dry and close: wood, felt, paper. Nothing here is longer than it must be.</summary>
internal static class Interface
{
    public static Mix ButtonTap(Rng r) => new Mix(0.1)
        .Add(Ring(0.1, r.Near(1180), Timbre.Wood), 0.8)
        .Add(Sine(0.08, Glide(420, 300, 0.02)).Pluck(0, 0.002), 0.6)
        .Add(Noise(0.014, r).BandPass(3400).Pluck(0, 0.002), 0.25);

    /// <summary>A folder opens, the lamp goes on.</summary>
    public static Mix OpenDialogue(Rng r) => new Mix(0.42)
        .Add(Noise(0.17, r).BandPass(Sweep(900, r.Near(4200, 0.05), 0.16), 1.2).Swell(0.12, 0.05), 0.4, pan: -0.2)
        .Notes(r, Band.Chime, "A4:2.4", 0.11, 0.45, at: 0.06)
        .Notes(r, Band.Chime, "D5:2.8", 0.11, 0.6, at: 0.125)
        .Add(Sine(0.08, Glide(260, 150, 0.03)).Pluck(), 0.5, at: 0.15);

    /// <summary>The same way back, ending in a soft thump.</summary>
    public static Mix CloseDialogue(Rng r) => new Mix(0.36)
        .Add(Noise(0.14, r).BandPass(Sweep(r.Near(3800, 0.05), 700, 0.14), 1.2).Swell(0.02, 0.11), 0.4, pan: 0.2)
        .Notes(r, Band.Chime, "D5:1.8", 0.1, 0.4)
        .Notes(r, Band.Chime, "A4:2.2", 0.1, 0.4, at: 0.05)
        .Add(Sine(0.15, Glide(210, 110, 0.05)).Pluck(), 0.9, at: 0.11);

    /// <summary>A rotary switch: click, clack.</summary>
    public static Mix BottomMenuSwitch(Rng r) => new Mix(0.13)
        .Add(Ring(0.04, r.Near(2300), Timbre.Wood), 0.6, pan: -0.3)
        .Add(Ring(0.07, r.Near(1540), Timbre.Wood), 0.9, at: 0.042, pan: 0.3)
        .Add(Noise(0.02, r).BandPass(5200).Pluck(), 0.3, at: 0.042);

    /// <summary>A knuckle on the wall, and its neon sign flickers.</summary>
    public static Mix TapOnBuilding(Rng r) => new Mix(0.145)
        .Add(Sine(0.12, Glide(r.Near(290, 0.04), 205, 0.03)).Pluck(0, 0.002), 0.8)
        .Add(Ring(0.09, r.Near(540, 0.04), Timbre.Wood), 0.8)
        .Add(Noise(0.03, r).LowPass(1800).Pluck(0, 0.002), 0.5)
        .Add(
            Saw(0.105, 120).BandPass(2100, 1.2).Shape(((Curve)1).Wobble(0.8, 31)).Swell(0.01, 0.05),
            0.45,
            at: 0.035,
            pan: 0.2);

    /// <summary>Stone slides one cell and sits.</summary>
    public static Mix GridMove(Rng r) => new Mix(0.14)
        .Add(
            Noise(0.085, r).BandPass(Glide(1500, 700, 0.08), 0.9).Shape(((Curve)1).Wobble(0.7, 62)).Swell(0.015, 0.03),
            0.6)
        .Add(Sine(0.065, Glide(r.Near(240, 0.05), 140, 0.02)).Pluck(), 1, at: 0.075)
        .Add(Noise(0.015, r).LowPass(2600).Pluck(), 0.5, at: 0.075);

    /// <summary>A phone that rings on a wooden table.</summary>
    public static Mix PhoneShake(Rng r)
    {
        var m = new Mix(0.95);
        foreach (double at in (double[])[0, 0.42])
        {
            m.Add(Saw(0.3, 172).BandPass(900, 0.7).Shape(((Curve)1).Wobble(0.6, 43)).Swell(0.01, 0.09), 0.7, at);
            m.Add(
                Noise(0.3, r).BandPass(2300, 2).Shape(((Curve)1).Wobble(0.9, 43)).Swell(0.01, 0.1), 0.25, at, pan: 0.2);
            m.Notes(r, Band.Chime, "A5:.5 C6:.5 A5:1.4", 0.1, 0.35, at, pan: -0.2);
        }

        return m;
    }

    /// <summary>A cork out of a small bottle, and it laughs.</summary>
    public static Mix EmojiReaction(Rng r) => new Mix(0.3)
        .Add(Sine(0.06, Sweep(420, r.Near(980, 0.05), 0.05)).Pluck(), 0.9)
        .Add(Sine(0.09, Sweep(700, 1240, 0.05)).Pluck(), 0.6, at: 0.07, pan: 0.2)
        .Notes(r, Band.Chime, "F5:1 C6:1.6", 0.06, 0.4, at: 0.09);

    /// <summary>Somebody says something through a closed door.</summary>
    public static Mix LowMumble(Rng r) => Mumble(r, hz: 118);

    public static Mix HighMumble(Rng r) => Mumble(r, hz: 205);

    private static Mix Mumble(Rng r, double hz)
    {
        var m = new Mix(0.95);
        var syllables = 4 + (int)(2 * r.Next());
        for (var i = 0; i < syllables; i++)
        {
            // Towards the end the voice goes down; each vowel opens the mouth differently.
            var (pitch, at, mouth) = (r.Near(hz * (1.1 - 0.05 * i), 0.06), i * 0.145 + r.Next() * 0.02, r.Near(520, 0.35));
            m.Add(Saw(0.12, Glide(pitch, pitch * 0.9, 0.1)).BandPass(mouth, 2.5).Swell(0.025, 0.06), 0.9, at);
            m.Add(Saw(0.12, Glide(pitch, pitch * 0.9, 0.1)).BandPass(2.2 * mouth, 4).Swell(0.03, 0.06), 0.35, at, pan: 0.1);
        }

        return m;
    }
}
