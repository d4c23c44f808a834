using System.Collections.Concurrent;
using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using System.Threading.Channels;

namespace Velmora.WSS;

/// <summary>
/// One WebSocket from its opening to its end. It works in the background, and its news wait until the game takes them.
/// </summary>
internal sealed class ServerSocket
{
    /// <summary>Why it has ended if somebody else answers than the player has named.</summary>
    public const string MISTRUST = "Its certificate isn't trusted. Is the address whole, with # and what follows?";

    private const int BUFFER_SIZE = 64 * 1024;
    private const int LONGEST_MESSAGE = 8 * 1024 * 1024;
    private const int MOST_LOGGED = 200;

    private readonly ClientWebSocket socket = new();
    private readonly CancellationTokenSource end = new();
    private readonly Channel<string> outgoing = Channel.CreateUnbounded<string>();
    private readonly ConcurrentQueue<SocketNews> incoming = new();

    private bool isTrusted = true;

    /// <param name="p_address">Where the server is.</param>
    /// <param name="p_pulse">After so many quiet seconds the server has to show within as many that it is still there.</param>
    public ServerSocket(Uri p_address, double p_pulse = 5)
    {
        socket.Options.KeepAliveInterval = socket.Options.KeepAliveTimeout = TimeSpan.FromSeconds(p_pulse);
        Life = Task.Run(() => Live(p_address));
    }

    /// <summary>Ends with the connection.</summary>
    public Task Life { get; }

    /// <summary>Whether it is open as far as the game has heard.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>What the game hasn't taken yet.</summary>
    public IReadOnlyCollection<SocketNews> News => incoming;

    public SocketNews? TakeNews()
    {
        if (incoming.TryDequeue(out var news))
        {
            IsOpen = news is not SocketEnded;
        }

        return news;
    }

    public void Send(string p_message) => outgoing.Writer.TryWrite(p_message);

    /// <summary>Says goodbye once everything is sent.</summary>
    public void Close()
    {
        IsOpen = false;
        outgoing.Writer.TryComplete();
        end.CancelAfter(TimeSpan.FromSeconds(2));
    }

    /// <summary>Breaks it off without a word, as a tunnel does.</summary>
    public void Cut() => end.Cancel();

    private async Task Live(Uri p_address)
    {
        try
        {
            using var way = new HttpMessageInvoker(WayToServer.Open(
                (_, certificate, _, problems) => isTrusted = ServerAddress.Trusts(certificate, problems)));
            await socket.ConnectAsync(p_address, way, end.Token);
            incoming.Enqueue(new SocketOpened());
            var sending = SendAll();
            await ReceiveAll();
            outgoing.Writer.TryComplete();
            await sending;
            incoming.Enqueue(new SocketEnded("The server has closed it."));
        }
        catch (Exception problem)
        {
            // Whatever it was, the game has to hear that this connection is over. The innermost knows best why.
            incoming.Enqueue(new SocketEnded(isTrusted ? problem.GetBaseException().Message : MISTRUST));
        }
        finally
        {
            end.Cancel();
            socket.Dispose();
        }
    }

    private async Task SendAll()
    {
        await foreach (var message in outgoing.Reader.ReadAllAsync(end.Token))
        {
            var text = Encoding.UTF8.GetBytes(message);
            await socket.SendAsync(text, WebSocketMessageType.Text, endOfMessage: true, end.Token);
        }

        await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, end.Token);
    }

    private async Task ReceiveAll()
    {
        var buffer = new byte[BUFFER_SIZE];
        var message = new MemoryStream();
        while (true)
        {
            var part = await socket.ReceiveAsync(buffer.AsMemory(), end.Token);
            if (part.MessageType == WebSocketMessageType.Close)
            {
                return;
            }

            message.Write(buffer, 0, part.Count);
            if (message.Length > LONGEST_MESSAGE)
            {
                throw new WebSocketException("The server sends a message without end.");
            }

            if (part.EndOfMessage)
            {
                Receive(Encoding.UTF8.GetString(message.GetBuffer(), 0, (int)message.Length));
                message.SetLength(0);
            }
        }
    }

    private void Receive(string p_message)
    {
        try
        {
            var content = JSONNode.Parse(p_message);
            incoming.Enqueue(new SocketMessage(content["response"], content));
        }
        catch (JsonException)
        {
            Log.Warning($"[WSS] Not understood: {p_message[..Math.Min(p_message.Length, MOST_LOGGED)]}");
        }
    }
}
