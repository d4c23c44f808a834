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
    private bool _isDoubted;

    /// <summary>By how much it was set back last, and how far the world was ahead of it until then.</summary>
    private (TimeSpan By, TimeSpan Ahead) _setBack;

    public WorldClock(TimeProvider machine, Database database, Action<string> log)
    {
        (_machine, _log) = (machine, log);
        _believed = (machine.GetUtcNow().UtcDateTime, machine.GetTimestamp());
        _note = database.Prepare("INSERT OR REPLACE INTO clock VALUES (0, @0, @1)");
        var notes = database.Prepare("SELECT latest, ahead FROM clock")
            .Read(row => (new DateTime(row.GetInt64(0), DateTimeKind.Utc), new TimeSpan(row.GetInt64(1))));
        (_latest, _ahead) = notes.SingleOrDefault();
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
                if (back > Minute)
                {
                    _setBack = (back, _ahead);
                    _log($"The machine's clock was set back by {back:g}. The world's time carries on.");
                }

                _ahead += back;
            }

            return _latest = now < _latest ? _latest : now;
        }
    }

    /// <summary>Now and then it is written down.</summary>
    public void Keep()
    {
        if (Now - _noted >= Minute)
        {
            _noted = _latest;
            _note.Run(_latest.Ticks, _ahead.Ticks);
        }
    }

    /// <summary>What the machine's clock shows, or would show if it hadn't just jumped too far to be true.</summary>
    private DateTime ReadMachine()
    {
        var (time, passed) = (_machine.GetUtcNow().UtcDateTime, _machine.GetElapsedTime(_believed.Timestamp));
        var (expected, wasDoubted) = (_believed.Time + passed, _isDoubted);
        var isTooFar = time - LongestSleep is var atLeast && atLeast > expected && atLeast > _latest;
        _isDoubted = isTooFar && passed < Doubt;
        if (!_isDoubted)
        {
            // It was only set back by mistake. Put right by hand, it can be some seconds behind what it was.
            if (_setBack.By > TimeSpan.Zero && time - expected > _setBack.By - Minute)
            {
                (_ahead, _setBack) = (_setBack.Ahead, default);
            }

            _believed = (time, _machine.GetTimestamp());
            return time;
        }

        if (!wasDoubted)
        {
            var days = (time - expected).Days;
            _log($"The machine's clock has jumped {days} days ahead. "
                + $"If it stays there for {Doubt.Minutes} minutes, the world's time follows.");
        }

        return expected;
    }
}
