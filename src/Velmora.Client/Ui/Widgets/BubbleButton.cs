namespace Velmora.Ui;

/// <summary>A bubble with a picture over something on the map.</summary>
public sealed class BubbleButton : Sprite2DButton
{
    private readonly Image icon;

    public BubbleButton()
    {
        (Width, Height) = (96, 96);
        Frame = Palette.Gold;
        Children = [icon = new Image { Width = 66 }];
    }

    public SKColor Frame
    {
        set => Look = new SkinLook(new Skin.Bubble(value));
    }

    public Look? Icon
    {
        set => icon.Look = value;
    }
}
