using System.Globalization;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>Note names to Hz, and text to notes.</summary>
public static class Pitch
{
    /// <summary>"Bb3" to 58.</summary>
    public static int Key(string name)
    {
        int octave = name.Length - 1;
        return 12 * (name[octave] - '0' + 1) + Class(name[..octave]);
    }

    /// <summary>"Bb" to 10.</summary>
    public static int Class(string name) =>
        "C D EF G A B".IndexOf(name[0]) + name.Count(c => c == '#') - name.Skip(1).Count(c => c == 'b');

    public static double Hz(double key) => 440 * Math.Pow(2, (key - 69) / 12);

    /// <summary>
    /// "D4:1.5 -:.5 F4+A4 | G4:2": each note is name:beats (1 beat if not said), + sounds notes together,
    /// - rests, and | is only for the eye.
    /// </summary>
    public static IEnumerable<(double Beat, double Beats, int[] Keys)> Read(string text)
    {
        double beat = 0;
        foreach (var word in text.Split([' ', '|', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            var part = word.Split(':');
            double beats = part.Length > 1 ? double.Parse(part[1], CultureInfo.InvariantCulture) : 1;
            if (part[0] != "-")
            {
                yield return (beat, beats, part[0].Split('+').Select(Key).ToArray());
            }

            beat += beats;
        }
    }
}
