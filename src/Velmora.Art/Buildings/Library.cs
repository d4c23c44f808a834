namespace Velmora.Art.Buildings;

/// <summary>Three giant books in a pile, with reading rooms between their covers.</summary>
internal static class Library
{
    private static readonly SKColor Pages = Rgb(0xf2e2c8);

    public static void Build(Site site)
    {
        site.Plot(cells: 2, Hue.LibraryPaving);
        site.Shadow(x: 0.2, y: 0.25, width: 1.5, depth: 1.3, height: 1.3);
        site.LightPool(0.9, 1.65, radius: 1.1, Palette.Lamp, strength: 0.4);

        var lowest = Volume(site, x: 0.2, y: 0.25, width: 1.5, depth: 1.3, floor: Site.Floor, Rgb(0x1f7f8a));
        lowest.LeftWall
            .Door(0.58, width: 0.32, height: 0.36)
            .Window(0.16, 0.14, width: 0.28, height: 0.2)
            .Window(1.04, 0.14, width: 0.28, height: 0.2);
        var middle = Volume(site, x: 0.32, y: 0.25, width: 1.28, depth: 1.2, lowest.Top, Rgb(0xd8503f));
        middle.LeftWall.Letters("BOOKS", 0.64, 0.12, size: 0.25, Palette.PaleGold);
        var top = Volume(site, x: 0.24, y: 0.32, width: 1.22, depth: 1.08, middle.Top, Rgb(0x5a4fd0));
        top.LeftWall.Windows(columns: 4, rows: 1, WindowLights.Busy, margin: 0.13, gap: 0.1);

        site.NeonSign((0.8, 0.8, top.Top + 0.34), Emblem.Book, Palette.Cyan, size: 0.62, width: 5);
        site.Lamp(0.3, 1.8, height: 0.46, radius: 0.5);
        site.Bush(1.76, 1.76, size: 0.55, Hue.Leaves);
    }

    /// <summary>Its spine looks to the lower left, its pages to the lower right.</summary>
    private static Block Volume(
        Site site, double x, double y, double width, double depth, double floor, SKColor cover)
    {
        const double Cover = 0.07;
        var book = site.Block(x, y, width, depth, height: 0.46, cover, floor);
        book.RightWall.Rectangle(
            0.1, Cover, depth - 0.1, book.Height - 2 * Cover, Pages.Darker(0.12), Pages.Darker(0.42));
        for (var page = 0.14; page < book.Height - Cover; page += 0.07)
        {
            book.RightWall.Line((0.1, page), (depth, page), Palette.Ink.Opacity(0.3), width: 1.6);
        }

        book.LeftWall
            .Rectangle(0.04, 0, width: 0.05, book.Height, Palette.Gold.Opacity(0.8))
            .Rectangle(width - 0.09, 0, width: 0.05, book.Height, Palette.Gold.Opacity(0.8));
        return book;
    }
}
