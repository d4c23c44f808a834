using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio;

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

    private readonly int split = Name.Length > 1 && Name[1] is 'b' or '#' ? 2 : 1;
    public int Root => Pitch.Class(Name[..split]);
    public int[] Upper => [.. Kinds[Name[split..]].Select(i => (Root + i) % 12)];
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
        foreach (var c in chords)
        {
            last = c.Voicing = c.Shapes().MinBy(s => Cost(s, last))!;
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
                yield return close;
                // Second from the top down an octave.
                yield return [.. close.Select((k, i) => i == 2 ? k - 12 : k).Order()];
            }
        }
    }

    private static double Cost(int[] now, int[] last)
    {
        double cost = now.Zip(last, (a, b) => Math.Abs(a - b) + (a - b) * (a - b) * 0.1).Sum();
        cost += Math.Max(0, 52 - now[0]) * 3 + Math.Max(0, now[3] - 71) * 3 + Math.Abs(now.Average() - 61.5) * 0.7;
        // No half-steps at the edges.
        return cost + (now[3] - now[2] == 1 ? 5 : 0) + (now[1] - now[0] == 1 ? 5 : 0);
    }
}

/// <summary>
/// Players who read the same chart. Time is in beats; swing says where the half-beat falls (.5 straight, .667
/// triplets).
/// </summary>
public sealed class Song
{
    private readonly Rng r;
    private readonly double beat, swing;

    public readonly Chord[] Chords;
    public readonly double Beats;
    public readonly Mix Mix;

    /// <summary>What was played, for tests and for lights that follow the music.</summary>
    public readonly List<(string Player, double Beat, double Beats, int Key)> Played = [];

    /// <summary>For mixing: if set, only the player of this name is heard.</summary>
    public static string? Solo;

    public Song(Rng r, double bpm, double swing, string chart)
    {
        (this.r, this.swing, beat, Chords) = (r, swing, 60 / bpm, Chord.Read(chart));
        Beats = Chords[^1].Beat + Chords[^1].Beats;
        Mix = new Mix(Beats * beat, loop: true);
    }

    private Chord At(double at) => Chords.Last(c => c.Beat <= at % Beats + 0.001);

    private double Seconds(double at)
    {
        double whole = Math.Floor(at), part = at - whole;
        return beat * (whole + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing)));
    }

    private void Play(
        Instrument who, string name, double at, double beats, int key,
        double force, double gain, double late, double pan, double send)
    {
        Played.Add((name, at, beats, key));
        force = Math.Clamp(force * r.Near(1, 0.12), 0.05, 1);
        double start = Seconds(at), length = Seconds(at + beats) - start;
        if (Solo == null || Solo == name)
        {
            Mix.Add(
                who(Pitch.Hz(key), length, force, r),
                gain * (0.35 + 0.65 * force),
                start + late + r.Next() * 0.007,
                pan,
                send);
        }
    }

    /// <summary>
    /// A written part, once or over and over until the chart ends; stress falls on the beat and on the top of a
    /// phrase.
    /// </summary>
    public Song Line(
        Instrument who, string notes, double gain, double force = 0.6,
        double late = 0, double pan = 0, double send = 0, double hold = 0.95,
        [CallerArgumentExpression(nameof(who))] string player = "")
    {
        foreach (var (at, beats, keys) in Pitch.Read(notes))
        {
            foreach (int key in keys)
            {
                Play(
                    who,
                    player,
                    at,
                    beats * hold,
                    key,
                    force * (at % 1 == 0 ? 1 : 0.88) * (1 + (key - 69) * 0.008),
                    gain,
                    late,
                    pan,
                    send);
            }
        }

        return this;
    }

    /// <summary>
    /// Chords in a rhythm: eight half-beats a bar, a digit for how hard and . for none, bars after | in turn.
    /// A chord on the last half-beat belongs to the next bar already.
    /// </summary>
    public Song Comp(
        Instrument who, string rhythm, double gain, double beats = 1.2, double pan = 0, double send = 0,
        [CallerArgumentExpression(nameof(who))] string player = "")
    {
        foreach (var (at, force) in Hits(rhythm))
        {
            var c = At(at % 4 == 3.5 ? at + 0.5 : at);
            foreach (int key in c.Voicing)
            {
                Play(who, player, at, beats * r.Near(1, 0.2), key, force, gain, r.Next() * 0.004, pan, send);
            }
        }

        return this;
    }

    /// <summary>One long soft chord for each in the chart.</summary>
    public Song Hold(
        Instrument who, double gain, double send = 0,
        [CallerArgumentExpression(nameof(who))] string player = "")
    {
        foreach (var c in Chords)
        {
            for (int i = 0; i < 4; i++)
            {
                Play(who, player, c.Beat, c.Beats, c.Voicing[i], 0.5, gain, -0.25, i % 2 == 0 ? -0.6 : 0.6, send);
            }
        }

        return this;
    }

    /// <summary>Drums, in the same digits. Four takes of the drum are made and dealt out in turn.</summary>
    public Song Drum(
        Instrument what, string rhythm, double gain, double late = 0, double pan = 0, double send = 0,
        [CallerArgumentExpression(nameof(what))] string player = "")
    {
        var takes = Enumerable.Range(0, 4).Select(i => what(0, 1, 0.4 + 0.15 * i, r)).ToArray();
        var tops = takes.Select(t => t.Top()).ToArray();
        int last = 0;
        if (Solo == null || Solo == player)
        {
            foreach (var (at, force) in Hits(rhythm))
            {
                last = (last + 1 + (r.Chance(0.5) ? 1 : 0)) % 4;
                Mix.Put(
                    takes[last],
                    gain * force * r.Near(1, 0.12) / tops[last],
                    Seconds(at) + late + r.Next() * 0.005,
                    pan,
                    send);
            }
        }

        return this;
    }

    private IEnumerable<(double At, double Force)> Hits(string rhythm)
    {
        var bars = rhythm.Split('|');
        for (int bar = 0; bar * 4 < Beats; bar++)
        {
            for (int i = 0; i < 8; i++)
            {
                if (bars[bar % bars.Length][i] is not '.' and var c)
                {
                    yield return (bar * 4 + i * 0.5, (c - '0') / 9.0);
                }
            }
        }
    }

    /// <summary>
    /// A walking bass: the root on each change, a step or a half-step into the next one,
    /// and between them the smoothest way over chord notes that does not stand still.
    /// </summary>
    public Song Walk(
        Instrument who, double gain, double late = -0.004,
        [CallerArgumentExpression(nameof(who))] string player = "")
    {
        int last = 41, root = Enumerable.Range(33, 12).First(k => k % 12 == Chords[0].Root);
        for (int i = 0; i < Chords.Length; i++)
        {
            var (c, next) = (Chords[i], Chords[(i + 1) % Chords.Length]);
            int[] tones = [.. Enumerable.Range(28, 25).Where(k => c.Upper.Contains(k % 12) || k % 12 == c.Root)];
            var ways = new List<(double Cost, int[] Keys, int Goal)>();
            foreach (int goal in Enumerable.Range(28, 23).Where(k => k % 12 == next.Root))
            {
                foreach (int into in (int[])[goal - 1, goal + 1, goal + 2, goal - 2, goal + 7, goal - 5])
                {
                    if (c.Beats < 4)
                    {
                        ways.Add((Rough([last, root, into, goal]), [root, into], goal));
                    }
                    else
                    {
                        foreach (int a in tones)
                        {
                            foreach (int b in tones)
                            {
                                ways.Add((Rough([last, root, a, b, into, goal]), [root, a, b, into], goal));
                            }
                        }
                    }
                }
            }

            var (_, line, then) = ways.MinBy(w => w.Cost);
            for (int k = 0; k < line.Length; k++)
            {
                Play(who, player, c.Beat + k, 0.93, line[k], k % 2 == 0 ? 0.62 : 0.7, gain, late, 0, 0);
                if (r.Chance(0.07))
                {
                    // A skipped half-beat.
                    Play(who, player, c.Beat + k + 0.5, 0.3, line[k], 0.3, gain * 0.6, late, 0, 0);
                }
            }

            (last, root) = (line[^1], then);
        }

        return this;
    }

    private double Rough(int[] keys)
    {
        double cost = r.Between(0, 2.5);
        for (int i = 1; i < keys.Length; i++)
        {
            int leap = Math.Abs(keys[i] - keys[i - 1]);
            cost += leap == 0 ? 7 : leap < 3 ? 0.4 : leap < 6 ? 1 : leap < 8 ? 1.8 : leap * 0.8;
            if (i > 1 && keys[i] == keys[i - 2])
            {
                cost += 2.5;
            }

            if (keys[i] is < 28 or > 52)
            {
                cost += 20;
            }
        }

        return cost;
    }
}
