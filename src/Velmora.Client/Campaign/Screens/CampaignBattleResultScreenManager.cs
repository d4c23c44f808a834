namespace Velmora.Managers;

/// <summary>What a fight in the campaign has come to: what was won or could have been, and how to go on.</summary>
public sealed partial class CampaignBattleResultScreenManager : BaseScreenManager
{
    /// <summary>How far things come from outside.</summary>
    private const double WAY = 900;

    /// <summary>What stays free left and right of the prizes.</summary>
    private const double EDGE = 30;

    /// <summary>The prizes rather shrink to this than begin another line.</summary>
    private const double SMALLEST_PRIZES = 0.84;

    private readonly Node rays, mapIcon, raycastBlocker, possibleRewardsPanel, tankPanel, tankInfo, completionReward;
    private readonly Row topBarImage, buttons;
    private readonly Label stageInfoLabel, hint, possibleCashLabel, possibleBossCoinsLabel;
    private readonly Label bossEscapesInTimerLabel, defeatBossBeforScapesLabel, completionRewardNameLabel;
    private readonly Image completionRewardIconImage;
    private readonly VerdictRibbon verdict;
    private readonly Finisher conqueror;
    private readonly ProfileUIFrameViewManager face;
    private readonly AnimatedCharacterManager mascot;
    private readonly ItemsRewardScroller itemRewardScroller;
    private readonly BossTankDisplayer bossTankDisplayer;
    private readonly Button againButton, nextButton, giveUpButton, payToAttackAgainButton, attackAgainButton;

    private Motion? sequence;

    private static CampaignInfoSO Info => SharedData.campaignInfo;
    private static BattleDataManager Data => SharedData.battleData;
    private static bool HasWon => Data.LastBattleResult is E_BattleResult.win;
    private static bool HasTakenArea => HasWon && Info.completionReward is not null;
    private static bool IsBossBattle => Data.battleType is E_BattleType.campaignBoss;

    public override bool GoesOnOverPauses => true;

    public override void Leave()
    {
        if (raycastBlocker.IsActive)
        {
            SkipRewardsAnimation();
        }
        else if (HasWon)
        {
            NextButtonClicked();
        }
        else
        {
            GiveUpButtonClicked();
        }
    }

    public override void Confirm()
    {
        if (HasWon)
        {
            Leave();
        }
    }

    protected override void OnCreated()
    {
        WhileAlive(GameManager.OnTimersUpdate, OnTimeUpdate);
        WhileAlive(Stage.MarginChanged, FitPrizes);
    }

    protected override void OnShown()
    {
        SetElements();
        SetData();
        sequence?.Stop();
        sequence = InitTweeners();
    }

    protected override void OnHidden() => mascot.ShowMascot(false);

    // Under the gold shop it stays as it is.
    protected override void OnCovered() { }

    protected override void OnReturned() { }

    private void SetElements()
    {
        var (hasLostStage, hasLostBoss, hasWonStage) = (!HasWon && !IsBossBattle, !HasWon && IsBossBattle, HasWon && !HasTakenArea);
        (itemRewardScroller.IsActive, againButton.IsActive, nextButton.IsActive) = (HasWon, HasWon && !Data.IsLesson, HasWon);
        (rays.IsActive, mascot.IsActive) = (hasWonStage, hasWonStage);
        (topBarImage.IsActive, verdict.IsActive) = (!HasTakenArea, !HasTakenArea);
        (conqueror.IsActive, itemRewardScroller.Top) = (false, HasTakenArea ? 920 : 640);
        (giveUpButton.IsActive, raycastBlocker.IsActive) = (!HasWon, HasWon);
        (possibleRewardsPanel.IsActive, payToAttackAgainButton.IsActive) = (hasLostStage, hasLostStage);
        (tankPanel.IsActive, attackAgainButton.IsActive) = (hasLostBoss, hasLostBoss);
        tankInfo.IsActive = hasLostBoss && Info.bossScapesIn.AccurateTimeLeft > 0;
        completionReward.IsActive = hasLostBoss && Info.completionReward is not null;
        mascot.SetMaterialInitialState();
    }

    private void SetData()
    {
        stageInfoLabel.Text = Data.PlaceName;
        verdict.Show(HasWon);
        itemRewardScroller.StartItemsViewData([], p_areSeen: true);
        hint.Text = LocalizationManager.GetMarkedValue("you_can_use_gold_to_recover_team_and_continue");
        (possibleCashLabel.Text, possibleBossCoinsLabel.Text) = (Amount(Info.possibleCash), Amount(Info.possiblebossCoins));
        if (Info.completionReward is { } reward)
        {
            (completionRewardIconImage.Look, completionRewardNameLabel.Text) = (reward.Icon, reward.Description);
        }

        if (IsBossBattle)
        {
            var tank = Data.opponentTeam[0];
            var boss = WireWords.Read<E_BossType>($"boss_{tank.Boss!.name}");
            bossTankDisplayer.DisplayBoss(boss, tank.Color);
            bossTankDisplayer.SetAndAnimateDefenceBarValue(tank.defence_percentage);
            defeatBossBeforScapesLabel.Text = LocalizationManager.GetKeyValue(
                "active_campaign_boss_battle_message",
                ("{boss_name}", LocalizationManager.Marked(LocalizationManager.GetKeyValue($"{boss}"))));
            OnTimeUpdate();
        }
    }

    /// <summary>Whoever was away for too long isn't told.</summary>
    private static string Amount(int p_amount) => p_amount > 0 ? $"x {Notation.SpacedNumber(p_amount)}" : "?";

    /// <summary>First the dark between the maps has to go.</summary>
    private Motion InitTweeners()
    {
        var opening = Together(
            topBarImage.FadeFrom(0, 0.4).Delayed(0.3),
            mapIcon.MoveYFrom(300, 0.5, Ease.OutBack).Delayed(0.3),
            stageInfoLabel.MoveXFrom(WAY, 0.5, Ease.OutBack).Delayed(0.3),
            verdict.ScaleFrom(0, 0.5, HasWon ? Ease.OutBounce : Ease.OutBack).Delayed(0.6),
            buttons.MoveYFrom(-WAY, 0.8, Ease.OutCirc).Delayed(1.4));
        return HasWon ? Together(
                opening,
                InOrder(Rest(0.4), Call(_ => HailConqueror())),
                InOrder(Rest(HasTakenArea ? 1.8 : 1.1), Call(_ => InitRewardScroller())))
            : IsBossBattle ? Together(
                opening,
                tankPanel.FadeFrom(0, 0.4).Delayed(0.9),
                tankPanel.MoveYFrom(500, 0.6, Ease.OutBounce).Delayed(0.9),
                tankInfo.MoveXFrom(-WAY, 0.6, Ease.OutCirc).Delayed(1.4),
                completionReward.MoveXFrom(WAY, 0.6, Ease.OutCirc).Delayed(1.4))
            : Together(
                opening,
                possibleRewardsPanel.FadeFrom(0, 0.6).Delayed(1.1),
                possibleRewardsPanel.MoveYFrom(300, 0.6, Ease.OutCirc).Delayed(1.1));
    }

    /// <summary>The whole area is more than a stage: the player stands there as the winner of a league does.</summary>
    private void HailConqueror()
    {
        if (HasTakenArea)
        {
            var player = SharedData.playerData.selfPlayerData;
            face.SetData(player.avatar, player.background, p_useGoldenFrame: true);
            conqueror.IsActive = true;
            conqueror.Show(p_place: 0, TextOfConquest, p_isWinner: true);
            conqueror.Enter();
        }
    }

    /// <summary>After the last area there is no other.</summary>
    private static string TextOfConquest => AreaReward.Of(Data.battleArea + 1) is null
        ? CampaignInfoSO.TextOfVictory
        : LocalizationManager.GetKeyValue("area_taken", ("{num}", Data.battleArea));

    private void InitRewardScroller()
    {
        mascot.ShowMascot(true);
        itemRewardScroller.StartItemsViewData([.. Info.lootList.Select(Remark), .. OtherRewards()], p_areSeen: false);
        FitPrizes();
    }

    private void FitPrizes()
    {
        var room = 2 * (Stage.Reach.X - EDGE);
        itemRewardScroller.Height = itemRewardScroller.Fit(room / SMALLEST_PRIZES);
        itemRewardScroller.Scale = Math.Min(1, room / itemRewardScroller.Width);
    }

    /// <summary>Why coins haven't arrived, and what comes only once.</summary>
    private static SimpleItemData Remark(SimpleItemData p_item)
    {
        p_item.extraInfo = p_item switch
        {
            ItemOfType { itemType: E_ItemType.item_world_recruit_token } => "first_time",
            ItemOfType { itemType: E_ItemType.item_boss_coins } when BossTrainingCampSO.CoinCapacity == 0 =>
                LocalizationManager.GetKeyValue("campaign_result_boss_coins_not_received"),
            ItemOfType { itemType: E_ItemType.item_boss_coins }
                when SharedData.resourcesData.BossCoins >= BossTrainingCampSO.CoinCapacity =>
                LocalizationManager.GetKeyValue("campaign_result_boss_coins_no_capacity"),
            _ => "",
        };
        return p_item;
    }

    private static IEnumerable<SimpleItemData> OtherRewards()
    {
        if (Info.fullTeamRecovery)
        {
            yield return new ItemUnlockedData("team_recovery", LocalizationManager.GetKeyValue("full_team_recovery"));
        }

        if (Info.completionReward is { } reward)
        {
            yield return reward.AsItem(LocalizationManager.GetKeyValue("area_reward"));
        }
    }

    private void OnTimeUpdate()
    {
        if (isScreenOpen && tankInfo.IsActive)
        {
            var left = Info.bossScapesIn.AccurateTimeLeft;
            (bossEscapesInTimerLabel.Text, tankInfo.IsActive) = (Notation.ShortDate(left).ToUpperInvariant(), left > 0);
        }
    }

    private void SkipRewardsAnimation()
    {
        sequence?.Complete();
        itemRewardScroller.EndScrollerAnimation();
    }

    /// <summary>Somebody has to be healed.</summary>
    private static void EnableEmpireMainMenuNotificationIfNeeded()
    {
        if (!HasWon || !Info.fullTeamRecovery)
        {
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.mainMenu_empire), "");
        }
    }

    private static void NextButtonClicked()
    {
        EnableEmpireMainMenuNotificationIfNeeded();
        ScreensManager.Instance.CloseAllScreens();
    }

    /// <summary>The same stage, with whoever can still stand.</summary>
    private static void AgainButtonClicked()
    {
        EnableEmpireMainMenuNotificationIfNeeded();
        Info.SelectStage(Data.battleArea, Data.battleStage);
        ScreensManager.Instance.CloseAllScreens();
        if (Info.SelectedStageInfo is { } stage)
        {
            Data.PrepareForStage(stage);
            ScreensManager.Instance.ShowScreen(E_ScreenName.PVPTeamOverview);
        }
    }

    private static void GiveUpButtonClicked()
    {
        EnableEmpireMainMenuNotificationIfNeeded();
        GameSceneManager.Instance.MoveToScene(E_GameScenes.EmpireMap, p_unloadPreviousScene: true);
        MasterCanvasManager.Instance.After(ScreenTransitionManager.SECONDS, ScreensManager.Instance.CloseAllScreens);
    }

    /// <summary>Back in at once: the team is whole again, the others aren't.</summary>
    private static WssRequest? PayToAttackAgainButtonClicked()
    {
        if (!SharedData.resourcesData.SpendGold(CampaignPrices.STAGE_ATTACK_AGAIN))
        {
            return null;
        }

        Data.boosters.RemoveAll(booster => booster.used);
        return GameManager.API.CampaignAttack(Data.battleArea, Data.battleStage, p_attackingAgain: true, CampaignAttackPanel.Answered);
    }
}
