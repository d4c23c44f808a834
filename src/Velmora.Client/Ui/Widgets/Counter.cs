namespace Velmora.Ui;

/// <summary>How much the player has of something. The picture hangs over the left edge.</summary>
public class Counter : Node
{
    private const double PLATE_HEIGHT = 58;

    private readonly Image icon;
    private readonly Label valueLabel;
    private readonly SignButton plus;

    public Counter(string p_icon)
        : this(p_icon, new Label("", Letters.Number)) { }

    /// <param name="p_icon">The name of its picture.</param>
    /// <param name="p_value">A label that knows its number by itself.</param>
    protected Counter(string p_icon, Label p_value)
    {
        (Height, Look) = (PLATE_HEIGHT, new SkinLook(new Skin.CounterPlate()));
        (p_value.Grow, p_value.Shrinks) = (1, true);
        Children =
        [
            icon = new Image(Pictures.Icon(p_icon)) { Left = -12, Width = 72 },
            new Row
            {
                Left = 66,
                Right = 16,
                Gap = 10,
                Children = [valueLabel = p_value, plus = new SignButton("plus") { Width = 44, Height = 44, X = 8, IsActive = false }],
            },
        ];
    }

    /// <summary>Where what is gained arrives.</summary>
    public Node Icon => icon;

    public string Text
    {
        set => valueLabel.Text = value;
    }

    /// <summary>Leads to where one gets more of it.</summary>
    public Action? PlusTapped
    {
        set => (plus.Tapped, plus.IsActive) = (value, value is not null);
    }

    /// <summary>How full the store is, from 0 to 1.</summary>
    public double? StoreShare
    {
        set
        {
            Look = new SkinLook(new Skin.CounterPlate { StoreShare = value });
            valueLabel.Y = value is null ? 0 : 3;
        }
    }
}
