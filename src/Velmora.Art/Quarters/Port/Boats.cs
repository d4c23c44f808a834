namespace Velmora.Art.Quarters.Port;

/// <summary>What floats in the docks, and the light that shows it the way in.</summary>
internal static class Boats
{
    private const double Keel = -0.3;

    private static readonly SKColor[] Cargo =
        [Rgb(0xc05240), Rgb(0x3580a4), Rgb(0xc08c38), Rgb(0x429070), Rgb(0x70549a), Rgb(0xb04a78)];

    /// <summary>A ship full of containers, its bow to the lower right.</summary>
    public static void Freighter(Site site)
    {
        Hull(site, length: 5, width: 1.4, height: 0.62, bow: 0.6, Rgb(0x8a3040));
        var deck = Keel + 0.62;
        for (var i = 0; i < 15; i++)
        {
            var (column, row) = Math.DivRem(i, 3);
            for (var level = 0; level < 1 + (i * 7 + column) % 3; level++)
            {
                site.Block(
                    x: 1.35 + column * 0.68,
                    y: 0.12 + row * 0.4,
                    width: 0.62,
                    depth: 0.36,
                    height: 0.26,
                    Cargo[(i * 5 + level * 2 + column) % Cargo.Length],
                    deck + level * 0.26,
                    footShade: 0.2);
            }
        }

        var bridge = site.Block(x: 0.25, y: 0.15, width: 0.75, depth: 1.1, height: 0.95, Hue.Ivory, deck);
        bridge.LeftWall.Windows(columns: 3, rows: 2, WindowLights.Evening, sideMargin: 0.08, margin: 0.12, gap: 0.07);
        bridge.RightWall.GlassFront(0.08, 0.62, width: 0.94, height: 0.2, panes: 5);
        site.Cylinder(0.5, 0.6, radius: 0.13, height: 0.4, Hue.SignalPink, bridge.Top).Hoop(0.26, Palette.White);
        site.Mast((0.85, 0.4, bridge.Top), height: 0.5, Palette.Red);
    }

    public static void Barge(Site site)
    {
        Hull(site, length: 1.4, width: 0.55, height: 0.34, bow: 0.25, Rgb(0x2f6a80));
        var cabin = site.Block(x: 0.12, y: 0.1, width: 0.5, depth: 0.35, height: 0.26, Hue.Ivory, Keel + 0.34);
        cabin.LeftWall.Window(0.08, 0.08, width: 0.14, height: 0.1).Window(0.28, 0.08, width: 0.14, height: 0.1);
        site.Crates(0.8, 0.12, Hue.Wood, size: 0.14);
    }

    /// <summary>Red and white, at the end of the pier.</summary>
    public static void Lighthouse(Site site)
    {
        const double Middle = 0.4;
        site.Cylinder(Middle, Middle, radius: 0.42, height: 0.16, Hue.Concrete, floor: 0);
        for (var ring = 0; ring < 5; ring++)
        {
            site.Cylinder(
                Middle,
                Middle,
                radius: 0.3 - ring * 0.025,
                height: 0.4,
                ring % 2 == 0 ? Hue.Ivory : Rgb(0xd8404a),
                floor: 0.16 + ring * 0.4,
                topRadius: 0.275 - ring * 0.025);
        }

        var lamp = site.Cylinder(Middle, Middle, radius: 0.15, height: 0.24, Palette.PaleGold, floor: 2.16, cap: Cap.Cone(0.2));
        lamp.Hoop(0.02, Hue.DarkIron, width: 5);
        Point light = new Spot(Middle, Middle, 2.28);
        foreach (var side in new[] { -1, 1 })
        {
            site.Painter.Polygon(
                [light, light + (side * 620, -70), light + (side * 620, 40)],
                Brush.Between(light, light + (side * 620, 0), Palette.Lamp.Opacity(0.42), Palette.Lamp.Opacity(0)));
        }

        site.Painter.Glow(light.X, light.Y, 80, Palette.Lamp, strength: 0.9);
    }

    /// <summary>A hull that runs to a point at the lower right.</summary>
    private static void Hull(Site site, double length, double width, double height, double bow, Material paint)
    {
        var deck = Keel + height;
        site.Face(
            [
                (0, width, Keel), (length, width, Keel), (length + bow, width / 2, Keel), (length + bow, width / 2, deck),
                (length, width, deck), (0, width, deck),
            ],
            paint.Left);
        site.Face(
            [(length, width, Keel), (length + bow, width / 2, Keel), (length + bow, width / 2, deck), (length, width, deck)],
            paint.Right);
        site.Face(
            [(length + bow, width / 2, Keel), (length, 0, Keel), (length, 0, deck), (length + bow, width / 2, deck)],
            paint.Right.Darker(0.3));
        site.Face(
            [(0, 0, deck), (length, 0, deck), (length + bow, width / 2, deck), (length, width, deck), (0, width, deck)],
            paint.Top.Darker(0.35));
        site.Line(
            [(0, width, deck), (length, width, deck), (length + bow, width / 2, deck), (length, 0, deck)],
            Palette.White.Opacity(0.85),
            width: 3);
        site.Line(
            [(0, width, Keel + 0.05), (length, width, Keel + 0.05), (length + bow, width / 2, Keel + 0.05)],
            Palette.Cyan.Opacity(0.4),
            width: 4);
    }
}
