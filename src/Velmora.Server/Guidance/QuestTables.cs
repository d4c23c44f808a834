namespace Velmora.Server.Guidance;

/// <summary>What the tables say about quests and the rewards for staying.</summary>
public sealed class QuestTables
{
    internal QuestTables(TableFolder tables)
    {
        Main = tables.ReadList("main_quests", MainQuest.Read);
        Side = tables.Read("side_quests", SideQuest.Read, quest => quest.Key);
        Places = tables.Read("quest_places", QuestPlaces.Read, places => places.Kind);
        OnlineRewards = tables.ReadSteps("online_rewards", OnlineReward.Read, reward => reward.Number);
    }

    public IReadOnlyList<MainQuest> Main { get; }
    public IReadOnlyDictionary<E_QuestKey, SideQuest> Side { get; }

    /// <summary>Goals and what is done once share theirs.</summary>
    public IReadOnlyDictionary<QuestKind, QuestPlaces> Places { get; }
    public IReadOnlyDictionary<int, OnlineReward> OnlineRewards { get; }
}

/// <summary>For playing on, one after the other every day.</summary>
/// <param name="Wait">Since the one before.</param>
/// <param name="Stars">Of the chest that it comes from.</param>
public sealed record OnlineReward(int Number, TimeSpan Wait, int Stars)
{
    public string Chest => $"online_{Stars}";

    internal static OnlineReward Read(Row row) => new(
        row.Number("number"), TimeSpan.FromMinutes(row.Number("minutes")), row.Number("stars", least: 1));
}
