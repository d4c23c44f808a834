namespace Velmora.Managers;

/// <summary>The places of a hospital or a repair shop, the one that is worked on first.</summary>
public sealed class RepairQueueScroller : CellList
{
    private const double CELL_WIDTH = 222;

    private RepairRooms? rooms;

    public RepairQueueScroller() => IsHorizontal = true;

    public required Action<RepairItemData> Remove { get; init; }

    public void UpdateData(RepairRooms p_rooms)
    {
        rooms = p_rooms;
        Refresh();
    }

    public void ShowProgress()
    {
        foreach (var (slot, cell) in Cells)
        {
            ((RepairQueueItemCellView)cell).ShowProgress(rooms!, slot);
        }
    }

    protected override int GetNumberOfCells() => rooms is null ? 0 : Math.Max(rooms.SlotsAmount, rooms.slots.Count);

    protected override double GetCellViewSize(int p_row) => CELL_WIDTH;

    protected override Node GetCellView(int p_row)
    {
        var cell = GetCell<RepairQueueItemCellView>();
        cell.SetData(rooms!, p_row, Remove);
        return cell;
    }
}
