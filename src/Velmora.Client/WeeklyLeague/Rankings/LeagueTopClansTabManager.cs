using System.Text.RegularExpressions;

namespace Velmora.Managers;

/// <summary>The clans with most medals, or those of a name.</summary>
public sealed partial class LeagueTopClansTabManager : Node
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
                inputField = new InputField
                {
                    Grow = 1, MaxLength = 30, Changed = UpdateInputMessage, Submitted = () => searchButton!.Tapped?.Invoke(),
                },
                searchButton = new Button("search_upper") { Width = 300, Asks = Search },
            ],
        },
        noResultsLabel = new Label("", Letters.Hint) { Left = 60, Right = 60, IsPlain = true },
        topClansScroller = new PinnedList<RankingsClanItem, TopClansCellView> { Top = 132 },
    ];

    private static List<RankingsClanItem> TopClans => League.leagueRankingsResponse.rankings_clans;

    private static WeeklyLeagueSO League => SharedData.weeklyLeague;

    /// <summary>What was looked for is still there.</summary>
    public void Display()
    {
        inputField.Text = League.TopClansSearchTerm;
        Show();
    }

    protected override void OnCreated()
    {
        inputField.Placeholder = LocalizationManager.GetKeyValue("clans_search_hint");
        WhileEnabled(GameAPI.onTopClansSearchReceived, Show);
    }

    /// <summary>Without a name all are shown again.</summary>
    private void UpdateInputMessage(string p_writtenInput)
    {
        inputField.Text = NoName().Replace(p_writtenInput, "");
        if (inputField.Text.Length == 0 && League.TopClansSearchTerm.Length > 0)
        {
            League.TopClansSearchTerm = "";
            Show();
        }
    }

    private WssRequest? Search()
    {
        var term = inputField.Text.Trim();
        return term.Length > 0 ? GameManager.API.LeagueRankingsSearch(term) : null;
    }

    /// <summary>If the player's own clan is among those found, it stays in sight with the place that it really has.</summary>
    private void Show()
    {
        var clans = League.TopClansSearchTerm.Length > 0 ? League.TopClansSearchResult : TopClans;
        topClansScroller.SetData(clans, clans.Any(clan => clan.IsOwn) ? TopClans.Find(clan => clan.IsOwn) : null);
        noResultsLabel.Text = clans.Count > 0 ? "" : LocalizationManager.GetKeyValue(
            "search_no_results", ("{search_term}", League.TopClansSearchTerm));
    }

    /// <summary>Emoji and tags.</summary>
    [GeneratedRegex(RegexPatterns.EMOJI_REGEX_PATTERN + "|<.*?>")]
    private static partial Regex NoName();
}
