using Velmora.Art.Colours;

namespace Velmora.Ui;

/// <summary>
/// A thick key with a text and, if it is said, a picture before it and a price in gold after it. Its text is looked up by
/// key; code that composes a text sets <see cref="Text"/>. The letters follow the height of the key, and long texts shrink.
/// </summary>
public class Button : TweenButton
{
    private const double USUAL_HEIGHT = 112;
    private const double LEAST_WIDTH = 220;
    private const double MARGIN = 28;

    /// <summary>Most answers come sooner, and a button that only blinks looks broken.</summary>
    private const double SECONDS_WITHOUT_LOADER = 0.3;

    private readonly Node face;
    private readonly Row content;
    private readonly Image icon, coin;
    private readonly Label label, price;
    private readonly Loader loader;

    private Tone tone;
    private double height = USUAL_HEIGHT;
    private bool isAsking;

    public Button(string p_key = "", Tone p_colour = Tone.Green)
    {
        tone = p_colour;
        Children =
        [
            face = new Node
            {
                Left = MARGIN,
                Right = MARGIN,
                Children =
                [
                    content = new Row
                    {
                        Gap = 12,
                        Children =
                        [
                            icon = new Image { Height = 60, IsActive = false },
                            label = p_key.Length > 0 ? new LocalizeString(p_key, Letters.Name) : new Label("", Letters.Name),
                            coin = new Image(Pictures.Icon("gold")) { Height = 60, IsActive = false },
                            price = new Label("", Letters.Name) { IsActive = false },
                        ],
                    },
                    loader = new Loader { Width = 60, Height = 60, IsActive = false },
                ],
            },
        ];
        if (p_key.Length > 0)
        {
            Name = p_key;
        }

        label.Shrinks = true;
        ShowState();
    }

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    public Tone Tone
    {
        set
        {
            tone = value;
            ShowState();
        }
    }

    /// <summary>The name of the picture before the text, if there is one.</summary>
    public string Icon
    {
        set => (icon.Look, icon.IsActive) = (value.Length > 0 ? Pictures.Icon(value) : null, value.Length > 0);
    }

    /// <summary>What it costs in gold.</summary>
    public long? Price
    {
        set
        {
            price.Text = value is { } gold ? Notation.SpacedNumber(gold) : "";
            coin.IsActive = price.IsActive = value is not null;
        }
    }

    /// <summary>The player can't pay it now, which a red text says. A tap may lead to where that changes.</summary>
    public bool IsTooDear
    {
        get;
        set
        {
            field = value;
            FitLetters();
        }
    }

    /// <summary>The server is still asked what it says or does.</summary>
    public bool IsWaiting
    {
        set => (loader.IsActive, content.IsVisible, IsResting) = (value, !value, value);
    }

    /// <summary>
    /// What a tap asks of the server, if anything. The button takes no further tap until the answer is there, or can't come any more.
    /// </summary>
    public Func<WssRequest?> Asks
    {
        set => Tapped = () =>
        {
            if (!isAsking && value() is { } request)
            {
                Run(C_WaitFor(request));
            }
        };
    }

    protected override double? ContentWidth(double p_space) =>
        Math.Min(p_space, Math.Max(LEAST_WIDTH, (content.WantedWidth() ?? 0) + 2 * MARGIN));

    protected override double? ContentHeight(double p_width) => USUAL_HEIGHT;

    protected override void PlaceChildren(SKRect p_inside)
    {
        height = p_inside.Height;
        FitLetters();
        base.PlaceChildren(p_inside);
    }

    protected override void ShowState()
    {
        var state = (IsInteractable, IsPressed) switch
        {
            (false, _) => Skin.KeyState.Disabled,
            (true, true) => Skin.KeyState.Pressed,
            _ => Skin.KeyState.Normal,
        };
        Look = new SkinLook(new Skin.Key(tone, state));
        face.Y = Skin.Key.PressDepth / 2 - (IsPressed ? Skin.Key.PressDepth : 0);
        icon.Opacity = coin.Opacity = IsInteractable ? 1 : 0.5;
        FitLetters();
    }

    /// <summary>
    /// The second tap of a double-click asks for nothing, however quick the answer was; nor does that of somebody who lost his patience
    /// just before it came, and hasn't seen yet what it says, or what has come into the button's place.
    /// </summary>
    private async Routine C_WaitFor(WssRequest p_request)
    {
        isAsking = true;
        var patience = Stage.Time + SECONDS_WITHOUT_LOADER;
        await Wait.Until(() => p_request.IsOver || Stage.Time >= patience);
        IsWaiting = !p_request.IsOver;
        await Wait.Until(() => p_request.IsOver);
        IsWaiting = false;
        Stage.Pointer.Prolong(this);
        await Wait.Seconds(Pointer.DoubleClickSeconds);
        isAsking = false;
    }

    private void FitLetters()
    {
        var style = Letters.OnKey(IsInteractable ? tone : Tone.Grey) with { Size = Math.Round(height * 0.45) };
        style = IsTooDear ? style with { Colour = Palette.Red.Darker(0.3), Shadow = null } : style;
        (label.Style, price.Style) = (style, style);
        icon.Height = coin.Height = Math.Round(height * 0.56);
    }
}
