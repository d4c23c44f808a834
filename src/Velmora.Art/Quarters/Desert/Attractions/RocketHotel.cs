namespace Velmora.Art.Quarters.Desert.Attractions;

/// <summary>It has been about to take off for forty years.</summary>
internal static class RocketHotel
{
    private static readonly SKColor Red = Rgb(0xd8325a);
    private static readonly SKColor LitRed = Rgb(0xff6a88);
    private static readonly SKColor DarkRed = Rgb(0x7a1748);

    public static void Build(Site site)
    {
        site.Shadow(x: 0.9, y: 0.9, width: 2.2, depth: 2.2, height: 2);
        site.Cylinder(2, 2, radius: 1.45, height: 0.4, Hue.Indigo).Hoop(0.2, Palette.Cyan, width: 8);
        Point foot = new Spot(2, 2, 0.6);
        site.Painter.At(foot.X, foot.Y, scale: 1, degrees: 0, () => Rocket(site.Painter));
    }

    /// <summary>It stands on the origin.</summary>
    private static void Rocket(Painter painter)
    {
        painter.Glow(0, -180, 260, Palette.Purple, strength: 0.4);
        painter.Glow(0, 10, 150, 60, Palette.Amber, strength: 0.9);
        foreach (var side in new[] { -1, 1 })
        {
            SKPath fin = new Pen(side * 46, -130).BendTo(side * 118, -80, side * 112, 26).LineTo(side * 44, -22).Close();
            painter.TwoTone(fin, Brush.Down(LitRed, Red), DarkRed, width: side > 0 ? 30 : 8);
        }

        SKPath hull = new Pen(0, -424)
            .CurveTo(92, -330, 92, -110, 54, -4)
            .LineTo(-54, -4)
            .CurveTo(-92, -110, -92, -330, 0, -424)
            .Close();
        painter.TwoTone(hull, Brush.Across(Rgb(0xf4efff), Rgb(0xc9bfff)), Rgb(0x6a5ac0), width: 58, height: 0);
        painter.Framed(hull, () =>
        {
            painter.Rectangle(-100, -440, 200, 104, Brush.Across(LitRed, Red, DarkRed));
            Rooms(painter);
        });
        painter.Rim(hull, Palette.Cyan, width: 4);

        painter.Dot(0, -262, 40, Rgb(0x2a1f6e));
        painter.Dot(0, -262, 30, Brush.Ball(Rgb(0xe8fbff), Rgb(0x6fd0ff), Rgb(0x2a78d8)));
        painter.Ring(0, -262, 36, Palette.Gold, width: 7);
    }

    private static void Rooms(Painter painter)
    {
        for (var storey = 0; storey < 5; storey++)
        {
            for (var window = -2; window <= 2; window++)
            {
                var isLit = (storey * 3 + window + 2) % 4 != 0;
                painter.Rectangle(-9 + window * 28, -196 + storey * 36, 18, 20, isLit ? Palette.Lamp : Rgb(0x4a3f98), radius: 4);
            }
        }
    }
}
