namespace Velmora.API;

/// <summary>Quests, and rewards for staying.</summary>
public sealed partial class GameAPI
{
    public static readonly Signal onQuestsOverviewReceived = new();

    public WssRequest QuestsOverview() => AskFor("quests_overview", reply =>
    {
        var overview = new API_QuestsOverviewResponse();
        reply.Fill(overview);
        SharedData.quests.Update(overview);
        onQuestsOverviewReceived.Raise();
    });

    /// <param name="p_quest_id">Which one is done.</param>
    /// <param name="p_collected">Hears what it has brought.</param>
    public WssRequest QuestCollect(string p_quest_id, Action<IReadOnlyList<SimpleItemData>> p_collected) =>
        AskFor("quests_collect", reply => p_collected(TakeQuestRewards(reply)), ("quest_id", p_quest_id));

    /// <summary>For staying so long.</summary>
    public WssRequest QuestsCollectReward(Action<IReadOnlyList<SimpleItemData>> p_collected) =>
        AskFor("quests_claim_reward", reply => p_collected(TakeQuestRewards(reply)));

    /// <summary>Tells of what only the game knows.</summary>
    public WssRequest QuestProgress(string p_progressName) => AskFor("quest_progress", _ => { }, ("quest", p_progressName));

    private static List<SimpleItemData> TakeQuestRewards(JSONNode p_reply)
    {
        var rewards = ItemDataParser.ParseJsonList(p_reply["rewards"], p_updateLocalData: true, p_blockMainResourcesUpdate: true);
        ApplyTotals(p_reply, [.. rewards.OfType<ItemResourcesData>().Select(reward => reward.itemType)]);
        return rewards;
    }

    private static void ReadOnlineReward(JSONNode p_userData)
    {
        if (p_userData["online_reward"] is { Exists: true } told)
        {
            var reward = new OnlineReward();
            told.Fill(reward);
            SharedData.quests.UpdateOnlineReward(reward);
        }
    }
}
