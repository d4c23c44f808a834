namespace Velmora.Managers;

/// <summary>The goals of a day.</summary>
public sealed class ClanLeagueGoalsScroller : CellList
{
    private const double ROW_HEIGHT = 186;

    private ClanLeagueDayGoal? data;

    public void UpdateData(ClanLeagueDayGoal p_day, bool p_resetScrollPosition)
    {
        data = p_day;
        if (p_resetScrollPosition)
        {
            Reload();
        }
        else
        {
            Refresh();
        }
    }

    protected override int GetNumberOfCells() => data?.goalList.Count ?? 0;

    protected override double GetCellViewSize(int p_row) => ROW_HEIGHT;

    protected override Node GetCellView(int p_row)
    {
        var cell = GetCell<ClanLeagueGoalCellView>();
        cell.SetData(data!.goalList[p_row], data.IsRunning);
        return cell;
    }
}
