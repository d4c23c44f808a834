namespace Velmora;

/// <summary>Something to choose.</summary>
public sealed class TooltipButton : Ui.Button
{
    private readonly TooltipButtonData data;

    public TooltipButton(TooltipButtonData p_data)
        : base(p_colour: p_data.goldPrice is null ? Tone.Blue : Tone.Gold)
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
