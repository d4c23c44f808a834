namespace Velmora.Ui;

/// <summary>A share from 0 to 1 that the player sets by dragging or by a tap on its line.</summary>
public sealed class Slider : Node
{
    private const double KNOB_WIDTH = 64;

    private readonly ProgressBar bar;
    private readonly Node knob;

    public Slider()
    {
        (Height, StopsTouches) = (76, true);
        Children =
        [
            bar = new ProgressBar(Palette.Blue) { Left = KNOB_WIDTH / 4, Right = KNOB_WIDTH / 4, Height = 30 },
            knob = new Node { Left = 0, Width = KNOB_WIDTH, Height = 64, Look = new SkinLook(new Skin.Key(Tone.Gold)) },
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
            bar.Share = field;
            knob.X = field * (Width - KNOB_WIDTH);
        }
    }

    protected override void OnEnabled() => Value = Value;

    protected override bool OnBeginDrag(Touch p_touch) => Math.Abs(p_touch.Way.X) > Math.Abs(p_touch.Way.Y);

    protected override void OnDrag(Touch p_touch) => Follow(p_touch);

    protected override void OnPointerClick(Touch p_touch) => Follow(p_touch);

    private void Follow(Touch p_touch)
    {
        var left = ScreenPosition.X - Width / 2;
        Value = (p_touch.Place.X - left - KNOB_WIDTH / 2) / (Width - KNOB_WIDTH);
        Changed?.Invoke(Value);
    }
}
