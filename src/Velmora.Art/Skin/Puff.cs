namespace Velmora.Art.Skin;

/// <summary>A soft ball of smoke or light, for particles.</summary>
public sealed record Puff(SKColor Colour) : Piece
{
    public override void Draw(Painter painter, SKRect area) =>
        painter.Glow(area.MidX, area.MidY, area.Width / 2, area.Height / 2, Colour, strength: 0.8);
}
