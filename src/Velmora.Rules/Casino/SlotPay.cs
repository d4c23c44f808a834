using static Velmora.E_SlotMachineItem;

namespace Velmora;

/// <summary>A row of the slot machine's pay table: how many times the bet is paid for which symbols. None is any.</summary>
public sealed record SlotPay(int Times, params E_SlotMachineItem[] Symbols)
{
    /// <summary>The first row that fits counts.</summary>
    public static readonly SlotPay[] All =
    [
        new(500, Seven, Seven, Seven),
        new(200, Diamond, Diamond, Diamond),
        new(100, Bar, Bar, Bar),
        new(50, Bell, Bell, Bell),
        new(25, Heart, Heart, Heart),
        new(15, Watermelon, Watermelon, Watermelon),
        new(10, Lemon, Lemon, Lemon),
        new(5, Cherry, Cherry, Cherry),
        new(3, Cherry, Cherry, None),
        new(2, Cherry, None, None),
    ];

    /// <summary>Null if these win nothing.</summary>
    public static SlotPay? Of(E_SlotMachineItem[] p_symbols) => Array.Find(All, pay => pay.Fits(p_symbols));

    private bool Fits(E_SlotMachineItem[] p_symbols) =>
        Symbols.Zip(p_symbols).All(pair => pair.First == None || pair.First == pair.Second);
}
