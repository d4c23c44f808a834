namespace Velmora.Server.Pvp;

/// <summary>Attacks on players.</summary>
internal static class Raids
{
    private static readonly Dictionary<Total, E_EmpireBuildingType> Storehouses = new()
    {
        [Cash] = E_EmpireBuildingType.storehouse_cash,
        [Weed] = E_EmpireBuildingType.storehouse_weed,
        [Concrete] = E_EmpireBuildingType.storehouse_concrete,
        [Steel] = E_EmpireBuildingType.storehouse_steel,
    };

    extension(Turn turn)
    {
        /// <summary>Why nobody can attack somebody now; null if they can.</summary>
        public string? ObstacleTo(Player other) =>
            turn.IsOnline(other) ? "opponent_is_online"
            : other.Customer.Shield.IsRunning(turn.Now) ? "opponent_has_shield"
            : null;

        /// <summary>Once, and within two days.</summary>
        public bool CanAvenge(LoggedDuel? duel) => duel is { IsOwn: false, IsAvenged: false }
            && duel.Time > turn.Now.AddHours(-turn.Economy.Pvp.Rules[BattleRule.RevengeHours]);

        /// <summary>What an attack costs its victim, who has some peace afterwards.</summary>
        public void SufferAttack(Player victim, Player attacker, long fight, bool hasHeld)
        {
            var rules = turn.Economy.Pvp.Rules;
            var (trophies, loot) = (0, new Dictionary<Total, int>());
            if (!hasHeld)
            {
                trophies = -Math.Min(victim.Account.Trophies, rules[BattleRule.AttackTrophies]);
                victim.Account.Trophies += trophies;
                foreach (var (what, storehouse) in Storehouses)
                {
                    var open = Math.Max(0, victim.Purse[what] - ProtectedBy(turn, victim, storehouse));
                    loot[what] = (int)((long)open * rules[BattleRule.AttackLoot] / 100);
                    victim.Purse.Pay(what, loot[what]);
                }

                var peace = turn.In(TimeSpan.FromHours(rules[BattleRule.ShieldHours]));
                victim.Customer.Shield = victim.Customer.Shield.Ends > peace.Ends ? victim.Customer.Shield : peace;
            }

            victim.Duels.Note(new LoggedDuel(fight, turn.Now, attacker.Id, IsOwn: false, hasHeld, trophies, loot));
        }
    }

    private static int ProtectedBy(Turn turn, Player player, E_EmpireBuildingType storehouse) => player.City.Buildings
        .Where(building => building.Type == storehouse)
        .Sum(building => turn.KindOf(building).At(building.Level)?[Yield.protection_capacity] ?? 0);
}
