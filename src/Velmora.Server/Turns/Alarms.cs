namespace Velmora.Server.Turns;

/// <summary>
/// The requests that will be made by themselves. Each player has one alarm for each request, and so has each thing that
/// belongs to nobody, such as a raid, and the world.
/// </summary>
internal sealed class Alarms(Database database)
{
    private readonly Statement _set = database.Prepare("INSERT OR REPLACE INTO alarm VALUES (@0, @1, @2)");
    private readonly Statement _clear = database.Prepare("DELETE FROM alarm WHERE request = @0 AND player = @1");
    private readonly Statement _read = database.Prepare(
        "SELECT request, player, due FROM alarm ORDER BY due, player LIMIT 1");

    public void Set(Alarm alarm) => _set.Run(alarm.Request, alarm.Whose, alarm.Due.Ticks);

    public void Clear(Alarm alarm) => _clear.Run(alarm.Request, alarm.Whose);

    /// <summary>The one that is due first.</summary>
    public Alarm? Next() => _read
        .Read(row => new Alarm(row.GetString(0), row.GetInt64(1), new DateTime(row.GetInt64(2), DateTimeKind.Utc)))
        .SingleOrDefault();
}

/// <param name="Whose">A player's number, or that of something else below 0. The world's is 0.</param>
internal sealed record Alarm(string Request, long Whose, DateTime Due);
