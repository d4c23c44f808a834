namespace Velmora.Art.Buildings;

/// <summary>
/// An ivory palace under a plum-coloured mansard roof, with columns, a drive and a waiting limousine.
/// </summary>
internal static class Mansion
{
    public static void Build(Site site, int rank)
    {
        site.Plot(cells: 3, Hue.GardenLawn, paved: false);
        site.Shadow(x: 0.25, y: 0.25, width: 2.4, depth: 1.4, height: 1.4);
        site.Floorplate(0.95, 1.6, width: 0.9, depth: 1.34, Rgb(0x8478c4));
        site.LightPool(1.4, 2, radius: 1.4, Palette.Gold, strength: 0.4);

        if (rank > 0)
        {
            Wing(site, x: 0.25);
        }

        var floors = rank > 1 ? 2 : 1;
        var house = site.Block(x: 0.8, y: 0.35, width: 1.2, depth: 1.15, height: 0.7 + 0.6 * floors, Hue.Ivory);
        house.RightWall.Windows(columns: 3, floors, WindowLights.Evening, margin: 0.12, above: 0.62);
        if (rank > 0)
        {
            Wing(site, x: 2);
        }
        else
        {
            site.Tree(2.5, 0.7, size: 0.7);
            site.Tree(2.35, 1.3, size: 0.6);
        }

        house.LeftWall
            .Door(0.45, width: 0.3, height: 0.5, frame: Palette.DarkGold)
            .Window(0.12, 0.14, width: 0.2, height: 0.36)
            .Window(0.88, 0.14, width: 0.2, height: 0.36)
            .Windows(columns: 4, floors, WindowLights.Busy, margin: 0.12, above: 0.62);
        Mansard(site, house, height: 0.42);

        var porch = site.Block(x: 1.02, y: 1.5, width: 0.76, depth: 0.34, height: 0.05, Hue.PaleSlab);
        site.Columns(4, x: 1.08, y: 1.77, length: 0.64, height: 0.66, Hue.Ivory, porch.Top);
        site.Block(x: 0.98, y: 1.48, width: 0.84, depth: 0.4, height: 0.07, Hue.Ivory, porch.Top + 0.66)
            .TempleRoof(height: 0.2, Hue.Ivory, overhang: 0.02, seamEvery: 9);

        site.Hedge(0.2, 2.75, width: 0.62, depth: 0.12);
        site.Hedge(1.98, 2.75, width: 0.78, depth: 0.12);
        site.Cypress(0.45, 2.2, size: 0.62);
        if (rank > 1)
        {
            site.Fountain(0.5, 2.35, radius: 0.3, Material.Gold);
        }

        site.Cypress(2.45, 2.2, size: 0.62);
        site.Car(1.95, 1.95, Rgb(0x4a2f8a), Heading.LowerRight);
        site.Lamp(0.86, 2.78, height: 0.46, radius: 0.5);
        site.Lamp(1.94, 2.78, height: 0.46, radius: 0.5);
    }

    private static void Wing(Site site, double x)
    {
        var wing = site.Block(x, y: 0.45, width: 0.66, depth: 0.95, height: 0.85, Hue.Ivory);
        wing.LeftWall.Windows(columns: 2, rows: 1, WindowLights.Evening, margin: 0.2);
        wing.RightWall.Windows(columns: 3, rows: 1, WindowLights.Evening, margin: 0.2);
        Mansard(site, wing, height: 0.3);
    }

    /// <summary>A steep skirt of slates round a flat top.</summary>
    private static void Mansard(Site site, Block house, double height)
    {
        const double Lean = 0.14;
        Material slates = Hue.MansardPlum;
        site.Block(house.X - 0.05, house.Y - 0.05, house.Width + 0.1, house.Depth + 0.1, 0.06, Hue.PaleSlab, house.Top);
        var (left, right, back, front) = (house.X - 0.03, house.Right + 0.03, house.Y - 0.03, house.Front + 0.03);
        var (foot, top) = (house.Top + 0.06, house.Top + 0.06 + height);
        Spot topLeft = (left + Lean, front - Lean, top);
        Spot topNear = (right - Lean, front - Lean, top);
        Spot topRight = (right - Lean, back + Lean, top);
        Spot near = (right, front, foot);
        site.Face(
            [(left, front, foot), near, topNear, topLeft],
            Brush.Down(slates.Left.Lighter(0.12), slates.Left.Darker(0.1)));
        site.Face([near, (right, back, foot), topRight, topNear], slates.Right);
        site.Face([(left + Lean, back + Lean, top), topRight, topNear, topLeft], slates.Top.Darker(0.2));
        site.Line([topLeft, topNear, topRight], Palette.Gold, width: 3);
        site.Line([near, topNear], slates.LeftRim, width: 2.2);
        for (var x = left + 0.3; x < right - 0.25; x += 0.36)
        {
            Point dormer = new Spot(x, front - Lean / 2, foot + height * 0.45);
            site.Painter.Oval(dormer.X, dormer.Y, 8.5, 9.5, Hue.Ivory);
            site.Painter.Oval(dormer.X, dormer.Y, 5.5, 6.5, Palette.Lamp);
        }
    }
}
