using Microsoft.Data.Sqlite;

namespace Velmora.Server.Storage;

/// <summary>
/// Copies of the world, one a day, for when it gets damaged. The last three are kept. Days are the world's: the machine's clock can
/// be wrong for a moment, and that copy would seem to be the latest for a year.
/// </summary>
internal sealed class Copies(string world, TimeZoneInfo zone, Action<string> log)
{
    private const int MostKept = 3;

    private readonly string _folder = FolderOf(world);

    private Statement? _clock;
    private DateOnly _lastDay;
    private bool _isNew;

    public static string FolderOf(string world) => Path.Combine(Path.GetDirectoryName(world)!, "copies");

    public static string? LatestOf(string world) =>
        Directory.Exists(FolderOf(world)) ? Directory.GetFiles(FolderOf(world), "*.db").Max() : null;

    /// <summary>A world that has only just begun can wait until tomorrow.</summary>
    public void SkipToday() => _isNew = true;

    /// <summary>Unless there is one of today.</summary>
    /// <param name="connection">Always the same one.</param>
    public void TakeDaily(SqliteConnection connection)
    {
        var today = DayOf(_clock ??= ClockOf(connection));
        if (_lastDay != today && !_isNew && !File.Exists(FileOf(today)))
        {
            Take(connection);
        }

        (_lastDay, _isNew) = (today, _isNew && today == default);
    }

    /// <summary>Takes the place of today's. Others can go on writing meanwhile.</summary>
    public void Take(SqliteConnection connection)
    {
        var (copy, unfinished) = (FileOf(DayOf(ClockOf(connection))), Path.Combine(_folder, "unfinished"));
        try
        {
            Directory.CreateDirectory(_folder);
            File.Delete(unfinished);
            new Statement(connection, "VACUUM INTO @0").Run(unfinished);
            File.Move(unfinished, copy, overwrite: true);

            // Older programs went by the machine's clock. What seems to be from a day to come goes first.
            var inOrder = Directory.GetFiles(_folder, "*.db").OrderBy(one => string.CompareOrdinal(one, copy) <= 0).ThenBy(one => one);
            Array.ForEach([.. inOrder.SkipLast(MostKept)], File.Delete);
        }
        catch (Exception problem) when (problem is SqliteException or IOException or UnauthorizedAccessException)
        {
            log($"The world can't be copied to {copy}: {problem.Message}");
        }
    }

    private static Statement ClockOf(SqliteConnection connection) => new(connection, "SELECT latest FROM clock");

    /// <summary>The last one that the world has seen.</summary>
    private DateOnly DayOf(Statement clock)
    {
        var latest = clock.Read(row => new DateTime(row.GetInt64(0), DateTimeKind.Utc));
        return DateOnly.FromDateTime(TimeZoneInfo.ConvertTimeFromUtc(latest.SingleOrDefault(), zone));
    }

    private string FileOf(DateOnly day) => Path.Combine(_folder, $"{day:yyyy-MM-dd}.db");
}
