namespace Velmora.Managers;

/// <summary>How one length of production stands among the others.</summary>
public enum E_ProduceState
{
    Offered,

    /// <summary>Another one runs.</summary>
    Blocked,

    /// <summary>The player has chosen it, and the server hasn't answered yet.</summary>
    Starting,
    Running,
}

/// <summary>One length of production: what it yields and, while it runs, how long it still takes.</summary>
public sealed class ProduceItemManager : Node
{
    private readonly Image itemIconImage;
    private readonly Label itemTimeLabel, produceValueLabel;
    private readonly Button button, cancelButton, finishNowButton;
    private readonly Loader loaderIconObject;
    private readonly ProgressBar progressBar;

    public ProduceItemManager()
    {
        (Left, Right, Height, Look) = (0, 0, 340, new SkinLook(new Skin.InnerPanel()));
        Children =
        [
            itemTimeLabel = new Label("", Letters.Heading) { Top = 24, Left = 20, Right = 20, Shrinks = true },
            progressBar = new ProgressBar(Palette.Gold) { Left = 30, Right = 30, Top = 28, Height = 44 },
            new Row
            {
                Top = 92,
                Height = 100,
                Gap = 18,
                Children =
                [
                    itemIconImage = new Image { Height = 100 },
                    produceValueLabel = new Label("", Letters.Number with { Size = 52 }) { Shrinks = true },
                ],
            },
            button = new Button { Left = 30, Right = 30, Bottom = 28, Height = 92 },
            loaderIconObject = new Loader { Width = 84, Height = 84, Bottom = 30 },
            new Row
            {
                Left = 30,
                Right = 30,
                Bottom = 28,
                Height = 92,
                Gap = 14,
                Children =
                [
                    cancelButton = new Button("cancel_button", Tone.Red) { Grow = 1, Height = 92 },
                    finishNowButton = new Button(p_colour: Tone.Gold) { Grow = 1, Height = 92 },
                ],
            },
        ];
    }

    public void Show(Look p_icon, string p_length, int p_yield, string p_caption, Action p_produce)
    {
        (itemIconImage.Look, itemTimeLabel.Text) = (p_icon, p_length);
        produceValueLabel.Text = $"+ {Notation.SpacedNumber(p_yield)}";
        (button.Text, button.Tapped) = (p_caption, p_produce);
    }

    public void ShowState(E_ProduceState p_state)
    {
        button.IsActive = p_state is E_ProduceState.Offered or E_ProduceState.Blocked;
        button.IsInteractable = p_state == E_ProduceState.Offered;
        loaderIconObject.IsActive = p_state == E_ProduceState.Starting;
        progressBar.IsActive = cancelButton.IsActive = finishNowButton.IsActive = p_state == E_ProduceState.Running;
        itemTimeLabel.IsActive = !progressBar.IsActive;
        Opacity = p_state == E_ProduceState.Blocked ? 0.55 : 1;
    }

    public void ShowProgress(string p_work, int p_timeLeft, int p_length, bool p_canStop, Action p_cancel, Action p_finishNow)
    {
        progressBar.Share = 1 - (double)p_timeLeft / p_length;
        progressBar.Text = $"{p_work}: {Notation.ShortDate(p_timeLeft)}";
        (cancelButton.Tapped, finishNowButton.Tapped) = (p_cancel, p_finishNow);
        cancelButton.IsInteractable = finishNowButton.IsInteractable = p_canStop;
        finishNowButton.Price = ResourcesData.FinishCost(p_timeLeft);
    }
}
