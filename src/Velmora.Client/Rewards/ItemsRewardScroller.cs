namespace Velmora.Managers;

/// <summary>Won things, which come one after the other. The better they are, the longer one waits for them.</summary>
public sealed class ItemsRewardScroller : CellList
{
    public const double CARD_WIDTH = 262;

    private const int USUAL_COLUMNS = 4;
    private const double COLUMN_WIDTH = CARD_WIDTH + 16;
    private const double LINE_HEIGHT = CARD_WIDTH * 4 / 3 + 34;
    private const int MOST_LINES = 4;
    private const int LINES_IF_WIDE = 3;
    private const int COLUMNS_IF_WIDE = 8;

    private readonly RoutineHandle animationHandle = new();

    private IReadOnlyList<SimpleItemData> items = [];
    private int revealed;

    /// <summary>Once all have come or the player didn't want to wait.</summary>
    public required Action Finished { get; init; }

    /// <summary>So that all can be seen. If there are too many for that, half a line says that more lie below.</summary>
    public static double HeightFor(int p_items, int p_columns = USUAL_COLUMNS) =>
        LINE_HEIGHT * (Lines(p_items, p_columns) is var lines && lines > MOST_LINES ? MOST_LINES - 0.5 : Math.Max(1, lines));

    /// <summary>In as few lines as there is room for, and none of them much shorter than the others.</summary>
    /// <param name="p_room">From left to right.</param>
    /// <returns>How high it has to be to show all.</returns>
    public double Fit(double p_room)
    {
        var most = Math.Clamp((int)(p_room / COLUMN_WIDTH), USUAL_COLUMNS, Math.Max(COLUMNS_IF_WIDE, Lines(items.Count, LINES_IF_WIDE)));
        Columns = Math.Max(1, Lines(items.Count, Math.Max(1, Lines(items.Count, most))));
        Width = Columns * COLUMN_WIDTH;
        Refresh();
        return HeightFor(items.Count, Columns);
    }

    /// <param name="p_items">In the order in which they come.</param>
    /// <param name="p_areSeen">Whether they are all there at once.</param>
    public void StartItemsViewData(IReadOnlyList<SimpleItemData> p_items, bool p_areSeen)
    {
        (items, revealed) = (p_items, p_areSeen ? p_items.Count : 0);
        IsLastLineCentred = true;
        Fit(p_room: 0);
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

    private static int Lines(int p_items, int p_inLine) => (p_items + p_inLine - 1) / p_inLine;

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
