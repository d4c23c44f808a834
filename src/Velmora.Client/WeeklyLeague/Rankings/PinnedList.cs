namespace Velmora.Managers;

/// <summary>A row of a ranking. It says what it shows of an entry.</summary>
public abstract class RankingRow<T> : Node
{
    public abstract void SetData(T p_entry);
}

/// <summary>
/// A ranking in which the player is always in sight: as long as the own row is scrolled out, or too far down to be listed, it
/// stays at the bottom.
/// </summary>
public sealed class PinnedList<T, TRow> : Node
    where TRow : RankingRow<T>, new()
{
    private const double ROW_HEIGHT = 156;

    private readonly Scroller scroller;
    private readonly Node pinned;
    private readonly TRow ownRow;

    public PinnedList()
    {
        Children =
        [
            scroller = new Scroller(ShowOwnRow),
            pinned = new Node
            {
                Left = -6,
                Right = -6,
                Bottom = 0,
                Height = ROW_HEIGHT + 16,
                Look = new SkinLook(new Skin.InnerPanel()),
                Children = [ownRow = new TRow { Left = 6, Right = 6, Height = ROW_HEIGHT }],
            },
        ];
        pinned.IsActive = false;
    }

    /// <param name="p_entries">All, the first first.</param>
    /// <param name="p_own">The player's own, if there is one. It needn't be among them.</param>
    public void SetData(IReadOnlyList<T> p_entries, T? p_own)
    {
        scroller.Entries = p_entries;
        scroller.OwnPlace = p_own is null ? -1 : p_entries.ToList().IndexOf(p_own);
        scroller.HasFooter = p_own is not null;
        pinned.IsActive = p_own is not null;
        if (p_own is not null)
        {
            ownRow.SetData(p_own);
        }

        scroller.Reload();
        if (scroller.OwnPlace >= 0)
        {
            scroller.ScrollTo(scroller.OwnPlace, seconds: 0, align: 0.5);
        }
    }

    private void ShowOwnRow(bool p_isScrolledOut) => pinned.IsActive = p_isScrolledOut;

    private sealed class Scroller(Action<bool> p_ownRowMoved) : CellList
    {
        public IReadOnlyList<T> Entries { get; set; } = [];

        public int OwnPlace { get; set; }

        /// <summary>Room at the end, so that the own row covers no other.</summary>
        public bool HasFooter { get; set; }

        protected override int GetNumberOfCells() => Entries.Count + (HasFooter ? 1 : 0);

        protected override double GetCellViewSize(int row) => ROW_HEIGHT;

        protected override Node GetCellView(int row)
        {
            if (row == Entries.Count)
            {
                return GetCell<Footer>();
            }

            var cell = GetCell<TRow>();
            cell.SetData(Entries[row]);
            return cell;
        }

        protected override void OnCellShown(int row, Node cell) => Tell(row, isOut: false);

        protected override void OnCellHidden(int row, Node cell) => Tell(row, isOut: true);

        private void Tell(int row, bool isOut)
        {
            if (row == OwnPlace)
            {
                p_ownRowMoved(isOut);
            }
        }
    }

    private sealed class Footer : Node;
}
