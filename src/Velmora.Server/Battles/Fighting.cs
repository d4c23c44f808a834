using Velmora.Data;

namespace Velmora.Server.Battles;

/// <summary>How fights begin and end, whomever they are against.</summary>
internal static class Fighting
{
    extension(Turn turn)
    {
        /// <summary>Lets a fight begin with the team and the boosters that the request names. One that is still open is lost.</summary>
        /// <param name="tankLeft">What an earlier fight has left of a boss in a tank.</param>
        public Fight Begin(E_BattleType type, IReadOnlyList<BossWeaponPairData> rivals, float tankLeft = 1)
        {
            // Giving up wounds, and whoever was fit when the player chose may fight.
            var team = turn.ChosenTeam(turn.Economy.Pvp.Rules[BattleRule.Fit]);
            turn.GiveUp();
            BattleSide.LineUp(rivals, tankLeft);
            return turn.Player.Fights.Open = new Fight
            {
                Id = turn.NewId(),
                Type = type,
                Began = turn.Now,
                Team = [.. team],
                Boosters = turn.ChosenBoosters(type),
                Rivals = [.. rivals.Select(Describe)],
                TankLeft = tankLeft,
            };
        }

        /// <summary>
        /// Hears from the player's game how the fight has ended. What can't be true counts as a defeat, and so does what comes too
        /// late. The team has its wounds afterwards.
        /// </summary>
        /// <param name="id">The member that tells which fight it is: "pvp_id" or "campaign_id".</param>
        public Outcome End(string id)
        {
            var fight = turn.Player.Fights.Open;
            var isDuel = id == "pvp_id";
            Refuse.If(fight is null || turn.Text(id) != $"{fight.Id}" || fight.Type is E_BattleType.pvp != isDuel, "no_such_fight");
            var report = new Report(turn, fight);
            if (report.Doubt is { } doubt)
            {
                turn.Settings.Log($"{turn.Player.Account.Name}'s fight {fight.Id} {doubt}.");
                return turn.End(fight, hasWon: false, _ => 0);
            }

            var hasWon = report.Result is E_BattleResult.win && !fight.IsTooLate(turn.Now);
            return turn.End(fight, hasWon, hasWon ? report.LeftOf : _ => 0) with { Beaten = report.Beaten, TankLeft = report.TankLeft };
        }

        /// <summary>The player has lost a fight that was begun and never ended.</summary>
        /// <returns>What a stage of the campaign would have brought.</returns>
        public Json GiveUp()
        {
            if (turn.Player.Fights.Open is not { } fight)
            {
                return new Json();
            }

            var outcome = turn.End(fight, hasWon: false, _ => 0);
            if (fight.Type is not E_BattleType.pvp)
            {
                return StageFight.Lose(turn, outcome);
            }

            Attack.Settle(turn, outcome);
            return new Json();
        }

        /// <summary>What is thrown in a fight is told before its end. Told twice, it is gone once.</summary>
        public Json UseBooster()
        {
            var item = turn.One<E_ItemType>("item", prefix: "item_");
            var fight = turn.Player.Fights.Open;
            Refuse.If(fight?.Boosters.ContainsKey(item) is not true, "no_such_booster");
            if (!fight.Thrown.ContainsKey(item))
            {
                fight.Thrown[item] = turn.Has("amount") ? turn.Number("amount", least: 1, most: fight.Boosters[item]) : 1;
                turn.Player.Pay(item, fight.Thrown[item]);
                turn.Happened(fight.Type is E_BattleType.pvp ? Deed.pvp_use_booster : Deed.campaign_booster, times: fight.Thrown[item]);
            }

            return new Json { ["boosters"] = turn.DescribeBooster(item) };
        }

        private Outcome End(Fight fight, bool hasWon, Func<Pair, double> left)
        {
            if (fight.Lesson != 1)
            {
                fight.Team.ForEach(pair => turn.Wound(pair, left(pair)));
            }

            turn.Player.Fights.Open = null;
            return new Outcome(fight, hasWon, Beaten: [], fight.TankLeft);
        }
    }

    private static Rival Describe(BossWeaponPairData unit) =>
        new(WireWords.Read<E_BossType>($"boss_{unit.Boss!.name}"), unit.original_attack_power, unit.BattleDefence);
}
