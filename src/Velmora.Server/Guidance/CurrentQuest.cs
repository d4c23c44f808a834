namespace Velmora.Server.Guidance;

/// <summary>A quest that a player has, and how far it is.</summary>
/// <param name="Name">On the wire: its key and, if there are several steps, the number of this one.</param>
/// <param name="Place">Where it stands, if it isn't the main quest.</param>
internal sealed record CurrentQuest(string Name, int Reached, int Target, IReadOnlyList<Portion> Rewards, QuestPlace? Place = null)
{
    /// <summary>Crimes have a hundred levels. Their quests go by tens.</summary>
    private const int LevelsOfAStep = 10;

    public bool IsDone => Reached >= Target;

    /// <summary>The main one first.</summary>
    public static IEnumerable<CurrentQuest> Of(Turn turn, Player player)
    {
        var (log, tables) = (player.Quests, turn.Economy.Quests);
        if (tables.Main.ElementAtOrDefault(log.MainDone) is { } main)
        {
            var from = main.Counts is QuestCount.New ? log.MainFrom : 0;
            yield return new CurrentQuest(main.Name, QuestProgress.Of(turn, player, main.Key) - from, main.Target, main.Rewards);
        }

        foreach (var place in log.Places)
        {
            if (tables.Side.TryGetValue(place.Quest, out var side))
            {
                var reached = QuestProgress.Of(turn, player, side.Key) - place.From;
                yield return new CurrentQuest(NameOf(side, place.Target), reached, place.Target, side.Rewards, place);
            }
        }
    }

    public Json Describe(Turn turn) => new()
    {
        ["quest_id"] = Name,
        ["quest"] = Name,
        ["progress"] = Math.Clamp(Reached, 0, Target),
        ["target"] = Target,
        ["completed"] = Value.Boolean(IsDone),
        ["rewards"] = [.. Rewards.Select(reward => turn.Describe(reward.Item, turn.Worth(reward.Amount)))],
    };

    private static string NameOf(SideQuest quest, int target) =>
        quest.Kind is QuestKind.Once ? $"{quest.Key}"
        : $"{quest.Key}_{(QuestProgress.IsCrimeLevel(quest.Key) ? target / LevelsOfAStep : target)}";
}
