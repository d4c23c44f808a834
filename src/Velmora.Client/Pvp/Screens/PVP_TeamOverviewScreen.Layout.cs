namespace Velmora.Managers;

public sealed partial class PVP_TeamOverviewScreen
{
    private const int PAIRS = 5;
    private const int POCKETS = 4;

    public PVP_TeamOverviewScreen()
        : base(E_ScreenType.BehindUI)
    {
        bossWeaponPairs = [.. Enumerable.Range(0, PAIRS).Select(_ => new PVPBossWeaponPairItemManager
        {
            bossCallback = () => OpenEditor(E_PVPTeamElement.Bosses),
            weaponCallback = () => OpenEditor(E_PVPTeamElement.Weapons),
        })];
        boosterSlots = [.. Enumerable.Range(0, POCKETS).Select(_ => new PVPBoosterSlotManager
        {
            boosterCallback = () => OpenEditor(E_PVPTeamElement.Boosters),
        })];
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                flexibleContainer = new Node
                {
                    Children =
                    [
                        new Row
                        {
                            Top = 86,
                            Gap = 14,
                            Children =
                            [
                                new Image(Pictures.Icon("power")) { Height = 70 },
                                corvaneTeamPower = new Label("", Letters.Number with { Size = 60, Colour = Palette.PaleGold }),
                            ],
                        },
                        new Row { Top = 216, Gap = 14, Children = bossWeaponPairs },
                        new LocalizeString("team_overview_boosters", Letters.Heading) { Top = 740 },
                        new Row { Top = 816, Gap = 26, Children = boosterSlots },
                        new Row
                        {
                            Left = 44,
                            Right = 44,
                            Bottom = 250,
                            Gap = 24,
                            Children =
                            [
                                autoSelectButton = new Button("team_overview_auto_select", Tone.Gold) { Grow = 1, Asks = AutoSelect },
                                new Button("team_overview_edit_team", Tone.Blue)
                                {
                                    Grow = 1, Tapped = () => OpenEditor(E_PVPTeamElement.Bosses),
                                },
                            ],
                        },
                        searchOpponentButton = new Button("team_overview_search_opponent", Tone.Green)
                        {
                            Left = 44,
                            Right = 44,
                            Bottom = 60,
                            Height = 150,
                            Asks = SearchOpponent,
                        },
                        campaignAttackContainer = new CampaignAttackPanel { Left = 44, Right = 44, Bottom = 60, Height = 470 },
                    ],
                },
                loadingIcon = new Loader(),
                new TitleRibbon("team_overview_title"),
                new CloseButton(),
            ],
        };
    }
}
