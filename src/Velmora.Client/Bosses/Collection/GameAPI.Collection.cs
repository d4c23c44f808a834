namespace Velmora.API;

/// <summary>The collections of bosses and weapons, and merging duplicates.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal<SO_Collection> onCollectionReceived = new();

    public WssRequest CollectionOf(SO_Collection p_collection) => Ask($"{WireName(p_collection)}_collection", reply =>
    {
        p_collection.UpdateItemsCollection(reply);
        onCollectionReceived.Raise(p_collection);
    });

    /// <param name="p_collection">Bosses or weapons.</param>
    /// <param name="p_duplicates">The names of those that are merged into the selected one.</param>
    /// <param name="p_confirm">Otherwise the server only says what would come of it.</param>
    /// <param name="p_answered">Gets what it says.</param>
    public WssRequest UpgradeSelected(
        SO_Collection p_collection,
        IReadOnlyList<string> p_duplicates,
        bool p_confirm,
        Action<API_UpgradeCollectionItemResponse> p_answered)
    {
        var name = p_collection.selectedItem.name;
        return AskFor(
            $"{WireName(p_collection)}_upgrade",
            reply =>
            {
                var calculation = new API_UpgradeCollectionItemResponse();
                reply.Fill(calculation);
                if (calculation.confirmed)
                {
                    SharedData.resourcesData.ModifyCashLive(reply["cash"]);
                    SharedData.resourcesData.ModifyDelayedCorvanePower(reply["corvane_power"]);
                    ReadStorage(reply);
                    p_collection.ApplyUpgrade(name, calculation, p_duplicates);
                    onCollectionReceived.Raise(p_collection);
                }

                p_answered(calculation);
            },
            (WireName(p_collection), name),
            ("duplicates", p_duplicates),
            ("confirm", p_confirm));
    }

    /// <summary>What mansion and armoury hold now. To be called when everybody who has come has been told of: they count along.</summary>
    private static void ReadStorage(JSONNode p_reply)
    {
        BuilderSystem.Instance.GetBuilding(E_EmpireBuildingType.boss_mansion)?.ReadStorage(p_reply);
        BuilderSystem.Instance.GetBuilding(E_EmpireBuildingType.weapon_storage)?.ReadStorage(p_reply);
    }

    private static string WireName(SO_Collection p_collection) => p_collection.Type is E_CollectionType.Bosses ? "boss" : "weapon";
}
