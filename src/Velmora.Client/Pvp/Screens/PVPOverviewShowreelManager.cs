namespace Velmora.Managers;

/// <summary>
/// The five leagues in a ring, the player's in the middle. A swipe turns it; after a fight that has led to another league it turns
/// there by itself.
/// </summary>
public sealed class PVPOverviewShowreelManager : Node, IHorizontalSwipeable
{
    private const int PLACES = 5;
    private const int MIDDLE = 2;
    private const int TROPHIES_OF_A_LEAGUE = 600;
    private const double DISTANCE = 330;
    private const double SIDE_SCALE = 0.72;

    private readonly PVPOverviewShowreelItemView[] leagueItems;
    private readonly int[] currentItemsIndex = new int[PLACES];
    private readonly RoutineHandle leagueRoutine = new();

    private E_LeagueType e_currentLeague;

    public PVPOverviewShowreelManager()
    {
        leagueItems = [.. Enumerable.Range(0, PLACES).Select(_ => new PVPOverviewShowreelItemView())];
        Children = [new ShowreelHorizontalSwipe { target = this, Children = leagueItems }];
    }

    /// <summary>Belongs to the player's league and shows only with it.</summary>
    public required Node centralDataCanvasGroup { get; init; }

    private PVPOverviewShowreelItemView Middle => leagueItems[Array.IndexOf(currentItemsIndex, MIDDLE)];

    /// <summary>From how many on it holds.</summary>
    public static int FirstTrophiesOf(E_LeagueType p_league) => ((int)p_league - 1) * TROPHIES_OF_A_LEAGUE;

    /// <summary>Puts a league into the middle, the higher ones to its right.</summary>
    public void SetInitialState(E_LeagueType p_leagueType)
    {
        leagueRoutine.Stop();
        e_currentLeague = p_leagueType;
        centralDataCanvasGroup.Opacity = 1;
        foreach (var (i, item) in leagueItems.Index())
        {
            currentItemsIndex[i] = i;
            var league = (E_LeagueType)(((int)p_leagueType + i - MIDDLE - 1 + PLACES) % PLACES + 1);
            item.SetItemData(league, FirstTrophiesOf(league));
            (item.X, item.Y, item.Opacity) = (PositionOf(i), 0, i == MIDDLE ? 1 : 0.5);
            (item.Scale, item.Order) = (ScaleAt(i), -Math.Abs(i - MIDDLE));
            item.TrophyRow.Scale = item.NameLabel.Scale = 1;
        }
    }

    public void SlideShowreel(int p_direction)
    {
        if (!leagueRoutine.IsRunning)
        {
            ScrollElements(p_direction);
        }
    }

    public void TriggerPromoteAnimation(E_LeagueType p_league) => Run(C_PromoteAnimation(p_league), leagueRoutine, IfRunning.Replace);

    public void TriggerRelegateAnimation(E_LeagueType p_league) => Run(C_RelegateAnimation(p_league), leagueRoutine, IfRunning.Replace);

    private static double PositionOf(int p_place) => (p_place - MIDDLE) * DISTANCE;

    private static double ScaleAt(int p_place) => p_place == MIDDLE ? 1 : SIDE_SCALE;

    /// <param name="p_direction">1 brings the next higher league into the middle, 0 the next lower one.</param>
    private void ScrollElements(int p_direction)
    {
        const double SECONDS = 0.35;
        var step = p_direction == 1 ? -1 : 1;
        foreach (var (i, item) in leagueItems.Index())
        {
            var place = currentItemsIndex[i] + step;
            currentItemsIndex[i] = (place + PLACES) % PLACES;
            if (place == currentItemsIndex[i])
            {
                item.MoveXTo(PositionOf(place), SECONDS, Ease.InOutSine);
            }
            else
            {
                item.X = PositionOf(currentItemsIndex[i]);
            }

            item.Order = -Math.Abs(currentItemsIndex[i] - MIDDLE);
            item.ScaleTo(ScaleAt(currentItemsIndex[i]), SECONDS, Ease.InOutSine);
            item.FadeTo(currentItemsIndex[i] == MIDDLE ? 1 : 0.5, SECONDS);
        }

        centralDataCanvasGroup.FadeTo(Middle.leagueType == e_currentLeague ? 1 : 0, 0.3);
    }

    private async Routine C_PromoteAnimation(E_LeagueType p_league)
    {
        centralDataCanvasGroup.FadeTo(0, 0.5);
        Middle.MoveYTo(35, 1, Ease.ThereAndBack);
        await Wait.Seconds(1.1);
        await C_ScrollTo(p_league, p_direction: 1);
        await Wait.Seconds(0.2);
        centralDataCanvasGroup.FadeTo(1, 0.5);
        Middle.ScaleTo(1.3, 1.5, Ease.ThereAndBack);
        Middle.TrophyRow.ScaleTo(1.5, 0.8, Ease.ThereAndBack).Delayed(1.2);
        Middle.NameLabel.ScaleTo(1.5, 0.8, Ease.ThereAndBack).Delayed(1.5);
    }

    private async Routine C_RelegateAnimation(E_LeagueType p_league)
    {
        centralDataCanvasGroup.FadeTo(0, 0.5);
        Middle.Punch(0.15, 1);
        await Wait.Seconds(1.2);
        await C_ScrollTo(p_league, p_direction: 0);
        await Wait.Seconds(0.1);
        centralDataCanvasGroup.FadeTo(1, 0.5);
        Middle.ScaleTo(0.9, 1.3, Ease.ThereAndBack);
    }

    private async Routine C_ScrollTo(E_LeagueType p_league, int p_direction)
    {
        while (Middle.leagueType != p_league)
        {
            ScrollElements(p_direction);
            await Wait.Seconds(0.4);
        }

        e_currentLeague = p_league;
    }
}
