namespace Velmora.Managers;

/// <summary>The workshop on the map. It sleeps as long as something could be made and nobody does.</summary>
public sealed class WorkshopBuildingManager(BaseBuilding p_building) : BaseBuildingManager(p_building)
{
    protected override bool IsWorking => buildingData.IsProducing;

    protected override bool IsIdle =>
        buildingData is { BuildingLevel: > 0, ProduceTime: < 0, IsUpgrading: false } && SharedData.workshopData.CanProduceAnything;

    protected override void ListenToMore()
    {
        WhileAlive(WorkshopData.OnWorkshopUpdated, ShowState);
        WhileAlive(ResourcesData.OnCashModifyCheck, ShowState);
        WhileAlive(ItemDataParser.onProductionMaterialLooted, ShowState);
        WhileAlive(GameAPI.OnResearchDone, _ => AskForStock());
    }

    protected override void Collect()
    {
        BuilderSystem.OnBuildingDeselected.Raise();
        buildingData.Wish = GameManager.API.WorkshopProduceCollect();
    }

    /// <summary>What can be made, so that it knows whether it sleeps.</summary>
    protected override void AskForStock() => GameManager.API.WorkshopOverview();
}
