namespace Velmora.Managers;

/// <summary>How the clan came out of its league: place, medals, division and chest, one after the other.</summary>
public sealed partial class ClanLeagueResultScreenManager : BaseScreenManager
{
    private const int MOST_ITEMS = 3;
    private const double SLIDE = 600;
    private const double FALL = 300;
    private const double DIVISION_Y = 30;

    private readonly Node closeButton, clanInfoGroup, divisionInfoGroup, rewardGroup, rewardContent, noRewardGroup, divisionSunray;
    private readonly Row rewardItemsRow;
    private readonly Finisher finisher;
    private readonly ClanEmblem emblem;
    private readonly Label clanMedalsLabel, leaguePromotionLabel, rewardChestTierLabel;
    private readonly MedalsLabel clanMedalsEarnedLabel;
    private readonly DivisionBadge oldDivisionBox, newDivisionBox;
    private readonly Button finalStandingsButton, claimButton;
    private readonly RoutineHandle entrance = new();
    private readonly List<ClanLeagueResultItemView> rewardItemsList = [];

    private static ClanLeagueResultData Result => SharedData.clansLeagueData.clanLeagueResultData;

    private static bool HasWonReward => Result.itemsRewardList.Count > 0;

    /// <summary>If one waits, the result comes as soon as there is room for it.</summary>
    public static async Routine C_ShowClanLeagueResultScreen()
    {
        if (SharedData.clansLeagueData.isRewardAvailable)
        {
            await Wait.Seconds(0.6);
            await Wait.Until(() => ScreensManager.Instance.IsMapInSight);
            var request = GameManager.API.ClanLeagueReward();
            await Wait.Until(() => request.IsOver);
        }
    }

    /// <summary>Nobody leaves without his chest.</summary>
    public override void Leave() => Confirm();

    public override void Confirm()
    {
        if (claimButton.IsInteractable)
        {
            ClaimButton();
        }
    }

    protected override void OnShown()
    {
        SetScreenData();
        Run(C_AnimateScreen(), entrance, IfRunning.Replace);
    }

    /// <summary>Whoever has gone on from the standings to somewhere else gets his chest, too.</summary>
    protected override void OnHidden()
    {
        if (claimButton.IsInteractable && HasWonReward)
        {
            claimButton.IsInteractable = false;
            Run(C_OpenRewardScreen());
        }
    }

    protected override void OnCovered() { }

    protected override void OnReturned() { }

    private void SetScreenData()
    {
        var (before, after) = (ClanDivisions.Of(Result.clanOldMedals), ClanDivisions.Of(Result.clanCurrentMedals));
        finisher.Show(Result.position, Result.clanName, p_isWinner: Result.position == 1 || after > before);
        emblem.Show(Result.emblemPattern, Result.emblemSymbol);
        ShowMedals(Result.clanOldMedals, p_earned: 0);
        (oldDivisionBox.Division, newDivisionBox.Division) = (before, after);
        var (key, colour) = after == before ? ("no_change_upper", Palette.White)
            : after > before ? ("promoted_upper", Palette.Green)
            : ("relegated_upper", Palette.Red);
        leaguePromotionLabel.Text = LocalizationManager.GetKeyValue(key);
        leaguePromotionLabel.Style = Letters.Name with { Colour = colour };
        (rewardContent.IsActive, noRewardGroup.IsActive) = (HasWonReward, !HasWonReward);
        rewardChestTierLabel.Text = LocalizationManager.GetKeyValue("weekly_league_tier", ("{tier_num}", (int)Result.rewardChestTier));
        claimButton.Text = LocalizationManager.GetKeyValue(HasWonReward ? "claim_rewards" : "proceed_upper");
        claimButton.IsInteractable = true;
        rewardItemsList.ForEach(item => item.Destroy());
        rewardItemsList.Clear();
        rewardItemsList.AddRange(Result.itemsRewardList.Take(MOST_ITEMS).Select(item => rewardItemsRow.Add(new ClanLeagueResultItemView(item))));
    }

    private void ShowMedals(int p_medals, int p_earned) =>
        (clanMedalsLabel.Text, clanMedalsEarnedLabel.Medals) = ($"x {Notation.SpacedNumber(p_medals)}", p_earned);

    private async Routine C_AnimateScreen()
    {
        var (before, after) = (ClanDivisions.Of(Result.clanOldMedals), ClanDivisions.Of(Result.clanCurrentMedals));
        closeButton.IsTouchable = finalStandingsButton.IsInteractable = false;
        Node[] blocks = [clanInfoGroup, divisionInfoGroup, oldDivisionBox, newDivisionBox, rewardGroup, claimButton];
        Array.ForEach(blocks, block => block.Opacity = 0);
        oldDivisionBox.Position = newDivisionBox.Position = (0, DIVISION_Y);
        (oldDivisionBox.IsActive, divisionSunray.Scale) = (after != before, 0);

        finisher.Enter();
        await Wait.Seconds(1.2);

        SlideIn(clanInfoGroup, p_from: -SLIDE);
        After(1, () => Animate(0, 1, 1.5, CountMedals, Ease.OutQuad));
        await Wait.Seconds(0.5);

        SlideIn(divisionInfoGroup, p_from: SLIDE);
        await Wait.Seconds(0.8);
        if (before == after)
        {
            newDivisionBox.FadeTo(1, 1, Ease.OutCubic);
            await Wait.Seconds(0.5);
        }
        else
        {
            await C_ChangeDivision(p_isPromoted: after > before);
        }

        rewardGroup.Scale = 2;
        Together(rewardGroup.ScaleTo(1, 0.6, Ease.OutBounce), rewardGroup.FadeTo(1, 0.6, Ease.OutCubic));
        await Wait.Seconds(0.5);
        claimButton.FadeTo(1, 0.5, Ease.OutCubic);
        closeButton.IsTouchable = finalStandingsButton.IsInteractable = true;
    }

    private void CountMedals(double p_share) =>
        ShowMedals(Result.clanOldMedals + (int)Math.Round(p_share * Result.earnedMedals), (int)Math.Round(p_share * Result.earnedMedals));

    private void SlideIn(Node p_block, double p_from)
    {
        p_block.X = p_from;
        Together(p_block.MoveXTo(0, 1, Ease.OutExpo), p_block.FadeTo(1, 1, Ease.OutCubic));
    }

    /// <summary>A better division comes from the side, with a fanfare. A lower one falls on the old one, which goes under.</summary>
    private async Routine C_ChangeDivision(bool p_isPromoted)
    {
        AudioManager.PlaySound(p_isPromoted ? "PvpPromote" : "PvpRelegate");
        oldDivisionBox.Scale = 0;
        Together(oldDivisionBox.ScaleTo(1, 0.5, Ease.OutBack), oldDivisionBox.FadeTo(1, 0.5));
        await Wait.Seconds(1.2);
        var (x, y) = p_isPromoted ? (SLIDE, 0.0) : (0.0, -FALL);
        newDivisionBox.Position = (-x, DIVISION_Y - y);
        Together(
            oldDivisionBox.MoveXTo(x, 0.8, Ease.InCubic),
            oldDivisionBox.MoveYTo(DIVISION_Y + y, 0.8, Ease.InCubic),
            oldDivisionBox.FadeTo(0, 0.8),
            newDivisionBox.MoveXTo(0, 0.8, Ease.OutBack),
            newDivisionBox.MoveYTo(DIVISION_Y, 0.8, Ease.OutBounce),
            newDivisionBox.FadeTo(1, 0.8));
        await Wait.Seconds(0.8);
        newDivisionBox.Punch(0.2, 0.3, swings: 4);
        if (p_isPromoted)
        {
            divisionSunray.ScaleTo(1, 0.5, Ease.OutBack);
        }

        await Wait.Seconds(0.6);
    }

    private static void FinalStandingsButton() => ScreensManager.Instance.ShowScreen(E_ScreenName.ClanLeagueFinalStandings);

    private void ClaimButton()
    {
        claimButton.IsInteractable = false;
        if (!HasWonReward)
        {
            ScreensManager.Instance.CloseCurrentScreen();
            return;
        }

        foreach (var picture in rewardItemsList)
        {
            MasterCanvasManager.Instance.dynamicFlyingItems.ShowFlyingItemsUI(
                picture.Item.rewardItemType, picture.Item.rewardAmount, picture);
        }

        Run(C_OpenRewardScreen());
    }

    private async Routine C_OpenRewardScreen()
    {
        await Wait.Seconds(1);

        // Whoever looks at the standings meanwhile, or is asked something, isn't interrupted. After a long pause all screens are closed.
        await Wait.Until(() => ScreensManager.Instance.CurrentScreen == this || ScreensManager.Instance.IsMapInSight);
        if (ScreensManager.Instance.CurrentScreen == this)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }

        ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(
            RewardSource.ClanChest with { chestTier = rewardChestTierLabel.Text }, Result.chestRewardItemsList);
    }

    private sealed class ClanLeagueResultItemView : TweenButton
    {
        public ClanLeagueResultItemView(ClanLeagueSingleRewardData p_item)
        {
            (Item, Width, Height, Look) = (p_item, 130, 130, new SkinLook(new Skin.Slot(Tone.Blue)));
            Children =
            [
                new Image(GameLocalDatabase.GetItemSprite(p_item.rewardItemType)) { Width = 90 },
                new Label($"{p_item.rewardAmount}", Letters.OnMap) { Bottom = 4 },
            ];
            Tapped = () => TooltipManager.Instance.ShowTooltip(
                LocalizationManager.GetItemDescription(p_item.rewardItemType, p_highlightMainValue: true), this, p_width: 600);
        }

        public ClanLeagueSingleRewardData Item { get; }
    }
}
