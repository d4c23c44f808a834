using Velmora.Managers;

namespace Velmora;

/// <summary>The box of a tooltip, as large as what is in it.</summary>
public sealed class TooltipBalloon : Column
{
    private const double SHOW_TIME = 0.18;

    public TooltipBalloon(Node[] p_content) =>
        (Padding, Gap, StopsTouches, Children) = ((36, 28), 16, true, p_content);

    /// <param name="p_x">From its left edge.</param>
    /// <param name="p_isBelow">Whether it lies below what it explains.</param>
    public void PointAt(double p_x, bool p_isBelow)
    {
        Look = new SkinLook(new Skin.TooltipCard(p_x, p_isBelow));
        Pivot = (Math.Clamp(p_x / Width, 0, 1), p_isBelow ? 1 : 0);
    }

    public void Open() => Together(ScaleFrom(0.6, SHOW_TIME, Ease.OutBack), FadeFrom(0, SHOW_TIME));

    public void Close()
    {
        IsTouchable = false;
        FadeTo(0, seconds: 0.1).Then(Destroy);
    }
}

/// <summary>A text in which a time may run down.</summary>
public sealed class TooltipMessage : Label
{
    private readonly string cachedMessage;

    private int currentTimeLeftValue;

    public TooltipMessage(string p_message, double p_width, int p_timeLeft)
        : base("", Letters.Sentence with { Size = 32 })
    {
        (cachedMessage, currentTimeLeftValue, MaxWidth) = (p_message, p_timeLeft, p_width);
        UpdateText();
    }

    protected override void OnCreated()
    {
        if (currentTimeLeftValue >= 0)
        {
            WhileAlive(GameManager.OnTimersUpdate, UpdateTooltipTimer);
        }
    }

    private void UpdateTooltipTimer()
    {
        if (--currentTimeLeftValue < 1)
        {
            TooltipManager.Instance.CloseTooltip();
            return;
        }

        UpdateText();
    }

    private void UpdateText() => Text = cachedMessage.Replace(
        "{time_left}", $"<b><color=#90E0F9>{Notation.ShortDate(currentTimeLeftValue)}</color></b>");
}

/// <summary>Something to choose.</summary>
public sealed class TooltipButton : Ui.Button
{
    private readonly TooltipButtonData data;

    public TooltipButton(TooltipButtonData p_data)
        : base(colour: p_data.goldPrice is null ? Tone.Blue : Tone.Gold)
    {
        (data, Text, Width, Height) = (p_data, p_data.label, 420, 92);
        Tapped = ButtonAction;
        UpdatePrice();
    }

    protected override void OnCreated() => WhileAlive(GameManager.OnTimersUpdate, UpdatePrice);

    private void ButtonAction()
    {
        TooltipManager.Instance.CloseTooltip();
        data.callback();
    }

    private void UpdatePrice() => Price = data.goldPrice?.Invoke();
}

/// <summary>A thing and how many of it.</summary>
public sealed class TooltipItemInfo : CurrencyDisplayer
{
    public TooltipItemInfo(ItemData p_item)
    {
        (Left, Height) = (0, 76);
        DisplayLootedCurrency(p_item.ItemSprite, Notation.SpacedNumber(p_item.itemAmount), Palette.White);
    }
}
