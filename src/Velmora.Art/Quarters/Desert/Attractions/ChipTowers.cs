namespace Velmora.Art.Quarters.Desert.Attractions;

/// <summary>Somebody is ahead, and it isn't you.</summary>
internal static class ChipTowers
{
    private const double Thickness = 0.23;
    private const double Radius = 0.76;

    private static readonly SKColor Mark = Rgb(0xfff0e0);

    public static void Build(Site site)
    {
        site.Shadow(x: 0.5, y: 0.5, width: 3, depth: 2.8, height: 1.8);
        Stack(site, x: 1.25, y: 1.1, chips: 15, Rgb(0xe8324f));
        Stack(site, x: 2.95, y: 1.35, chips: 11, Rgb(0x3f78e8));
        Stack(site, x: 1.5, y: 2.75, chips: 8, Rgb(0x2fae78));
        Stack(site, x: 3.05, y: 2.95, chips: 4, Palette.Gold);
    }

    /// <summary>Each chip lies a little aside of the one below, and every fourth is white.</summary>
    private static void Stack(Site site, double x, double y, int chips, SKColor colour)
    {
        for (var i = 0; i < chips; i++)
        {
            var (floor, isWhite) = (Site.Floor + i * Thickness, i % 4 == 3);
            site.Cylinder(x + Math.Sin(i * 2.1) * 0.03, y, Radius, Thickness, isWhite ? Hue.Ivory : colour, floor);
            Point middle = new Spot(x, y, floor + Thickness / 2);
            for (var mark = 0; mark < 5; mark++)
            {
                var angle = 0.25 + (mark + i * 0.35 % 1) * 0.62;
                var place = middle.Around(Radius * Spot.CircleWidth, Radius * Spot.CircleHeight, angle);
                site.Painter.Line([place - (0, 5), place + (0, 5)], isWhite ? colour : Mark, width: 9);
            }
        }

        Point top = new Spot(x, y, Site.Floor + chips * Thickness);
        var flat = SKMatrix.CreateScaleTranslation(0.55f, 0.39f, (float)top.X - 27.5f, (float)top.Y - 19.5f);
        site.Painter.OvalLine(top.X, top.Y, Radius * 74, Radius * 52, Mark, width: 5);
        site.Painter.Fill(Emblem.Spade.Transformed(flat), Mark);
    }
}
