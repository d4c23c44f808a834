namespace Velmora.Server.Pvp;

/// <summary>Attacks on players.</summary>
internal static class Raids
{
    private const int Raiders = 12;

    private static readonly Dictionary<Total, E_EmpireBuildingType> Storehouses = new()
    {
        [Cash] = E_EmpireBuildingType.storehouse_cash,
        [Weed] = E_EmpireBuildingType.storehouse_weed,
        [Concrete] = E_EmpireBuildingType.storehouse_concrete,
        [Steel] = E_EmpireBuildingType.storehouse_steel,
    };

    /// <summary>After a longer absence nobody has to mourn more than this.</summary>
    private static readonly TimeSpan Longest = TimeSpan.FromDays(7);

    extension(Turn turn)
    {
        /// <summary>Why nobody can attack somebody now; null if they can.</summary>
        public string? ObstacleTo(Player other) =>
            turn.IsOnline(other) ? "opponent_is_online"
            : other.Customer.Shield.IsRunning(turn.Now) ? "opponent_has_shield"
            : other.Duels.UnderAttack.IsRunning(turn.Now) ? "opponent_already_attacked"
            : null;

        /// <summary>Once, and within two days.</summary>
        public bool CanAvenge(LoggedDuel? duel) => duel is { IsOwn: false, IsAvenged: false }
            && duel.Time > turn.Now.AddHours(-turn.Economy.Pvp.Rules[BattleRule.RevengeHours]);

        /// <summary>What an attack costs its victim, who has some peace afterwards.</summary>
        /// <param name="taken">What another player has got. Both may compare, so it costs the same, as far as it lay open.</param>
        /// <param name="isRevenge">Then it can't be avenged, or two could go on for ever.</param>
        public void SufferAttack(
            Player victim,
            Player attacker,
            long fight,
            bool hasHeld,
            DateTime time,
            Dictionary<Total, int>? taken = null,
            bool isRevenge = false)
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
                    loot[what] = taken is null
                        ? (int)((long)open * rules[BattleRule.AttackLoot] / 100)
                        : Math.Min(open, taken.GetValueOrDefault(what));
                    victim.Purse.Pay(what, loot[what]);
                }

                var peace = time.AddHours(rules[BattleRule.ShieldHours]);
                victim.Customer.Shield = victim.Customer.Shield.Ends > peace ? victim.Customer.Shield : new Countdown(peace);
            }

            victim.Duels.Note(new LoggedDuel(fight, time, attacker.Id, IsOwn: false, hasHeld, trophies, loot) { IsAvenged = isRevenge });

            // He may have come home meanwhile.
            var shield = new Json { ["shield_left"] = Math.Max(0, victim.Customer.Shield.SecondsLeft(turn.Now)) };
            turn.ShowBadge(E_NotificationZoneType.pvp_logs, who: victim, news: shield, changed: Storehouses.Keys);
        }

        /// <summary>Fights what residents have tried while the player was away.</summary>
        public void CatchUpWithRaids()
        {
            var (player, rules) = (turn.Player, turn.Economy.Pvp.Rules);
            var team = turn.DefenceOf(player);
            var (time, pause) = (player.Duels.Home, TimeSpan.FromDays(1) / rules[BattleRule.AttacksADay]);
            player.Duels.Home = turn.Now;
            if (player.Duels.Attacks < Duels.Lessons || team.Count == 0)
            {
                return;
            }

            for (time = Latest(time, turn.Now - Longest); ; )
            {
                // Nobody knows when the next one comes, only how often they do.
                time = Latest(time, player.Customer.Shield.Ends) - pause * Math.Log(1 - turn.Chance.NextDouble());
                if (time >= turn.Now || FindRaider(turn) is not { } raider)
                {
                    return;
                }

                turn.SufferAttack(player, raider, turn.NewId(), HasHeld(turn, team, raider), time);
            }
        }
    }

    private static int ProtectedBy(Turn turn, Player player, E_EmpireBuildingType storehouse) => player.City.Buildings
        .Where(building => building.Type == storehouse)
        .Sum(building => turn.KindOf(building).At(building.Level)?[Yield.protection_capacity] ?? 0);

    private static DateTime Latest(DateTime one, DateTime? other) => other > one ? other.Value : one;

    private static Player? FindRaider(Turn turn) => turn.Near(Account.ByTrophies, turn.Player.Account.Trophies, Raiders)
        .Select(turn.PlayerWith).Where(other => other.Account.Home is not null).ToList() is { Count: > 0 } found
        ? turn.Chance.Draw(found)
        : null;

    /// <summary>Both sides play as well as the computer does in the player's league.</summary>
    private static bool HasHeld(Turn turn, IReadOnlyList<Pair> team, Player raider)
    {
        var battle = new Battle(
            BattleSide.Fresh(turn.DefendersOf(raider), []),
            BattleSide.Fresh([.. team.Select(turn.Unit)], []),
            turn.Economy.Pvp.Rules[BattleRule.BattleDuration],
            turn.Chance);
        var reaction = BattleOpponentAI.ReactionOf(turn.Economy.Pvp.LeagueAt(turn.Player.Account.Trophies).Type);
        BattleOpponentAI[] minds =
        [
            new(battle, E_BattleFighter.Player, reaction, turn.Chance), new(battle, E_BattleFighter.Opponent, reaction, turn.Chance),
        ];
        while (!battle.IsOver)
        {
            Array.ForEach(minds, mind => mind.Step());
            battle.Step();
        }

        return battle.Result is not E_BattleResult.win;
    }
}
