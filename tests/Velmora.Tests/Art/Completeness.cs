using Velmora.Art;
using Velmora.Data;

namespace Velmora.Tests;

/// <summary>Whatever has a name on the wire has a picture, and nothing shows as a question mark.</summary>
public sealed class Completeness
{
    [Fact]
    public void EveryNameHasAPicture()
    {
        var drawn = Catalogue.Items.Concat(Catalogue.Weapons).Select(picture => picture.Name)
            .Concat(Catalogue.Bosses.Select(boss => boss.Name));
        Assert.Empty(GameLocalDatabase.PictureNames.Except(drawn));
    }

    /// <summary>Pattern 0 is for those without a clan.</summary>
    [Fact]
    public void EveryShieldThatAClanCanChooseHasItsPictures()
    {
        var wanted = Enumerable.Range(0, ClanRules.PATTERNS + 1).Select(number => $"clan_pattern_{number}")
            .Concat(Enumerable.Range(1, ClanRules.SYMBOLS).Select(number => $"clan_symbol_{number}"));
        Assert.Empty(wanted.Except(Catalogue.Items.Select(picture => picture.Name)));
    }

    [Fact]
    public void EveryWeaponHasARank() => Assert.All(
        Enum.GetValues<E_WeaponType>().Except([E_WeaponType.weapon_unknown]),
        weapon => Assert.NotEqual(E_AttributeColor.none, WeaponRank.Of(weapon).Color));
}
