namespace Velmora;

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
        "{time_left}", $"<b>{LocalizationManager.Marked(Notation.ShortDate(currentTimeLeftValue))}</b>");
}
