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
