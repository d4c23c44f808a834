namespace Velmora.Server.Social.Friends;

/// <summary>How people become friends: by a code that one has given the other, or by what they do for each other.</summary>
internal static class Friendships
{
    private const string CodeLetters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    private const int CodeLength = 8;

    extension(Turn turn)
    {
        /// <summary>A player and a resident have done something for each other. Who does most becomes a friend.</summary>
        public void Remember(Player player, Player resident, FriendRule favour)
        {
            if (player.Account.Home is not null || resident.Account.Home is null)
            {
                return;
            }

            var (circle, rules) = (player.Circle, turn.Economy.Social.Friends);
            circle.FavoursInAll += rules[favour];
            if (!circle.Knows(resident.Id))
            {
                circle.Favours[resident.Id] = circle.Favours.GetValueOrDefault(resident.Id) + rules[favour];
            }

            var residents = circle.Friends.Count(friend => turn.PlayerWith(friend).Account.Home is not null);
            var enough = rules[FriendRule.FirstFriend] + rules[FriendRule.EachFurtherFriend] * residents;
            if (circle.FavoursInAll >= enough && circle.Favours.Count > 0)
            {
                circle.FavoursInAll = 0;
                var friend = turn.PlayerWith(circle.Favours.MaxBy(one => one.Value).Key);
                Befriend(turn, player, friend);
                TellOfGold(turn, player, friend, FriendRule.GoldForAResident);
            }
        }
    }

    public static void Watch(Turn turn, Happening happening)
    {
        if (happening.Deed is Deed.depot)
        {
            foreach (var raider in turn.Port.RaidOf(happening.Who)?.Raiders ?? [])
            {
                turn.Remember(happening.Who, turn.PlayerWith(raider), FriendRule.RaidedTogether);
            }
        }
        else if (happening.Deed is Deed.building_upgrade)
        {
            RewardInvitation(turn, happening.Who);
        }
    }

    /// <summary>The player's code, to be given to others.</summary>
    public static string CodeOf(Turn turn)
    {
        var circle = turn.Player.Circle;
        while (circle.Name.Length == 0)
        {
            var code = string.Concat(Enumerable.Range(0, CodeLength).Select(_ => CodeLetters[turn.Chance.Next(CodeLetters.Length)]));
            circle.Name = turn.Find<Circle>(code) is null ? code : "";
        }

        return circle.Name;
    }

    /// <summary>Somebody new has come with the code of a friend.</summary>
    public static Json Accept(Turn turn)
    {
        var (player, circle) = (turn.Player, turn.Player.Circle);
        var rules = turn.Economy.Social.Friends;
        var code = turn.Text("friend_code", longest: CodeLength);
        var friend = turn.PlayerWith((code.Length > 0 ? turn.Find<Circle>(code) : null) ?? throw new Refusal("unknown_code"));
        Refuse.If(friend.Id == player.Id, "not_yourself");
        Refuse.If(circle.InvitedBy is not null, "invited_already");
        Refuse.If(player.Account.Arrived < turn.Now.AddDays(-rules[FriendRule.NewcomerForDays]), "not_new");

        (circle.InvitedBy, circle.IsInvitationOpen) = (friend.Id, true);
        Befriend(turn, friend, player);
        Know(player, friend);
        TellOfGold(turn, friend, player, FriendRule.GoldForAnInvitedPlayer, fromHeadquarter: rules[FriendRule.HeadquarterOfInvited]);
        return new Json { ["username"] = friend.Account.Name };
    }

    public static Json List(Turn turn) => new()
    {
        ["friends"] = [.. turn.Player.Circle.Friends.Select(friend => Describe(turn, turn.PlayerWith(friend)))],
    };

    /// <summary>A friend, or somebody else who works for the player.</summary>
    public static Json Describe(Turn turn, Player friend) => turn.Introduce(friend).Add(new Json
    {
        ["clan_name"] = friend.Account.Clan is { } clan ? turn.Get<Clan>(clan).Name : "",
        ["assigned"] = turn.WorkplaceOf(friend.Id) is { } workplace ? $"{workplace.Type}" : "",
        ["position"] = turn.PlaceOf(friend.Id),
        ["real_friend"] = Value.Boolean(friend.Account.Home is null),
    });

    /// <summary>Accounts that nobody plays are worth nothing.</summary>
    private static void RewardInvitation(Turn turn, Player player)
    {
        var (circle, needed) = (player.Circle, turn.Economy.Social.Friends[FriendRule.HeadquarterOfInvited]);
        if (circle is { IsInvitationOpen: true, InvitedBy: { } id } && player.City.HighestLevel(E_EmpireBuildingType.headquarter) >= needed)
        {
            circle.IsInvitationOpen = false;
            TellOfGold(turn, turn.PlayerWith(id), player, FriendRule.GoldForAnInvitedPlayer);
            TellOfGold(turn, player, turn.PlayerWith(id), FriendRule.GoldForAnInvitedPlayer);
        }
    }

    private static void Befriend(Turn turn, Player player, Player friend)
    {
        player.Circle.Favours.Remove(friend.Id);
        Know(player, friend);
        turn.Happened(Deed.invite_friend, who: player);
    }

    /// <summary>Two players may have invited each other.</summary>
    private static void Know(Player player, Player friend)
    {
        if (!player.Circle.Knows(friend.Id))
        {
            player.Circle.Friends.Add(friend.Id);
        }
    }

    /// <summary>What a friend has brought lies in the message.</summary>
    /// <param name="fromHeadquarter">If it is only promised: which level the friend's headquarter needs for it.</param>
    private static void TellOfGold(Turn turn, Player player, Player friend, FriendRule gold, int fromHeadquarter = 0)
    {
        var notice = Notice.OfFriend(friend);
        notice.Numbers["gold"] = turn.Economy.Social.Friends[gold];
        notice.Numbers["level"] = fromHeadquarter;
        turn.Tell(player, E_InboxMessageType.friend_recruited, notice, isClaimable: fromHeadquarter == 0);
    }
}
