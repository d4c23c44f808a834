using static Velmora.E_ResumeBattleStatus;

namespace Velmora.Managers;

/// <summary>The place of a fight. Whatever happens to the game meanwhile, a fight is fought to its end and reported once.</summary>
public sealed partial class BattleArenaSceneManager : BaseSceneManager
{
    private readonly BattleArena battleArena;
    private readonly RoutineHandle reporting = new();

    private double secondsLeft = BattleLimits.PVP_DURATION;
    private Battle? decided;
    private bool isReported;
    private bool isHeld;

    private static BattleDataManager Data => SharedData.battleData;

    /// <summary>The server has called the fight off, and the player has read it.</summary>
    public static void PVPCancelled() => Leave(E_GameScenes.EmpireMap, E_ScreenName.PvpOverview);

    /// <summary>Pauses the fight, or lets it go on.</summary>
    public override bool StepBack()
    {
        if (decided is null)
        {
            battleArena.IsPaused = pauseOverlay.IsActive = !pauseOverlay.IsActive;
        }

        return true;
    }

    protected override void OnCreated()
    {
        WhileAlive(GameManager.OnBeforeSoftClose, StopGameBeforeSoftClose);
        WhileAlive(GameManager.OnAfterSoftClose, BattleRecoverAfterSoftClose);
        WhileAlive(GameAPI.OnUserDataReceived, OnUserDataReceived);
        WhileAlive(GameAPI.onPVPCancelledAsyncReceived, PVPCancelledNotification);
        WhileAlive(PlayerProfileScreenManager.OnPlayerProfileClosed, CloseProfileFromOverlay);
    }

    protected override void OnStarted()
    {
        AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeOut);
        AudioManager.PlaySound("PvpAmbience", p_fadeDuration: 2);
        SetTimeLeft();
        LoseIfTooLate();
    }

    protected override void OnDestroyed()
    {
        AudioManager.StopSound("PvpAmbience", p_fadeDuration: 1);
        AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeIn);
    }

    protected override void OnFrame()
    {
        if (isHeld != (TutorialManager.IsSpeaking || PopUp_TryingToReconnect.Instance.IsOpen))
        {
            // Nobody has to listen and to fight at the same time, or can fight below a dialog.
            isHeld = !isHeld;
            battleArena.IsPaused = isHeld || pauseOverlay.IsActive;
        }

        // Newcomers are led back into the fight.
        if (pauseOverlay.IsActive && Stage.Pointer.Allows?.Invoke(leaveButton) is { } canLeave && canLeave != leaveButton.IsInteractable)
        {
            leaveButton.IsInteractable = canLeave;
        }

        // The server goes on counting when it can't be reached.
        secondsLeft -= TutorialManager.IsSpeaking ? 0 : Delta;
        if (!battleArena.IsPaused)
        {
            LoseIfTooLate();
        }
    }

    /// <param name="p_joined">Whoever has joined the player comes on stage before that screen.</param>
    private static void Leave(E_GameScenes p_scene, E_ScreenName? p_screen = null, params ItemBossData[] p_joined)
    {
        GameSceneManager.Instance.MoveToScene(p_scene, p_unloadPreviousScene: true);
        if (p_screen is { } screen)
        {
            // This place is gone by then.
            MasterCanvasManager.Instance.After(1, () => ScreensManager.Instance.Screen<BossRevealScreenManager>().Reveal(
                p_joined, p_done: () => ScreensManager.Instance.ShowScreen(screen)));
        }
    }

    private void PauseBattle() => battleArena.IsPaused = pauseOverlay.IsActive = true;

    /// <summary>The fight waits below.</summary>
    private void OpenOpponentProfile()
    {
        if (Data.IsDuel)
        {
            PauseBattle();
            SharedData.playerData.currentProfileRequested = SharedData.pvpInfo.OpponentInfo.username;
            ScreensManager.Instance.ShowScreen(E_ScreenName.PlayerProfile);
        }
    }

    private void ResumeBattle() => battleArena.IsPaused = pauseOverlay.IsActive = false;

    private void CloseProfileFromOverlay()
    {
        // It may have been that of somebody else in his clan, whose page still lies over the fight.
        if (!Data.BattleFinished && ScreensManager.Instance.AreAllScreensClosed)
        {
            ResumeBattle();
        }
    }

    /// <summary>The player can come back to the fight, unless it is too late by then.</summary>
    private void GoBackToEmpire()
    {
        battleArena.Save();
        Leave(E_GameScenes.EmpireMap);
    }

    /// <summary>
    /// Counts on from when the fight began. If the machine's clock makes no sense, somebody has changed it: then only what was
    /// played here counts, and what the server says.
    /// </summary>
    private void SetTimeLeft()
    {
        if (Data.SecondsSinceStart is >= 0 and < BattleLimits.SERVER_TIME_OUT and var seconds)
        {
            secondsLeft = BattleLimits.PVP_DURATION - seconds;
        }
    }

    private void LoseIfTooLate()
    {
        if (secondsLeft <= 0 && decided is null && TutorialManager.isMainTutorialCompleted)
        {
            battleArena.AutoLoseSituation();
        }
    }

    private void StopGameBeforeSoftClose()
    {
        if (decided is null)
        {
            battleArena.IsPaused = true;
            battleArena.Save();
        }
        else if (!isReported)
        {
            reporting.Stop();
        }
    }

    private void BattleRecoverAfterSoftClose()
    {
        SetTimeLeft();
        if (decided is not null)
        {
            ReportAgain();
        }
        else if (!pauseOverlay.IsActive)
        {
            LoseIfTooLate();
            battleArena.GoOn();
            isHeld = false;
        }
    }

    /// <summary>After a new log-in the server may know better than the arena.</summary>
    private void OnUserDataReceived()
    {
        if (decided is null && Data.ResumeStatus is Finished)
        {
            battleArena.AutoLoseSituation();
        }
        else if (decided is null && Data.ResumeStatus is None)
        {
            Leave(E_GameScenes.EmpireMap);
        }
    }

    private void PVPCancelledNotification()
    {
        battleArena.IsPaused = true;
        Data.BattleHasFinished(E_BattleResult.none);
        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPCancelled);
    }

    private void EndOfBattle(Battle p_battle)
    {
        decided = p_battle;
        buttons.IsActive = false;
        AudioManager.StopSound("PvpAmbience", p_fadeDuration: 2);
        Data.BattleHasFinished(p_battle.Result);
        Run(C_EndOfBattle(p_battle), reporting, IfRunning.Replace);
    }

    /// <summary>The log-in that has just been made tells whether the server has got the result.</summary>
    private void ReportAgain()
    {
        if (isReported)
        {
            return;
        }

        if (Data.ResumeStatus is None)
        {
            Leave(E_GameScenes.EmpireMap);
        }
        else
        {
            Run(C_EndOfBattle(decided!), reporting, IfRunning.Replace);
        }
    }

    private async Routine C_EndOfBattle(Battle p_battle)
    {
        if (Data.ResumeStatus is not Finished)
        {
            // The first fights get their number late.
            await Wait.Until(() => Data.battleId.Length > 0);
            var report = Report(p_battle);
            await Wait.Until(() => report.IsOver);
        }

        isReported = true;
        await Wait.Seconds(1);
        await battleArena.C_ShowVerdict(Data.LastBattleResult);
        if (Data.IsDuel)
        {
            Leave(E_GameScenes.EmpireMap, E_ScreenName.PVPResultScreen);
        }
        else
        {
            Leave(
                E_GameScenes.CampaignMap, E_ScreenName.CampaignBattleResult, [.. SharedData.campaignInfo.lootList.OfType<ItemBossData>()]);
        }
    }

    private static WssRequest Report(Battle p_battle)
    {
        // What newcomers throw while they learn it costs them nothing.
        foreach (var booster in Data.boosters.Where(booster => booster.usedAmount > 0 && !Data.IsLesson))
        {
            _ = Data.IsDuel
                ? GameManager.API.PVPUseBooster(booster.name)
                : GameManager.API.CampaignUseBooster(booster.name, booster.usedAmount);
        }

        var report = new BattleReport(Data, p_battle);
        return Data.IsDuel ? GameManager.API.PVPResult(report) : GameManager.API.CampaignResult(report);
    }
}
