using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;

namespace Velmora.Art.Audio.Themes;

/// <summary>Plays behind every shot, so it leaves the middle to them. 32 bars, 61 s.</summary>
internal static class BattleTheme
{
    private const string Chords = """
      Dm9    | Dm9 | Bbmaj9 | A7alt | Dm9    | Dm9    | Gm9   | A7alt
    | Gm9    | Gm9 | Dm9    | Dm9   | Eb9#11 | Eb9#11 | A7alt | A7alt
    | Dm9    | Dm9 | Bbmaj9 | A7alt | Dm9    | Dm9    | Gm9   | A7alt
    | Bbmaj9 | C13 | Dm9    | Dm9   | Bbmaj9 | C13    | A7alt | A7alt
    """;

    private const string Bass = """
      D2:.5 D2:.5 F2:.5 D2:.5 - A1:.5 C2:.5      | D2:.5 D2:.5 F2:.5 D2:.5 - G2:.5 F2:.5
    | Bb1:.5 Bb1:.5 D2:.5 Bb1:.5 - F2:.5 D2:.5   | A1:.5 A1:.5 C#2:.5 A1:.5 - G1:.5 C#2:.5
    | D2:.5 D2:.5 F2:.5 D2:.5 - A1:.5 C2:.5      | D2:.5 D2:.5 A2:.5 F2:.5 - D2:.5 A1:.5
    | G1:.5 G1:.5 Bb1:.5 G1:.5 - D2:.5 F2:.5     | A1:.5 A1:.5 C#2:.5 A1:.5 G2:.5 F2:.5 C#2:.5 Bb1:.5
    | G1:.5 -:.5 G1:.5 -:.5 - Bb1:.5 D2:.5       | G1:.5 -:.5 G1:.5 -:.5 - F2:.5 D2:.5
    | D2:.5 -:.5 D2:.5 -:.5 - F2:.5 A2:.5        | D2:.5 -:.5 D2:.5 -:.5 - C2:.5 A1:.5
    | Eb2:.5 Eb2:.5 G2:.5 Eb2:.5 - Db2:.5 Bb1:.5 | Eb2:.5 Eb2:.5 G2:.5 Eb2:.5 - A2:.5 G2:.5
    | A1:.5 A1:.5 A1:.5 A1:.5 - C#2:.5 G1:.5     | A1:.5 A1:.5 C#2:.5 C#2:.5 F2:.5 F2:.5 G2:.5 G2:.5
    | D2:.5 D2:.5 F2:.5 D2:.5 - A1:.5 C2:.5      | D2:.5 D2:.5 F2:.5 D2:.5 - G2:.5 F2:.5
    | Bb1:.5 Bb1:.5 D2:.5 Bb1:.5 - F2:.5 D2:.5   | A1:.5 A1:.5 C#2:.5 A1:.5 - G1:.5 C#2:.5
    | D2:.5 D2:.5 F2:.5 D2:.5 - A1:.5 C2:.5      | D2:.5 D2:.5 A2:.5 F2:.5 - D2:.5 A1:.5
    | G1:.5 G1:.5 Bb1:.5 G1:.5 - D2:.5 F2:.5     | A1:.5 A1:.5 C#2:.5 A1:.5 G2:.5 F2:.5 C#2:.5 Bb1:.5
    | Bb1:1.5 F2:.5 Bb1 D2:.5 F2:.5              | C2:1.5 G2:.5 C2 E2:.5 G2:.5
    | D2:1.5 A2:.5 D2 F2:.5 A2:.5                | D2:1.5 C2:.5 A1 F1:.5 A1:.5
    | Bb1:1.5 F2:.5 Bb1 D2:.5 F2:.5              | C2:1.5 G2:.5 C2 E2:.5 G2:.5
    | A1:.5 A1:.5 A1:.5 A1:.5 - C#2:.5 G1:.5     | A1:.5 A1:.5 C#2:.5 C#2:.5 F2:.5 F2:.5 G2:.5 G2:.5
    """;

    private const string Brass = """
      -:32
    | D4+F4+A4:.5 -:3.5            | -:3 F4+A4+D5:.5 -:.5
    | A4+C5+E5:.5 -:3.5            | -:4
    | G4+A4+Db5:.5 -:3.5           | -:2 G4+A4+Db5:.5 -:1.5
    | C#4+F4+G4:.5 -:3.5           | -:2 C#4+F4+Bb4:.5 -:.5 C#4+G4+Bb4:.5 -:.5
    | -:32
    | F4+A4+D5:1.5 -:.5 F4+A4+C5 - | E4+Bb4+D5:1.5 -:.5 E4+A4+D5 -
    | F4+A4+E5:3 -                 | -:4
    | F4+A4+D5:1.5 -:.5 F4+A4+C5 - | E4+Bb4+D5:1.5 -:.5 E4+A4+D5 -
    | F4+G4+C#5:3 -                | -:4
    """;

    private const string Vibes = """
      -:16
    | A5:.5 F5:.5 E5:.5 C5:.5 -:2 | -:4               | A5:.5 F5:.5 D5:.5 Bb4:.5 -:2 | -:4
    | -:32
    | -:2 A4:.5 C5:.5 E5          | F5:1.5 E5:.5 C5 - | -:2 A4:.5 C5:.5 D5           | C#5:1.5 Bb4:.5 G4 -
    | -:2 A4:.5 C5:.5 E5          | F5:1.5 A5:.5 E5 - | -:2 Bb4:.5 D5:.5 F5          | G5:1.5 F5:.5 C#5 -
    | -:32
    """;

    public static Mix Record(Rng r) => new Song(r, bpm: 126, swing: 0.5, Chords)
        .Line(Band.Growl, Bass, gain: 0.25, force: 0.6, hold: 0.8)
        .Line(Band.Brass, Brass, gain: 0.1, force: 0.6, pan: -0.25, send: 0.35)
        .Line(Band.Vibes, Vibes, gain: 0.15, force: 0.5, pan: 0.4, send: 0.4)
        .Hold(Band.Pad, gain: 0.024, send: 0.2)
        .Drum(Band.Kick, "7...6.5.|7..56...", gain: 0.38)
        .Drum(Band.Snare, "..7...7.|..7...7.|..7...7.|..7...75", gain: 0.26, pan: 0.1, send: 0.15)
        .Drum(Band.Hat, "64546454", gain: 0.24, pan: -0.3)
        .Mix.Room(0.8, 3000);
}
