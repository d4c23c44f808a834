namespace Velmora.Managers;

/// <summary>The best of the country or of the world, by power or by trophies. What was chosen last is remembered.</summary>
public sealed class LeagueTopPlayersTabManager : Node
{
    private const string SORT_BY = "LeagueTopPlayersSortBy";
    private const string SELECTED_TAB = "LeagueTopPlayersSelectedTab";

    private readonly TabBar scopeTabs, sortTabs;
    private readonly Label flagIcon;
    private readonly PinnedList<LeaguePlayerItem, TopPlayersCellView> leagueScroller;

    public LeagueTopPlayersTabManager() => Children =
    [
        flagIcon = new Label("", Letters.Name with { Size = 56 }) { Left = 14, Top = 6, Width = 84, Shrinks = true },
        scopeTabs = new TabBar("rankings_national", "rankings_global")
        {
            Left = 110, Right = TopPlayersCellView.VALUES_WIDTH + 60, Top = 0, Changed = scope => Remember(() => Kept.Set(SELECTED_TAB, scope)),
        },
        sortTabs = new TabBar("corvane_power_uppercase", "trophies_upper")
        {
            Right = 12,
            Width = TopPlayersCellView.VALUES_WIDTH,
            Top = 0,
            Changed = order => Remember(() => Kept.Set(SORT_BY, $"{(E_SortPlayersParameter)(order + 1)}")),
        },
        leagueScroller = new PinnedList<LeaguePlayerItem, TopPlayersCellView> { Top = 92 },
    ];

    private enum E_SortPlayersParameter { none, corvanePower, trophies }

    private static KeptValues Kept => Game.Device.Preferences;

    public void Display()
    {
        var (isGlobal, isByTrophies) = (Kept.Get(SELECTED_TAB, 0) == 1, Kept.Get(SORT_BY) == nameof(E_SortPlayersParameter.trophies));
        (scopeTabs.Chosen, sortTabs.Chosen) = (isGlobal ? 1 : 0, isByTrophies ? 1 : 0);
        var rankings = SharedData.weeklyLeague.leagueRankingsResponse;
        flagIcon.Text = CountryFlag.Of(rankings.country) is { Length: > 0 } flag ? flag : rankings.country;
        var players = (isGlobal, isByTrophies) switch
        {
            (false, false) => rankings.rankings_power_national,
            (false, true) => rankings.rankings_trophies_national,
            (true, false) => rankings.rankings_power_global,
            (true, true) => rankings.rankings_trophies_global,
        };

        // Whoever isn't among the first comes last, without them in between.
        var isListed = players is not [.., { IsOwn: true } own] || own.pos == players.Count;
        leagueScroller.SetData(isListed ? players : players[..^1], players.Find(player => player.IsOwn));
    }

    private void Remember(Action p_keep)
    {
        p_keep();
        Display();
    }
}
