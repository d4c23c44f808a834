namespace Velmora.Art.Skin;

/// <summary>A large card with a coloured light in which its picture stands.</summary>
public sealed record LitCard(SKColor Light) : Piece
{
    private const double Cut = 30;

    public override SKRect Reach(SKRect area) => new Panel().Reach(area);

    public override void Draw(Painter painter, SKRect area)
    {
        new Panel { Cut = Cut + 4, HasTicks = false }.Draw(painter, area);
        painter.Framed(Shape.CutCorners(area.Grown(-12, -12), Cut - 2), () =>
        {
            var ground = Brush.Down(Light.Darker(0.45).Opacity(0.75), Palette.Ink.Opacity(0.2));
            painter.Rectangle(area.Left, area.Top, area.Width, area.Height, ground);
            painter.Glow(area.MidX, area.Top + area.Height * 0.42, area.Width * 0.6, Light, strength: 0.6);
        });
        painter.Stroke(Shape.CutCorners(area.Grown(-8, -8), Cut), Light, width: 5);
    }
}
