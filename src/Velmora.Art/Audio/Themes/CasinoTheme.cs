using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;

namespace Velmora.Art.Audio.Themes;

/// <summary>
/// Swinging and bright: theme, theme, bridge, theme, a vibraphone chorus, the whole band, and a quiet way back.
/// 64 bars, 111 s.
/// </summary>
internal static class CasinoTheme
{
    private const string Chords = """
      F69    | Eb9   | F69  | D7b9  | Gm9 | Bbm6 | Am9 D7b9   | Gm9 C13
    | F69    | Eb9   | F69  | D7b9  | Gm9 | Bbm6 | Gm9 C13    | F69
    | Bbmaj9 | Bdim7 | Am9  | D7b9  | G13 | G13  | Gm9        | C13
    | F69    | Eb9   | F69  | D7b9  | Gm9 | Bbm6 | Gm9 Gb9#11 | F69
    | Dm9    | G13   | Gm9  | C13   | Am9 | Ab13 | Gm9        | Gb9#11
    | F69    | F13   | Bb13 | Bdim7 | Am9 | D7b9 | Gm9        | C13
    | Dm9    | G13   | Gm9  | C13   | Am9 | D7b9 | Gm9        | C13
    | Bbmaj9 | Bdim7 | Am9  | D7b9  | Gm9 | C13  | F69        | Gm9 C13
    """;

    private const string Vibes = """
      - C5:.5 D5 C5:.5 A4                            | - Bb4:.5 C5 Bb4:.5 G4
    | -:.5 A4:.5 C5:.5 D5:.5 F5:1.5 D5:.5            | Eb5:1.5 C5:.5 A4:.5 F#4 -:.5
    | -:.5 G4:.5 Bb4:.5 D5:.5 F5:1.5 D5:.5           | Db5:1.5 Bb4:.5 G4:1.5 -:.5
    | C5:.5 A4:.5 E5 Eb5:.5 C5:.5 F#4                | G4:.5 Bb4:.5 D5 E5:.5 D5:.5 -
    | -:4                                            | -:3 G5:.5 F5:.5
    | -:16
    | -:4                                            | -:2 C5:.5 D5:.5 F5:.5 A5:.5
    | -:4                                            | -:2.5 F5:.5 D5:.5 B4:.5
    | -:8
    | -:3 F5:.5 E5:.5                                | -:4
    | -:4                                            | -:3 G5:.5 E5:.5
    | - C5:.5 D5 C5:.5 A4                            | - Bb4:.5 C5 Bb4:.5 G4
    | -:.5 A4:.5 C5:.5 D5:.5 F5:1.5 D5:.5            | Eb5:1.5 C5:.5 A4:.5 F#4 -:.5
    | -:.5 G4:.5 Bb4:.5 D5:.5 F5:1.5 D5:.5           | Db5:1.5 C5:.5 Bb4 G4
    | A4:.5 Bb4:.5 D5 C5:.5 Bb4:.5 Ab4               | F4:1.5 -:2.5
    | -:.5 A4:.5 D5:.5 F5:.5 E5:.5 C5:.5 A4:.5 F4:.5 | G4:.5 B4:.5 D5:.5 F5:.5 E5 D5:.5 B4:.5
    | Bb4 A4:.5 Bb4:.5 D5:.5 F5:.5 A5                | G5:.5 E5:.5 D5:.5 Bb4:.5 A4 -
    | - C5:.5 E5:.5 G5 E5:.5 C5:.5                   | Eb5:.5 C5:.5 Bb4:.5 Ab4:.5 C5 F5:.5 Eb5:.5
    | D5 Bb4:.5 D5:.5 F5:.5 D5:.5 Bb4:.5 A4:.5       | Ab4:.5 Bb4:.5 C5:.5 E5 C5:.5 Bb4
    | -:32
    | - F5:.5 E5:.5 C5:.5 A4:1.5                     | -:2 B4:.5 D5:.5 E5
    | F5:1.5 D5:.5 Bb4 -                             | -:.5 A4:.5 Bb4:.5 D5:.5 E5:2
    | - E5:.5 G5:.5 E5:.5 C5:1.5                     | Eb5 C5:.5 A4:.5 F#4:2
    | -:.5 G4:.5 Bb4:.5 D5:.5 F5:1.5 D5:.5           | E5:.5 D5:.5 Bb4:.5 A4:.5 G4 -
    """;

    private const string Trumpet = """
      -:32
    | - C5:.5 D5 C5:.5 A4                   | - Bb4:.5 C5 Db5:.5 Bb4
    | -:.5 C5:.5 D5:.5 F5 D5:.5 C5:.5 A4:.5 | C5 Eb5:.5 C5 A4 -:.5
    | Bb4:1.5 D5:.5 F5 D5                   | Db5:1.5 C5:.5 Bb4 G4
    | A4:.5 Bb4:.5 D5 C5:.5 A4:.5 G4        | F4:1.5 -:2.5
    | F5:2.5 D5:.5 C5                       | D5:1.5 B4:.5 Ab4:2
    | C5:2.5 A4:.5 G4                       | F#4 A4:.5 C5 Eb5:1.5
    | E5:1.5 D5:.5 B4 -                     | - D5:.5 F5:.5 E5:.5 D5:.5 B4
    | Bb4:1.5 D5:.5 F5:2                    | E5 D5:.5 Bb4:.5 A4 -
    | -:128
    | F5:2 D5 C5                            | D5:1.5 B4:.5 Ab4 F4
    | E5:2 C5 B4                            | C5:1.5 A4:.5 F#4 A4
    | Bb4:1.5 D5:.5 F5 D5                   | E5:1.5 D5:.5 Bb4 A4
    | C5:.5 D5:.5 A4:.5 G4:.5 F4:2          | -:4
    """;

    private const string Brass = """
      -:160
    | A4+C5:.5 -:.5 A4+D5:.5 A4+C5 -:1.5   | A4+C5:.5 -:.5 A4+D5:.5 A4+Eb5 -:1.5
    | Ab4+D5:.5 -:.5 C5+F5:.5 Ab4+D5 -:1.5 | Ab4+D5:.5 -:.5 B4+F5:.5 D5+Ab5 -:1.5
    | C5+G5:1.5 C5+E5:.5 G4+C5 E4+A4       | F#4:.5 A4:.5 C5:.5 A4+Eb5 A4+C5:.5 F#4+A4
    | F4+Bb4:1.5 Bb4+D5:.5 D5+F5 Bb4+D5    | Bb4+E5:1.5 A4+C5:.5 -:2
    """;

    public static Mix Record(Rng r) => new Song(r, bpm: 138, swing: 0.64, Chords)
        .Walk(Band.Bass, gain: 0.32)
        .Line(Band.Vibes, Vibes, gain: 0.21, force: 0.6, pan: 0.3, send: 0.25)
        .Line(Band.Trumpet, Trumpet, gain: 0.2, force: 0.6, late: 0.008, pan: -0.15, send: 0.25)
        .Line(Band.Brass, Brass, gain: 0.16, force: 0.6, late: 0.006, pan: -0.1, send: 0.25)
        .Comp(
            Band.Keys, "..5....5|...5....|.5..5...|..5..4..|...5...5|..4.....",
            gain: 0.13, length: 0.5, pan: -0.4, send: 0.12)
        .Drum(Band.Ride, "6.736.73|6.736.74|6.736.73|6.736373", gain: 0.22, pan: 0.35)
        .Drum(Band.Hat, "..7...7.", gain: 0.2, pan: -0.2)
        .Drum(Band.Kick, "3.2.3.2.|3.2.3..4", gain: 0.4)
        .Drum(
            Band.Tap, ".......3|...2....|.3......|.....2.4|.......3|..3.....|.2...3..|..3.4546",
            gain: 0.42, late: 0.006, pan: 0.1, send: 0.12)
        .Mix.Room(1.1, 4500);
}
