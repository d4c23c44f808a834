namespace Velmora.Ui;

/// <summary>
/// A place as large as the screen. In a larger window it goes on in its own mirror image, into the dark. What isn't seen of it costs
/// nothing.
/// </summary>
public sealed class Backdrop : Node
{
    private const double WIDTH = FullScreen.Width;
    private const double HEIGHT = FullScreen.Height;

    /// <summary>On each side: enough for two screens side by side.</summary>
    private const int COPIES = 3;

    private const double DARKNESS = 0.78;

    private static readonly Tint dark = Tint.Towards(Palette.Ink, DARKNESS);

    /// <param name="p_place">What it shows.</param>
    /// <param name="p_left">What goes on at its left side, if that isn't the same. It is shown in its mirror image, too.</param>
    /// <param name="p_right">And at its right side, if that is something else again.</param>
    public Backdrop(Look p_place, Look? p_left = null, Look? p_right = null)
    {
        (Width, Height) = (WIDTH, HEIGHT);
        var (left, right) = (p_left ?? p_place, p_right ?? p_left ?? p_place);
        Children =
        [
            Copy(left, -1), Dusk(Skin.Edge.Left, -1),
            Copy(right, 1), Dusk(Skin.Edge.Right, 1),
            .. Enumerable.Range(2, COPIES - 1).SelectMany(place => new[] { Copy(left, -place), Copy(right, place) }),
            .. new[] { -1, 1 }.Select(side => new Image(p_place)
            {
                Width = WIDTH, Height = HEIGHT, Y = side * (HEIGHT - FullScreen.Overlap), ScaleY = -1,
            }),
            new Image(p_place) { Width = WIDTH, Height = HEIGHT },
        ];
    }

    /// <summary>The first ones get darker and darker, the others stay so.</summary>
    private static Image Copy(Look p_look, int p_place) => new(p_look)
    {
        Width = WIDTH,
        Height = HEIGHT,
        X = p_place * (WIDTH - FullScreen.Overlap),
        ScaleX = p_place % 2 == 0 ? 1 : -1,
        Tint = Math.Abs(p_place) > 1 ? dark : null,
    };

    private static Node Dusk(Skin.Edge p_edge, int p_side) => new()
    {
        Width = WIDTH, Height = HEIGHT, X = p_side * WIDTH, Look = new SkinLook(new Skin.Shade(p_edge, DARKNESS)),
    };
}
