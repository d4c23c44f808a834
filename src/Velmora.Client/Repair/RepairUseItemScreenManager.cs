namespace Velmora.Managers;

/// <summary>The packs that help in the building that is open.</summary>
public sealed partial class RepairUseItemScreenManager : BaseScreenManager
{
    private readonly Label screenMessageLabel, noItemsMessageLabel;
    private readonly RepairItemCellView[] packs;

    private static RepairScreenManager RepairScreen => ScreensManager.Instance.Screen<RepairScreenManager>();

    protected override void OnShown()
    {
        var rooms = RepairScreen.Rooms;
        var owned = rooms.IsHospital
            ? SharedData.resourcesData.GetHospitalItemList()
            : SharedData.resourcesData.GetWeaponRepairShopItemList();
        screenMessageLabel.Text = LocalizationManager.GetKeyValue(
            rooms.IsHospital ? "use_item_message_hospital" : "use_item_message_weapon_repair");
        noItemsMessageLabel.Text = owned.Count > 0
            ? ""
            : LocalizationManager.GetKeyValue(rooms.IsHospital ? "use_item_no_hospital_packs" : "use_item_no_weapon_repair_packs");
        for (var i = 0; i < packs.Length; i++)
        {
            packs[i].IsActive = i < owned.Count;
            if (i < owned.Count)
            {
                packs[i].SetData(owned[i]);
            }
        }
    }

    private static WssRequest Use(E_ItemType p_pack) => GameManager.API.RepairUseItem(RepairScreen.Rooms, p_pack, points =>
    {
        if (ScreensManager.Instance.currentScreenName == E_ScreenName.RepairUseItems)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }

        RepairScreen.Restore(points);
    });
}
