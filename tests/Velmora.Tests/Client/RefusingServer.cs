using System.Net.WebSockets;
using SkiaSharp;

namespace Velmora.Tests;

/// <summary>Answers whatever it is asked with the same error. It has one good picture.</summary>
internal sealed class RefusingServer : FakeServer
{
    public int Connections { get; private set; }

    protected override Task<byte[]> Page(string path)
    {
        using var picture = SKSurface.Create(new SKImageInfo(4, 4));
        return Task.FromResult(path == "/good.png" ? picture.Snapshot().Encode().ToArray() : "{}"u8.ToArray());
    }

    protected override async Task Talk(WebSocket game, string query)
    {
        Connections++;
        while (await game.Hear() is not null)
        {
            await game.Say("""{"response":"error","error":"out_of_order"}""");
        }
    }
}
