using System.Net.WebSockets;
using System.Text;

namespace Velmora.Tests;

/// <summary>Whole messages instead of their parts.</summary>
internal static class WebSocketMessages
{
    public static async Task Say(this WebSocket socket, string message, CancellationToken end = default) =>
        await socket.SendAsync(Encoding.UTF8.GetBytes(message), WebSocketMessageType.Text, endOfMessage: true, end);

    /// <summary>Nothing once the other side has hung up.</summary>
    public static async Task<string?> Hear(this WebSocket socket, CancellationToken end = default)
    {
        var buffer = new byte[1 << 16];
        var message = new MemoryStream();
        while (await socket.ReceiveAsync(buffer.AsMemory(), end) is { MessageType: not WebSocketMessageType.Close } part)
        {
            message.Write(buffer, 0, part.Count);
            if (part.EndOfMessage)
            {
                return Encoding.UTF8.GetString(message.GetBuffer(), 0, (int)message.Length);
            }
        }

        return null;
    }
}
