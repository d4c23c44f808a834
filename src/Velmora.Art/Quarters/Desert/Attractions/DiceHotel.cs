namespace Velmora.Art.Quarters.Desert.Attractions;

/// <summary>A hotel of two dice; the guests in the pips never sleep.</summary>
internal static class DiceHotel
{
    private const double Size = 1.7;

    private static readonly Point[] One = [(0.5, 0.5)];
    private static readonly Point[] Three = [(0.24, 0.24), (0.5, 0.5), (0.76, 0.76)];
    private static readonly Point[] Five = [(0.25, 0.25), (0.75, 0.25), (0.5, 0.5), (0.25, 0.75), (0.75, 0.75)];
    private static readonly Point[] Six = [(0.28, 0.22), (0.72, 0.22), (0.28, 0.5), (0.72, 0.5), (0.28, 0.78), (0.72, 0.78)];

    public static void Build(Site site)
    {
        site.Shadow(x: 0.3, y: 0.4, width: 3.3, depth: 3, height: 2);
        site.Block(x: 0.25, y: 0.3, width: 3.6, depth: 3.3, height: 0.42, Hue.Indigo)
            .LeftWall.GlassFront(0.2, 0.08, width: 3.2, height: 0.24, panes: 12);
        Die(site, x: 2.05, y: 0.5, Rgb(0xe8324f), Five, One, WindowLight.Warm, Palette.PaleGold);
        Die(site, x: 0.45, y: 1.7, Hue.Ivory, Three, Six, WindowLight.Blue, Rgb(0x5a4fb0));
    }

    /// <summary>On top it always shows a two.</summary>
    private static void Die(Site site, double x, double y, SKColor colour, Point[] left, Point[] right, WindowLight light, SKColor pip)
    {
        var die = site.Block(x, y, Size, Size, Size, colour, floor: 0.48, footShade: 0.2);
        Pips(die.LeftWall, left, light);
        Pips(die.RightWall, right, light);
        foreach (var place in new[] { 0.28, 0.72 })
        {
            Point hole = new Spot(x + place * Size, y + place * Size, die.Top);
            site.Painter.Oval(hole.X, hole.Y, 22, 15.6, pip);
        }
    }

    private static void Pips(Wall wall, Point[] places, WindowLight light)
    {
        var width = Size * (places.Length == 1 ? 0.34 : 0.2);
        foreach (var (x, y) in places)
        {
            wall.Window(x * Size - width / 2, y * Size - width / 2, width, width, light);
        }
    }
}
