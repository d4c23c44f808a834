using System.Net;
using System.Net.Sockets;
using Velmora.Server.Services.Post;

namespace Velmora.Tests;

public sealed class Mail
{
    [Fact]
    public async Task GoesOutThroughTheMailServerOfTheSettings()
    {
        using var listener = new TcpListener(IPAddress.Loopback, port: 0);
        listener.Start();
        var taking = TakeLetter(listener);
        var port = ((IPEndPoint)listener.LocalEndpoint).Port;
        await using var world = await TestWorld.Open(
            change: settings => settings with { Mail = new MailServer("127.0.0.1", "boss@example.org", port) });
        await using var client = await Client.Join(world.Server.Address);
        var reply = await client.Ask("account_secure", ("email", "anna@example.org"));
        Assert.Null(reply["letters"]);

        var letter = await taking.WaitAsync(TimeSpan.FromSeconds(20));
        Assert.Contains("To: anna@example.org", letter);
        Assert.Contains("Hello Boss_", letter);
        Assert.Matches(@"yours for good: \w{4}\n", letter);
    }

    [Fact]
    public async Task LiesInTheFolderIfTheMailServerIsAway()
    {
        var folder = "";
        await using var world = await TestWorld.Open(change: settings =>
        {
            folder = PostOffice.FolderOf(settings);
            return settings with { Mail = new MailServer("127.0.0.1", "boss@example.org", RealTime.FreePort()) };
        });
        await using var client = await Client.Join(world.Server.Address);
        await client.Ask("account_secure", ("email", "anna@example.org"));

        RealTime.Until(() => { }, () => Directory.Exists(folder) && Directory.GetFiles(folder, "*.txt").Length > 0);
        var letter = Directory.GetFiles(folder, "*.txt").Single();
        Assert.Matches(@"yours for good: \w{4}\n", await File.ReadAllTextAsync(letter));
        Assert.True(OperatingSystem.IsWindows() || File.GetUnixFileMode(letter) == (UnixFileMode.UserRead | UnixFileMode.UserWrite));
        Assert.Contains(world.Log, line => line.Contains($"it lies in {folder}"));
        world.Log.Clear();
    }

    /// <summary>As little of a mail server as a letter needs.</summary>
    private static async Task<string> TakeLetter(TcpListener listener)
    {
        using var socket = await listener.AcceptTcpClientAsync();
        using var reader = new StreamReader(socket.GetStream());
        await using var writer = new StreamWriter(socket.GetStream()) { AutoFlush = true, NewLine = "\r\n" };
        await writer.WriteLineAsync("220 ready");
        var letter = "";
        while (await reader.ReadLineAsync() is { } line && !line.StartsWith("QUIT"))
        {
            if (line == "DATA")
            {
                await writer.WriteLineAsync("354 go on");
                while (await reader.ReadLineAsync() is { } text && text != ".")
                {
                    letter += text + "\n";
                }
            }

            await writer.WriteLineAsync("250 fine");
        }

        return letter;
    }
}
