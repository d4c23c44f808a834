using Velmora.API.PVP;
using Velmora.Data;

namespace Velmora.Server.Battles;

/// <summary>A boss of a player with a weapon.</summary>
public readonly record struct Pair(E_BossType Boss, E_WeaponType Weapon);

internal static class Team
{
    private const int Size = 5;

    extension(Turn turn)
    {
        /// <summary>The five strongest who are fit, each with a weapon, of the same colour if there is one.</summary>
        /// <param name="health">What they need at least, in per cent.</param>
        /// <returns>Nobody if there aren't five.</returns>
        public IReadOnlyList<Pair> BestTeam(int health) => turn.BestTeam(health, turn.Player);

        public IReadOnlyList<Pair> BestTeam(int health, Player of)
        {
            var (gang, tables) = (of.Gang, turn.Economy.Bosses);
            var bosses = tables.Strongest(gang.Bosses, tables.Bosses, health).Take(Size).ToList();
            var weapons = tables.Strongest(gang.Weapons, tables.Weapons, health).ToList();
            if (bosses.Count < Size || weapons.Count < Size)
            {
                return [];
            }

            // Two more than needed, so that colours can match without leaving the good ones at home.
            weapons = weapons[..Math.Min(weapons.Count, Size + 2)];
            return [.. bosses.Select(boss =>
            {
                var weapon = weapons.Find(one => one.Color == boss.Color) ?? weapons[0];
                weapons.Remove(weapon);
                return new Pair(boss.Type, weapon.Type);
            })];
        }

        /// <summary>Those whom the request names. Refuses whoever isn't there or has to be healed first.</summary>
        /// <param name="health">What they need at least, in per cent.</param>
        public IReadOnlyList<Pair> ChosenTeam(int health)
        {
            var gang = turn.Player.Gang;
            var bosses = turn.Many<E_BossType>("bosses", prefix: "boss_");
            var weapons = turn.Many<E_WeaponType>("weapons", prefix: "weapon_");
            Refuse.If(bosses.Distinct().Count() != Size || weapons.Distinct().Count() != Size, "need_5_bosses_and_weapons");
            Refuse.Unless(
                bosses.All(boss => gang.Bosses.GetValueOrDefault(boss)?.IsFit(health) is true)
                    && weapons.All(weapon => gang.Weapons.GetValueOrDefault(weapon)?.IsFit(health) is true),
                "needs_recover");
            return [.. bosses.Zip(weapons, (boss, weapon) => new Pair(boss, weapon))];
        }

        public BossWeaponPairData Unit(Pair pair) => turn.Unit(pair, turn.Player);

        public BossWeaponPairData Unit(Pair pair, Player of)
        {
            var (gang, tables) = (of.Gang, turn.Economy.Bosses);
            return new BossWeaponPairData(
                tables.Growth.Describe(gang.Bosses[pair.Boss], tables.Bosses[pair.Boss]),
                tables.Growth.Describe(gang.Weapons[pair.Weapon], tables.Weapons[pair.Weapon]));
        }

        /// <summary>Of the defence that somebody has lost in a fight, a part is still missing afterwards.</summary>
        /// <param name="left">What was left of it, from 0 to 1.</param>
        public void Wound(Pair pair, double left)
        {
            var lost = (1 - left) * turn.Economy.Pvp.Rules[BattleRule.Wound] / 100;
            foreach (var fighter in new[] { turn.Player.Gang.Bosses[pair.Boss], turn.Player.Gang.Weapons[pair.Weapon] })
            {
                fighter.Wound = Math.Min(1, fighter.Wound + lost);
            }
        }

        /// <summary>As if there had been no fight.</summary>
        public void Heal(IEnumerable<Pair> team)
        {
            var gang = turn.Player.Gang;
            foreach (var pair in team)
            {
                gang.Bosses[pair.Boss].Wound = gang.Weapons[pair.Weapon].Wound = 0;
            }
        }
    }

    /// <summary>As clients read it, among the player's own or the opponent's.</summary>
    public static Json Describe(TeamOverviewItem fighter, bool needsRecover = false) => new()
    {
        ["name"] = fighter.name,
        ["rarity"] = fighter.rarity,
        ["color"] = fighter.color,
        ["level"] = fighter.level,
        ["attack"] = (int)fighter.attack,
        ["defence"] = (int)fighter.defence,
        ["needs_recover"] = Value.Boolean(needsRecover),
    };

    public static TeamOverviewItem Describe<T>(this Growth growth, Fighter fighter, FighterKind<T> kind)
        where T : struct, Enum => new()
        {
            name = kind.Name,
            rarity = (int)kind.Rarity,
            color = kind.Color,
            level = fighter.Level,
            attack = growth.AttackOf(kind, fighter.Level),
            defence = growth.DefenceOf(kind, fighter.Level),
        };

    private static IEnumerable<FighterKind<T>> Strongest<T>(
        this BossTables tables, Dictionary<T, Fighter> owned, IReadOnlyDictionary<T, FighterKind<T>> kinds, int health)
        where T : struct, Enum => owned
            .Where(one => one.Value.IsFit(health))
            .OrderByDescending(one => tables.Growth.PowerOf(kinds[one.Key], one.Value.Level))
            .Select(one => kinds[one.Key]);
}
