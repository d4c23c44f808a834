namespace Velmora.Ui;

/// <summary>The ribbon with the name of a screen, on the upper edge of its panel.</summary>
public sealed class TitleRibbon : Node
{
    private const double MARGIN = 64;

    private readonly TitleText title;

    /// <param name="p_key">Of its text; none if code composes it.</param>
    public TitleRibbon(string p_key = "")
    {
        (Top, Width, Height) = (-46, 820, 104);
        Children = [title = new TitleText { Key = p_key, Left = MARGIN, Right = MARGIN, Shrinks = true }];
    }

    public string Key
    {
        set => title.Key = value;
    }

    public string Text
    {
        set => title.Text = value;
    }

    /// <summary>For what players have written.</summary>
    public bool IsPlain
    {
        init => title.IsPlain = value;
    }

    protected override bool DependsOnChildren => true;

    protected override void PlaceChildren(SKRect p_inside)
    {
        base.PlaceChildren(p_inside);
        var width = Math.Min(title.WantedWidth() ?? 0, p_inside.Width - 2 * MARGIN);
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
