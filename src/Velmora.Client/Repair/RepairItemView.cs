namespace Velmora.Managers;

/// <summary>The card of a boss or a weapon with the defence that it has.</summary>
public sealed class RepairItemView : TweenButton
{
    private const double WIDTH = 196;
    private const double CARD_HEIGHT = 252;
    private const double BAR_HEIGHT = 50;

    private readonly Node card;
    private readonly ProgressBar defenseBar;

    public RepairItemView()
    {
        animationTargetScale = 0.95;
        Children =
        [
            card = new Node { Name = "wounded", Left = 0, Right = 0, Top = 0 },
            defenseBar = new ProgressBar(Palette.Green) { Left = 0, Right = 0, Bottom = 0 },
        ];
    }

    /// <summary>How large the card is; 1 suits a narrow window.</summary>
    public double Enlargement
    {
        set
        {
            var size = SizeOf(value);
            (Width, card.Height, Height) = (size.Width, size.Height, size.Height + BAR_HEIGHT);
        }
    }

    /// <summary>A card without its bar.</summary>
    public static SKSize SizeOf(double p_enlargement) => new((float)(WIDTH * p_enlargement), (float)(CARD_HEIGHT * p_enlargement));

    public void SetData(RepairItemData p_item)
    {
        Name = p_item.ItemName;
        card.Look = new SkinLook(p_item.card);
        ShowDefense(p_item);
    }

    public void ShowDefense(RepairItemData p_item)
    {
        defenseBar.Share = p_item.recoveredDefense / Math.Max(1, p_item.maxDefense);
        defenseBar.Text = $"{Notation.SpacedNumber((int)p_item.recoveredDefense)} / {Notation.SpacedNumber(p_item.maxDefense)}";
    }
}
