namespace Velmora.Managers;

/// <summary>All that the player has of one kind.</summary>
public sealed class PVPEditTeamScroller : CellList
{
    private const double LINE_HEIGHT = 386;

    private int count;
    private Action<int, PVPEditTeamItemCollectionCard> fill = (_, _) => { };

    public PVPEditTeamScroller() => ColumnWidth = 288;

    /// <param name="p_count">How many there are.</param>
    /// <param name="p_fill">Shows one of them on a card.</param>
    public void Display(int p_count, Action<int, PVPEditTeamItemCollectionCard> p_fill)
    {
        (count, fill) = (p_count, p_fill);
        Reload();
    }

    protected override int GetNumberOfCells() => count;

    protected override double GetCellViewSize(int p_row) => LINE_HEIGHT;

    protected override Node GetCellView(int p_row)
    {
        var cell = GetCell<PVPEditTeamItemCollectionCard>();
        fill(p_row, cell);
        return cell;
    }
}
