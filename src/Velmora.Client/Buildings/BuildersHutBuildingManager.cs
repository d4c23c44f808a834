namespace Velmora.Managers;

/// <summary>Home of the builders. It sleeps as long as one of them has nothing to build.</summary>
public sealed class BuildersHutBuildingManager(BaseBuilding p_building) : BaseBuildingManager(p_building)
{
    protected override bool IsIdle => SharedData.builderManagement.CanTake(0);

    protected override void ListenToMore() => WhileEnabled(GameManager.OnTimersUpdate, ShowState);
}
