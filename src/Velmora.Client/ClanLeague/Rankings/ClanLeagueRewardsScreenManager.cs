namespace Velmora.Managers;

/// <summary>What each place is worth in each division.</summary>
public sealed class ClanLeagueRewardsScreenManager : BaseScreenManager
{
    private const double JUMP_SECONDS = 0.5;

    private readonly ClanLeagueRewardsScroller scroller;

    public ClanLeagueRewardsScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                new TitleRibbon("clan_rewards_title"),
                scroller = new ClanLeagueRewardsScroller { Left = 30, Right = 30, Top = 116, Bottom = 24 },
                new CloseButton(),
            ],
        };
    }

    protected override void OnShown()
    {
        scroller.Reload();
        After(JUMP_SECONDS, JumpToLeagueDivision);
    }

    /// <summary>To the own one.</summary>
    private void JumpToLeagueDivision()
    {
        var league = SharedData.clansLeagueData;
        var row = league.leagueRewardsPerLeagueList.ToList().FindIndex(division => division.leagueType == league.currentClanLeagueDivision);
        if (isScreenOpen && row >= 0)
        {
            scroller.ScrollTo(row, JUMP_SECONDS, Ease.OutQuad);
        }
    }
}

public sealed class ClanLeagueRewardsScroller() : CellList<ClanLeagueRewardsPerLeagueData, ClanLeagueRewardsCellView>(size: 895)
{
    protected override IReadOnlyList<ClanLeagueRewardsPerLeagueData> Items => SharedData.clansLeagueData.leagueRewardsPerLeagueList;
}

/// <summary>A division with what its places are worth.</summary>
public sealed class ClanLeagueRewardsCellView : Node, ICell<ClanLeagueRewardsPerLeagueData>
{
    private const int PLACES = 5;

    private readonly DivisionBadge division;
    private readonly ListRow[] rows = [.. Enumerable.Range(0, PLACES).Select(_ => new ListRow { Left = 24, Right = 24, Height = 112 })];

    private readonly ClanLeagueRewardView[] positionRewardsList =
        [.. Enumerable.Range(0, PLACES).Select(_ => new ClanLeagueRewardView { Right = 24 })];

    public ClanLeagueRewardsCellView()
    {
        foreach (var (i, row) in rows.Index())
        {
            row.Refill([new PlaceMark(p_width: 72) { Left = 30, Place = i + 1 }, positionRewardsList[i]]);
        }

        Children =
        [
            new InnerPanel { Top = 8, Bottom = 8 },
            division = new DivisionBadge(p_height: 130) { Top = 24 },
            new Column { Left = 0, Right = 0, Bottom = 26, Gap = 8, Children = rows },
        ];
    }

    public void SetData(ClanLeagueRewardsPerLeagueData p_division)
    {
        division.Division = p_division.leagueType;
        foreach (var (i, view) in positionRewardsList.Index())
        {
            rows[i].IsActive = i < p_division.leagueLevelRewardsList.Count;
            if (rows[i].IsActive)
            {
                view.SetData(p_division.leagueLevelRewardsList[i]);
            }
        }
    }
}
