namespace Velmora.Managers;

/// <summary>What the last week was worth. Whoever leaves has taken it, whichever way.</summary>
public sealed partial class LeagueRewardScreenManager : BaseScreenManager
{
    /// <summary>They have medals.</summary>
    private const int WINNERS = 3;

    private readonly Node loaderIcon, screenContent, sunray;
    private readonly Finisher finisher;
    private readonly ProfileUIFrameViewManager face;
    private readonly Label descriptionText, rewardLabel;
    private readonly Image rewardIconImage;
    private readonly Button proceedButton;

    /// <summary>Until the player has taken what it shows.</summary>
    private bool isWaiting;

    private static WeeklyLeagueSO League => SharedData.weeklyLeague;

    private static LeagueItemReward Reward => League.EndOfLeague.reward;

    private static bool HasWonSomething => Reward.Tier > 0 || Reward.research_points > 0;

    public override bool GoesOnOverPauses => true;

    public override void Leave()
    {
        if (screenContent.IsActive)
        {
            ClaimButton();
        }
        else
        {
            base.Leave();
        }
    }

    public override void Confirm() => Leave();

    protected override void OnCreated() => WhileAlive(GameAPI.onLeagueRewardReceived, Receive);

    protected override void OnShown()
    {
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.mainMenu_rankings);
        (loaderIcon.IsActive, screenContent.IsActive) = (true, false);
        GameManager.API.LeagueReward();
    }

    protected override void OnHidden()
    {
        if (isWaiting)
        {
            isWaiting = false;
            Run(C_TakeReward());
        }
    }

    protected override void OnCovered() { }

    /// <summary>From the final standings.</summary>
    protected override void OnReturned() { }

    private static void FinalStandingsButton() => ScreensManager.Instance.ShowScreen(E_ScreenName.FinalStanding);

    /// <summary>Whoever was too quick gets it all the same.</summary>
    private void Receive()
    {
        if (isScreenOpen)
        {
            SetScreenData();
        }
        else
        {
            TakeReward(null);
        }
    }

    private void SetScreenData()
    {
        (loaderIcon.IsActive, screenContent.IsActive, isWaiting) = (false, true, true);
        var (place, player) = (League.EndOfLeague.position, SharedData.playerData.selfPlayerData);
        var isFirst = place == 1;
        face.SetData(player.avatar, player.background, p_useGoldenFrame: place <= WINNERS);
        finisher.Show(
            place, LocalizationManager.GetKeyValue(isFirst ? "you_won" : "league_reward_screen_title"), p_isWinner: place <= WINNERS);
        descriptionText.Text = LocalizationManager.GetKeyValue(
            isFirst ? "league_reward_screen_congratilations_description"
            : HasWonSomething ? "league_reward_screen_prize_description"
            : "league_reward_screen_lose_description");
        proceedButton.Text = LocalizationManager.GetKeyValue(HasWonSomething ? "claim_reward_uppercase" : "proceed_upper");
        rewardIconImage.Look = Pictures.Icon(Reward.Tier > 0 ? Reward.ChestPicture : HasWonSomething ? "research_points" : "trophy");
        (sunray.IsActive, rewardIconImage.Tint) = (HasWonSomething, HasWonSomething ? null : Tint.Grey());
        rewardLabel.Text = Reward.Tier > 0
            ? LocalizationManager.GetKeyValue("weekly_league_tier", ("{tier_num}", Reward.Tier))
            : HasWonSomething ? $"+{Notation.SpacedNumber(Reward.research_points)}" : "";
        rewardIconImage.Punch(0.2, 0.4, swings: 3);
        finisher.Enter();
    }

    private void ClaimButton()
    {
        isWaiting = false;
        ScreensManager.Instance.CloseCurrentScreen();
        TakeReward(LeagueShortcut.ShowRankings);
    }

    /// <summary>Whoever has gone on from the standings to somewhere else gets it when he is back.</summary>
    private async Routine C_TakeReward()
    {
        await Wait.Until(() => ScreensManager.Instance.IsMapInSight);
        TakeReward(null);
    }

    private void TakeReward(Action? p_taken)
    {
        if (Reward.Tier > 0)
        {
            ScreensManager.Instance.Screen<RewardsScreenManager>()
                .ShowRewards(RewardSource.LeagueChest(Reward.ChestPicture), League.weeklyLeagueChestRewards, p_taken);
            return;
        }

        if (HasWonSomething)
        {
            var hud = MasterCanvasManager.Instance;
            hud.floatingTextOne.ShowFloatingText(
                $"+{Notation.SpacedNumber(Reward.research_points)} {LocalizationManager.GetKeyValue("research_points")}");
            hud.flyingResearchPoints.ShowFlyingResourcesUI(Reward.research_points, rewardIconImage);
        }

        p_taken?.Invoke();
    }
}
