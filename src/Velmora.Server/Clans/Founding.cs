namespace Velmora.Server.Clans;

/// <summary>What a clan says of itself: when somebody founds it, and later.</summary>
internal static class Founding
{
    /// <summary>A name that is taken is refused when the clan is stored.</summary>
    public static Json Create(Turn turn)
    {
        var player = turn.Player;
        Refuse.If(player.Account.Clan is not null, "already_in_clan");
        Refuse.If(player.Purse[Gold] < ClanRules.FOUNDING_COST, "insufficient_resources");

        player.Purse.Pay(Gold, ClanRules.FOUNDING_COST);
        var id = turn.NewId();
        Read(turn, turn.Get<Clan>(id));
        Membership.Enter(turn, id, player, E_ClanRole.leader);
        turn.Happened(Deed.clan_join_create);
        return new Json();
    }

    public static Json ShowSettings(Turn turn)
    {
        var (_, clan) = RuledClan(turn);
        return ClanGuide.DescribeBriefly(clan).Add(new Json
        {
            ["description"] = clan.Description,
            ["featured"] = clan.Featured,
            ["clan_type"] = clan.Type,
            ["req_trophies"] = clan.RequiredTrophies,
            ["language"] = clan.Language,
        });
    }

    public static Json Change(Turn turn)
    {
        var (id, clan) = RuledClan(turn);
        var (before, oldName) = (Sayings(clan), clan.Name);
        Read(turn, clan);
        clan.Featured = turn.Words("featured", ClanRules.MOST_CHARACTERS_OF_TEXT);
        foreach (var (what, _) in Sayings(clan).Except(before))
        {
            var notice = new Notice { Words = { ["clan_type"] = $"{clan.Type}" }, Numbers = { ["num"] = clan.RequiredTrophies } };
            Chat.Announce(turn, id, $"clan_updated_{what}", turn.Player, clan.Members.Keys, notice: notice);
        }

        if (clan.Name != oldName)
        {
            // By it members know their own clan among others.
            turn.Push(clan.Members.Keys, "clan_update", new Json { ["clan"] = clan.Name });
        }

        return new Json();
    }

    /// <summary>By what the chat calls them.</summary>
    private static List<(string What, object Says)> Sayings(Clan clan) =>
    [
        ("name", clan.Name), ("description", clan.Description), ("featured", clan.Featured),
        ("emblem", (clan.Pattern, clan.Symbol)), ("language", clan.Language), ("type", clan.Type),
        ("req_trophies", clan.RequiredTrophies),
    ];

    private static (long Id, Clan Clan) RuledClan(Turn turn)
    {
        var (id, clan) = turn.OwnClan();
        Refuse.If(clan.Members[turn.Player.Id] > E_ClanRole.co_leader, "not_allowed");
        return (id, clan);
    }

    private static void Read(Turn turn, Clan clan)
    {
        clan.Name = turn.NewName("clan", ClanRules.MOST_CHARACTERS_OF_NAME, ClanRules.LEAST_CHARACTERS);
        clan.Description = turn.Words("description", ClanRules.MOST_CHARACTERS_OF_TEXT, ClanRules.LEAST_CHARACTERS);
        clan.Pattern = turn.Number("emblem_pattern", least: 1, ClanRules.PATTERNS);
        clan.Symbol = turn.Number("emblem_symbol", least: 0, ClanRules.SYMBOLS);
        clan.Type = turn.One<E_ClanType>("clan_type");
        clan.RequiredTrophies = turn.Number("req_trophies", least: 0, ClanRules.RequiredTrophies[^1]);
        clan.Language = turn.Language();
    }
}
