namespace Velmora.Engine;

/// <summary>Tells how much time has passed between two frames, and how much of the present one is left.</summary>
internal sealed class FrameClock(TimeProvider clock)
{
    /// <summary>In seconds. The game would rather be late than jump.</summary>
    private const double LongestStep = 0.1;

    private static readonly TimeSpan Asleep = TimeSpan.FromSeconds(10);

    private DateTimeOffset _time = clock.GetUtcNow();
    private long _frame = clock.GetTimestamp();

    /// <summary>Whether the machine has slept since the last frame, or its clock was set: to the game that is a pause.</summary>
    public bool HasSlept => (clock.GetUtcNow() - _time).Duration() > Asleep;

    /// <summary>To be called after a pause: it doesn't count.</summary>
    public void Restart() => (_time, _frame) = (clock.GetUtcNow(), clock.GetTimestamp());

    /// <summary>Begins a frame. Returns the seconds since the last one.</summary>
    public double NextFrame()
    {
        var last = _frame;
        Restart();
        return Math.Min(clock.GetElapsedTime(last, _frame).TotalSeconds, LongestStep);
    }

    /// <param name="seconds">From the beginning of the frame to that of the next one.</param>
    public TimeSpan RestOfFrame(double seconds) => TimeSpan.FromSeconds(seconds) - clock.GetElapsedTime(_frame);
}
