namespace Velmora.WSS;

/// <summary>For scripts: what is under way, of which they must not depend, and how a connection breaks.</summary>
public sealed partial class WSSConnectionManager
{
    /// <summary>When each of the news that wait reaches the game.</summary>
    private readonly Queue<double> arrivals = new();

    /// <summary>How many seconds late the game hears what the server says, as from a friend's that is far away.</summary>
    public double Delay { get; set; }

    public bool IsOpening => webSocket is { IsOpen: false, News.Count: 0, Life.IsCompleted: false };

    /// <summary>Ends when the present connection has ended, before the game hears of it.</summary>
    public Task ConnectionLife => webSocket?.Life ?? Task.CompletedTask;

    /// <summary>Whether something is on its way from a server that is there. A script waits for it before it goes on.</summary>
    public bool IsAwaitingNews
    {
        get
        {
            if (webSocket is not { Life.IsCompleted: false } socket)
            {
                return false;
            }

            var asked = pendingRequests.FindAll(request => request.HasGoneOut);
            var replies = socket.News.OfType<SocketMessage>()
                .Count(news => news.Response is ERROR || asked.Exists(request => request.Request == news.Response));
            return IsOpening || asked.Count > replies;
        }
    }

    /// <summary>Whether something has come of which the game hears in its next frame, or once the <see cref="Delay"/> is over.</summary>
    public bool HasNews => webSocket is { News.Count: > 0 };

    /// <summary>How many messages have come since the log-in, or nothing as long as nobody is logged in.</summary>
    public int? ArrivedMessages => webSocket is { IsOpen: true, Life.IsCompleted: false } socket && isAuthed
        && reconnectSteps is not (E_ReconnectProcess.WaitingSocketToBeOpen or E_ReconnectProcess.WaitingUserAuthResponse)
            ? received.Count + socket.News.OfType<SocketMessage>().Count()
            : null;

    /// <summary>Breaks the connection as a tunnel does.</summary>
    public void Cut() => webSocket?.Cut();

    private SocketNews? TakeNews()
    {
        while (arrivals.Count < webSocket?.News.Count)
        {
            arrivals.Enqueue(Stage.Time + Delay);
        }

        return arrivals.TryPeek(out var next) && next <= Stage.Time && arrivals.TryDequeue(out _) ? webSocket?.TakeNews() : null;
    }
}
