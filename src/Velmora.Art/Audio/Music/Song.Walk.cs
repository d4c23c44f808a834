using Velmora.Art.Audio.Synthesis;

namespace Velmora.Art.Audio.Music;

public sealed partial class Song
{
    private const int LowestBass = 28;

    /// <summary>
    /// A walking bass: the root on each change, a step or a half-step into the next one,
    /// and between them the smoothest way over chord notes that does not stand still.
    /// </summary>
    public Song Walk(Instrument who, double gain, double late = -0.004)
    {
        int last = 41, root = Enumerable.Range(33, 12).First(key => key % 12 == _chords[0].Root);
        for (int i = 0; i < _chords.Length; i++)
        {
            var (chord, next) = (_chords[i], _chords[(i + 1) % _chords.Length]);
            var (keys, goal) = WaysTo(next, chord, root).MinBy(way => Roughness([last, .. way.Keys, way.Goal]));
            for (int k = 0; k < keys.Length; k++)
            {
                Play(who, chord.Beat + k, 0.93, keys[k], k % 2 == 0 ? 0.62 : 0.7, gain, late, 0, 0);
                if (_r.Chance(0.07))
                {
                    // A skipped half-beat.
                    Play(who, chord.Beat + k + 0.5, 0.3, keys[k], 0.3, gain * 0.6, late, 0, 0);
                }
            }

            (last, root) = (keys[^1], goal);
        }

        return this;
    }

    /// <summary>From one root to the next: with two notes on the way if there is time.</summary>
    private static IEnumerable<(int[] Keys, int Goal)> WaysTo(Chord next, Chord chord, int root)
    {
        int[] tones =
        [
            .. Enumerable.Range(LowestBass, 25).Where(key => chord.Upper.Contains(key % 12) || key % 12 == chord.Root),
        ];
        int[][] middles = chord.Beats < 4 ? [[]] : [.. from a in tones from b in tones select (int[])[a, b]];
        return
            from goal in Enumerable.Range(LowestBass, 23)
            where goal % 12 == next.Root
            from lead in (int[])[goal - 1, goal + 1, goal + 2, goal - 2, goal + 7, goal - 5]
            from middle in middles
            select ((int[])[root, .. middle, lead], goal);
    }

    /// <summary>Repeated notes, leaps, going back and forth: all that a bass player avoids, but for a whim.</summary>
    private double Roughness(int[] keys)
    {
        double cost = _r.Between(0, 2.5);
        for (int i = 1; i < keys.Length; i++)
        {
            int leap = Math.Abs(keys[i] - keys[i - 1]);
            cost += leap == 0 ? 7 : leap < 3 ? 0.4 : leap < 6 ? 1 : leap < 8 ? 1.8 : leap * 0.8;
            cost += i > 1 && keys[i] == keys[i - 2] ? 2.5 : 0;
            cost += keys[i] is < LowestBass or > 52 ? 20 : 0;
        }

        return cost;
    }
}
