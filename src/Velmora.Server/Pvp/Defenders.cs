using Velmora.Data;

namespace Velmora.Server.Pvp;

/// <summary>Who stands in the way of those who attack a player.</summary>
internal static class Defenders
{
    extension(Turn turn)
    {
        /// <summary>Residents always have the same five, and they grow with them.</summary>
        /// <returns>Nobody if there aren't five.</returns>
        public IReadOnlyList<BossWeaponPairData> DefendersOf(Player player)
        {
            if (turn.ResidentOf(player) is not { } resident)
            {
                return [.. turn.DefenceOf(player).Select(pair => turn.Unit(pair, player))];
            }

            var (pvp, luck) = (turn.Economy.Pvp, resident.Luck.In("team"));
            var share = luck.Between(pvp.Rules[BattleRule.OpponentWeakest], pvp.Rules[BattleRule.OpponentStrongest]) / 100;
            return turn.Economy.Opponents.Team(pvp.StrengthAt(player.Account.Trophies) * share, new Random((int)luck.Seed));
        }

        /// <summary>Those chosen by a player, or else the strongest, wounded or not.</summary>
        public IReadOnlyList<Pair> DefenceOf(Player player) =>
            player.Duels.Defence is { Count: > 0 } chosen ? chosen : turn.BestTeam(health: 0, player);
    }

    /// <summary>Of a unit, on average.</summary>
    public static double StrengthOf(IReadOnlyList<BossWeaponPairData> team) => team.Average(unit => unit.CorvanePower / 2.0);
}
