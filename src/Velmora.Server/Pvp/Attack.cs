using Velmora.Data;

namespace Velmora.Server.Pvp;

/// <summary>An attack on another player, from the first shot to what it brings home.</summary>
internal static class Attack
{
    /// <summary>Against the one who was found last.</summary>
    public static Json Begin(Turn turn)
    {
        var (player, duels, pvp) = (turn.Player, turn.Player.Duels, turn.Economy.Pvp);
        turn.Truth = DescribeTurns(turn);
        Refuse.If(duels.Found is null, "no_opponent_found");
        var (found, other) = (duels.Found, turn.PlayerWith(duels.Found.Who));
        if (turn.ObstacleTo(other) is { } obstacle)
        {
            throw new Refusal(obstacle);
        }

        Pay(turn);
        var team = turn.DefendersOf(other);
        var fight = turn.Begin(E_BattleType.pvp, team);
        (duels.Found, duels.Target) = (null, found);
        duels.Offered = found.Avenges is null ? null : duels.Offered;
        if (other.Account.Home is null)
        {
            other.Duels.UnderAttack = turn.In(TimeSpan.FromSeconds(BattleLimits.SERVER_TIME_OUT));
        }

        player.Customer.Shield = Countdown.None;
        var league = pvp.LeagueAt(player.Account.Trophies);
        return DescribeTurns(turn).Add(new Json
        {
            ["opponent"] = turn.Name(other),
            ["bosses"] = [.. team.Select(unit => (Value)Team.Describe(unit.Boss!))],
            ["weapons"] = [.. team.Select(unit => (Value)Team.Describe(unit.Weapon!))],
            ["boosters"] = [.. Opponents.BoostersIn(league).Select(item => (Value)new Json { ["name"] = WireWords.NameOf(item), ["amount"] = 1 })],
            ["pvp_duration"] = pvp.Rules[BattleRule.BattleDuration],
            ["pvp_id"] = $"{fight.Id}",
            ["pvp_battles"] = duels.Attacks++,
            ["error"] = "",
        });
    }

    public static Json End(Turn turn)
    {
        var logged = Settle(turn, turn.End("pvp_id"));
        turn.CallTheWounded();
        var reply = turn.DescribeChest().Add(new Json
        {
            ["trophies_diff"] = logged.Trophies,
            ["league"] = turn.Economy.Pvp.LeagueAt(turn.Player.Account.Trophies).Type,
            ["loot"] = [.. logged.Loot.Select(one => (Value)turn.Describe(Enum.Parse<E_ItemType>($"item_{one.Key.WireName}"), one.Value))],
        });

        // These are what was taken. The player's game adds the loot by itself.
        foreach (var total in new[] { Cash, Weed, Steel, Concrete })
        {
            reply[total.WireName] = logged.Loot.GetValueOrDefault(total);
        }

        return reply;
    }

    /// <summary>What a fight brings or costs, whether it was fought to its end or given up.</summary>
    public static LoggedDuel Settle(Turn turn, Outcome outcome)
    {
        var (account, duels, target) = (turn.Player.Account, turn.Player.Duels, turn.Player.Duels.Target!);
        var (pvp, other) = (turn.Economy.Pvp, turn.PlayerWith(target.Who));
        var loot = outcome.HasWon ? pvp.LeagueAt(account.Trophies).Loot : [];
        var trophies = Math.Max(-account.Trophies, pvp.TrophiesFor(outcome.HasWon, account.Trophies, target.Trophies));
        account.Trophies += trophies;
        var taken = loot.ToDictionary(one => one.Item.Total!.Value, one => turn.Worth(one.Amount));
        foreach (var (what, amount) in taken)
        {
            turn.Player.Purse.Earn(what, amount);
        }

        var logged = new LoggedDuel(outcome.Fight.Id, turn.Now, other.Id, IsOwn: true, outcome.HasWon, trophies, taken);
        duels.Note(logged);
        duels.Target = null;
        duels.Log.Find(duel => duel.Id == target.Avenges)?.IsAvenged = true;
        duels.WonInARow = outcome.HasWon ? duels.WonInARow + 1 : 0;
        if (outcome.HasWon)
        {
            CountVictory(turn, taken);
        }

        foreach (var boss in outcome.Beaten.Select(BossRank.Of))
        {
            turn.Happened(Deed.defeat_boss, $"{(int)boss.Rarity} {boss.Color}");
        }

        if (other.Account.Home is null)
        {
            other.Duels.UnderAttack = Countdown.None;
            turn.SufferAttack(
                other, turn.Player, outcome.Fight.Id, hasHeld: !outcome.HasWon, turn.Now, taken, isRevenge: target.Avenges is not null);
        }

        return logged;
    }

    public static Json DescribeTurns(Turn turn) => new()
    {
        ["pvp_turns"] = turn.Player.Duels.TurnsLeft(turn.Now),
        ["pvp_turn_next"] = turn.Player.Duels.NextTurn(turn.Now),
        ["pvp_ticket"] = turn.Player.CountOf(E_ItemType.item_pvp_ticket),
    };

    private static void Pay(Turn turn)
    {
        if (turn.Text("currency") is "pvp_ticket")
        {
            turn.Player.Pay(E_ItemType.item_pvp_ticket, 1);
        }
        else
        {
            turn.Player.Duels.TakeTurn(turn.Now);
        }
    }

    private static void CountVictory(Turn turn, Dictionary<Total, int> taken)
    {
        var duels = turn.Player.Duels;
        turn.Happened(Deed.pvp_attack);
        turn.Happened(Deed.pvp_duel, $"{duels.WonInARow}");
        foreach (var what in taken.Keys)
        {
            turn.Happened(Deed.pvp_loot, what.WireName);
        }

        turn.FillChest();
    }
}
