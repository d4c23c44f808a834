using Microsoft.Data.Sqlite;

namespace Velmora.Server.Storage;

/// <summary>Copies of the world, one a day, for when it gets damaged. The last three are kept.</summary>
internal sealed class Copies(string world, TimeProvider clock, Action<string> log)
{
    private const int MostKept = 3;

    private readonly string _folder = FolderOf(world);

    private DateOnly _lastDay;

    private DateOnly Today => DateOnly.FromDateTime(clock.GetUtcNow().UtcDateTime);

    public static string FolderOf(string world) => Path.Combine(Path.GetDirectoryName(world)!, "copies");

    public static string? LatestOf(string world) =>
        Directory.Exists(FolderOf(world)) ? Directory.GetFiles(FolderOf(world), "*.db").Max() : null;

    /// <summary>A world that has only just begun can wait until tomorrow.</summary>
    public void SkipToday() => _lastDay = Today;

    /// <summary>Unless there is one of today.</summary>
    public void TakeDaily(SqliteConnection connection)
    {
        if (_lastDay != Today && !File.Exists(FileOf(Today)))
        {
            Take(connection);
        }

        _lastDay = Today;
    }

    /// <summary>Takes the place of today's. Others can go on writing meanwhile.</summary>
    public void Take(SqliteConnection connection)
    {
        var (copy, unfinished) = (FileOf(Today), Path.Combine(_folder, "unfinished"));
        try
        {
            Directory.CreateDirectory(_folder);
            File.Delete(unfinished);
            new Statement(connection, "VACUUM INTO @0").Run(unfinished);
            File.Move(unfinished, copy, overwrite: true);

            // What seems to be from a day to come was taken while the clock was wrong. It goes first.
            var inOrder = Directory.GetFiles(_folder, "*.db").OrderBy(one => string.CompareOrdinal(one, copy) <= 0).ThenBy(one => one);
            Array.ForEach([.. inOrder.SkipLast(MostKept)], File.Delete);
        }
        catch (Exception problem) when (problem is SqliteException or IOException or UnauthorizedAccessException)
        {
            log($"The world can't be copied to {copy}: {problem.Message}");
        }
    }

    private string FileOf(DateOnly day) => Path.Combine(_folder, $"{day:yyyy-MM-dd}.db");
}
