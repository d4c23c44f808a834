namespace Velmora;

/// <summary>An amount of something: its picture and the number.</summary>
public class CurrencyDisplayer : Row
{
    private readonly Image currenyIcon;
    private readonly Label currencyText;

    public CurrencyDisplayer()
    {
        Gap = 8;
        Children = [currenyIcon = new Image { Height = 50 }, currencyText = new Label("", Letters.Number)];
    }

    public void DisplayLootedCurrency(Look p_sprite, string p_lootedAmount, SKColor p_colorText)
    {
        currenyIcon.Look = p_sprite;
        (currencyText.Text, currencyText.Style) = (p_lootedAmount, Letters.Number with { Colour = p_colorText });
    }
}
