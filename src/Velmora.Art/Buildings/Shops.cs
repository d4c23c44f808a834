namespace Velmora.Art.Buildings;

/// <summary>Five shops worth a visit at night. What they sell stands on the roof.</summary>
internal static class Shops
{
    public static void Liquor(Site site)
    {
        var glass = Rgb(0x2fb87a);
        var shop = Shop(site, Hue.BarnWood, Hue.WarehousePaving, Palette.Green);
        shop.LeftWall.Letters("LIQUOR", 0.98, 0.78, size: 0.28, Palette.Green, board: Rgb(0x102038));

        var (x, y, floor) = (1.2, 1.05, shop.Deck);
        site.Cylinder(x, y, radius: 0.36, height: 0.8, glass, floor);
        site.Cylinder(x, y, radius: 0.37, height: 0.4, Hue.Ivory, floor + 0.18);
        site.Cylinder(x, y, radius: 0.36, height: 0.32, glass, floor + 0.78, topRadius: 0.13);
        site.Cylinder(x, y, radius: 0.13, height: 0.36, glass, floor + 1.08);
        site.Cylinder(x, y, radius: 0.15, height: 0.14, Material.Gold, floor + 1.42);
        Point label = new Spot(x, y, floor + 0.16);
        site.Painter.Fill(Emblem.Crown.Placed(label.X - 15, label.Y - 13, 0.3), Palette.DarkGold);
        site.Painter.Glow(label.X, label.Y - 30, 75, Palette.Green, strength: 0.3);

        foreach (var (barrelX, barrelY) in new[] { (0.4, 2.45), (0.75, 2.5) })
        {
            site.Cylinder(barrelX, barrelY, radius: 0.15, height: 0.32, Hue.Rust)
                .Hoop(0.08, Palette.Gold)
                .Hoop(0.24, Palette.Gold);
        }

        site.Crates(2, 2.4, Hue.Wood, size: 0.2);
    }

    public static void Jewelry(Site site)
    {
        var shop = Shop(site, Rgb(0x3a4fb8), Hue.LabPaving, Palette.Cyan);
        shop.LeftWall.Letters("JEWELS", 0.98, 0.78, size: 0.28, Palette.Cyan, board: Rgb(0x140c3a));
        site.Cylinder(1.2, 1.05, radius: 0.42, height: 0.14, Material.Gold, shop.Deck);
        Diamond(site.Painter, new Spot(1.2, 1.05, shop.Deck + 0.14), size: 1.5);
        site.Carpet(x: 0.95, y: 2.06, width: 0.5, length: 0.8, Rgb(0x8a2a6a));
        site.Lamp(0.75, 2.7, height: 0.5, Palette.Cyan, radius: 0.5);
        site.Lamp(1.65, 2.7, height: 0.5, Palette.Cyan, radius: 0.5);
        site.Cypress(2.7, 2.3, size: 0.6);
        site.Cypress(2.7, 1.4, size: 0.6);
    }

    public static void Pawn(Site site)
    {
        var shop = Shop(site, Hue.Mustard, Hue.WorksPaving, Palette.Amber);
        shop.LeftWall.Letters("PAWN", 0.98, 0.78, size: 0.28, Palette.Red, board: Rgb(0x2a1040));
        site.Line([(1.2, 1.05, shop.Deck), (1.2, 1.05, shop.Deck + 1.4)], Hue.DarkIron, width: 8);
        Point top = new Spot(1.2, 1.05, shop.Deck + 1.4);
        site.Painter.Line([top - (46, 0), top + (46, 0)], Hue.DarkIron, width: 7);
        foreach (var (x, y) in new[] { (-42, 30), (42, 30), (0, 62) })
        {
            site.Painter.Line([top + (x, 0), top + (x, y)], Hue.DarkIron, width: 4);
            site.Painter.Glow(top.X + x, top.Y + y, 46, Palette.Gold, strength: 0.5);
            site.Painter.Dot(top.X + x, top.Y + y, 25, Ornaments.GoldBall);
        }

        site.Crates(0.35, 2.35, Hue.Wood, size: 0.24);
        site.Block(x: 2, y: 2.35, width: 0.44, depth: 0.3, height: 0.32, Hue.Zinc)
            .LeftWall.Rectangle(0.05, 0.06, width: 0.28, height: 0.2, Palette.Cyan);
        site.Cylinder(1.35, 2.6, radius: 0.14, height: 0.24, Hue.Copper);
    }

    public static void CarDealer(Site site)
    {
        var shop = Shop(site, Hue.SignalPink, Hue.DarkPaving, Palette.Pink);
        shop.LeftWall.Letters("CARS", 0.98, 0.78, size: 0.28, Palette.PaleGold, board: Rgb(0x3a1048));
        site.Cylinder(1.2, 1.05, radius: 0.72, height: 0.2, Hue.Indigo, shop.Deck).Hoop(0.1, Palette.Cyan, width: 5);
        Point stand = new Spot(1.2, 1.05, shop.Deck + 0.2);
        site.Painter.At(
            stand.X, stand.Y, scale: 1.75, degrees: 0, () => site.Car(-0.31, -0.15, Rgb(0xffb020), Heading.UpperLeft));
        site.Car(0.35, 2.3, Palette.Blue, Heading.UpperLeft);
        site.Car(1.15, 2.3, Palette.Red, Heading.UpperLeft);
        site.Car(1.95, 2.3, Palette.Green, Heading.UpperLeft);
    }

    public static void Electronics(Site site)
    {
        var shop = Shop(site, Hue.MillBlue, Hue.BluePaving, Palette.Purple);
        shop.LeftWall.Letters("TECH", 0.98, 0.78, size: 0.28, Palette.Purple, board: Rgb(0x140c3a));
        SKColor[] channels = [Palette.Cyan, Palette.Pink, Palette.Green, Palette.Amber, Palette.Purple, Palette.Blue];
        var screens = site.Block(x: 0.45, y: 0.85, width: 1.5, depth: 0.3, height: 1.1, Hue.Indigo, shop.Deck);
        for (var i = 0; i < channels.Length; i++)
        {
            var (row, column) = Math.DivRem(i, 3);
            screens.LeftWall.Rectangle(
                0.08 + column * 0.47,
                0.08 + row * 0.5,
                width: 0.4,
                height: 0.43,
                channels[i].Lighter(0.55),
                channels[i].Darker(0.15));
        }

        site.NeonSign((1.2, 1, screens.Top + 0.42), Emblem.Bolt, Palette.PaleGold, size: 0.8, width: 5);
        site.Mast((2.1, 0.5, shop.Deck), height: 1.2, Palette.Red);
        site.Crates(0.4, 2.35, Hue.CabinBlue, size: 0.24);
        site.Lamp(2.6, 2.6, height: 0.55, Palette.Purple, radius: 0.6);
    }

    /// <summary>A lit window front under a board for the name.</summary>
    private static Block Shop(Site site, SKColor walls, SKColor paving, SKColor light)
    {
        site.Plot(cells: 3, paving);
        site.Shadow(x: 0.2, y: 0.25, width: 2, depth: 1.8, height: 1.2);
        site.LightPool(1.2, 2.4, radius: 1.6, light, strength: 0.4);
        var shop = site.Block(x: 0.25, y: 0.25, width: 1.95, depth: 1.75, height: 1.18, walls);
        shop.LeftWall
            .GlassFront(0.12, 0.1, width: 0.62, height: 0.46, panes: 2)
            .Door(0.84, width: 0.3, height: 0.54)
            .GlassFront(1.24, 0.1, width: 0.62, height: 0.46, panes: 2);
        shop.RightWall
            .GlassFront(0.14, 0.1, width: 1.45, height: 0.46, panes: 5)
            .Tube(0.06, 0.76, length: 1.6, light)
            .Tube(0.06, 0.92, length: 1.6, light);
        shop.Parapet();
        return shop;
    }

    private static void Diamond(Painter painter, Point foot, double size)
    {
        Point At(double x, double y) => foot + ((x - 50) * size, (y - 92) * size);
        painter.Glow(foot.X, foot.Y - 42 * size, 95, Palette.Cyan, strength: 0.5);
        painter.Polygon([At(6, 40), At(34, 40), At(50, 92)], Rgb(0xa8f4ff));
        painter.Polygon([At(34, 40), At(66, 40), At(50, 92)], Rgb(0x5fd0ff));
        painter.Polygon([At(66, 40), At(94, 40), At(50, 92)], Rgb(0x2a78d8));
        painter.Polygon([At(6, 40), At(26, 14), At(34, 40)], Rgb(0xe8fdff));
        painter.Polygon([At(26, 14), At(50, 14), At(34, 40)], Rgb(0x9fe8ff));
        painter.Polygon([At(34, 40), At(50, 14), At(66, 40)], Rgb(0xd8faff));
        painter.Polygon([At(50, 14), At(74, 14), At(66, 40)], Rgb(0x6fc6ff));
        painter.Polygon([At(66, 40), At(74, 14), At(94, 40)], Rgb(0x3f98f0));
        painter.Fill(Shape.Star(At(24, 20).X, At(24, 20).Y, radius: 20, waist: 0.14, points: 4), Palette.White);
    }
}
