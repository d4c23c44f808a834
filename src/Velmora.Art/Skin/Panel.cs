namespace Velmora.Art.Skin;

/// <summary>Dark glass with a soft shadow and a bright edge. Main panels have gold ticks in their corners.</summary>
public sealed record Panel : Piece
{
    private const double TickLength = 26;
    private const double TickInset = 9;

    public double Cut { get; init; } = 26;

    public bool HasTicks { get; init; } = true;

    public override SKRect Reach(SKRect area) => area.Grown(left: 10, top: 3, right: 10, bottom: 21);

    public override void Draw(Painter painter, SKRect area)
    {
        for (var blur = 3; blur > 0; blur--)
        {
            var shadow = area.Grown(blur * 3, blur).Moved(0, 4 + blur * 4);
            painter.Fill(Shape.CutCorners(shadow, Cut), Palette.Ink.Opacity(0.16));
        }

        var shape = Shape.CutCorners(area, Cut);
        var glass = Brush.Down(Glass.Bright.Opacity(0.95), Glass.Middle.Opacity(0.95), Glass.Deep.Opacity(0.95));
        var edge = Brush.Down(Glass.BrightEdge, Glass.Edge.Opacity(0.75), Rgb(0x5546b8).Opacity(0.8));
        painter.Fill(shape, glass.At(0, 0.22f, 1));
        DrawReflection(painter, area);
        painter.Stroke(shape, edge.At(0, 0.3f, 1), width: 2.5);
        if (HasTicks)
        {
            DrawTicks(painter, area.Grown(-TickInset, -TickInset), Cut - 4);
        }
    }

    private void DrawReflection(Painter painter, SKRect area)
    {
        const double Inset = 3;
        var bottom = area.Top + Math.Min(area.Height - Inset, 150);
        painter.Polygon(
            [
                (area.Left + Cut, area.Top + Inset),
                (area.Right - Cut, area.Top + Inset),
                (area.Right - Inset, area.Top + Cut),
                (area.Right - Inset, bottom),
                (area.Left + Inset, bottom),
                (area.Left + Inset, area.Top + Cut),
            ],
            Brush.Down(Palette.White.Opacity(0.11), Palette.White.Opacity(0)));
    }

    private static void DrawTicks(Painter painter, SKRect area, double cut)
    {
        foreach (var (x, right) in new[] { (area.Left, 1), (area.Right, -1) })
        {
            foreach (var (y, down) in new[] { (area.Top, 1), (area.Bottom, -1) })
            {
                painter.Line(
                    [
                        (x, y + down * (cut + TickLength)),
                        (x, y + down * cut),
                        (x + right * cut, y),
                        (x + right * (cut + TickLength), y),
                    ],
                    Palette.Gold,
                    width: 2.6);
            }
        }
    }
}

/// <summary>A part of a panel that belongs together: a little brighter than its ground.</summary>
public sealed record InnerPanel : Piece
{
    private const double Cut = 18;

    public override void Draw(Painter painter, SKRect area)
    {
        var shape = Shape.CutCorners(area, Cut);
        painter.Fill(shape, Brush.Down(Rgb(0x362c86).Opacity(0.75), Rgb(0x211a5a).Opacity(0.75)));
        painter.Stroke(shape, Brush.Down(Glass.Edge.Opacity(0.6), Glass.Edge.Opacity(0.2)), width: 2);
    }
}

/// <summary>A sunken field for an icon, a list or a text.</summary>
public sealed record Well : Piece
{
    public double Cut { get; init; } = 14;

    /// <summary>The one that is written in has a bright edge.</summary>
    public bool IsLit { get; init; }

    public override void Draw(Painter painter, SKRect area)
    {
        var shape = Shape.CutCorners(area, Cut);
        painter.Fill(shape, Palette.Ink.Opacity(0.72));
        painter.Stroke(shape, IsLit ? Palette.Cyan : Rgb(0x6f62d0).Opacity(0.45), width: IsLit ? 3 : 2);
        painter.Line(
            [(area.Left + Cut, area.Bottom), (area.Right - Cut, area.Bottom)],
            Glass.BrightEdge.Opacity(0.3),
            width: 2);
    }
}

/// <summary>A gold diamond on a line that fades to both sides.</summary>
public sealed record Divider : Piece
{
    private const double Gap = 20;

    public override SKRect Reach(SKRect area) => area.Grown(2, 10);

    public override void Draw(Painter painter, SKRect area)
    {
        var (x, y) = (area.MidX, area.MidY);
        painter.Polygon([(x, y - 9), (x + 9, y), (x, y + 9), (x - 9, y)], Palette.Gold);
        DrawLine(painter, x - Gap, y, area.Left);
        DrawLine(painter, x + Gap, y, area.Right);
    }

    internal static void DrawLine(Painter painter, double start, double y, double end) => painter.Line(
        [(start, y), (end, y)],
        Brush.Between((start, y), (end, y), Palette.Gold, Palette.Gold.Opacity(0)),
        width: 2.6);
}
