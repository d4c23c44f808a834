namespace Velmora.Art.Skin;

/// <summary>Darkens the map towards an edge of the screen, so that what lies over it can be read.</summary>
/// <param name="Strength">At the edge, from 0 to 1.</param>
public sealed record Shade(double Strength, bool IsAtTop) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var (dark, clear) = (Palette.Ink.Opacity(Strength), Palette.Ink.Opacity(0));
        var fade = IsAtTop ? Brush.Down(dark, clear) : Brush.Down(clear, dark);
        painter.Rectangle(area.Left, area.Top, area.Width, area.Height, fade);
    }
}
