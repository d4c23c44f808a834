using Velmora.Art.Audio.Synthesis;

namespace Velmora.Art.Audio.Music;

/// <summary>A chord as written, "Bbmaj9", with the four notes a pianist plays above the bass.</summary>
public sealed record Chord(string Name, double Beat, double Beats)
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        ["m9"] = [3, 7, 10, 14],
        ["m69"] = [3, 7, 9, 14],
        ["m6"] = [3, 7, 9, 14],
        ["m7b5"] = [3, 6, 10, 12],
        ["dim7"] = [3, 6, 9, 12],
        ["maj9"] = [4, 7, 11, 14],
        ["69"] = [4, 7, 9, 14],
        ["9"] = [4, 7, 10, 14],
        ["13"] = [4, 9, 10, 14],
        ["9sus"] = [5, 7, 10, 14],
        ["9#11"] = [4, 6, 10, 14],
        ["7b9"] = [4, 7, 10, 13],
        ["7alt"] = [4, 8, 10, 13],
    };

    private readonly int _rootLength = Name.Length > 1 && Name[1] is 'b' or '#' ? 2 : 1;

    public int Root => Pitch.Class(Name[.._rootLength]);

    public int[] Upper => [.. Kinds[Name[_rootLength..]].Select(i => (Root + i) % 12)];

    /// <summary>The keys that are played.</summary>
    public int[] Voicing { get; private set; } = [];

    /// <summary>
    /// "Dm9 | Em7b5 A7alt": bars of four beats, shared by the chords in them. Each hand moves as little as it can.
    /// </summary>
    public static Chord[] Read(string chart)
    {
        var chords = chart.Split('|').SelectMany((bar, i) =>
        {
            var names = bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            return names.Select((name, k) => new Chord(name, i * 4 + k * 4.0 / names.Length, 4.0 / names.Length));
        }).ToArray();
        int[] last = [53, 57, 60, 64];
        foreach (var chord in chords)
        {
            last = chord.Voicing = chord.Shapes().MinBy(keys => Cost(keys, last))!;
        }

        return chords;
    }

    private IEnumerable<int[]> Shapes()
    {
        for (int low = 50; low < 65; low++)
        {
            if (Upper.Contains(low % 12))
            {
                int[] close = [.. Upper.Select(p => low + (p - low % 12 + 12) % 12).Order()];
                int[] open = [close[2] - 12, close[0], close[1], close[3]];
                yield return close;
                yield return open;
            }
        }
    }

    /// <summary>Far ways, keys far from the middle, and half-steps at the edges are bad.</summary>
    private static double Cost(int[] now, int[] last)
    {
        double ways = now.Zip(last, (a, b) => Math.Abs(a - b) + (a - b) * (a - b) * 0.1).Sum();
        double places = Math.Max(0, 52 - now[0]) * 3 + Math.Max(0, now[3] - 71) * 3 + Math.Abs(now.Average() - 61.5) * 0.7;
        return ways + places + (now[3] - now[2] == 1 ? 5 : 0) + (now[1] - now[0] == 1 ? 5 : 0);
    }
}
