namespace Velmora.Managers;

/// <summary>The card of a boss or a weapon with the defence that it has.</summary>
public sealed class RepairItemView : TweenButton
{
    public const double WIDTH = 196;

    private const double CARD_HEIGHT = 252;

    private readonly Node card;
    private readonly ProgressBar defenseBar;

    public RepairItemView()
    {
        (Width, Height, animationTargetScale) = (WIDTH, CARD_HEIGHT + 50, 0.95);
        Children =
        [
            card = new Node { Name = "wounded", Left = 0, Right = 0, Top = 0, Height = CARD_HEIGHT },
            defenseBar = new ProgressBar(Palette.Green) { Left = 0, Right = 0, Bottom = 0 },
        ];
    }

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
