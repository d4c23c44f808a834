namespace Velmora.Server.Social.Mail;

/// <summary>All that lies in a player's mail: messages, the newspaper, and word from his friends.</summary>
internal static class Communication
{
    /// <summary>Whoever comes back sooner finds for himself what has got ready.</summary>
    private static readonly TimeSpan Absence = TimeSpan.FromHours(1);

    extension(Turn turn)
    {
        /// <summary>Leaves a message, unless there were enough of the sort today.</summary>
        /// <param name="isClaimable">There is something in it that the player has to take.</param>
        public void Tell(Player player, E_InboxMessageType type, Notice? content = null, bool isClaimable = false)
        {
            if (player.Account.Home is null)
            {
                var message = new InboxMessage { Time = turn.Now, Type = type, Content = content ?? new(), IsClaimable = isClaimable };
                player.Inbox.Add(turn, message, turn.Economy.Social.Inbox[type]);
                Ring(turn, [player.Id]);
            }
        }

        /// <summary>The same for what players see anyway if they are there.</summary>
        public void TellIfAway(Player player, E_InboxMessageType type)
        {
            if (!turn.IsOnline(player))
            {
                turn.Tell(player, type);
            }
        }
    }

    public static Json Show(Turn turn)
    {
        var (player, inbox) = (turn.Player, turn.Player.Inbox);
        Rewards.Announce(turn);
        inbox.Read = turn.Now;
        inbox.Messages.RemoveAll(one => !one.IsClaimable && one.Time <= turn.Now - turn.Economy.Social.Inbox[one.Type].Stays);
        var newestFirst = inbox.Messages.AsEnumerable().Reverse().Concat(DepotsOf(turn).Take(1)).OrderByDescending(message => message.Time);
        return new Json { ["inbox"] = [.. newestFirst.Select(message => Describe(turn, message))] }
            .Add(Courier.Deliver(turn)).Add(Rewards.Describe(turn, player));
    }

    /// <summary>Before the log-in: throws away what isn't worth a letter after a short break.</summary>
    public static void Sort(Turn turn, Player player)
    {
        if (turn.Now < player.Account.LastSeen + Absence)
        {
            player.Inbox.Messages.RemoveAll(message => message.Time >= player.Account.LastSeen
                && message.Type is E_InboxMessageType.all_bosses_healed or E_InboxMessageType.all_weapons_repaired);
        }
    }

    /// <summary>At the log-in: whether there is anything that the player hasn't read.</summary>
    public static void RingIfNew(Turn turn)
    {
        var inbox = turn.Player.Inbox;
        if (inbox.Messages.Concat(DepotsOf(turn)).Any(message => message.Time > inbox.Read))
        {
            Ring(turn, [turn.Player.Id]);
        }
    }

    /// <param name="whom">Null for everybody who is there.</param>
    public static void Ring(Turn turn, IEnumerable<long>? whom) => turn.Push(
        whom, "exclamation_mark", new Json { ["type"] = E_NotificationZoneType.communication, ["location"] = "" });

    private static Json Describe(Turn turn, InboxMessage message) => new()
    {
        ["message"] = message.Type,
        ["time_ago"] = turn.Now - message.Time,
        ["data"] = message.Content.Describe().Add(new Json
        {
            ["claim_id"] = $"{message.Id}",
            ["claimable"] = message.IsClaimable ? 1 : 0,
        }),
    };

    /// <summary>Those on the crimes map, the newest first. Nobody is sent to one that is gone.</summary>
    private static IEnumerable<InboxMessage> DepotsOf(Turn turn) =>
        from depot in turn.Port.Standing
        let spawned = depot.Closes - turn.Economy.Crimes.Depots[depot.Type].Stays
        where spawned > turn.Now - turn.Economy.Social.Inbox[E_InboxMessageType.depot_spawned].Stays
        orderby spawned descending
        select new InboxMessage
        {
            Time = spawned,
            Type = E_InboxMessageType.depot_spawned,
            Content = new Notice { Words = { ["type"] = $"{depot.Type}", ["location"] = $"{depot.Place}" } },
        };
}
