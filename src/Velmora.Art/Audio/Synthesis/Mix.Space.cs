using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>The space around what was sent there.</summary>
public sealed partial class Mix
{
    /// <summary>Repeats what was sent, left and right in turn, each time softer and duller.</summary>
    [MethodImpl(Hot)]
    public Mix Echo(double every, double keep = 0.4)
    {
        if (_sent is null)
        {
            return this;
        }

        const float Dullness = 0.4f;
        using var sent = Sent(before: every * Math.Ceiling(7 / -Math.Log(keep)), out int start);
        using var leftEcho = new BriefSamples(sent.All.Length);
        using var rightEcho = new BriefSamples(sent.All.Length);
        Span<float> heard = sent.All, left = leftEcho.All, right = rightEcho.All;
        int delay = (int)(every * Rate);
        float lastLeft = 0, lastRight = 0, kept = (float)keep;
        for (int i = delay; i < heard.Length; i++)
        {
            left[i] = lastLeft += Dullness * ((heard[i - delay] + right[i - delay]) * kept - lastLeft);
            right[i] = lastRight += Dullness * (left[i - delay] * kept - lastRight);
        }

        Voice.Lay(left.Slice(start, Left.Length), Left, 1);
        Voice.Lay(right.Slice(start, Left.Length), Right, 1);
        return this;
    }

    /// <summary>A cheap room for what was sent: seconds until it is silent, and how bright it is in Hz.</summary>
    [MethodImpl(Hot)]
    public Mix Room(double length = 1.2, double bright = 4500)
    {
        if (_sent is null)
        {
            return this;
        }

        const float Gain = 0.5f;
        using var sent = Sent(before: length * 1.4, out int start);
        var heard = sent.All;
        var room = new Room(length, bright);
        for (int i = 0; i < heard.Length; i += Synthesis.Room.MostAtOnce)
        {
            var part = heard.Slice(i, Math.Min(Synthesis.Room.MostAtOnce, heard.Length - i));
            room.Hear(part);

            int first = Math.Max(0, start - i), end = Math.Min(part.Length, start + Left.Length - i);
            if (end > first)
            {
                Voice.Lay(room.Left.AsSpan(first, end - first), Left[(i + first - start)..], Gain);
                Voice.Lay(room.Right.AsSpan(first, end - first), Right[(i + first - start)..], Gain);
            }
        }

        return this;
    }

    /// <summary>
    /// What was sent, in whole rows of samples; a loop gets its own end in front, so that the tail is already there
    /// at the start.
    /// </summary>
    private BriefSamples Sent(double before, out int start)
    {
        start = Loop ? (int)(before * Rate) : 0;
        int row = Vector<float>.Count;
        var heard = new BriefSamples((start + Left.Length + row) / row * row);
        var sent = _sent!.All;
        sent.CopyTo(heard.All[start..]);
        for (int end = start; end > 0;)
        {
            int length = Math.Min(end, Left.Length);
            end -= length;
            sent[^length..].CopyTo(heard.All[end..]);
        }

        return heard;
    }
}
