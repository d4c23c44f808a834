using System.Net.Sockets;
using System.Runtime.InteropServices;
using Microsoft.AspNetCore.Connections;
using Velmora.Engine;
using Velmora.Server;
using Velmora.Server.Services.Post;

namespace Velmora.Commands;

/// <summary>The game server alone.</summary>
internal static class ServerCommand
{
    public const int UsualPort = 8443;

    public static int Run(Arguments arguments)
    {
        var dataFolder = arguments.TakeDataFolder();
        var port = arguments.TakeNumber("--port", UsualPort, most: ushort.MaxValue);
        var file = arguments.TakeOption("--certificate");
        var mail = arguments.TakeOption("--mail") is { } mailFile ? MailServer.Read(mailFile) : null;
        arguments.RefuseOthers();
        using var log = new LogFile(dataFolder, "server", LogLevel.Info);
        var certificate = file is null ? null : ServerCertificate.Take(file, dataFolder);
        Serve(new ServerSettings
        {
            DataFolder = dataFolder,
            HasTutorial = true,
            Port = port,
            Certificate = certificate,
            Mail = mail,
            Country = Desktop.Country,
            Pictures = PressPictures.Draw,
            Log = Log.Warning,
        }).GetAwaiter().GetResult();
        return 0;
    }

    private static async Task Serve(ServerSettings settings)
    {
        await using var server = await Open(settings);
        Console.WriteLine($"Listening on {server.Address}");
        var port = server.Address.Port;
        if (settings.Certificate is { } certificate)
        {
            var address = ServerCertificate.AddressFor(certificate, port);
            ServerFolder.NoteOwn(settings.DataFolder, address);
            Console.WriteLine(HowToPlayAt(address));
            if (address.Contains('#'))
            {
                Console.WriteLine(HowToComeFromOutside(address.Split(':')[0], port));
            }
        }
        else
        {
            ServerFolder.NoteOwn(settings.DataFolder, $"localhost:{port}", $"127.0.0.1:{port}");
            Console.WriteLine("Only games on this machine can connect. To let others in, add --certificate FILE.");
        }

        Console.WriteLine(settings.Mail is { } mail
            ? $"Letters to players go out through {mail.Host}."
            : $"Letters to players lie in {PostOffice.FolderOf(settings)}. To have them delivered, add --mail FILE.");
        var stopped = new TaskCompletionSource();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        await stopped.Task;

        // Whoever asks twice doesn't want to wait.
        void Stop(PosixSignalContext signal) => signal.Cancel = stopped.TrySetResult();
    }

    private static async Task<GameServer> Open(ServerSettings settings)
    {
        try
        {
            return await GameServer.Start(settings);
        }
        catch (Exception problem) when (problem is SocketException or { InnerException: AddressInUseException })
        {
            throw new IOException(
                $"Port {settings.Port} can't be used: {problem.GetBaseException().Message}. Name another one with --port.", problem);
        }
    }

    private static string HowToPlayAt(string address) => $"""
        To play here, start the game with: ./play --server "{address}"
        On Windows and macOS: dotnet run --project src/Velmora -- --server "{address}"
        """;

    /// <summary>A machine behind a router can't know by which address others find it. The print goes with any.</summary>
    private static string HowToComeFromOutside(string place, int port) => $"""
        Friends outside your network need your public address in place of {place} (IPv6 in [brackets]), and your router
        has to pass port {port} on to this machine.
        """;
}
