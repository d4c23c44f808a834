namespace Velmora.Managers;

/// <summary>What waits at a stage of the campaign, what it brings, and what it takes to be let in.</summary>
public sealed partial class CampaignStageInfoScreenManager : BaseScreenManager
{
    private static readonly Tint disabledColor = Tint.Grey(0.6);

    private readonly TitleRibbon screenTitleText;
    private readonly Label subTitleText, bossBattleText, timeLeftText, requirementsText;
    private readonly Node regularStageInfoContainer, bossStageInfoContainer;
    private readonly BossCard[] strongestBossesDisplayers;
    private readonly BossTankDisplayer bossTankDisplayer;
    private readonly Row lootScroller;
    private readonly Button nextButton;

    private static AreaStageInfo Selected => SharedData.campaignInfo.SelectedStageInfo!;

    private static bool IsRequirementMet => SharedData.resourcesData.CorvanePower >= Selected.corvane_power;

    public override void Confirm() => NextButton();

    protected override void OnCreated() => WhileAlive(GameManager.OnTimersUpdate, TickingTimer);

    protected override void OnShown()
    {
        var area = LocalizationManager.GetKeyValue("area_title_upper", ("{num}", Selected.area));
        screenTitleText.Text = $"{LocalizationManager.GetKeyValue("las_vegas_upper")}: {area}";
        (regularStageInfoContainer.IsActive, bossStageInfoContainer.IsActive) = (!Selected.IsBossStage, Selected.IsBossStage);
        subTitleText.Text = Selected.IsBossStage
            ? LocalizationManager.GetKeyValue("boss_stage_upper")
            : LocalizationManager.GetKeyValue("stage_title_upper", ("{num}", Selected.level));
        if (Selected.IsBossStage)
        {
            var boss = Selected.strongest_bosses[0];
            bossTankDisplayer.DisplayBoss(boss.Type, boss.color);
            UpdateBossStatus();
        }
        else
        {
            DisplayStrongestBosses();
        }

        lootScroller.Refill(Selected.possible_loot.Select(item => new PossibleLootItemCellView(item)));
        requirementsText.IsActive = Selected.corvane_power > 0;
        requirementsText.Text = LocalizationManager.GetKeyValue(
            "crime_floating_message_building_locked_new", ("{corvane_power}", Notation.SpacedNumber(Selected.corvane_power)));
        requirementsText.Style = requirementsText.Style with { Colour = IsRequirementMet ? Palette.Green : Palette.Red };
        nextButton.Tint = IsRequirementMet ? null : disabledColor;
    }

    private void DisplayStrongestBosses()
    {
        foreach (var (i, card) in strongestBossesDisplayers.Index())
        {
            card.IsActive = i < Selected.strongest_bosses.Count;
            if (card.IsActive)
            {
                var boss = Selected.strongest_bosses[i];
                card.Display(boss.Type, boss.color, p_level: 0, boss.rarity);
            }
        }
    }

    /// <summary>Somebody who was fought and hasn't got away yet is still hurt.</summary>
    private void UpdateBossStatus()
    {
        var key = Selected.IsBossThere ? "active_campaign_boss_battle_message" : "inactive_campaign_boss_battle_message";
        bossBattleText.Text = LocalizationManager.GetKeyValue(
            key, ("{boss_name}", LocalizationManager.Marked(LocalizationManager.GetKeyValue($"{Selected.strongest_bosses[0].Type}"))));
        bossTankDisplayer.SetDefenceBarValue(Selected.IsBossThere ? Selected.boss_defence : 1);
        timeLeftText.IsActive = Selected.IsBossThere;
        ShowTimeLeft();
    }

    private void ShowTimeLeft() => timeLeftText.Text = Notation.ShortDate(Selected.boss_escapes_in_timer.AccurateTimeLeft);

    private void TickingTimer()
    {
        if (isScreenOpen && timeLeftText.IsActive && Selected.IsBossStage)
        {
            ShowTimeLeft();
            if (!Selected.IsBossThere)
            {
                UpdateBossStatus();
            }
        }
    }

    private void NextButton()
    {
        if (!IsRequirementMet)
        {
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue("requirement_not_met"), p_showPosition: nextButton);
            return;
        }

        if (!SharedData.battleData.AsksAboutLeftFight(ChooseTeam))
        {
            ChooseTeam();
        }
    }

    private static void ChooseTeam()
    {
        SharedData.battleData.PrepareForStage(Selected);
        ScreensManager.Instance.ShowScreen(E_ScreenName.PVPTeamOverview);
    }
}
