using Velmora.API.PVP;
using Velmora.Data;

namespace Velmora.Server.Campaign;

/// <summary>Somebody whom newcomers fight while they are shown around.</summary>
/// <param name="Fight">The first or the second.</param>
internal sealed record FirstRival(int Fight, TeamOverviewItem Boss, TeamOverviewItem Weapon)
{
    public BossWeaponPairData Unit => new(Boss, Weapon);

    public static FirstRival Read(Row row)
    {
        var (boss, weapon) = (row.One<E_BossType>("boss", prefix: "boss_"), row.One<E_WeaponType>("weapon", prefix: "weapon_"));
        return new FirstRival(row.Number("fight", least: 1), Item("boss", $"{boss}"), Item("weapon", $"{weapon}"));

        TeamOverviewItem Item(string kind, string name) => new()
        {
            name = name[$"{kind}_".Length..],
            rarity = (int)E_RarityType.rarity_legendary,
            color = row.One<E_AttributeColor>($"{kind}_color"),
            attack = row.Number($"{kind}_attack", least: 1),
            defence = row.Number($"{kind}_defence", least: 1),
        };
    }
}
