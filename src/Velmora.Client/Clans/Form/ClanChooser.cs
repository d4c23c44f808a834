namespace Velmora.Ui;

/// <summary>One of several values, with an arrow to each side.</summary>
public sealed class ClanChooser : Row
{
    private readonly Label _value;

    /// <param name="key">Of its name.</param>
    /// <param name="step">Goes to the next one (true) or back.</param>
    public ClanChooser(string key, Action<bool> step)
    {
        (Left, Right, Height, Gap) = (0, 0, 96, 14);
        Look = new SkinLook(new Skin.Row());
        Padding = (30, 0);
        Children =
        [
            new LocalizeString(key, Letters.SmallName) { Grow = 1, Align = Align.Left, Shrinks = true },
            new SignButton("arrow", Tone.Blue) { Name = $"{key}_back", IsMirrored = true, Tapped = () => step(false) },
            _value = new Label("", Letters.SmallName with { Colour = Palette.PaleGold }) { Width = 330, Shrinks = true },
            new SignButton("arrow", Tone.Blue) { Name = $"{key}_next", Tapped = () => step(true) },
        ];
    }

    public string Text
    {
        set => _value.Text = value;
    }

    public SKColor Colour
    {
        set => _value.Style = _value.Style with { Colour = value };
    }
}
