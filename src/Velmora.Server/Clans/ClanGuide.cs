namespace Velmora.Server.Clans;

/// <summary>Looking for clans, and at them.</summary>
internal static class ClanGuide
{
    private const int MostFound = 40;
    private const int MostConsidered = 120;
    private const int BestOffers = 3;

    extension(Turn turn)
    {
        /// <summary>Refuses if there is none of this name.</summary>
        public (long Id, Clan Clan) ClanNamed(string name)
        {
            var id = turn.Find<Clan>(name) ?? throw new Refusal("clan_not_found");
            Refuse.If(turn.Get<Clan>(id).Members.Count == 0, "clan_not_found");
            return (id, turn.Get<Clan>(id));
        }

        /// <summary>Refuses a player without one.</summary>
        public (long Id, Clan Clan) OwnClan()
        {
            var id = turn.Player.Account.Clan ?? throw new Refusal("no_clan");
            return (id, turn.Get<Clan>(id));
        }
    }

    /// <summary>Those of this name or, without one, those that suit the player.</summary>
    public static Json List(Turn turn)
    {
        var search = turn.Has("search") ? turn.Text("search").Trim() : "";
        var clans = search.Length > 0
            ? turn.Search<Clan>(search, MostFound).Select(turn.Get<Clan>).Where(clan => clan.Members.Count > 0)
            : Suiting(turn).Take(MostFound);
        return new Json
        {
            ["clans"] =
            [
                .. clans.Select(clan => DescribeBriefly(clan).Add(new Json
                {
                    ["members"] = clan.Members.Count,
                    ["members_max"] = ClanRules.MOST_MEMBERS,
                    ["medals"] = clan.Medals,
                })),
            ],
        };
    }

    public static Json Show(Turn turn)
    {
        var (_, clan) = turn.ClanNamed(turn.Text("clan"));
        return Describe(turn, clan).Add(new Json { ["join_blocked"] = 0 });
    }

    public static Json ShowOwn(Turn turn)
    {
        var (id, clan) = turn.OwnClan();
        Order.Keep(turn, id, clan);
        return Describe(turn, clan);
    }

    /// <summary>One that would like to have the player.</summary>
    public static Json Offer(Turn turn)
    {
        var clans = Suiting(turn).Take(BestOffers).ToList();
        Refuse.If(clans.Count == 0, "no_clan_found");
        var clan = turn.Chance.Draw(clans);
        return DescribeBriefly(clan).Add(new Json { ["leader"] = DescribeLeader(turn, clan) });
    }

    public static Json DescribeBriefly(Clan clan) => new()
    {
        ["clan"] = clan.Name,
        ["emblem_pattern"] = clan.Pattern,
        ["emblem_symbol"] = clan.Symbol,
    };

    /// <summary>Whoever is there, in the form that clans and their leagues have in common.</summary>
    public static Json DescribeMember(Player member) => new()
    {
        ["username"] = member.Account.Name,
        ["avatar"] = member.Account.Avatar,
        ["background"] = member.Account.Background,
        ["avatar_frame"] = member.Account.HasGoldenFrame ? 1 : 0,
        ["trophies"] = member.Account.Trophies,
    };

    /// <summary>First those that take the player at once and speak his language, then those that ask for most.</summary>
    private static IEnumerable<Clan> Suiting(Turn turn)
    {
        var account = turn.Player.Account;
        return turn.Near(Clan.ByRequiredTrophies, account.Trophies, MostConsidered).Select(turn.Get<Clan>)
            .Where(clan => clan is { IsFull: false, Members.Count: > 0 } && clan.RequiredTrophies <= account.Trophies)
            .OrderByDescending(clan => clan.Type is E_ClanType.open)
            .ThenByDescending(clan => clan.Language == account.Language)
            .ThenByDescending(clan => clan.RequiredTrophies)
            .ThenByDescending(clan => clan.Medals);
    }

    private static Json Describe(Turn turn, Clan clan) => DescribeBriefly(clan).Add(new Json
    {
        ["description"] = clan.Description,
        ["clan_type"] = clan.Type,
        ["req_trophies"] = clan.RequiredTrophies,
        ["language"] = clan.Language,
        ["members_max"] = ClanRules.MOST_MEMBERS,
        ["medals"] = clan.Medals,
        ["leader"] = DescribeLeader(turn, clan),
        ["members"] =
        [
            .. clan.Members.Keys.Select(turn.PlayerWith).OrderByDescending(member => member.Account.Trophies)
                .Select(member => DescribeMember(member).Add(new Json
                {
                    ["role"] = Membership.RoleOf(turn, member),
                    ["corvane_power"] = member.Account.Power,
                })),
        ],
    });

    private static Json DescribeLeader(Turn turn, Clan clan) =>
        DescribeMember(turn.PlayerWith(Ranks.InOrder(turn, clan).First()));
}
