namespace Velmora.Managers;

/// <summary>The recipes.</summary>
public sealed class BenchScroller(Func<BenchData> p_bench) : CellList
{
    private const double CELL_HEIGHT = 300;

    private List<BenchRecipe> Data => p_bench().recipes;

    public void ShowProgress()
    {
        foreach (var (_, cell) in Cells)
        {
            (cell as BenchUnlockedCellView)?.ShowProgress();
        }
    }

    protected override int GetNumberOfCells() => Data.Count;

    protected override double GetCellViewSize(int p_row) => CELL_HEIGHT;

    protected override Node GetCellView(int p_row)
    {
        if (!Data[p_row].IsUnlocked)
        {
            var locked = GetCell<BenchLockedCellView>();
            locked.SetData(Data[p_row]);
            return locked;
        }

        var cell = GetCell<BenchUnlockedCellView>();
        cell.SetData(p_bench(), Data[p_row]);
        return cell;
    }
}
