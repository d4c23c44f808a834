namespace Velmora.Server.Pvp;

internal static class PvpFeature
{
    private const string StayHome = "pvp_stay_home";

    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(10);

    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("pvp_overview", Describe),
            new("pvp_opponent", Search.Find),
            new("pvp_attack", Attack.Begin),
            new("pvp_result", Attack.End),
            new("pvp_defensive_team", Defend),
            new("pvp_logs", ListDuels),
            new("pvp_chest_collect", VictoryChest.Open, CorvanePower),
            new("pvp_chest_instant", VictoryChest.WakeUp, Gold),
            new(StayHome, Stay) { By = Asker.Clock },
        ],
        UserData = ComeHome,
    };

    private static Json ComeHome(Turn turn)
    {
        turn.Wake(turn.Player, StayHome, Pause);
        return Attack.DescribeTurns(turn).Add(turn.DescribeChest()).Add(new Json
        {
            ["league"] = turn.Economy.Pvp.LeagueAt(turn.Player.Account.Trophies).Type,
            ["box_skip_timer"] = Math.Max(0, turn.Player.Customer.ChestSkip.SecondsLeft(turn.Now)),
        });
    }

    /// <summary>Nobody attacks as long as the player is there.</summary>
    private static Json Stay(Turn turn)
    {
        if (turn.IsOnline(turn.Player))
        {
            turn.Player.Duels.Home = turn.Now;
            turn.Wake(turn.Player, StayHome, Pause);
        }

        return new Json();
    }

    private static Json Describe(Turn turn)
    {
        var (player, pvp) = (turn.Player, turn.Economy.Pvp);
        var rewards = new Json();
        foreach (var league in pvp.Leagues.Keys)
        {
            var chances = pvp.Chests[$"{league}"].Chances;
            rewards[$"{league}"] = Json.Of(chances.Select(one => KeyValuePair.Create($"{one.Key}"["rarity_".Length..], one.Value)));
        }

        var defence = turn.DefenceOf(player);
        return Attack.DescribeTurns(turn).Add(new Json
        {
            ["league"] = pvp.LeagueAt(player.Account.Trophies).Type,
            ["rewards"] = rewards,
            ["trophies"] = player.Account.Trophies,
            ["defensive_team"] = new Json
            {
                ["bosses"] = [.. defence.Select(pair => (Value)turn.Economy.Bosses.Bosses[pair.Boss].Name)],
                ["weapons"] = [.. defence.Select(pair => (Value)turn.Economy.Bosses.Weapons[pair.Weapon].Name)],
            },
            ["boss_count"] = player.Gang.Bosses.Count,
            ["weapon_count"] = player.Gang.Weapons.Count,
        });
    }

    private static Json ListDuels(Turn turn) => new()
    {
        ["logs"] =
        [
            .. turn.Player.Duels.Log.Select(duel => (Value)turn.Name(turn.PlayerWith(duel.Other)).Add(new Json
            {
                ["pvp_id"] = $"{duel.Id}",
                ["time_ago"] = turn.Now - duel.Time,
                ["type"] = duel.IsOwn ? "your_attack" : "attack_on_you",
                ["trophies"] = duel.Trophies,
                ["result"] = duel.HasWon ? E_BattleResult.win : E_BattleResult.lose,
                ["loot"] = Json.Of(duel.Loot.Select(one => KeyValuePair.Create(one.Key.WireName, one.Value))),
                ["can_revenge"] = Value.Boolean(turn.CanAvenge(duel)),
            })),
        ],
    };

    /// <summary>The wounded defend as well.</summary>
    private static Json Defend(Turn turn)
    {
        turn.Player.Duels.Defence = [.. turn.ChosenTeam(health: 0)];
        return new Json();
    }
}
