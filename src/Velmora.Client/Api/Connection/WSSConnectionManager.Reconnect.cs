using System.Globalization;

namespace Velmora.WSS;

/// <summary>How a player gets in, the first time and after every loss of the connection.</summary>
public sealed partial class WSSConnectionManager
{
    private const double WSS_RECONNECT_TIME = 3;
    private const string USER_AUTH = "user_auth";
    private const string USER_DATA = "user_data";

    private readonly RoutineHandle nextAttempt = new();

    private E_ReconnectProcess reconnectSteps;
    private double lastAttempt = double.NegativeInfinity;
    private string reasonToStayOut = "";
    private (PlayerCredentials Credentials, Action<JSONNode> Delegate)? credentials;

    private bool IsLoggingInAgain => reconnectSteps is E_ReconnectProcess.WaitingSocketToBeOpen
        or E_ReconnectProcess.WaitingUserAuthResponse
        or E_ReconnectProcess.WaitingUserDataResponse;

    /// <summary>Logs in, now and after every loss of the connection.</summary>
    public void UserAuth(PlayerCredentials p_credentials, Action<JSONNode> p_delegate)
    {
        (credentials, IsRefused) = ((p_credentials, p_delegate), false);
        var message = WssRequest.BuildRequest(
            USER_AUTH,
            ("user_id", p_credentials.UserId),
            ("access_token", p_credentials.AccessToken),
            ("app_version", p_credentials.AppVersion),
            ("device_time", Stage.Device.Clock.GetLocalNow().ToString("HH:mm:ss", CultureInfo.InvariantCulture)));
        Send(new WssRequest(USER_AUTH, p_delegate, message) { ForceNotAuth = true, IsPartOfLogIn = true });
    }

    /// <summary>Opens a new connection and logs in there, unless that is under way.</summary>
    public void CheckIfIShouldStartReconnectProcess()
    {
        if (reconnectSteps != E_ReconnectProcess.WaitingSocketToBeOpen)
        {
            StartAttempt();
        }
    }

    private void StartAttempt()
    {
        Log.Info("[WSS] Reconnecting.");
        ForgetSocket();
        (reconnectSteps, lastAttempt) = (E_ReconnectProcess.WaitingSocketToBeOpen, Stage.Time);
        BuildNewWebSocketAndOpen();
    }

    private void OnOpenWebSocket()
    {
        if (reconnectSteps != E_ReconnectProcess.WaitingSocketToBeOpen)
        {
            return;
        }

        if (credentials is var (known, authDelegate))
        {
            DropLogIn();
            reconnectSteps = E_ReconnectProcess.WaitingUserAuthResponse;
            UserAuth(known, authDelegate);
        }
        else
        {
            reconnectSteps = E_ReconnectProcess.Inactive;
            SendPendingRequests();
        }
    }

    private void ContinueReconnectProcess(string p_response)
    {
        switch (reconnectSteps, p_response)
        {
            case (E_ReconnectProcess.WaitingUserAuthResponse, USER_AUTH):
                reconnectSteps = E_ReconnectProcess.WaitingUserDataResponse;
                break;
            case (E_ReconnectProcess.WaitingUserDataResponse, USER_DATA):
                reconnectSteps = E_ReconnectProcess.Reconnected;
                break;
        }
    }

    private void SendPendingRequests() => pendingRequests.FindAll(request => !request.HasGoneOut).ForEach(TryToSend);

    /// <summary>The first attempt comes at once, and the player may not notice anything. More take their time.</summary>
    private void OnWebSocketEnded(string p_reason)
    {
        if (IsRefused)
        {
            ForgetSocket();
            return;
        }

        if (isAuthed)
        {
            Log.Warning($"[WSS] The connection was lost: {p_reason}");
        }
        else if (p_reason != reasonToStayOut && ServerAddress.IsOpen)
        {
            // The address may be wrong, so this is also for those who started the game from a console.
            Log.Error($"[WSS] Can't connect to {ServerAddress.Messages.Authority}: {p_reason}");
            reasonToStayOut = p_reason;
        }

        ForgetSocket();
        var hasFoundNobody = reconnectSteps == E_ReconnectProcess.WaitingSocketToBeOpen;
        if (!hasFoundNobody && Stage.Time - lastAttempt >= WSS_RECONNECT_TIME)
        {
            StartAttempt();
        }
        else
        {
            reconnectSteps = E_ReconnectProcess.WaitingSocketToBeOpen;
            Run(C_TryAgainLater(p_reason), nextAttempt, IfRunning.Replace);
        }
    }

    private async Routine C_TryAgainLater(string p_reason)
    {
        await Wait.Seconds(WSS_RECONNECT_TIME);
        PopUp_TryingToReconnect.Instance.Show(
            p_reason == ServerSocket.MISTRUST ? E_simpleDialogType.WrongServer : E_simpleDialogType.ConnectionError);
        StartAttempt();
    }

    /// <summary>What was on its way goes out once more later, except what every log-in asks anew.</summary>
    private void ForgetSocket()
    {
        webSocket?.Cut();
        webSocket = null;
        DropLogIn();
        pendingRequests.ForEach(request => request.SentAt = null);
    }

    private void DropLogIn()
    {
        pendingRequests.FindAll(request => request.IsPartOfLogIn).ForEach(request => request.Drop());
        pendingRequests.RemoveAll(request => request.IsPartOfLogIn);
    }
}
