namespace Velmora.Art.Skin;

/// <summary>A slanted band of light that slides over something.</summary>
public sealed record Shine : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var slant = area.Height * 0.3;
        painter.Polygon(
            [
                (area.Left + slant, area.Top), (area.Right, area.Top),
                (area.Right - slant, area.Bottom), (area.Left, area.Bottom),
            ],
            Brush.Across(Palette.White.Opacity(0), Palette.White, Palette.White.Opacity(0)));
    }
}
