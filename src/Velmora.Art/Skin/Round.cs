namespace Velmora.Art.Skin;

/// <summary>A shortcut at the side of the screen. Gold marks the one of the moment.</summary>
public sealed record RoundButton(Picture Icon) : Piece
{
    public string? Badge { get; init; }

    public string? Timer { get; init; }

    public bool IsGold { get; init; }

    public override void Draw(Painter painter, SKRect area)
    {
        var (x, y, radius) = ((double)area.MidX, (double)area.MidY, area.Width / 2.0);
        var reflection = new Pen(x - radius * 0.86, y - radius * 0.1)
            .ArcTo(radius * 0.87, radius * 0.87, x + radius * 0.86, y - radius * 0.1)
            .BendTo(x, y - radius * 0.42, x - radius * 0.86, y - radius * 0.1)
            .Close();
        painter.Dot(x, y + 6, radius + 3, Palette.Ink.Opacity(0.55));
        painter.Dot(x, y, radius, Brush.Down(Rgb(0x4a3cb4), Rgb(0x1a1350)));
        painter.Fill(reflection, Palette.White.Opacity(0.13));
        painter.Ring(x, y, radius, IsGold ? Palette.Gold : Brush.Down(Rgb(0xd3caff), Palette.Violet), IsGold ? 4 : 3.2);
        painter.Place(Icon, x - radius * 0.64, y - radius * 0.64, radius * 0.0128);
        if (Timer is not null)
        {
            DrawTimer(painter, x, y + radius, Timer);
        }

        if (Badge is not null)
        {
            new Badge(Badge).DrawAt(painter, x + radius * 0.72, y - radius * 0.7);
        }
    }

    private static void DrawTimer(Painter painter, double x, double y, string time)
    {
        var style = TextStyle.Number(27, Rgb(0xffe7a6)).Centred;
        var width = Lettering.MeasureWidth(time, style) + 24;
        var plate = Shape.CutCorners(Shape.Area(x - width / 2, y - 13, width, 34), 9);
        painter.Fill(plate, Rgb(0x0d0830).Opacity(0.96));
        painter.Stroke(plate, Glass.Edge.Opacity(0.8), width: 1.8);
        painter.Text(time, x, y + 14, style);
    }
}

/// <summary>A bubble over a building: something is ready. Its point ends a little below its area.</summary>
public sealed record Bubble(Picture Icon) : Piece
{
    public SKColor Frame { get; init; } = Palette.Gold;

    public override void Draw(Painter painter, SKRect area)
    {
        var (x, y, radius) = ((double)area.MidX, (double)area.MidY, area.Width / 2.0);
        var point = Shape.Polygon([(x - 14, y + radius * 0.8), (x + 14, y + radius * 0.8), (x, y + radius + 20)]);
        var bubble = Shape.Circle(x, y, radius).With(point);
        painter.Glow(x, y, radius * 1.7, Frame, strength: 0.55);
        painter.Fill(bubble.Moved(0, 5), Palette.Ink.Opacity(0.5));
        painter.Fill(bubble, Brush.Down(Palette.White, Rgb(0xcfc4ff)));
        painter.Stroke(bubble, Frame, width: 3.6);
        painter.Place(Icon, x - radius * 0.66, y - radius * 0.64, radius * 0.0132);
    }
}
