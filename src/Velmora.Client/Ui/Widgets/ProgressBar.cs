namespace Velmora.Ui;

/// <summary>How far something is, with a text on it if there is one.</summary>
public class ProgressBar : Node
{
    private readonly Label _label;
    private SKColor _colour;

    /// <param name="colour">Of what is done.</param>
    /// <param name="letters">The size of its text.</param>
    public ProgressBar(SKColor colour, double letters = 28)
    {
        (_colour, Height, Share) = (colour, 38, 0);
        Children =
        [
            _label = new Label("", Letters.SmallNumber with { Size = letters, Edge = Palette.Ink, EdgeWidth = 6 })
            {
                Left = 14,
                Right = 14,
                Shrinks = true,
            },
        ];
    }

    public double Share
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Look = new SkinLook(new Skin.Bar(field, _colour));
        }
    }

    public SKColor Colour
    {
        set => (_colour, Share) = (value, Share);
    }

    public string Text
    {
        set => _label.Text = value;
    }
}
