using Velmora.API.PVP;
using Velmora.Data;

namespace Velmora.Server.Pvp;

/// <summary>Teams of a given strength: the attack and the defence of a unit with its weapon, on average.</summary>
public sealed class Opponents(BossTables tables)
{
    private const double WeaponShare = 0.23;
    private const double SameColor = 1.1;
    private const double StrengthForAStar = 2_500;

    /// <summary>Boosters that nobody saves for later, the simplest first.</summary>
    private static readonly E_ItemType[] Everyday =
    [
        E_ItemType.item_bandages, E_ItemType.item_grenade, E_ItemType.item_energy_drink, E_ItemType.item_flashbang,
        E_ItemType.item_grenade_he, E_ItemType.item_first_aid_kit, E_ItemType.item_homemade_bomb,
    ];

    private static readonly E_AttributeColor[] Colors = [E_AttributeColor.green, E_AttributeColor.blue, E_AttributeColor.red];

    private readonly ILookup<E_AttributeColor, FighterKind<E_BossType>> _bosses = tables.Bosses.Values.ToLookup(boss => boss.Color);
    private readonly ILookup<E_AttributeColor, FighterKind<E_WeaponType>> _weapons =
        tables.Weapons.Values.ToLookup(weapon => weapon.Color);

    /// <summary>Five of somebody who isn't there. More than half have a weapon of their own colour.</summary>
    public BossWeaponPairData[] Team(double strength, Random chance)
    {
        var (bosses, weapons) = (new HashSet<FighterKind<E_BossType>>(), new HashSet<FighterKind<E_WeaponType>>());
        return [.. Enumerable.Range(0, 5).Select(_ =>
        {
            var color = chance.Draw(Colors);
            var (boss, weapon) = (Another(bosses, _bosses[color]), Another(weapons, _weapons[chance.Hits(60) ? color : chance.Draw(Colors)]));
            var (luck, attack) = (0.85 + 0.3 * chance.NextDouble(), 0.42 + 0.16 * chance.NextDouble());
            var points = 2 * strength * luck;
            return Unit(boss, weapon, points * attack, points * (1 - attack));
        })];

        // Nobody has the same one twice, and beginners have nobody rare.
        FighterKind<T> Another<T>(HashSet<FighterKind<T>> taken, IEnumerable<FighterKind<T>> all)
            where T : struct, Enum
        {
            var stars = 1 + strength / StrengthForAStar;
            var one = chance.Draw(all.Except(taken), kind => 1 / (1 + 4 * Math.Pow((int)kind.Rarity - stars, 2)));
            taken.Add(one);
            return one;
        }
    }

    /// <summary>What players of a league carry.</summary>
    public static IEnumerable<E_ItemType> BoostersIn(League league) => Everyday.Take(2 * league.Boosters).TakeLast(league.Boosters);

    /// <summary>These two, as strong as they have to be.</summary>
    public BossWeaponPairData Unit(E_BossType boss, E_WeaponType weapon, double strength)
    {
        var kind = tables.Bosses[boss];
        var attack = 2 * strength * kind.MaxAttack / (kind.MaxAttack + kind.MaxDefence);
        return Unit(kind, tables.Weapons[weapon], attack, 2 * strength - attack);
    }

    /// <summary>With so much attack and defence in all, and the level that a player's would have with that.</summary>
    internal BossWeaponPairData Unit(
        FighterKind<E_BossType> boss, FighterKind<E_WeaponType> weapon, double attack, double defence)
    {
        var bonus = boss.Color == weapon.Color ? SameColor : 1;
        return new BossWeaponPairData(Part(boss, 1 - WeaponShare), Part(weapon, WeaponShare));

        TeamOverviewItem Part<T>(FighterKind<T> kind, double share)
            where T : struct, Enum => new()
            {
                name = kind.Name,
                rarity = (int)kind.Rarity,
                color = kind.Color,
                level = Enumerable.Range(1, tables.Growth.LastLevel)
                    .LastOrDefault(level => tables.Growth.PowerOf(kind, level) <= (attack + defence) * share / bonus, 1),
                attack = (float)(attack * share / bonus),
                defence = (float)(defence * share / bonus),
            };
    }
}
