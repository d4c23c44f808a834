namespace Velmora.Art.Skin;

/// <summary>A dark ribbon with gold lines, and ornaments on both sides of a title of this width.</summary>
public sealed record TitleRibbon(double TitleWidth) : Piece
{
    private const double Slant = 34;
    private const double Ornament = 150;
    private const double LeastOrnament = 80;

    public override SKRect Reach(SKRect area) => area.Grown(left: 2, top: 2, right: 2, bottom: 10);

    public override void Draw(Painter painter, SKRect area)
    {
        var (left, right, bottom) = (area.Left + Slant, area.Right - Slant, area.Bottom);
        painter.Polygon(
            [(area.Left, area.Top), (area.Right, area.Top), (right, bottom), (left, bottom)],
            Brush.Down(Rgb(0x3b2f96), Rgb(0x1a1350)));
        painter.Line([(left, bottom), (right, bottom)], Palette.Gold, width: 3.5);
        painter.Line([(left + 12, bottom + 8), (right - 12, bottom + 8)], Palette.Gold.Opacity(0.5), width: 2);
        painter.Line([(area.Left, area.Top), (area.Right, area.Top)], Rgb(0xd6cfff).Opacity(0.8), width: 2.5);

        var distance = TitleWidth / 2 + 42;
        var length = Math.Min(Ornament, area.Width / 2 - Slant - distance);
        if (length > LeastOrnament)
        {
            DrawOrnament(painter, area.MidX - distance, area.MidY, -length);
            DrawOrnament(painter, area.MidX + distance, area.MidY, length);
        }
    }

    /// <summary>A diamond with a line that fades away from the title.</summary>
    private static void DrawOrnament(Painter painter, double x, double y, double length)
    {
        painter.Polygon([(x, y - 9), (x + 9, y), (x, y + 9), (x - 9, y)], Palette.Gold);
        Divider.DrawLine(painter, x + Math.Sign(length) * 18, y, x + length);
    }
}
