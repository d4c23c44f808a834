namespace Velmora.Art.Skin;

/// <summary>A boss who says something: the frame holds the shoulders, the head rises out of it.</summary>
public sealed record Speaker(Boss Boss) : Piece
{
    private const double Cut = 22;
    private const double Border = 4;

    /// <summary>How much of the whole height the frame takes, from below.</summary>
    private const double FrameShare = 0.76;

    public override SKRect Reach(SKRect area) => area.Grown(left: 3, top: 3, right: 3, bottom: 10);

    public override void Draw(Painter painter, SKRect area)
    {
        var height = area.Height * FrameShare;
        var frame = Shape.Area(area.Left, area.Bottom - height, area.Width, height);
        var shape = Shape.CutCorners(frame, Cut);
        painter.Fill(shape.Moved(0, 8), Palette.Ink.Opacity(0.5));
        painter.Framed(shape, () => painter.At(frame.Left, frame.Top, scale: 1, degrees: 0, () =>
            painter.Backdrop(Boss.Backdrop, frame.Width, frame.Height)));
        painter.Stroke(shape, Brush.Down(Palette.PaleGold, Palette.Gold), Border);

        var scale = area.Height / Boss.PortraitHeight;
        painter.Framed(Opening(area, frame), () =>
            painter.Place(Boss.Bust, area.MidX - Boss.PortraitWidth * scale / 2, area.Top, scale));
    }

    /// <summary>What is inside the frame, and the head in front of its upper edge.</summary>
    private static SKPath Opening(SKRect area, SKRect frame)
    {
        var inside = Shape.CutCorners(frame.Grown(-Border / 2, -Border / 2), Cut - 1);
        return inside.With(Shape.Rectangle(
            area.Left + Cut, area.Top - Cut, area.Width - 2 * Cut, frame.Top - area.Top + 2 * Cut));
    }
}

/// <summary>A part of the glass with a point to the left: what the one beside it says.</summary>
public sealed record SpokenWords : Piece
{
    private const double Cut = 20;
    private const double Point = 26;

    public override SKRect Reach(SKRect area) => area.Grown(left: Point + 3, top: 2, right: 2, bottom: 2);

    public override void Draw(Painter painter, SKRect area)
    {
        var point = Shape.Polygon(
            [(area.Left + 2, area.MidY - Point), (area.Left - Point, area.MidY), (area.Left + 2, area.MidY + Point)]);
        var plate = Shape.CutCorners(area, Cut).With(point);
        painter.Fill(plate, Brush.Down(Rgb(0x4a3cb4).Opacity(0.6), Rgb(0x2c2372).Opacity(0.6)));
        painter.Stroke(plate, Brush.Down(Glass.BrightEdge.Opacity(0.7), Glass.Edge.Opacity(0.25)), width: 2.4);
    }
}
