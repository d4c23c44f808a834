using static Velmora.Art.Audio.Recipes.Sheets;

namespace Velmora.Art.Audio.Recipes;

/// <summary>All pieces live on the notes of D minor and F major, so a reward may ring over any bar.</summary>
public static class Music
{
    /// <summary>Slow, dark, with long silences in the lead. 40 bars, 145 s.</summary>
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
    /// Swinging and bright: theme, theme, bridge, theme, a vibraphone chorus, the whole band, and a quiet way back.
    /// 64 bars, 111 s.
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

    /// <summary>On tiptoe past the guard: fingers snap, and two players answer each other. 32 bars, 74 s.</summary>
    public static Mix CrimesBackground(Rng r) => Crimes(r).Mix.Room(0.9, 4000);

    public static Song Crimes(Rng r) => new Song(r, bpm: 104, swing: 0.65, CrimesChords)
        .Walk(Band.Bass, 0.3)
        .Line(Band.Vibes, CrimesVibes, 0.2, 0.55, pan: 0.3, send: 0.2, hold: 0.7)
        .Line(Band.Trumpet, CrimesTrumpet, 0.17, 0.5, late: 0.01, pan: -0.2, send: 0.3)
        .Comp(Band.Keys, "...4....|......4.|...4..3.|........", 0.11, 0.4, pan: -0.4, send: 0.15)
        .Drum(Band.Tap, "..6...6.", 0.3, late: 0.004, pan: 0.15, send: 0.2)
        .Drum(Band.Hat, "3.4.3.42|3.4.3.4.", 0.24, pan: -0.3)
        .Drum(Band.Kick, "4.......|4....3..", 0.25);

    /// <summary>Plays behind every shot, so it leaves the middle to them. 32 bars, 61 s.</summary>
    public static Mix PvpAmbience(Rng r) => Battle(r).Mix.Room(0.8, 3000);

    public static Song Battle(Rng r) => new Song(r, bpm: 126, swing: 0.5, BattleChords)
        .Line(Band.Growl, BattleBass, 0.3, 0.6, hold: 0.8)
        .Line(Band.Brass, BattleBrass, 0.1, 0.6, pan: -0.25, send: 0.35)
        .Line(Band.Vibes, BattleVibes, 0.13, 0.5, pan: 0.4, send: 0.4)
        .Hold(Band.Pad, 0.035, send: 0.2)
        .Drum(Band.Kick, "7...6.5.|7..56...", 0.5)
        .Drum(Band.Snare, "..7...7.|..7...7.|..7...7.|..7...75", 0.26, pan: 0.1, send: 0.15)
        .Drum(Band.Hat, "64546454", 0.24, pan: -0.3);
}
