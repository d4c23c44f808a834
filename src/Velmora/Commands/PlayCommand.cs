using Velmora.Art.Scenery;
using Velmora.Engine;
using Velmora.Server;
using Velmora.Server.Storage;

namespace Velmora.Commands;

/// <summary>The game in its window, on a server of its own if no other one is named.</summary>
internal static class PlayCommand
{
    /// <summary>Letters bend them, and then shells leave them on.</summary>
    private static readonly char[] Quotes = [.. "\"'“”„‘’«»"];

    public static int Run(Arguments arguments)
    {
        var dataFolder = arguments.TakeDataFolder();
        var address = arguments.TakeOption("--server") is { } word ? ReadAddress(word) : null;
        var usesCard = arguments.TakeFlag("--gl");
        var isVerbose = arguments.TakeFlag("--verbose");
        arguments.RefuseOthers();
        try
        {
            Desktop.Introduce();
            Play(address is null ? dataFolder : Choose(ServerFolder.For(address, dataFolder)), address, usesCard, isVerbose);
            return 0;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Desktop.Apologise(problem.Message);
            throw;
        }
    }

    /// <summary>Without a port it is the usual one. An invitation also holds a friend's code, which stays in it.</summary>
    public static Uri ReadAddress(string word) =>
        Uri.TryCreate($"velmora://{word.Split("://")[^1].Trim(Quotes)}", UriKind.Absolute, out var address) && address.Host.Length > 0
            ? new UriBuilder(address) { Port = address.IsDefaultPort ? ServerCommand.UsualPort : address.Port }.Uri
            : throw new WrongWords($"\"{word}\" is not a server address.");

    private static string Choose(string[] folders)
    {
        const string Question = "You have two cities in this world.\nWhere do you want to play?";
        return folders.Length > 1 && Desktop.PrefersSecond(Question, "In the older one", "In the newer one") ? folders[1] : folders[0];
    }

    private static void Play(string dataFolder, Uri? address, bool usesCard, bool isVerbose)
    {
        using var log = new LogFile(dataFolder, "velmora", isVerbose ? LogLevel.Info : LogLevel.Error);

        // Two first games at once would each get a city there, and keep only one key. At home the world itself sees to it.
        using var alone = address is null ? null : Database.Lock(Path.Combine(dataFolder, "game-lock"));
        using var speakers = new Speakers();
        var device = new Desktop(dataFolder) { Sound = speakers };
        var known = new TaskCompletionSource<Uri>();
        var server = address is null ? StartServer(dataFolder, known.SetResult) : null;
        var stage = Game.Open(device, p_scale: 1, address is null ? known.Task : Task.FromResult(address), server);
        using (var window = new GameWindow("Velmora", stage, shape: 1.6, usesCard) { Icon = AppIcon.View.Render() })
        {
            // Without a server there is no game; the reason is told below.
            server?.ContinueWith(_ => stage.Quit(), TaskContinuationOptions.OnlyOnFaulted);
            window.Run();
        }

        stage.Close();
        if (server is not null)
        {
            Stop(server).GetAwaiter().GetResult();
        }
    }

    /// <summary>On another thread: the window shall not wait for it.</summary>
    private static Task<GameServer> StartServer(string dataFolder, Action<Uri> listens) => Task.Run(() => GameServer.Start(
        new ServerSettings
        {
            DataFolder = dataFolder,
            Listens = listens,
            HasTutorial = true,
            Country = Desktop.Country,
            Pictures = PressPictures.Draw,
            Log = line => Log.Warning($"[Server] {line}"),
        }));

    /// <summary>If there never was one, this says why.</summary>
    private static async Task Stop(Task<GameServer> server) => await (await server).DisposeAsync();
}
