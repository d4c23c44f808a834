using Velmora.Art;

namespace Velmora.Ui;

/// <summary>The card of anything that one can have. Bosses and weapons show their colour, things how rare they are.</summary>
public static class CardFaces
{
    public static Skin.Card Of(SimpleItemData p_item) => p_item switch
    {
        ItemBossData boss => Of(boss.bossType, boss.attributeType),
        ItemWeaponData weapon => Of(weapon.weaponType, weapon.attributeType),
        ItemOfType thing => Thing(GameLocalDatabase.GetItemSprite(thing.itemType), Skin.ToneColours.OfRarity(thing.itemRarity)),
        ItemUnlockedData unlocked => Thing(Pictures.Icon(unlocked.Icon), Tone.Gold),
        _ => Thing(Pictures.Icon(p_item.itemName), Tone.Grey),
    };

    public static Skin.BossCard Of(E_BossType p_boss, E_AttributeColor p_colour) => new(
        Catalogue.Bosses.FirstOrDefault(one => $"boss_{one.Name}" == $"{p_boss}") ?? Catalogue.Bosses[0], Tones.Of(p_colour));

    public static Skin.Card Of(E_WeaponType p_weapon, E_AttributeColor p_colour) =>
        Thing(GameLocalDatabase.GetWeaponSprite(p_weapon), Tones.Of(p_colour));

    private static Skin.ThingCard Thing(Look p_picture, Tone p_frame)
    {
        var drawn = (PictureLook)p_picture;
        return new Skin.ThingCard(drawn.Picture, drawn.BoxWidth, drawn.BoxHeight, p_frame);
    }
}
