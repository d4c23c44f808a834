namespace Velmora.Tests;

/// <summary>Stands still until somebody lets time pass.</summary>
public sealed class ManualClock : TimeProvider
{
    private DateTimeOffset _now = new(2026, 12, 22, 20, 0, 0, TimeSpan.Zero);
    private TimeSpan _passed;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    /// <summary>Wherever the tests run, they find the same.</summary>
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.CreateCustomTimeZone("test", HoursAhead, "test", "test");

    public TimeSpan HoursAhead { get; set; }

    public override DateTimeOffset GetUtcNow() => _now;

    public override long GetTimestamp() => _passed.Ticks;

    public void Pass(TimeSpan time)
    {
        _passed += time;
        Set(time);
    }

    /// <summary>Somebody sets it, and no time passes.</summary>
    public void Set(TimeSpan difference) => _now += difference;
}
