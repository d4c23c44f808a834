namespace Velmora.Managers;

/// <summary>A little box with something in it. It shakes, opens, and there it is.</summary>
public sealed class RandomItemBox : Node
{
    private readonly Image rewardIconImage;
    private readonly Label rewardAmountLabel;
    private readonly Node randomItemGroup, randomItemLeft, randomItemRight;
    private readonly RoutineHandle randomItemBoxHandle = new();

    private E_ItemType itemType;
    private int amount;

    /// <param name="p_width">Of the closed box.</param>
    public RandomItemBox(double p_width)
    {
        (Width, Height) = (1.36 * p_width, 1.4 * p_width);
        Children =
        [
            new Node { Width = 1.27 * p_width, Height = 1.27 * p_width, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Violet)) },
            rewardIconImage = new Image { Width = 0.67 * p_width, Y = 0.09 * p_width },
            rewardAmountLabel = new Label("", Letters.Title with { Size = 0.19 * p_width }) { Bottom = 0.09 * p_width },
            randomItemGroup = new Node
            {
                Width = p_width,
                Height = p_width,
                Children = [randomItemLeft = Half(p_width, p_isLeft: true), randomItemRight = Half(p_width, p_isLeft: false)],
            },
        ];
        Close();
    }

    public void SetItem(E_ItemType p_item, int p_amount)
    {
        (itemType, amount) = (p_item, p_amount);
        rewardIconImage.Look = GameLocalDatabase.GetItemSprite(p_item);
        rewardAmountLabel.Text = $"x{Notation.SpacedNumber(p_amount)}";
    }

    public void Open() => Run(C_Open(), randomItemBoxHandle, IfRunning.Replace);

    public void Close()
    {
        randomItemBoxHandle.Stop();
        (randomItemGroup.Opacity, randomItemLeft.Turn, randomItemRight.Turn) = (1, 0, 0);
        (rewardIconImage.Scale, rewardAmountLabel.Scale) = (0, 0);
    }

    /// <summary>What was in it goes to the player.</summary>
    public void FlyToPlayer() => MasterCanvasManager.Instance.FlyItems(itemType, amount, rewardIconImage);

    private async Routine C_Open()
    {
        (randomItemGroup.Opacity, randomItemLeft.Turn, randomItemRight.Turn) = (1, 0, 0);
        (rewardIconImage.Scale, rewardAmountLabel.Scale) = (0, 0);
        await Wait.Seconds(0.5);
        randomItemGroup.ShakeTurn(16, 0.6);
        await Wait.Seconds(0.6);
        Together(
            randomItemLeft.TurnTo(-90, 0.8, Ease.OutSine), randomItemRight.TurnTo(90, 0.8, Ease.OutSine), randomItemGroup.FadeTo(0, 0.5));
        await Wait.Seconds(0.1);
        InOrder(rewardIconImage.ScaleTo(1, 0.5, Ease.OutBounce), rewardAmountLabel.ScaleTo(1, 0.5, Ease.OutBounce));
    }

    /// <summary>Of the closed box. It swings out at its lower corner.</summary>
    private static Node Half(double p_width, bool p_isLeft) => new()
    {
        Left = 0,
        Right = 0,
        Top = 0,
        Bottom = 0,
        Pivot = (p_isLeft ? 0 : 1, 0),
        Mask = Mask.Of((path, area) => path.AddRect(p_isLeft
            ? new SKRect(area.Left, area.Top, area.MidX, area.Bottom)
            : new SKRect(area.MidX, area.Top, area.Right, area.Bottom))),
        Children = [new Image(Pictures.Icon("gift")) { Width = p_width }],
    };
}
