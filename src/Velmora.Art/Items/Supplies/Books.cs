namespace Velmora.Art.Items.Supplies;

/// <summary>The books of the research lab, each rarer one with a finer cover. In a box of 100 by 100.</summary>
internal static class Books
{
    public static void Common(Painter icon)
    {
        Book(icon, Rgb(0x8f86d8));
        icon.Line([(38, 32), (66, 32)], Rgb(0xe9e4ff), width: 6);
        icon.Line([(38, 46), (58, 46)], Rgb(0xe9e4ff), width: 6);
    }

    public static void Uncommon(Painter icon)
    {
        Book(icon, Rgb(0x1fb56e));
        icon.Polygon([(58, 7), (74, 7), (74, 46), (66, 38), (58, 46)], Palette.Red);
    }

    public static void Rare(Painter icon)
    {
        Book(icon, Rgb(0x3f78f0));
        icon.Dot(54, 42, 17, Rgb(0xdbe6ff));
        icon.Dot(54, 42, 9, Rgb(0x2a3fae));
    }

    public static void Epic(Painter icon)
    {
        Book(icon, Rgb(0xa04cf0));
        icon.Polygon([(54, 18), (72, 42), (54, 66), (36, 42)], Palette.Pink);
        icon.Polygon([(54, 18), (54, 66), (36, 42)], Rgb(0xffc9e6));
        Corners(icon, Rgb(0xeacfff));
    }

    public static void Legendary(Painter icon)
    {
        Book(icon, Palette.Gold);
        icon.Fill(Emblem.Crown.Placed(33, 19, scale: 0.43), Rgb(0x9a2a4a));
        Corners(icon, Palette.White);
        icon.Sparkle(16, 14, 14);
    }

    private static void Book(Painter icon, SKColor colour)
    {
        icon.Fill(Shape.Rectangle(14, 68, 74, 28, radius: 8), colour.Shaded(0.45));
        icon.Rectangle(22, 74, 66, 15, Rgb(0xfff3dc), radius: 4);
        icon.Solid(Shape.Rectangle(14, 4, 74, 74, radius: 7), colour, shadowWidth: 8);
        icon.Rectangle(14, 6, 11, 80, colour.Shaded(0.32), radius: 4);
    }

    private static void Corners(Painter icon, SKColor colour)
    {
        icon.Polygon([(68, 4), (88, 4), (88, 24)], colour);
        icon.Polygon([(68, 78), (88, 78), (88, 58)], colour);
    }
}
