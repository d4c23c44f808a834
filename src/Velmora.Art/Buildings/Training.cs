namespace Velmora.Art.Buildings;

/// <summary>Where a crew gets its muscles and its orders.</summary>
internal static class Training
{
    private static readonly SKColor Rope = Rgb(0xf2ecff);
    private static readonly SKPath Star = Shape.Star(50, 54, radius: 50);

    /// <summary>A gym behind a boxing ring, later under floodlights, at last as high as a hall for championships.</summary>
    public static void Camp(Site site, int rank)
    {
        site.Plot(cells: 3, Hue.CampSand);
        site.Shadow(x: 0.2, y: 0.2, width: 2.5, depth: 0.9, height: 1);

        var gym = site.Block(x: 0.2, y: 0.2, width: 2.5, depth: 0.85, height: rank > 1 ? 1.5 : 0.95, Hue.GymBlue);
        gym.LeftWall
            .GlassFront(0.1, 0.1, width: 0.9, height: 0.42, panes: 4)
            .Door(1.18, width: 0.32, height: 0.5)
            .GlassFront(1.66, 0.1, width: 0.74, height: 0.42, panes: 3)
            .Letters("GYM", 0.5, 0.64, size: 0.22, Palette.Amber);
        gym.RightWall.Windows(columns: 2, rows: 1, WindowLights.Evening, margin: 0.26);
        if (rank > 1)
        {
            gym.LeftWall
                .GlassFront(0.1, 0.98, width: 2.3, height: 0.34, panes: 10, WindowLight.Pink)
                .Tube(0.05, 1.42, length: 2.4, Palette.Gold);
        }

        if (rank > 0)
        {
            gym.BarrelRoof(height: 0.34, Hue.SignalPink);
        }
        else
        {
            gym.Parapet();
        }

        site.NeonSign((1.35, 0.6, gym.Top + 0.74), Emblem.Dumbbell, Palette.Amber, size: 0.8, width: 7);

        Ring(site, x: 0.75, y: 1.35, side: 1.25);
        if (rank > 0)
        {
            Floodlight(site, x: 0.4, y: 2.2);
            Floodlight(site, x: 2.5, y: 1.4);
        }

        foreach (var y in new[] { 1.9, 2.15, 2.4 })
        {
            site.Cylinder(2.6, y, radius: 0.1, height: 0.1, Rgb(0x2c2560));
        }
    }

    /// <summary>The crew stands in rows before a star on a plinth. The more of them, the higher the star.</summary>
    public static void AssemblyPoint(Site site, int rank)
    {
        site.Plot(cells: 2, Hue.WinePaving);
        site.LightPool(0.8, 0.8, radius: 1.3, Palette.Red, strength: 0.5);
        Banner(site, x: 0.25, y: 0.95);
        Banner(site, x: 0.95, y: 0.25);

        site.Block(x: 0.3, y: 0.3, width: 0.95, depth: 0.95, height: 0.12, Hue.Indigo);
        var plinth = site.Block(x: 0.5, y: 0.5, width: 0.55, depth: 0.55, height: 0.35 + 0.3 * rank, Hue.RoyalViolet, floor: 0.18);
        plinth.LeftWall.Tube(0.05, plinth.Height - 0.08, length: 0.45, Palette.Gold);
        plinth.RightWall.Tube(0.05, plinth.Height - 0.08, length: 0.45, Palette.Gold);
        Point glow = new Spot(0.78, 0.78, plinth.Top + 0.45);
        site.Painter.Glow(glow.X, glow.Y, 74, Palette.Red, strength: 0.55);
        site.Figure((0.78, 0.78, plinth.Top), Star, Palette.Red, size: 0.8);

        for (var row = 0; row <= rank; row++)
        {
            for (var place = 0; place < 4; place++)
            {
                site.Passer(0.45 + place * 0.36, 1.45 + row * 0.2, Hue.NightSlate, hat: Hue.Indigo, Site.Floor);
            }
        }

        Banner(site, x: 1.78, y: 1.1);
        site.Lamp(1.8, 1.82, height: 0.5, Palette.Red, radius: 0.4);
    }

    private static void Ring(Site site, double x, double y, double side)
    {
        site.LightPool(x + side / 2, y + side / 2, radius: 1.3, Palette.White, strength: 0.3);
        var stage = site.Block(x, y, side, side, height: 0.24, Rgb(0xc8324a));
        site.Floorplate(x + 0.1, y + 0.1, side - 0.2, side - 0.2, Brush.Down(Rgb(0xbfd0ff), Rgb(0xf4f0ff)), stage.Top);
        var (right, front, top) = (stage.Right, stage.Front, stage.Top);
        Spot[] corners = [(x, y, top), (right, y, top), (right, front, top), (x, front, top)];
        Ropes(site, corners[3], corners[0], corners[1]);
        Point centre = new Spot(x + side / 2, y + side / 2, stage.Top);
        site.Painter.OvalLine(centre.X, centre.Y, 27, 19, Palette.Red, width: 4);
        Ropes(site, corners[3], corners[2], corners[1]);
        for (var i = 0; i < corners.Length; i++)
        {
            var colour = i % 2 == 0 ? Palette.Red : Palette.Blue;
            site.Line([corners[i], corners[i].Up(0.42)], colour, width: 8);
        }
    }

    private static void Ropes(Site site, Spot start, Spot corner, Spot end)
    {
        foreach (var height in new[] { 0.14, 0.26, 0.38 })
        {
            site.Line([start.Up(height), corner.Up(height), end.Up(height)], Rope, width: 2.4);
        }
    }

    private static void Floodlight(Site site, double x, double y)
    {
        site.Line([(x, y, 0), (x, y, 1.15)], Hue.Zinc, width: 4);
        Point lamp = new Spot(x, y, 1.2);
        site.Painter.Glow(lamp.X, lamp.Y, 42, Palette.White, strength: 0.7);
        site.Painter.Rectangle(lamp.X - 15, lamp.Y - 9, 30, 18, Hue.DarkIron, radius: 4);
        foreach (var side in new[] { -7.5, 0, 7.5 })
        {
            site.Painter.Dot(lamp.X + side, lamp.Y, 3.4, Palette.White);
        }
    }

    private static void Banner(Site site, double x, double y)
    {
        site.Line([(x, y, 0), (x, y, 1.15)], Palette.Lavender, width: 3.4);
        Point top = new Spot(x, y, 1.12);
        site.Painter.Polygon(
            [top, top + (30, 8), top + (30, 56), top + (15, 42), top + (0, 48)],
            Brush.Down(Rgb(0xff5a6f), Rgb(0xb0204a)));
        site.Painter.Fill(Shape.Star(top.X + 15, top.Y + 22, radius: 8), Palette.PaleGold);
    }
}
