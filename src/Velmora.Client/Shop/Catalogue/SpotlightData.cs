namespace Velmora.Data;

/// <summary>Something in the shop's window.</summary>
public abstract class SpotlightData;

/// <summary>Several things for one price, for a while.</summary>
public sealed class ShopPackData(JSONNode p_pack) : SpotlightData
{
    public readonly E_ShopPackType shopPackType = WireWords.Read<E_ShopPackType>(p_pack["item"]);
    public readonly E_PackType packType = WireWords.Read<E_PackType>(p_pack["pack_type"]);
    public readonly int goldCost = p_pack["gold"];

    /// <summary>How many the player can still buy.</summary>
    public readonly int stockQuantity = p_pack["stock"];

    public readonly int itemCount = p_pack["item_count"];
    public readonly int bossesQuantity = p_pack["content"].Count(item => item["type"] == "boss");
    public readonly int weaponsQuantity = p_pack["content"].Count(item => item["type"] == "weapon");
    public readonly List<SimpleItemData> packContentList = ItemDataParser.ParseJsonList(p_pack["content"], p_updateLocalData: false);
    public readonly DateTimeTimer expireTime = new() { SetTimerValue = p_pack["expires"] };

    /// <summary>How many of its bosses or weapons the player can get at once.</summary>
    public int MostOf(int p_shown) => packType == E_PackType.gamble ? Math.Min(itemCount, p_shown) : p_shown;
}

/// <summary>The portraits and backgrounds of the day.</summary>
public sealed class AvatarPackData(List<AvatarItemData> p_avatars) : SpotlightData
{
    public readonly List<AvatarItemData> avatarDataList = p_avatars;
}

public sealed class AvatarItemData(JSONNode p_avatar)
{
    public readonly E_AvatarType avatarType = WireWords.Read<E_AvatarType>(p_avatar["item"]);
    public readonly int id = p_avatar["id"];
    public readonly int goldCost = p_avatar["gold"];
    public readonly DateTimeTimer expireTime = new() { SetTimerValue = p_avatar["time_left"] };
}
