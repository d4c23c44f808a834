namespace Velmora.Managers;

/// <summary>What the selected building is and gives.</summary>
public sealed partial class EmpireBuildingInfoScreenManager : BuildingScreenManager
{
    private const int TOOLTIP_WIDTH = 600;

    private readonly TitleRibbon title;
    private readonly Label description;
    private readonly BuildingShowcase showcase;
    private readonly ObjectInfoList infoRows;
    private readonly RoundButton researchExtraButton, vipExtraButton;

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, ShowRows);

    protected override void ShowBuilding()
    {
        title.Text = building.NotUpgradeable
            ? building.BuildingNameCapital
            : LocalizationManager.GetKeyValue(
                "object_info_screen_title_new",
                ("{building_name}", building.BuildingNameCapital),
                ("{building_level}", building.BuildingLevel));
        showcase.Show(building, building.BuildingLevel);
        description.Text = building.BuildingDescription;
        ShowExtras(building.buildingType);
        ShowRows();
    }

    /// <summary>What makes it bring more than its level says.</summary>
    private void ShowExtras(E_EmpireBuildingType p_type)
    {
        var research = SharedData.researchesDatabase.GetBuildingResearchInfo(p_type);
        researchExtraButton.IsActive = research.CurrentResearchType != E_ResearchType.unknown;
        researchExtraButton.Timer = $"+{research.ResearchCurrentValue}%";
        vipExtraButton.IsActive = SharedData.vipInfo.CashBonus(p_type) > 0;
        vipExtraButton.Timer = $"{LocalizationManager.GetKeyValue("vip_upper")} {SharedData.vipInfo.vipInfoResponse.level}";
    }

    private void ShowResearchExtra() => TooltipManager.Instance.ShowTooltip(
        LocalizationManager.GetBuildingResearchDescription(building.buildingType), researchExtraButton, TOOLTIP_WIDTH);

    private void ShowVipExtra()
    {
        var explanation = LocalizationManager.GetKeyValue(
            "vip_level_extra_cash_bonus",
            ("{level_num}", SharedData.vipInfo.vipInfoResponse.level),
            ("{percentage_num}", SharedData.vipInfo.CashBonus(building.buildingType)));
        TooltipManager.Instance.ShowTooltip(explanation, vipExtraButton, TOOLTIP_WIDTH);
    }

    /// <summary>Some of them count down.</summary>
    private void ShowRows()
    {
        if (isScreenOpen && building.Alive is { } shown)
        {
            infoRows.Rows = shown.InfoRows();
        }
    }
}
