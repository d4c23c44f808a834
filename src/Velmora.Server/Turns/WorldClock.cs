namespace Velmora.Server.Turns;

/// <summary>
/// The world's time. It is what the machine's clock shows, so all time counts that passes, also closed or asleep. If the clock makes
/// a jump that can't be sleep, somebody has set it: the world carries on from where it was, and keeps its distance. It gives that up
/// once the clock is right again, or is still ahead after ten minutes or on the next day. It never goes back.
/// </summary>
internal sealed class WorldClock
{
    /// <summary>A jump of more than that isn't sleep.</summary>
    public static readonly TimeSpan LongestSleep = TimeSpan.FromDays(7);

    /// <summary>The same for a server that was closed.</summary>
    private static readonly TimeSpan LongestRest = TimeSpan.FromDays(180);

    /// <summary>
    /// The same within a minute after another jump, for some set a clock day by day. And if the world is less than that ahead, what
    /// passes while it is closed or asleep brings the machine nearer, until they agree.
    /// </summary>
    private static readonly TimeSpan Night = new(hours: 23, minutes: 59, seconds: 0);

    /// <summary>A clock that is still ahead after this time is right.</summary>
    private static readonly TimeSpan Doubt = TimeSpan.FromMinutes(10);

    private static readonly TimeSpan Minute = TimeSpan.FromMinutes(1);

    private readonly TimeProvider _machine;
    private readonly Action<string> _log;
    private readonly Statement _note;

    private DateTime _latest;
    private DateTime _noted;

    /// <summary>The distance that the world keeps. It is behind the machine's clock if that one is doubted.</summary>
    private TimeSpan _ahead;

    /// <summary>What the machine's clock showed at the last look, and when that was.</summary>
    private (DateTime Time, long Timestamp) _seen;

    /// <summary>How long it hasn't jumped by a day or more.</summary>
    private TimeSpan _steady;

    public WorldClock(TimeProvider machine, Database database, Action<string> log)
    {
        (_machine, _log) = (machine, log);
        _note = database.Prepare("INSERT OR REPLACE INTO clock VALUES (0, @0, @1)");
        var time = machine.GetUtcNow().UtcDateTime;
        (_latest, _ahead) = database.Prepare("SELECT latest, ahead FROM clock")
            .Read(row => (new DateTime(row.GetInt64(0), DateTimeKind.Utc), new TimeSpan(row.GetInt64(1))))
            .SingleOrDefault((time, TimeSpan.Zero));
        (_seen, _steady) = ((time, machine.GetTimestamp()), time + _ahead - _latest);
        Look(LongestRest);
    }

    public DateTime Now => Look(_steady < Minute ? Night : LongestSleep);

    /// <summary>Now and then it is written down, and at once if the next start has to know more.</summary>
    public void Keep()
    {
        if (Now - _noted >= Minute)
        {
            _noted = _latest;
            _note.Run(_latest.Ticks, _ahead.Ticks);
        }
    }

    private DateTime Look(TimeSpan longestPause)
    {
        var (time, timestamp) = (_machine.GetUtcNow().UtcDateTime, _machine.GetTimestamp());
        var passed = _machine.GetElapsedTime(_seen.Timestamp, timestamp);
        var expected = _latest + passed;
        var ahead = expected - time;
        var jump = _ahead - ahead;
        _steady = jump.Duration() > Night ? TimeSpan.Zero : _steady + passed;

        var isRight = ahead < Night && ahead > -LongestSleep;
        var isNextDay = jump > Night && jump <= longestPause;
        if (isRight || (_ahead < TimeSpan.Zero && (_steady >= Doubt || isNextDay)))
        {
            _ahead = TimeSpan.Zero;
        }
        else if (jump < -Night || jump > longestPause)
        {
            (_ahead, _noted) = (ahead, default);
            if (jump > LongestSleep && ahead < TimeSpan.Zero)
            {
                _log($"The machine's clock has jumped {jump.Days} days ahead. "
                    + $"If it stays there for {Doubt.Minutes} minutes, the world's time follows.");
            }
        }

        if (_seen.Time + passed - time is var back && back > Minute && ahead > Minute)
        {
            _log($"The machine's clock was set back by {back:g}. The world's time carries on.");
        }

        _seen = (time, timestamp);
        var now = time + _ahead;
        return _latest = now < _latest ? expected : now;
    }
}
