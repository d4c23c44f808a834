namespace Velmora.Managers;

/// <summary>What every purchase for gold has in common.</summary>
internal static class ShopPurchase
{
    /// <summary>Whether the player has the gold. If not, the shop shows where there is some.</summary>
    public static bool CanPay(int p_gold)
    {
        if (SharedData.resourcesData.Gold >= p_gold)
        {
            return true;
        }

        ScreensManager.Instance.Screen<ShopScreenManager>().MoveToTabScreen(E_ShopTab.Gold);
        return false;
    }

    /// <summary>Bosses and weapons need a place to stay. Whether there is room left in it, the server says.</summary>
    public static bool HasPlaceFor(ShopPackData p_pack) =>
        (p_pack.bossesQuantity == 0 || HasPlace(E_EmpireBuildingType.boss_mansion, E_simpleDialogType.BossMansionNotBuilt))
        && (p_pack.weaponsQuantity == 0 || HasPlaceForWeapons());

    public static bool HasPlaceForWeapons() =>
        HasPlace(E_EmpireBuildingType.weapon_storage, E_simpleDialogType.WeaponStorageNotBuilt);

    private static bool HasPlace(E_EmpireBuildingType p_building, E_simpleDialogType p_notBuilt)
    {
        if (BuilderSystem.Instance.DoesBuildingExist(p_building))
        {
            return true;
        }

        ScreensManager.Instance.ShowSimpleDialog(p_notBuilt);
        return false;
    }
}
