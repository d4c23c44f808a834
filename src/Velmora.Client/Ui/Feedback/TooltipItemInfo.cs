namespace Velmora;

/// <summary>A thing and how many of it.</summary>
public sealed class TooltipItemInfo : CurrencyDisplayer
{
    public TooltipItemInfo(ItemData p_item)
    {
        (Left, Height) = (0, 76);
        DisplayLootedCurrency(p_item.ItemSprite, Notation.SpacedNumber(p_item.itemAmount), Palette.White);
    }
}
