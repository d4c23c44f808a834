namespace Velmora.Ui;

/// <summary>What a screen is about, in the light.</summary>
public class Showcase : Node
{
    private readonly Image _picture;

    public Showcase(double height)
    {
        (Left, Right, Height, Look) = (0, 0, height, new SkinLook(new Skin.InnerPanel()));
        Children =
        [
            new Node { Width = 860, Height = height - 40, Opacity = 0.5, Look = new SkinLook(new Skin.Puff(Palette.Violet)) },
            _picture = new Image { Height = height - 60 },
        ];
    }

    public Look Picture
    {
        set => _picture.Look = value;
    }
}
