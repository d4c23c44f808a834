namespace Velmora.Art.Skin;

/// <summary>A ribbon with folded ends for a rank or news, good or bad.</summary>
public sealed record NewsRibbon(Tone Tone) : Piece
{
    public override SKRect Reach(SKRect area) => area.Grown(left: 3, top: 3, right: 3, bottom: Drop(area) + 3);

    public override void Draw(Painter painter, SKRect area)
    {
        var colours = ToneColours.Of(Tone);
        var end = area.Height * 0.85;
        DrawEnd(painter, area, area.Left, end, colours);
        DrawEnd(painter, area, area.Right, -end, colours);

        var (left, width) = (area.Left + end, area.Width - 2 * end);
        painter.Rectangle(left, area.Top, width, area.Height, Brush.Down(colours.Top, colours.Bottom));
        painter.Rectangle(left, area.Top, width, area.Height * 0.42, Palette.White.Opacity(0.16));
        foreach (var seam in new[] { area.Top + 8, area.Bottom - 8 })
        {
            painter.Rectangle(left, seam - 1.5, width, 3, colours.Edge.Opacity(0.7));
        }
    }

    /// <summary>How much lower the ends hang.</summary>
    private static double Drop(SKRect area) => area.Height * 0.2;

    /// <summary>One end with its notch, and the fold in the shadow of the front.</summary>
    private static void DrawEnd(Painter painter, SKRect area, double edge, double length, ToneColours colours)
    {
        var (top, bottom) = (area.Top + Drop(area), area.Bottom + Drop(area));
        var (notch, fold, back) = (edge + length * 0.4, edge + length, edge + length * 1.3);
        painter.Polygon(
            [(edge, top), (back, top), (back, bottom), (edge, bottom), (notch, (top + bottom) / 2)],
            Brush.Down(colours.Bottom, colours.Lip));
        painter.Polygon([(fold, area.Bottom), (back, area.Bottom), (back, bottom)], colours.Lip.Darker(0.4));
    }
}
