namespace Velmora.Ui;

/// <summary>Turns while something is awaited.</summary>
public sealed class Loader : Node
{
    private Motion? _turning;

    public Loader() => (Width, Height, Look) = (120, 120, new SkinLook(new Skin.Spinner()));

    protected override void OnEnabled() => _turning = TurnTo(Turn + 360, seconds: 1, Ease.Linear).Repeated();

    protected override void OnDisabled() => _turning?.Stop();
}

/// <summary>How far something is, with a text on it if there is one.</summary>
public class ProgressBar : Node
{
    private readonly Label _label;
    private SKColor _colour;

    public ProgressBar(SKColor colour)
    {
        (_colour, Height, Share) = (colour, 38, 0);
        Children =
        [
            _label = new Label("", Letters.SmallNumber with { Edge = Palette.Ink, EdgeWidth = 6 })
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
            Look = new SkinLook(new Skin.Bar(field, _colour));
        }
    }

    public SKColor Colour
    {
        set => (_colour, Share) = (value, Share);
    }

    public string Text
    {
        set => _label.Text = value;
    }
}

/// <summary>A rank in stars.</summary>
public sealed class StarRow : Node
{
    private readonly int _places;

    public StarRow(int places = 5)
    {
        (_places, Width, Height) = (places, 34 * places, 32);
        Earned = 0;
    }

    public int Earned
    {
        set => Look = new SkinLook(new Skin.Stars(value, _places));
    }
}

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
