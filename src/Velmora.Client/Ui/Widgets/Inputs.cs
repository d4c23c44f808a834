namespace Velmora.Ui;

/// <summary>One line that the player writes, in a sunken field.</summary>
public sealed class InputField : TextField
{
    public InputField()
        : base(Letters.Sentence, Letters.Hint)
    {
        Height = 100;
        Look = new SkinLook(new Skin.Well());
    }
}

/// <summary>On or off, with a key that slides.</summary>
public sealed class Switch : Toggle
{
    private const double KeyWidth = 78;
    private const double Way = 200 - KeyWidth;

    private readonly Node _key;

    public Switch()
    {
        (Width, Height) = (200, 72);
        Children = [_key = new Node { Left = 0, Width = KeyWidth, Height = 68, Look = new SkinLook(new Skin.Key(Tone.Blue)) }];
        ShowState();
    }

    protected override void ShowState()
    {
        Look = new SkinLook(new Skin.SwitchTrack(IsOn));
        if (IsEnabled)
        {
            _key.MoveXTo(IsOn ? Way : 0, seconds: 0.15);
        }
        else
        {
            _key.X = IsOn ? Way : 0;
        }
    }

    protected override void OnPointerClick(Touch touch)
    {
        AudioManager.PlaySound("ButtonTap");
        base.OnPointerClick(touch);
    }
}

/// <summary>A box to tick, with what it means beside it.</summary>
public sealed class CheckBox : Toggle
{
    private readonly Node _box;

    public CheckBox(string key)
    {
        Height = 76;
        Children =
        [
            new Row
            {
                Left = 0,
                Right = 0,
                Gap = 22,
                Children =
                [
                    _box = new Node { Width = 64, Height = 64 },
                    new LocalizeString(key, Letters.Sentence) { Grow = 1, Align = Align.Left, Shrinks = true },
                ],
            },
        ];
        ShowState();
    }

    protected override void ShowState()
    {
        _box.Look = new SkinLook(new Skin.CheckBox(IsOn));
        _box.Scale = IsPressed ? 0.9 : 1;
    }

    protected override void OnPointerClick(Touch touch)
    {
        AudioManager.PlaySound("ButtonTap");
        base.OnPointerClick(touch);
    }
}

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
