namespace Velmora.Data;

/// <summary>The player's friends, and what they bring.</summary>
public sealed class FriendsSO
{
    /// <summary>Whoever is new and brings it along becomes the player's friend.</summary>
    public string FriendCode { get; set; } = "";

    public List<RecruitedFriend> RecruitedFriends { get; private set; } = [];

    public FriendStatus FriendStatus { get; private set; } = new();

    public List<FriendReward> FriendRewards { get; private set; } = [];

    /// <summary>All that friends have brought so far.</summary>
    public int FriendRewardGold { get; private set; }

    /// <summary>Those who work in the library, friends or not.</summary>
    public List<RecruitedFriend> FriendsBuilding { get; private set; } = [];

    /// <summary>What somebody from town wants for working there, in gold.</summary>
    public int HireCost { get; private set; }

    /// <summary>The one whom the player is about to send there.</summary>
    public string usernameToAssign { get; set; } = "";

    public void UpdateFriendBuilding(JSONNode p_reply) =>
        (FriendsBuilding, HireCost) = ([.. p_reply["friends"].Select(Read<RecruitedFriend>)], p_reply["hire_cost"]);

    /// <summary>Whoever can be sent to work comes first, then those who are too weak, then those who work already.</summary>
    public IReadOnlyList<RecruitedFriend> OrderFriendsForAssignGangsterScreen() =>
    [
        .. RecruitedFriends.OrderByDescending(friend => friend.CanBeAssigned).ThenBy(friend => friend.assigned.Length > 0)
            .ThenBy(friend => LocalizationManager.SortingKey(friend.username), StringComparer.Ordinal),
    ];

    public void UpdateCommunicationFriendsInfo(JSONNode p_reply)
    {
        FriendStatus = new FriendStatus();
        p_reply["friend_stats"].Fill(FriendStatus);
        FriendRewards = [.. p_reply["friend_rewards"].Select(Read<FriendReward>)];
        FriendRewardGold = p_reply["friend_reward_gold"];
    }

    public void UpdateRecruitedFriends(JSONNode p_friends) => RecruitedFriends = [.. p_friends.Select(Read<RecruitedFriend>)];

    private static T Read<T>(JSONNode p_record)
        where T : new()
    {
        var record = new T();
        p_record.Fill(record);
        return record;
    }
}
