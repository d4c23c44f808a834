namespace Velmora.Art.People;

public static class Backdrops
{
    /// <summary>Night in one colour, a spot of light behind the head and the slanted light of a blind.</summary>
    public static void Backdrop(this Painter painter, SKColor colour, double width, double height)
    {
        painter.Rectangle(0, 0, width, height, Brush.Down(colour.Lighter(0.08), colour.Darker(0.72)));
        painter.Glow(width * 0.34, height * 0.34, width * 0.62, colour.Lighter(0.4), strength: 0.75);
        for (var slat = 0; slat < 7; slat++)
        {
            var y = height * (0.02 + slat * 0.115);
            painter.Polygon(
                [(0, y + height * 0.1), (width, y - height * 0.06), (width, y - height * 0.02), (0, y + height * 0.14)],
                colour.Lighter(0.55).Opacity(0.13));
        }
    }
}
