namespace Velmora.Managers;

/// <summary>Who has done how much for one goal.</summary>
public sealed class GoalRankingsScreenManager : BaseScreenManager
{
    private readonly ClanLeagueGoalCellView goalCellview;
    private readonly Node loaderObject;
    private readonly ClanMemberRankScroller membersScroller;

    public GoalRankingsScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                new TitleRibbon("clan_goal_ranking_title"),
                goalCellview = new ClanLeagueGoalCellView { Left = 30, Right = 30, Top = 124, Height = 186, IsTouchable = false },
                membersScroller = new ClanMemberRankScroller { Left = 30, Right = 30, Top = 326, Bottom = 24 },
                loaderObject = new Loader(),
                new CloseButton(),
            ],
        };
    }

    protected override void OnCreated() => WhileAlive(ClansLeagueSO.OnClanLeagueGoalRankingsDataSet, SetScreenData);

    protected override void OnShown()
    {
        if (SharedData.clansLeagueData.currentRequestedGoalType is { } goal)
        {
            (loaderObject.IsActive, membersScroller.IsActive) = (true, false);
            goalCellview.SetData(goal, p_isRunning: true);
            GameManager.API.ClanLeagueGoal(goal.goalType);
        }
    }

    /// <summary>The player goes on where he was.</summary>
    protected override void OnReturned() { }

    private void SetScreenData()
    {
        (loaderObject.IsActive, membersScroller.IsActive) = (false, true);
        membersScroller.UpdateData(SharedData.clansLeagueData.goalRankingsMembersList);
    }
}
