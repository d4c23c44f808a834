namespace Velmora.Managers;

/// <summary>
/// The way to the rankings. It shows the player's place in the week, and whether that is better or worse than when he last
/// looked. A reward for the last week comes first.
/// </summary>
public sealed class LeagueShortcut : HudShortcut
{
    private const string LAST_SEEN = "playerLeagueRankingPosition";

    private readonly Image leagueUpArrow, leagueDownArrow;

    public LeagueShortcut()
        : base("trophy", E_ScreenName.LeagueAndRankings, E_NotificationZoneType.mainMenu_rankings)
    {
        Tapped = OnRankingSelected;
        leagueUpArrow = Add(new Image(Pictures.Icon("arrow")) { Width = 44, Turn = -90, Anchor = (0, 0.8), Tint = Tint.Silhouette(Palette.Green) });
        leagueDownArrow = Add(new Image(Pictures.Icon("arrow")) { Width = 44, Turn = 90, Anchor = (0, 0.8), Tint = Tint.Silhouette(Palette.Red) });
    }

    protected override string? TimerText => Place > 0 ? $"#{Place}" : null;

    private static WeeklyLeagueSO League => SharedData.weeklyLeague;

    private static KeptValues Kept => Game.Device.Preferences;

    private static int Place => League.LeagueRewardsAvailable ? League.EndOfLeaguePosition : League.position;

    /// <summary>The player has seen where he stands.</summary>
    public static void TurnOffArrows()
    {
        Kept.Set(LAST_SEEN, League.position);
        GameAPI.onLeagueRankingChanged.Raise();
    }

    public static void OnRankingSelected()
    {
        League.SelectedTab = E_RankingsTab.League;
        ScreensManager.Instance.CloseAllScreens();
        ScreensManager.Instance.ShowScreen(League.LeagueRewardsAvailable ? E_ScreenName.LeagueReward : E_ScreenName.LeagueAndRankings);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        WhileAlive(GameAPI.onLeagueRankingChanged, OnLeagueRankingChanged);
        WhileAlive(GameAPI.onLeagueRewardAvailable, OnLeagueRewardAvailable);
        OnLeagueRankingChanged();
    }

    private static void Light() =>
        NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.mainMenu_rankings), "");

    private void OnLeagueRankingChanged()
    {
        var seen = Kept.Get(LAST_SEEN, 0);
        var isCompared = seen > 0 && !League.new_league && !League.LeagueRewardsAvailable;
        leagueUpArrow.IsActive = isCompared && League.position < seen;
        leagueDownArrow.IsActive = isCompared && League.position > seen;
        if (League.LeagueRewardsAvailable || League.new_league)
        {
            Light();
        }
    }

    private void OnLeagueRewardAvailable()
    {
        Kept.Delete(LAST_SEEN);
        if (ScreensManager.Instance.CurrentScreen is LeagueAndRankingsScreenManager)
        {
            ScreensManager.Instance.CloseAllScreens();
        }

        OnLeagueRankingChanged();
    }
}
