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
            new Button(p_colour: Tone.Gold) { Text = "Show me", Tapped = scroller.ShowOwnRow },
        ];
    }
}

internal sealed class RankingScroller : CellList
{
    private const int ROWS_OF_A_LEAGUE = 50;
    private const int OWN_ROW = 4_321;

    public void ShowOwnRow() => ScrollTo(OWN_ROW, seconds: 0.6, Ease.InOutQuad, align: 0.5);

    protected override void OnStarted() => Reload();

    protected override int GetNumberOfCells() => 10_000;

    protected override double GetCellViewSize(int p_row) => IsTitle(p_row) ? 96 : 126;

    protected override Node GetCellView(int p_row)
    {
        if (IsTitle(p_row))
        {
            var title = GetCell<LeagueTitle>();
            title.Number = p_row / ROWS_OF_A_LEAGUE + 1;
            return title;
        }

        var player = GetCell<PlayerRow>();
        player.Show(p_row - p_row / ROWS_OF_A_LEAGUE, p_isOwn: p_row == OWN_ROW);
        return player;
    }

    private static bool IsTitle(int p_row) => p_row % ROWS_OF_A_LEAGUE == 0;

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
        private static readonly string[] names = ["Vesna", "Kofi", "Amara", "Rosa", "Nico", "Ada"];

        private readonly ListRow background;
        private readonly Label place;
        private readonly Label name;
        private readonly Label trophies;

        public PlayerRow() => Children =
        [
            background = new ListRow { Top = 4, Bottom = 4 },
            new Row
            {
                Left = 36,
                Right = 36,
                Gap = 30,
                Children =
                [
                    place = new Label("", Letters.Number) { Width = 130 },
                    name = new Label("", Letters.Name) { Grow = 1, Align = Align.Left, IsPlain = true },
                    new Image(Pictures.Icon("trophy")) { Width = 60 },
                    trophies = new Label("", Letters.Number) { Width = 130 },
                ],
            },
        ];

        public void Show(int p_place, bool p_isOwn)
        {
            background.IsChosen = p_isOwn;
            place.Text = Notation.SpacedNumber(p_place);
            name.Text = p_isOwn ? "You" : names[p_place % names.Length];
            trophies.Text = Notation.SpacedNumber(30_000 - 3 * p_place);
        }
    }
}
