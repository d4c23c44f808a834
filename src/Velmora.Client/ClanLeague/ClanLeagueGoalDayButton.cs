namespace Velmora.Managers;

/// <summary>A day of the league. Tomorrow's goals aren't told today.</summary>
public sealed class ClanLeagueGoalDayButton : TweenButton
{
    private readonly Label dayLabel;
    private readonly Image lockIconObject;

    private ClanLeagueDayGoal? cachedDayGoalData;

    public ClanLeagueGoalDayButton(Action<ClanLeagueDayGoal> p_select)
    {
        (Grow, animationTargetScale) = (1, 0.96);
        Children =
        [
            new Row
            {
                Gap = 10,
                Children =
                [
                    lockIconObject = new Image(Pictures.Icon("lock")) { Width = 40 },
                    dayLabel = new Label("", Letters.SmallName) { Shrinks = true },
                ],
            },
        ];
        Tapped = () => DayButtonPressed(p_select);
    }

    public void SetData(ClanLeagueDayGoal p_day)
    {
        cachedDayGoalData = p_day;
        (Name, dayLabel.Text) = (p_day.dayTextName, p_day.dayTextName);
        lockIconObject.IsActive = !p_day.HasStarted;
    }

    public void ActivateTabAppearance(bool p_isOpen)
    {
        Look = new SkinLook(new Skin.Tab(p_isOpen));
        dayLabel.Style = Letters.SmallName with { Colour = p_isOpen ? Palette.PaleGold : Skin.Glass.DimText };
    }

    private void DayButtonPressed(Action<ClanLeagueDayGoal> p_select)
    {
        if (cachedDayGoalData is { HasStarted: true } day)
        {
            p_select(day);
        }
        else if (cachedDayGoalData is { } later)
        {
            TooltipManager.Instance.ShowTooltip(
                LocalizationManager.GetMarkedValue("clan_goal_day_disable"),
                this,
                p_timerUpdateValue: later.startsInDateTimeTimer.AccurateTimeLeft);
        }
    }
}
