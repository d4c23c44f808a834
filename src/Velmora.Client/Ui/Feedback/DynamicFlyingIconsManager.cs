namespace Velmora.Managers;

/// <summary>Things of any kind that fly into the player's bag.</summary>
public sealed class DynamicFlyingIconsManager(FlyingTarget p_bag) : FlyingIcons
{
    private const int MAX_ICONS = 3;

    public void ShowFlyingItemsUI(E_ItemType p_itemType, int p_quantity, Node? p_showPosition = null) =>
        ShowFlyingIconUI(GameLocalDatabase.GetItemSprite(p_itemType), p_quantity, p_showPosition, p_bag);

    /// <summary>Any picture to any place.</summary>
    public void ShowFlyingIconUI(Look p_sprite, int p_quantity, Node? p_showPosition, FlyingTarget p_target) =>
        Launch(p_sprite, Math.Clamp(p_quantity, 1, MAX_ICONS), p_showPosition, p_target, "ItemCollect");
}
