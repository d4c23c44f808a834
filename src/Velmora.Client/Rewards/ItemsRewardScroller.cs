namespace Velmora.Managers;

/// <summary>Won things, which come one after the other. The better they are, the longer one waits for them.</summary>
public sealed class ItemsRewardScroller : CellList
{
    public const double CARD_WIDTH = 262;

    private const int COLUMNS = 4;
    private const double COLUMN_WIDTH = CARD_WIDTH + 16;
    private const double LINE_HEIGHT = CARD_WIDTH * 4 / 3 + 34;
    private const int MOST_LINES = 4;

    private readonly RoutineHandle animationHandle = new();

    private IReadOnlyList<SimpleItemData> items = [];
    private int revealed;

    /// <summary>Once all have come or the player didn't want to wait.</summary>
    public required Action Finished { get; init; }

    /// <summary>So that all can be seen, unless there are very many.</summary>
    public static double HeightFor(int p_items) => LINE_HEIGHT * Math.Clamp((p_items + COLUMNS - 1) / COLUMNS, 1, MOST_LINES);

    /// <param name="p_items">In the order in which they come.</param>
    /// <param name="p_areSeen">Whether they are all there at once.</param>
    public void StartItemsViewData(IReadOnlyList<SimpleItemData> p_items, bool p_areSeen)
    {
        (items, revealed) = (p_items, p_areSeen ? p_items.Count : 0);
        (Columns, IsLastLineCentred) = (Math.Clamp(items.Count, 1, COLUMNS), true);
        Width = Columns * COLUMN_WIDTH;
        Reload();
        Run(C_AnimateScroller(), animationHandle, IfRunning.Replace);
    }

    /// <summary>The rest is there at once.</summary>
    public void EndScrollerAnimation()
    {
        if (revealed < items.Count)
        {
            revealed = items.Count;
            Refresh();
            Run(C_AnimateScroller(), animationHandle, IfRunning.Replace);
        }
    }

    protected override int GetNumberOfCells() => items.Count;

    protected override double GetCellViewSize(int p_row) => LINE_HEIGHT;

    protected override Node GetCellView(int p_row)
    {
        var cell = GetCell<RewardItemCellView>();
        cell.SetData(items[p_row], p_row < revealed);
        return cell;
    }

    private static (double Seconds, string Sound) ShowOf(int p_rarity) => p_rarity switch
    {
        5 => (1.5, "ItemDropLegendary"),
        4 => (1.35, "ItemDropEpic"),
        _ => (0.6, "ItemDropNormal"),
    };

    private async Routine C_AnimateScroller()
    {
        while (revealed < items.Count)
        {
            var (seconds, sound) = ShowOf(items[revealed].itemRarity);
            await Wait.Seconds(seconds);
            AudioManager.PlaySound(sound);
            ScrollTo(revealed, seconds: 0.2, Ease.Linear, align: 1);
            revealed++;
            (CellAt(revealed - 1) as RewardItemCellView)?.PlayCellViewAnimation();
        }

        // A tap too many, meant for what was still coming, mustn't claim anything.
        await Wait.Seconds(0.5);
        Finished();
    }
}
