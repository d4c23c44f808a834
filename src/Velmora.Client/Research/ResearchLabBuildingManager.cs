namespace Velmora.Managers;

/// <summary>Some hours after the last visit there may be something new to find out: then it calls.</summary>
public sealed class ResearchLabBuildingManager(BaseBuilding p_building) : BaseBuildingManager(p_building)
{
    protected override BuildingOffer? Offer =>
        base.Offer ?? (buildingData is { BuildingLevel: > 0, IsUpgrading: false } && ResearchLabSO.IsLabelDue
            ? new(ResourceIcon, Palette.Blue, OpenLaboratory)
            : null);

    protected override void ListenToMore()
    {
        WhileEnabled(GameManager.OnTimersUpdate, ShowState);
        WhileAlive(ResearchLabSO.OnResearchTreeDataUpdated, ShowState);
    }

    private static void OpenLaboratory() => ScreensManager.Instance.ShowScreen(E_ScreenName.ResearchLab);
}
