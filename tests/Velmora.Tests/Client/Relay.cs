using System.Net.WebSockets;

namespace Velmora.Tests;

/// <summary>Stands between a game and its server, and passes on what both say. Others do worse.</summary>
internal abstract class Relay(Uri server) : FakeServer
{
    private readonly HttpClient _pages = new();

    /// <summary>Whether the present connection ends here.</summary>
    protected virtual bool IsBroken => false;

    public override void Dispose()
    {
        base.Dispose();
        _pages.Dispose();
    }

    protected override Task<byte[]> Page(string path) =>
        _pages.GetByteArrayAsync(new UriBuilder(server) { Scheme = "http", Path = path }.Uri);

    protected override async Task Talk(WebSocket game, string query)
    {
        using var line = new ClientWebSocket();
        await line.ConnectAsync(new Uri(server, query), default);
        await Task.WhenAny(Pass(game, line, ToServer), Pass(line, game, ToGame));
    }

    protected virtual IEnumerable<string> ToServer(string request) => [request];

    protected virtual IEnumerable<string> ToGame(string message) => [message];

    private async Task Pass(WebSocket from, WebSocket to, Func<string, IEnumerable<string>> change)
    {
        while (!IsBroken && await from.Hear() is { } heard)
        {
            foreach (var message in change(heard))
            {
                await to.Say(message);
            }
        }
    }
}
