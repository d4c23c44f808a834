namespace Velmora.Managers;

/// <summary>A cost: red if the player can't pay it, gone if there is none.</summary>
internal sealed class PriceTag : Node
{
    private readonly Label amount;

    public PriceTag(string p_icon)
    {
        (Grow, Look) = (1, new SkinLook(new Skin.Well()));
        Children =
        [
            new Row
            {
                Gap = 12,
                Children =
                [
                    new Image(Pictures.Icon(p_icon)) { Height = 60 },
                    amount = new Label("", Letters.Number) { Shrinks = true },
                ],
            },
        ];
    }

    public void Show(string p_text) => amount.Text = p_text;

    public void Show(int p_required, int p_owned)
    {
        IsActive = p_required > 0;
        amount.Text = Notation.SpacedNumber(p_required);
        amount.Style = Letters.Number with { Colour = p_owned < p_required ? Palette.Red : Palette.White };
    }
}
