using System.Net.WebSockets;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Threading.Channels;

namespace Velmora.Tests;

/// <summary>
/// Behaves as the game does: when the connection breaks it logs in again and sends once more, in order, what has had no
/// reply.
/// </summary>
public sealed class Client : IAsyncDisposable
{
    private readonly Uri _address;
    private readonly bool _counts;
    private readonly Channel<JsonObject> _pushes = Channel.CreateUnbounded<JsonObject>();
    private readonly List<(string Name, byte[] Text, TaskCompletionSource<JsonObject> Reply)> _waiting = [];
    private readonly ReceivedMessages _received = new();
    private readonly CancellationTokenSource _end = new();
    private readonly Task _playing;
    private readonly TaskCompletionSource _loggedIn = new();
    private ClientWebSocket _socket = new();
    private bool _isReady;
    private string? _loses;

    private Client(Uri address, string? id, string? token, bool counts)
    {
        (_address, Id, Token, _counts) = (address, id, token, counts);
        _playing = Task.Run(Play);
    }

    public string? Id { get; private set; }

    public string? Token { get; private set; }

    public int LogIns { get; private set; }

    /// <summary>What the last log-in told.</summary>
    public JsonObject Data { get; private set; } = [];

    /// <param name="counts">Whether it tells the server how many messages it has got. Ours does.</param>
    public static async Task<Client> Join(Uri address, string? id = null, string? token = null, bool counts = true)
    {
        var client = new Client(address, id, token, counts);
        await client._loggedIn.Task.WaitAsync(RealTime.Patience);
        return client;
    }

    public Task<JsonObject> Ask(string request, params (string Name, object Value)[] members)
    {
        var reply = new TaskCompletionSource<JsonObject>(TaskCreationOptions.RunContinuationsAsynchronously);
        lock (_waiting)
        {
            _waiting.Add((request, Write(request, members), reply));
            if (_isReady)
            {
                Send(_waiting[^1].Text);
            }
        }

        return reply.Task.WaitAsync(RealTime.Patience);
    }

    /// <summary>Skips all others.</summary>
    public async Task<JsonObject> Push(string name, Predicate<JsonObject> isIt)
    {
        while (true)
        {
            var push = await _pushes.Reader.ReadAsync().AsTask().WaitAsync(RealTime.Patience);
            if ((string)push["response"]! == name && isIt(push))
            {
                return push;
            }
        }
    }

    /// <summary>Breaks the connection as a tunnel does.</summary>
    public void Cut() => _socket.Abort();

    /// <summary>Asks, and the connection breaks when the server has done it but its reply is still on the way.</summary>
    public Task<JsonObject> AskAndLoseReply(string request, params (string Name, object Value)[] members)
    {
        _loses = request;
        return Ask(request, members);
    }

    /// <summary>Ends when the server knows that the player is gone.</summary>
    public async Task Leave(TestWorld world)
    {
        await DisposeAsync();
        while (await world.Server.CountMessagesTo(long.Parse(Id!)) > 0)
        {
            await Task.Delay(1);
        }
    }

    public async ValueTask DisposeAsync()
    {
        await _end.CancelAsync();
        _socket.Abort();
        await _playing;
    }

    private static byte[] Write(string request, params (string Name, object Value)[] members)
    {
        var message = new JsonObject { ["request"] = request };
        foreach (var (name, value) in members)
        {
            message[name] = value.ToString();
        }

        return JsonSerializer.SerializeToUtf8Bytes(message);
    }

    private async Task Play()
    {
        while (!_end.IsCancellationRequested)
        {
            try
            {
                _socket = new ClientWebSocket();
                var count = _counts ? $"?{ReceivedMessages.PARAMETER}={_received.Count}" : "";
                await _socket.ConnectAsync(new Uri(_address, count), _end.Token);
                await LogIn();
                while (await Receive() is { } message)
                {
                    Hand(message);
                }
            }
            catch (Exception problem)
                when (problem is WebSocketException or OperationCanceledException or ObjectDisposedException)
            {
                lock (_waiting)
                {
                    // Or a request could get into the next connection before its log-in.
                    _isReady = false;
                }

                _socket.Abort();
                await Task.Delay(5);
            }
        }
    }

    private async Task LogIn()
    {
        if (Id is null)
        {
            Send(Write("user_register", ("device_id", "test"), ("platform", "test"), ("language", "en")));
            var credentials = await Receive();
            (Id, Token) = ((string)credentials["user_id"]!, (string)credentials["access_token"]!);
        }

        Send(Write("user_auth", ("user_id", Id), ("access_token", Token!), ("device_time", "12:00:00")));
        await Receive();
        Send(Write("user_data"));
        while ((string)(Data = await Receive())["response"]! != "user_data")
        {
            _pushes.Writer.TryWrite(Data);
        }

        LogIns++;
        lock (_waiting)
        {
            _waiting.ForEach(request => Send(request.Text));
            _isReady = true;
        }

        _loggedIn.TrySetResult();
    }

    private void Hand(JsonObject message)
    {
        lock (_waiting)
        {
            var index = _waiting.FindIndex(request => request.Name == (string)message["response"]!);
            if (index < 0)
            {
                _pushes.Writer.TryWrite(message);
                return;
            }

            _waiting[index].Reply.SetResult(message);
            _waiting.RemoveAt(index);
        }
    }

    private void Send(byte[] text)
    {
        try
        {
            _ = _socket.SendAsync(text, WebSocketMessageType.Text, endOfMessage: true, _end.Token);
        }
        catch (Exception problem) when (problem is ObjectDisposedException or InvalidOperationException)
        {
            // The connection is broken. After the next log-in it is sent again.
        }
    }

    private async Task<JsonObject> Receive()
    {
        var text = await _socket.Hear(_end.Token) ?? throw new WebSocketException("The server has hung up.");
        var message = JsonNode.Parse(text)!.AsObject();
        var name = (string)message["response"]!;
        if (name == _loses)
        {
            _loses = null;
            throw new WebSocketException("The tunnel came before the reply.");
        }

        _received.Add(name);
        return message;
    }
}
