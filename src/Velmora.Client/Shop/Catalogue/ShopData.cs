namespace Velmora.Data;

/// <summary>All that the shop sells, as the server has last listed it, and what is new there.</summary>
public sealed class ShopData
{
    public static readonly Signal OnShopUpdated = new();

    private const string NEW_BUILDINGS = "shop_unlocked_buildings";

    public readonly List<SpotlightData> spotlightList = [];
    public readonly List<BuildingItemData> buildingItemList = [];
    public readonly List<ShopItemData> resourcesItemList = [];

    private readonly DateTimeTimer nextNews = new();

    /// <summary>Something in the window has gone since the server listed it, or something new has come.</summary>
    public bool IsWindowOld => nextNews is { timerValue: >= 0, AccurateTimeLeft: 0 };

    private static string[] NewBuildings =>
        Game.Device.Preferences.Get(NEW_BUILDINGS).Split(',', StringSplitOptions.RemoveEmptyEntries);

    public void UpdateShopData(JSONNode p_reply)
    {
        spotlightList.Clear();
        spotlightList.AddRange(p_reply["packs"].Select(pack => new ShopPackData(pack)).Where(pack => pack.shopPackType != default));
        var avatars = p_reply["avatars"].Select(avatar => new AvatarItemData(avatar)).Where(avatar => avatar.avatarType != default);
        if (p_reply["avatars"].Count > 0)
        {
            spotlightList.Add(new AvatarPackData([.. avatars]));
        }

        if (p_reply["news_in"].Exists)
        {
            nextNews.SetTimerValue = p_reply["news_in"];
        }

        buildingItemList.Clear();
        buildingItemList.AddRange(p_reply["buildings"].Select(building => new BuildingItemData(building)));

        resourcesItemList.Clear();
        resourcesItemList.AddRange(p_reply["cash"].Select((pack, i) => new CashItemData(i, pack["cash"], pack["gold"])));
        resourcesItemList.AddRange(p_reply["boosters"].Select(item => new ThingItemData(TypeOf(item), "shop_buy_booster", item["gold"])));
        resourcesItemList.AddRange(p_reply["shields"].Select(item => new ShieldItemData(TypeOf(item), item["hours"], item["gold"])));
        resourcesItemList.AddRange(p_reply["misc"].Select(item => new ThingItemData(TypeOf(item), "shop_buy_misc", item["gold"])));
        OnShopUpdated.Raise();
    }

    /// <summary>The player can buy it from now on, and is told so until the shop has been seen.</summary>
    public static void ActivateBuildingItemMarker(E_EmpireBuildingType p_type)
    {
        Game.Device.Preferences.Set(NEW_BUILDINGS, string.Join(',', NewBuildings.Append($"{p_type}").Distinct()));
        NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.shop_buildings), "");
    }

    public static bool IsNew(E_EmpireBuildingType p_type) => NewBuildings.Contains($"{p_type}");

    public static void CleanNewBuildingsMarker() => Game.Device.Preferences.Delete(NEW_BUILDINGS);

    private static E_ItemType TypeOf(JSONNode p_item) => WireWords.Read<E_ItemType>($"item_{p_item["item"]}");
}
