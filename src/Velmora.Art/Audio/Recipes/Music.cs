using static Velmora.Art.Audio.Recipes.Sheets;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Both pieces live on the notes of D minor and F major, so a reward may ring over any bar.</summary>
public static class Music
{
    /// <summary>Slow, dark, with long silences in the lead. 24 bars, 87 s.</summary>
    public static Mix EmpireBackground(Rng r) => Empire(r).Mix.Room(1.9, 3200);

    public static Song Empire(Rng r) => new Song(r, bpm: 66, swing: 0.62, EmpireChords)
        .Line(Band.Bass, EmpireBass, 0.27, 0.55, late: -0.003)
        .Line(Band.Trumpet, EmpireTrumpet, 0.1, 0.45, late: 0.022, pan: -0.12, send: 0.4)
        .Line(Band.Vibes, EmpireVibes, 0.15, 0.4, late: 0.012, pan: 0.35, send: 0.35, hold: 1.3)
        .Comp(Band.Keys, "..4....3|...4....|..4..3..|.......4|...4.3..|..4.....", 0.1, 1.4, pan: -0.35, send: 0.2)
        .Hold(Band.Pad, 0.03, send: 0.2)
        .Drum(Band.Sweep, "6.4.5.4.", 0.055, late: -0.3, pan: 0.2)
        .Drum(Band.Tap, "..5...5.|..5...52", 0.18, late: 0.012, pan: 0.15, send: 0.15)
        .Drum(Band.Hat, "..4...4.", 0.11, pan: -0.25)
        .Drum(Band.Kick, "5.......|5....3..|5.......|5...3..2", 0.2);

    /// <summary>
    /// Swinging and bright: theme, theme, bridge, theme, a vibraphone chorus, the whole band. 48 bars, 83 s.
    /// </summary>
    public static Mix CasinoBackground(Rng r) => Casino(r).Mix.Room(1.1, 4500);

    public static Song Casino(Rng r) => new Song(r, bpm: 138, swing: 0.64, CasinoChords)
        .Walk(Band.Bass, 0.32)
        .Line(Band.Vibes, CasinoVibes, 0.21, 0.6, pan: 0.3, send: 0.25)
        .Line(Band.Trumpet, CasinoTrumpet, 0.2, 0.6, late: 0.008, pan: -0.15, send: 0.25)
        .Line(Band.Brass, CasinoBrass, 0.16, 0.6, late: 0.006, pan: -0.1, send: 0.25)
        .Comp(Band.Keys, "..5....5|...5....|.5..5...|..5..4..|...5...5|..4.....", 0.13, 0.5, pan: -0.4, send: 0.12)
        .Drum(Band.Ride, "6.736.73|6.736.74|6.736.73|6.736373", 0.22, pan: 0.35)
        .Drum(Band.Hat, "..7...7.", 0.2, pan: -0.2)
        .Drum(Band.Kick, "3.2.3.2.|3.2.3..4", 0.4)
        .Drum(
            Band.Tap,
            ".......3|...2....|.3......|.....2.4|.......3|..3.....|.2...3..|..3.4546",
            0.42,
            late: 0.006,
            pan: 0.1,
            send: 0.12);
}
