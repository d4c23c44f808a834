using static Velmora.Art.Weapons.Parts;

namespace Velmora.Art.Weapons;

/// <summary>Submachine guns: loud, fast and never alone.</summary>
internal static class MachineGuns
{
    /// <summary>Plays a solo in every song.</summary>
    public static void DrumGun(Painter gun)
    {
        var stock = new Pen(8, 62).LineTo(62, 44).LineTo(70, 68).LineTo(22, 96).BendTo(8, 98, 8, 86).Close();
        gun.Solid(stock, Wood, shadowWidth: 8);
        gun.Solid(Shape.Polygon([(84, 64), (78, 104), (98, 104), (108, 66)]), Wood, shadowWidth: 8);

        Point drum = (134, 82);
        gun.Solid(Shape.Circle(drum.X, drum.Y, 27), Palette.Gold, shadowWidth: 12);
        gun.Dot(drum.X, drum.Y, 9, Rgb(0x6a3410));
        for (var angle = 0.0; angle < 6; angle += Math.PI / 3)
        {
            var hole = drum.Around(18, 18, angle);
            gun.Dot(hole.X, hole.Y, 3, Rgb(0x6a3410));
        }

        gun.Solid(Shape.Rectangle(56, 38, 110, 28), Steel, shadowWidth: 6);
        gun.Solid(Shape.Rectangle(166, 54, 38, 16), Wood, shadowWidth: 5);
        gun.Solid(Shape.Rectangle(166, 42, 68, 10), Steel, shadowWidth: 2);
        gun.Rectangle(226, 36, 7, 16, Chrome, radius: 1);
        gun.Rectangle(56, 38, 110, 8, Chrome, radius: 2);
        gun.Rectangle(104, 52, 36, 7, Slot, radius: 2);
    }

    /// <summary>Unfolds from something that looked like a pistol.</summary>
    public static void Folding(Painter gun)
    {
        gun.WireStock(68, 38, length: 58, Steel);
        gun.Magazine(82, 74, 22, 42, Rgb(0x2fbf7a), lean: -6);
        gun.Grip(82, 50, 46, Black, width: 32, lean: 8);
        gun.Trigger(116, 58, Black);
        gun.Bar(66, 26, 118, 32, Gunmetal);
        gun.Bar(184, 32, 42, 14, Steel);
        gun.Magazine(164, 56, 14, 36, Rgb(0x2fbf7a), lean: 6);
        gun.Slots(190, 35, count: 3, step: 10, width: 5, height: 7);
    }

    /// <summary>Types its letters itself.</summary>
    public static void Typist(Painter gun)
    {
        gun.Stock(74, 34, length: 66, Rgb(0x3a3f9a));
        gun.Grip(80, 60, 46, Rgb(0x3a3f9a), width: 26);
        gun.Magazine(126, 62, 22, 54, Steel, lean: 5);
        gun.Bar(68, 28, 108, 36, Rgb(0xe8505f));
        gun.Bar(176, 38, 54, 12, Steel);
        gun.Bar(176, 34, 26, 22, Gunmetal);
        foreach (var x in new[] { 82, 97, 112, 127, 142, 157 })
        {
            gun.Dot(x, 45, 5.4, Palette.White);
        }
    }

    /// <summary>Small, striped and in a bad mood.</summary>
    public static void Hornet(Painter gun)
    {
        gun.Magazine(92, 80, 24, 36, Black, lean: -4);
        gun.Grip(90, 50, 50, Black, width: 34, lean: 5);
        gun.Trigger(126, 58, Black);
        var body = Shape.Polygon([(54, 24), (176, 24), (190, 38), (190, 58), (62, 58), (48, 44)]);
        gun.Solid(body, Palette.Gold, shadowWidth: 8);
        foreach (var x in new[] { 66, 94, 122, 150 })
        {
            gun.Fill(body.Within(Shape.Polygon([(x, 20), (x + 13, 20), (x + 5, 60), (x - 8, 60)])), Slot);
        }

        gun.Bar(190, 36, 34, 13, Black);
    }

    /// <summary>A pipe with a job.</summary>
    public static void Plumber(Painter gun)
    {
        gun.WireStock(72, 36, length: 62, Steel);
        gun.Grip(76, 56, 48, Gunmetal, width: 27);
        gun.Trigger(104, 60, Steel);
        gun.Magazine(142, 58, 20, 56, Black);
        gun.Bar(64, 26, 118, 34, Rgb(0x8f9be8));
        gun.Bar(182, 36, 50, 13, Steel);
        gun.Bar(170, 22, 12, 42, Rgb(0xe89a50));
        gun.Bar(64, 22, 10, 42, Rgb(0xe89a50));
    }

    /// <summary>Nothing to hear, please move on.</summary>
    public static void Hushed(Painter gun)
    {
        gun.Stock(66, 34, length: 58, Black);
        gun.Magazine(112, 58, 20, 50, Rgb(0x3fa7ff), lean: 8);
        gun.Grip(72, 56, 48, Black, width: 27);
        gun.Bar(60, 28, 82, 34, Black);
        gun.Bar(142, 26, 92, 32, Rgb(0x4a58c8));
        gun.Line([(152, 42), (222, 42)], Palette.Cyan, width: 4);
        gun.Bar(84, 16, 36, 12, Gunmetal);
    }
}
