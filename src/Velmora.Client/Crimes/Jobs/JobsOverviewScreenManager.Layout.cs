namespace Velmora.Managers;

public sealed partial class JobsOverviewScreenManager
{
    private const int MOST_TABS = 6;
    private const int ITEMS_IN_LINE = 3;
    private const int MOST_ITEMS = 2 * ITEMS_IN_LINE;

    public JobsOverviewScreenManager()
        : base(E_ScreenType.BehindUI)
    {
        tabList = [.. Enumerable.Range(0, MOST_TABS).Select(i => new JobsTab { Tapped = () => ShowJobScreen(i) })];
        activeJobItemList = [.. Enumerable.Range(0, MOST_ITEMS).Select(_ => new JobsItemView())];
        screenRectangle = new Panel
        {
            Left = 12,
            Right = 12,
            Children =
            [
                tabsGroupObject = new Row { Left = 30, Right = 30, Top = 112, Height = 190, Gap = 14, Children = tabList },
                activeJobObject = new Node
                {
                    Top = 336,
                    Children =
                    [
                        clientFrame = new ProfileUIFrameViewManager(p_width: 190) { Left = 44, Top = 20, IsTouchable = false },
                        new Node
                        {
                            Left = 284,
                            Right = 44,
                            Top = 10,
                            Height = 210,
                            Look = new SkinLook(new Skin.SpokenWords()),
                            Children =
                            [
                                messageLabel = new Label("", Letters.Message with { Size = 42 }) { Left = 40, Right = 40, Top = 24, Height = 120 },
                                availableSinceLabel = new Label("", Letters.Hint with { Size = 30 }) { Right = 32, Bottom = 16 },
                            ],
                        },
                        new Column
                        {
                            Y = -20,
                            Gap = 20,
                            Children =
                            [
                                .. activeJobItemList.Chunk(ITEMS_IN_LINE).Select(line => new Row { Gap = 20, Children = line }),
                            ],
                        },
                        new InnerPanel
                        {
                            Left = 44,
                            Right = 44,
                            Bottom = 170,
                            Height = 110,
                            Children =
                            [
                                new Row
                                {
                                    Gap = 20,
                                    Children =
                                    [
                                        new LocalizeString("jobs_reward", Letters.SmallName),
                                        new Image(Pictures.Icon("cash")) { Height = 74 },
                                        rewardLabel = new Label("", Letters.Number with { Size = 50, Colour = Palette.PaleGold }),
                                        new Label("+", Letters.Number with { Size = 50 }),
                                        rewardMessageButton = new RoundButton("gift") { Width = 90, Height = 90, Tapped = RewardMessageButton },
                                    ],
                                },
                            ],
                        },
                        new Row
                        {
                            Bottom = 36,
                            Gap = 30,
                            Children =
                            [
                                new Button("jobs_reject", Tone.Red) { Width = 400, Tapped = RejectCurrentJobButton },
                                deliverButton = new Button("jobs_deliver") { Width = 620, Tapped = DeliverCompletedJobButton },
                            ],
                        },
                    ],
                },
                recoveringJobObject = new Column
                {
                    Gap = 44,
                    Children =
                    [
                        new Image(Pictures.Icon("phone")) { Height = 260 },
                        recoverMessageLabel = new Label("", Letters.Message) { Width = 860 },
                        recoverTimerLabel = new Label("", Letters.Title),
                        recoverButton = new Button("jobs_ask_around", Tone.Gold) { Width = 620, Asks = JobRecoverButton },
                    ],
                },
                loader = new RequestLoader { Ask = () => GameManager.API.GetJobsData(), IsKnown = () => Jobs.Count > 0 },
                new TitleRibbon("jobs_capital"),
                new CloseButton(),
            ],
        };
    }
}
