namespace Velmora.Art.Skin;

/// <summary>Light on water, in tiles that join without a seam.</summary>
public sealed record Ripples : Piece
{
    public const double TileWidth = 160;
    public const double TileHeight = 80;

    public static SKColor Water { get; } = Rgb(0x1f6fb8);

    public override SKRect Reach(SKRect area) => area.Grown(TileWidth, TileHeight);

    public override void Draw(Painter painter, SKRect area)
    {
        for (var x = area.Left; x < area.Right; x += (float)TileWidth)
        {
            for (var y = area.Top; y < area.Bottom; y += (float)TileHeight)
            {
                DrawTile(painter, x, y);
            }
        }
    }

    private static void DrawTile(Painter painter, double x, double y)
    {
        painter.Stroke(Wave(x + 12, y + 18, 74), Palette.Cyan.Opacity(0.55), width: 5);
        painter.Stroke(Wave(x + 92, y + 46, 52), Palette.White.Opacity(0.5), width: 4);
        painter.Stroke(Wave(x + 22, y + 64, 40), Palette.Cyan.Opacity(0.35), width: 4);
    }

    private static SKPath Wave(double x, double y, double width) =>
        new Pen(x, y).BendTo(x + width * 0.25, y - 9, x + width * 0.5, y).BendTo(x + width * 0.75, y + 9, x + width, y);
}
