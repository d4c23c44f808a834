using System.Globalization;
using Velmora.Engine;
using Velmora.Server;

namespace Velmora.Commands;

/// <summary>The game server alone.</summary>
internal static class ServerCommand
{
    private const int UsualPort = 8443;

    public static int Run(Arguments arguments)
    {
        var dataFolder = arguments.TakeDataFolder();
        var port = UsualPort;
        if (arguments.TakeOption("--port") is { } word
            && !(int.TryParse(word, CultureInfo.InvariantCulture, out port) && port is >= 0 and <= ushort.MaxValue))
        {
            throw new WrongWords($"\"{word}\" is no port.");
        }

        arguments.RefuseOthers();
        Serve(new ServerSettings { DataFolder = dataFolder, Port = port }).GetAwaiter().GetResult();
        return 0;
    }

    private static async Task Serve(ServerSettings settings)
    {
        Directory.CreateDirectory(settings.DataFolder);
        await using var server = await GameServer.Start(settings);
        Console.WriteLine($"Listening on {server.Address}");
        var stopped = new TaskCompletionSource();
        Console.CancelKeyPress += (_, press) => press.Cancel = stopped.TrySetResult();
        await stopped.Task;
    }
}
