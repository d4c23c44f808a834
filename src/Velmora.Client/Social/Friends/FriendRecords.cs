namespace Velmora.Data;

/// <summary>Somebody on whom the player can count.</summary>
public sealed class RecruitedFriend
{
    public string username = "";
    public string clan_name = "";
    public int avatar;
    public int background;
    public int corvane_power;

    /// <summary>The kind of building in which he works for the player; empty if he is free.</summary>
    public string assigned = "";
    public int position;

    /// <summary>Not one of the residents.</summary>
    public bool real_friend;
    public bool avatar_frame;

    /// <summary>Free, and strong enough to be taken seriously by librarians.</summary>
    public bool CanBeAssigned => assigned.Length == 0 && corvane_power >= Workplaces.LEAST_CORVANE_POWER;
}

/// <summary>How many friends there are, how many of them are powerful, and how many work for the player.</summary>
public sealed class FriendStatus
{
    public int recruited;
    public int powered;
    public int assigned;
}

/// <summary>What so many powerful friends are worth.</summary>
public sealed class FriendReward
{
    public int friends;
    public List<FriendRewardItem> reward = [];
    public bool claimed;
}

public sealed class FriendRewardItem
{
    public string item = "";
    public int amount;
    public int rarity;

    public E_ItemType ItemType => WireWords.Read<E_ItemType>($"item_{item}");
}

/// <summary>What a message from friends brings: gold for a new one, or what they are worth once they are powerful.</summary>
public enum E_FriendReward { gold, power }
