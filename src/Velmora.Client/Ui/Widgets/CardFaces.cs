using Velmora.Art;

namespace Velmora.Ui;

/// <summary>The card of anything that one can have. Bosses and weapons show their colour, things how rare they are.</summary>
public static class CardFaces
{
    public static Skin.Card Of(SimpleItemData item) => item switch
    {
        ItemBossData boss => Of(boss.bossType, boss.attributeType),
        ItemWeaponData weapon => Of(weapon.weaponType, weapon.attributeType),
        ItemOfType thing => Thing(GameLocalDatabase.GetItemSprite(thing.itemType), Skin.ToneColours.OfRarity(thing.itemRarity)),
        ItemUnlockedData unlocked => Thing(Pictures.Icon(unlocked.Icon), Tone.Gold),
        _ => Thing(Pictures.Icon(item.itemName), Tone.Grey),
    };

    public static Skin.BossCard Of(E_BossType boss, E_AttributeColor colour) => new(
        Catalogue.Bosses.FirstOrDefault(one => $"boss_{one.Name}" == $"{boss}") ?? Catalogue.Bosses[0], Tones.Of(colour));

    public static Skin.Card Of(E_WeaponType weapon, E_AttributeColor colour) =>
        Thing(GameLocalDatabase.GetWeaponSprite(weapon), Tones.Of(colour));

    private static Skin.ThingCard Thing(Look picture, Tone frame)
    {
        var drawn = (PictureLook)picture;
        return new Skin.ThingCard(drawn.Picture, drawn.BoxWidth, drawn.BoxHeight, frame);
    }
}
