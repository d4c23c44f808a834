namespace Velmora.Managers;

/// <summary>What an attack on another player has come to: who won, the trophies, and after a victory the loot, thing by thing.</summary>
public sealed partial class PVPResultScreenManager : BaseScreenManager
{
    private const double BOX_WAY = 1300;

    private readonly PVPResultFighter playerBox, opponentBox;
    private readonly Node sunrayGroup, trophyRays, versusMark, noLootMessage, skipAnimationOverlay;
    private readonly VerdictRibbon verdict;
    private readonly Label trophiesText;
    private readonly Row trophiesHolder;
    private readonly ItemsRewardScroller wonItems;
    private readonly Button proceedButton;

    private Motion? sequence;

    private static bool HasWon => SharedData.battleData.LastBattleResult is E_BattleResult.win;

    public override bool GoesOnOverPauses => true;

    /// <summary>There is only one way on.</summary>
    public override void Leave()
    {
        if (skipAnimationOverlay.IsActive)
        {
            SkipAnimation();
        }
        else
        {
            ProceedButton();
        }
    }

    public override void Confirm() => Leave();

    protected override void OnShown()
    {
        DisplayFighters();
        verdict.Show(HasWon);
        (sunrayGroup.IsActive, versusMark.IsActive, wonItems.IsActive, noLootMessage.IsActive) = (HasWon, HasWon, HasWon, !HasWon);
        (trophiesHolder.IsVisible, trophyRays.IsActive, trophiesText.Text, proceedButton.IsVisible) = (false, false, "", false);
        wonItems.StartItemsViewData([], p_areSeen: true);
        skipAnimationOverlay.IsActive = true;
        sequence?.Stop();
        sequence = HasWon ? Win() : Lose();
    }

    // Under a profile it stays as it is.
    protected override void OnCovered() { }

    protected override void OnReturned() { }

    private static void OpenProfile(string p_username)
    {
        SharedData.playerData.currentProfileRequested = p_username;
        ScreensManager.Instance.ShowScreen(E_ScreenName.PlayerProfileFullScreen);
    }

    private static void ProceedButton()
    {
        ScreensManager.Instance.CloseAllScreens();
        ScreensManager.Instance.ShowScreen(E_ScreenName.PvpOverview, p_playOpenSound: false);

        // The store knows how many there were when this one began.
        var (battles, result) = (SharedData.battleData.PvpBattles + 1, SharedData.battleData.LastBattleResult);
        ReviewsManager.CheckIfSHouldShowRateReviewDialogueDuePVP(battles, result);
    }

    private void DisplayFighters()
    {
        var (player, opponent) = (SharedData.playerData.selfPlayerData, SharedData.pvpInfo.OpponentInfo);
        playerBox.DisplayInfo(SharedData.username, player.clan.clan);
        playerBox.DisplayAvatar(player.avatar, player.background, p_goldenFrame: false);
        opponentBox.DisplayInfo(opponent.username, opponent.clan);
        opponentBox.DisplayAvatar(opponent.avatar, opponent.background, opponent.avatar_frame);
        (playerBox.WinnerFrame.IsActive, opponentBox.WinnerFrame.IsActive) = (HasWon, !HasWon);
    }

    private Motion Win() => Together(
        sunrayGroup.FadeFrom(0, 0.3),
        playerBox.MoveXFrom(-BOX_WAY, 0.2, Ease.Linear).Delayed(0.3),
        opponentBox.MoveXFrom(BOX_WAY, 0.2, Ease.Linear).Delayed(0.3),
        verdict.ScaleFrom(0, 0.5, Ease.OutBounce).Delayed(0.6),
        versusMark.ScaleFrom(0, 0.3, Ease.OutExpo).Delayed(0.8),
        playerBox.WinnerFrame.ScaleFrom(0, 0.5, Ease.InOutBounce).Delayed(0.8),
        At(1.3, RollingTrophiesNumber),
        At(1.7, () => wonItems.StartItemsViewData(SharedData.pvpInfo.pvpResultResponse.LootList, p_areSeen: false)));

    private Motion Lose() => Together(
        playerBox.MoveXFrom(-BOX_WAY, 0.2, Ease.Linear).Delayed(0.1),
        opponentBox.MoveXFrom(BOX_WAY, 0.2, Ease.Linear).Delayed(0.1),
        verdict.ScaleFrom(0, 0.5, Ease.OutBack).Delayed(0.4),
        opponentBox.WinnerFrame.ScaleFrom(0, 0.5, Ease.InOutBounce).Delayed(0.5),
        At(1, RollingTrophiesNumber),
        noLootMessage.FadeFrom(0, 0.5).Delayed(1.2),
        At(2, AnimationFinished));

    private Motion At(double p_seconds, Action p_action) => InOrder(Rest(p_seconds), Call(_ => p_action()));

    private void RollingTrophiesNumber()
    {
        var trophies = SharedData.pvpInfo.pvpResultResponse.trophies_diff;
        (trophiesHolder.IsVisible, trophyRays.IsActive) = (true, HasWon);
        Animate(0, Math.Abs(trophies), 0.5, value =>
            trophiesText.Text = $"{(trophies > 0 ? "+" : trophies < 0 ? "-" : "")}{Notation.SpacedNumber((int)value)}");
    }

    /// <summary>After a victory the loot says when, also if there is none.</summary>
    private void ItemsFinished()
    {
        if (HasWon && sequence is { IsPlaying: false })
        {
            AnimationFinished();
        }
    }

    private void AnimationFinished()
    {
        if (skipAnimationOverlay.IsActive)
        {
            (skipAnimationOverlay.IsActive, proceedButton.IsVisible) = (false, true);
            proceedButton.ScaleFrom(0, 0.3, Ease.OutBounce);
        }
    }

    private void SkipAnimation()
    {
        sequence?.Complete();
        wonItems.EndScrollerAnimation();
    }
}
