namespace Velmora.Art.Scenery;

/// <summary>The game's name in neon, in a box of 1060 by 430.</summary>
public static class NameSign
{
    private const double Middle = 530;

    public static readonly Picture Picture = new("name_sign", painter =>
    {
        var (letters, width) = Lettering.Outline("VELMORA", Typeface.Title, size: 372, spacing: 14);
        var name = letters.Moved(Middle - width / 2, 380);
        painter.Glow(Middle, 260, 620, 260, Palette.Pink, 0.36);
        painter.Fill(name.Moved(7, 11), Palette.Ink);
        painter.Fill(name, Brush.Down(Rgb(0x5a1f7a), Rgb(0x2c1458)));
        painter.Tube(name, Palette.Pink, width: 8);
        painter.Tube(Emblem.Crown.Placed(Middle - 55, 0, 1.1), Palette.Gold, width: 6);
        painter.Tube(Shape.Line([(40, 56), (430, 56)]), Palette.Cyan, width: 6);
        painter.Tube(Shape.Line([(630, 56), (1020, 56)]), Palette.Cyan, width: 6);
    });
}
