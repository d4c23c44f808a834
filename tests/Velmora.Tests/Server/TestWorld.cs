using Velmora.Server;
namespace Velmora.Tests;

/// <summary>
/// A server on a folder of its own, with a clock that stands still and a small economy that nobody tunes.
/// </summary>
public sealed class TestWorld : IAsyncDisposable
{
    private readonly ManualClock _clock = new();
    private readonly string? _ownFolder;

    private TestWorld(string? ownFolder) => _ownFolder = ownFolder;

    public GameServer Server { get; private set; } = null!;

    public List<string> Log { get; } = [];

    /// <param name="folder">One of its own if none is given, which is gone afterwards.</param>
    public static async Task<TestWorld> Open(
        string? folder = null,
        int seed = 1,
        Func<ServerSettings, ServerSettings>? change = null)
    {
        var world = new TestWorld(folder is null ? Directory.CreateTempSubdirectory("velmora").FullName : null);
        var settings = new ServerSettings
        {
            DataFolder = folder ?? world._ownFolder!,
            EconomyFolder = Path.Combine(AppContext.BaseDirectory, "economy"),
            Clock = world._clock,
            Chance = new Random(seed),
            Log = world.Log.Add,
        };
        world.Server = await GameServer.Start(change?.Invoke(settings) ?? settings);
        return world;
    }

    public async Task Pass(TimeSpan time)
    {
        // A server makes up for an hour at most, so a day has to come in pieces.
        var piece = TimeSpan.FromMinutes(30);
        for (; time > TimeSpan.Zero; time -= piece)
        {
            _clock.Pass(time < piece ? time : piece);
            await Server.Do(_ => true);
        }
    }

    /// <summary>At once, as if the server had been held up for so long.</summary>
    public void Skip(TimeSpan time) => _clock.Pass(time);

    /// <summary>The machine's clock is set, and no time passes.</summary>
    public void SetClock(TimeSpan difference) => _clock.Set(difference);

    /// <summary>Summer time ends, or the machine travels.</summary>
    public void ChangeZone(TimeSpan hoursAhead) => _clock.HoursAhead = hoursAhead;

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        if (_ownFolder is not null)
        {
            Directory.Delete(_ownFolder, recursive: true);
        }

        // Whatever else is in it was a fault.
        var faults = Log.Where(line => !line.Contains("held everybody up") && !line.StartsWith("The client at this machine "));
        Assert.True(!faults.Any(), string.Join('\n', faults));
    }
}
