namespace Velmora.Art.Skin;

/// <summary>A light card whose point shows what it is about.</summary>
/// <param name="PointShare">Where the point sits on the edge, from 0 at the left to 1.</param>
public sealed record SpeechCard(double PointShare = 0.5) : Piece
{
    private const double PointHeight = 24;
    private const double PointWidth = 40;

    /// <summary>Whether the thing that it is about lies above it.</summary>
    public bool PointsUp { get; init; }

    public override SKRect Reach(SKRect area) =>
        area.Grown(left: 2, top: PointsUp ? PointHeight + 1 : 2, right: 2, bottom: PointHeight + 7);

    public override void Draw(Painter painter, SKRect area)
    {
        var x = area.Left + 36 + (area.Width - 72) * PointShare;
        var (foot, tip) = PointsUp
            ? (area.Top + 1, area.Top - PointHeight)
            : (area.Bottom - 1, area.Bottom + PointHeight);
        var point = Shape.Polygon([(x - PointWidth / 2, foot), (x + PointWidth / 2, foot), (x, tip)]);
        var card = Shape.CutCorners(area, 16).With(point);
        painter.Fill(card.Moved(0, 6), Palette.Ink.Opacity(0.45));
        painter.Fill(card, Brush.Down(Palette.White, Rgb(0xe9e1ff)));
        painter.Stroke(Shape.CutCorners(area.Grown(-4, -4), 13), Palette.Gold, width: 2.5);
    }

    /// <summary>What is written on it: the heading and the rest.</summary>
    public static SKColor HeadingInk { get; } = Rgb(0x2c1c78);

    public static SKColor TextInk { get; } = Rgb(0x4b3f8a);
}

/// <summary>Dark glass whose point shows what it explains.</summary>
/// <param name="PointX">How far the point stands from the left edge.</param>
public sealed record TooltipCard(double PointX, bool PointsUp) : Piece
{
    private const double Cut = 16;
    private const double PointHeight = 22;
    private const double PointWidth = 44;

    public override SKRect Reach(SKRect area) => area.Grown(left: 8, top: PointHeight + 4, right: 8, bottom: PointHeight + 16);

    public override void Draw(Painter painter, SKRect area)
    {
        var x = area.Left + Math.Clamp(PointX, Cut + PointWidth / 2, area.Width - Cut - PointWidth / 2);
        var (foot, tip) = PointsUp ? (area.Top + 2, area.Top - PointHeight) : (area.Bottom - 2, area.Bottom + PointHeight);
        var point = Shape.Polygon([(x - PointWidth / 2, foot), (x + PointWidth / 2, foot), (x, tip)]);
        var card = Shape.CutCorners(area, Cut).With(point);
        painter.Fill(Shape.CutCorners(area.Grown(5, 3), Cut).Moved(0, 10), Palette.Ink.Opacity(0.45));
        painter.Fill(card, Brush.Down(Rgb(0x3a2f92), Rgb(0x1a1350)));
        painter.Stroke(card, Palette.Gold, width: 3);
    }
}

/// <summary>A bubble over a building: something is ready. Its point ends a little below its area.</summary>
public sealed record Bubble(SKColor Frame) : Piece
{
    private const double Halo = 1.7;

    public override SKRect Reach(SKRect area)
    {
        var halo = area.Width / 2 * (Halo - 1);
        return area.Grown(halo, halo, halo, Math.Max(halo, 28));
    }

    public override void Draw(Painter painter, SKRect area)
    {
        var (x, y, radius) = ((double)area.MidX, (double)area.MidY, area.Width / 2.0);
        var point = Shape.Polygon([(x - 14, y + radius * 0.8), (x + 14, y + radius * 0.8), (x, y + radius + 20)]);
        var bubble = Shape.Circle(x, y, radius).With(point);
        painter.Glow(x, y, radius * Halo, Frame, strength: 0.55);
        painter.Fill(bubble.Moved(0, 5), Palette.Ink.Opacity(0.5));
        painter.Fill(bubble, Brush.Down(Palette.White, Rgb(0xcfc4ff)));
        painter.Stroke(bubble, Frame, width: 3.6);
    }
}

/// <summary>The star of a heavy blow, with a number on it.</summary>
public sealed record Burst : Piece
{
    private const int Points = 12;

    public override SKRect Reach(SKRect area) => area.Grown(12, 12);

    public override void Draw(Painter painter, SKRect area)
    {
        var scale = SKMatrix.CreateScale(1, area.Height / area.Width, area.MidX, area.MidY);
        SKPath Star(double radius) =>
            Shape.Star(area.MidX, area.MidY, radius, waist: 0.66, Points).Transformed(scale);
        var radius = area.Width / 2.0;
        painter.Fill(Star(radius + 10), Palette.White);
        painter.Fill(Star(radius), Palette.Gold);
        painter.Fill(Star(radius * 0.82), Brush.Down(Rgb(0xff8a3d), Rgb(0xff4a2f)));
    }
}
