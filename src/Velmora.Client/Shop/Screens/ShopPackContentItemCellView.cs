namespace Velmora.Managers;

/// <summary>A thing in a pack. A tap explains it.</summary>
public sealed class ShopPackContentItemCellView : Node
{
    public ShopPackContentItemCellView(SimpleItemData p_item)
    {
        (Width, Height) = (150, 150);
        var (icon, amount) = p_item switch
        {
            ItemResourcesData item => (GameLocalDatabase.GetItemSprite(item.itemType), $"x{Notation.SpacedNumber(item.itemAmount)}"),
            ItemCrimeLootData loot => (GameLocalDatabase.GetItemSprite(loot.itemType), "x?"),
            ItemProductionMaterialData material => (GameLocalDatabase.GetItemSprite(material.itemType), $"x{material.itemAmount}"),
            ItemBossData boss => (GameLocalDatabase.GetBossAvatarSprite(boss.bossType), ""),
            ItemWeaponData weapon => (GameLocalDatabase.GetWeaponSprite(weapon.weaponType), ""),
            _ => (Pictures.Icon("gift"), ""),
        };
        Children =
        [
            new ItemSlot { Icon = icon, Amount = amount, Rarity = p_item.itemRarity, Tapped = () => Explain(p_item) },
        ];
    }

    private static void Explain(SimpleItemData p_item) =>
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(p_item switch
        {
            ItemBossData boss => Strength(boss.itemName, boss.bossMaxAttack, boss.bossMaxDefense),
            ItemWeaponData weapon => Strength(weapon.itemName, weapon.weaponMaxAttack, weapon.weaponMaxDefense),
            _ => $"{p_item.itemName}: {p_item.itemDescription}",
        });

    private static string Strength(string p_name, int p_attack, int p_defence) => LocalizationManager.GetKeyValue(
        "item_corvane_power_description_new",
        ("{item_name}", p_name),
        ("{corvane_power}", Value(p_attack + p_defence)),
        ("{attack_value}", Value(p_attack)),
        ("{defense_value}", Value(p_defence)));

    private static string Value(int p_value) => LocalizationManager.Marked(Notation.SpacedNumber(p_value));
}
