namespace Velmora.Managers;

/// <summary>What powerful friends are worth, step by step.</summary>
public sealed class FriendsInviteScroller() : CellList<FriendReward, FriendInviteRewardCellView>(size: 158)
{
    protected override IReadOnlyList<FriendReward> Items => SharedData.friends.FriendRewards;
}
