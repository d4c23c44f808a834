using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;

namespace Velmora.Art.Audio.Themes;

/// <summary>
/// Slow and dark, with long silences in the lead. It opens with the lights of a few windows, since that is when the
/// game loads; the band comes in when the city is there. 44 bars, 160 s.
/// </summary>
internal static class CityTheme
{
    private const string Chords = """
      Dm9    | Dm9   | Gm9    | A7alt
    | Dm9    | Bm7b5 | Bbmaj9 | A7alt  | Gm9    | C13    | Fmaj9  | Em7b5 A7b9
    | Dm9    | Ab13  | Gm9    | Eb9#11 | Dm9    | G13    | Bbmaj9 | Em7b5 A7alt
    | Bbmaj9 | Am9   | Abmaj9 | Gm9    | Gb9#11 | Fmaj9  | Em7b5  | A7alt
    | Dm9    | Bm7b5 | Bbmaj9 | A7alt  | Gm9    | C13    | Fmaj9  | Em7b5 A7b9
    | Gm9    | Gm9   | Dm9    | Dm9    | Ebmaj9 | Bbmaj9 | Em7b5  | A7alt
    """;

    private const string Bass = """
      D2:4               | D2:3 A1              | G1:4              | A1:3 C#2
    | D2:2.5 A1:.5 C2    | B1:3 F2              | Bb1:2.5 F2:.5 D2  | A1:3 F#1
    | G1:2 D2:2          | C2:2.5 G2:.5 E2      | F2:2 C2:1.5 F2:.5 | E2:2 A1 C#2
    | D2:2.5 F2:.5 A2    | Ab2:2 Eb2:1.5 Ab2:.5 | G2:2 D2 F2        | Eb2:3 Bb1:.5 Eb2:.5
    | D2:2 A1:2          | G1:2.5 B1:.5 D2      | Bb1:2 D2 F2       | E2:2 A1 G1
    | Bb1:2.5 F2:.5 D2   | A1:2 E2:2            | Ab1:2.5 Eb2:.5 C2 | G1:2 D2 G2
    | Gb2:3 Db2          | F2:2 C2 F1           | E1:2 Bb1:2        | A1:2 Eb2 C#2
    | D2:1.5 F2:.5 A2 C2 | B1:2 D2 F2           | Bb1:2.5 F2:.5 A2  | A1:2 C#2 G1
    | G1:2.5 D2:.5 F2    | C2:2 E2 G2           | F2:2.5 C2:.5 A1   | E2:2 A1 C#2
    | G1:3 D2            | G1:2 Bb1 D2          | D2:3 A1           | D2:2 F2 A1
    | Eb2:3 Bb1          | Bb1:2 F2 D2          | E2:2 Bb1:2        | A1:2 C#2 G1
    """;

    private const string Trumpet = """
      -:16
    | E4:2.5 -:1.5        | -:1.5 A4:.5 D5 F5  | E5:1.5 C5:.5 A4:2   | - Bb4:.5 A4:.5 G4:.5 F4:1.5
    | -:4                 | -:1.5 G4:.5 D5 E5  | C5:1.5 A4:.5 G4:2   | - Bb4:.5 G4:.5 E4 G4
    | F4:2.5 -:1.5        | -:4                | -:4                 | -:4
    | -:16
    | -:1.5 C5:.5 D5 F5   | E5:3 -             | -:1.5 Bb4:.5 C5 Eb5 | D5:3 -
    | -:1.5 Ab4:.5 Bb4 C5 | A4:3 -             | -:4                 | - Bb4:.5 G4:.5 F4:2
    | -:32
    | D5:3 -              | -:1.5 A4:.5 Bb4 C5 | A4:3 -              | -:4
    | -:1.5 G4:.5 Bb4 D5  | C5:3 -             | -:1.5 G4:.5 Bb4 D5  | C#5:2 -:2
    """;

    private const string Vibes = """
      - A4:.5 D5:.5 F5:2         | E5:3 -
    | - Bb4:.5 D5:.5 A5:2        | G5:1.5 F5:.5 C#5:2
    | -:16
    | - D5:.5 F5:.5 A5:2         | -:4
    | -:8
    | -:4                        | -:2 F5:.5 Eb5:.5 C5
    | D5:1.5 Bb4:.5 A4:2         | -:2 A4:.5 G4:.5 F4
    | E4:3 -                     | -:1.5 D5:.5 E5 B4
    | C5:2 A4 F4                 | G4:1.5 E4:.5 F4:2
    | -:16
    | -:4                        | -:2.5 C5:.5 E5
    | G5:1.5 E5:.5 D5:2          | -:4
    | - E5:.5 F5:.5 A5:2         | F5:1.5 D5:.5 A4:2
    | - C5:.5 D5:.5 F5:1.5 D5:.5 | Bb4:1.5 G4:.5 F4:2
    | - D5:.5 F5:.5 A5:1.5 F5:.5 | E5:1.5 D5:.5 A4:2
    | - C5:.5 E5:.5 G5:2         | E5:.5 D5:.5 Bb4 C#5:.5 Bb4:.5 G4
    | -:4                        | -:2 D5:.5 F5:.5 A5
    | -:4                        | - A4:.5 C5:.5 E5:2
    | -:4                        | -:2 F5:.5 D5:.5 C5
    | -:4                        | -:2 F5:.5 G5:.5 Bb5
    """;

    public static Mix Record(Rng r) => new Song(r, bpm: 66, swing: 0.62, Chords)
        .Line(Band.Bass, Bass, gain: 0.27, force: 0.55, late: -0.003)
        .Line(Band.Trumpet, Trumpet, gain: 0.1, force: 0.45, late: 0.022, pan: -0.12, send: 0.4)
        .Line(Band.Vibes, Vibes, gain: 0.15, force: 0.4, late: 0.012, pan: 0.35, send: 0.35, hold: 1.3)
        .Comp(
            Band.Keys, "..4....3|...4....|..4..3..|.......4|...4.3..|..4.....",
            gain: 0.1, length: 1.4, pan: -0.35, send: 0.2, bars: 2..)
        .Hold(Band.Pad, gain: 0.02, send: 0.2)
        .Drum(Band.Sweep, "6.4.5.4.", gain: 0.055, late: -0.3, pan: 0.2)
        .Drum(Band.Tap, "..5...5.|..5...52", gain: 0.18, late: 0.012, pan: 0.15, send: 0.15, bars: 4..40)
        .Drum(Band.Hat, "..4...4.", gain: 0.11, pan: -0.25, bars: 12..36)
        .Drum(Band.Kick, "5.......|5....3..|5.......|5...3..2", gain: 0.2, bars: 4..40)
        .Mix.Room(1.9, 3200);
}
