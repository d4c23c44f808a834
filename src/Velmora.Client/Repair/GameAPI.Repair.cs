namespace Velmora.API;

/// <summary>Hospital and weapon repair shop. Their requests differ by the first words only.</summary>
public sealed partial class GameAPI
{
    public WssRequest RepairOverview(RepairRooms p_rooms) => Ask(RepairRequest(p_rooms, "overview"), p_rooms.SetData);

    /// <summary>The player has put somebody into the queue already.</summary>
    public WssRequest RepairRecover(RepairRooms p_rooms, RepairItemData p_item) => AskAboutRepair(p_rooms, "recover", p_item);

    public WssRequest RepairCancel(RepairRooms p_rooms, RepairItemData p_item) => AskAboutRepair(p_rooms, "cancel", p_item);

    /// <param name="p_rooms">Where all shall be done at once.</param>
    /// <param name="p_repaired">What follows.</param>
    public WssRequest RepairInstantRecover(RepairRooms p_rooms, Action p_repaired) => AskFor(
        RepairRequest(p_rooms, "instant"),
        reply =>
        {
            ApplyTotals(reply);
            AudioManager.PlaySound("SpendGold");
            p_repaired();
        },
        refusal => TellRepairRefusal(p_rooms, refusal),
        BuildingFinish(p_rooms.TimeLeft));

    /// <param name="p_rooms">Where it helps.</param>
    /// <param name="p_pack">Taken from the player's things once it has been used.</param>
    /// <param name="p_used">Gets the points of defence that are in it.</param>
    public WssRequest RepairUseItem(RepairRooms p_rooms, E_ItemType p_pack, Action<int> p_used) => AskFor(
        RepairRequest(p_rooms, "use_item"),
        reply =>
        {
            SharedData.resourcesData.ModifyConsumablesValue(p_pack, -1);
            p_used(reply["repair_value"]);
        },
        refusal => TellRepairRefusal(p_rooms, refusal),
        ("item", WireWords.NameOf(p_pack)));

    private static string RepairRequest(RepairRooms p_rooms, string p_what) =>
        $"{(p_rooms.IsHospital ? "hospital" : "weapon_repair")}_{p_what}";

    private WssRequest AskAboutRepair(RepairRooms p_rooms, string p_what, RepairItemData p_item) => AskFor(
        RepairRequest(p_rooms, p_what),
        p_granted: _ => { },
        refusal => TellRepairRefusal(p_rooms, refusal),
        ("name", p_item.wireName));

    /// <summary>What was shown too early goes back to how it is.</summary>
    private void TellRepairRefusal(RepairRooms p_rooms, JSONNode p_refusal)
    {
        ApplyTotals(p_refusal);
        TellAboutBuilding("building_refused");
        RepairOverview(p_rooms);
    }
}
