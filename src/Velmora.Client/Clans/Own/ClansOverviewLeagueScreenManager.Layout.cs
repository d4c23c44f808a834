namespace Velmora.Managers;

public sealed partial class ClansOverviewLeagueScreenManager
{
    private const double LEAGUE_TABS_TOP = 172;
    private const double TABS_HEIGHT = 84;
    private const double SIGN_TOP = 716;
    private const double SIGN_WIDTH = 900;

    public ClansOverviewLeagueScreenManager()
        : base(E_ScreenType.BehindFull)
    {
        screenRectangle = new Node
        {
            Children =
            [
                new Backdrop(Pictures.Place("club_house")) { Top = 0 },
                hall = new Node
                {
                    Height = 830,
                    Top = 0,
                    Children =
                    [
                        emblem = new ClanEmblem(p_width: 330) { Top = 205 },
                        clanNameLabel = new TitleRibbon { Top = 590, IsPlain = true },
                        sign = new Node
                        {
                            Top = SIGN_TOP,
                            Width = SIGN_WIDTH,
                            Look = new SkinLook(new Skin.Plate(Palette.Gold)),
                            Children =
                            [
                                clanDescriptionLabel = new Label("", Letters.Sentence) { Left = 30, Right = 30, IsPlain = true },
                            ],
                        },
                    ],
                },
                clanSettingsObject = new RoundButton("gear") { Left = 34, Top = 98, Tapped = SettingsButton },
                leagueTitle = new TitleRibbon("clan_league_title") { Top = 24 },
                tabs = new TabBar("clan_tab_house", "clan_tab_league") { Left = 36, Right = 36, Changed = ChangeTabScreen },
                leagueScreenObject = new Panel
                {
                    Left = 24,
                    Right = 24,
                    Top = LEAGUE_TABS_TOP + TABS_HEIGHT,
                    Children = [clanLeagueManager = new ClanLeagueManager { Finished = () => ChangeTabScreen(0) }],
                },
                overviewScreenObject = new Panel
                {
                    Left = 24,
                    Right = 24,
                    Children =
                    [
                        facts = new ClanFacts { Left = 28, Right = 28, Top = 26 },
                        clanMembersScroller = new ClanMembersScroller { Left = 28, Right = 28, Top = 242, Bottom = 146 },
                        new Row
                        {
                            Left = 28,
                            Right = 28,
                            Bottom = 22,
                            Gap = 20,
                            Children =
                            [
                                new ClanChatPreview { Grow = 1 },
                                new Button("leave_upper", Tone.Red) { Width = 300, Tapped = ClanLeaveButton },
                            ],
                        },
                    ],
                },
                screenLoader = new Loader { Top = 1200 },
                new CloseButton { Top = 40, Right = 34 },
            ],
        };
    }
}
