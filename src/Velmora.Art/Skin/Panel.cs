namespace Velmora.Art.Skin;

/// <summary>Dark glass with a soft shadow and a bright edge. Main panels have gold ticks in their corners.</summary>
public sealed record Panel : Piece
{
    private const double TickLength = 26;
    private const double TickInset = 9;

    public double Cut { get; init; } = 26;

    public bool HasTicks { get; init; } = true;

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
        var bottom = area.Top + Math.Min(area.Height, 150);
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

/// <summary>A sunken field for an icon or a list.</summary>
public sealed record Well : Piece
{
    public double Cut { get; init; } = 14;

    public override void Draw(Painter painter, SKRect area)
    {
        var shape = Shape.CutCorners(area, Cut);
        painter.Fill(shape, Palette.Ink.Opacity(0.72));
        painter.Stroke(shape, Rgb(0x6f62d0).Opacity(0.45), width: 2);
        painter.Line(
            [(area.Left + Cut, area.Bottom), (area.Right - Cut, area.Bottom)],
            Glass.BrightEdge.Opacity(0.3),
            width: 2);
    }
}
