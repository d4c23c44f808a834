namespace Velmora.Managers;

/// <summary>
/// A ranking in which the player is always in sight: as long as the own row is scrolled out, or too far down to be listed, it
/// stays at the bottom.
/// </summary>
public sealed class PinnedList<T, TRow> : Node
    where T : class, IRanked
    where TRow : Node, ICell<T>, new()
{
    private const double ROW_HEIGHT = 156;
    private const double PINNED_HEIGHT = ROW_HEIGHT + 16;

    private readonly Scroller scroller;
    private readonly Node pinned;
    private readonly TRow ownRow;

    public PinnedList()
    {
        Children =
        [
            scroller = new Scroller(Pin),
            pinned = new Node
            {
                Left = -6,
                Right = -6,
                Bottom = 0,
                Height = PINNED_HEIGHT,
                Look = new SkinLook(new Skin.InnerPanel()),
                Children = [ownRow = new TRow { Left = 6, Right = 6, Height = ROW_HEIGHT }],
            },
        ];
        Pin(false);
    }

    /// <param name="p_entries">All, the first first.</param>
    /// <param name="p_own">What stays in sight, if it isn't simply the own one among them.</param>
    /// <param name="p_isCentred">The own row comes to the middle at once.</param>
    public void SetData(IReadOnlyList<T> p_entries, T? p_own = null, bool p_isCentred = false)
    {
        (scroller.Entries, scroller.OwnRow) = (p_entries, p_entries.ToList().FindIndex(entry => entry.IsOwn));
        var own = p_own ?? p_entries.FirstOrDefault(entry => entry.IsOwn);
        if (own is not null)
        {
            ownRow.SetData(own);
        }

        Pin(own is not null);
        scroller.Reload();
        if (p_isCentred && scroller.OwnRow >= 0)
        {
            scroller.ScrollTo(scroller.OwnRow, seconds: 0, align: 0.5);
        }
    }

    private void Pin(bool p_isPinned) => (pinned.IsActive, scroller.Bottom) = (p_isPinned, p_isPinned ? PINNED_HEIGHT : 0);

    private sealed class Scroller(Action<bool> p_pin) : CellList<T, TRow>(ROW_HEIGHT)
    {
        public IReadOnlyList<T> Entries { get; set; } = [];

        public int OwnRow { get; set; }

        protected override IReadOnlyList<T> Items => Entries;

        protected override void OnCellShown(int p_row, Node p_cell) => PinUnless(p_row, p_isShown: true);

        protected override void OnCellHidden(int p_row, Node p_cell) => PinUnless(p_row, p_isShown: false);

        private void PinUnless(int p_row, bool p_isShown)
        {
            if (p_row == OwnRow)
            {
                p_pin(!p_isShown);
            }
        }
    }
}
