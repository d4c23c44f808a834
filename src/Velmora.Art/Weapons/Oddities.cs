using static Velmora.Art.Weapons.Parts;

namespace Velmora.Art.Weapons;

/// <summary>Sold for other purposes.</summary>
internal static class Oddities
{
    public static void Slingshot(Painter gun) => gun.At(126, 62, scale: 0.9, degrees: 24, () =>
    {
        var fork = new Pen(0, 58).LineTo(0, 20).MoveTo(-42, -46).CurveTo(-42, -8, -28, 14, 0, 16)
            .CurveTo(28, 14, 42, -8, 42, -46);
        gun.Stroke(fork, Rgb(0x7a3a44), width: 19);
        gun.Stroke(fork, Rgb(0xe8985a), width: 12);
        gun.Stroke(new Pen(-42, -40).LineTo(-74, 30).LineTo(42, -40), Rgb(0xff5a6f), width: 6);
        gun.Solid(Shape.Circle(-76, 34, 16), Rgb(0x6a3a5a), shadowWidth: 5);
        gun.Solid(Shape.Circle(-74, 30, 10), Chrome, shadowWidth: 4);
    });

    /// <summary>The silent partner.</summary>
    public static void Crossbow(Painter gun)
    {
        gun.Stock(90, 50, length: 84, Rgb(0x9a4a3a));
        gun.Trigger(88, 70, Steel);
        gun.Line([(186, 10), (106, 52), (186, 104)], Rgb(0xf3edff), width: 3.6);
        gun.Solid(Shape.Rectangle(76, 52, 118, 18, radius: 4), Rgb(0x9a4a3a), shadowWidth: 6);
        gun.Stroke(new Pen(184, 8).CurveTo(206, 30, 206, 86, 184, 106), Rgb(0x2fb8a8), width: 12);
        gun.Line([(106, 50), (216, 50)], Steel, width: 5);
        gun.Polygon([(212, 40), (238, 50), (212, 60)], Chrome);
    }

    public static void Harpoon(Painter gun)
    {
        gun.Grip(48, 58, 54, Rgb(0xffb03a), width: 34, lean: 14);
        gun.Trigger(82, 64, Steel);
        gun.Bar(34, 38, 128, 26, Rgb(0x2f9fe0));
        gun.Stroke(new Pen(160, 56).CurveTo(180, 100, 130, 108, 120, 78), Rgb(0xfff0d0), width: 4);
        gun.Line([(120, 34), (222, 34)], Chrome, width: 6);
        gun.Polygon([(238, 34), (204, 16), (212, 34), (204, 52)], Chrome);
        gun.Bar(150, 28, 12, 38, Palette.Gold);
    }

    /// <summary>For people who do things themselves.</summary>
    public static void NailGun(Painter gun)
    {
        gun.Grip(76, 52, 60, Black, width: 32, lean: 10);
        gun.Trigger(108, 58, Black);
        gun.Solid(Shape.Polygon([(150, 56), (178, 56), (120, 116), (96, 112)]), Steel, shadowWidth: 8);
        gun.Solid(
            new Pen(54, 22).LineTo(160, 18).BendTo(184, 20, 184, 42).LineTo(180, 62).LineTo(56, 60).Close(),
            Rgb(0xffd02e),
            shadowWidth: 11);
        gun.Bar(182, 32, 26, 20, Gunmetal);
        gun.Line([(208, 42), (234, 42)], Chrome, width: 5);
        gun.Line([(76, 40), (132, 38)], Slot, width: 8);
    }

    /// <summary>Master of the barbecue.</summary>
    public static void Flamethrower(Painter gun)
    {
        gun.Fill(
            new Pen(176, 46)
                .CurveTo(196, 16, 214, 24, 238, 14)
                .CurveTo(226, 32, 240, 40, 238, 56)
                .CurveTo(222, 74, 196, 66, 176, 56)
                .Close(),
            Rgb(0xff7a1e));
        gun.Fill(
            new Pen(178, 48).CurveTo(196, 34, 208, 38, 220, 36).CurveTo(214, 50, 198, 60, 178, 54).Close(),
            Palette.PaleGold);
        gun.Stroke(new Pen(44, 70).CurveTo(70, 112, 96, 92, 96, 66), Rgb(0x3a3580), width: 7);
        gun.Solid(Shape.Rectangle(6, 16, 40, 92, radius: 18), Palette.Red, shadowWidth: 10);
        gun.Rectangle(6, 52, 40, 12, Palette.Gold);
        gun.Grip(74, 60, 42, Black, width: 24);
        gun.Bar(60, 40, 84, 24, Gunmetal);
        gun.Bar(144, 44, 34, 15, Steel);
    }

    public static void Chainsaw(Painter gun)
    {
        gun.Solid(Shape.Rectangle(96, 44, 142, 34, radius: 17), Chrome, shadowWidth: 7);
        for (var x = 112; x < 228; x += 14)
        {
            gun.Polygon([(x, 44), (x + 10, 44), (x + 10, 36)], Steel);
            gun.Polygon([(x, 78), (x + 10, 78), (x, 86)], Steel);
        }

        gun.Line([(112, 61), (216, 61)], Gunmetal, width: 6);
        gun.Stroke(new Pen(36, 44).BendTo(44, 12, 88, 20).LineTo(102, 40), Black, width: 9);
        gun.Solid(
            new Pen(14, 48)
                .BendTo(16, 38, 28, 38)
                .LineTo(100, 38)
                .BendTo(116, 40, 116, 60)
                .LineTo(112, 92)
                .LineTo(30, 92)
                .BendTo(10, 90, 14, 48)
                .Close(),
            Rgb(0xff6a2e),
            shadowWidth: 12);
        gun.Solid(Shape.Circle(58, 66, 17), Black, shadowWidth: 6);
        gun.Dot(56, 66, 6, Palette.Gold);
    }

    /// <summary>Makes its own weather.</summary>
    public static void Minigun(Painter gun)
    {
        gun.Glow(200, 52, 52, 44, Palette.Cyan, strength: 0.4);
        gun.Stroke(new Pen(78, 26).LineTo(82, 8).LineTo(128, 8).LineTo(132, 26), Steel, width: 8);
        gun.Solid(Shape.Rectangle(70, 66, 56, 48, radius: 7), Rgb(0x3f8a7a), shadowWidth: 10);
        gun.Line([(78, 82), (112, 82)], Palette.Gold, width: 6);
        gun.Line([(78, 96), (112, 96)], Palette.Gold, width: 6);
        gun.Grip(28, 58, 48, Black, width: 25);
        gun.Solid(Shape.Rectangle(12, 26, 124, 50, radius: 12), Gunmetal, shadowWidth: 12);
        foreach (var (y, colour) in new[] { (28, Steel), (41, Chrome), (54, Chrome), (67, Steel) })
        {
            gun.Bar(136, y, 98, 10, colour);
        }

        gun.Bar(152, 24, 11, 57, Palette.Cyan);
        gun.Bar(212, 24, 11, 57, Palette.Cyan);
    }
}
