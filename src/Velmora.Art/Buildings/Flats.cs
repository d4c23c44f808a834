namespace Velmora.Art.Buildings;

/// <summary>A corner block of flats round a roof garden: washing, balconies, and shops that never close.</summary>
internal static class Flats
{
    private const double Storey = 0.56;

    private static readonly SKColor Awning = Rgb(0x19b8a6);
    private static readonly SKColor Stripe = Rgb(0xe6fff8);

    public static void Build(Site site, int rank)
    {
        site.Plot(cells: 3, Hue.DarkPaving);
        site.Shadow(x: 0.2, y: 0.2, width: 2.4, depth: 2.3, height: 1.6);
        site.LightPool(1.3, 2.7, radius: 1.7, Palette.Amber, strength: 0.4);

        var high = HighHouse(site, storeys: 2 + rank);
        var low = LowHouse(site, storeys: Math.Max(1, rank));
        if (rank > 1)
        {
            low.RightWall.Tube(0.04, low.Height - 0.05, length: 1.57, Palette.Pink);
            low.LeftWall.Tube(0.04, low.Height - 0.05, length: 1.12, Palette.Pink);
        }

        if (rank > 2)
        {
            site.Mast((0.9, 1.5, high.Deck), height: 0.6, Palette.Red);
            high.LeftWall.Tube(0.04, high.Height - 0.05, length: 1.12, Palette.Gold);
            high.RightWall.Tube(0.04, high.Height - 0.05, length: 2.12, Palette.Gold);
        }

        site.Passer(0.55, 2.78, Hue.Mustard, hat: Hue.Rust, Site.Floor);
        site.Passer(2.3, 2.3, Hue.Magenta, hat: null, Site.Floor);
        site.Tree(2.72, 2.72, size: 0.5);
        site.Lamp(1.75, 2.75, height: 0.55, radius: 0.6);
    }

    private static Block HighHouse(Site site, int storeys)
    {
        var high = site.Block(x: 0.25, y: 0.25, width: 1.2, depth: 2.2, height: 0.62 + storeys * Storey, Hue.Coral);
        high.LeftWall.Windows(
            columns: 3, storeys, WindowLights.Evening, margin: 0.1, gap: 0.13, rowGap: 0.22, above: 0.62);
        high.RightWall.Windows(
            columns: 5, storeys, WindowLights.Busy, margin: 0.1, gap: 0.13, rowGap: 0.22, above: 0.62);
        high.Parapet();
        site.Cylinder(0.6, 0.7, radius: 0.2, height: 0.36, Hue.Wood, high.Deck, cap: Cap.Cone(0.32));
        site.AirConditioner(0.95, 0.5, high.Deck, size: 0.26);
        Washing(site, high);
        high.LeftWall
            .GlassFront(0.08, 0.05, width: 1.04, height: 0.36, panes: 4)
            .Awning(0.04, 0.52, width: 1.12, reach: 0.2, Awning, Stripe, strips: 7);
        for (var floor = 0; floor < storeys; floor++)
        {
            Balcony(site, x: 0.62, high.Front, floor: 0.72 + floor * Storey);
        }

        return high;
    }

    private static Block LowHouse(Site site, int storeys)
    {
        var low = site.Block(x: 1.45, y: 0.25, width: 1.2, depth: 1.65, height: 0.68 + Storey * storeys, Hue.Mustard);
        low.RightWall
            .Windows(columns: 4, storeys, WindowLights.Evening, margin: 0.1, gap: 0.13, above: 0.62)
            .GlassFront(0.1, 0.05, width: 1.45, height: 0.36, panes: 5)
            .Awning(0.06, 0.52, width: 1.53, reach: 0.2, Awning, Stripe, strips: 9);
        for (var window = 0; window < 3 * (storeys - 1); window++)
        {
            var (row, column) = Math.DivRem(window, 3);
            low.LeftWall.Window(0.16 + column * 0.33, 0.74 + row * Storey, width: 0.22, height: 0.32);
        }

        low.LeftWall
            .Letters("24H", 0.6, low.Height - 0.48, size: 0.3, Palette.Pink, board: Rgb(0x1c1048))
            .GlassFront(0.1, 0.05, width: 1, height: 0.36, panes: 4)
            .Awning(0.06, 0.52, width: 1.08, reach: 0.2, Awning, Stripe, strips: 7);
        low.Parapet();
        site.Hedge(1.62, 0.42, width: 0.8, depth: 0.22, height: 0.14, low.Deck);
        site.Tree(2.3, 1.2, low.Deck, size: 0.36);
        site.Tree(1.8, 1.45, low.Deck, size: 0.3);

        return low;
    }

    private static void Balcony(Site site, double x, double y, double floor) =>
        site.Block(x, y, width: 0.62, depth: 0.13, height: 0.13, Hue.Apricot, floor, footShade: 0.2);

    private static void Washing(Site site, Block house)
    {
        SKColor[] clothes = [Palette.Cyan, Palette.PaleGold, Palette.Pink, Palette.Lavender];
        var (x, top) = (house.Right - 0.25, house.Deck + 0.34);
        site.Line([(x, 1.1, house.Deck), (x, 1.1, top)], Hue.DarkIron, width: 3);
        site.Line([(x, 2.2, house.Deck), (x, 2.2, top)], Hue.DarkIron, width: 3);
        site.Line([(x, 1.1, top), (x, 2.2, top)], Palette.Lavender, width: 1.6);
        for (var i = 0; i < clothes.Length; i++)
        {
            var y = 1.2 + i * 0.24;
            site.Face([(x, y, top), (x, y + 0.17, top), (x, y + 0.17, top - 0.22), (x, y, top - 0.22)], clothes[i]);
        }
    }
}
