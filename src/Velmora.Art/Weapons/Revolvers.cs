using static Velmora.Art.Weapons.Parts;

namespace Velmora.Art.Weapons;

/// <summary>Six good reasons, give or take one.</summary>
internal static class Revolvers
{
    public static void Officer(Painter gun)
    {
        gun.Ring(44, 104, 8, Steel, width: 4);
        Handle(gun, 70, Wood);
        Frame(gun, Steel);
        gun.Bar(140, 36, 92, 13, Steel);
        gun.Bar(140, 50, 54, 7, Gunmetal);
        gun.Drum(98, 32, 44, 34, Chrome);
        gun.Bar(224, 28, 6, 10, Steel);
    }

    public static void Sixties(Painter gun)
    {
        Handle(gun, 70, Rgb(0x2fbf7a));
        Frame(gun, Chrome);
        gun.Bar(140, 30, 66, 28, Chrome);
        gun.Line([(148, 50), (200, 50)], Gunmetal, width: 4);
        gun.Drum(98, 30, 44, 38, Steel);
    }

    /// <summary>Short barrel, short temper.</summary>
    public static void Snubnose(Painter gun) => gun.At(6, -6, scale: 1.1, degrees: 0, () =>
    {
        Handle(gun, 78, Rgb(0xd8603f));
        gun.At(8, 0, scale: 1, degrees: 0, () =>
        {
            Frame(gun, Steel);
            gun.Bar(142, 30, 34, 26, Steel);
            gun.Drum(94, 26, 52, 46, Gunmetal);
        });
    });

    /// <summary>Nobody has met her twice.</summary>
    public static void Widow(Painter gun)
    {
        gun.Glow(150, 44, 86, 44, Palette.Red, strength: 0.35);
        Handle(gun, 62, Rgb(0x3a2f88));
        gun.At(-8, 0, scale: 1, degrees: 0, () =>
        {
            Frame(gun, Black);
            gun.Bar(140, 24, 102, 10, Black);
            gun.Bar(140, 38, 102, 20, Black);
            gun.Slots(150, 30, count: 6, step: 14, width: 8, height: 9);
            gun.Line([(148, 48), (232, 48)], Palette.Red, width: 4);
            gun.Drum(98, 28, 46, 42, Rgb(0xe8304f));
        });
        gun.Polygon([(50, 84), (68, 84), (59, 94), (68, 104), (50, 104), (59, 94)], Palette.Red);
    }

    /// <summary>As long as the street at noon.</summary>
    public static void Marshal(Painter gun)
    {
        Handle(gun, 54, Rgb(0xfff0dc));
        gun.At(-16, 0, scale: 1, degrees: 0, () =>
        {
            Frame(gun, Palette.Gold);
            gun.Bar(140, 34, 112, 14, Gunmetal);
            gun.Bar(140, 50, 74, 7, Palette.Gold);
            gun.Drum(98, 30, 44, 38, Gunmetal);
            gun.Bar(244, 26, 6, 10, Palette.Gold);
        });
        gun.Fill(Shape.Star(50, 94, radius: 10), Palette.Gold);
    }

    /// <summary>All its barrels turn, and sometimes they all go off.</summary>
    public static void Pepperbox(Painter gun)
    {
        Handle(gun, 62, Rgb(0x8a3f7a));
        Frame(gun, Rgb(0xe89a50));
        foreach (var (y, colour) in new[] { (24, Steel), (36, Chrome), (48, Steel), (60, Gunmetal) })
        {
            gun.Bar(104, y, 100, 12, colour);
        }

        gun.Bar(116, 21, 9, 54, Rgb(0xe89a50));
        gun.Bar(192, 21, 9, 54, Rgb(0xe89a50));
    }

    /// <summary>The bent handle of a revolver, from its upper end.</summary>
    private static void Handle(Painter gun, double x, SKColor colour) => gun.Solid(
        new Pen(x + 4, 42)
            .LineTo(x + 34, 56)
            .CurveTo(x + 22, 74, x + 20, 94, x + 12, 114)
            .LineTo(x - 24, 108)
            .CurveTo(x - 18, 80, x - 14, 58, x + 4, 42)
            .Close(),
        colour,
        shadowWidth: 9);

    private static void Frame(Painter gun, SKColor colour)
    {
        gun.Trigger(104, 66, colour);
        gun.Line([(76, 34), (64, 22)], colour, width: 7);
        gun.Solid(Shape.Polygon([(68, 32), (148, 26), (148, 70), (96, 72), (70, 56)]), colour, shadowWidth: 6);
    }
}
