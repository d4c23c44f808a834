namespace Velmora.Managers;

/// <summary>The recipes, one below the other.</summary>
public sealed class WorkshopScroller : CellList
{
    private const double CELL_HEIGHT = 300;

    private static List<WorkshopItemData> Data => SharedData.workshopData.workshopItemDataList;

    public void ShowProgress()
    {
        foreach (var (_, cell) in Cells)
        {
            (cell as WorkshopItemUnlockedCellView)?.ShowProgress();
        }
    }

    protected override int GetNumberOfCells() => Data.Count;

    protected override double GetCellViewSize(int row) => CELL_HEIGHT;

    protected override Node GetCellView(int row)
    {
        if (!Data[row].IsUnlocked)
        {
            var locked = GetCell<WorkshopItemLockedCellView>();
            locked.SetData(Data[row]);
            return locked;
        }

        var cell = GetCell<WorkshopItemUnlockedCellView>();
        cell.SetData(Data[row]);
        return cell;
    }
}
