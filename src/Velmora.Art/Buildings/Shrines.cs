namespace Velmora.Art.Buildings;

/// <summary>Where the family prays, and what for is nobody's business.</summary>
internal static class Shrines
{
    /// <summary>A white nave with a needle of a steeple and coloured glass.</summary>
    public static void Church(Site site)
    {
        site.Plot(cells: 2, Hue.Lawn);
        site.Shadow(x: 0.3, y: 0.3, width: 1.2, depth: 1.3, height: 1.4);

        var nave = site.Block(x: 0.5, y: 0.2, width: 0.95, depth: 1.2, height: 0.72, Hue.ChurchWhite);
        SKColor[] glass = [Palette.Pink, Palette.Cyan, Palette.PaleGold];
        for (var i = 0; i < glass.Length; i++)
        {
            nave.RightWall.Rectangle(0.14 + i * 0.34, 0.16, width: 0.2, height: 0.42, glass[i].Lighter(0.4), glass[i]);
        }

        nave.TempleRoof(height: 0.62, Hue.NightSlate, overhang: 0.06);
        var steeple = site.Block(x: 0.68, y: 1.15, width: 0.58, depth: 0.45, height: 1.5, Hue.ChurchWhite);
        steeple.LeftWall.Door(0.15, width: 0.28, height: 0.44);
        var rose = steeple.LeftWall.At(0.29, 0.78);
        site.Painter.Glow(rose.X, rose.Y, 30, Palette.Pink, strength: 0.6);
        site.Painter.Dot(rose.X, rose.Y, 12, Rgb(0xffd0ee));
        site.Painter.Ring(rose.X, rose.Y, 12, Palette.Purple, width: 3);
        site.Painter.Ring(rose.X, rose.Y, 5, Palette.Pink, width: 3);
        steeple.LeftWall.Window(0.19, 1.1, width: 0.2, height: 0.28);
        steeple.RightWall.Window(0.13, 1.1, width: 0.2, height: 0.28);
        steeple.PyramidRoof(height: 1.05, Hue.NightSlate, overhang: 0.05);
        Point tip = new Spot(0.97, 1.375, steeple.Top + 1.05);
        site.Painter.Line([tip, tip - (0, 22)], Palette.Gold, width: 3.4);
        site.Painter.Line([tip - (7, 14), tip + (7, -14)], Palette.Gold, width: 3.4);

        site.Cypress(0.25, 1.4, size: 0.55);
        site.Cypress(1.75, 0.9, size: 0.55);
        site.Lamp(1.6, 1.75, height: 0.42, radius: 0.5);
        foreach (var (x, y) in new[] { (0.3, 1.75), (0.52, 1.82) })
        {
            site.Block(x, y, width: 0.12, depth: 0.05, height: 0.14, Hue.PaleStone);
        }
    }

    /// <summary>A red pagoda of three storeys under green roofs, with lanterns at its eaves.</summary>
    public static void Temple(Site site)
    {
        site.Plot(cells: 3, Hue.TemplePaving);
        site.Shadow(x: 0.4, y: 0.4, width: 2, depth: 2, height: 1.7);
        site.LightPool(1.4, 1.6, radius: 2, Palette.Red, strength: 0.35);

        var terrace = site.Block(x: 0.3, y: 0.3, width: 2.2, depth: 2.2, height: 0.16, Hue.PaleStone.Darker(0.35));
        var floor = terrace.Top;
        for (var storey = 0; storey < 3; storey++)
        {
            var inset = 0.6 + storey * 0.2;
            var side = 2.8 - 2 * inset;
            var hall = site.Block(inset, inset, side, side, height: 0.78 - storey * 0.08, Hue.LacquerRed, floor);
            hall.LeftWall.GlassFront(0.1, 0.08, side - 0.2, height: 0.44, panes: 6 - storey);
            hall.RightWall.GlassFront(0.1, 0.08, side - 0.2, height: 0.44, panes: 6 - storey);
            hall.PyramidRoof(height: storey == 2 ? 0.7 : 0.42, Hue.Jade, overhang: 0.2 - storey * 0.02);
            Lanterns(site, hall, overhang: 0.2 - storey * 0.02);
            floor = hall.Top + 0.2;
        }

        site.Cylinder(1.4, 1.4, radius: 0.05, height: 0.3, Material.Gold, floor: floor + 0.42, cap: Cap.Cone(0.2));
        site.Steps(1, 2.5, width: 0.7, Hue.PaleStone);
        site.Tree(2.72, 0.5, size: 0.55, Rgb(0xff8ac0));
        site.Tree(0.4, 2.75, size: 0.6, Rgb(0xff8ac0));
        site.Tree(2.7, 2.6, size: 0.65, Rgb(0xff8ac0));
    }

    private static void Lanterns(Site site, Block hall, double overhang)
    {
        var (low, near, far) = (hall.Top - 0.12, hall.Right + overhang, hall.X - overhang);
        foreach (var place in new Spot[] { (far, near, low), (near, near, low), (near, far, low) })
        {
            Point lantern = place;
            site.Painter.Glow(lantern.X, lantern.Y, 20, Palette.Amber, strength: 0.7);
            site.Painter.Oval(lantern.X, lantern.Y, 5.5, 6.5, Rgb(0xff6a3a));
            site.Painter.Oval(lantern.X, lantern.Y, 2.5, 4, Palette.PaleGold);
        }
    }
}
