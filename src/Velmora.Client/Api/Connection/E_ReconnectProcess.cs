namespace Velmora.WSS;

/// <summary>How far a lost connection is restored.</summary>
public enum E_ReconnectProcess
{
    Inactive = 0,
    WaitingSocketToBeOpen = 1,
    WaitingUserAuthResponse = 2,
    WaitingUserDataResponse = 3,
    Reconnected = 4,
}
