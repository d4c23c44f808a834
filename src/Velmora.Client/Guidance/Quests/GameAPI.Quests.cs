
namespace Velmora.API;

/// <summary>The quests. Until the server has any, a small pretended one answers after a moment.</summary>
public sealed partial class GameAPI
{
    private const double ReplySeconds = 0.2;

    public static readonly QuestsSO questsSO = new();

    public static readonly Signal onQuestsOverviewReceived = new();
    public static readonly Signal onQuestsCollectReceived = new();

    private readonly Quests quests = SampleQuests();

    public void QuestsOverview() => After(ReplySeconds, () =>
    {
        questsSO.questsOverviewResponse = new() { main = [.. quests.main], side = [.. quests.side] };
        questsSO.OrderSideQuests();
        onQuestsOverviewReceived.Raise();
    });

    public void QuestCollect(string p_questId) => After(ReplySeconds, () =>
    {
        var quest = quests.main.Concat(quests.side).First(quest => quest.quest_id == p_questId);
        quests.main.Remove(quest);
        quests.side.Remove(quest);
        questsSO.justClaimedRewards = quest.rewards;
        foreach (var reward in quest.rewards.Where(reward => reward.item == "cash"))
        {
            SharedData.resourcesData.ModifyCashRoll(SharedData.resourcesData.Cash + reward.amount);
        }

        onQuestsCollectReceived.Raise();
    });

    private static Quests SampleQuests() => new()
    {
        main = [Quest("pvp_attack", false, ("gold", 20))],
        side =
        [
            Quest("build_fountain", false, ("cash", 500)),
            Quest("collect_cash", true, ("cash", 2_000), ("gold", 5)),
            Quest("helicopter_fly", false, ("research_points", 40)),
            Quest("research_lab", true, ("cash", 750)),
            Quest("jobs_complete", false, ("key", 1)),
            Quest("hospital", false, ("cash", 900)),
            Quest("weed_farm", false, ("weed", 300)),
        ],
    };

    private static Quest Quest(string p_key, bool p_completed, params (string Item, int Amount)[] p_rewards) => new()
    {
        quest_id = p_key,
        quest = p_key,
        target = 3,
        completed = p_completed,
        rewards = [.. p_rewards.Select(reward => new Reward { item = reward.Item, amount = reward.Amount })],
    };
}
