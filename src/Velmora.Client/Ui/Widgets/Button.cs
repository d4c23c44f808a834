namespace Velmora.Ui;

/// <summary>
/// A thick key with a text and, if it is said, a picture before it and a price in gold after it. Its text is looked up by
/// key; code that composes a text sets <see cref="Text"/>. The letters follow the height of the key, and long texts shrink.
/// </summary>
public class Button : TweenButton
{
    private const double UsualHeight = 112;
    private const double LeastWidth = 220;
    private const double Margin = 28;

    /// <summary>Most answers come sooner, and a button that only blinks looks broken.</summary>
    private const double SecondsWithoutLoader = 0.3;

    private readonly Node _face;
    private readonly Row _content;
    private readonly Image _icon, _coin;
    private readonly Label _label, _price;
    private readonly Loader _loader;

    private Tone _tone;
    private double _height = UsualHeight;
    private bool _isAsking;

    public Button(string key = "", Tone colour = Tone.Green)
    {
        _tone = colour;
        Children =
        [
            _face = new Node
            {
                Left = Margin,
                Right = Margin,
                Children =
                [
                    _content = new Row
                    {
                        Gap = 12,
                        Children =
                        [
                            _icon = new Image { Height = 60, IsActive = false },
                            _label = key.Length > 0 ? new LocalizeString(key, Letters.Name) : new Label("", Letters.Name),
                            _coin = new Image(Pictures.Icon("gold")) { Height = 60, IsActive = false },
                            _price = new Label("", Letters.Name) { IsActive = false },
                        ],
                    },
                    _loader = new Loader { Width = 60, Height = 60, IsActive = false },
                ],
            },
        ];
        if (key.Length > 0)
        {
            Name = key;
        }

        _label.Shrinks = true;
        ShowState();
    }

    public string Text
    {
        get => _label.Text;
        set => _label.Text = value;
    }

    public Tone Tone
    {
        set
        {
            _tone = value;
            ShowState();
        }
    }

    /// <summary>The name of the picture before the text, if there is one.</summary>
    public string Icon
    {
        set => (_icon.Look, _icon.IsActive) = (value.Length > 0 ? Pictures.Icon(value) : null, value.Length > 0);
    }

    /// <summary>What it costs in gold.</summary>
    public long? Price
    {
        set
        {
            _price.Text = value is { } gold ? Notation.SpacedNumber(gold) : "";
            _coin.IsActive = _price.IsActive = value is not null;
        }
    }

    /// <summary>A locked one shows a lock and does nothing: what it leads to comes later in the game.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            (field, IsInteractable) = (value, !value);
            (_icon.Look, _icon.IsActive) = (Pictures.Icon("lock"), value);
        }
    }

    /// <summary>The server is still asked what it says or does.</summary>
    public bool IsWaiting
    {
        set => (_loader.IsActive, _content.IsVisible, IsResting) = (value, !value, value);
    }

    /// <summary>
    /// What a tap asks of the server, if anything. The button takes no further tap until the answer is there, or can't come any more.
    /// </summary>
    public Func<WssRequest?> Asks
    {
        set => Tapped = () =>
        {
            if (!_isAsking && value() is { } request)
            {
                Run(C_WaitFor(request));
            }
        };
    }

    protected override double? ContentWidth(double space) =>
        Math.Min(space, Math.Max(LeastWidth, (_content.WantedWidth() ?? 0) + 2 * Margin));

    protected override double? ContentHeight(double width) => UsualHeight;

    protected override void PlaceChildren(SKRect inside)
    {
        _height = inside.Height;
        FitLetters();
        base.PlaceChildren(inside);
    }

    protected override void ShowState()
    {
        var state = (IsInteractable, IsPressed) switch
        {
            (false, _) => Skin.KeyState.Disabled,
            (true, true) => Skin.KeyState.Pressed,
            _ => Skin.KeyState.Normal,
        };
        Look = new SkinLook(new Skin.Key(_tone, state));
        _face.Y = Skin.Key.PressDepth / 2 - (IsPressed ? Skin.Key.PressDepth : 0);
        _icon.Opacity = _coin.Opacity = IsInteractable ? 1 : 0.5;
        FitLetters();
    }

    private async Routine C_WaitFor(WssRequest request)
    {
        _isAsking = true;
        var patience = Stage.Time + SecondsWithoutLoader;
        await Wait.Until(() => request.IsOver || Stage.Time >= patience);
        IsWaiting = !request.IsOver;
        await Wait.Until(() => request.IsOver);
        (_isAsking, IsWaiting) = (false, false);
    }

    private void FitLetters()
    {
        var style = Letters.OnKey(IsInteractable ? _tone : Tone.Grey) with { Size = Math.Round(_height * 0.45) };
        (_label.Style, _price.Style) = (style, style);
        _icon.Height = _coin.Height = Math.Round(_height * 0.56);
    }
}
