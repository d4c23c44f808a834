namespace Velmora.Art.Quarters.Desert.Attractions;

/// <summary>Four towers, four suits.</summary>
internal static class CardTowers
{
    private static readonly SKPath Diamond = new Pen(50, 4).LineTo(84, 50).LineTo(50, 96).LineTo(16, 50).Close();

    private static readonly SKPath Club = Shape.Circle(50, 27, 21)
        .With(Shape.Circle(28, 58, 21))
        .With(Shape.Circle(72, 58, 21))
        .With(Shape.Polygon([(50, 40), (62, 94), (38, 94)]));

    public static void Build(Site site)
    {
        site.Shadow(x: 0.3, y: 0.4, width: 3.4, depth: 3, height: 2);
        site.Block(x: 0.25, y: 0.3, width: 3.6, depth: 3.3, height: 0.4, Hue.Wine)
            .LeftWall.GlassFront(0.2, 0.08, width: 3.2, height: 0.22, panes: 12);
        Card(site, x: 0.5, y: 0.55, height: 3.7, Emblem.Spade, Palette.Cyan);
        Card(site, x: 2.2, y: 0.75, height: 3.1, Emblem.Heart, Palette.Red);
        Card(site, x: 0.6, y: 2.1, height: 2.5, Diamond, Palette.Red);
        Card(site, x: 2.3, y: 2.5, height: 2, Club, Palette.Cyan);
    }

    private static void Card(Site site, double x, double y, double height, SKPath suit, SKColor neon)
    {
        const double Storey = 0.3;
        var card = site.Block(x, y, width: 1.3, depth: 0.45, height, Hue.Ivory, floor: 0.46, footShade: 0.2);
        card.LeftWall
            .Rectangle(0.07, 0.07, width: 1.16, height: height - 0.14, Rgb(0x2a1458), Rgb(0x180c40))
            .NeonSign(suit, 0.25, height - 1.15, size: 0.8, neon, width: 7);
        for (var storey = 0; storey < (int)((height - 1.35) / Storey); storey++)
        {
            for (var window = 0; window < 4; window++)
            {
                var light = (storey + window * 2) % 5 == 0 ? Rgb(0x4a3f98) : Palette.Lamp;
                card.LeftWall.Rectangle(0.17 + window * 0.26, 0.18 + storey * Storey, width: 0.16, height: 0.17, light);
            }
        }

        card.RightWall.UprightTube(0.22, 0.15, height - 0.3, neon);
    }
}
