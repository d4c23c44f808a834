namespace Velmora.Server.Turns;

/// <summary>
/// The world's time. It follows the machine's clock but never goes back: when that one is set, nobody waits for the same
/// hour twice. Also the next start knows how late it was. Once the machine has caught up they agree again, so a clock that
/// was wrong for a moment leaves nothing behind.
/// </summary>
internal sealed class WorldClock
{
    private static readonly TimeSpan Minute = TimeSpan.FromMinutes(1);

    private readonly TimeProvider _machine;
    private readonly Action<string> _log;
    private readonly Statement _note;

    private DateTime _latest;
    private DateTime _noted;
    private TimeSpan _ahead;

    public WorldClock(TimeProvider machine, Database database, Action<string> log)
    {
        (_machine, _log) = (machine, log);
        _note = database.Prepare("INSERT OR REPLACE INTO clock VALUES (0, @0, @1)");
        var notes = database.Prepare("SELECT latest, ahead FROM clock")
            .Read(row => (new DateTime(row.GetInt64(0), DateTimeKind.Utc), new TimeSpan(row.GetInt64(1))));
        (_latest, _ahead) = notes.SingleOrDefault();
    }

    public DateTime Now
    {
        get
        {
            var machine = _machine.GetUtcNow().UtcDateTime;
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

    /// <summary>Now and then it is written down.</summary>
    public void Keep()
    {
        if (Now - _noted >= Minute)
        {
            _noted = _latest;
            _note.Run(_latest.Ticks, _ahead.Ticks);
        }
    }
}
