namespace Velmora.Art.Skin;

/// <summary>The tab of a list; the open one is lit in gold.</summary>
public sealed record Tab(bool IsOpen = false) : Piece
{
    private const double Cut = 14;

    public override SKRect Reach(SKRect area) => area.Grown(left: 2, top: 16, right: 2, bottom: 2);

    public override void Draw(Painter painter, SKRect area)
    {
        var shape = Shape.Polygon(
        [
            (area.Left + Cut, area.Top),
            (area.Right - Cut, area.Top),
            (area.Right, area.Top + Cut),
            (area.Right, area.Bottom),
            (area.Left, area.Bottom),
            (area.Left, area.Top + Cut),
        ]);
        var glass = IsOpen
            ? Brush.Down(Rgb(0x5a48d0), Rgb(0x2c2278))
            : Brush.Down(Rgb(0x241c62).Opacity(0.95), Rgb(0x171148).Opacity(0.95));
        painter.Fill(shape, glass);
        painter.Stroke(shape, IsOpen ? Rgb(0xc9c0ff) : Glass.Edge.Opacity(0.4), width: 2.4);
        if (IsOpen)
        {
            painter.Line([(area.Left + 20, area.Top + 3), (area.Right - 20, area.Top + 3)], Palette.Gold, width: 6);
            painter.Glow(area.MidX, area.Top + 6, area.Width * 0.4, 20, Palette.Gold, strength: 0.4);
        }
    }
}

/// <summary>The line on which tabs stand.</summary>
public sealed record TabLine : Piece
{
    public override void Draw(Painter painter, SKRect area) =>
        painter.Line([(area.Left, area.MidY), (area.Right, area.MidY)], Glass.Edge.Opacity(0.7), width: 3);
}

/// <summary>The background of one entry of a list.</summary>
public sealed record Row(bool IsChosen = false) : Piece
{
    private const double Cut = 16;

    public override void Draw(Painter painter, SKRect area)
    {
        var shape = Shape.CutCorners(area, Cut);
        var glass = IsChosen ? Brush.Across(Rgb(0x4a3ab4), Rgb(0x2c2278)) : Brush.Across(Rgb(0x2e2578), Rgb(0x1b1550));
        painter.Fill(shape, glass);
        painter.Stroke(shape, IsChosen ? Palette.Gold : Glass.Edge.Opacity(0.55), width: IsChosen ? 3 : 2);
        painter.Polygon(
            [
                (area.Left, area.Top + Cut),
                (area.Left + 8, area.Top + 8),
                (area.Left + 8, area.Bottom - 8),
                (area.Left, area.Bottom - Cut),
            ],
            IsChosen ? Palette.Gold : Glass.Edge);
    }
}
