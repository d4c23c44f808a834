namespace Velmora.Managers;

/// <summary>What few ever win. It lies over the game until it is tapped.</summary>
public sealed class JackpotScreenManager : BaseScreenManager
{
    private const double COUNTING_SECONDS = 1.8;

    private readonly Finisher finisher;
    private readonly Image picture;
    private readonly Label amountLabel;

    private CasinoWheelPrizeData prize = new(E_ItemType.item_casino_chips, prizeAmount: 0);

    public JackpotScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.ScaleFromBackground) => screenRectangle = new Node
    {
        Width = FullScreen.Width,
        Height = 1240,
        Tapped = Leave,
        Children =
        [
            finisher = new Finisher(picture = new Image { Width = 250 }) { Left = 0, Right = 0, Top = 0, Fanfare = "Casino_Jackpot" },
            new Node
            {
                Top = 800,
                Width = 720,
                Height = 220,
                Look = new SkinLook(new Skin.Plate(Palette.Gold)),
                Children = [amountLabel = new Label("", Letters.Title with { Size = 170 }) { Left = 40, Right = 40, Shrinks = true }],
            },
            new LocalizeString("tap_to_go_on", Letters.Message) { Bottom = 60 },
        ],
    };

    public override void Confirm() => Leave();

    public void Celebrate(CasinoWheelPrizeData p_prize)
    {
        prize = p_prize;
        ScreensManager.Instance.ShowScreen(E_ScreenName.Jackpot, p_playOpenSound: false);
    }

    protected override void OnShown()
    {
        picture.Look = GameLocalDatabase.GetItemSprite(prize.prizeType);
        finisher.Show(p_place: 0, LocalizationManager.GetKeyValue("casino_jackpot"), p_isWinner: true);
        finisher.Enter();
        Animate(0, prize.prizeAmount, COUNTING_SECONDS, value => amountLabel.Text = $"+{Notation.SpacedNumber((int)value)}", Ease.OutQuad);
    }
}
