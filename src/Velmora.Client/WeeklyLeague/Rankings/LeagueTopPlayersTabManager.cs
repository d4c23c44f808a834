namespace Velmora.Managers;

/// <summary>The best of the country or of the world, by power or by trophies. What was chosen last is remembered.</summary>
public sealed class LeagueTopPlayersTabManager : Node
{
    private const string SORT_BY = "LeagueTopPlayersSortBy";
    private const string SELECTED_TAB = "LeagueTopPlayersSelectedTab";

    private readonly TabBar sortTabs, scopeTabs;
    private readonly Tag flagIcon;
    private readonly PinnedList<LeaguePlayerItem, TopPlayersCellView> leagueScroller;

    public LeagueTopPlayersTabManager() => Children =
    [
        scopeTabs = new TabBar("rankings_national", "rankings_global")
        {
            Left = 110, Right = 0, Top = 0, Changed = scope => Remember(SELECTED_TAB, scope),
        },
        flagIcon = new Tag { Left = 10, Top = 14 },
        sortTabs = new TabBar("corvane_power_uppercase", "trophies_upper")
        {
            Left = 0, Right = 0, Top = 88, Changed = order => Remember(SORT_BY, order),
        },
        leagueScroller = new PinnedList<LeaguePlayerItem, TopPlayersCellView> { Top = 180 },
    ];

    private static KeptValues Kept => Game.Device.Preferences;

    public void Display()
    {
        (scopeTabs.Chosen, sortTabs.Chosen) = (Kept.Get(SELECTED_TAB, 0), Kept.Get(SORT_BY, 0));
        var rankings = SharedData.weeklyLeague.leagueRankingsResponse;
        flagIcon.Text = scopeTabs.Chosen == 0 ? rankings.country : "★";
        var players = (scopeTabs.Chosen, sortTabs.Chosen) switch
        {
            (0, 0) => rankings.rankings_power_national,
            (0, _) => rankings.rankings_trophies_national,
            (_, 0) => rankings.rankings_power_global,
            _ => rankings.rankings_trophies_global,
        };

        // Whoever isn't among the first comes last, with the place that he really has.
        var own = players.Find(player => player.IsOwn);
        var isListed = own is not null && own.pos == players.IndexOf(own) + 1;
        leagueScroller.SetData(isListed ? players : [.. players.Where(player => player != own)], own);
    }

    private void Remember(string p_key, int p_value)
    {
        Kept.Set(p_key, p_value);
        Display();
    }
}
