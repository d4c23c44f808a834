using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>
/// The stereo picture. Whatever runs past the end of an ordinary mix is cut; in a loop it comes round to the start,
/// and so do the echo and the room, which is why loops have no seam.
/// </summary>
public sealed partial class Mix(double seconds, bool loop = false) : IDisposable
{
    private const int Rate = Voice.Rate;
    private const MethodImplOptions Hot = MethodImplOptions.AggressiveOptimization;

    private readonly BriefSamples _left = new((int)(seconds * Rate + 0.5));
    private readonly BriefSamples _right = new((int)(seconds * Rate + 0.5));
    private BriefSamples? _sent;

    public bool Loop { get; } = loop;

    public Span<float> Left => _left.All;

    public Span<float> Right => _right.All;

    public void Dispose()
    {
        _left.Dispose();
        _right.Dispose();
        _sent?.Dispose();
    }

    /// <summary>
    /// Places a voice. Gain is how loud its loudest moment becomes, pan -1 to 1, send its share for Echo and Room.
    /// </summary>
    public Mix Add(Voice voice, double gain = 1, double at = 0, double pan = 0, double send = 0)
    {
        Put(voice, gain / voice.Peak(), at, pan, send);
        voice.Free();
        return this;
    }

    /// <summary>A few notes written as text (see Pitch.Read), beat seconds per beat.</summary>
    public Mix Notes(
        Rng r, Instrument play, string notes, double beat,
        double gain = 1, double at = 0, double pan = 0, double send = 0)
    {
        foreach (var (start, beats, keys) in Pitch.Read(notes))
        {
            foreach (int key in keys)
            {
                Add(
                    play(Pitch.Hz(key), beats * beat, 0.8, r),
                    gain / Math.Sqrt(keys.Length),
                    at + start * beat,
                    pan,
                    send);
            }
        }

        return this;
    }

    /// <summary>Many small things, thick at first and then thinner: coins, leaves, gravel, sparks.</summary>
    public Mix Scatter(Rng r, int count, double from, double to, Func<Voice> grain, double gain = 1, double send = 0)
    {
        for (int i = 0; i < count; i++)
        {
            Add(
                grain(),
                gain * r.Between(0.3, 1),
                from + (to - from) * Math.Pow(r.Between(0, 1), 1.5),
                r.Next() * 0.7,
                send);
        }

        return this;
    }

    /// <summary>Places a voice as loud as it is, and leaves it for others.</summary>
    [MethodImpl(Hot)]
    internal void Put(Voice voice, double gain, double at, double pan, double send)
    {
        if (send > 0)
        {
            _sent ??= new BriefSamples(Left.Length);
        }

        double angle = (pan + 1) * Math.PI / 4;
        float left = (float)(gain * Math.Cos(angle)), right = (float)(gain * Math.Sin(angle));
        int start = (int)Math.Round(at * Rate);
        start = Loop ? (start % Left.Length + Left.Length) % Left.Length : Math.Max(0, start);
        for (var rest = voice.Samples; rest.Length > 0 && start < Left.Length; start = Loop ? 0 : Left.Length)
        {
            var part = rest[..Math.Min(rest.Length, Left.Length - start)];
            Voice.Lay(part, Left.Slice(start, part.Length), left);
            Voice.Lay(part, Right.Slice(start, part.Length), right);
            if (send > 0)
            {
                Voice.Lay(part, _sent!.All.Slice(start, part.Length), (float)(gain * send));
            }

            rest = rest[part.Length..];
        }
    }
}
