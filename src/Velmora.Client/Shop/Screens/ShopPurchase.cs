namespace Velmora.Managers;

/// <summary>What every purchase for gold has in common.</summary>
internal static class ShopPurchase
{
    /// <summary>Bosses and weapons need a place to stay.</summary>
    public static bool HasPlaceFor(ShopPackData p_pack) =>
        (p_pack.bossesQuantity == 0 || BossMansion.HasRoom(p_pack.MostOf(p_pack.bossesQuantity)))
        && (p_pack.weaponsQuantity == 0 || HasPlaceForWeapons(p_pack.MostOf(p_pack.weaponsQuantity)));

    public static bool HasPlaceForWeapons(int p_weapons = 1)
    {
        var storage = BuilderSystem.Instance.GetBuilding(E_EmpireBuildingType.weapon_storage);
        if (storage is { BuildingLevel: > 0 } && storage.HasEnoughStorageCapacity(p_weapons))
        {
            return true;
        }

        ScreensManager.Instance.ShowSimpleDialog(storage is { BuildingLevel: > 0 }
            ? E_simpleDialogType.WeaponStorageNotEnoughCapacity
            : E_simpleDialogType.WeaponStorageNotBuilt);
        return false;
    }
}
