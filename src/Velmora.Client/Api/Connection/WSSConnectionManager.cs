using System.Text.RegularExpressions;

namespace Velmora.WSS;

/// <summary>
/// The one connection to the game server. Requests wait in order until their replies have come. When the connection
/// breaks, a new one logs in again and sends once more what has had no reply; the server knows what it did already.
/// </summary>
public sealed partial class WSSConnectionManager : Node
{
    /// <summary>
    /// Raised with the name of a reply or push once everybody concerned has it: for what watches other features, such as
    /// badges and the tutorial. It looks at their state then, so no feature has to know who watches.
    /// </summary>
    public static readonly Signal<string> OnMessageApplied = new();

    private const double WSS_RESPONSE_TOLERANCE_TIME = 5;
    private const string ERROR = "error";

    private readonly Dictionary<string, Action<JSONNode>> asyncListeners = [];
    private readonly List<WssRequest> pendingRequests = [];
    private readonly ReceivedMessages received = new();

    private ServerSocket? webSocket;
    private double openingSince;
    private Action<JSONNode> errorHandler = _ => { };
    private Guid gameRun;

    /// <summary>Whether the player is logged in, or will be again without doing anything.</summary>
    private bool isAuthed;

    public bool IsOpen => webSocket is { IsOpen: true };

    /// <summary>Whether the server has said that play can't go on. Then only the player can go back to it.</summary>
    public bool IsRefused { get; private set; }

    /// <summary>Since when the server owes an answer: the connection, or the reply that is due longest.</summary>
    private double? WaitingSince => IsOpen ? pendingRequests.Min(request => request.SentAt) : openingSince;

    /// <summary>Then the next request waits for a reply, or the server couldn't remember what it has done.</summary>
    private bool IsAwaitingMuch => pendingRequests.Count(request => request.HasGoneOut) >= ReceivedMessages.MOST_AWAITED;

    /// <summary>Starts anew: nothing from before counts any more.</summary>
    /// <param name="p_errorHandler">Gets each refusal that isn't the answer to one request alone.</param>
    public void Initialize(Action<JSONNode> p_errorHandler)
    {
        errorHandler = p_errorHandler;
        Close();
        (credentials, gameRun) = (null, Guid.NewGuid());
        BuildNewWebSocketAndOpen();
    }

    /// <summary>For what the server tells unasked.</summary>
    public void RegisterAsyncListener(string p_name, Action<JSONNode> p_listener) => asyncListeners[p_name] = p_listener;

    public WssRequest Send(WssRequest p_request)
    {
        if (!isAuthed && !p_request.ForceNotAuth)
        {
            Log.Warning($"[WSS] {p_request.Request} was rejected: the player isn't logged in.");
            p_request.Drop();
            return p_request;
        }

        pendingRequests.Add(p_request);
        TryToSend(p_request);
        return p_request;
    }

    /// <summary>Hangs up and forgets what had no reply yet.</summary>
    public void Close()
    {
        LogOut();
        webSocket?.Close();
        webSocket = null;
    }

    protected override void OnFrame()
    {
        while (TakeNews() is { } news)
        {
            switch (news)
            {
                case SocketOpened:
                    OnOpenWebSocket();
                    break;
                case SocketMessage message:
                    OnMessageReceived(message);
                    break;
                case SocketEnded end:
                    OnWebSocketEnded(end.Reason);
                    break;
            }
        }

        if (webSocket is not null && Stage.Time - WaitingSince > WSS_RESPONSE_TOLERANCE_TIME)
        {
            OnSilence();
        }
    }

    protected override void OnDestroyed() => Close();

    [GeneratedRegex("(?<=\"access_token\" ?: ?\")[^\"]*")]
    private static partial Regex AccessToken();

    private void BuildNewWebSocketAndOpen()
    {
        IsRefused = false;
        var isBack = credentials is null ? "" : $"&{GameRun.IS_BACK}=1";
        var address = new UriBuilder(ServerAddress.Messages)
        {
            Query = $"{ReceivedMessages.PARAMETER}={received.Count}&{GameRun.NAME}={gameRun}{isBack}",
        };
        (webSocket, openingSince) = (new ServerSocket(address.Uri), Stage.Time);
        arrivals.Clear();
    }

    private void TryToSend(WssRequest p_request)
    {
        if (!IsOpen)
        {
            CheckIfIShouldStartReconnectProcess();
        }
        else if ((!IsLoggingInAgain || p_request.IsPartOfLogIn) && !IsAwaitingMuch)
        {
            p_request.SentAt = Stage.Time;
            webSocket!.Send(p_request.ToString());
        }
    }

    /// <summary>A server that doesn't answer is as good as none, whatever else it says.</summary>
    private void OnSilence()
    {
        Log.Warning($"[WSS] The server hasn't answered for {WSS_RESPONSE_TOLERANCE_TIME} seconds.");
        PopUp_TryingToReconnect.Instance.Show();
        StartAttempt();
    }

    private void OnMessageReceived(SocketMessage p_message)
    {
        Log.Info($"[WSS] {AccessToken().Replace(p_message.Content.ToString(), "...")}");
        PopUp_TryingToReconnect.Instance.ClosePopUpAfterReconnect();
        received.Add(p_message.Response);

        var request = TakeAnsweredRequest(p_message.Response);
        if (p_message.Response is ERROR)
        {
            request?.Drop();
            TakeRefusal(p_message.Content);
            return;
        }

        isAuthed |= p_message.Response is USER_AUTH;
        try
        {
            var listener = request is null ? asyncListeners.GetValueOrDefault(p_message.Response) : request.Answer;
            listener?.Invoke(p_message.Content);
            OnMessageApplied.Raise(p_message.Response);
        }
        finally
        {
            // A message that nobody can apply doesn't hold up the others.
            ContinueReconnectProcess(p_message.Response);
            SendPendingRequests();
        }
    }

    /// <summary>One without a text is the answer to its request alone.</summary>
    private void TakeRefusal(JSONNode p_content)
    {
        if (p_content[ERROR] != "")
        {
            LogOut();
            (IsRefused, credentials) = (true, null);
            errorHandler(p_content);
        }
    }

    private void LogOut()
    {
        nextAttempt.Stop();
        pendingRequests.ForEach(request => request.Drop());
        pendingRequests.Clear();
        received.Forget();
        (isAuthed, reconnectSteps) = (false, E_ReconnectProcess.Inactive);
    }

    /// <summary>The server answers in order, so an error, which names no request, belongs to the oldest.</summary>
    private WssRequest? TakeAnsweredRequest(string p_response)
    {
        var request = pendingRequests.Find(
            request => request.HasGoneOut && (p_response is ERROR || p_response == request.Request));
        pendingRequests.Remove(request!);
        return request;
    }
}
