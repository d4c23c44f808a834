namespace Velmora.Managers;

/// <summary>What lies over the campaign's map: energy, boss coins and, in an area, its name, its reward and the way back.</summary>
public sealed partial class CampaignMainUI : Node
{
    public static readonly Signal OnBackButtonPressed = new();

    private readonly Counter campaignEnergyCounterText, bossCoinsCounter;
    private readonly TimePlate campaignEnergyNextReplenishTimerText;
    private readonly Node backButton, completionRewardContainer;
    private readonly TitleRibbon areaTitle;
    private readonly Image rewardIcon;
    private readonly Label rewardText;

    private static CampaignInfoSO Info => SharedData.campaignInfo;

    protected override void OnCreated()
    {
        WhileEnabled(CampaignManager.OnAreaFocused, UpdateButtons);
        WhileEnabled(GameAPI.onCampaignRefillReceived, DisplayCampaignEnergyInfo);
        WhileEnabled(GameAPI.onVipInfoReceived, DisplayCampaignEnergyInfo);
        WhileEnabled(GameManager.OnTimersUpdate, DisplayCampaignEnergyInfo);
    }

    protected override void OnEnabled() => UpdateButtons();

    private void UpdateButtons()
    {
        DisplayCampaignEnergyInfo();
        DisplayBossCoinsInfo();
        backButton.IsActive = Info.FocusedArea is not null;
        areaTitle.IsActive = Info.FocusedArea is not null || Info.City.IsCompleted;
        areaTitle.Top = Info.FocusedArea is null ? 134 : 188;
        areaTitle.Text = Info.FocusedArea is null
            ? CampaignInfoSO.TextOfVictory
            : LocalizationManager.GetKeyValue("area_title_upper", ("{num}", Info.CurrentlyFocusedAreaIndex));
        completionRewardContainer.IsActive = Info.FocusedArea is { Completed: false };
        if (AreaReward.Of(Info.CurrentlyFocusedAreaIndex) is { } reward)
        {
            (rewardIcon.Look, rewardText.Text) = (reward.Icon, reward.Description);
        }
    }

    private void DisplayCampaignEnergyInfo()
    {
        campaignEnergyCounterText.Text = Info.EnergyText;
        campaignEnergyCounterText.PlusTapped = Info.IsEnergyFull ? null : CampaignRefillEnergyScreenManager.Open;
        campaignEnergyNextReplenishTimerText.Text = Info.EnergyTimeText;
    }

    private void DisplayBossCoinsInfo() => bossCoinsCounter.Text =
        $"{SharedData.resourcesData.BossCoins} / {Notation.SpacedNumber(BossTrainingCampSO.CoinCapacity)}";

    private static void DisplayTooltip(string p_key, Node p_anchor) =>
        TooltipManager.Instance.ShowTooltip(LocalizationManager.GetKeyValue(p_key), p_anchor, p_width: 450);
}
