using System.Diagnostics;
using System.Globalization;
using System.Text.Json.Nodes;
using Velmora.Engine;
using Velmora.Managers;
using Velmora.Server;
using Velmora.Server.Players;
using Velmora.Server.Services.Post;
using Velmora.Server.Turns;

namespace Velmora.Driving;

/// <summary>The server of a script. It lives in the same process and by the same clock as the game.</summary>
public sealed class DrivenServer : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);
    private static readonly TimeSpan PatienceAtTheEnd = TimeSpan.FromSeconds(3);

    private readonly ManualResetEventSlim _speaks = new(initialState: true);

    private ServerSettings _settings;
    private GameServer? _server;
    private DateTimeOffset _lastLook;
    private int _lettersRead;
    private Task _connectionLife = Task.CompletedTask;

    /// <param name="device">On whose data it plays.</param>
    /// <param name="hasTutorial">Whether new players are shown around first.</param>
    public DrivenServer(Device device, bool hasTutorial = false)
    {
        _settings = new ServerSettings
        {
            DataFolder = device.DataFolder,
            Clock = device.Clock,
            Chance = new Random(device.Chance.Next()),
            Pictures = PressPictures.Draw,
            Log = Log.Warning,
            HasTutorial = hasTutorial,
        };
        Restart();
        Address = _server!.Address;
        _settings = _settings with { Port = Address.Port };
    }

    public Uri Address { get; }

    private GameServer Running =>
        !_speaks.IsSet ? throw new StepFailed("The server is silent. Write 'server speech' first.")
        : _server ?? throw new StepFailed("The server is stopped.");

    /// <param name="version">If it isn't the game's.</param>
    public void Start(string? version = null)
    {
        LetArrive();
        _settings = _settings with { Version = Version.Parse(version ?? Game.Device.AppVersion) };
        Restart();
    }

    public void Stop()
    {
        ShutDown();
        WaitForEndOfConnection();
    }

    /// <summary>Cuts the connection.</summary>
    public void Drop()
    {
        GameManager.API.Connection.Cut();
        WaitForEndOfConnection();
    }

    /// <summary>Waits until it has noticed that the game has left, unless somebody else plays on with the same account.</summary>
    public void SeeOff()
    {
        if (_server is not null && _speaks.IsSet && !GameManager.API.IsInitialized)
        {
            _ = long.TryParse(SharedData.userId, CultureInfo.InvariantCulture, out var player);
            SpinWait.SpinUntil(() => _server.CountMessagesTo(player).GetAwaiter().GetResult() == 0, TimeSpan.FromSeconds(1));
        }
    }

    /// <summary>It hears everything and says nothing.</summary>
    public void BeSilent()
    {
        _speaks.Reset();
        _server?.Do(_ =>
        {
            _speaks.Wait();
            return true;
        });
    }

    public void Speak() => _speaks.Set();

    /// <summary>From now on the game hears everything so many seconds late.</summary>
    public static void BeSlow(double seconds) => GameManager.API.Connection.Delay = seconds;

    /// <summary>
    /// Messages take real time, of which a script must not depend: so before each frame everything that is under way
    /// arrives. What the server does by itself, it does once a second.
    /// </summary>
    public void LetArrive()
    {
        var connection = GameManager.API.Connection;
        _connectionLife = connection.ConnectionLife;
        if (!_speaks.IsSet)
        {
            WaitWhile(() => connection.IsOpening);
            return;
        }

        WaitWhile(() => Game.IsAwaitingNews);
        var now = _settings.Clock.GetUtcNow();
        if (_server is not null && (connection.HasNews || now - _lastLook >= TimeSpan.FromSeconds(1)))
        {
            _lastLook = now;
            _ = long.TryParse(SharedData.userId, CultureInfo.InvariantCulture, out var player);
            var sent = _server.CountMessagesTo(player).GetAwaiter().GetResult();
            WaitWhile(() => connection.ArrivedMessages < sent);
        }
    }

    /// <param name="id">Whose state it is.</param>
    /// <param name="values">Such as cash=350.</param>
    public void SetPlayer(string id, IEnumerable<string> values) => Do(turn =>
    {
        var player = PlayerOf(turn, id);
        foreach (var value in values)
        {
            PlayerValues.Set(player, value);
        }

        return true;
    });

    /// <summary>Has another player ask for something, as if by a game of his own. Who isn't known yet joins first.</summary>
    public void AskAs(string player, string request, params (string Name, object Value)[] members)
    {
        var id = Do(turn => turn.Find<Account>(player)) ?? Register(player);
        if ((string?)Ask(id, request, members)["error"] is { Length: > 0 } error)
        {
            throw new StepFailed($"The server refused: {error}");
        }
    }

    /// <summary>Letters are written while the game goes on.</summary>
    public string LatestCode()
    {
        var folder = Directory.CreateDirectory(PostOffice.FolderOf(_settings)).FullName;
        WaitWhile(() => Directory.GetFiles(folder, "*.txt").Length <= _lettersRead);
        var letters = Directory.GetFiles(folder, "*.txt").Order().ToList();
        _lettersRead = letters.Count;
        return File.ReadLines(letters[^1]).ElementAt(1)[^4..];
    }

    public T Read<T>(string id, Func<Player, T> read) => Do(turn => read(PlayerOf(turn, id)));

    /// <summary>What happens in the world without anybody's asking.</summary>
    public T Do<T>(Func<Turn, T> act) => Running.Do(act).GetAwaiter().GetResult();

    /// <summary>What the game said last before it quit still arrives.</summary>
    public void Dispose()
    {
        _speaks.Set();
        _connectionLife.Wait(PatienceAtTheEnd);
        ShutDown();
    }

    private static void WaitForEndOfConnection() => GameManager.API.Connection.ConnectionLife.Wait(Patience);

    private static void WaitWhile(Func<bool> isUnderWay)
    {
        for (var waited = Stopwatch.StartNew(); isUnderWay(); Thread.Sleep(0))
        {
            if (waited.Elapsed > Patience)
            {
                throw new StepFailed("The server doesn't answer.");
            }
        }
    }

    private static Player PlayerOf(Turn turn, string id) =>
        turn.PlayerWith(long.Parse(id, CultureInfo.InvariantCulture));

    private long Register(string name)
    {
        var id = (string)Ask(player: null, "user_register")["user_id"]!;

        // Somebody who may talk in the chat.
        SetPlayer(id, [$"name={name}", "headquarter=5"]);
        return long.Parse(id, CultureInfo.InvariantCulture);
    }

    private JsonNode Ask(long? player, string request, params (string Name, object Value)[] members) =>
        Running.Ask(player, request, members).GetAwaiter().GetResult();

    private void Restart()
    {
        ShutDown();
        _server = GameServer.Start(_settings).GetAwaiter().GetResult();
    }

    private void ShutDown()
    {
        _speaks.Set();
        _server?.DisposeAsync().AsTask().GetAwaiter().GetResult();
        _server = null;
    }
}
