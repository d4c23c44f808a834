namespace Velmora.Managers;

/// <summary>What pops up by itself when the player comes to a map.</summary>
public sealed partial class ScreensManager
{
    private readonly RoutineHandle gameOpenHandle = new();

    /// <summary>
    /// News, offers and the like, in this order. Each opens its screen if it is due, and ends when it has: whoever has to
    /// ask the server first waits for the reply itself, so nobody waits for a screen that never comes.
    /// </summary>
    public readonly List<Func<Routine>> gameOpenPopUps =
    [
        CommunicationScreenManager.C_ShowLatestNews,
        SpecialOffersSO.C_ShowSpecialOffers,
        ClanRecruitPopUpScreenManager.C_ShowClanRecruitPopUp,
        ClanLeagueResultScreenManager.C_ShowClanLeagueResultScreen,
    ];

    /// <summary>Whether the player only looks at his city or the port, with nothing in his hand: the moment for what opens by itself.</summary>
    public bool IsMapInSight =>
        AreAllScreensClosed && !IsPlayerBusy && SharedData.currentScene is E_GameScenes.EmpireMap or E_GameScenes.CrimesMap;

    /// <summary>
    /// Whether he fights or raids, visits somebody, is on his way to another map, holds a building or reads that something is wrong.
    /// Then nothing at all may come in between, not even what he has asked for before.
    /// </summary>
    public bool IsPlayerBusy =>
        GameSceneManager.Instance.IsMoving
        || SharedData.currentScene is E_GameScenes.PVPBattleArena or E_GameScenes.PlayerEmpireMap
        || IsScreenAtQueue(E_ScreenName.DepotAttack)
        || BuilderSystem.IsHandFull
        || GameManager.simpleDialogManager.isScreenOpen
        || PopUp_TryingToReconnect.Instance.IsOpen;

    /// <summary>One after the other, each only once nothing else is open. New players are left in peace.</summary>
    public void ShowGameOpenQueuedScreens()
    {
        if (TutorialManager.isMainTutorialCompleted)
        {
            Run(C_ShowGameOpenQueuedScreens(), gameOpenHandle, IfRunning.Keep);
        }
    }

    private async Routine C_ShowGameOpenQueuedScreens()
    {
        await Wait.Frame;
        foreach (var popUp in gameOpenPopUps)
        {
            await Wait.Until(() => IsMapInSight);
            await popUp();
        }
    }
}
