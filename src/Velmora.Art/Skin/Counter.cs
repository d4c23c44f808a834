namespace Velmora.Art.Skin;

/// <summary>How much the player has of something: the icon hangs over the left edge.</summary>
public sealed record Counter(Picture Icon, string Value) : Piece
{
    /// <summary>A plus that leads to the shop.</summary>
    public bool HasPlus { get; init; }

    /// <summary>How full the store is, from 0 to 1.</summary>
    public double? StoreShare { get; init; }

    public override void Draw(Painter painter, SKRect area)
    {
        var height = area.Height;
        var shape = Shape.CutCorners(area, 15);
        painter.Fill(shape.Moved(0, 3), Palette.Ink.Opacity(0.6));
        painter.Fill(shape, Brush.Down(Rgb(0x2a2170).Opacity(0.96), Rgb(0x0f0a32).Opacity(0.97)));
        painter.Stroke(shape, Brush.Down(Glass.BrightEdge, Rgb(0x5a4cc0)), width: 2.4);
        if (StoreShare is { } share)
        {
            var width = area.Width - height * 1.05;
            painter.Rectangle(area.Left + height * 0.86, area.Bottom - 11, width, 5, Rgb(0x0a0624), radius: 2);
            painter.Rectangle(area.Left + height * 0.86, area.Bottom - 11, width * share, 5, Palette.Cyan, radius: 2);
        }

        painter.Place(Icon, area.Left - 12, area.Top - height * 0.12, height * 0.0124);
        if (HasPlus)
        {
            DrawPlus(painter, Shape.Area(area.Right - height + 9, area.Top + 8, height - 16, height - 16));
        }

        var left = area.Left + height * 0.86;
        var right = area.Right - (HasPlus ? height - 6 : 14);
        var (size, drop) = StoreShare is null ? (height * 0.64, height * 0.22) : (height * 0.58, height * 0.16);
        var style = TextStyle.Number(size, Palette.White).Centred with { MaxWidth = right - left };
        painter.Text(Value, (left + right) / 2, area.MidY + drop, style);
    }

    private static void DrawPlus(Painter painter, SKRect area)
    {
        var key = Shape.CutCorners(area, 9);
        painter.Fill(key, Brush.Down(Rgb(0x4fe39a), Rgb(0x12a06c)));
        painter.Stroke(key, Rgb(0xc0ffdf), width: 2);
        painter.Place(Catalogue.Find("plus"), area.Left, area.Top, area.Width / 100);
    }
}
