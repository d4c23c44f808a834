namespace Velmora.Managers;

/// <summary>One of the slot machine's reels. While it rushes, its symbols are a blur; it drops into its notch with some weight.</summary>
public sealed class SlotReel : Drum
{
    private const double RADIUS = 300;
    private const int SYMBOLS = 8;
    private const double SYMBOL_DISTANCE = 360.0 / SYMBOLS;
    private const double BLURRED_FROM = 500;
    private const double DROP = 9;
    private const double DROP_SECONDS = 0.3;

    private readonly Look[] symbols, blurs;
    private readonly int order;

    /// <param name="p_order">An odd number. With another one the same symbols have other neighbours.</param>
    public SlotReel(int p_order)
        : base(RADIUS, Enumerable.Range(0, SYMBOLS).Select(_ => new Image { Width = 196 }))
    {
        (order, symbols) = (p_order, new Look[SYMBOLS]);
        foreach (var symbol in Enum.GetValues<E_SlotMachineItem>().Skip(1))
        {
            symbols[PlaceOf(symbol)] = Picture(symbol);
        }

        blurs = [.. symbols.Select(symbol => new BlurredLook(symbol, Strength: 7))];
        Shown = E_SlotMachineItem.Seven;
    }

    public E_SlotMachineItem Shown
    {
        set => Angle = PlaceOf(value) * SYMBOL_DISTANCE;
    }

    public static Look Picture(E_SlotMachineItem p_symbol) => Pictures.Icon($"slot_{p_symbol}".ToLowerInvariant());

    public Routine C_StopOn(E_SlotMachineItem p_symbol, double p_seconds, double p_softness) =>
        C_StopOn(PlaceOf(p_symbol) * SYMBOL_DISTANCE, p_seconds, p_softness);

    /// <summary>It goes a little too far and falls back.</summary>
    public void Drop()
    {
        var notch = Angle;
        Animate(0, 1, DROP_SECONDS, share => Angle = notch + DROP * Math.Sin(share * Math.PI) * (1 - share), Ease.Linear);
    }

    protected override void ShowAngle()
    {
        base.ShowAngle();
        var looks = Speed > BLURRED_FROM ? blurs : symbols;
        for (var i = 0; i < Children.Count; i++)
        {
            Children[i].Look = looks[i];
        }
    }

    private int PlaceOf(E_SlotMachineItem p_symbol) => (int)p_symbol * order % SYMBOLS;
}
