namespace Velmora.Managers;

/// <summary>A workshop or training camp on the map. It sleeps as long as something could be made and nobody does.</summary>
public sealed class BenchBuildingManager(BaseBuilding p_building, Func<BenchData> p_bench) : BaseBuildingManager(p_building)
{
    protected override bool IsWorking => buildingData.IsProducing;

    protected override bool IsIdle =>
        buildingData is { BuildingLevel: > 0, ProduceTime: < 0, IsUpgrading: false } && p_bench().CanProduceAnything;

    protected override void ListenToMore()
    {
        WhileAlive(BenchData.OnBenchUpdated, ShowState);
        WhileAlive(ResourcesData.OnCashModifyCheck, ShowState);
        WhileAlive(ResourcesData.OnBossCoinsModify, ShowState);
        WhileAlive(ItemDataParser.onProductionMaterialLooted, ShowState);
        WhileAlive(ItemDataParser.onTrainingMaterialLooted, ShowState);
        WhileAlive(GameAPI.OnResearchDone, _ => AskForStock());
    }

    protected override void Collect()
    {
        BuilderSystem.Deselect();
        buildingData.Wish = GameManager.API.BenchProduceCollect(p_bench());
    }

    /// <summary>What can be made, so that it knows whether it sleeps.</summary>
    protected override void AskForStock() => GameManager.API.BenchOverview(p_bench());
}
