namespace Velmora.Ui;

/// <summary>A thick key. Its text is looked up by key; code that composes a text sets <see cref="Text"/>.</summary>
public class Button : Pressable
{
    private readonly Label _label;
    private readonly Image _icon;
    private readonly ButtonColour _colour;

    public Button(string key = "", ButtonColour colour = ButtonColour.Green)
    {
        _colour = colour;
        Children =
        [
            new Row
            {
                Gap = 10,
                Y = 4,
                Children =
                [
                    _icon = new Image { Height = 66, IsActive = false },
                    _label = key.Length > 0 ? new LocalizeString(key, Letters.Name) : new Label("", Letters.Name),
                ],
            },
        ];
        ShowState();
    }

    public string Text
    {
        get => _label.Text;
        set => _label.Text = value;
    }

    /// <summary>The name of the picture before the text.</summary>
    public string Icon
    {
        init => (_icon.Look, _icon.IsActive) = (Pictures.Icon(value), true);
    }

    protected override double? ContentWidth(double space) => Math.Max(260, _label.Width + 100);

    protected override double? ContentHeight(double width) => 112;

    protected override void ShowState()
    {
        var state = (IsInteractable, IsPressed) switch
        {
            (false, _) => Skin.ButtonState.Disabled,
            (true, true) => Skin.ButtonState.Pressed,
            _ => Skin.ButtonState.Normal,
        };
        Look = new SkinLook(new Skin.Button("", _colour) { State = state });
        _label.Opacity = IsInteractable ? 1 : 0.6;
        _label.Style = Letters.Name with { Colour = _colour == ButtonColour.Gold ? Palette.Ink : Palette.White };
    }
}

/// <summary>The red key with a cross in the corner of a panel. It closes the screen if nothing else is said.</summary>
public sealed class CloseButton : Pressable
{
    public CloseButton()
    {
        (Name, Tapped) = ("Close", CloseScreenHelper.CloseCurrentScreen);
        (Top, Right, Width, Height) = (24, 24, 84, 84);
        Look = new SkinLook(new Skin.CloseButton());
    }

    protected override void ShowState() => Scale = IsPressed ? 0.9 : 1;
}

/// <summary>A shortcut at the side of the screen.</summary>
public sealed class RoundButton : Pressable
{
    private readonly string _icon;

    public RoundButton(string icon)
    {
        (Name, _icon) = (icon, icon);
        (Width, Height) = (112, 112);
        ShowState();
    }

    public string? Badge
    {
        get;
        set
        {
            field = value;
            ShowState();
        }
    }

    protected override void ShowState()
    {
        Look = new SkinLook(new Skin.RoundButton(Velmora.Art.Catalogue.Find(_icon)) { Badge = Badge });
        Scale = IsPressed ? 0.9 : 1;
    }
}

/// <summary>A bubble with a picture over something on the map.</summary>
public sealed class BubbleButton : Pressable
{
    private static readonly Velmora.Art.Picture Nothing = new("nothing", _ => { });

    private readonly Image _icon;

    public BubbleButton()
    {
        (Width, Height, Look) = (96, 96, new SkinLook(new Skin.Bubble(Nothing)));
        Children = [_icon = new Image { Width = 64 }];
    }

    public Look? Icon
    {
        set => _icon.Look = value;
    }

    protected override void ShowState() => Scale = IsPressed ? 0.9 : 1;
}
