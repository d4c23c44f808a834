namespace Velmora.Managers;

/// <summary>A thing of an offer and how many of it there are. A tap explains it.</summary>
public sealed class SpecialOfferCellview : TweenButton, ICell<ItemData>
{
    private readonly Image picture;
    private readonly Label itemName, amount;

    public SpecialOfferCellview()
    {
        animationTargetScale = 0.98;
        Children =
        [
            new Node { Left = 0, Right = 0, Top = 0, Bottom = 12, Look = new SkinLook(new Skin.Well()) },
            new Row
            {
                Left = 30,
                Right = 40,
                Bottom = 12,
                Top = 0,
                Gap = 26,
                Children =
                [
                    picture = new Image { Width = 92 },
                    itemName = new Label("", Letters.Name) { Grow = 1, Align = Align.Left, Shrinks = true },
                    amount = new Label("", Letters.Number with { Size = 44 }),
                ],
            },
        ];
    }

    public void SetData(ItemData p_item)
    {
        (picture.Look, itemName.Text) = (p_item.ItemSprite, p_item.ItemName);
        amount.Text = $"{LocalizationManager.Marked("x")} {Notation.SpacedNumber(p_item.itemAmount)}";
        Tapped = () => SpecialOfferScreenManager.Explain(p_item);
    }
}
