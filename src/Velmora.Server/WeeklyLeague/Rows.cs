namespace Velmora.Server.WeeklyLeague;

/// <summary>The lists of the best, in which everybody also finds himself.</summary>
internal static class Rows
{
    private const int Most = 100;
    private const int MostFound = 50;

    public static Json Show(Turn turn)
    {
        Positions.Tell(turn);
        var group = turn.OwnGroup();
        turn.Player.Contender.Seen = turn.Player.Contender.Group;
        var country = turn.Player.Account.Country;
        return new Json
        {
            ["time_left"] = group.Ends - turn.Now,
            ["rankings_league_type"] = group.League,
            ["rankings_league"] = Describe(turn, group),
            ["country"] = country,
            ["rankings_power_global"] = Players(turn, Account.ByPower),
            ["rankings_power_national"] = Players(turn, Account.ByPowerAtHome, country),
            ["rankings_trophies_global"] = Players(turn, Account.ByTrophies),
            ["rankings_trophies_national"] = Players(turn, Account.ByTrophiesAtHome, country),
            ["rankings_clans"] = Clans(turn),
            ["league_rewards_available"] = Value.Boolean(Finals.Waiting(turn) > 0),
        };
    }

    public static Json Search(Turn turn) => new()
    {
        ["rankings_clans"] =
        [
            .. turn.Search<Clan>(turn.Text("clan"), MostFound).Where(id => turn.Get<Clan>(id).Members.Count > 0)
                .Select(id => (Value)Describe(turn, id, turn.PlaceOf(Clan.ByMedals, id) ?? -1)),
        ],
    };

    /// <summary>Who has a little more power than the player, and who a little less.</summary>
    public static Json ShowNeighbours(Turn turn)
    {
        var own = turn.Player;
        var near = turn.Near(Account.ByPower, own.Account.Power, Most).Except([own.Id]).Append(own.Id).Select(turn.PlayerWith)
            .OrderByDescending(player => player.Account.Power).ThenBy(player => player.Id).ToList();
        var first = (turn.PlaceOf(Account.ByPower, own.Id) ?? 1) - near.FindIndex(player => player.Id == own.Id);
        return new Json { ["ranking"] = [.. near.Select((player, i) => Describe(turn, player, first + i))] };
    }

    /// <summary>All of a group, and what each place is worth.</summary>
    public static Value Describe(Turn turn, WeeklyGroup group) =>
    [
        .. turn.StandingsOf(group).Select((one, i) => (Value)turn.Introduce(turn.PlayerWith(one.Player)).Add(new Json
        {
            ["pos"] = i + 1,
            ["score"] = one.Score,
            ["reward"] = Finals.Describe(turn, group.League, i + 1),
        })),
    ];

    private static Value Players(Turn turn, SortedBy<Account> by, string? within = null)
    {
        var best = turn.Top(by, Most, within).ToList();
        var rows = best.Select((id, i) => (Id: id, Place: i + 1)).ToList();
        if (!best.Contains(turn.Player.Id))
        {
            rows.Add((turn.Player.Id, turn.PlaceOf(by, turn.Player.Id) ?? -1));
        }

        return [.. rows.Select(row => Describe(turn, turn.PlayerWith(row.Id), row.Place))];
    }

    private static Value Describe(Turn turn, Player player, int place) => turn.Introduce(player).Add(new Json { ["pos"] = place });

    private static Value Clans(Turn turn)
    {
        var best = turn.Top(Clan.ByMedals, Most).ToList();
        var rows = best.Select((id, i) => (Id: id, Place: i + 1)).ToList();
        if (turn.Player.Account.Clan is { } own && !best.Contains(own))
        {
            rows.Add((own, turn.PlaceOf(Clan.ByMedals, own) ?? -1));
        }

        return [.. rows.Where(row => turn.Get<Clan>(row.Id).Members.Count > 0).Select(row => (Value)Describe(turn, row.Id, row.Place))];
    }

    private static Json Describe(Turn turn, long id, int place)
    {
        var clan = turn.Get<Clan>(id);
        return new Json
        {
            ["pos"] = place,
            ["clan"] = clan.Name,
            ["leader"] = clan.Members.Count > 0 ? turn.PlayerWith(Ranks.InOrder(turn, clan).First()).Account.Name : "",
            ["emblem_pattern"] = clan.Pattern,
            ["emblem_symbol"] = clan.Symbol,
            ["members"] = clan.Members.Count,
            ["members_max"] = ClanRules.MOST_MEMBERS,
            ["medals"] = clan.Medals,
        };
    }
}
