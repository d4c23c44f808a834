namespace Velmora.Server.Clans;

/// <summary>Members make each other's upgrades shorter, and earn some cash by it.</summary>
internal static class Helping
{
    extension(Turn turn)
    {
        /// <summary>
        /// Once for each upgrade, from the place where the clan meets, and not for everything at the same time. What is done
        /// sooner than anybody comes needs no help, or a cheap house could be sold and built again for what helpers earn.
        /// </summary>
        public bool CanAskForHelp(Building building) =>
            building is { Level: > 0, HasAskedForHelp: false }
            && turn.Player.City.HighestLevel(E_EmpireBuildingType.assembly_point) > 0
            && MeetingPlace(turn, turn.Player) is var place
            && building.Upgrade.SecondsLeft(turn.Now) > place[Yield.timer_help_duration]
            && !(building.Helpers?.Count >= place[Yield.timer_helps])
            && (turn.Player.Account.Clan is not { } id || Open(turn, turn.Get<Clan>(id)).Count(one => one.Player == turn.Player.Id)
                < turn.Economy.ClanRules[ClanRule.OpenHelpRequests]);
    }

    public static Json Ask(Turn turn)
    {
        var building = turn.Building();
        var (id, clan) = turn.OwnClan();
        Refuse.Unless(turn.CanAskForHelp(building), "no_help_possible");

        building.HasAskedForHelp = true;
        var most = MeetingPlace(turn, turn.Player)[Yield.timer_helps];
        var ends = building.Upgrade.Ends!.Value;
        clan.Help.RemoveAll(request => (request.Player, request.Building) == (turn.Player.Id, building.Id));
        Add(turn, id, new HelpRequest(
            ++clan.LastHelpId, turn.Player.Id, building.Id, building.Type, building.Level + 1, most, turn.Now, ends)
        {
            Helpers = [.. building.Helpers ?? []],
        });
        turn.Happened(Deed.assembly_request);
        return turn.Describe(building);
    }

    /// <summary>For whoever needs it, real or not.</summary>
    public static void Add(Turn turn, long id, HelpRequest request)
    {
        var clan = turn.Get<Clan>(id);
        clan.Help = [.. Open(turn, clan), request];
        Chat.Announce(turn, id, "clan_help_request", turn.PlayerWith(request.Player), clan.Members.Keys);
    }

    public static Json List(Turn turn)
    {
        var (_, clan) = turn.OwnClan();
        var others = Open(turn, clan).Where(request => !request.Helpers.Contains(turn.Player.Id));
        return new Json { ["requests"] = [.. others.Reverse().Select(request => Describe(turn, request))] };
    }

    public static Json Help(Turn turn)
    {
        var (_, clan) = turn.OwnClan();
        var number = turn.Number("request_id");
        var request = Open(turn, clan).FirstOrDefault(one => one.Id == number);
        if (request is null || request.Player == turn.Player.Id || request.Helpers.Contains(turn.Player.Id))
        {
            throw new Refusal("request_not_found");
        }

        request.Helpers.Add(turn.Player.Id);
        var asker = turn.PlayerWith(request.Player);
        turn.Remember(turn.Player, asker, FriendRule.HelpedBuilding);
        turn.Remember(asker, turn.Player, FriendRule.WasHelped);
        if (asker.Account.Home is null)
        {
            var building = asker.City[request.Building];
            var seconds = MeetingPlace(turn, asker)[Yield.timer_help_duration];
            building.Upgrade = new Countdown(building.Upgrade.Ends - TimeSpan.FromSeconds(seconds));
            (building.Helpers ??= []).Add(turn.Player.Id);
            var notice = Notice.OfFriend(turn.Player);
            notice.Words["building_name"] = $"{building.Type}";
            (notice.Numbers["num_time"], notice.Numbers["level"]) = (seconds, request.Level);
            turn.Tell(asker, E_InboxMessageType.assembly_point_help_received, notice);
            turn.Push([asker.Id], "assembly_point_help_received", new Json
            {
                ["building_id"] = building.Id,
                ["time_left"] = building.Upgrade,
            });
        }

        if (turn.Player.Account.Home is not null)
        {
            return new Json();
        }

        if (asker.Account.Home is not null)
        {
            Talk.React(turn, "clan_help_thanks", turn.Player, speaker: asker);
        }

        turn.Happened(Deed.assembly_help);
        var reward = turn.Worth(turn.Economy.Favours["clan_help"].Amount);
        turn.Player.Purse.Earn(Cash, reward);
        return new Json { ["reward"] = reward };
    }

    /// <summary>Those that still make sense: what is built, sold or given up needs no help any more.</summary>
    public static IEnumerable<HelpRequest> Open(Turn turn, Clan clan) => clan.Help.Where(request =>
        request.Helpers.Count < request.Most && request.Ends > turn.Now
        && (request.Building == 0
            || turn.PlayerWith(request.Player).City.Buildings.Exists(building => building.Id == request.Building
                && building.Level == request.Level - 1 && building.HasAskedForHelp && building.Upgrade.IsRunning(turn.Now))));

    /// <summary>How the list and the chat show it.</summary>
    public static Json Describe(Turn turn, HelpRequest request)
    {
        var asker = turn.PlayerWith(request.Player);
        return ClanGuide.DescribeMember(asker).Add(new Json
        {
            ["request_id"] = request.Id,
            ["role"] = Membership.RoleOf(turn, asker),
            ["building"] = request.Type,
            ["level"] = request.Level,
            ["helpers"] = request.Helpers.Count,
            ["helpers_max"] = request.Most,
            ["time_ago"] = turn.Now - request.Asked,
        });
    }

    private static Level MeetingPlace(Turn turn, Player player)
    {
        var place = player.City.Buildings.Find(building => building is { Type: E_EmpireBuildingType.assembly_point, Level: > 0 })
            ?? throw new Refusal("no_assembly_point");
        return turn.LevelOf(place);
    }
}
