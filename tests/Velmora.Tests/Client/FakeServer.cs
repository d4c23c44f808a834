using System.Net;
using System.Net.WebSockets;

namespace Velmora.Tests;

/// <summary>What a game can be connected with in place of a server.</summary>
internal abstract class FakeServer : IDisposable
{
    private readonly HttpListener _listener = new();

    protected FakeServer()
    {
        var port = RealTime.FreePort();
        Address = new Uri($"ws://127.0.0.1:{port}");
        _listener.Prefixes.Add($"http://127.0.0.1:{port}/");
        _listener.Start();
        _ = Serve();
    }

    public Uri Address { get; }

    public virtual void Dispose() => _listener.Close();

    protected abstract Task<byte[]> Page(string path);

    protected abstract Task Talk(WebSocket game, string query);

    /// <summary>Whether there is a connection at all.</summary>
    protected virtual Task<bool> LetsIn() => Task.FromResult(true);

    private async Task Serve()
    {
        while (_listener.IsListening)
        {
            _ = Answer(await _listener.GetContextAsync());
        }
    }

    private async Task Answer(HttpListenerContext context)
    {
        var address = context.Request.Url!;
        if (context.Request.IsWebSocketRequest)
        {
            if (!await LetsIn())
            {
                context.Response.Abort();
                return;
            }

            using var game = (await context.AcceptWebSocketAsync(subProtocol: null)).WebSocket;
            await Talk(game, address.Query);
        }
        else
        {
            context.Response.Close(await Page(address.AbsolutePath), willBlock: false);
        }
    }
}
