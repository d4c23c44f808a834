namespace Velmora.Managers;

/// <summary>How rare the weapons in the victory chest are, league by league.</summary>
public sealed class PVP_ViewRewardsPerLeague : BaseScreenManager
{
    private readonly PVP_LeagueRewardCellView[] rows = [.. Enum.GetValues<E_LeagueType>().Skip(1).Select(league => new PVP_LeagueRewardCellView(league))];

    public PVP_ViewRewardsPerLeague()
        : base(E_ScreenType.BehindUI) => screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                new LocalizeString("pvp_rewards_explanation", Letters.Sentence) { Top = 84, Width = 900 },
                new Column { Left = 30, Right = 30, Top = 150, Gap = 12, Children = rows },
                new TitleRibbon("pvp_overview_rewards"),
                new CloseButton(),
            ],
        };

    protected override void OnShown()
    {
        var (rewards, own) = (SharedData.pvpInfo.pvpOverviewResponse.rewards, SharedData.pvpInfo.League);
        foreach (var (row, chances) in rows.Zip([rewards.bronze, rewards.silver, rewards.gold, rewards.platinum, rewards.diamond]))
        {
            row.SetData(chances, row.league == own);
        }
    }
}
