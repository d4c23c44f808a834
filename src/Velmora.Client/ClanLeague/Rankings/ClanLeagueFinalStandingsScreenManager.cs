namespace Velmora.Managers;

/// <summary>How the last league ended.</summary>
public sealed class ClanLeagueFinalStandingsScreenManager : BaseScreenManager
{
    private readonly ClanEventRankList clanEventRankList;

    public ClanLeagueFinalStandingsScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1194,
            Height = 1360,
            Children =
            [
                new TitleRibbon("clan_final_standings"),
                clanEventRankList = new ClanEventRankList { Left = 30, Right = 30, Top = 124, Bottom = 30 },
                new CloseButton(),
            ],
        };
    }

    protected override void OnShown() => clanEventRankList.SetData(SharedData.clansLeagueData.clanLeagueFinalStandings);
}
