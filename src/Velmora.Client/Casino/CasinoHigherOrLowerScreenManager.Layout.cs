using Velmora.Art.CasinoHall;
namespace Velmora.Managers;

public sealed partial class CasinoHigherOrLowerScreenManager
{
    private const int BOXES_IN_ROW = 5;
    private const double BOX_DISTANCE = 232;

    /// <summary>Whatever costs nothing stands here, and what costs chips below, so that no haste is ever dear.</summary>
    private const double FREE_TOP = 1806;

    private readonly RoutineHandle rollingNumber = new();
    private readonly AnimatedCharacterManager dealer;
    private readonly CasinoHigherLowerRoundBoxView[] roundBoxesList;
    private readonly Node roundSelectedArrow, playButtons, guessButtons, hint;
    private readonly Button playForFreeButton, playWithChipsButton;
    private readonly Label numberBoxLabel, messageBoxLabel, playForFreeTimerLabel;

    public CasinoHigherOrLowerScreenManager()
    {
        roundBoxesList = [.. Enumerable.Range(0, HigherLowerRules.ROUNDS).Select(i => new CasinoHigherLowerRoundBoxView(i + 1)
        {
            Left = 46 + i % BOXES_IN_ROW * BOX_DISTANCE,
            Top = 1340 + i / BOXES_IN_ROW * BOX_DISTANCE,
        })];
        dealer = new AnimatedCharacterManager(E_AnimatedCharacter.stripteaseGirl)
        {
            Left = 590,
            Top = 330,
            Scale = 1.02,
        };
        dealer.Tapped = dealer.TriggerShakeAnim;
        screenRectangle = new Node
        {
            Children =
            [
                .. Room(CasinoRoom.Table, "higher_lower_title_upper", ChipsCounter()),
                dealer,
                new Image(Pictures.Place(CardTable.View)) { IsTouchable = false },
                new Panel
                {
                    Left = 70,
                    Top = 480,
                    Width = 520,
                    Height = 520,
                    Children =
                    [
                        new Image(new PictureLook(CardTable.NumberBoard, 440, 350)) { Top = 40 },
                        numberBoxLabel = new Label("", Letters.Number with { Size = 260, EdgeWidth = 24 })
                        {
                            Top = 40, Width = 440, Height = 350,
                        },
                        messageBoxLabel = new Label("", Letters.Sentence with { Size = 36 })
                        {
                            Left = 24, Right = 24, Bottom = 26, Height = 84,
                        },
                    ],
                },
                .. roundBoxesList,
                roundSelectedArrow = new Image(new CentredLook(CardTable.Arrow)) { Left = 0, Top = 0, IsTouchable = false },
                hint = new LocalizeString("casino_higher_lower_hint", Letters.Sentence with { Colour = Palette.Lavender }) { Top = 2066 },
                guessButtons = new Node
                {
                    Left = 46,
                    Right = 46,
                    Top = FREE_TOP,
                    Height = 170,
                    Children =
                    [
                        new Button("casino_higher") { Icon = "higher", Left = 0, Width = 560, Height = 170, Tapped = HigherButton },
                        new Button("casino_lower", Tone.Red) { Icon = "lower", Right = 0, Width = 560, Height = 170, Tapped = LowerButton },
                    ],
                },
                playButtons = new Node
                {
                    Left = 46,
                    Right = 46,
                    Top = FREE_TOP,
                    Height = 350,
                    Children =
                    [
                        playForFreeButton = new Button("casino_play_for_free")
                        {
                            Width = 800, Top = 0, Height = 170, Tapped = PlayForFreeButton,
                        },
                        playForFreeTimerLabel = new Label("", Letters.Sentence) { Top = 0, Height = 170 },
                        playWithChipsButton = new Button("casino_play_for_chips", Tone.Gold)
                        {
                            Width = 800, Bottom = 0, Height = 140, Icon = "casino_chips", Tapped = PlayWithChipsButton,
                        },
                    ],
                },
            ],
        };
    }

    /// <summary>Over a round's box.</summary>
    private static Point ArrowPlace(int p_round) =>
        (46 + 110 + p_round % BOXES_IN_ROW * BOX_DISTANCE - CentredLook.BREADTH / 2,
            CentredLook.BREADTH / 2 - 1312 - p_round / BOXES_IN_ROW * BOX_DISTANCE);
}
