namespace Velmora;

/// <summary>What the slot machine takes of a currency.</summary>
public sealed record SlotBet(E_CurrencyType Currency, E_ItemType Item, int Start, int Step, int Lowest, int Highest)
{
    public static readonly SlotBet[] All =
    [
        new(E_CurrencyType.casino_chips, E_ItemType.item_casino_chips, Start: 10, Step: 1, Lowest: 1, Highest: 50),
        new(E_CurrencyType.cash, E_ItemType.item_cash, Start: 100, Step: 50, Lowest: 50, Highest: 1000),
        new(E_CurrencyType.gold, E_ItemType.item_gold, Start: 1, Step: 1, Lowest: 1, Highest: 25),
    ];
}
