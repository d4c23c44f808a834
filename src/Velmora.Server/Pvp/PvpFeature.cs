namespace Velmora.Server.Pvp;

internal static class PvpFeature
{
    public static readonly Feature Feature = new()
    {
        Requests =
        [
            new("pvp_overview", Describe),
            new("pvp_opponent", Search.Find),
            new("pvp_attack", Attack.Begin),
            new("pvp_result", Attack.End),
            new("pvp_defensive_team", Defend),
        ],
        UserData = DescribeBriefly,
    };

    private static Json DescribeBriefly(Turn turn) => Attack.DescribeTurns(turn).Add(new Json
    {
        ["league"] = turn.Economy.Pvp.LeagueAt(turn.Player.Account.Trophies).Type,
        ["pvp_chest_counter"] = turn.Player.Duels.InChest,
        ["pvp_chest_next"] = turn.Player.Duels.ChestRests,
    });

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

    /// <summary>The wounded defend as well.</summary>
    private static Json Defend(Turn turn)
    {
        turn.Player.Duels.Defence = [.. turn.ChosenTeam(health: 0)];
        return new Json();
    }
}
