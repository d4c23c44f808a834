namespace Velmora.Managers;

public sealed partial class PVPOverviewScreen
{
    public PVPOverviewScreen()
        : base(E_ScreenType.BehindUI)
    {
        Node turns, tickets, info, logs;
        Column centralData;
        screenRectangle = new Panel
        {
            Left = 24,
            Right = 24,
            Children =
            [
                content = new Node
                {
                    Children =
                    [
                        new Row
                        {
                            Left = 44,
                            Right = 150,
                            Top = 76,
                            Height = 150,
                            Gap = 30,
                            Children =
                            [
                                new ProfileUIFrameViewManager(p_isSelfPlayersFrame: true, p_width: 140) { Tapped = ShowPlayerProfile },
                                playerNames = new UsernameAndClanDisplayer { Grow = 1 },
                                new Image(Pictures.Icon("trophy")) { Height = 76 },
                                trophysNumberText = new Label("", Letters.Number with { Size = 52, Colour = Palette.PaleGold }),
                            ],
                        },
                        centralData = new Column
                        {
                            Top = 244,
                            Children = [new Tag(LocalizationManager.GetKeyValue("pvp_overview_your_league"), Tone.Gold)],
                        },
                        showreelManager = new PVPOverviewShowreelManager
                        {
                            Left = 12,
                            Right = 12,
                            Top = 300,
                            Height = 500,
                            Mask = Mask.Box,
                            centralDataCanvasGroup = centralData,
                        },
                        info = new SignButton("info", Tone.Blue) { Right = 44, Top = 246 },
                        new Row
                        {
                            Left = 44,
                            Right = 44,
                            Top = 836,
                            Height = 132,
                            Gap = 24,
                            Children =
                            [
                                turns = Supply(Pictures.Icon("duel"), "pvp_overview_turns", out currentTurnsAmountText, out turnsTimerText),
                                tickets = Supply(GameLocalDatabase.GetItemSprite(E_ItemType.item_pvp_ticket), "pvp_overview_tickets", out pvpTicketamountText, out _),
                            ],
                        },
                        new Button("pvp_overview_prepare", Tone.Green)
                        {
                            Left = 44,
                            Right = 44,
                            Top = 1000,
                            Height = 150,
                            Tapped = PrepareYourTeamButton,
                        },
                        new Row
                        {
                            Left = 44,
                            Right = 44,
                            Top = 1180,
                            Gap = 24,
                            Children =
                            [
                                new Button("pvp_overview_defence", Tone.Blue) { Grow = 1, Tapped = OpenDefensiveTeam },
                                logs = Way("pvp_overview_logs", E_ScreenName.PVPLogs),
                                Way("pvp_overview_rewards", E_ScreenName.PVPViewRewardsPerLeague),
                            ],
                        },
                        new PvpBoxManager { Left = 44, Right = 44, Bottom = 50 },
                    ],
                },
                loadingDataBlocker = new Loader(),
                new TitleRibbon("shortcut_duel"),
                new CloseButton(),
            ],
        };
        pvpLogsExclamationMark = logs.Add(new Badge { Top = -12, Right = -4 });
        ((Pressable)turns).Tapped = () => Explain(turns, "pvp_turn_tooltip");
        ((Pressable)tickets).Tapped = () => Explain(tickets, "pvp_ticket_tooltip");
        ((Pressable)info).Tapped = () => Explain(info, "pvp_overview_info_tooltip_new");
    }

    private static TweenButton Supply(Look p_icon, string p_key, out Label p_amount, out Label p_addition) => new()
    {
        Name = p_key,
        Grow = 1,
        Height = 132,
        animationTargetScale = 0.97,
        Look = new SkinLook(new Skin.Row()),
        Children =
        [
            new Row
            {
                Left = 24,
                Right = 30,
                Gap = 20,
                Children =
                [
                    new Image(p_icon) { Width = 90 },
                    new LocalizeString(p_key, Letters.SmallName) { Grow = 1, Align = Align.Left, Shrinks = true },
                    new Column
                    {
                        Children =
                        [
                            p_amount = new Label("", Letters.Number with { Size = 46 }),
                            p_addition = new Label("", Letters.Hint with { Size = 28 }) { IsActive = false },
                        ],
                    },
                ],
            },
        ],
    };

    private static Button Way(string p_key, E_ScreenName p_screen) => new(p_key, Tone.Blue)
    {
        Grow = 1,
        Tapped = () => ScreensManager.Instance.ShowScreen(p_screen),
    };
}
