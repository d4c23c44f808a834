namespace Velmora.Managers;

/// <summary>The goals of a day.</summary>
public sealed class ClanLeagueGoalsScroller : CellList
{
    private const double ROW_HEIGHT = 186;

    private ClanLeagueDayGoal? _data;

    public void UpdateData(ClanLeagueDayGoal p_day, bool p_resetScrollPosition)
    {
        _data = p_day;
        if (p_resetScrollPosition)
        {
            Reload();
        }
        else
        {
            Refresh();
        }
    }

    protected override int GetNumberOfCells() => _data?.goalList.Count ?? 0;

    protected override double GetCellViewSize(int row) => ROW_HEIGHT;

    protected override Node GetCellView(int row)
    {
        var cell = GetCell<ClanLeagueGoalCellView>();
        cell.SetData(_data!.goalList[row], _data.IsRunning);
        return cell;
    }
}
