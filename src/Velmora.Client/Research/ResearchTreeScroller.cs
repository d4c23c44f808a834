namespace Velmora.Managers;

/// <summary>The research tree, a row after the other.</summary>
public sealed class ResearchTreeScroller : CellList
{
    private static ResearchLabSO Data => SharedData.researchLabSO;

    /// <summary>Shows where the player is, with a bit of the row before.</summary>
    public void ScrollToPlayer()
    {
        Reload();
        ScrollTo(Data.firstUnlockedResearchRow, seconds: 0, align: 0.2);
    }

    protected override int GetNumberOfCells() => Data.researchTreeData.Count;

    protected override double GetCellViewSize(int p_row) =>
        p_row == 0 ? ResearchTreeRowCellView.HEIGHT_OF_FIRST : ResearchTreeRowCellView.HEIGHT;

    protected override Node GetCellView(int p_row)
    {
        var cell = GetCell<ResearchTreeRowCellView>();
        cell.SetData(
            Data.researchTreeData[p_row],
            p_above: p_row > 0 ? Data.researchTreeData[p_row - 1].Length : 0,
            p_isFirstOfLevel: p_row % ResearchTree.ROWS_PER_LEVEL == 0);
        return cell;
    }
}
