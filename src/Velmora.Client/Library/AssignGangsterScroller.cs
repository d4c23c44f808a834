namespace Velmora.Managers;

/// <summary>The player's friends, whoever is free and strong enough first.</summary>
public sealed class AssignGangsterScroller : CellList
{
    private IReadOnlyList<RecruitedFriend> friends = [];

    public required Action<RecruitedFriend> Chosen { get; init; }

    public void Display(IReadOnlyList<RecruitedFriend> p_friends)
    {
        friends = p_friends;
        Refresh();
    }

    protected override int GetNumberOfCells() => friends.Count;

    protected override double GetCellViewSize(int p_row) => 170;

    protected override Node GetCellView(int p_row)
    {
        var (cell, friend) = (GetCell<AssignGangsterCellViewManager>(), friends[p_row]);
        cell.SetData(friend, () => Chosen(friend));
        return cell;
    }
}
