namespace Velmora.Gallery;

/// <summary>Ten thousand players under the names of their leagues. Only the rows in sight exist.</summary>
internal sealed class Ranking : Column
{
    public Ranking()
    {
        var scroller = new RankingScroller { Left = 16, Right = 16, Top = 16, Bottom = 16 };
        Gap = 26;
        Children =
        [
            new InnerPanel { Left = 0, Right = 0, Height = 760, Children = [scroller] },
            new Button(colour: Tone.Gold) { Text = "Show me", Tapped = scroller.ShowOwnRow },
        ];
    }
}

internal sealed class RankingScroller : CellList
{
    private const int RowsOfALeague = 50;
    private const int OwnRow = 4_321;

    public void ShowOwnRow() => ScrollTo(OwnRow, seconds: 0.6, Ease.InOutQuad, align: 0.5);

    protected override void OnStarted() => Reload();

    protected override int GetNumberOfCells() => 10_000;

    protected override double GetCellViewSize(int row) => IsTitle(row) ? 96 : 126;

    protected override Node GetCellView(int row)
    {
        if (IsTitle(row))
        {
            var title = GetCell<LeagueTitle>();
            title.Number = row / RowsOfALeague + 1;
            return title;
        }

        var player = GetCell<PlayerRow>();
        player.Show(row - row / RowsOfALeague, isOwn: row == OwnRow);
        return player;
    }

    private static bool IsTitle(int row) => row % RowsOfALeague == 0;

    private sealed class LeagueTitle : Label
    {
        public LeagueTitle()
            : base("", Letters.Heading) => Left = 20;

        public int Number
        {
            set => Text = $"League {value}";
        }
    }

    private sealed class PlayerRow : Node
    {
        private static readonly string[] Names = ["Vesna", "Kofi", "Amara", "Rosa", "Nico", "Ada"];

        private readonly ListRow _background;
        private readonly Label _place;
        private readonly Label _name;
        private readonly Label _trophies;

        public PlayerRow() => Children =
        [
            _background = new ListRow { Top = 4, Bottom = 4 },
            new Row
            {
                Left = 36,
                Right = 36,
                Gap = 30,
                Children =
                [
                    _place = new Label("", Letters.Number) { Width = 130 },
                    _name = new Label("", Letters.Name) { Grow = 1, Align = Align.Left, IsPlain = true },
                    new Image(Pictures.Icon("trophy")) { Width = 60 },
                    _trophies = new Label("", Letters.Number) { Width = 130 },
                ],
            },
        ];

        public void Show(int place, bool isOwn)
        {
            _background.IsChosen = isOwn;
            _place.Text = Notation.SpacedNumber(place);
            _name.Text = isOwn ? "You" : Names[place % Names.Length];
            _trophies.Text = Notation.SpacedNumber(30_000 - 3 * place);
        }
    }
}
