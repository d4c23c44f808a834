using System.Net.WebSockets;

namespace Velmora.Tests;

/// <summary>Stands between a game and its server, and can change what the server says.</summary>
internal abstract class Relay(Uri server) : FakeServer
{
    private readonly HttpClient _pages = new();

    public override void Dispose()
    {
        base.Dispose();
        _pages.Dispose();
    }

    /// <returns>What the game gets to hear instead.</returns>
    protected abstract IEnumerable<string> Change(string message);

    protected override Task<byte[]> Page(string path) =>
        _pages.GetByteArrayAsync(new UriBuilder(server) { Scheme = "http", Path = path }.Uri);

    protected override async Task Talk(WebSocket game, string query)
    {
        using var line = new ClientWebSocket();
        await line.ConnectAsync(new Uri(server, query), default);
        await Task.WhenAny(Pass(game, line, message => [message]), Pass(line, game, Change));
    }

    private static async Task Pass(WebSocket from, WebSocket to, Func<string, IEnumerable<string>> change)
    {
        while (await from.Hear() is { } heard)
        {
            foreach (var message in change(heard))
            {
                await to.Say(message);
            }
        }
    }
}
