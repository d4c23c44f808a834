using Velmora.Art.Audio.Synthesis;

namespace Velmora.Art.Audio.Music;

public sealed partial class Song
{
    /// <summary>
    /// A walking bass: the root on each change, a step or a half-step into the next one,
    /// and between them the smoothest way over chord notes that does not stand still.
    /// </summary>
    public Song Walk(Instrument who, double gain, double late = -0.004)
    {
        int last = 41, root = Enumerable.Range(33, 12).First(k => k % 12 == chords[0].Root);
        for (int i = 0; i < chords.Length; i++)
        {
            var (c, next) = (chords[i], chords[(i + 1) % chords.Length]);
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
                Play(who, c.Beat + k, 0.93, line[k], k % 2 == 0 ? 0.62 : 0.7, gain, late, 0, 0);
                if (r.Chance(0.07))
                {
                    // A skipped half-beat.
                    Play(who, c.Beat + k + 0.5, 0.3, line[k], 0.3, gain * 0.6, late, 0, 0);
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
