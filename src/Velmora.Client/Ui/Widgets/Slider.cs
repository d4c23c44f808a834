namespace Velmora.Ui;

/// <summary>A share from 0 to 1 that the player sets by dragging or by a tap on its line.</summary>
public sealed class Slider : Node
{
    private const double KnobWidth = 64;

    private readonly ProgressBar _bar;
    private readonly Node _knob;

    public Slider()
    {
        (Height, StopsTouches) = (76, true);
        Children =
        [
            _bar = new ProgressBar(Palette.Blue) { Left = KnobWidth / 4, Right = KnobWidth / 4, Height = 30 },
            _knob = new Node { Left = 0, Width = KnobWidth, Height = 64, Look = new SkinLook(new Skin.Key(Tone.Gold)) },
        ];
    }

    /// <summary>While the player moves it.</summary>
    public Action<double>? Changed { get; set; }

    public double Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            _bar.Share = field;
            _knob.X = field * (Width - KnobWidth);
        }
    }

    protected override void OnEnabled() => Value = Value;

    protected override bool OnBeginDrag(Touch touch) => Math.Abs(touch.Way.X) > Math.Abs(touch.Way.Y);

    protected override void OnDrag(Touch touch) => Follow(touch);

    protected override void OnPointerClick(Touch touch) => Follow(touch);

    private void Follow(Touch touch)
    {
        var left = ScreenPosition.X - Width / 2;
        Value = (touch.Place.X - left - KnobWidth / 2) / (Width - KnobWidth);
        Changed?.Invoke(Value);
    }
}
