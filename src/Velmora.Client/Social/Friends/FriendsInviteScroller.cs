namespace Velmora.Managers;

/// <summary>What powerful friends are worth, step by step.</summary>
public sealed class FriendsInviteScroller : CellList
{
    private static List<FriendReward> Rewards => SharedData.friends.FriendRewards;

    protected override int GetNumberOfCells() => Rewards.Count;

    protected override double GetCellViewSize(int row) => 158;

    protected override Node GetCellView(int row)
    {
        var cell = GetCell<FriendInviteRewardCellView>();
        cell.SetData(Rewards[row]);
        return cell;
    }
}
