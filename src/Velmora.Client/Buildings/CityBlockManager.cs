namespace Velmora.Managers;

/// <summary>Its people buy the player's weed by themselves.</summary>
public sealed class CityBlockManager(BaseBuilding p_building) : BaseBuildingManager(p_building)
{
    protected override void AskForStock() => GameManager.API.CityBlockSell(buildingData);
}
