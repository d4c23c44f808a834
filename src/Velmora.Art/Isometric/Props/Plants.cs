namespace Velmora.Art.Isometric.Props;

/// <summary>Trees and hedges, all in teal greens that belong to the night.</summary>
public static class Plants
{
    private static readonly SKColor Shadow = Palette.Ink.Opacity(0.4);

    // the balls of leaves that make a crown: x, y, radius
    private static readonly (double X, double Y, double Radius)[] Crown =
        [(-15, 10, 20), (15, 9, 19.5), (0, -11, 22), (0, 9, 23)];

    // a palm's leaves from back to front: angle, length
    private static readonly (double Degrees, double Length)[] PalmLeaves =
        [(200, 46), (340, 46), (235, 44), (305, 44), (165, 44), (15, 44), (270, 36)];

    public static void Tree(this Site site, double x, double y, double size, SKColor? leaves = null) =>
        site.Tree(x, y, floor: 0, size, leaves);

    public static void Tree(this Site site, double x, double y, double floor, double size, SKColor? leaves = null)
    {
        var colour = leaves ?? Hue.Leaves;
        var painter = site.Painter;
        Point foot = new Spot(x, y, floor);
        var crown = foot - (0, 62 * size);

        painter.Oval(foot.X + 10 * size, foot.Y + size, 34 * size, 15 * size, Shadow);
        painter.Rectangle(foot.X - 4 * size, foot.Y - 34 * size, 8 * size, 36 * size, Hue.Trunk, radius: 3);
        Leaves(crown, colour.Mix(Palette.Cyan, 0.65), spread: 1, share: 1);
        Leaves(crown + (-2.2 * size, 1.2 * size), colour.Darker(0.42), spread: 1, share: 1);
        Leaves(crown + (-7.5 * size, -3 * size), colour, spread: 0.86, share: 0.74);
        painter.Oval(crown.X - 10 * size, crown.Y - 17 * size, 8 * size, 6 * size, colour.Lighter(0.22));
        painter.Oval(crown.X - 22 * size, crown.Y + 2 * size, 7 * size, 6 * size, colour.Lighter(0.2));

        void Leaves(Point middle, SKColor shade, double spread, double share)
        {
            foreach (var ball in Crown)
            {
                painter.Oval(
                    middle.X + ball.X * spread * size,
                    middle.Y + ball.Y * spread * size,
                    ball.Radius * share * size,
                    ball.Radius * share * size * 0.94,
                    shade);
            }
        }
    }

    /// <summary>A slender cypress.</summary>
    public static void Cypress(this Site site, double x, double y, double size)
    {
        var colour = Hue.Cypress;
        Point foot = new Spot(x, y);
        SKPath cypress = new Pen(0, -112)
            .CurveTo(17, -75, 22, -22, 13, -6)
            .BendTo(0, 3, -13, -6)
            .CurveTo(-22, -22, -17, -75, 0, -112)
            .Close();
        var shape = cypress.Placed(foot.X, foot.Y, size);

        site.Painter.Oval(foot.X + 8 * size, foot.Y, 20 * size, 10 * size, Shadow);
        site.Painter.TwoTone(shape, colour, colour.Darker(0.42), 13 * size, 2 * size);
        site.Painter.Rim(shape, colour.Mix(Palette.Cyan, 0.65), 2.4 * size);
    }

    /// <summary>A fir of four skirts.</summary>
    public static void Fir(this Site site, double x, double y, double size)
    {
        var colour = Rgb(0x2a7f86);
        var painter = site.Painter;
        Point foot = new Spot(x, y);
        painter.Oval(foot.X + 12 * size, foot.Y + size, 36 * size, 15 * size, Shadow);
        painter.Rectangle(foot.X - 5 * size, foot.Y - 22 * size, 10 * size, 24 * size, Hue.Trunk, radius: 3);
        for (var skirt = 0; skirt < 4; skirt++)
        {
            var (width, hem) = ((36 - skirt * 7.5) * size, foot.Y - (16 + skirt * 25) * size);
            var top = hem - 46 * size;
            var shape = new Pen(foot.X, top)
                .BendTo(foot.X + width * 0.4, hem - 14 * size, foot.X + width, hem)
                .BendTo(foot.X, hem + 14 * size, foot.X - width, hem)
                .BendTo(foot.X - width * 0.4, hem - 14 * size, foot.X, top)
                .Close();
            painter.TwoTone(shape, colour.Lighter(skirt * 0.07), colour.Darker(0.42), width * 0.8, 4 * size);
            painter.Rim(shape, colour.Mix(Palette.Cyan, 0.65), 2.4 * size);
        }
    }

    public static void Bush(this Site site, double x, double y, double size, SKColor colour)
    {
        var painter = site.Painter;
        Point foot = new Spot(x, y, Site.Floor);
        painter.Oval(foot.X + 7 * size, foot.Y + 2 * size, 27 * size, 12 * size, Shadow);
        painter.Oval(foot.X, foot.Y - 13 * size, 26 * size, 19 * size, colour.Mix(Palette.Cyan, 0.6));
        painter.Oval(foot.X - 1.5 * size, foot.Y - 12 * size, 25 * size, 18 * size, colour.Darker(0.4));
        painter.Oval(foot.X - 6 * size, foot.Y - 15 * size, 18 * size, 13 * size, colour);
        painter.Oval(foot.X - 11 * size, foot.Y - 20 * size, 7 * size, 4.5 * size, colour.Lighter(0.25));
    }

    public static void Palm(this Site site, double x, double y, double size)
    {
        Point foot = new Spot(x, y);
        var heart = foot + (10 * size, -92 * size);
        SKPath trunk = new Pen(-5, 0)
            .BendTo(-3, -50, 7, -92)
            .LineTo(13, -90)
            .BendTo(5, -50, 5, 0)
            .Close();

        site.Painter.Oval(foot.X + 9 * size, foot.Y, 28 * size, 12 * size, Shadow);
        var bark = trunk.Placed(foot.X, foot.Y, size);
        site.Painter.TwoTone(bark, Hue.PalmTrunk.Lighter(0.2), Hue.PalmTrunk.Darker(0.3), width: 4 * size, height: 0);
        for (var ring = 1; ring < 7; ring++)
        {
            var middle = foot + (ring * ring * 0.24 * size, -13 * ring * size);
            site.Painter.Line([middle - (5 * size, 0), middle + (5 * size, 1.5 * size)], Palette.Ink.Opacity(0.3), width: 1.8 * size);
        }

        foreach (var (degrees, length) in PalmLeaves)
        {
            site.Painter.PalmLeaf(heart, degrees, length, size);
        }

        site.Painter.Dot(heart.X - 3 * size, heart.Y + 5 * size, 4 * size, Hue.PalmTrunk.Darker(0.2));
        site.Painter.Dot(heart.X + 5 * size, heart.Y + 6 * size, 4 * size, Hue.PalmTrunk.Darker(0.4));
    }

    public static void Hedge(
        this Site site,
        double x,
        double y,
        double width,
        double depth,
        double height = 0.16,
        double floor = Site.Floor) =>
        site.Block(x, y, width, depth, height, Hue.Hedge, floor, footShade: 0.25);

    private static void PalmLeaf(this Painter painter, Point heart, double degrees, double length, double size)
    {
        var angle = degrees * Math.PI / 180;
        var (alongX, alongY) = (Math.Cos(angle) * length * size, Math.Sin(angle) * length * size);
        var tip = heart + (alongX, alongY * 0.6 + 13 * size);
        var bend = heart + (alongX * 0.55, alongY - 12 * size);
        var thickness = 12 * size;
        var colour = degrees switch
        {
            > 90 and < 280 => Hue.PalmLeaves.Lighter(0.16),
            > 300 or < 90 => Hue.PalmLeaves.Darker(0.3),
            _ => Hue.PalmLeaves,
        };
        var leaf = new Pen(heart.X, heart.Y)
            .BendTo(bend.X, bend.Y - thickness, tip.X, tip.Y)
            .BendTo(bend.X, bend.Y + thickness, heart.X, heart.Y)
            .Close();
        painter.Fill(leaf, colour);
        painter.Stroke(new Pen(heart.X, heart.Y).BendTo(bend.X, bend.Y, tip.X, tip.Y), colour.Lighter(0.3).Opacity(0.8), 1.6 * size);
    }
}
