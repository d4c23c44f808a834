namespace Velmora.Art.Buildings;

/// <summary>The crowned tower in the middle of the city: the only building with a gold roof.</summary>
internal static class Headquarter
{
    /// <summary>It grows with its rank, from a squat tower to one that overlooks every other building.</summary>
    public static void Build(Site site, int rank)
    {
        site.LightPool(2, 2.3, radius: 3.2, Palette.Gold, strength: 0.34);
        site.Plot(cells: 4, Hue.VioletPaving);
        site.Shadow(x: 0.3, y: 0.3, width: 3, depth: 3, height: 2.6);
        if (rank > 0)
        {
            site.SkyBeam((0.8, 0.45, 1), lean: -150, length: 520);
            site.SkyBeam((3.1, 0.5, 1), lean: 150, length: 520);
        }

        var lobby = Lobby(site);
        Tower(site, lobby.Deck, rank);
        if (rank > 1)
        {
            Turret(site, x: 2.88, y: 0.32, lobby.Top);
            Turret(site, x: 0.32, y: 2.88, lobby.Top);
        }

        if (rank > 2)
        {
            Turret(site, x: 2.88, y: 2.88, lobby.Top);
        }

        Forecourt(site, lobby);
    }

    private static Block Lobby(Site site)
    {
        var lobby = site.Block(x: 0.3, y: 0.3, width: 3.1, depth: 3.1, height: 0.85, Hue.RoyalViolet);
        lobby.LeftWall
            .GlassFront(0.16, 0.16, width: 0.98, height: 0.46, panes: 4)
            .GlassFront(1.96, 0.16, width: 0.98, height: 0.46, panes: 4)
            .Tube(0.05, 0.76, length: 3, Palette.Gold);
        lobby.RightWall
            .GlassFront(0.16, 0.16, width: 0.85, height: 0.46, panes: 4)
            .GlassFront(1.13, 0.16, width: 0.85, height: 0.46, panes: 4)
            .GlassFront(2.1, 0.16, width: 0.85, height: 0.46, panes: 4)
            .Tube(0.05, 0.76, length: 3, Palette.Gold);
        lobby.Parapet();
        foreach (var (x, y) in new[] { (0.42, 2.75), (0.42, 2.4), (2.5, 0.42), (2.85, 0.42) })
        {
            site.AirConditioner(x, y, lobby.Deck, size: 0.26);
        }

        return lobby;
    }

    private static void Tower(Site site, double floor, int rank)
    {
        var offices = site.Block(x: 0.75, y: 0.75, width: 2.2, depth: 2.2, height: 0.75, Hue.BrightViolet, floor);
        offices.LeftWall.Windows(columns: 6, rows: 1, WindowLights.Busy, sideMargin: 0.16, margin: 0.16);
        offices.RightWall.Windows(columns: 6, rows: 1, WindowLights.Busy, sideMargin: 0.16, margin: 0.16);
        offices.Parapet();

        var height = 1.2 + rank * 0.3;
        var shaft = GoldenShaft(site, inset: 1, width: 1.7, height, Hue.RoyalViolet, offices.Deck, bays: 5);
        shaft.LeftWall
            .Rectangle(0.3, height - 1.03, width: 1.1, height: 0.9, Rgb(0x150d3c))
            .NeonSign(Emblem.Crown, 0.41, height - 1, size: 0.88, Palette.Gold, width: 5)
            .NeonSign(Shape.Rectangle(0, 0, 122, 100), 0.3, height - 1.03, size: 0.9, Palette.Gold, width: 2.4);
        var ledge = site.Block(x: 0.95, y: 0.95, width: 1.8, depth: 1.8, height: 0.1, Material.Gold, shaft.Top);

        var top = ledge.Top;
        if (rank > 0)
        {
            var crown = GoldenShaft(
                site, inset: 1.22, width: 1.26, height: 0.35 + rank * 0.25, Hue.BrightViolet, top, bays: 4);
            top = site.Block(x: 1.14, y: 1.14, width: 1.42, depth: 1.42, height: 0.12, Material.Gold, crown.Top).Top;
        }

        if (rank > 2)
        {
            foreach (var (x, y) in new[] { (1.2, 1.2), (2.32, 1.2), (1.2, 2.32), (2.32, 2.32) })
            {
                site.Cylinder(x + 0.09, y + 0.09, radius: 0.08, height: 0.3, Material.Gold, top, cap: Cap.Cone(0.3));
            }
        }

        var attic = site.Block(x: 1.4, y: 1.4, width: 0.9, depth: 0.9, height: 0.2, Hue.BrightViolet, top);
        attic.PyramidRoof(height: 0.62, Material.Gold);
        if (rank > 2)
        {
            site.NeonSign((1.85, 1.85, attic.Top + 1.2), Emblem.Crown, Palette.Gold, size: 0.95, width: 6);
        }
        else
        {
            site.Mast((1.85, 1.85, attic.Top + 0.62), height: 0.5, Palette.Red);
        }
    }

    /// <summary>On the corners of the lobby, when it has become a palace.</summary>
    private static void Turret(Site site, double x, double y, double floor)
    {
        var turret = site.Block(x, y, width: 0.5, depth: 0.5, height: 0.75, Hue.BrightViolet, floor);
        turret.LeftWall.Windows(columns: 2, rows: 2, WindowLights.Busy, sideMargin: 0.08, margin: 0.1, gap: 0.08);
        turret.RightWall.Windows(columns: 2, rows: 2, WindowLights.Busy, sideMargin: 0.08, margin: 0.1, gap: 0.08);
        turret.PyramidRoof(height: 0.5, Material.Gold);
    }

    private static void Forecourt(Site site, Block lobby)
    {
        site.Carpet(x: 1.6, y: 3.4, width: 0.5, length: 0.54, Rgb(0xd8264f));
        lobby.LeftWall
            .Door(1.34, width: 0.42, height: 0.58, frame: Rgb(0xffc95a))
            .Awning(1.2, 0.78, width: 0.7, reach: 0.36, Rgb(0xffc95a), stripe: Rgb(0xd98a2a), strips: 5);
        site.Palm(0.8, 3.78, size: 0.66);
        site.Palm(2.75, 3.78, size: 0.66);
        site.Passer(1.52, 3.6, Hue.DarkIron, hat: Hue.Indigo, Site.Floor);
        site.Passer(2.18, 3.6, Hue.DarkIron, hat: Hue.Indigo, Site.Floor);
        site.Lamp(1.4, 3.85, height: 0.5, radius: 0.6);
        site.Lamp(2.3, 3.85, height: 0.5, radius: 0.6);
        foreach (var y in new[] { 0.7, 1.5, 2.3, 3.1 })
        {
            site.Cypress(3.72, y, size: 0.6);
        }
    }

    /// <summary>A square shaft with strips of windows between gold fins.</summary>
    private static Block GoldenShaft(
        Site site, double inset, double width, double height, Material walls, double floor, int bays)
    {
        var shaft = site.Block(inset, inset, width, width, height, walls, floor);
        FinnedWall(shaft.LeftWall, bays, Rgb(0xfff0b8), Rgb(0xff9a45), fin: Rgb(0xffcf6a), firstOff: 0);
        FinnedWall(shaft.RightWall, bays, Rgb(0xffd98a), Rgb(0xe0773a), fin: Rgb(0xb9792e), firstOff: 3);
        return shaft;
    }

    private static void FinnedWall(Wall wall, int bays, SKColor bright, SKColor deep, SKColor fin, int firstOff)
    {
        var bay = wall.Width / bays;
        var window = firstOff;
        for (var y = 0.1; y < wall.Height - 0.2; y += 0.34)
        {
            for (var i = 0; i < bays; i++, window++)
            {
                var isLit = (window * 7 + i) % 5 > 0;
                var (top, bottom) = isLit ? (bright, deep) : (Rgb(0x4a4796), Rgb(0x2c2768));
                wall.Rectangle(bay * (i + 0.27), y, bay * 0.46, 0.24, top, bottom);
            }
        }

        for (var i = 0; i <= bays; i++)
        {
            wall.Rectangle(Math.Clamp(bay * i - 0.02, 0, wall.Width - 0.04), 0, 0.04, wall.Height, fin);
        }
    }
}
