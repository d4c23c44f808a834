using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;

namespace Velmora.Art.Audio.Themes;

/// <summary>
/// The coast road at night, windows down: the guitar keeps the time and has the fourth part to itself.
/// 40 bars, 86 s.
/// </summary>
internal static class CampaignTheme
{
    private const string Chords = """
      Dm9 | Dm9 | Bbmaj9 | Bbmaj9 | Gm9    | A7alt  | Dm9   | A7alt
    | Dm9 | Dm9 | Bbmaj9 | Bbmaj9 | Gm9    | A7alt  | Dm9   | D7b9
    | Gm9 | Gm9 | Fmaj9  | Fmaj9  | Ebmaj9 | Ebmaj9 | Em7b5 | A7alt
    | Dm9 | Dm9 | Bbmaj9 | Bbmaj9 | Gm9    | C13    | Fmaj9 | A7alt
    | Dm9 | Dm9 | Bbmaj9 | C9sus  | Gm9    | A7alt  | Dm9   | A7alt
    """;

    private const string Bass = """
      D2:1.5 A2:.5 A2:1.5 D2:.5     | D2:1.5 A1:.5 D2 F2:.5 A2:.5
    | Bb1:1.5 F2:.5 F2:1.5 Bb1:.5   | Bb1:1.5 F2:.5 D2 A1:.5 Bb1:.5
    | G1:1.5 D2:.5 D2:1.5 G1:.5     | A1:1.5 C#2:.5 G2:1.5 C#2:.5
    | D2:1.5 A2:.5 A2:1.5 D2:.5     | A1:1.5 G1:.5 A1 C#2:.5 F2:.5
    | D2:1.5 A2:.5 A2:1.5 D2:.5     | D2:1.5 A1:.5 D2 F2:.5 A2:.5
    | Bb1:1.5 F2:.5 F2:1.5 Bb1:.5   | Bb1:1.5 F2:.5 D2 A1:.5 Bb1:.5
    | G1:1.5 D2:.5 D2:1.5 G1:.5     | A1:1.5 C#2:.5 G2:1.5 C#2:.5
    | D2:1.5 A1:.5 D2 F2:.5 A2:.5   | D2:1.5 F#2:.5 A2 F#2:.5 D2:.5
    | G1:1.5 D2:.5 D2:1.5 G1:.5     | G1:1.5 D2:.5 Bb1 A1:.5 G1:.5
    | F2:1.5 C2:.5 C2:1.5 F2:.5     | F2:1.5 A2:.5 F2 C2:.5 F2:.5
    | Eb2:1.5 Bb1:.5 Bb1:1.5 Eb2:.5 | Eb2:1.5 G2:.5 Eb2 Bb1:.5 Eb2:.5
    | E2:1.5 Bb1:.5 Bb1:1.5 E2:.5   | A1:1.5 G1:.5 A1 C#2:.5 F2:.5
    | D2:1.5 A2:.5 A2:1.5 D2:.5     | D2:1.5 A1:.5 D2 F2:.5 A2:.5
    | Bb1:1.5 F2:.5 F2:1.5 Bb1:.5   | Bb1:1.5 F2:.5 D2 A1:.5 Bb1:.5
    | G1:1.5 D2:.5 D2:1.5 G1:.5     | C2:1.5 G2:.5 E2 C2:.5 E2:.5
    | F2:1.5 C2:.5 C2:1.5 F2:.5     | A1:1.5 G1:.5 A1 C#2:.5 F2:.5
    | D2:1.5 A2:.5 A2:1.5 D2:.5     | D2:1.5 A1:.5 D2 F2:.5 A2:.5
    | Bb1:1.5 F2:.5 F2:1.5 Bb1:.5   | C2:1.5 G2:.5 G2:1.5 C2:.5
    | G1:1.5 D2:.5 D2:1.5 G1:.5     | A1:1.5 C#2:.5 G2:1.5 C#2:.5
    | D2:1.5 A2:.5 A2:1.5 D2:.5     | A1:1.5 G1:.5 A1 C#2:.5 F2:.5
    """;

    private const string Trumpet = """
      -:.5 A4:.5 D5:.5 E5:.5 F5:2            | E5:1.5 D5:.5 A4:2
    | -:.5 F4:.5 A4:.5 C5:.5 D5:2            | C5:1.5 A4:.5 F4:2
    | -:.5 G4:.5 Bb4:.5 D5:.5 F5:1.5 D5:.5   | C#5:1.5 Bb4:.5 G4:2
    | A4:3 -                                 | -:4
    | -:.5 A4:.5 D5:.5 E5:.5 G5:1.5 F5:.5    | E5:1.5 C5:.5 A4:2
    | -:.5 F4:.5 A4:.5 C5:.5 F5:1.5 D5:.5    | C5:1.5 Bb4:.5 A4:2
    | -:.5 G4:.5 Bb4:.5 D5:.5 F5 E5:.5 D5:.5 | C#5 -:.5 Bb4:.5 A4:2
    | D5:3 -                                 | -:4
    | -:64
    | -:.5 A4:.5 D5:.5 E5:.5 F5:2            | E5:1.5 D5:.5 A4:2
    | -:.5 F4:.5 A4:.5 C5:.5 D5:2            | D5:1.5 C5:.5 G4:2
    | -:.5 G4:.5 Bb4:.5 D5:.5 F5:1.5 D5:.5   | C#5:1.5 Bb4:.5 G4:2
    | D5:3 -                                 | -:4
    """;

    private const string Vibes = """
      -:16
    | -:4                 | -:4                   | -:4                 | - F5:.5 C#5:.5 Bb4 G4
    | -:16
    | -:4                 | -:4                   | -:2 A5:.5 F5:.5 E5  | Eb5:.5 C5:.5 A4 F#4:2
    | - D5:.5 F5:.5 A5:2  | G5:.5 F5:.5 D5 Bb4:2  | - C5:.5 E5:.5 G5:2  | F5:.5 E5:.5 C5 A4:2
    | - Bb4:.5 D5:.5 F5:2 | Eb5:.5 D5:.5 Bb4 G4:2 | - Bb4:.5 D5:.5 E5:2 | F5:.5 C#5:.5 Bb4 G4:2
    | -:32
    | -:4                 | -:2 F5:.5 A5:.5 E5    | -:4                 | -:2 D5:.5 F5:.5 G5
    | -:4                 | -:2 Bb4:.5 C#5:.5 F5  | -:2 A4:.5 C5:.5 E5  | G5:.5 F5:.5 C#5 Bb4 -
    """;

    private const string Guitar = """
      D3:.5 A3:.5 C4:.5 F4:.5 E4:2
    | -:92
    | D5:.5 C5:.5 A4:.5 F4:.5 E4 F4:.5 A4:.5   | C5:1.5 A4:.5 F4:2
    | D5:.5 C5:.5 A4:.5 F4:.5 D4 F4:.5 A4:.5   | C5:.5 D5:.5 F5 D5:2
    | F5:.5 D5:.5 Bb4:.5 A4:.5 G4 A4:.5 Bb4:.5 | E5:1.5 D5:.5 A4:2
    | C5:.5 A4:.5 G4:.5 E4:.5 F4 G4:.5 A4:.5   | C#5:.5 Bb4:.5 G4:.5 F4:2.5
    | -:32
    """;

    public static Mix Record(Rng r) => new Song(r, bpm: 112, swing: 0.5, Chords)
        .Line(Band.Bass, Bass, gain: 0.3, force: 0.55)
        .Line(Band.Trumpet, Trumpet, gain: 0.17, force: 0.5, late: 0.012, pan: -0.15, send: 0.35)
        .Line(Band.Vibes, Vibes, gain: 0.17, force: 0.5, pan: 0.35, send: 0.3, hold: 1.2)
        .Line(Band.Guitar, Guitar, gain: 0.24, force: 0.7, pan: -0.3, send: 0.25)
        .Comp(Band.Guitar, "5..4.4..|.4..5.4.", gain: 0.12, length: 0.7, pan: -0.4, send: 0.12)
        .Hold(Band.Pad, gain: 0.017, send: 0.2)
        .Drum(Band.Hat, "42324232", gain: 0.2, pan: 0.3)
        .Drum(Band.Tap, "..5..5..|.5..5...", gain: 0.24, pan: 0.15, send: 0.15)
        .Drum(Band.Kick, "6..36..3", gain: 0.28)
        .Mix.Room(1.3, 3600);
}
