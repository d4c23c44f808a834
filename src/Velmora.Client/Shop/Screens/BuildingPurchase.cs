namespace Velmora.Managers;

/// <summary>From the shelf to the city: there has to be room, money and a builder. Only a confirmed place costs something.</summary>
public static class BuildingPurchase
{
    public static void Begin(BuildingItemData p_building)
    {
        var cells = Footprints.SizeOf(p_building.buildingType);
        if (!BuilderSystem.Instance.gridManager.HasSpaceToBuild(cells))
        {
            ScreensManager.Instance.simpleDialogScreen.noSpaceBuildingSize = (cells, cells);
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.NotEnoughSpaceEmpire);
        }
        else if (p_building.cash < 1)
        {
            if (SharedData.resourcesData.CanPayGold(p_building.gold))
            {
                FindBuilder(p_building);
            }
        }
        else if (p_building.cash - SharedData.resourcesData.Cash is > 0 and var missing)
        {
            new ResourceExchange(p_cash: missing) { Wanted = () => FindBuilder(p_building) }.Offer();
        }
        else
        {
            FindBuilder(p_building);
        }
    }

    private static void FindBuilder(BuildingItemData p_building)
    {
        if (p_building.buildTime == 0 || SharedData.builderManagement.CanTake(p_building.buildTime))
        {
            Place(p_building);
            return;
        }

        var builders = BuilderSystem.Instance;
        builders.queuedJob = new(p_building.BuildingName, p_building.buildTime, () => Place(p_building));
        ScreensManager.Instance.ShowSimpleDialog(builders.NearestJob is { Status: E_BuildingStatus.UnderConstruction }
            ? E_simpleDialogType.BuilderNotAvailableUnderConstruction
            : E_simpleDialogType.BuilderNotAvailableUpgrade);
    }

    /// <summary>Ornaments are bought by the dozen: as long as there is money for another one, it follows.</summary>
    private static void Place(BuildingItemData p_building)
    {
        if (SharedData.currentScene != E_GameScenes.EmpireMap)
        {
            GameSceneManager.Instance.MoveToScene(E_GameScenes.EmpireMap);
        }

        ScreensManager.Instance.CloseAllScreens();
        var bought = p_building.currentCopies;
        BuilderSystem.Instance.SpawnNewBuilding(p_building.buildingType, p_building.buildingType.IsDecoration ? CanBuyAnother : null);

        bool CanBuyAnother()
        {
            bought++;
            var hasMoney = SharedData.resourcesData.Cash >= 2 * p_building.cash && SharedData.resourcesData.Gold >= 2 * p_building.gold;
            return hasMoney && (p_building.maximumCopies < 1 || bought < p_building.maximumCopies);
        }
    }
}
