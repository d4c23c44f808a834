namespace Velmora.Managers;

/// <summary>The clans with most medals, or those of a name.</summary>
public sealed class LeagueTopClansTabManager : Node
{
    private readonly InputField inputField;
    private readonly Button searchButton;
    private readonly Label noResultsLabel;
    private readonly PinnedList<RankingsClanItem, TopClansCellView> topClansScroller;

    public LeagueTopClansTabManager() => Children =
    [
        new Row
        {
            Left = 0,
            Right = 0,
            Top = 0,
            Gap = 20,
            Children =
            [
                inputField = new InputField { Grow = 1, MaxLength = 30, Submitted = () => searchButton!.Tapped?.Invoke() },
                searchButton = new Button("search_upper") { Width = 300, Asks = Search },
            ],
        },
        noResultsLabel = new Label("", Letters.Hint) { Left = 60, Right = 60, IsPlain = true },
        topClansScroller = new PinnedList<RankingsClanItem, TopClansCellView> { Top = 132 },
    ];

    private static List<RankingsClanItem> TopClans => SharedData.weeklyLeague.leagueRankingsResponse.rankings_clans;

    public void Display()
    {
        inputField.Text = SharedData.weeklyLeague.TopClansSearchTerm = "";
        Show(TopClans);
    }

    protected override void OnCreated()
    {
        inputField.Placeholder = LocalizationManager.GetKeyValue("clans_search_hint");
        WhileEnabled(GameAPI.onTopClansSearchReceived, Show);
    }

    /// <summary>Without a name all are shown again.</summary>
    private WssRequest? Search()
    {
        var term = SharedData.weeklyLeague.TopClansSearchTerm = inputField.Text.Trim();
        if (term.Length > 0)
        {
            return GameManager.API.LeagueRankingsSearch(term);
        }

        Show(TopClans);
        return null;
    }

    private void Show(IReadOnlyList<RankingsClanItem> p_clans)
    {
        topClansScroller.SetData(p_clans, TopClans.Find(clan => clan.IsOwn));
        noResultsLabel.Text = p_clans.Count > 0 ? "" : LocalizationManager.GetKeyValue(
            "search_no_results", ("{search_term}", SharedData.weeklyLeague.TopClansSearchTerm));
    }
}
