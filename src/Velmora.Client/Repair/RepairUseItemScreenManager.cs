namespace Velmora.Managers;

/// <summary>The packs that help in the building that is open.</summary>
public sealed class RepairUseItemScreenManager() : UseItemScreenManager("repair_screen_use_pack", SIZES)
{
    /// <summary>From small to huge.</summary>
    private const int SIZES = 4;

    private static RepairScreenManager RepairScreen => ScreensManager.Instance.Screen<RepairScreenManager>();

    protected override void OnShown()
    {
        if (RepairScreen.Rooms.IsHospital)
        {
            Show(
                SharedData.resourcesData.GetHospitalItemList(),
                "use_item_message_hospital",
                "use_item_no_hospital_packs",
                E_ItemType.item_hospital_pack_s);
        }
        else
        {
            Show(
                SharedData.resourcesData.GetWeaponRepairShopItemList(),
                "use_item_message_weapon_repair",
                "use_item_no_weapon_repair_packs",
                E_ItemType.item_weapon_pack_s);
        }
    }

    protected override WssRequest Use(E_ItemType p_item) => GameManager.API.RepairUseItem(RepairScreen.Rooms, p_item, points =>
    {
        Finish();
        RepairScreen.Restore(points);
    });
}
