using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Velmora.Server;

namespace Velmora.Commands;

/// <summary>The game server alone.</summary>
internal static class ServerCommand
{
    private const int UsualPort = 8443;

    public static int Run(Arguments arguments)
    {
        var dataFolder = arguments.TakeDataFolder();
        var port = arguments.TakeNumber("--port", UsualPort, most: ushort.MaxValue);
        var certificate = arguments.TakeOption("--certificate") is { } file ? ReadCertificate(file) : null;
        arguments.RefuseOthers();
        Serve(new ServerSettings { DataFolder = dataFolder, Port = port, Certificate = certificate })
            .GetAwaiter().GetResult();
        return 0;
    }

    private static X509Certificate2 ReadCertificate(string file)
    {
        try
        {
            // Windows can't serve with a key that was read from text, so it makes a detour.
            using var read = X509Certificate2.CreateFromPemFile(file);
            return X509CertificateLoader.LoadPkcs12(read.Export(X509ContentType.Pkcs12), password: null);
        }
        catch (CryptographicException)
        {
            throw new WrongWords($"There is no certificate with its key in {file}.");
        }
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
