namespace Velmora.Ui;

/// <summary>A thing with its amount, in a frame that tells how rare it is.</summary>
public sealed class ItemSlot : MultiTargetButton
{
    private const double SECONDS_TO_EXPLAIN = 0.25;

    private readonly Node frame;
    private readonly Image icon;
    private readonly Label amount;
    private readonly RoutineHandle holding = new();

    private bool isExplained;

    public ItemSlot()
    {
        (Width, Height) = (150, 150);
        Children =
        [
            frame = new Node(),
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
        _targetGraphics = new([frame, icon], [amount]);
        Rarity = 0;
    }

    public Look? Icon
    {
        set => icon.Look = value;
    }

    /// <summary>From 0 for ordinary things to 5.</summary>
    public int Rarity
    {
        set => frame.Look = new SkinLook(new Skin.Slot(Skin.ToneColours.OfRarity(value)));
    }

    public string Amount
    {
        set => amount.Text = value;
    }

    /// <summary>What it says as long as the finger rests on it. That isn't a tap.</summary>
    public Func<string>? Explanation { get; init; }

    protected override void OnPointerDown(Touch p_touch)
    {
        base.OnPointerDown(p_touch);
        isExplained = false;
        if (Explanation is not null)
        {
            Run(C_Explain(Explanation), holding, IfRunning.Replace);
        }
    }

    protected override void OnPointerUp(Touch p_touch)
    {
        base.OnPointerUp(p_touch);
        holding.Stop();
        if (isExplained)
        {
            TooltipManager.Instance.CloseTooltip();
        }
    }

    protected override void OnPointerClick(Touch p_touch)
    {
        if (!isExplained)
        {
            base.OnPointerClick(p_touch);
        }
    }

    private async Routine C_Explain(Func<string> p_explanation)
    {
        await Wait.Seconds(SECONDS_TO_EXPLAIN);
        isExplained = true;
        TooltipManager.Instance.ShowTooltip(p_explanation(), this);
    }
}
