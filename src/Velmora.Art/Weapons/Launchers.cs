using static Velmora.Art.Weapons.Parts;

namespace Velmora.Art.Weapons;

/// <summary>Parties start when they arrive.</summary>
internal static class Launchers
{
    public static void Flare(Painter gun)
    {
        gun.Grip(70, 56, 60, Rgb(0xe8422e), width: 40, lean: 16);
        gun.Trigger(108, 62, Rgb(0xffb03a));
        gun.Solid(Shape.Polygon([(58, 28), (196, 24), (196, 70), (70, 68)]), Rgb(0xff7a2e), shadowWidth: 10);
        gun.Solid(Shape.Oval(196, 47, 9, 25), Slot, shadowWidth: 3);
        gun.Line([(84, 48), (164, 47)], Rgb(0xfff0d0), width: 8);
        gun.Line([(62, 30), (50, 18)], Rgb(0xffb03a), width: 7);
    }

    /// <summary>Loaded with coloured paper, mostly.</summary>
    public static void Confetti(Painter gun)
    {
        gun.Stock(88, 48, length: 82, Rgb(0x7a4fe0));
        gun.Trigger(86, 70, Steel);
        gun.Bar(78, 40, 50, 34, Gunmetal);
        gun.Bar(128, 30, 86, 44, Palette.Pink);
        gun.Bar(206, 26, 16, 52, Palette.White);
        gun.Dot(144, 44, 5, Palette.Gold);
        gun.Dot(160, 58, 5, Palette.Cyan);
        gun.Dot(176, 44, 5, Palette.White);
        gun.Dot(192, 58, 5, Palette.Gold);

        gun.Bar(150, 18, 6, 13, Steel);
    }

    /// <summary>Six at a time, for larger gatherings.</summary>
    public static void PartyPopper(Painter gun)
    {
        gun.Stock(74, 40, length: 68, Black);
        gun.Grip(76, 64, 42, Black, width: 25);
        gun.Bar(62, 38, 42, 28, Gunmetal);
        gun.Solid(Shape.Rectangle(100, 18, 62, 72, radius: 14), Rgb(0x2fbf9a), shadowWidth: 12);
        foreach (var y in new[] { 28, 48, 68 })
        {
            gun.Rectangle(110, y, 38, 11, Slot, radius: 5);
        }

        gun.Bar(162, 38, 70, 26, Gunmetal);
        gun.Magazine(182, 62, 18, 36, Black, lean: -4);
        gun.Bar(222, 34, 12, 34, Palette.Gold);
    }

    /// <summary>Brought when somebody moves into the wrong quarter.</summary>
    public static void Rocket(Painter gun)
    {
        gun.Grip(92, 64, 44, Black, width: 25);
        gun.Grip(142, 64, 40, Black, width: 22, lean: -4);
        gun.Solid(Shape.Polygon([(4, 26), (28, 38), (28, 64), (4, 76)]), Steel, shadowWidth: 6);
        gun.Bar(24, 36, 146, 30, Rgb(0x3f8a7a));
        gun.Solid(
            new Pen(168, 28).CurveTo(204, 26, 226, 40, 238, 51).CurveTo(226, 62, 204, 76, 168, 74).Close(),
            Palette.Red,
            shadowWidth: 10);
        gun.Polygon(
            [(184, 60), (192, 68), (198, 58), (205, 65), (211, 56), (222, 56), (206, 70), (184, 72)], Palette.White);
        gun.Dot(200, 42, 6, Palette.White);
        gun.Dot(202, 42, 3, Slot);
        gun.Bar(86, 14, 34, 12, Black);
        gun.Line([(102, 26), (102, 36)], Black, width: 7);
    }
}
