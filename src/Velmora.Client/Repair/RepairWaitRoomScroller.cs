namespace Velmora.Managers;

/// <summary>Those who wait to be healed or repaired. A tap gives them a place.</summary>
public sealed class RepairWaitRoomScroller : CellList
{
    private const double LINE_HEIGHT = 325;
    private const double LINE_HEIGHT_IF_WIDE = 418;
    private const double ENLARGEMENT_IF_WIDE = 1.35;

    private RepairRooms? rooms;
    private bool isWide;

    public RepairWaitRoomScroller() => Columns = 5;

    /// <summary>Whether there is room for larger cards.</summary>
    public bool IsWide
    {
        set
        {
            if (value != isWide)
            {
                (isWide, Columns) = (value, value ? 4 : 5);
                Reload();
            }
        }
    }

    public required Action<RepairItemData> Chosen { get; init; }

    public void UpdateData(RepairRooms p_rooms)
    {
        rooms = p_rooms;
        Refresh();
    }

    protected override int GetNumberOfCells() => rooms?.waitRoom.Count ?? 0;

    protected override double GetCellViewSize(int p_row) => isWide ? LINE_HEIGHT_IF_WIDE : LINE_HEIGHT;

    protected override Node GetCellView(int p_row)
    {
        var (cell, item) = (GetCell<RepairItemView>(), rooms!.waitRoom[p_row]);
        cell.Enlargement = isWide ? ENLARGEMENT_IF_WIDE : 1;
        cell.SetData(item);
        cell.Tapped = () => Chosen(item);
        return cell;
    }
}
