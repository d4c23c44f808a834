namespace Velmora.Managers;

/// <summary>Those who wait to be healed or repaired. A tap gives them a place.</summary>
public sealed class RepairWaitRoomScroller : CellList
{
    private const double LINE_HEIGHT = 325;

    private RepairRooms? rooms;

    public RepairWaitRoomScroller() => ColumnWidth = 222;

    public required Action<RepairItemData> Chosen { get; init; }

    public void UpdateData(RepairRooms p_rooms)
    {
        rooms = p_rooms;
        Refresh();
    }

    protected override int GetNumberOfCells() => rooms?.waitRoom.Count ?? 0;

    protected override double GetCellViewSize(int p_row) => LINE_HEIGHT;

    protected override Node GetCellView(int p_row)
    {
        var (cell, item) = (GetCell<RepairItemView>(), rooms!.waitRoom[p_row]);
        cell.SetData(item);
        cell.Tapped = () => Chosen(item);
        return cell;
    }
}
