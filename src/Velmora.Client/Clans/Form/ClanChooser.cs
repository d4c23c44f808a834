namespace Velmora.Ui;

/// <summary>One of several values, with an arrow to each side.</summary>
public sealed class ClanChooser : Row
{
    private readonly Label valueLabel;

    /// <param name="p_key">Of its name.</param>
    /// <param name="p_step">Goes to the next one (true) or back.</param>
    public ClanChooser(string p_key, Action<bool> p_step)
    {
        (Left, Right, Height, Gap) = (0, 0, 96, 14);
        Look = new SkinLook(new Skin.Row());
        Padding = (30, 0);
        Children =
        [
            new LocalizeString(p_key, Letters.SmallName) { Grow = 1, Align = Align.Left, Shrinks = true },
            new SignButton("arrow", Tone.Blue) { Name = $"{p_key}_back", IsMirrored = true, Tapped = () => p_step(false) },
            valueLabel = new Label("", Letters.SmallName with { Colour = Palette.PaleGold }) { Width = 330, Shrinks = true },
            new SignButton("arrow", Tone.Blue) { Name = $"{p_key}_next", Tapped = () => p_step(true) },
        ];
    }

    public string Text
    {
        set => valueLabel.Text = value;
    }

    public SKColor Colour
    {
        set => valueLabel.Style = valueLabel.Style with { Colour = value };
    }
}
