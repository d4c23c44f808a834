namespace Velmora.Managers;

/// <summary>The places of a hospital or a repair shop, the one that is worked on first.</summary>
public sealed class RepairQueueScroller : CellList
{
    private const double CELL_WIDTH = 222;
    private const double LINE_HEIGHT_IF_WIDE = 548;
    private const double ENLARGEMENT_IF_WIDE = 1.7;

    private RepairRooms? rooms;

    public RepairQueueScroller() => IsHorizontal = true;

    /// <summary>Whether there is room for large places in several lines.</summary>
    public bool IsWide
    {
        set
        {
            if (value == IsHorizontal)
            {
                (IsHorizontal, Columns) = (!value, value ? 3 : 1);
                Reload();
            }
        }
    }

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

    protected override double GetCellViewSize(int p_row) => IsHorizontal ? CELL_WIDTH : LINE_HEIGHT_IF_WIDE;

    protected override Node GetCellView(int p_row)
    {
        var cell = GetCell<RepairQueueItemCellView>();
        cell.Enlargement = IsHorizontal ? 1 : ENLARGEMENT_IF_WIDE;
        cell.SetData(rooms!, p_row, Remove);
        return cell;
    }
}
