namespace Velmora.Server.Clans;

/// <summary>
/// What time changes in a clan. It is made up for when a member looks, so nothing has to run for clans that nobody sees.
/// </summary>
internal static class Order
{
    public static void Keep(Turn turn, long id, Clan clan)
    {
        ReplaceSleepingLeader(turn, id, clan);
        PromoteTheFaithful(turn, clan);
    }

    private static bool IsAway(Turn turn, Clan clan, long member)
    {
        var (player, longAgo) = (turn.PlayerWith(member), turn.Now - turn.Economy.Waits[Wait.ClanLeaderSleeps]);
        return player.Account.Home is null && !turn.IsOnline(player)
            && player.Account.LastSeen < longAgo && clan.Joined.GetValueOrDefault(member) < longAgo;
    }

    private static void ReplaceSleepingLeader(Turn turn, long id, Clan clan)
    {
        var order = Ranks.InOrder(turn, clan).ToList();
        if (IsAway(turn, clan, order[0]))
        {
            Ranks.Crown(turn, id, turn.PlayerWith(order.First(member => !IsAway(turn, clan, member))));
        }
    }

    /// <summary>Residents who lead a clan give players something to say after a while.</summary>
    private static void PromoteTheFaithful(Turn turn, Clan clan)
    {
        if (turn.PlayerWith(Ranks.InOrder(turn, clan).First()).Account.Home is null)
        {
            return;
        }

        foreach (var (member, since) in clan.Joined.Where(one => turn.PlayerWith(one.Key).Account.Home is null).ToList())
        {
            var stay = turn.Now - since;
            var rank = stay >= turn.Economy.Waits[Wait.ClanCoLeader] ? E_ClanRole.co_leader
                : stay >= turn.Economy.Waits[Wait.ClanElder] ? E_ClanRole.elder
                : E_ClanRole.member;
            if (rank < clan.Members[member])
            {
                Ranks.Rank(turn, clan, turn.PlayerWith(member), rank);
            }
        }
    }
}
