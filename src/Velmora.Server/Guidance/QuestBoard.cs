namespace Velmora.Server.Guidance;

/// <summary>One main quest and, beside it, some that come and go.</summary>
internal static class QuestBoard
{
    public static Json List(Turn turn)
    {
        FillPlaces(turn);
        var quests = CurrentQuest.Of(turn, turn.Player).ToList();
        turn.Player.Quests.Told.IntersectWith(quests.Select(quest => quest.Name));
        return new Json
        {
            ["quests"] = new Json
            {
                ["main"] = [.. quests.Where(quest => quest.Place is null).Select(quest => quest.Describe(turn))],
                ["side"] = [.. quests.Where(quest => quest.Place is not null).Select(quest => quest.Describe(turn))],
            },
        }.Add(Attendance.Describe(turn));
    }

    public static Json Collect(Turn turn)
    {
        var name = turn.Text("quest_id");
        var quest = CurrentQuest.Of(turn, turn.Player).FirstOrDefault(one => one.Name == name) ?? throw new Refusal("quest_not_found");
        Refuse.Unless(quest.IsDone, "quest_not_done");
        if (quest.Place is { } place)
        {
            Clear(turn, place);
        }
        else
        {
            NextMain(turn);
        }

        turn.Happened(Deed.complete_quest);
        return new Json { ["rewards"] = turn.Give(quest.Rewards) };
    }

    /// <summary>Tells players that there is something to collect, once for each quest.</summary>
    public static void Watch(Turn turn, Happening happening)
    {
        var player = happening.Who;
        var done = CurrentQuest.Of(turn, player).Where(quest => quest.IsDone).Select(quest => quest.Name).ToList();
        if (done.Count(player.Quests.Told.Add) > 0)
        {
            turn.ShowBadge(E_NotificationZoneType.quests_completed, who: player);
        }
    }

    private static void NextMain(Turn turn)
    {
        var log = turn.Player.Quests;
        log.MainDone++;
        log.MainFrom = turn.Economy.Quests.Main.ElementAtOrDefault(log.MainDone) is { } next
            ? QuestProgress.Of(turn, turn.Player, next.Key)
            : 0;
    }

    private static void Clear(Turn turn, QuestPlace place)
    {
        var log = turn.Player.Quests;
        switch (turn.Economy.Quests.Side[place.Quest].Kind)
        {
            case QuestKind.Once:
                log.DoneOnce.Add(place.Quest);
                break;
            case QuestKind.Goal:
                log.Goals[place.Quest] = place.Target;
                break;
        }

        (place.Quest, place.Next) = (E_QuestKey.none, turn.Now + turn.Economy.Quests.Places[place.Kind].Rests);
    }

    /// <summary>What is done stays until the player has taken the reward.</summary>
    private static void FillPlaces(Turn turn)
    {
        var places = turn.Player.Quests.Places;
        foreach (var kind in turn.Economy.Quests.Places.Values)
        {
            while (places.Count(place => place.Kind == kind.Kind) < kind.Places)
            {
                places.Add(new QuestPlace { Kind = kind.Kind });
            }
        }

        var kept = CurrentQuest.Of(turn, turn.Player).Where(quest => quest.IsDone).Select(quest => quest.Place).ToHashSet();
        foreach (var place in places.Where(place => (place.Next <= turn.Now || IsPointless(place)) && !kept.Contains(place)))
        {
            place.Quest = E_QuestKey.none;
            if (NextFor(turn, place.Kind) is { } next)
            {
                Put(turn, next, place);
            }
        }

        // Such as one for the clan that the player has left.
        bool IsPointless(QuestPlace place) =>
            turn.Economy.Quests.Side.TryGetValue(place.Quest, out var quest) && !QuestProgress.Has(turn, quest.Needs);
    }

    private static void Put(Turn turn, SideQuest quest, QuestPlace place)
    {
        var reached = QuestProgress.Of(turn, turn.Player, quest.Key);
        (place.Quest, place.Next) = (quest.Key, turn.Now + turn.Economy.Quests.Places[place.Kind].Stays);
        place.From = quest.Kind is QuestKind.Work ? reached : 0;
        place.Target = quest.Kind is QuestKind.Goal ? NextGoal(turn, quest)!.Value : turn.Worth(quest.First);
        turn.Player.Quests.Offers[quest.Key] = turn.Now;
    }

    /// <summary>The first that the player hasn't reached yet, and never had. None after the last.</summary>
    private static int? NextGoal(Turn turn, SideQuest quest) => quest.After(
        Math.Max(QuestProgress.Of(turn, turn.Player, quest.Key), turn.Player.Quests.Goals.GetValueOrDefault(quest.Key)));

    /// <summary>The one that wasn't there for longest.</summary>
    private static SideQuest? NextFor(Turn turn, QuestKind kind)
    {
        var (log, tables) = (turn.Player.Quests, turn.Economy.Quests);
        var main = tables.Main.ElementAtOrDefault(log.MainDone)?.Key;
        var headquarter = turn.Player.City.HighestLevel(E_EmpireBuildingType.headquarter);
        return tables.Side.Values
            .Where(quest => (quest.Kind is QuestKind.Work) == (kind is QuestKind.Work) && quest.From <= headquarter)
            .Where(quest => quest.Key != main && !log.DoneOnce.Contains(quest.Key) && !log.Places.Exists(place => place.Quest == quest.Key))
            .Where(quest => QuestProgress.Has(turn, quest.Needs))
            .Where(quest => quest.Kind is not QuestKind.Goal || NextGoal(turn, quest) is not null)
            .OrderBy(quest => log.Offers.GetValueOrDefault(quest.Key))
            .FirstOrDefault();
    }
}
