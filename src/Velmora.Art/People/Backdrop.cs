namespace Velmora.Art.People;

/// <summary>The colours of the wall behind a person: those of red, green and blue bosses, and one for helpers.</summary>
public static class Nights
{
    public static readonly SKColor Wine = Rgb(0x8a2f6a);
    public static readonly SKColor Rose = Rgb(0x9a3058);
    public static readonly SKColor Plum = Rgb(0x6f2f86);
    public static readonly SKColor Ember = Rgb(0x8a3340);

    public static readonly SKColor Jade = Rgb(0x1f7a6a);
    public static readonly SKColor Forest = Rgb(0x1f6f4c);
    public static readonly SKColor Moss = Rgb(0x4d7434);

    public static readonly SKColor Navy = Rgb(0x2b4fa8);
    public static readonly SKColor Indigo = Rgb(0x3a3fa8);
    public static readonly SKColor Azure = Rgb(0x2a6a9e);
    public static readonly SKColor Steel = Rgb(0x41648f);

    public static readonly SKColor Slate = Rgb(0x4c4a6a);
}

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
