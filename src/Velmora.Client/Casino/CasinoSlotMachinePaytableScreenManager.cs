namespace Velmora.Managers;

/// <summary>What the slot machine pays for which symbols, at the present bet.</summary>
public sealed class CasinoSlotMachinePaytableScreenManager : BaseScreenManager
{
    private const double ROW_DISTANCE = 164;

    private readonly Node rows;

    public CasinoSlotMachinePaytableScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground) => screenRectangle = new Panel
        {
            Width = 1122,
            Height = 1800,
            Children = [new TitleRibbon("casino_what_wins"), new CloseButton(), rows = new Node()],
        };

    protected override void OnShown() => rows.Refill([.. SlotPay.All.Select(Row)]);

    private static ListRow Row(SlotPay p_pay, int p_place) => new()
    {
        Left = 40,
        Right = 40,
        Top = 100 + p_place * ROW_DISTANCE,
        Height = 150,
        IsChosen = p_place == 0,
        Children =
        [
            new Row { Left = 38, Gap = 18, Children = [.. p_pay.Symbols.Select(Symbol)] },
            new Row
            {
                Left = 560,
                Gap = 24,
                Children =
                [
                    new Image(GameLocalDatabase.GetItemSprite(SharedData.casinoData.bet.Item)) { Width = 90 },
                    new Label(Notation.SpacedNumber(p_pay.Times * SharedData.casinoData.betValue), Letters.Number with { Size = 70 }),
                ],
            },
        ],
    };

    private static Node Symbol(E_SlotMachineItem p_symbol) => new()
    {
        Width = 124,
        Height = 124,
        Look = new SkinLook(new Skin.Slot()),
        Children = [p_symbol == E_SlotMachineItem.None ? new LocalizeString("casino_any_symbol", Letters.Hint) : new Image(SlotReel.Picture(p_symbol)) { Width = 92 }],
    };
}
