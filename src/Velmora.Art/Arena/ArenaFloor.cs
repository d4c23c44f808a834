namespace Velmora.Art.Arena;

/// <summary>
/// Where two teams face each other; the other one stands at the far end. It is three screens wide: a narrow window shows the one in
/// the middle, a wide one what goes on to the left and to the right of it.
/// </summary>
internal static class ArenaFloor
{
    public const double Height = FullScreen.Height;

    public const double Left = -FullScreen.Width;
    public const double Right = 2 * FullScreen.Width;

    /// <summary>Where the floor begins.</summary>
    public const double Edge = 640;

    /// <summary>Of the ring, between the teams.</summary>
    public static readonly Point Middle = (FullScreen.Middle, 1090);

    /// <summary>All lines that lead away from the viewer meet there.</summary>
    private static readonly Point Vanishing = (FullScreen.Middle, 60);

    /// <summary>One of its screens. Those at the sides are painted as in a mirror, since that is how the game shows them.</summary>
    /// <param name="name">Of the picture.</param>
    /// <param name="side">Left of the middle below 0, right of it above.</param>
    /// <param name="recipe">Paints all three, and is told which one is wanted.</param>
    public static Picture Screen(string name, int side, Action<Painter, int> recipe) =>
        FullScreen.Create(name, painter => painter.Mirrored(side, () => recipe(painter, side)));

    /// <summary>For what is as wide as one screen: at the sides it goes on in its mirror image, so that the same shapes meet.</summary>
    public static void Mirrored(this Painter painter, int side, Action paint) => painter.Transformed(
        side switch
        {
            0 => SKMatrix.Identity,
            < 0 => new SKMatrix(-1, 0, (float)FullScreen.Overlap, 0, 1, 0, 0, 0, 1),
            _ => new SKMatrix(-1, 0, (float)(Right - FullScreen.Overlap), 0, 1, 0, 0, 0, 1),
        },
        paint);

    /// <summary>From one end to the other.</summary>
    public static void Band(this Painter painter, double top, double height, Brush brush) =>
        painter.Rectangle(Left, top, Right - Left, height, brush);

    /// <summary>Fills the floor from its far end to the viewer.</summary>
    public static void Floor(this Painter painter, Brush brush) => painter.Band(Edge, Height - Edge, brush);

    /// <summary>Joints between slabs, wider apart the nearer they are.</summary>
    public static void Slabs(this Painter painter, SKColor colour)
    {
        const double SlabWidth = 235;
        var share = (Edge - Vanishing.Y) / (Height - Vanishing.Y);
        for (var line = -30; line <= 30; line++)
        {
            painter.Line([(Vanishing.X + line * SlabWidth * share, Edge), (Vanishing.X + line * SlabWidth, Height)], colour, width: 2.4);
        }

        for (double y = Edge + 26, step = 34; y < Height; y += step, step *= 1.22)
        {
            painter.Line([(Left, y), (Right, y)], colour, width: 2.4);
        }
    }

    /// <summary>One half of the ring lies in the light of one team, the other half in that of the other.</summary>
    public static void TeamLights(this Painter painter, SKColor far, SKColor near)
    {
        painter.Glow(Middle.X, 800, 900, 330, far, strength: 0.42);
        painter.Glow(Middle.X, 1560, 1000, 520, near, strength: 0.4);
    }

    /// <summary>A ring painted on the floor, with a lamp every few steps.</summary>
    public static void Ring(this Painter painter, double radiusX, double radiusY, SKColor far, SKColor near, int lamps)
    {
        var light = Brush.Down(far, far, near, near).At(0, 0.42f, 0.58f, 1);
        painter.OvalLine(Middle.X, Middle.Y, radiusX, radiusY, Palette.Ink.Opacity(0.4), width: 34);
        painter.OvalLine(Middle.X, Middle.Y, radiusX, radiusY, light, width: 9);
        painter.OvalLine(Middle.X, Middle.Y, radiusX - 34, radiusY - 20, Palette.White.Opacity(0.16), width: 5);
        for (var i = 0; i < lamps; i++)
        {
            var (x, y) = Middle.Around(radiusX, radiusY, (i + 0.5) * Math.Tau / lamps);
            var colour = y < Middle.Y ? far : near;
            var size = 0.8 + 0.4 * (y - Middle.Y + radiusY) / (2 * radiusY);
            painter.Glow(x, y, 42 * size, 30 * size, colour, strength: 0.9);
            painter.Oval(x, y, 9 * size, 6.5 * size, colour.Lighter(0.75));
        }
    }

    /// <summary>A path drawn in a box of 100 by 100, painted flat on the floor in the middle of the ring.</summary>
    public static void FloorSign(this Painter painter, SKPath emblem, double width, Brush brush, double line)
    {
        const double Flatness = 0.56;
        var laid = emblem.Transformed(SKMatrix.CreateScaleTranslation(
            (float)(width / 100),
            (float)(width / 100 * Flatness),
            (float)(Middle.X - width / 2),
            (float)(Middle.Y - width / 2 * Flatness)));
        painter.Stroke(laid, brush, line);
    }

    /// <summary>Darkens what lies under the panels, so that they can be read.</summary>
    public static void ShadeBorders(this Painter painter)
    {
        var clear = Palette.Ink.Opacity(0);
        painter.Band(0, 260, Brush.Down(Palette.Ink.Opacity(0.75), clear));
        painter.Band(1640, Height - 1640, Brush.Down(clear, Palette.Ink.Opacity(0.85)));
    }
}
