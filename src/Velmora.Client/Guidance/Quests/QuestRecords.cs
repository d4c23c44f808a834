namespace Velmora.API.Quests;

/// <summary>What there is to do, and to get for staying.</summary>
public sealed class API_QuestsOverviewResponse
{
    public Quests quests = new();
    public OnlineReward online_reward = new();

    /// <summary>Seconds until there is a reward for staying again; below 0 there is one.</summary>
    public int next_reward_in = -1;

    /// <summary>Whether the player gets a reward without an ad that comes with one.</summary>
    public bool skip_ad;
}

public sealed class Quests
{
    /// <summary>Only the first is shown.</summary>
    public List<Quest> main = [];
    public List<Quest> side = [];
}

public sealed class Quest
{
    public string quest_id = "";

    /// <summary>Its key, and the number of its step if there are several.</summary>
    public string quest = "";
    public int progress;
    public int target;
    public bool completed;
    public List<QuestReward> rewards = [];

    public QuestTitleDesc Info => LocalizationManager.GetQuestTitleAndDesc(quest, progress, target);
}

public sealed class QuestReward
{
    public string item = "";
    public int amount;

    public E_ItemType ItemType => WireWords.Read<E_ItemType>($"item_{item}");
}

public sealed class OnlineReward
{
    /// <summary>After so many of play it is there. Without any it comes with an ad.</summary>
    public int minutes;
    public int rarity;

    /// <summary>In seconds, as the target.</summary>
    public int progress;
    public int target;
}
