namespace Velmora.Ui;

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

    /// <summary>For what players have written.</summary>
    public bool IsPlain
    {
        init => _title.IsPlain = value;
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
