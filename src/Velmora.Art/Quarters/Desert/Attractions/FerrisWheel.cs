namespace Velmora.Art.Quarters.Desert.Attractions;

/// <summary>One sees from it how much desert there is.</summary>
internal static class FerrisWheel
{
    private const int Cabins = 12;
    private const double Radius = 178;

    private static readonly SKColor[] Colours =
        [Palette.Pink, Palette.Gold, Palette.Cyan, Palette.Green, Palette.Purple, Palette.Amber];

    public static void Build(Site site)
    {
        site.Shadow(x: 0.8, y: 1.2, width: 2.6, depth: 1.4, height: 1);
        site.Block(x: 0.45, y: 1.1, width: 3.3, depth: 1.9, height: 0.16, Hue.SeaMetal);
        site.Bulbs(16, (0.45, 3, 0.2), (3.75, 3, 0.2), Palette.Pink);
        site.Bulbs(9, (3.75, 3, 0.2), (3.75, 1.1, 0.2), Palette.Cyan);
        Point hub = new Spot(2.1, 2.1, 3.05);
        Point foot = new Spot(2.1, 2.1, 0.3);
        site.Painter.At(hub.X, hub.Y, scale: 1, degrees: 0, () => Wheel(site.Painter, foot.Y - hub.Y));

        Booth(site, x: 0.6, y: 2.3, Palette.Red, Hue.Ivory);
        Booth(site, x: 3, y: 2.3, Palette.Gold, Hue.Wine);
        site.Fence(1.4, 2.9, length: 1.5, Palette.Lavender, height: 0.36);
        for (var guest = 0; guest < 5; guest++)
        {
            site.Passer(1.6 + guest * 0.26, 3.45, Colours[guest].Darker(0.3), floor: Site.Floor);
        }
    }

    /// <summary>The hub is the origin.</summary>
    private static void Wheel(Painter painter, double height)
    {
        Point hub = (0, 0);
        painter.Glow(0, 0, 300, Palette.Cyan, strength: 0.34);
        foreach (var lean in new[] { -84, 84 })
        {
            painter.Line([hub, (lean, height)], Rgb(0x2a2260), width: 15);
            painter.Line([(-3, 0), (lean - 3, height)], Rgb(0xb6abff), width: 5);
        }

        for (var spoke = 0; spoke < Cabins; spoke++)
        {
            painter.Line([hub, hub.Around(Radius, Radius, spoke * Math.Tau / Cabins)], Palette.Lavender.Opacity(0.75), width: 3.4);
        }

        painter.Tube(Shape.Circle(0, 0, Radius), Palette.Pink, width: 7);
        painter.Tube(Shape.Circle(0, 0, Radius * 0.62), Palette.Cyan, width: 5);
        for (var cabin = 0; cabin < Cabins; cabin++)
        {
            var (x, y) = hub.Around(Radius, Radius, (cabin + 0.5) * Math.Tau / Cabins);
            var colour = Colours[cabin % Colours.Length];
            painter.Line([(x, y), (x, y + 12)], Palette.White, width: 4);
            painter.TwoTone(Shape.Rectangle(x - 17, y + 8, 34, 31, radius: 9), colour.Lighter(0.15), colour.Darker(0.4), width: 10);
            painter.Rectangle(x - 11, y + 14, 18, 10, Palette.PaleGold, radius: 3);
        }

        painter.Dot(0, 0, 30, Palette.DarkGold);
        painter.Dot(-2, -2, 27, Ornaments.GoldBall);
    }

    /// <summary>Sells tickets and candy floss.</summary>
    private static void Booth(Site site, double x, double y, SKColor cloth, SKColor stripe)
    {
        var booth = site.Block(x, y, width: 0.6, depth: 0.55, height: 0.56, cloth, floor: 0.22);
        booth.LeftWall
            .GlassFront(0.08, 0.16, width: 0.44, height: 0.26, panes: 2)
            .Awning(0, 0.5, width: 0.6, reach: 0.2, cloth, stripe, strips: 6);
        booth.PyramidRoof(height: 0.44, cloth, overhang: 0.08);
    }
}
