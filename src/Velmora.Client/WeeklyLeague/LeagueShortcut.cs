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
        leagueUpArrow = Add(CreateArrow(p_turn: -90, Palette.Green));
        leagueDownArrow = Add(CreateArrow(p_turn: 90, Palette.Red));
    }

    protected override string? TimerText => Place > 0 ? $"#{Place}" : null;

    private static WeeklyLeagueSO League => SharedData.weeklyLeague;

    private static KeptValues Kept => Game.Device.Preferences;

    private static int Place => League.LeagueRewardsAvailable ? League.EndOfLeaguePosition : League.position;

    /// <summary>The player has seen where he stands.</summary>
    public static void TurnOffArrows() => Kept.Set(LAST_SEEN, League.position);

    public static void OnRankingSelected()
    {
        ScreensManager.Instance.CloseAllScreens();
        if (League.LeagueRewardsAvailable)
        {
            ScreensManager.Instance.ShowScreen(E_ScreenName.LeagueReward);
        }
        else
        {
            ShowRankings();
        }
    }

    public static void ShowRankings()
    {
        League.SelectedTab = RankingsTab.League;
        ScreensManager.Instance.ShowScreen(E_ScreenName.LeagueAndRankings);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        WhileAlive(GameAPI.onLeagueRankingChanged, OnLeagueRankingChanged);
        WhileAlive(GameAPI.onLeagueRewardAvailable, ResetArrowsBehaviour);
    }

    protected override void UpdateState()
    {
        base.UpdateState();
        var seen = Kept.Get(LAST_SEEN, League.position);
        var isCompared = !League.new_league && !League.LeagueRewardsAvailable;
        leagueUpArrow.IsActive = isCompared && League.position < seen;
        leagueDownArrow.IsActive = isCompared && League.position > seen;
    }

    private static Image CreateArrow(double p_turn, SKColor p_colour) => new(Pictures.Icon("arrow"))
    {
        Width = 44, Turn = p_turn, Anchor = (1, 0), X = -8, Y = 10, Tint = Tint.Silhouette(p_colour),
    };

    private static void Light() =>
        NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.mainMenu_rankings), "");

    private static void OnLeagueRankingChanged()
    {
        if (League.LeagueRewardsAvailable || League.new_league)
        {
            Light();
        }
        else if (!Kept.Has(LAST_SEEN))
        {
            Light();
            TurnOffArrows();
        }
    }

    private static void ResetArrowsBehaviour()
    {
        Kept.Delete(LAST_SEEN);
        if (ScreensManager.Instance.CurrentScreen is LeagueAndRankingsScreenManager)
        {
            ScreensManager.Instance.CloseAllScreens();
        }

        Light();
    }
}
