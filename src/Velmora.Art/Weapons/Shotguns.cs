using static Velmora.Art.Weapons.Parts;

namespace Velmora.Art.Weapons;

/// <summary>For everybody in the room.</summary>
internal static class Shotguns
{
    public static void SawnOff(Painter gun)
    {
        gun.Solid(
            new Pen(92, 40)
                .LineTo(96, 66)
                .CurveTo(74, 70, 60, 84, 48, 108)
                .LineTo(20, 98)
                .CurveTo(32, 66, 56, 42, 92, 40)
                .Close(),
            Wood,
            shadowWidth: 9);
        gun.Trigger(84, 64, Steel);
        gun.Bar(84, 34, 42, 34, Gunmetal);
        gun.Bar(126, 34, 88, 15, Steel);
        gun.Bar(126, 50, 88, 15, Steel);
        gun.Solid(Shape.Rectangle(126, 62, 48, 12, radius: 4), Wood, shadowWidth: 5);
    }

    /// <summary>Two barrels, one stock, and they never agree: just now they are being loaded.</summary>
    public static void Doubles(Painter gun)
    {
        var walnut = Rgb(0x9a4a3a);
        gun.Stock(84, 22, length: 80, walnut);
        gun.Trigger(76, 42, Steel);
        gun.At(104, 44, scale: 1, degrees: 24, () =>
        {
            gun.Bar(0, -24, 132, 13, Gunmetal);
            gun.Bar(0, -10, 132, 13, Gunmetal);
            gun.Solid(Shape.Polygon([(4, 2), (66, 2), (58, 14), (4, 14)]), walnut, shadowWidth: 6);
            foreach (var y in new[] { -23, -9 })
            {
                gun.Rectangle(-16, y, 18, 11, Palette.Red, radius: 2);
                gun.Rectangle(-18, y, 7, 11, Palette.Gold, radius: 2);
            }
        });
        gun.Bar(66, 16, 36, 30, Chrome);
    }

    /// <summary>Decides who comes in.</summary>
    public static void Pump(Painter gun)
    {
        // The stock is folded over the barrel.
        gun.Line([(40, 34), (40, 16), (150, 16), (150, 34)], Steel, width: 7);
        gun.Grip(44, 60, 50, Black, width: 27);
        gun.Trigger(68, 64, Black);
        gun.Bar(32, 32, 84, 34, Gunmetal);
        gun.Bar(116, 34, 112, 16, Steel);
        gun.Bar(116, 52, 88, 12, Gunmetal);
        gun.Bar(136, 46, 58, 30, Rgb(0x2f2f80));
        gun.Slots(146, 52, count: 4, step: 11, width: 5, height: 18);
        foreach (var x in new[] { 44, 60, 76, 92 })
        {
            gun.Rectangle(x, 39, 11, 20, Palette.Red, radius: 2);
            gun.Rectangle(x, 52, 11, 7, Palette.Gold, radius: 1);
        }
    }

    public static void Automatic(Painter gun)
    {
        gun.Stock(72, 32, length: 66, Rgb(0xff8a3d));
        gun.Grip(74, 54, 42, Black, width: 25);
        gun.Solid(Shape.Circle(130, 82, 30), Rgb(0xff8a3d), shadowWidth: 12);
        gun.Dot(128, 82, 10, Slot);
        gun.Bar(64, 26, 92, 34, Gunmetal);
        gun.Bar(156, 30, 56, 26, Black);
        gun.Slots(164, 38, count: 4, step: 12, width: 7, height: 10);
        gun.Bar(212, 34, 24, 17, Steel);
    }

    /// <summary>Aims at the whole harbour.</summary>
    public static void Blunderbuss(Painter gun)
    {
        gun.Stock(92, 44, length: 84, Rgb(0x9a4a5a));
        gun.Trigger(84, 66, Palette.Gold);
        gun.Solid(Shape.Rectangle(80, 54, 76, 16, radius: 5), Rgb(0x9a4a5a), shadowWidth: 6);
        gun.Solid(
            new Pen(84, 42)
                .LineTo(178, 42)
                .BendTo(206, 42, 228, 18)
                .LineTo(228, 88)
                .BendTo(206, 62, 178, 62)
                .LineTo(84, 62)
                .Close(),
            Palette.Gold,
            shadowWidth: 10);
        gun.Solid(Shape.Oval(228, 53, 8, 36), Rgb(0x5a2f4a), shadowWidth: 4);
        gun.Line([(92, 42), (82, 26)], Steel, width: 7);
        gun.Bar(150, 38, 8, 28, Rgb(0xe8505f));
    }

    /// <summary>Keeps the important people apart from the others.</summary>
    public static void Velvet(Painter gun)
    {
        gun.Glow(130, 50, 112, 50, Palette.Pink, strength: 0.35);
        gun.Stock(80, 38, length: 74, Rgb(0xd8285f));
        gun.Trigger(78, 60, Palette.Gold);
        gun.Bar(66, 30, 46, 34, Palette.Gold);
        gun.Bar(112, 32, 124, 13, Palette.White);
        gun.Bar(112, 46, 124, 13, Palette.White);
        gun.Solid(Shape.Polygon([(112, 58), (176, 58), (166, 74), (112, 74)]), Rgb(0xd8285f), shadowWidth: 7);
        gun.Bar(196, 28, 9, 35, Palette.Gold);
        gun.Fill(Emblem.Crown.Placed(77, 37, scale: 0.22), Rgb(0x8a1f4a));
        gun.Sparkle(228, 22, 12);
    }
}
