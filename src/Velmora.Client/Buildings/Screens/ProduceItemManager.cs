namespace Velmora.Managers;

/// <summary>One length of production: what it yields and, while it runs, how long it still takes.</summary>
public sealed class ProduceItemManager : Node
{
    private readonly Image itemIconImage;
    private readonly Label itemTimeLabel, produceValueLabel;
    private readonly Button button, cancelButton, finishNowButton;

    private string length = "";

    public ProduceItemManager()
    {
        (Height, Look) = (330, new SkinLook(new Skin.InnerPanel()));
        Children =
        [
            itemTimeLabel = new Label("", Letters.Heading) { Top = 24, Left = 20, Right = 20, Shrinks = true },
            new Row
            {
                Y = 14,
                Gap = 14,
                Children =
                [
                    itemIconImage = new Image { Height = 92 },
                    produceValueLabel = new Label("", Letters.Number with { Size = 46 }),
                ],
            },
            button = new Button { Bottom = 24, Width = 380, Height = 92 },
            new Row
            {
                Bottom = 24,
                Gap = 12,
                Children =
                [
                    cancelButton = new Button("cancel_button", Tone.Red) { Width = 200, Height = 92 },
                    finishNowButton = new Button(colour: Tone.Gold) { Width = 240, Height = 92 },
                ],
            },
        ];
    }

    public void Show(Look p_icon, string p_length, int p_yield, string p_caption, Action p_produce)
    {
        (itemIconImage.Look, length) = (p_icon, p_length);
        produceValueLabel.Text = $"+ {Notation.SpacedNumber(p_yield)}";
        (button.Text, button.Tapped) = (p_caption, p_produce);
    }

    /// <param name="p_isRunning">Whether it is this one; nothing if none runs.</param>
    public void ShowProgress(bool? p_isRunning, int p_timeLeft, Action p_cancel, Action p_finishNow)
    {
        var isThis = p_isRunning == true;
        itemTimeLabel.Text = isThis ? Notation.ShortDate(p_timeLeft) : length;
        (button.IsActive, button.IsInteractable) = (!isThis, p_isRunning is null);
        cancelButton.IsActive = finishNowButton.IsActive = isThis;
        Opacity = p_isRunning == false ? 0.55 : 1;
        if (isThis)
        {
            (cancelButton.Tapped, finishNowButton.Tapped) = (p_cancel, p_finishNow);
            finishNowButton.Price = TimeSkip.GoldCost(p_timeLeft);
        }
    }
}
