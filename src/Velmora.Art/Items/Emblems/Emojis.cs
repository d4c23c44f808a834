namespace Velmora.Art.Items.Emblems;

/// <summary>What players say to each other when there's no time for words. In a box of 100 by 100.</summary>
internal static class Emojis
{
    private static readonly SKColor Skin = Rgb(0xffc83a);
    private static readonly SKColor Ink = Rgb(0x5a2430);

    public static void Unknown(Painter icon)
    {
        Face(icon, Rgb(0xb3a8ff));
        icon.Text("?", 49, 76, TextStyle.Title(74, Palette.White).Centred);
    }

    public static void Happy(Painter icon)
    {
        Face(icon, Skin);
        icon.Stroke(new Pen(24, 44).BendTo(32, 30, 40, 44), Ink, width: 6);
        icon.Stroke(new Pen(58, 44).BendTo(66, 30, 74, 44), Ink, width: 6);
        Grin(icon);
    }

    public static void Mad(Painter icon)
    {
        Face(icon, Rgb(0xff5a3a));
        icon.Line([(20, 30), (42, 42)], Ink, width: 7);
        icon.Line([(78, 30), (56, 42)], Ink, width: 7);
        icon.Dot(34, 49, 6, Ink);
        icon.Dot(64, 49, 6, Ink);
        icon.Stroke(new Pen(30, 78).BendTo(49, 58, 68, 78), Ink, width: 7);
    }

    public static void Glasses(Painter icon)
    {
        Face(icon, Skin);
        icon.Line([(8, 36), (90, 36)], Rgb(0x2a1f5e), width: 6);
        foreach (var x in new[] { 18, 53 })
        {
            icon.Fill(
                new Pen(x, 34).LineTo(x + 28, 34).BendTo(x + 28, 58, x + 14, 58).BendTo(x, 58, x, 34).Close(),
                Rgb(0x2a1f5e));
            icon.Line([(x + 6, 40), (x + 12, 48)], Palette.Cyan, width: 4);
        }

        icon.Stroke(new Pen(36, 74).BendTo(56, 80, 66, 68), Ink, width: 6);
    }

    public static void Crying(Painter icon)
    {
        Face(icon, Skin);
        icon.Stroke(new Pen(22, 44).BendTo(32, 52, 42, 44), Ink, width: 6);
        icon.Stroke(new Pen(56, 44).BendTo(66, 52, 76, 44), Ink, width: 6);
        icon.Rectangle(25, 50, 13, 44, Palette.Cyan, radius: 6);
        icon.Rectangle(60, 50, 13, 44, Palette.Cyan, radius: 6);
        icon.Oval(49, 72, 9, 11, Ink);
    }

    public static void Sleeping(Painter icon)
    {
        icon.At(0, 8, scale: 0.92, degrees: 0, () =>
        {
            Face(icon, Rgb(0x8fb0ff));
            icon.Line([(22, 50), (40, 50)], Rgb(0x2a2f7a), width: 6);
            icon.Line([(58, 50), (76, 50)], Rgb(0x2a2f7a), width: 6);
            icon.Oval(50, 72, 8, 7, Rgb(0x2a2f7a));
        });
        icon.Text("Z", 82, 34, TextStyle.Title(44, Palette.White).Centred.Edged(Rgb(0x2a1f5e), width: 6));
    }

    public static void StarEyes(Painter icon)
    {
        Face(icon, Skin);
        icon.Fill(Shape.Star(28, 40, radius: 22), Rgb(0xf0287f));
        icon.Fill(Shape.Star(70, 40, radius: 22), Rgb(0xf0287f));
        Grin(icon);
    }

    public static void MoneyFace(Painter icon)
    {
        Face(icon, Rgb(0x5fdc7a));
        icon.Text("$", 31, 56, TextStyle.Title(42, Rgb(0x0c5a44)).Centred);
        icon.Text("$", 68, 56, TextStyle.Title(42, Rgb(0x0c5a44)).Centred);
        icon.Stroke(new Pen(28, 66).BendTo(49, 86, 70, 66), Rgb(0x0c5a44), width: 7);
    }

    private static void Face(Painter icon, SKColor colour) =>
        icon.Solid(Shape.Circle(50, 50, 47), colour, shadowWidth: 10);

    private static void Grin(Painter icon) =>
        icon.Fill(new Pen(26, 60).LineTo(72, 60).CurveTo(70, 88, 28, 88, 26, 60).Close(), Ink);
}
