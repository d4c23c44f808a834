namespace Velmora.Managers;

public sealed partial class DepotAttackScreenManager
{
    private const double RADIUS = 430;
    private const int LOOT_IN_LINE = 7;
    private const double LOOT_HEIGHT = 155;
    private const double INFO_HEIGHT = 150;
    private const double AT_ONCE = 100;

    public DepotAttackScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        var countdown = Letters.Title with { Size = 520, Edge = Palette.Ink, EdgeWidth = 34 };
        screenRectangle = new Node
        {
            Children =
            [
                ground = new Node { FillsWindow = true, Left = -40, Right = -40, Top = -40 - MIDDLE, Bottom = -40 + MIDDLE, IsTouchable = false },
                depotBuildingImage = new Image { Y = MIDDLE, Scale = DEPOT_SIZE, IsTouchable = false },
                blast = new DepotBlast { Y = MIDDLE },
                bigCircleObject = new Node { Width = 0, Height = 0, Y = MIDDLE, IsTouchable = false },
                depotTitlelabel = new Label("", Letters.Title with { Edge = Palette.Ink, EdgeWidth = 10 })
                {
                    Top = 120, Width = 1100, Shrinks = true,
                },
                infoBoxObject = new Panel
                {
                    Top = 270,
                    Width = 620,
                    Height = INFO_HEIGHT,
                    Children =
                    [
                        infoBoxTitleLabel = new Label("", Letters.Hint)
                        {
                            Top = 20, Left = 36, Right = 220, Height = 44, Align = Align.Left, Shrinks = true,
                        },
                        infoBoxValueLabel = new Label("", Letters.Number with { Size = 46, Colour = Palette.PaleGold })
                        {
                            Top = 14, Right = 36, Width = 180, Align = Align.Right, Shrinks = true,
                        },
                        successBar = new ProgressBar(Palette.Green) { Left = 36, Right = 36, Bottom = 30 },
                    ],
                },
                resultPlate = new Node
                {
                    Width = 960,
                    Height = 150,
                    Y = 965,
                    IsActive = false,
                    Children = [resultLabel = new Label("", Letters.Title)],
                },
                lootFrameObject = new FittedPanel
                {
                    Width = 1000,
                    Bottom = 390,
                    IsActive = false,
                    Children = [itemRewards = new Column { Padding = new Sides(0, 30, 0, 20) }],
                },
                arrestedMessageObject = new LocalizeString("depot_result_lost", Letters.Sentence) { Y = -655, MaxWidth = 900, IsActive = false },
                skipOverlayObject = new Node { FillsWindow = true, StopsTouches = true, IsActive = false, Tapped = SkipResultAnimation },
                buttons = new Row
                {
                    Left = 60,
                    Right = 60,
                    Bottom = 90,
                    Gap = 40,
                    Children =
                    [
                        cancelButton = new Button("cancel_button", Tone.Red) { Grow = 1, IsWayOut = true, Tapped = CancelButton },
                        boosterButton = new Button("", Tone.Gold) { Grow = 1, Icon = BOMB, Asks = UseBoosterButton },
                    ],
                },
                emojiBarObject = new Row
                {
                    Bottom = 250,
                    Gap = 32,
                    IsActive = false,
                    Children = [.. Enum.GetValues<E_DepotEmojiType>().Skip(1).Select(EmojiButton)],
                },
                proceedButton = new Button("depot_proceed") { Bottom = 90, Width = 560, IsActive = false, Tapped = ProceedButton },
                darkness = new Node { FillsWindow = true, Look = new Fill(Palette.Ink), Opacity = 0, IsTouchable = false },
                countdownGhost = new Label("", countdown) { IsActive = false },
                countdownNumberLabel = new Label("", countdown) { IsActive = false },
                countdownActionLabel = new LocalizeString("depot_attack_upper", countdown with { Size = 300 }) { IsActive = false },
            ],
        };
    }

    private RoundButton EmojiButton(E_DepotEmojiType p_emoji) => new($"{p_emoji}") { Tapped = () => SendEmojiInteraction(p_emoji) };
}
