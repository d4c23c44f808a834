namespace Velmora.Art.Buildings;

/// <summary>A wine-red house with a roulette wheel on its roof and a tower of chips under a neon spade.</summary>
internal static class Casino
{
    private static readonly Material Wheel = new(
        Left: Rgb(0xe8325a), Right: Rgb(0x7a1748), Top: Rgb(0xff8aa0), LeftRim: Rgb(0xffd0d8), RightRim: Rgb(0xff9fd0));

    public static void Build(Site site, int rank)
    {
        site.Plot(cells: 3, Hue.WinePaving);
        site.Shadow(x: 0.2, y: 0.2, width: 2.4, depth: 2.4, height: 1.3);
        site.LightPool(1.5, 2.2, radius: 2, Palette.Pink, strength: 0.35);

        var hall = site.Block(x: 0.25, y: 0.25, width: 2.35, depth: 2.35, height: 1.15, Hue.Wine);
        hall.Parapet();
        hall.LeftWall
            .GlassFront(0.14, 0.14, width: 0.62, height: 0.5, panes: 3)
            .Letters("CASINO", 0.86, 0.78, size: 0.27, Palette.Gold, board: Rgb(0x2c1050));
        hall.RightWall
            .GlassFront(0.95, 0.14, width: 1.26, height: 0.5, panes: 6)
            .Tube(0.9, 0.78, length: 1.4, Palette.Cyan)
            .Tube(0.9, 0.92, length: 1.4, Palette.Pink);
        site.Bulbs(13, (0.25, 2.6, 1.23), (2.6, 2.6, 1.23), Palette.Gold);
        site.Bulbs(13, (2.6, 2.6, 1.23), (2.6, 0.25, 1.23), Palette.Gold);

        var wheelFloor = hall.Deck;
        if (rank > 0)
        {
            var lounge = site.Block(x: 0.5, y: 0.5, width: 1.35, depth: 1.35, height: 0.55 * rank, Hue.Raspberry, hall.Deck);
            lounge.Parapet();
            lounge.LeftWall.Windows(columns: 4, rank, WindowLights.Lounge, sideMargin: 0.12, margin: 0.12, gap: 0.1);
            lounge.RightWall.Windows(columns: 4, rank, WindowLights.Lounge, sideMargin: 0.12, margin: 0.12, gap: 0.1);
            wheelFloor = lounge.Deck;
        }

        if (rank > 1)
        {
            site.SkyBeam((0.5, 0.5, wheelFloor), lean: -110, length: 340, Palette.Pink);
            site.SkyBeam((1.85, 0.5, wheelFloor), lean: 110, length: 340, Palette.Gold);
        }

        RouletteWheel(site, x: 1.15, y: 1.15, wheelFloor);

        var chips = 5 + 3 * rank;
        ChipTower(site, x: 2.32, y: 2.32, chips);
        site.NeonSign((2.32, 2.32, 0.54 + chips * 0.22), Emblem.Spade, Palette.Pink, size: 0.78, width: 5);
        site.Passer(1.35, 2.78, Hue.Ivory, hat: Hue.DarkIron, Site.Floor);
        site.Passer(1.52, 2.82, Hue.LacquerRed, hat: null, Site.Floor);
        site.Palm(0.16, 2.86, size: 0.6);
        site.Palm(2.84, 0.5, size: 0.62);
    }

    private static void RouletteWheel(Site site, double x, double y, double floor)
    {
        const int Fields = 12;
        site.Cylinder(x, y, radius: 0.52, height: 0.22, Material.Gold, floor);
        site.Cylinder(x, y, radius: 0.52, height: 0.16, Wheel, floor + 0.22);
        Point middle = new Spot(x, y, floor + 0.38);
        for (var i = 0; i < Fields; i++)
        {
            var (from, to) = (i * Math.Tau / Fields, (i + 1) * Math.Tau / Fields);
            site.Painter.Polygon(
                [middle, middle.Around(46, 32.5, from), middle.Around(46, 32.5, to)],
                i % 2 == 0 ? Rgb(0x2a1a55) : Rgb(0xff5573));
        }

        site.Painter.Oval(middle.X, middle.Y, 18, 12.7, Rgb(0xffc95a));
        site.Painter.Oval(middle.X, middle.Y - 4, 8, 6, Rgb(0xfff0c0));
    }

    private static void ChipTower(Site site, double x, double y, int chips)
    {
        const double Radius = 0.44;
        const double Thickness = 0.22;
        SKColor[] colours = [Rgb(0xe8325a), Rgb(0x5a4fe0), Rgb(0xf0a030)];
        var (width, height) = (Radius * Spot.CircleWidth, Radius * Spot.CircleHeight);
        var cream = Rgb(0xffeefa);

        for (var i = 0; i < chips; i++)
        {
            var floor = Site.Floor + i * Thickness;
            site.Cylinder(x, y, Radius, Thickness * 0.92, colours[i % colours.Length], floor);
            Point middle = new Spot(x, y, floor);
            Point up = (0, -Thickness * 0.92 * Spot.HalfCellWidth);
            foreach (var angle in new[] { 0.5, 1.15, 1.8, 2.45 })
            {
                var (right, left) = (middle.Around(width, height, angle), middle.Around(width, height, angle + 0.16));
                site.Painter.Polygon([right, left, left + up, right + up], angle > 1.5 ? cream : Rgb(0xa89ae0));
            }
        }

        Point top = new Spot(x, y, Site.Floor + (chips - 0.08) * Thickness);
        for (var mark = 0.25; mark < Math.Tau; mark += Math.PI / 4)
        {
            site.Painter.Fill(Shape.RimMark(top, width, height, hole: 0.72, mark, mark + 0.36), cream);
        }

        site.Painter.Oval(top.X, top.Y, width * 0.62, height * 0.62, Rgb(0x2a1050).Opacity(0.55));
        site.Painter.OvalLine(top.X, top.Y, width * 0.62, height * 0.62, Rgb(0xffd8ec), width: 2);
    }
}
