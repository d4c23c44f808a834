namespace Velmora.Server.Clans;

/// <summary>Who has what to say in a clan.</summary>
internal static class Ranks
{
    /// <summary>The highest first, and among equals whoever has the most trophies. The second is who follows the leader.</summary>
    public static IEnumerable<long> InOrder(Turn turn, Clan clan) => clan.Members
        .OrderBy(member => member.Value)
        .ThenByDescending(member => turn.PlayerWith(member.Key).Account.Trophies)
        .Select(member => member.Key);

    /// <summary>
    /// What a member can do to another, as the player's profile offers it. Only leaders and co-leaders rule, over those below them,
    /// and only a leader makes somebody his equal: he hands over to him.
    /// </summary>
    public static IReadOnlyList<string> PowersOver(Clan clan, long ruler, long member)
    {
        if (!clan.Members.TryGetValue(ruler, out var own) || !clan.Members.TryGetValue(member, out var rank)
            || own > E_ClanRole.co_leader || rank <= own)
        {
            return [];
        }

        var down = rank is E_ClanRole.member ? "kick" : "demote";
        return own is E_ClanRole.leader || rank - 1 > own ? [down, "promote"] : [down];
    }

    public static Json Promote(Turn turn)
    {
        var (id, clan, member) = Rule(turn, "promote");
        var rank = clan.Members[member.Id] - 1;
        if (rank is E_ClanRole.leader)
        {
            Crown(turn, id, member);
        }
        else
        {
            Rank(turn, clan, member, rank);
        }

        Chat.Announce(turn, id, "clan_promoted", turn.Player, clan.Members.Keys, member);
        return new Json { ["new_role"] = Membership.RoleOf(turn, member) };
    }

    public static Json Demote(Turn turn)
    {
        var (id, clan, member) = Rule(turn, "demote");
        Rank(turn, clan, member, clan.Members[member.Id] + 1);
        Chat.Announce(turn, id, "clan_demoted", turn.Player, clan.Members.Keys, member);
        return new Json { ["new_role"] = Membership.RoleOf(turn, member) };
    }

    public static Json Kick(Turn turn)
    {
        var (id, clan, member) = Rule(turn, "kick");
        Dismiss(turn, id, member);
        Chat.Announce(turn, id, "clan_kicked", turn.Player, clan.Members.Keys, member);
        return new Json { ["new_role"] = "" };
    }

    /// <summary>Makes somebody the leader. The one before, if still there, stays at his side.</summary>
    public static void Crown(Turn turn, long id, Player heir)
    {
        var clan = turn.Get<Clan>(id);
        foreach (var old in clan.Members.Where(member => member.Value is E_ClanRole.leader).Select(member => member.Key).ToList())
        {
            Rank(turn, clan, turn.PlayerWith(old), E_ClanRole.co_leader);
        }

        Rank(turn, clan, heir, E_ClanRole.leader);
    }

    public static void Rank(Turn turn, Clan clan, Player member, E_ClanRole rank)
    {
        var type = rank < clan.Members[member.Id] ? E_InboxMessageType.clan_promoted : E_InboxMessageType.clan_demoted;
        clan.Members[member.Id] = rank;
        turn.Tell(member, type, Notice.OfClan(clan, Membership.WireNameOf(rank)));
        turn.Push([member.Id], "clan_update", Membership.Describe(turn, member));
    }

    public static void Dismiss(Turn turn, long id, Player member)
    {
        Membership.Exit(turn, id, member);
        turn.Tell(member, E_InboxMessageType.clan_kicked, Notice.OfClan(turn.Get<Clan>(id)));
        turn.Push([member.Id], "clan_update", Membership.Describe(turn, member));
    }

    /// <summary>Refuses what the player may not do to the member he names.</summary>
    private static (long Id, Clan Clan, Player Member) Rule(Turn turn, string power)
    {
        var (id, clan) = turn.OwnClan();
        var member = turn.PlayerNamed(turn.Text("username"));
        Refuse.Unless(PowersOver(clan, turn.Player.Id, member.Id).Contains(power), "not_allowed");
        return (id, clan, member);
    }
}
