namespace Velmora.Server.Social;

public sealed class SocialTables
{
    internal SocialTables(TableFolder tables)
    {
        Friends = tables.ReadNumbers<FriendRule>("friends", "rule", "value");
        FriendRewards = tables.Read("friend_rewards", FriendReward.Read, reward => reward.Friends);
        Inbox = tables.Read("inbox", InboxRule.Read, rule => rule.Type);
        News = tables.Read("news", Article.Read, article => article.Name);
    }

    public IReadOnlyDictionary<FriendRule, int> Friends { get; }

    /// <summary>By how many friends have to be powerful.</summary>
    public IReadOnlyDictionary<int, FriendReward> FriendRewards { get; }
    public IReadOnlyDictionary<E_InboxMessageType, InboxRule> Inbox { get; }
    public IReadOnlyDictionary<string, Article> News { get; }
}
