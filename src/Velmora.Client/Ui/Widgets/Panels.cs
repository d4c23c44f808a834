namespace Velmora.Ui;

/// <summary>Dark glass on which the controls of a screen stand.</summary>
public class Panel : Node
{
    public Panel() => (Look, StopsTouches) = (new SkinLook(new Skin.Panel()), true);
}

/// <summary>A panel as high as its first child, whatever that shows.</summary>
public sealed class FittedPanel : Panel
{
    protected override bool DependsOnChildren => true;

    protected override double? ContentHeight(double width) => Children[0].WantedHeight(width);
}

/// <summary>A part of a panel that belongs together.</summary>
public sealed class InnerPanel : Node
{
    public InnerPanel() => Look = new SkinLook(new Skin.InnerPanel());
}

/// <summary>A sunken field for an icon, a list or a text.</summary>
public sealed class Well : Node
{
    public Well() => Look = new SkinLook(new Skin.Well());
}

/// <summary>A gold line between two parts.</summary>
public sealed class Divider : Node
{
    public Divider() => (Height, Look) = (24, new SkinLook(new Skin.Divider()));
}

/// <summary>The ribbon with the name of a screen, on the upper edge of its panel.</summary>
public sealed class TitleRibbon : Node
{
    private const double Margin = 64;

    private readonly TitleText _title;

    /// <param name="key">Of its text; none if code composes it.</param>
    public TitleRibbon(string key = "")
    {
        (Top, Width, Height) = (-46, 820, 104);
        Children = [_title = new TitleText { Key = key, Left = Margin, Right = Margin, Shrinks = true }];
    }

    public string Key
    {
        set => _title.Key = value;
    }

    public string Text
    {
        set => _title.Text = value;
    }

    protected override bool DependsOnChildren => true;

    protected override void PlaceChildren(SKRect inside)
    {
        base.PlaceChildren(inside);
        var width = Math.Min(_title.WantedWidth() ?? 0, inside.Width - 2 * Margin);
        Look = new SkinLook(new Skin.TitleRibbon(width));
    }

    /// <summary>The font has only capitals; languages without them don't mind.</summary>
    private sealed class TitleText() : Label("", Letters.Title)
    {
        public string Key
        {
            get;
            set
            {
                field = value;
                ShowText();
            }
        } = "";

        protected override void OnEnabled() => ShowText();

        private void ShowText() => Text = Key.Length > 0 ? LocalizationManager.GetKeyValue(Key) : Text;
    }
}
