namespace Velmora.Art.Buildings;

/// <summary>Where a crew gets its muscles and its orders.</summary>
internal static class Training
{
    private static readonly SKColor Rope = Rgb(0xf2ecff);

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

    /// <summary>The clan sits round a table under strings of bulbs, with its shield behind. The more of them, the higher it stands.</summary>
    public static void AssemblyPoint(Site site, int rank)
    {
        site.Plot(cells: 2, Hue.SquarePaving);
        site.LightPool(1.05, 1.05, radius: 1.3, Palette.Amber, strength: 0.5);
        var plinth = site.Block(x: 0.26, y: 0.26, width: 0.5, depth: 0.5, height: 0.22 + 0.3 * rank, Hue.RoyalViolet);
        plinth.LeftWall.Tube(0.05, plinth.Height - 0.08, length: 0.4, Palette.Gold);
        plinth.RightWall.Tube(0.05, plinth.Height - 0.08, length: 0.4, Palette.Gold);
        Spot top = (0.51, 0.51, plinth.Top + 0.8);
        LightString(site, top, (0.2, 1.74, 1));
        LightString(site, top, (1.74, 0.2, 1));
        Point foot = new Spot(0.51, 0.51, plinth.Top);
        site.Painter.Glow(foot.X, foot.Y - 36, 80, Palette.Blue, strength: 0.6);
        site.Figure((0.51, 0.51, plinth.Top), Ornaments.Shield, Palette.Blue, size: 0.82);
        site.Painter.Fill(Emblem.Crown.Placed(foot.X - 20, foot.Y - 62, 0.4), Palette.PaleGold);
        Table(site, guests: 4 + 3 * rank);
    }

    private static void Table(Site site, int guests)
    {
        SKColor[] coats = [Palette.Cyan, Palette.Pink, Palette.Gold, Palette.Green, Palette.Purple];
        var places = Enumerable.Range(0, guests)
            .Select(guest => (guest + 0.5) * Math.Tau / guests)
            .Select((angle, guest) => (X: 1.12 + 0.56 * Math.Cos(angle), Y: 1.12 + 0.56 * Math.Sin(angle), Coat: coats[guest % coats.Length]))
            .ToLookup(place => place.X + place.Y < 2.24);
        Sit(behind: true);
        site.Cylinder(1.12, 1.12, radius: 0.36, height: 0.2, Hue.Wood);
        Sit(behind: false);

        void Sit(bool behind)
        {
            foreach (var (x, y, coat) in places[behind].OrderBy(place => place.X + place.Y))
            {
                site.Passer(x, y, coat.Darker(0.3), floor: Site.Floor, size: 1.1);
            }
        }
    }

    /// <summary>Bulbs from a high place to a pole.</summary>
    private static void LightString(Site site, Spot start, Spot end)
    {
        site.Line([end with { Z = Site.Floor }, end], Palette.Lavender, width: 3.4);
        var middle = start.Towards(end, 0.5).Up(-0.14);
        site.Line([start, middle, end], Palette.Ink.Opacity(0.6), width: 2);
        site.Bulbs(4, start, middle, Palette.Amber, radius: 3);
        site.Bulbs(4, middle, end, Palette.Amber, radius: 3);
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
}
