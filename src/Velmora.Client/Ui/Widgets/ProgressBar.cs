namespace Velmora.Ui;

/// <summary>How far something is, with a text on it if there is one.</summary>
public class ProgressBar : Node
{
    private readonly Label label;
    private SKColor colour;

    /// <param name="p_colour">Of what is done.</param>
    /// <param name="p_letters">The size of its text.</param>
    public ProgressBar(SKColor p_colour, double p_letters = 28)
    {
        (colour, Height, Share) = (p_colour, 38, 0);
        Children =
        [
            label = new Label("", Letters.SmallNumber with { Size = p_letters, Edge = Palette.Ink, EdgeWidth = 6 })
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
            Look = new SkinLook(new Skin.Bar(field, colour));
        }
    }

    public SKColor Colour
    {
        set => (colour, Share) = (value, Share);
    }

    public string Text
    {
        set => label.Text = value;
    }
}
