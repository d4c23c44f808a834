namespace Velmora.Art.Skin;

/// <summary>A block on which somebody stands who has won something. Seen a little from above.</summary>
public sealed record Pedestal(Tone Tone) : Piece
{
    private const double Depth = 24;

    public override void Draw(Painter painter, SKRect area)
    {
        var colours = ToneColours.Of(Tone);
        painter.Polygon(
            [(area.Left + 14, area.Top), (area.Right - 14, area.Top), (area.Right, area.Top + Depth), (area.Left, area.Top + Depth)],
            colours.Top);
        painter.Rectangle(area.Left, area.Top + Depth, area.Width, area.Height - Depth, Brush.Down(colours.Bottom, colours.Lip));
    }
}
