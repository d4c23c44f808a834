namespace Velmora.Managers;

/// <summary>What can be merged, one card a piece.</summary>
public sealed class DuplicatesScroller : CellList
{
    private const double WIDTH = 244;
    private const double LINE_HEIGHT = 350;

    private IReadOnlyList<ItemCollected> duplicates = [];

    public DuplicatesScroller() => ColumnWidth = 270;

    /// <summary>The places of the chosen ones: the same boss may be there several times.</summary>
    public required IReadOnlySet<int> Chosen { get; init; }

    /// <summary>Hears the place of a card.</summary>
    public required Action<int> Picked { get; init; }

    public void Display(IReadOnlyList<ItemCollected> p_duplicates)
    {
        duplicates = p_duplicates;
        Reload();
    }

    protected override int GetNumberOfCells() => duplicates.Count;

    protected override double GetCellViewSize(int p_row) => LINE_HEIGHT;

    protected override Node GetCellView(int p_row)
    {
        var cell = GetCell<DuplicateCell>();
        cell.Show(duplicates[p_row], Chosen.Contains(p_row), () => Picked(p_row));
        return cell;
    }

    private sealed class DuplicateCell : Node
    {
        private readonly BossCard card;
        private readonly Image check;

        public DuplicateCell() => Children =
        [
            card = new BossCard(WIDTH),
            check = new Image(Pictures.Icon("check")) { Width = 110, IsTouchable = false },
        ];

        public void Show(ItemCollected p_item, bool p_isChosen, Action p_tapped)
        {
            card.Display(p_item.Face, p_item.Title, p_level: 0, p_item.rarity);
            (card.Name, card.Tapped, card.IsChosen, check.IsActive) = ($"duplicate_{p_item.Key}", p_tapped, p_isChosen, p_isChosen);
            card.Opacity = p_isChosen ? 0.6 : 1;
        }
    }
}
