using static Velmora.Art.Weapons.Parts;

namespace Velmora.Art.Weapons;

/// <summary>For people who don't like to come closer.</summary>
internal static class Rifles
{
    public static void Lever(Painter gun)
    {
        gun.Stock(80, 30, length: 76, Wood);

        // The lever is open: the next round is on its way.
        gun.Stroke(
            new Pen(104, 54).LineTo(88, 84).CurveTo(76, 108, 100, 122, 116, 104).LineTo(134, 78).BendTo(140, 62, 116, 54), Palette.Gold, width: 8);
        gun.Bar(70, 24, 52, 30, Palette.Gold);
        gun.Solid(Shape.Rectangle(122, 34, 58, 18, radius: 4), Wood, shadowWidth: 6);
        gun.Bar(122, 24, 114, 11, Gunmetal);
        gun.Bar(180, 37, 44, 9, Gunmetal);
        gun.Bar(222, 16, 6, 10, Steel);
        gun.Line([(80, 24), (74, 13)], Steel, width: 6);
    }

    /// <summary>A call from far away.</summary>
    public static void Sniper(Painter gun)
    {
        gun.Stock(84, 50, length: 80, Rgb(0x2f8a6a));
        gun.Line([(172, 66), (160, 98)], Steel, width: 5);
        gun.Line([(176, 66), (188, 98)], Steel, width: 5);
        gun.Trigger(80, 70, Steel);
        gun.Solid(Shape.Rectangle(70, 56, 106, 16, radius: 5), Rgb(0x2f8a6a), shadowWidth: 6);
        gun.Bar(78, 46, 74, 14, Gunmetal);
        gun.Bar(152, 49, 84, 8, Steel);
        gun.Scope(82, 24, 66, Black);
    }

    public static void Assault(Painter gun)
    {
        gun.Stock(70, 38, length: 64, Rgb(0xc8703e));
        gun.Grip(74, 58, 38, Rgb(0xc8703e), width: 22);
        gun.Solid(
            new Pen(108, 62)
                .LineTo(132, 62)
                .BendTo(134, 92, 158, 108)
                .LineTo(138, 118)
                .BendTo(108, 100, 108, 62)
                .Close(),
            Gunmetal,
            shadowWidth: 7);
        gun.Bar(64, 34, 84, 30, Black);
        gun.Solid(Shape.Rectangle(148, 38, 44, 22, radius: 4), Rgb(0xc8703e), shadowWidth: 6);
        gun.Bar(192, 42, 44, 9, Steel);
        gun.Bar(218, 28, 6, 15, Steel);
        gun.Bar(148, 30, 50, 8, Gunmetal);
    }

    /// <summary>White, clean and from a company without an address.</summary>
    public static void Bullpup(Painter gun)
    {
        gun.Glow(100, 52, 112, 56, Palette.Cyan, strength: 0.35);
        gun.Magazine(54, 66, 24, 44, Rgb(0x2fd0c0), lean: 6);
        gun.Grip(118, 62, 44, Black, width: 24, lean: 6);
        gun.Solid(
            Shape.Polygon([(10, 30), (150, 30), (186, 46), (186, 62), (146, 70), (24, 72), (10, 64)]),
            Rgb(0xf0ecff),
            shadowWidth: 10);
        gun.Polygon([(24, 52), (138, 52), (150, 60), (24, 62)], Rgb(0x2fd0c0));
        gun.Tube(Shape.Line([(34, 42), (142, 42)]), Palette.Cyan, width: 5);
        gun.Bar(186, 46, 48, 12, Black);
        gun.Bar(76, 14, 62, 10, Black);
        gun.Line([(84, 24), (84, 30)], Black, width: 7);
        gun.Line([(130, 24), (130, 30)], Black, width: 7);
    }

    /// <summary>Went on safari once and came back with a pattern.</summary>
    public static void Safari(Painter gun)
    {
        var stock = new Pen(84, 40).LineTo(8, 44).LineTo(8, 88).LineTo(20, 90).LineTo(70, 66).LineTo(84, 66).Close();
        gun.Solid(stock, Palette.White, shadowWidth: 7);
        foreach (var x in new[] { 14, 32, 50 })
        {
            gun.Fill(Shape.Polygon([(x, 40), (x + 9, 40), (x + 3, 90), (x - 4, 90)]).Within(stock), Slot);
        }

        // A sling, since the way to the lions is long.
        gun.Stroke(new Pen(22, 88).CurveTo(70, 122, 170, 126, 206, 68), Wood, width: 9);
        gun.Trigger(86, 64, Palette.Gold);
        gun.Bar(74, 36, 46, 30, Palette.Gold);
        gun.Bar(120, 34, 114, 15, Gunmetal);
        gun.Bar(120, 50, 114, 15, Gunmetal);
        gun.Bar(200, 31, 8, 37, Palette.Gold);
        gun.Scope(78, 14, 84, Rgb(0x3a8a70));
    }

    /// <summary>Whoever holds it sets the rent.</summary>
    public static void Heavy(Painter gun)
    {
        gun.Solid(
            Shape.Polygon([(4, 34), (64, 38), (64, 62), (34, 66), (16, 84), (4, 84)]), Rgb(0x7a3cd8), shadowWidth: 8);
        gun.Line([(160, 62), (146, 108)], Steel, width: 6);
        gun.Line([(164, 62), (182, 108)], Steel, width: 6);
        gun.Grip(74, 62, 42, Black, width: 25);
        gun.Magazine(106, 62, 28, 32, Rgb(0x7a3cd8), lean: 3);
        gun.Bar(58, 34, 98, 32, Black);
        gun.Bar(156, 42, 60, 13, Steel);
        gun.Solid(Shape.Polygon([(210, 34), (236, 30), (236, 68), (210, 64)]), Palette.Purple, shadowWidth: 5);
        gun.Slots(217, 40, count: 2, step: 9, width: 4, height: 18);
        gun.Scope(72, 12, 66, Gunmetal);
    }

    /// <summary>Only loaded when the light is right.</summary>
    public static void Golden(Painter gun)
    {
        gun.Glow(120, 56, 118, 56, Palette.Gold, strength: 0.35);
        gun.Stock(68, 36, length: 62, Palette.Gold);
        gun.Grip(72, 58, 40, Rgb(0x5a2a8a), width: 23);
        gun.Solid(
            new Pen(104, 62)
                .LineTo(130, 62)
                .BendTo(134, 92, 156, 106)
                .LineTo(134, 118)
                .BendTo(104, 100, 104, 62)
                .Close(),
            Rgb(0x5a2a8a),
            shadowWidth: 8);
        gun.Bar(62, 32, 88, 32, Palette.Gold);
        gun.Bar(150, 36, 48, 24, Rgb(0x5a2a8a));
        gun.Slots(158, 44, count: 3, step: 12, width: 7, height: 8);
        gun.Bar(198, 41, 38, 10, Palette.Gold);
        gun.Scope(78, 11, 50, Palette.Gold);
        gun.Dot(110, 48, 7, Palette.Pink);
        gun.Sparkle(226, 24, 13);
    }
}
