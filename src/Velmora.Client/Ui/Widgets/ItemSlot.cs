namespace Velmora.Ui;

/// <summary>A thing with its amount, in a frame that tells how rare it is.</summary>
public sealed class ItemSlot : TweenButton
{
    private readonly Image icon;
    private readonly Label amount;

    public ItemSlot()
    {
        (Width, Height) = (150, 150);
        Children =
        [
            icon = new Image { WidthShare = 0.72 },
            amount = new Label("", Letters.OnMap with { Size = 32 })
            {
                Left = 12,
                Right = 12,
                Bottom = 4,
                Align = Align.Right,
                Shrinks = true,
            },
        ];
        Rarity = 0;
    }

    public Look? Icon
    {
        set => icon.Look = value;
    }

    /// <summary>From 0 for ordinary things to 5.</summary>
    public int Rarity
    {
        set => Look = new SkinLook(new Skin.Slot(Skin.ToneColours.OfRarity(value)));
    }

    public string Amount
    {
        set => amount.Text = value;
    }
}
