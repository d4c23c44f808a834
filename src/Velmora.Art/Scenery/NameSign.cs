namespace Velmora.Art.Scenery;

/// <summary>The game's name in neon.</summary>
public static class NameSign
{
    public const double Width = 1080;
    public const double Height = 400;

    public static readonly Picture View = new("name_sign", painter =>
    {
        const double Middle = Width / 2;
        var (letters, width) = Lettering.Outline("VELMORA", Typeface.Title, size: 344, spacing: 14);
        var name = letters.Moved(Middle - width / 2, 370);
        painter.Glow(Middle, 250, 620, 270, Palette.Pink, 0.34);
        painter.Fill(name.Moved(7, 11), Palette.Ink);
        painter.Fill(name, Brush.Down(Rgb(0x5a1f7a), Rgb(0x2c1458)));
        painter.Tube(name, Palette.Pink, width: 8);
        painter.Tube(Emblem.Crown.Placed(Middle - 55, 0, 1.1), Palette.Gold, width: 6);
        painter.Tube(Shape.Line([(60, 60), (Middle - 100, 60)]), Palette.Cyan, width: 6);
        painter.Tube(Shape.Line([(Middle + 100, 60), (Width - 60, 60)]), Palette.Cyan, width: 6);
    });
}
