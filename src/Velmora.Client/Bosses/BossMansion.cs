namespace Velmora.Managers;

/// <summary>Where the bosses live. Whoever comes may be a duplicate, and those need a bed there.</summary>
public static class BossMansion
{
    /// <summary>Otherwise the player is told why not.</summary>
    public static bool HasRoom(int p_bosses)
    {
        if (BuilderSystem.Instance.GetBuilding(E_EmpireBuildingType.boss_mansion) is not { BuildingLevel: > 0 } mansion)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.BossMansionNotBuilt);
            return false;
        }

        if (mansion.HasEnoughStorageCapacity(p_bosses))
        {
            return true;
        }

        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.BossCenterMansionNotEnoughCapacity);
        return false;
    }
}
