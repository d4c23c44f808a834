using static Velmora.Art.Weapons.Parts;

namespace Velmora.Art.Weapons;

/// <summary>One hand, one magazine.</summary>
internal static class Pistols
{
    /// <summary>What everybody draws when told to draw a pistol.</summary>
    public static void Classic(Painter gun)
    {
        var grip = new Pen(92, 60)
            .LineTo(80, 112)
            .BendTo(78, 118, 84, 118)
            .LineTo(112, 118)
            .BendTo(118, 118, 119, 112)
            .LineTo(128, 70)
            .Close();
        var slide = new Pen(74, 24)
            .LineTo(214, 24)
            .BendTo(220, 24, 220, 30)
            .LineTo(220, 50)
            .LineTo(204, 50)
            .LineTo(204, 62)
            .LineTo(98, 62)
            .BendTo(84, 60, 72, 44)
            .Close();
        gun.Solid(grip, Wood, shadowWidth: 16);
        gun.Trigger(126, 62, Rgb(0x8f98e8));
        gun.Solid(slide, Steel, shadowWidth: 6);
        gun.Rectangle(74, 24, 146, 10, Chrome, radius: 3);
        gun.Rectangle(210, 18, 7, 8, Steel, radius: 1);
        foreach (var x in new[] { 84, 92, 100 })
        {
            gun.Line([(x, 38), (x - 3, 52)], Rgb(0x5a62b0), width: 3);
        }

        gun.Rectangle(148, 38, 34, 8, Slot, radius: 2);
        gun.Dot(104, 92, 6, Palette.Gold);
    }

    /// <summary>A round little thing for a coat pocket.</summary>
    public static void Pocket(Painter gun)
    {
        gun.Grip(72, 58, 56, Rgb(0xfff0dc), width: 42, lean: 8);
        gun.Trigger(112, 64, Gunmetal);
        gun.Solid(
            new Pen(64, 32)
                .LineTo(166, 32)
                .BendTo(184, 34, 184, 48)
                .LineTo(184, 58)
                .LineTo(160, 66)
                .LineTo(74, 66)
                .BendTo(62, 60, 64, 32)
                .Close(),
            Gunmetal,
            shadowWidth: 7);
        gun.Slots(74, 40, count: 3, step: 8, width: 3.6, height: 16);
        gun.Dot(90, 88, 7, Palette.Red);
    }

    /// <summary>Open above, so that the barrel lies bare.</summary>
    public static void OpenSlide(Painter gun)
    {
        gun.Grip(66, 52, 66, Black, width: 38, lean: 14);
        gun.Trigger(104, 60, Steel);
        gun.Bar(128, 24, 92, 13, Gunmetal);
        gun.Bar(52, 24, 76, 30, Chrome);
        gun.Bar(112, 38, 96, 18, Chrome);
        gun.Slots(62, 32, count: 4, step: 8, width: 3.4, height: 15);
        gun.Dot(76, 84, 6, Palette.Red);
    }

    /// <summary>A thin barrel, and a knee that jumps up with every shot.</summary>
    public static void Toggle(Painter gun)
    {
        gun.Grip(68, 56, 60, Wood, width: 32, lean: 28);
        gun.Trigger(98, 62, Steel);
        gun.Bar(124, 36, 104, 12, Steel);
        gun.Bar(222, 28, 6, 10, Steel);
        gun.Solid(
            new Pen(40, 46)
                .BendTo(48, 32, 66, 32)
                .LineTo(140, 32)
                .LineTo(140, 62)
                .LineTo(64, 62)
                .BendTo(44, 62, 40, 46)
                .Close(),
            Steel,
            shadowWidth: 6);
        gun.Solid(Shape.Circle(84, 30, 13), Chrome, shadowWidth: 5);
        gun.Dot(82, 30, 5, Slot);
    }

    public static void Duty(Painter gun)
    {
        gun.Grip(72, 52, 66, Rgb(0xff7a3d), width: 38, lean: 12);
        gun.Trigger(110, 62, Black);
        gun.Bar(64, 54, 128, 12, Black);
        gun.Solid(Shape.Polygon([(58, 24), (202, 24), (210, 34), (210, 54), (58, 54)]), Steel, shadowWidth: 6);
        gun.Slots(66, 30, count: 4, step: 8, width: 3.4, height: 18);
        gun.Slots(140, 32, count: 1, step: 0, width: 34, height: 8);
        gun.Bar(168, 64, 26, 12, Palette.Red);
    }

    /// <summary>Needs a strong wrist and a larger pocket.</summary>
    public static void Heavy(Painter gun)
    {
        gun.Grip(62, 58, 60, Black, width: 46, lean: 12);
        gun.Trigger(110, 70, Gunmetal);
        gun.Line([(44, 28), (32, 18)], Gunmetal, width: 9);
        gun.Solid(Shape.Polygon([(48, 48), (192, 48), (180, 72), (56, 72)]), Gunmetal, shadowWidth: 8);
        gun.Solid(
            new Pen(40, 18)
                .LineTo(214, 18)
                .BendTo(232, 20, 234, 34)
                .LineTo(234, 48)
                .LineTo(212, 54)
                .LineTo(48, 54)
                .BendTo(38, 46, 40, 18)
                .Close(),
            Chrome,
            shadowWidth: 7);
        gun.Slots(54, 24, count: 4, step: 9, width: 4, height: 22);
        gun.Slots(178, 18, count: 3, step: 11, width: 6, height: 9);
        gun.Line([(106, 38), (206, 38)], Palette.Red, width: 5);
    }

    /// <summary>Never knows when to stop: the long magazine says it.</summary>
    public static void Rapid(Painter gun)
    {
        gun.Magazine(64, 78, 25, 40, Rgb(0x35c8e8), lean: -8);
        gun.Grip(66, 44, 50, Black, width: 36, lean: 10);
        gun.Trigger(104, 50, Black);
        gun.Bar(54, 18, 148, 32, Rgb(0x6a6fd0));
        gun.Bar(202, 20, 26, 24, Rgb(0x35c8e8));
        gun.Slots(176, 18, count: 3, step: 9, width: 5, height: 11);
        gun.Slots(64, 28, count: 3, step: 8, width: 3.4, height: 15);
    }

    /// <summary>Half of it is silence.</summary>
    public static void Silenced(Painter gun)
    {
        gun.Grip(50, 54, 62, Rgb(0x2f8a9a), width: 38, lean: 14);
        gun.Trigger(88, 62, Steel);
        gun.Solid(
            Shape.Polygon([(34, 26), (124, 26), (130, 34), (130, 62), (44, 62), (34, 48)]), Gunmetal, shadowWidth: 6);
        gun.Slots(46, 34, count: 3, step: 8, width: 3.4, height: 18);
        gun.Solid(Shape.Rectangle(130, 22, 106, 36, radius: 9), Rgb(0x8f94f0), shadowWidth: 8);
        gun.Bar(146, 22, 9, 36, Palette.Cyan);
        gun.Bar(212, 22, 9, 36, Palette.Cyan);
    }

    /// <summary>Two barrels, each the length of a lipstick.</summary>
    public static void Derringer(Painter gun)
    {
        gun.Solid(
            new Pen(92, 40)
                .LineTo(112, 66)
                .CurveTo(98, 78, 96, 100, 84, 112)
                .LineTo(58, 104)
                .CurveTo(62, 76, 66, 52, 92, 40)
                .Close(),
            Rgb(0xffb0d0),
            shadowWidth: 10);
        gun.Stroke(new Pen(112, 68).BendTo(118, 84, 104, 86), Palette.Gold, width: 5);
        gun.Bar(96, 36, 86, 17, Palette.Gold);
        gun.Bar(96, 53, 86, 17, Palette.Gold);
        gun.Line([(94, 38), (82, 24)], Palette.Gold, width: 7);
        gun.Fill(Emblem.Heart.Placed(74, 76, scale: 0.17), Palette.Pink);
    }

    /// <summary>For the end of a long career.</summary>
    public static void Golden(Painter gun)
    {
        gun.Glow(130, 50, 110, 56, Palette.Gold, strength: 0.35);
        gun.Grip(68, 52, 66, Palette.White, width: 40, lean: 14);
        gun.Trigger(108, 62, Palette.Gold);
        gun.Solid(
            new Pen(50, 22)
                .LineTo(214, 22)
                .BendTo(224, 24, 224, 34)
                .LineTo(224, 52)
                .LineTo(200, 52)
                .LineTo(196, 66)
                .LineTo(70, 66)
                .BendTo(54, 60, 50, 22)
                .Close(),
            Palette.Gold,
            shadowWidth: 8);
        gun.Rectangle(56, 24, 162, 8, Palette.PaleGold, radius: 3);
        gun.Stroke(
            new Pen(106, 50).BendTo(122, 34, 138, 50).BendTo(154, 66, 170, 46).BendTo(180, 38, 190, 46),
            Palette.DarkGold,
            width: 4);
        gun.Fill(Emblem.Crown.Placed(62, 76, scale: 0.22), Palette.Pink);
        gun.Sparkle(214, 16, 13);
    }
}
