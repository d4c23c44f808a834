using static Velmora.Art.Audio.Recipes.Sheets;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Both pieces live on the notes of D minor and F major, so a reward may ring over any bar.</summary>
public static class Music
{
    /// <summary>Slow, dark, with long silences in the lead. 24 bars, 87 s.</summary>
    public static Mix EmpireBackground(Rng r) => Empire(r).Mix.Room(1.9, 3200);

    public static Song Empire(Rng r) => new Song(r, bpm: 66, swing: .62, EmpireChords)
        .Line(Band.Bass, EmpireBass, .27, .55, late: -.003)
        .Line(Band.Trumpet, EmpireTrumpet, .1, .45, late: .022, pan: -.12, send: .4)
        .Line(Band.Vibes, EmpireVibes, .15, .4, late: .012, pan: .35, send: .35, hold: 1.3)
        .Comp(Band.Keys, "..4....3|...4....|..4..3..|.......4|...4.3..|..4.....", .1, 1.4, pan: -.35, send: .2)
        .Hold(Band.Pad, .03, send: .2)
        .Drum(Band.Sweep, "6.4.5.4.", .055, late: -.3, pan: .2)
        .Drum(Band.Tap, "..5...5.|..5...52", .18, late: .012, pan: .15, send: .15)
        .Drum(Band.Hat, "..4...4.", .11, pan: -.25)
        .Drum(Band.Kick, "5.......|5....3..|5.......|5...3..2", .2);

    /// <summary>Swinging and bright: theme, theme, bridge, theme, a vibraphone chorus, the whole band. 48 bars, 83 s.</summary>
    public static Mix CasinoBackground(Rng r) => Casino(r).Mix.Room(1.1, 4500);

    public static Song Casino(Rng r) => new Song(r, bpm: 138, swing: .64, CasinoChords)
        .Walk(Band.Bass, .32)
        .Line(Band.Vibes, CasinoVibes, .21, .6, pan: .3, send: .25)
        .Line(Band.Trumpet, CasinoTrumpet, .2, .6, late: .008, pan: -.15, send: .25)
        .Line(Band.Brass, CasinoBrass, .16, .6, late: .006, pan: -.1, send: .25)
        .Comp(Band.Keys, "..5....5|...5....|.5..5...|..5..4..|...5...5|..4.....", .13, .5, pan: -.4, send: .12)
        .Drum(Band.Ride, "6.736.73|6.736.74|6.736.73|6.736373", .22, pan: .35)
        .Drum(Band.Hat, "..7...7.", .2, pan: -.2)
        .Drum(Band.Kick, "3.2.3.2.|3.2.3..4", .4)
        .Drum(Band.Tap, ".......3|...2....|.3......|.....2.4|.......3|..3.....|.2...3..|..3.4546", .42, late: .006, pan: .1, send: .12);
}
