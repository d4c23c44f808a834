using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;

namespace Velmora.Art.Audio.Themes;

/// <summary>On tiptoe past the guard: fingers snap, and two players answer each other. 32 bars, 74 s.</summary>
internal static class CrimesTheme
{
    private const string Chords = """
      Dm69 | Dm69 | Gm9   | A7alt  | Dm69  | Bb13   | Em7b5 A7b9 | Dm69
    | Dm69 | Dm69 | Gm9   | A7alt  | Dm69  | Eb9#11 | Em7b5 A7b9 | Dm69
    | Gm9  | C13  | Fmaj9 | Bbmaj9 | Em7b5 | A7b9   | Dm9        | A7alt
    | Dm69 | Dm69 | Gm9   | A7alt  | Dm69  | Bb13   | Em7b5 A7b9 | Dm69
    """;

    private const string Vibes = """
      D5:.5 -:.5 F5:.5 -:.5 E5:.5 D5:.5 A4   | -:2 A4:.5 B4:.5 D5
    | Bb4:.5 -:.5 D5:.5 -:.5 F5:.5 D5:.5 Bb4 | - C#5:.5 -:.5 Bb4:.5 G4:.5 F4
    | D5:.5 -:.5 F5:.5 -:.5 E5:.5 D5:.5 A4   | -:2 Ab4:.5 C5:.5 D5
    | E5:.5 D5:.5 Bb4 C#5:.5 Bb4:.5 G4       | A4:1.5 -:2.5
    | -:4                                    | -:3 A4:.5 F4:.5
    | -:4                                    | -:3 G5:.5 F5:.5
    | -:4                                    | -:3 G5:.5 F5:.5
    | -:4                                    | -:2 A5:.5 F5:.5 E5
    | -:.5 Bb4:.5 D5:.5 F5:.5 A5:1.5 F5:.5   | E5:1.5 D5:.5 A4 -
    | -:.5 A4:.5 C5:.5 E5:.5 G5:1.5 E5:.5    | D5:1.5 C5:.5 A4 -
    | -:.5 G4:.5 Bb4:.5 D5:.5 E5:1.5 D5:.5   | C#5:1.5 Bb4:.5 G4 -
    | F4:.5 A4:.5 C5:.5 E5:.5 A5:2           | G5:.5 F5:.5 C#5:.5 Bb4:.5 G4 -
    | D5:.5 -:.5 F5:.5 -:.5 E5:.5 D5:.5 A4   | -:1.5 F5:.5 E5:.5 B4:.5 D5
    | Bb4:.5 -:.5 D5:.5 -:.5 F5:.5 A5:.5 F5  | - C#5:.5 -:.5 Bb4:.5 G4:.5 F4
    | D5:.5 -:.5 F5:.5 -:.5 E5:.5 D5:.5 A4   | -:2 Ab4:.5 C5:.5 D5
    | E5:.5 D5:.5 Bb4 C#5:.5 Bb4:.5 G4       | D5:1.5 -:2.5
    """;

    private const string Trumpet = """
      -:32
    | -:1.5 A4:.5 D5 E5 | F5:1.5 E5:.5 D5 -   | -:1.5 Bb4:.5 D5 F5              | G5:1.5 F5:.5 C#5 -
    | -:1.5 A4:.5 D5 E5 | F5:1.5 Eb5:.5 Db5 - | E5:.5 D5:.5 Bb4 C#5:.5 E5:.5 G5 | D5:2 -:2
    | -:32
    | -:4               | -:4                 | -:3 A4:.5 C5:.5                 | Bb4:2 -:2
    | -:4               | -:3 F4:.5 G4:.5     | E4:2 G4:2                       | F4:1.5 -:2.5
    """;

    public static Mix Record(Rng r) => new Song(r, bpm: 104, swing: 0.65, Chords)
        .Walk(Band.Bass, gain: 0.3)
        .Line(Band.Vibes, Vibes, gain: 0.2, force: 0.55, pan: 0.3, send: 0.2, hold: 0.7)
        .Line(Band.Trumpet, Trumpet, gain: 0.17, force: 0.5, late: 0.01, pan: -0.2, send: 0.3)
        .Comp(Band.Keys, "...4....|......4.|...4..3.|........", gain: 0.11, length: 0.4, pan: -0.4, send: 0.15)
        .Drum(Band.Tap, "..6...6.", gain: 0.3, late: 0.004, pan: 0.15, send: 0.2)
        .Drum(Band.Hat, "3.4.3.42|3.4.3.4.", gain: 0.24, pan: -0.3)
        .Drum(Band.Kick, "4.......|4....3..", gain: 0.25)
        .Mix.Room(0.9, 4000);
}
