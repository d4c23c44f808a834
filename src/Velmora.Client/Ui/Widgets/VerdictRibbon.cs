namespace Velmora.Ui;

/// <summary>Won or lost, on a broad ribbon.</summary>
public sealed class VerdictRibbon : Node
{
    private readonly Label label;

    public VerdictRibbon() => (Width, Height, Children) =
        (900, 150, [label = new Label("", Letters.Title) { Left = 40, Right = 40, Shrinks = true }]);

    public void Show(bool p_hasWon)
    {
        var tone = p_hasWon ? Tone.Gold : Tone.Red;
        Look = new SkinLook(new Skin.NewsRibbon(tone));
        label.Style = Letters.OnKey(tone) with { Size = 112 };
        label.Text = LocalizationManager.GetKeyValue(p_hasWon ? "you_won" : "you_lost");
    }
}
