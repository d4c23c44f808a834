namespace Velmora.Art.Skin;

public enum Edge
{
    Top,
    Bottom,
    Left,
    Right,
}

/// <summary>Darkens the map towards an edge of the screen, so that what lies over it can be read.</summary>
/// <param name="Strength">At the edge, from 0 to 1.</param>
public sealed record Shade(Edge Edge, double Strength) : Piece
{
    public override void Draw(Painter painter, SKRect area)
    {
        var (dark, clear) = (Palette.Ink.Opacity(Strength), Palette.Ink.Opacity(0));
        var fade = Edge switch
        {
            Edge.Top => Brush.Down(dark, clear),
            Edge.Bottom => Brush.Down(clear, dark),
            Edge.Left => Brush.Across(dark, clear),
            _ => Brush.Across(clear, dark),
        };
        painter.Rectangle(area.Left, area.Top, area.Width, area.Height, fade);
    }
}
