namespace Velmora.Ui;

/// <summary>How much the player has of something. The picture hangs over the left edge.</summary>
public class Counter : Node
{
    private const double PlateHeight = 58;

    private readonly Image _icon;
    private readonly Label _value;
    private readonly SignButton _plus;

    public Counter(string icon)
        : this(icon, new Label("", Letters.Number)) { }

    /// <param name="icon">The name of its picture.</param>
    /// <param name="value">A label that knows its number by itself.</param>
    protected Counter(string icon, Label value)
    {
        (Height, Look) = (PlateHeight, new SkinLook(new Skin.CounterPlate()));
        (value.Grow, value.Shrinks) = (1, true);
        Children =
        [
            _icon = new Image(Pictures.Icon(icon)) { Left = -12, Width = 72 },
            new Row
            {
                Left = 66,
                Right = 16,
                Gap = 10,
                Children = [_value = value, _plus = new SignButton("plus") { Width = 44, Height = 44, X = 8, IsActive = false }],
            },
        ];
    }

    /// <summary>Where what is gained arrives.</summary>
    public Node Icon => _icon;

    public string Text
    {
        set => _value.Text = value;
    }

    /// <summary>Leads to where one gets more of it.</summary>
    public Action? PlusTapped
    {
        set => (_plus.Tapped, _plus.IsActive) = (value, value is not null);
    }

    /// <summary>How full the store is, from 0 to 1.</summary>
    public double? StoreShare
    {
        set
        {
            Look = new SkinLook(new Skin.CounterPlate { StoreShare = value });
            _value.Y = value is null ? 0 : 3;
        }
    }
}
