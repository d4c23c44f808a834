namespace Velmora.Managers;

/// <summary>
/// What happens when the player puts the game away and comes back. Nothing is lost on the way: the server has all, and
/// tells it anew, also if a screen and its connection have gone on meanwhile: what the game counts has stood still.
/// </summary>
public sealed partial class GameManager
{
    public static readonly Signal OnBeforeSoftClose = new();
    public static readonly Signal OnAfterSoftClose = new();

    private readonly RoutineHandle reconnectHandle = new();

    /// <summary>
    /// Whether putting the game away closes all screens and the connection. A visit to another city, an ad and some screens go
    /// on over a pause; and whoever has just attacked finds his fight when he is back.
    /// </summary>
    public static bool allowLoadingScreenUse =>
        SharedData.currentScene != E_GameScenes.PlayerEmpireMap
        && !AdsManager.Instance.IsActive
        && !SharedData.battleData.IsAttacking
        && !ScreensManager.Instance.queuedScreensList.Exists(screen => screen.GoesOnOverPauses);

    private void OnApplicationPause(bool p_isPaused)
    {
        if (p_isPaused)
        {
            SoftClose();
        }
        else if (SharedData.gameDataLoaded)
        {
            Run(C_ReconnectProcessOnRecoverFocus(), reconnectHandle, IfRunning.Replace);
        }
    }

    private void SoftClose()
    {
        BuilderSystem.Deselect();
        if (SharedData.gameDataLoaded && allowLoadingScreenUse)
        {
            ScreensManager.Instance.CloseAllScreens();
            ScreensManager.Instance.loadingDataScreenBlocker.ShowScreen(true);
            reconnectHandle.Stop();
            API.CloseConnection();
        }

        OnBeforeSoftClose.Raise();
    }

    private async Routine C_ReconnectProcessOnRecoverFocus()
    {
        // If the line has stayed open, the game first reads what has come: the server doesn't tell that again.
        await Wait.Frame;
        if (API.Connection.IsRefused)
        {
            return;
        }

        API.ReinitializeConnection();
        await Wait.Until(() => SharedData.userDataLoaded);
        var inventory = API.GetUserInventory();
        await Wait.Until(() => inventory.IsOver);
        ScreensManager.Instance.loadingDataScreenBlocker.ShowScreen(false);
        OnAfterSoftClose.Raise();
    }
}
