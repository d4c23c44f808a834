namespace Velmora.Art.Isometric;

/// <summary>A glass hall with plants under grow lamps. Its ridge runs to the lower right.</summary>
public static class Greenhouse
{
    private const int Bays = 6;
    private const int PlantsPerRow = 12;
    private static readonly SKColor Soil = Rgb(0x15383f);
    private static readonly SKColor GrowLight = Rgb(0xff5fc0);
    private static readonly SKColor Frame = Rgb(0xffd9f3);
    private static readonly SKColor ShadedFrame = Rgb(0x9fe9ff);

    /// <param name="site">Where it stands.</param>
    /// <param name="x">Its back corner.</param>
    /// <param name="y">Its back corner.</param>
    /// <param name="width">Along the ridge.</param>
    /// <param name="depth">Across it.</param>
    /// <param name="wallHeight">Up to the eaves.</param>
    /// <param name="roofHeight">From there to the ridge.</param>
    /// <param name="growth">How far the plants are, from 0 to 1.</param>
    public static void GlassHall(
        this Site site,
        double x,
        double y,
        double width,
        double depth,
        double wallHeight,
        double roofHeight,
        double growth = 1)
    {
        var hall = new Hall(
            Left: x,
            Right: x + width,
            Back: y,
            Front: y + depth,
            Eaves: Site.Floor + wallHeight,
            Ridge: Site.Floor + wallHeight + roofHeight);

        site.Floorplate(x, y, width, depth, Soil);
        site.Face(
            [(x, y, Site.Floor), (hall.Right, y, Site.Floor), (hall.Right, y, hall.Eaves), (x, y, hall.Eaves)],
            GrowLight.Opacity(0.35));
        site.PlantRows(x, y, width, depth, growth);
        site.Glass(hall);
        site.GlassFrame(hall);
    }

    /// <summary>The same plants under the sky, with a lamp at each corner.</summary>
    public static void HempField(this Site site, double x, double y, double width, double depth, double growth = 1)
    {
        site.Floorplate(x, y, width, depth, Soil);
        site.PlantRows(x, y, width, depth, growth);
        foreach (var (lampX, lampY) in new[] { (x, y), (x + width, y), (x, y + depth) })
        {
            site.Lamp(lampX, lampY, height: 0.5, GrowLight, radius: 0.5);
        }
    }

    private static void PlantRows(this Site site, double x, double y, double width, double depth, double growth)
    {
        foreach (var row in new[] { 0.25, 0.75 })
        {
            site.PlantRow(x, width, y + depth * row, growth);
        }
    }

    private static void PlantRow(this Site site, double x, double width, double y, double growth)
    {
        site.Floorplate(x + 0.08, y - 0.14, width - 0.16, 0.28, Rgb(0x7a3a86), Site.Floor + 0.03);
        for (var i = 0; i < PlantsPerRow; i++)
        {
            Point plant = new Spot(x + width * (i + 0.5) / PlantsPerRow, y, Site.Floor + 0.16 * growth);
            site.Painter.Oval(plant.X + 3 * growth, plant.Y + 4 * growth, 16 * growth, 15 * growth, Rgb(0x0f6a4c));
            site.Painter.Oval(plant.X, plant.Y, 15 * growth, 14 * growth, i % 2 == 0 ? Rgb(0x25b565) : Rgb(0x3ad878));
            site.Painter.Oval(plant.X - 4 * growth, plant.Y - 5 * growth, 6.5 * growth, 5.5 * growth, Rgb(0xa6ffa0));
        }
    }

    private static void Glass(this Site site, Hall hall)
    {
        var (left, right, front, eaves) = (hall.Left, hall.Right, hall.Front, hall.Eaves);
        site.Face(
            [(left, front, Site.Floor), (right, front, Site.Floor), (right, front, eaves), (left, front, eaves)],
            Brush.Down(GrowLight.Opacity(0.34), Rgb(0xbff5ff).Opacity(0.1)));
        site.Face(
            [
                (right, hall.Back, Site.Floor),
                (right, front, Site.Floor),
                (right, front, eaves),
                (right, hall.Middle, hall.Ridge),
                (right, hall.Back, eaves),
            ],
            Rgb(0x4a59d8).Opacity(0.42));

        Spot ridgeLeft = (left, hall.Middle, hall.Ridge);
        Spot ridgeRight = (right, hall.Middle, hall.Ridge);
        site.Face(
            [(left, hall.Back, eaves), (right, hall.Back, eaves), ridgeRight, ridgeLeft],
            Rgb(0x7a50d8).Opacity(0.42));
        site.Face(
            [(left, front, eaves), (right, front, eaves), ridgeRight, ridgeLeft],
            Brush.Down(Rgb(0xffd0f6).Opacity(0.42), GrowLight.Opacity(0.2)));

        var bay = hall.Width / Bays;
        for (var x = left + bay * 0.25; x < right; x += 2 * bay)
        {
            site.Face(
                [
                    (x, front, eaves),
                    (x + bay * 0.5, front, eaves),
                    (x + bay * 0.7, hall.Middle, hall.Ridge),
                    (x + bay * 0.2, hall.Middle, hall.Ridge),
                ],
                Palette.White.Opacity(0.2));
        }
    }

    private static void GlassFrame(this Site site, Hall hall)
    {
        var (left, right, front, eaves) = (hall.Left, hall.Right, hall.Front, hall.Eaves);
        for (var i = 0; i <= Bays; i++)
        {
            var x = left + hall.Width * i / Bays;
            var isEnd = i is 0 or Bays;
            site.Line(
                [(x, front, Site.Floor), (x, front, eaves), (x, hall.Middle, hall.Ridge)],
                Frame.Opacity(isEnd ? 0.95 : 0.55),
                width: isEnd ? 3 : 2);
        }

        site.Line([(left, front, eaves), (right, front, eaves)], Frame, width: 3);
        site.Line([(left, hall.Middle, hall.Ridge), (right, hall.Middle, hall.Ridge)], Palette.White, width: 3);
        site.Line(
            [
                (right, front, eaves),
                (right, hall.Middle, hall.Ridge),
                (right, hall.Back, eaves),
                (right, hall.Back, Site.Floor),
            ],
            ShadedFrame,
            width: 2.6);
        site.Line([(right, front, eaves), (right, hall.Back, eaves)], ShadedFrame.Opacity(0.7), width: 2);
        site.Line(
            [(right, hall.Middle, Site.Floor), (right, hall.Middle, hall.Ridge)], ShadedFrame.Opacity(0.6), width: 2);
    }

    private readonly record struct Hall(
        double Left, double Right, double Back, double Front, double Eaves, double Ridge)
    {
        public double Width => Right - Left;

        public double Middle => (Back + Front) / 2;
    }
}
