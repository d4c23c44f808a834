using Velmora.Art.Audio.Synthesis;

namespace Velmora.Art.Audio.Music;

/// <summary>
/// Players who read the same chart. Time is in beats; swing says where the half-beat falls (.5 straight, .667
/// triplets).
/// </summary>
public sealed partial class Song
{
    private readonly Rng _r;
    private readonly double _beat, _swing, _beats;
    private readonly Chord[] _chords;

    public Song(Rng r, double bpm, double swing, string chart)
    {
        (_r, _swing, _beat, _chords) = (r, swing, 60 / bpm, Chord.Read(chart));
        _beats = _chords[^1].Beat + _chords[^1].Beats;
        Mix = new Mix(_beats * _beat, loop: true);
    }

    public Mix Mix { get; }

    /// <summary>
    /// A written part, once or over and over until the chart ends; stress falls on the beat and on the top of a
    /// phrase.
    /// </summary>
    public Song Line(
        Instrument who, string notes, double gain, double force = 0.6,
        double late = 0, double pan = 0, double send = 0, double hold = 0.95)
    {
        foreach (var (at, length, keys) in Pitch.Read(notes))
        {
            foreach (int key in keys)
            {
                double stress = (at % 1 == 0 ? 1 : 0.88) * (1 + (key - 69) * 0.008);
                Play(who, at, length * hold, key, force * stress, gain, late, pan, send);
            }
        }

        return this;
    }

    /// <summary>
    /// Chords in a rhythm: eight half-beats a bar, a digit for how hard and . for none, bars after | in turn.
    /// A chord on the last half-beat belongs to the next bar already.
    /// </summary>
    public Song Comp(
        Instrument who, string rhythm, double gain, double length = 1.2,
        double pan = 0, double send = 0, Range? bars = null)
    {
        foreach (var (at, force) in Hits(rhythm, bars))
        {
            var chord = At(at % 4 == 3.5 ? at + 0.5 : at);
            foreach (int key in chord.Voicing)
            {
                Play(who, at, length * _r.Near(1, 0.2), key, force, gain, _r.Next() * 0.004, pan, send);
            }
        }

        return this;
    }

    /// <summary>One long soft chord for each in the chart. A tone that comes again is not made again.</summary>
    public Song Hold(Instrument who, double gain, double send = 0)
    {
        var tones = _chords.SelectMany(chord => chord.Voicing, (chord, key) => (chord, key));
        foreach (var same in tones.GroupBy(tone => (tone.key, tone.chord.Beats)))
        {
            var voice = who(Pitch.Hz(same.Key.key), same.Key.Beats * _beat, 0.5, _r);
            double top = voice.Peak();
            foreach (var (chord, key) in same)
            {
                double pan = Array.IndexOf(chord.Voicing, key) % 2 == 0 ? -0.6 : 0.6;
                Mix.Put(voice, gain * _r.Near(1, 0.1) / top, Seconds(chord.Beat) - 0.25, pan, send);
            }

            voice.Free();
        }

        return this;
    }

    /// <summary>Drums, in the same digits. Four takes of the drum are made and dealt out in turn.</summary>
    public Song Drum(
        Instrument what, string rhythm, double gain,
        double late = 0, double pan = 0, double send = 0, Range? bars = null)
    {
        var takes = Enumerable.Range(0, 4).Select(i => what(0, 1, 0.4 + 0.15 * i, _r)).ToArray();
        var tops = takes.Select(take => take.Peak()).ToArray();
        int last = 0;
        foreach (var (at, force) in Hits(rhythm, bars))
        {
            last = (last + 1 + (_r.Chance(0.5) ? 1 : 0)) % 4;
            double loud = gain * force * _r.Near(1, 0.12) / tops[last];
            Mix.Put(takes[last], loud, Seconds(at) + late + _r.Next() * 0.005, pan, send);
        }

        Array.ForEach(takes, take => take.Free());
        return this;
    }

    private IEnumerable<(double At, double Force)> Hits(string rhythm, Range? bars)
    {
        var figures = rhythm.Split('|');
        var (first, count) = (bars ?? Range.All).GetOffsetAndLength((int)_beats / 4);
        for (int bar = first; bar < first + count; bar++)
        {
            for (int i = 0; i < 8; i++)
            {
                if (figures[bar % figures.Length][i] is not '.' and var digit)
                {
                    yield return (bar * 4 + i * 0.5, (digit - '0') / 9.0);
                }
            }
        }
    }

    private void Play(
        Instrument who, double at, double length, int key,
        double force, double gain, double late, double pan, double send)
    {
        force = Math.Clamp(force * _r.Near(1, 0.12), 0.05, 1);
        double start = Seconds(at), seconds = Seconds(at + length) - start;
        var voice = who(Pitch.Hz(key), seconds, force, _r);
        Mix.Add(voice, gain * (0.35 + 0.65 * force), start + late + _r.Next() * 0.007, pan, send);
    }

    private Chord At(double at) => _chords.Last(chord => chord.Beat <= at % _beats + 0.001);

    private double Seconds(double at)
    {
        double whole = Math.Floor(at), part = at - whole;
        return _beat * (whole + (part < 0.5 ? part * 2 * _swing : _swing + (part - 0.5) * 2 * (1 - _swing)));
    }
}
