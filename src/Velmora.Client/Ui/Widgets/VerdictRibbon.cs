namespace Velmora.Ui;

/// <summary>Won or lost, on a broad ribbon.</summary>
public sealed class VerdictRibbon : Node
{
    /// <summary>To its folded ends.</summary>
    private const double FOLD = 128;

    private const double SHINE = 130;

    private readonly ShineEffect shine;
    private readonly Label label;

    public VerdictRibbon()
    {
        (Width, Height) = (900, 150);
        Children =
        [
            new Node { Left = FOLD, Right = FOLD, Mask = Mask.Box, Children = [shine = new ShineEffect { Left = -SHINE }] },
            label = new Label("", Letters.Title) { Left = 40, Right = 40, Shrinks = true },
        ];
    }

    public void Show(bool p_hasWon)
    {
        var tone = p_hasWon ? Tone.Gold : Tone.Red;
        Look = new SkinLook(new Skin.NewsRibbon(tone));
        label.Style = Letters.OnKey(tone) with { Size = 112 };
        label.Text = LocalizationManager.GetKeyValue(p_hasWon ? "you_won" : "you_lost");
        shine.IsActive = p_hasWon;
    }

    protected override void OnStarted() => shine.Init(p_finalAnchorPos: Width - 2 * FOLD + SHINE);
}
