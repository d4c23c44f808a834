using System.Net.WebSockets;
using SkiaSharp;

namespace Velmora.Tests;

/// <summary>Answers whatever it is asked with the same error. It has a good picture, and one that is a trap.</summary>
internal sealed class RefusingServer : FakeServer
{
    public int Connections { get; private set; }

    protected override Task<byte[]> Page(string path) => Task.FromResult(path switch
    {
        "/good.png" => Picture(size: 4),
        "/huge.png" => Picture(size: 5000),
        _ => "{}"u8.ToArray(),
    });

    protected override async Task Talk(WebSocket game, string query)
    {
        Connections++;
        while (await game.Hear() is not null)
        {
            await game.Say("""{"response":"error","error":"out_of_order"}""");
        }
    }

    /// <summary>All one colour, so the file is small.</summary>
    private static byte[] Picture(int size)
    {
        using var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Gray8));
        using var file = picture.Encode(SKEncodedImageFormat.Png, quality: 100);
        return file.ToArray();
    }
}
