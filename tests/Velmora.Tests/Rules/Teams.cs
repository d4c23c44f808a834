using Velmora.API.PVP;
using Velmora.Data;

namespace Velmora.Tests;

/// <summary>People to fight with.</summary>
internal static class Teams
{
    /// <summary>A boss of 1000 attack and 1000 defence for each letter: r, g or b, in capitals with a weapon of its colour.</summary>
    public static BattleSide Of(string colors, params TeamOverviewBooster[] boosters) =>
        BattleSide.Fresh([.. colors.Select(color => Unit(color, 1000, 1000))], boosters);

    /// <param name="strength">The average of a unit's attack and defence.</param>
    public static BattleSide Random(Random chance, float strength, params TeamOverviewBooster[] boosters)
    {
        return BattleSide.Fresh([.. Enumerable.Range(0, 5).Select(_ => Unit("rgbRGB"[chance.Next(6)], Some(), Some()))], boosters);

        float Some() => strength * (0.8f + 0.4f * chance.NextSingle());
    }

    private static BossWeaponPairData Unit(char letter, float attack, float defence)
    {
        var color = char.ToLowerInvariant(letter) switch
        {
            'r' => E_AttributeColor.red,
            'g' => E_AttributeColor.green,
            _ => E_AttributeColor.blue,
        };
        return new BossWeaponPairData(
            new TeamOverviewItem { name = "helper_1", color = color, attack = attack, defence = defence },
            new TeamOverviewItem { name = "bat", color = char.IsUpper(letter) ? color : E_AttributeColor.none });
    }
}
