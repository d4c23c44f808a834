using static Velmora.Art.Weapons.Parts;

namespace Velmora.Art.Weapons;

/// <summary>They never jam. Drawn lying flat, then lifted at the right end.</summary>
internal static class Blades
{
    public static void Switchblade(Painter painter) => Lifted(painter, () =>
    {
        painter.Solid(
            new Pen(-6, -12).LineTo(74, -12).BendTo(96, -8, 108, 6).LineTo(-6, 12).Close(), Chrome, shadowWidth: 4);
        painter.Line([(4, 4), (92, 2)], Palette.White, width: 4);
        painter.Solid(Shape.Rectangle(-106, -16, 102, 32, radius: 12), Rgb(0x2f9f9a), shadowWidth: 8);
        painter.Dot(-16, 0, 6, Palette.Gold);
        painter.Dot(-92, 0, 5, Palette.Gold);
    });

    public static void Katana(Painter painter)
    {
        var blade = new Pen(62, 74).BendTo(150, 58, 230, 14).BendTo(214, 48, 68, 88).Close();
        var shine = new Pen(62, 74).BendTo(150, 58, 230, 14).BendTo(150, 66, 65, 81).Close();
        var handle = new Pen(4, 92).LineTo(58, 74).LineTo(63, 88).LineTo(10, 106).BendTo(2, 102, 4, 92).Close();
        painter.Glow(150, 54, 96, 50, Palette.Pink, strength: 0.5);
        painter.Stroke(new Pen(66, 86).BendTo(212, 50, 230, 15), Palette.Pink, width: 4);
        painter.Solid(blade, Rgb(0xcfe0ff), shadowWidth: 3);
        painter.Fill(shine, Palette.White);
        painter.Solid(handle, Rgb(0xe8325a), shadowWidth: 6);
        foreach (var x in new[] { 14, 27, 40 })
        {
            var y = 94 - x * 0.33;
            painter.Polygon([(x, y), (x + 6, y), (x + 9, y + 4), (x + 3, y + 7)], Palette.Gold);
        }

        painter.Solid(Shape.Polygon([(54, 62), (62, 60), (72, 94), (64, 97)]), Palette.Gold, shadowWidth: 4);
    }

    /// <summary>Brings the bill.</summary>
    public static void Cleaver(Painter painter) => Lifted(painter, () =>
    {
        painter.Solid(Shape.Rectangle(-112, -24, 92, 24, radius: 9), Rgb(0x9a4a3a), shadowWidth: 7);
        painter.Solid(
            Shape.Rectangle(-24, -30, 128, 76, radius: 7).Without(Shape.Circle(86, -12, 8)), Chrome, shadowWidth: 8);
        painter.Rectangle(-24, 32, 122, 13, Palette.White, radius: 5);
        painter.Dot(-88, -12, 4, Palette.Gold);
        painter.Dot(-52, -12, 4, Palette.Gold);
    });

    public static void Machete(Painter painter) => Lifted(painter, () =>
    {
        painter.Solid(
            new Pen(-44, -8).LineTo(60, -24).CurveTo(96, -28, 116, -8, 108, 18).LineTo(-44, 14).Close(),
            Rgb(0xb8d8c8),
            shadowWidth: 7);
        painter.Line([(-36, 9), (100, 13)], Palette.White, width: 5);
        painter.Solid(
            new Pen(-112, -6).LineTo(-44, -12).LineTo(-44, 16).LineTo(-100, 18).BendTo(-116, 16, -112, -6).Close(),
            Rgb(0x3f7a4a),
            shadowWidth: 7);
        painter.Line([(-88, -2), (-86, 12)], Rgb(0xb8e08a), width: 4);
        painter.Line([(-68, -4), (-66, 11)], Rgb(0xb8e08a), width: 4);
    });

    /// <summary>Ends employment on the spot.</summary>
    public static void FireAxe(Painter painter) => Lifted(painter, () =>
    {
        painter.Solid(Shape.Rectangle(-114, -8, 206, 16, radius: 6), Rgb(0xffd08a), shadowWidth: 6);
        painter.Solid(
            new Pen(50, -22)
                .LineTo(78, -22)
                .LineTo(84, 10)
                .CurveTo(100, 22, 104, 44, 98, 58)
                .LineTo(26, 58)
                .CurveTo(42, 42, 50, 22, 50, -22)
                .Close(),
            Palette.Red,
            shadowWidth: 8);
        painter.Fill(new Pen(28, 58).LineTo(98, 58).LineTo(100, 46).LineTo(38, 46).Close(), Palette.White);
        painter.Rectangle(-114, -8, 40, 16, Slot, radius: 6);
    });

    /// <summary>Old money, still sharp.</summary>
    public static void Sabre(Painter painter) => Lifted(painter, () =>
    {
        painter.Solid(
            new Pen(-62, -6).CurveTo(0, 10, 70, 2, 114, -34).CurveTo(92, 24, 10, 34, -62, 12).Close(),
            Chrome,
            shadowWidth: 3);
        painter.Stroke(new Pen(-54, 4).CurveTo(0, 18, 60, 10, 98, -18), Palette.White, width: 4);
        painter.Stroke(new Pen(-60, 24).CurveTo(-84, 40, -112, 30, -112, 4), Palette.Gold, width: 8);
        painter.Solid(Shape.Rectangle(-114, -8, 54, 18, radius: 7), Rgb(0x3a4fc0), shadowWidth: 6);
        painter.Solid(Shape.Rectangle(-66, -20, 12, 48, radius: 5), Palette.Gold, shadowWidth: 5);
    });

    /// <summary>A gentleman's stick, until he pulls.</summary>
    public static void CaneSword(Painter painter) => Lifted(painter, () =>
    {
        painter.Solid(Shape.Rectangle(-112, 20, 150, 15, radius: 5), Rgb(0x4a2f8a), shadowWidth: 6);
        painter.Rectangle(24, 18, 14, 19, Palette.Gold, radius: 3);
        painter.Solid(Shape.Polygon([(-40, -17), (98, -13), (114, -9), (98, -6), (-40, -3)]), Chrome, shadowWidth: 4);
        painter.Solid(Shape.Rectangle(-92, -18, 54, 16, radius: 4), Rgb(0x4a2f8a), shadowWidth: 6);
        painter.Solid(Shape.Rectangle(-48, -22, 12, 24, radius: 4), Palette.Gold, shadowWidth: 4);
        painter.Solid(Shape.Circle(-98, -10, 15), Palette.Gold, shadowWidth: 6);
        painter.Dot(-100, -12, 5, Palette.Pink);
    });

    private static void Lifted(Painter painter, Action draw) => painter.At(120, 60, scale: 1, degrees: -16, draw);
}
