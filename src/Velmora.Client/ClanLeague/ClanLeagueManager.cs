namespace Velmora.Managers;

/// <summary>The league on the own clan's screen: who plays, how the player stands, and the goals of each day.</summary>
public sealed partial class ClanLeagueManager : Node
{
    private const int DAYS = 4;
    private const double SLIDE_SECONDS = 0.2;

    private readonly Node leagueActiveContentObject, leagueInCoolDownContentObject, ownRow;
    private readonly Label leagueDescriptionLabel, cooldownTimeLabel, endsInLabel;
    private readonly PointsLabel playerPointsLabel;
    private readonly TimePlate timeleftLabel;
    private readonly PlaceMark ownPlace;
    private readonly IReadOnlyList<ClanLeagueParticipatingClan> participatingObjectsList;
    private readonly IReadOnlyList<ClanLeagueGoalDayButton> goalButtonsList;
    private readonly ClanLeagueGoalsScroller[] goalsScrollersList;

    private ClanLeagueDayGoal? currentDay;
    private double dayInSight;
    private Motion? sliding;

    /// <summary>When it was opened. Whoever looks at one that is over stays there.</summary>
    private bool wasDayRunning;

    /// <summary>How many there were when the goals were shown.</summary>
    private int daysBegun;

    /// <summary>The league or the pause is over: what shows here is no longer so.</summary>
    public required Action Finished { get; init; }

    private static ClansLeagueSO League => SharedData.clansLeagueData;

    private static int DaysBegun => League.clanLeagueDayGoalList.Count(day => day.HasStarted);

    private static bool IsPause => League.cooldownTime.AccurateTimeLeft > 0;

    public void InitClanLeague()
    {
        (leagueInCoolDownContentObject.IsActive, leagueActiveContentObject.IsActive) = (IsPause, !IsPause);
        leagueDescriptionLabel.Text = LocalizationManager.GetMarkedValue("clan_league_description");
        foreach (var (place, slot) in participatingObjectsList.Index())
        {
            slot.SetData(League.clansInLeagueList.ElementAtOrDefault(place));
        }

        UpdatePlayerData();
        InitGoals();
        UpdateTimers();
    }

    /// <summary>Next time it opens on the day that runs.</summary>
    public void Leave() => currentDay = null;

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, UpdateTimers);

    private void UpdatePlayerData()
    {
        var own = League.membersRankingList.FirstOrDefault(member => member.username == SharedData.username);
        ownRow.IsActive = own is not null;
        if (own is not null)
        {
            ownPlace.Place = own.rankPosition;
            playerPointsLabel.Points = own.points;
        }
    }

    /// <summary>Opens on the day that runs. The first two together are one beside the others.</summary>
    private void InitGoals()
    {
        daysBegun = DaysBegun;
        var days = League.clanLeagueDayGoalList;
        foreach (var (i, button) in goalButtonsList.Index())
        {
            button.IsActive = i < days.Count;
            if (button.IsActive)
            {
                button.SetData(days[i]);
            }
        }

        var day = days.FirstOrDefault(day => day.dayType == currentDay?.dayType && day.IsRunning == wasDayRunning)
            ?? days.FirstOrDefault(day => day.dayType is not E_ClanLeagueDayType.day_1_2 && day.timeLeftDateTimeTimer.AccurateTimeLeft > 0)
            ?? days.FirstOrDefault();
        if (day is not null)
        {
            ChangeGoalListTab(day, p_reset: day.dayType != currentDay?.dayType);
        }
    }

    private void ChangeGoalListTab(ClanLeagueDayGoal p_day, bool p_reset)
    {
        var days = League.clanLeagueDayGoalList.Take(DAYS).ToList();
        var chosen = days.IndexOf(p_day);
        if (currentDay is null)
        {
            PlaceGoals(chosen);
        }

        (currentDay, wasDayRunning) = (p_day, p_day.IsRunning);
        foreach (var (i, day) in days.Index())
        {
            goalButtonsList[i].ActivateTabAppearance(i == chosen);
            goalsScrollersList[i].UpdateData(day, p_reset);
        }

        sliding?.Stop();
        sliding = Animate(dayInSight, chosen, SLIDE_SECONDS, PlaceGoals);
        UpdateTimers();
    }

    /// <summary>The days lie side by side.</summary>
    /// <param name="p_day">The one in sight; on the way from one to the next, both are.</param>
    private void PlaceGoals(double p_day)
    {
        dayInSight = p_day;
        foreach (var (i, scroller) in goalsScrollersList.Index())
        {
            scroller.IsActive = Math.Abs(i - p_day) < 1;
            scroller.X = (i - p_day) * scroller.Parent!.Width;
        }
    }

    private void UpdateTimers()
    {
        var left = IsPause ? League.cooldownTime.AccurateTimeLeft : League.leagueTimeLeft.AccurateTimeLeft;
        if (left < 1)
        {
            Finished();
            return;
        }

        cooldownTimeLabel.Text = timeleftLabel.Text = Notation.ShortDate(left);
        if (DaysBegun > daysBegun)
        {
            // The next one opens before the player's eyes.
            InitGoals();
        }

        if (currentDay is { } day)
        {
            var dayLeft = day.timeLeftDateTimeTimer.AccurateTimeLeft;
            endsInLabel.Text = dayLeft > 0
                ? LocalizationManager.GetKeyValue("ends_in", ("{time_value}", Notation.ShortDate(dayLeft)))
                : LocalizationManager.GetKeyValue("finished_upper");
        }
    }

    private void ViewRankingButton() => ClanLeagueRankingsScreenManager.Open(p_tab: 0);

    private void OpenLeagueMemberRank() => ClanLeagueRankingsScreenManager.Open(p_tab: 1);
}
