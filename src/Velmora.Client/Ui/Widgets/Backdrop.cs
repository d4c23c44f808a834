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

    /// <summary>So that nothing looks out between two of them.</summary>
    private const double OVERLAP = 2;

    /// <param name="p_place">What it shows.</param>
    /// <param name="p_beside">What goes on at its sides, if that isn't the same.</param>
    public Backdrop(Look p_place, Look? p_beside = null)
    {
        (Width, Height) = (WIDTH, HEIGHT);
        Children =
        [
            .. Enumerable.Range(1, COPIES).SelectMany(place => Copies(p_beside ?? p_place, place)),
            .. Dusk(Skin.Edge.Left, -1),
            .. Dusk(Skin.Edge.Right, 1),
            .. new[] { -1, 1 }.Select(side => new Image(p_place)
            {
                Width = WIDTH, Height = HEIGHT, Y = side * (HEIGHT - OVERLAP), ScaleY = -1,
            }),
            new Image(p_place) { Width = WIDTH, Height = HEIGHT },
        ];
    }

    private static IEnumerable<Node> Copies(Look p_look, int p_place) => new[] { -p_place, p_place }.Select(place => new Image(p_look)
    {
        Width = WIDTH, Height = HEIGHT, X = place * (WIDTH - OVERLAP), ScaleX = place % 2 == 0 ? 1 : -1,
    });

    private static IEnumerable<Node> Dusk(Skin.Edge p_edge, int p_side) =>
    [
        new Node { Width = WIDTH, Height = HEIGHT, X = p_side * WIDTH, Look = new SkinLook(new Skin.Shade(p_edge, DARKNESS)) },
        new Node
        {
            Width = COPIES * WIDTH, Height = HEIGHT, X = p_side * (COPIES + 3) * WIDTH / 2, Look = new Fill(Palette.Ink), Opacity = DARKNESS,
        },
    ];
}
