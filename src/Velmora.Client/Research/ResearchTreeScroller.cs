namespace Velmora.Managers;

/// <summary>The research tree, a level of the laboratory after the other. In a wide window they stand side by side.</summary>
public sealed class ResearchTreeScroller : CellList
{
    public ResearchTreeScroller() => ColumnWidth = 1200;

    private static ResearchLabSO Data => SharedData.researchLabSO;

    /// <summary>Nothing leads to the very first row; side by side, each level has its title there.</summary>
    private double FreeAbove => Columns == 1 ? ResearchTreeRowCellView.HEIGHT - ResearchTreeRowCellView.HEIGHT_OF_FIRST : 0;

    /// <summary>Shows where the player is, with a bit of the row before. Side by side, whole levels have room.</summary>
    public void ScrollToPlayer()
    {
        Reload();
        var row = Data.firstUnlockedResearchRow;
        if (Columns > 1)
        {
            ScrollTo(row / ResearchTree.ROWS_PER_LEVEL, seconds: 0);
        }
        else
        {
            ScrollTo(row * ResearchTreeRowCellView.HEIGHT - FreeAbove, ResearchTreeRowCellView.HEIGHT, seconds: 0, ease: null, align: 0.2);
        }
    }

    protected override int GetNumberOfCells() =>
        (Data.researchTreeData.Count + ResearchTree.ROWS_PER_LEVEL - 1) / ResearchTree.ROWS_PER_LEVEL;

    protected override double GetCellViewSize(int p_level)
    {
        var rows = Math.Min(ResearchTree.ROWS_PER_LEVEL, Data.researchTreeData.Count - p_level * ResearchTree.ROWS_PER_LEVEL);
        return rows * ResearchTreeRowCellView.HEIGHT - (p_level == 0 ? FreeAbove : 0);
    }

    protected override Node GetCellView(int p_level)
    {
        var cell = GetCell<ResearchTreeLevelCellView>();
        cell.SetData(p_level, p_isBesideOthers: Columns > 1);
        return cell;
    }
}
