namespace Velmora.Ui;

/// <summary>What a screen is about, in the light.</summary>
public class Showcase : Node
{
    private readonly Image picture;

    public Showcase(double p_height)
    {
        (Left, Right, Height, Look) = (0, 0, p_height, new SkinLook(new Skin.InnerPanel()));
        Children =
        [
            new Node { Width = 860, Height = p_height - 40, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Violet)) },
            picture = new Image { Height = p_height - 60 },
        ];
    }

    public Look Picture
    {
        set => picture.Look = value;
    }
}
