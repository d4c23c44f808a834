namespace Velmora.Server.Residents;

/// <summary>Residents in the chat: they talk among themselves, answer, and have a word for what players do.</summary>
internal static class Talk
{
    public const string Chat = "residents_chat";

    private const int MostUnheard = 12;
    private const int MostLinesInARow = 3;

    /// <summary>With so many in the game the pauses are as short as the table says.</summary>
    private const double FullEvening = 10;

    private static readonly TimeSpan AfterPlayers = TimeSpan.FromMinutes(2);
    private static readonly TimeSpan AfterGraveWords = TimeSpan.FromMinutes(30);

    /// <summary>Somebody is there to hear them.</summary>
    public static void WakeUp(Turn turn)
    {
        var gossip = turn.Get<Gossip>(0);
        gossip.Unheard = 0;
        gossip.Language = turn.Player.Account.Language;
        if (gossip.Next <= turn.Now)
        {
            WaitForNext(turn);
        }
    }

    public static Json GoOn(Turn turn)
    {
        var gossip = turn.Get<Gossip>(0);
        if (gossip.QuietUntil <= turn.Now)
        {
            gossip.Unheard++;
            Say(turn, SubjectOf(turn), ChatRoom.Everybody, TimeSpan.Zero);
        }

        if (gossip.Unheard < MostUnheard)
        {
            WaitForNext(turn);
        }

        return new Json();
    }

    /// <summary>A player has said something. Nobody interrupts, but who asks gets an answer.</summary>
    public static void Hear(Turn turn, long room, string text)
    {
        var gossip = turn.Get<Gossip>(0);
        gossip.QuietUntil = gossip.QuietUntil > turn.Now + AfterPlayers ? gossip.QuietUntil : turn.Now + AfterPlayers;
        var part = turn.Economy.Town.TalkIn(turn.Player.Account.Language).Answer(text);
        if (part is "ask heavy")
        {
            gossip.QuietUntil = turn.Now + AfterGraveWords;
        }

        // The client lets nobody speak for ever to himself.
        var isAlone = turn.Get<ChatRoom>(room).Lines.TakeLast(MostLinesInARow).All(line => line.Author == turn.Player.Id);
        if (part is null ? isAlone || IsInTheMood(turn, "chatter", turn.Player) : IsInTheMood(turn, part, turn.Player))
        {
            Say(turn, part ?? "chatter", room, turn.Economy.Town.Rhythms["answer"].First, turn.Player);
        }
    }

    public static void Watch(Turn turn, Happening happening)
    {
        var part = happening.Deed switch
        {
            Deed.building_upgrade when happening.Kinds is "headquarter" => "level_up",
            Deed.boss_recruit when happening.Kinds.Contains('5') => "recruit",
            Deed.clan_join_create => "clan_welcome",
            Deed.assembly_request => "clan_help_asked",
            _ => null,
        };
        if (part is not null)
        {
            React(turn, part, happening.Who);
        }
    }

    /// <param name="speaker">Whom it concerns, if it is somebody in particular: who has lost, or was helped.</param>
    public static void React(Turn turn, string part, Player player, Player? speaker = null)
    {
        var reaction = turn.Economy.Town.Reactions.GetValueOrDefault(part);
        var room = reaction?.Place is "clan" ? player.Account.Clan : ChatRoom.Everybody;
        if (reaction is not null && room is { } where && IsInTheMood(turn, part, player))
        {
            Say(turn, part, where, turn.Economy.Town.Rhythms["reaction"].First, player, speaker);
        }
    }

    private static void WaitForNext(Turn turn)
    {
        var company = Math.Max(1, turn.ResidentsOnline().Count());
        var pause = turn.Economy.Town.Rhythms["talk"].Pause
            * Math.Clamp(FullEvening / company, 1, 4) * (0.5 + turn.Chance.NextDouble());
        turn.Get<Gossip>(0).Next = turn.Now + pause;
        turn.Wake(Chat, pause);
    }

    private static string SubjectOf(Turn turn)
    {
        var special = turn.LocalTimeOf(turn.Now) switch
        {
            { Hour: < 6 or 23 } => "night",
            { Hour: < 10 } => "morning",
            { DayOfWeek: DayOfWeek.Saturday or DayOfWeek.Sunday } => "weekend",
            _ => "street",
        };
        return turn.Economy.Town.Talk.Has(special) && turn.Chance.Next(4) == 0 ? special : "street";
    }

    private static bool IsInTheMood(Turn turn, string part, Player player)
    {
        var (gossip, reaction) = (turn.Get<Gossip>(0), turn.Economy.Town.Reactions.GetValueOrDefault(part));
        if (!turn.IsToday(gossip.Day))
        {
            gossip.Today.Clear();
        }

        gossip.Day = turn.Now;

        var times = gossip.Today[$"{part} {player.Id}"] = gossip.Today.GetValueOrDefault($"{part} {player.Id}") + 1;
        return reaction is null || ((reaction.Most == 0 || times <= reaction.Most) && turn.Chance.Next(100) < reaction.Chance);
    }

    /// <summary>Two take turns, as fast as one types.</summary>
    private static void Say(Turn turn, string part, long room, TimeSpan after, Player? player = null, Player? speaker = null)
    {
        var here = room is ChatRoom.Everybody
            ? turn.ResidentsOnline().Where(turn.LetsTalk).ToList()
            : turn.Get<Clan>(room).Members.Keys.Select(turn.PlayerWith).Where(one => one.Account.Home is not null).ToList();
        if (here.Count == 0 && speaker is null)
        {
            return;
        }

        var (gossip, town) = (turn.Get<Gossip>(0), turn.Get<Town>(0));
        var times = gossip.Times[part] = gossip.Times.GetValueOrDefault(part) + 1;
        var first = speaker ?? Any();
        here.RemoveAll(one => one.Id == first.Id);
        Player[] pair = [first, here.Count > 0 ? Any() : first];
        var friend = turn.PlayerWith(town.Tenants.Values.ElementAt(turn.Chance.Next(town.Tenants.Count))).Account.Name;
        var language = player?.Account.Language ?? gossip.Language;
        foreach (var (i, line) in turn.Economy.Town.TalkIn(language).Say(part, times - 1, town.LuckOf(part)).Index())
        {
            var text = line.Replace("{friend}", friend).Replace("{n}", $"{turn.Chance.Next(3, 10)}")
                .Replace("{clan}", player?.Account.Clan is { } clan ? turn.Get<Clan>(clan).Name : "")
                .Replace("{name}", player?.Account.Name);
            turn.Plan(pair[i % 2], after, "chat_send", ("section", room is ChatRoom.Everybody ? "global" : "clan"), ("message", text));
            after += TimeSpan.FromSeconds(turn.Chance.Next(6, 15));
        }

        Player Any() => here[turn.Chance.Next(here.Count)];
    }
}
