namespace Velmora.Art.Audio.Recipes;

/// <summary>The written parts: chords for Chord.Read, lines for Pitch.Read, eight bars to a block.</summary>
public static class Sheets
{
    public const string EmpireChords = """
      Dm9     | Bm7b5 | Bbmaj9 | A7alt | Gm9    | C13   | Fmaj9  | Em7b5 A7b9
    | Dm9     | Ab13  | Gm9    | Eb9#11 | Dm9    | G13   | Bbmaj9 | Em7b5 A7alt
    | Bbmaj9  | Am9   | Abmaj9 | Gm9   | Gb9#11 | Fmaj9 | Em7b5  | A7alt
    | Dm9     | Bm7b5 | Bbmaj9 | A7alt | Gm9    | C13   | Fmaj9  | Em7b5 A7b9
    | Gm9     | Gm9   | Dm9    | Dm9   | Ebmaj9 | Bbmaj9 | Em7b5 | A7alt
    """;

    public const string EmpireBass = """
      D2:2.5 A1:.5 C2    | B1:3 F2           | Bb1:2.5 F2:.5 D2  | A1:3 F#1           | G1:2 D2:2        | C2:2.5 G2:.5 E2 | F2:2 C2:1.5 F2:.5 | E2:2 A1 C#2
    | D2:2.5 F2:.5 A2    | Ab2:2 Eb2:1.5 Ab2:.5 | G2:2 D2 F2     | Eb2:3 Bb1:.5 Eb2:.5 | D2:2 A1:2       | G1:2.5 B1:.5 D2 | Bb1:2 D2 F2       | E2:2 A1 G1
    | Bb1:2.5 F2:.5 D2   | A1:2 E2:2         | Ab1:2.5 Eb2:.5 C2 | G1:2 D2 G2         | Gb2:3 Db2        | F2:2 C2 F1      | E1:2 Bb1:2        | A1:2 Eb2 C#2
    | D2:1.5 F2:.5 A2 C2 | B1:2 D2 F2        | Bb1:2.5 F2:.5 A2  | A1:2 C#2 G1        | G1:2.5 D2:.5 F2  | C2:2 E2 G2      | F2:2.5 C2:.5 A1   | E2:2 A1 C#2
    | G1:3 D2            | G1:2 Bb1 D2       | D2:3 A1           | D2:2 F2 A1         | Eb2:3 Bb1        | Bb1:2 F2 D2     | E2:2 Bb1:2        | A1:2 C#2 G1
    """;

    public const string EmpireTrumpet = """
      E4:2.5 -:1.5       | -:1.5 A4:.5 D5 F5 | E5:1.5 C5:.5 A4:2 | - Bb4:.5 A4:.5 G4:.5 F4:1.5 | -:4 | -:1.5 G4:.5 D5 E5 | C5:1.5 A4:.5 G4:2 | - Bb4:.5 G4:.5 E4 G4
    | F4:2.5 -:1.5       | -:4 | -:4 | -:4 | -:4 | -:4 | -:4 | -:4
    | -:1.5 C5:.5 D5 F5  | E5:3 -            | -:1.5 Bb4:.5 C5 Eb5 | D5:3 -            | -:1.5 Ab4:.5 Bb4 C5 | A4:3 -     | -:4               | - Bb4:.5 G4:.5 F4:2
    | -:32
    | D5:3 -             | -:1.5 A4:.5 Bb4 C5 | A4:3 - | -:4 | -:1.5 G4:.5 Bb4 D5 | C5:3 - | -:1.5 G4:.5 Bb4 D5 | C#5:2 -:2
    """;

    public const string EmpireVibes = """
      -:4 | -:4 | -:4 | -:4 | - D5:.5 F5:.5 A5:2 | -:4 | -:4 | -:4
    | -:4 | -:2 F5:.5 Eb5:.5 C5 | D5:1.5 Bb4:.5 A4:2 | -:2 A4:.5 G4:.5 F4 | E4:3 - | -:1.5 D5:.5 E5 B4 | C5:2 A4 F4 | G4:1.5 E4:.5 F4:2
    | -:4 | -:4 | -:4 | -:4 | -:4 | -:2.5 C5:.5 E5 | G5:1.5 E5:.5 D5:2 | -:4
    | - E5:.5 F5:.5 A5:2 | F5:1.5 D5:.5 A4:2 | - C5:.5 D5:.5 F5:1.5 D5:.5 | Bb4:1.5 G4:.5 F4:2 | - D5:.5 F5:.5 A5:1.5 F5:.5 | E5:1.5 D5:.5 A4:2 | - C5:.5 E5:.5 G5:2 | E5:.5 D5:.5 Bb4 C#5:.5 Bb4:.5 G4
    | -:4 | -:2 D5:.5 F5:.5 A5 | -:4 | - A4:.5 C5:.5 E5:2 | -:4 | -:2 F5:.5 D5:.5 C5 | -:4 | -:2 F5:.5 G5:.5 Bb5
    """;

    public const string CasinoChords = """
      F69    | Eb9   | F69  | D7b9 | Gm9  | Bbm6   | Am9 D7b9   | Gm9 C13
    | F69    | Eb9   | F69  | D7b9 | Gm9  | Bbm6   | Gm9 C13    | F69
    | Bbmaj9 | Bdim7 | Am9  | D7b9 | G13  | G13    | Gm9        | C13
    | F69    | Eb9   | F69  | D7b9 | Gm9  | Bbm6   | Gm9 Gb9#11 | F69
    | Dm9    | G13   | Gm9  | C13  | Am9  | Ab13   | Gm9        | Gb9#11
    | F69    | F13   | Bb13 | Bdim7 | Am9 | D7b9   | Gm9        | C13
    | Dm9    | G13   | Gm9  | C13  | Am9  | D7b9   | Gm9        | C13
    | Bbmaj9 | Bdim7 | Am9  | D7b9 | Gm9  | C13    | F69        | Gm9 C13
    """;

    public const string CasinoVibes = """
      - C5:.5 D5 C5:.5 A4   | - Bb4:.5 C5 Bb4:.5 G4     | -:.5 A4:.5 C5:.5 D5:.5 F5:1.5 D5:.5 | Eb5:1.5 C5:.5 A4:.5 F#4 -:.5
    | -:.5 G4:.5 Bb4:.5 D5:.5 F5:1.5 D5:.5 | Db5:1.5 Bb4:.5 G4:1.5 -:.5 | C5:.5 A4:.5 E5 Eb5:.5 C5:.5 F#4 | G4:.5 Bb4:.5 D5 E5:.5 D5:.5 -
    | -:4 | -:3 G5:.5 F5:.5       | -:4 | -:4 | -:4 | -:4 | -:4 | -:2 C5:.5 D5:.5 F5:.5 A5:.5
    | -:4 | -:2.5 F5:.5 D5:.5 B4:.5 | -:4 | -:4 | -:3 F5:.5 E5:.5 | -:4 | -:4 | -:3 G5:.5 E5:.5
    | - C5:.5 D5 C5:.5 A4   | - Bb4:.5 C5 Bb4:.5 G4     | -:.5 A4:.5 C5:.5 D5:.5 F5:1.5 D5:.5 | Eb5:1.5 C5:.5 A4:.5 F#4 -:.5
    | -:.5 G4:.5 Bb4:.5 D5:.5 F5:1.5 D5:.5 | Db5:1.5 C5:.5 Bb4 G4 | A4:.5 Bb4:.5 D5 C5:.5 Bb4:.5 Ab4 | F4:1.5 -:2.5
    | -:.5 A4:.5 D5:.5 F5:.5 E5:.5 C5:.5 A4:.5 F4:.5 | G4:.5 B4:.5 D5:.5 F5:.5 E5 D5:.5 B4:.5 | Bb4 A4:.5 Bb4:.5 D5:.5 F5:.5 A5 | G5:.5 E5:.5 D5:.5 Bb4:.5 A4 -
    | - C5:.5 E5:.5 G5 E5:.5 C5:.5 | Eb5:.5 C5:.5 Bb4:.5 Ab4:.5 C5 F5:.5 Eb5:.5 | D5 Bb4:.5 D5:.5 F5:.5 D5:.5 Bb4:.5 A4:.5 | Ab4:.5 Bb4:.5 C5:.5 E5 C5:.5 Bb4
    | -:32
    | - F5:.5 E5:.5 C5:.5 A4:1.5 | -:2 B4:.5 D5:.5 E5          | F5:1.5 D5:.5 Bb4 -                   | -:.5 A4:.5 Bb4:.5 D5:.5 E5:2
    | - E5:.5 G5:.5 E5:.5 C5:1.5 | Eb5 C5:.5 A4:.5 F#4:2       | -:.5 G4:.5 Bb4:.5 D5:.5 F5:1.5 D5:.5 | E5:.5 D5:.5 Bb4:.5 A4:.5 G4 -
    """;

    public const string CasinoTrumpet = """
      -:32
    | - C5:.5 D5 C5:.5 A4 | - Bb4:.5 C5 Db5:.5 Bb4 | -:.5 C5:.5 D5:.5 F5 D5:.5 C5:.5 A4:.5 | C5 Eb5:.5 C5 A4 -:.5
    | Bb4:1.5 D5:.5 F5 D5 | Db5:1.5 C5:.5 Bb4 G4   | A4:.5 Bb4:.5 D5 C5:.5 A4:.5 G4 | F4:1.5 -:2.5
    | F5:2.5 D5:.5 C5     | D5:1.5 B4:.5 Ab4:2     | C5:2.5 A4:.5 G4 | F#4 A4:.5 C5 Eb5:1.5
    | E5:1.5 D5:.5 B4 -   | - D5:.5 F5:.5 E5:.5 D5:.5 B4 | Bb4:1.5 D5:.5 F5:2 | E5 D5:.5 Bb4:.5 A4 -
    | -:128
    | F5:2 D5 C5            | D5:1.5 B4:.5 Ab4 F4    | E5:2 C5 B4 | C5:1.5 A4:.5 F#4 A4
    | Bb4:1.5 D5:.5 F5 D5   | E5:1.5 D5:.5 Bb4 A4    | C5:.5 D5:.5 A4:.5 G4:.5 F4:2 | -:4
    """;

    public const string CasinoBrass = """
      -:160
    | A4+C5:.5 -:.5 A4+D5:.5 A4+C5 -:1.5   | A4+C5:.5 -:.5 A4+D5:.5 A4+Eb5 -:1.5
    | Ab4+D5:.5 -:.5 C5+F5:.5 Ab4+D5 -:1.5 | Ab4+D5:.5 -:.5 B4+F5:.5 D5+Ab5 -:1.5
    | C5+G5:1.5 C5+E5:.5 G4+C5 E4+A4       | F#4:.5 A4:.5 C5:.5 A4+Eb5 A4+C5:.5 F#4+A4
    | F4+Bb4:1.5 Bb4+D5:.5 D5+F5 Bb4+D5    | Bb4+E5:1.5 A4+C5:.5 -:2
    """;

    public const string CrimesChords = """
      Dm69 | Dm69 | Gm9   | A7alt  | Dm69  | Bb13   | Em7b5 A7b9 | Dm69
    | Dm69 | Dm69 | Gm9   | A7alt  | Dm69  | Eb9#11 | Em7b5 A7b9 | Dm69
    | Gm9  | C13  | Fmaj9 | Bbmaj9 | Em7b5 | A7b9   | Dm9        | A7alt
    | Dm69 | Dm69 | Gm9   | A7alt  | Dm69  | Bb13   | Em7b5 A7b9 | Dm69
    """;

    public const string CrimesVibes = """
      D5:.5 -:.5 F5:.5 -:.5 E5:.5 D5:.5 A4 | -:2 A4:.5 B4:.5 D5   | Bb4:.5 -:.5 D5:.5 -:.5 F5:.5 D5:.5 Bb4 | - C#5:.5 -:.5 Bb4:.5 G4:.5 F4
    | D5:.5 -:.5 F5:.5 -:.5 E5:.5 D5:.5 A4 | -:2 Ab4:.5 C5:.5 D5  | E5:.5 D5:.5 Bb4 C#5:.5 Bb4:.5 G4       | A4:1.5 -:2.5
    | -:4 | -:3 A4:.5 F4:.5 | -:4 | -:3 G5:.5 F5:.5 | -:4 | -:3 G5:.5 F5:.5 | -:4 | -:2 A5:.5 F5:.5 E5
    | -:.5 Bb4:.5 D5:.5 F5:.5 A5:1.5 F5:.5 | E5:1.5 D5:.5 A4 -    | -:.5 A4:.5 C5:.5 E5:.5 G5:1.5 E5:.5    | D5:1.5 C5:.5 A4 -
    | -:.5 G4:.5 Bb4:.5 D5:.5 E5:1.5 D5:.5 | C#5:1.5 Bb4:.5 G4 -  | F4:.5 A4:.5 C5:.5 E5:.5 A5:2           | G5:.5 F5:.5 C#5:.5 Bb4:.5 G4 -
    | D5:.5 -:.5 F5:.5 -:.5 E5:.5 D5:.5 A4 | -:1.5 F5:.5 E5:.5 B4:.5 D5 | Bb4:.5 -:.5 D5:.5 -:.5 F5:.5 A5:.5 F5 | - C#5:.5 -:.5 Bb4:.5 G4:.5 F4
    | D5:.5 -:.5 F5:.5 -:.5 E5:.5 D5:.5 A4 | -:2 Ab4:.5 C5:.5 D5  | E5:.5 D5:.5 Bb4 C#5:.5 Bb4:.5 G4       | D5:1.5 -:2.5
    """;

    public const string CrimesTrumpet = """
      -:32
    | -:1.5 A4:.5 D5 E5 | F5:1.5 E5:.5 D5 -  | -:1.5 Bb4:.5 D5 F5            | G5:1.5 F5:.5 C#5 -
    | -:1.5 A4:.5 D5 E5 | F5:1.5 Eb5:.5 Db5 - | E5:.5 D5:.5 Bb4 C#5:.5 E5:.5 G5 | D5:2 -:2
    | -:32
    | -:4 | -:4 | -:3 A4:.5 C5:.5 | Bb4:2 -:2 | -:4 | -:3 F4:.5 G4:.5 | E4:2 G4:2 | F4:1.5 -:2.5
    """;

    public const string BattleChords = """
      Dm9    | Dm9 | Bbmaj9 | A7alt | Dm9    | Dm9    | Gm9   | A7alt
    | Gm9    | Gm9 | Dm9    | Dm9   | Eb9#11 | Eb9#11 | A7alt | A7alt
    | Dm9    | Dm9 | Bbmaj9 | A7alt | Dm9    | Dm9    | Gm9   | A7alt
    | Bbmaj9 | C13 | Dm9    | Dm9   | Bbmaj9 | C13    | A7alt | A7alt
    """;

    public const string BattleBass = """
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

    public const string BattleBrass = """
      -:32
    | D4+F4+A4:.5 -:3.5 | -:3 F4+A4+D5:.5 -:.5 | A4+C5+E5:.5 -:3.5 | -:4
    | G4+A4+Db5:.5 -:3.5 | -:2 G4+A4+Db5:.5 -:1.5 | C#4+F4+G4:.5 -:3.5 | -:2 C#4+F4+Bb4:.5 -:.5 C#4+G4+Bb4:.5 -:.5
    | -:32
    | F4+A4+D5:1.5 -:.5 F4+A4+C5 - | E4+Bb4+D5:1.5 -:.5 E4+A4+D5 - | F4+A4+E5:3 - | -:4
    | F4+A4+D5:1.5 -:.5 F4+A4+C5 - | E4+Bb4+D5:1.5 -:.5 E4+A4+D5 - | F4+G4+C#5:3 - | -:4
    """;

    public const string BattleVibes = """
      -:16 | A5:.5 F5:.5 E5:.5 C5:.5 -:2 | -:4 | A5:.5 F5:.5 D5:.5 Bb4:.5 -:2 | -:4
    | -:32
    | -:2 A4:.5 C5:.5 E5 | F5:1.5 E5:.5 C5 - | -:2 A4:.5 C5:.5 D5 | C#5:1.5 Bb4:.5 G4 -
    | -:2 A4:.5 C5:.5 E5 | F5:1.5 A5:.5 E5 - | -:2 Bb4:.5 D5:.5 F5 | G5:1.5 F5:.5 C#5 -
    | -:32
    """;
}
