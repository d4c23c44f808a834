namespace Velmora.Managers;

/// <summary>A tab of the bag: its things or, if there are none, a word about that.</summary>
public sealed class InventoryPage : Node
{
    private readonly InventoryScroller scroller;
    private readonly Node emptyMessage;

    public InventoryPage(string p_emptyKey)
    {
        (Left, Right, Top, Bottom) = (30, 30, 176, 24);
        Children = [scroller = new InventoryScroller(), emptyMessage = new EmptyListHint(p_emptyKey, "bag")];
    }

    public void Display(IReadOnlyList<ItemData> p_items)
    {
        scroller.UpdateScrollerData(p_items);
        emptyMessage.IsActive = p_items.Count == 0;
    }
}

/// <summary>Things side by side, the rarest first and by name among equals.</summary>
public sealed class InventoryScroller : CellList<ItemData, InventoryItemCellView>
{
    private IReadOnlyList<ItemData> inventoryDataList = [];

    public InventoryScroller()
        : base(size: 464) => ColumnWidth = 370;

    /// <summary>If only amounts have changed, the list stays where it is.</summary>
    public void UpdateScrollerData(IReadOnlyList<ItemData> p_items)
    {
        var before = inventoryDataList.Select(item => item.itemType).ToList();
        inventoryDataList =
        [
            .. p_items.Where(item => item.itemRarity is >= 1 and <= 5)
                .OrderByDescending(item => item.itemRarity)
                .ThenBy(item => LocalizationManager.SortingKey(item.ItemName), StringComparer.Ordinal),
        ];
        if (before.SequenceEqual(inventoryDataList.Select(item => item.itemType)))
        {
            Refresh();
        }
        else
        {
            Reload();
        }
    }

    protected override IReadOnlyList<ItemData> Items => inventoryDataList;
}
