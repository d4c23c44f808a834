namespace Velmora.Managers;

public sealed partial class RepairScreenManager
{
    public RepairScreenManager()
        : base(E_ScreenType.BehindUI, p_span: 2)
    {
        screenRectangle = new Panel
        {
            Left = 12,
            Right = 12,
            Children =
            [
                screenTitleLabel = new TitleRibbon(),
                contentGroup = new Node
                {
                    Left = 30,
                    Right = 30,
                    Top = 84,
                    Bottom = 22,
                    Children =
                    [
                        ward = new Node
                        {
                            Left = 0,
                            Top = 30,
                            Look = new SkinLook(new Skin.InnerPanel()),
                            Children =
                            [
                                nowRepairingLabel = new Label("", Letters.Heading) { Left = 30, Top = 24 },
                                screenSubTitleLabel = new Label("", Letters.Sentence) { Right = 30, Top = 28 },
                                repairQueueScroller = new RepairQueueScroller
                                {
                                    Left = 14, Right = 14, Top = 84, Bottom = 204, Remove = MoveToWaitRoom,
                                },
                                emptyQueueObject = new Row
                                {
                                    Padding = (30, 16),
                                    Look = new SkinLook(new Skin.Plate(Palette.Gold)),
                                    IsTouchable = false,
                                    Children = [emptyQueueLabel = new Label("", Letters.Sentence) { MaxWidth = 760 }],
                                },
                                new Row
                                {
                                    Left = 30,
                                    Right = 30,
                                    Bottom = 138,
                                    Height = 46,
                                    Gap = 30,
                                    Children =
                                    [
                                        repairSpeedLabel = new Label("", Letters.Hint) { Grow = 1, Align = Align.Left, Shrinks = true },
                                        repairLeftLabel = new Label("", Letters.Hint) { Grow = 1, Shrinks = true },
                                        repairRemainingLabel = new Label("", Letters.Hint) { Grow = 1, Align = Align.Right, Shrinks = true },
                                    ],
                                },
                                new Row
                                {
                                    Left = 24,
                                    Right = 24,
                                    Bottom = 24,
                                    Height = 104,
                                    Gap = 24,
                                    Children =
                                    [
                                        useItemButton = new Button("repair_screen_use_pack", Tone.Violet)
                                        {
                                            Grow = 1, Tapped = () => ScreensManager.Instance.ShowScreen(E_ScreenName.RepairUseItems),
                                        },
                                        repairNowButton = new Button(p_colour: Tone.Gold) { Name = "Instant", Grow = 1, Asks = RepairNow },
                                    ],
                                },
                            ],
                        },
                        waitRoom = new Node
                        {
                            Right = 0,
                            Bottom = 0,
                            Children =
                            [
                                waitRoomTitleLabel = new Label("", Letters.Heading) { Top = 0 },
                                repairWaitRoomScroller = new RepairWaitRoomScroller { Top = 60, Chosen = MoveToQueue },
                                emptyWaitRoomObject = new Column
                                {
                                    Top = 216,
                                    Gap = 24,
                                    Children =
                                    [
                                        new Image(Pictures.Icon("shield")) { Height = 130, Opacity = 0.45 },
                                        emptyWaitRoomLabel = new Label("", Letters.Hint) { Width = 700 },
                                    ],
                                },
                            ],
                        },
                    ],
                },
                loader = new RequestLoader { Ask = () => GameManager.API.RepairOverview(Rooms), IsKnown = () => isKnown },
                screenBlocker = new Node { StopsTouches = true, IsActive = false },
                new CloseButton(),
            ],
        };
    }
}
