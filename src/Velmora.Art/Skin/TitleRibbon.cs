namespace Velmora.Art.Skin;

/// <summary>The title of a screen on a dark ribbon with gold lines.</summary>
public sealed record TitleRibbon(string Text) : Piece
{
    private const double Slant = 34;

    public override void Draw(Painter painter, SKRect area)
    {
        var (left, right, bottom) = (area.Left + Slant, area.Right - Slant, area.Bottom);
        painter.Polygon(
            [(area.Left, area.Top), (area.Right, area.Top), (right, bottom), (left, bottom)],
            Brush.Down(Rgb(0x3b2f96), Rgb(0x1a1350)));
        painter.Line([(left, bottom), (right, bottom)], Palette.Gold, width: 3.5);
        painter.Line([(left + 12, bottom + 8), (right - 12, bottom + 8)], Palette.Gold.Opacity(0.5), width: 2);
        painter.Line([(area.Left, area.Top), (area.Right, area.Top)], Rgb(0xd6cfff).Opacity(0.8), width: 2.5);

        var size = area.Height * 0.62;
        var style = TextStyle.Title(size, Brush.Down(Rgb(0xfff7d8), Palette.Gold)).Centred with { Spacing = 3 };
        var distance = Lettering.MeasureWidth(Text, style) / 2 + 42;
        DrawOrnament(painter, area.MidX - distance, area.MidY, side: -1);
        DrawOrnament(painter, area.MidX + distance, area.MidY, side: 1);
        painter.Text(Text, area.MidX, area.Top + area.Height * 0.72, style);
    }

    /// <summary>A diamond with a line that fades away from the text.</summary>
    private static void DrawOrnament(Painter painter, double x, double y, int side)
    {
        painter.Polygon([(x, y - 9), (x + 9, y), (x, y + 9), (x - 9, y)], Palette.Gold);
        painter.Line(
            [(x + side * 18, y), (x + side * 150, y)],
            Brush.Between((x, y), (x + side * 150, y), Palette.Gold, Palette.Gold.Opacity(0)),
            width: 2.6);
    }
}
