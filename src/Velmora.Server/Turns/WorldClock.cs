namespace Velmora.Server.Turns;

/// <summary>
/// The world's time. It follows the machine's clock but never goes back: when that one is set, nobody waits for the same
/// hour twice. Also the next start knows how late it was. Once the machine has caught up they agree again. Nor does it follow
/// at once if the clock is suddenly months ahead: whoever is away would lose his clan to a clock that is soon right again.
/// </summary>
internal sealed class WorldClock
{
    private static readonly TimeSpan Minute = TimeSpan.FromMinutes(1);

    /// <summary>After that the clock has every right to be ahead. No further, though.</summary>
    public static readonly TimeSpan LongestSleep = TimeSpan.FromDays(7);

    /// <summary>The same for a server that was closed.</summary>
    private static readonly TimeSpan LongestRest = TimeSpan.FromDays(180);

    /// <summary>A clock that is still as far ahead after this time is right.</summary>
    private static readonly TimeSpan Doubt = TimeSpan.FromMinutes(10);

    private readonly TimeProvider _machine;
    private readonly Action<string> _log;
    private readonly Statement _note;

    private DateTime _latest;
    private DateTime _noted;
    private TimeSpan _ahead;

    /// <summary>What the machine's clock showed when it was last believed, and when that was.</summary>
    private (DateTime Time, long Timestamp) _believed;
    private TimeSpan _longestPause = LongestSleep;
    private bool _isDoubted;

    public WorldClock(TimeProvider machine, Database database, Action<string> log)
    {
        (_machine, _log) = (machine, log);
        _believed = (machine.GetUtcNow().UtcDateTime, machine.GetTimestamp());
        _note = database.Prepare("INSERT OR REPLACE INTO clock VALUES (0, @0, @1)");
        var notes = database.Prepare("SELECT latest, ahead FROM clock")
            .Read(row => (Latest: new DateTime(row.GetInt64(0), DateTimeKind.Utc), Ahead: new TimeSpan(row.GetInt64(1))));
        foreach (var (latest, ahead) in notes)
        {
            (_latest, _ahead) = (latest, ahead > TimeSpan.Zero ? ahead : TimeSpan.Zero);
            if (ahead >= TimeSpan.Zero)
            {
                (_believed.Time, _longestPause) = (latest - ahead, LongestRest);
            }
            else if (_believed.Time < latest - ahead + Doubt)
            {
                // The machine was only ahead of the world while it was doubted. Whoever never plays for long isn't to wait for ever.
                _believed.Time = latest;
            }
        }
    }

    public DateTime Now
    {
        get
        {
            var machine = ReadMachine();
            _ahead = machine < _latest ? _ahead : TimeSpan.Zero;
            var now = machine + _ahead;
            if (_latest - now is var back && back > TimeSpan.Zero)
            {
                _ahead += back;
                if (back > Minute)
                {
                    _log($"The machine's clock was set back by {back:g}. The world's time carries on.");
                }
            }

            return _latest = now < _latest ? _latest : now;
        }
    }

    /// <summary>Now and then it is written down, and at once if the next start has to know more.</summary>
    public void Keep()
    {
        if (Now - _noted >= Minute)
        {
            _noted = _latest;
            _note.Run(_latest.Ticks, (_isDoubted ? _latest - _machine.GetUtcNow().UtcDateTime : _ahead).Ticks);
        }
    }

    /// <summary>What the machine's clock shows, or would show if it hadn't just jumped too far to be true.</summary>
    private DateTime ReadMachine()
    {
        var (time, passed) = (_machine.GetUtcNow().UtcDateTime, _machine.GetElapsedTime(_believed.Timestamp));
        var (expected, wasDoubted) = (_believed.Time + passed, _isDoubted);
        var jump = time - expected;
        _isDoubted = jump > _longestPause && time - _longestPause > _latest && passed < Doubt;
        _noted = _isDoubted == wasDoubted ? _noted : default;
        if (!_isDoubted)
        {
            // It slept, or was put right, maybe in several steps. In both cases the world has had some of that time already; but if
            // it is months ahead, it can't stand still every night until they agree.
            if (jump > TimeSpan.Zero && (jump > LongestSleep || _ahead <= LongestSleep))
            {
                _ahead = jump < _ahead ? _ahead - jump : TimeSpan.Zero;
            }

            (_believed, _longestPause) = ((time, _machine.GetTimestamp()), LongestSleep);
            return time;
        }

        if (!wasDoubted)
        {
            _log($"The machine's clock has jumped {jump.Days} days ahead. "
                + $"If it stays there for {Doubt.Minutes} minutes, the world's time follows.");
        }

        return expected;
    }
}
