using Velmora.Empire;

namespace Velmora.Managers;

/// <summary>What the selected building is and gives.</summary>
public sealed partial class EmpireBuildingInfoScreenManager : BaseScreenManager
{
    private readonly Label title, description;
    private readonly Image picture;
    private readonly ObjectInfoList infoRows;

    private BaseBuilding? building;

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, ShowRows);

    protected override void OnShown()
    {
        building = BuilderSystem.CurrentBuildingSelected;
        if (building is null)
        {
            return;
        }

        title.Text = building.NotUpgradeable
            ? building.BuildingName
            : LocalizationManager.GetKeyValue(
                "object_info_screen_title_new",
                ("{building_name}", building.BuildingName),
                ("{building_level}", building.BuildingLevel));
        picture.Look = BuildingPortrait.Of(building.buildingType);
        description.Text = building.BuildingDescription;
        ShowRows();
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
