namespace Velmora.Managers;

public sealed partial class PVP_SearchOpponentScreen
{
    public PVP_SearchOpponentScreen()
        : base(E_ScreenType.BehindUI)
    {
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                playerOverview = new PVP_FighterInfoOverview { Left = 30, Top = 130, ShowProfile = () => ShowProfile("") },
                opponentInfoContainer = new Node
                {
                    Children =
                    [
                        opponentOverview = new PVP_FighterInfoOverview
                        {
                            Right = 30,
                            Top = 130,
                            ShowProfile = () => ShowProfile(Info.OpponentInfo.username),
                        },
                        new Label("VS", Letters.Title with { Size = 110, Edge = Palette.Ink, EdgeWidth = 20 }) { Top = 330 },
                        new LocalizeString("pvp_possible_loot", Letters.Heading) { Top = 810 },
                        new Row
                        {
                            Left = 30,
                            Right = 30,
                            Top = 884,
                            Gap = 12,
                            Children =
                            [
                                Loot("trophy", out lootTrophies),
                                Loot("cash", out lootCash),
                                Loot("weed", out lootWeed),
                                Loot("steel", out lootSteel),
                                Loot("concrete", out lootConcrete),
                            ],
                        },
                        new Row
                        {
                            Left = 30,
                            Right = 30,
                            Bottom = 60,
                            Height = 150,
                            Gap = 24,
                            Children =
                            [
                                skipButton = new Button("pvp_skip", Tone.Blue) { Grow = 1, Height = 150, Asks = Skip },
                                attackButton = new Button("", Tone.Red) { Name = "pvp_attack", Grow = 2, Height = 150, Tapped = Attack },
                            ],
                        },
                        new Row
                        {
                            Left = 60,
                            Bottom = 236,
                            Gap = 10,
                            Children =
                            [
                                new Image(Pictures.Icon("cash")) { Height = 44 },
                                skipPriceText = new Label("", Letters.Number),
                            ],
                        },
                    ],
                },
                new Button("team_overview_edit_team", Tone.Violet) { Top = 1100, Width = 420, Height = 100, Tapped = OpenEditTeamPopUp },
                new Row
                {
                    Right = 60,
                    Bottom = 236,
                    Gap = 16,
                    Children =
                    [
                        new Image(Pictures.Icon("duel")) { Height = 52 },
                        turnsText = new Label("", Letters.Number),
                        nextTurnTimerText = new Label("", Letters.Hint),
                        new Image(GameLocalDatabase.GetItemSprite(E_ItemType.item_pvp_ticket)) { Height = 60 },
                        pvpTicketText = new Label("", Letters.Number),
                    ],
                },
                loadingDataBlocker = new Loader(),
                new TitleRibbon("search_opponent_title"),
                new CloseButton(),
            ],
        };
    }

    private static Node Loot(string p_icon, out Label p_amount) => new Node
    {
        Grow = 1,
        Height = 150,
        Look = new SkinLook(new Skin.Slot()),
        Children =
        [
            new Image(Pictures.Icon(p_icon)) { Top = 16, Height = 72 },
            p_amount = new Label("", Letters.Number) { Left = 10, Right = 10, Bottom = 12, Shrinks = true },
        ],
    };
}
