namespace Velmora.Art.Skin;

/// <summary>The tab of a list; the open one is lit in gold.</summary>
public sealed record Tab(string Text, bool IsOpen = false) : Piece
{
    private const double Cut = 14;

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

        var style = TextStyle.Title(area.Height * 0.48, IsOpen ? Rgb(0xfff4cf) : Glass.DimText).Centred;
        painter.Text(Text, area.MidX, area.MidY + area.Height * 0.18, style with { MaxWidth = area.Width - 28 });
    }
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

/// <summary>A light card with a point below, which explains the thing under it.</summary>
public sealed record Tooltip(string Heading, params string[] Lines) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var point = Shape.Polygon(
            [(area.MidX - 20, area.Bottom - 1), (area.MidX + 20, area.Bottom - 1), (area.MidX, area.Bottom + 24)]);
        painter.Fill(Shape.CutCorners(area, 16).With(point), Rgb(0xf4efff));
        painter.Stroke(Shape.CutCorners(area.Grown(-4, -4), 13), Palette.Gold, width: 2.5);
        painter.Text(Heading, area.Left + 26, area.Top + 50, TextStyle.Title(36, Rgb(0x2c1c78)) with { Spacing = 1 });
        for (var i = 0; i < Lines.Length; i++)
        {
            painter.Text(Lines[i], area.Left + 26, area.Top + 86 + 34 * i, TextStyle.Sentence(27, Rgb(0x4b3f8a)));
        }
    }
}
