namespace Velmora.Art.Buildings;

/// <summary>Building land: a dashed border and, in the middle, what can be done with it.</summary>
internal static class Lots
{
    private const double Inset = 0.28;

    /// <summary>Free to build on: a green plus.</summary>
    public static void Free(Site site, double cells)
    {
        DashedLot(site, cells);
        var painter = site.Painter;
        var cream = Rgb(0xd8ffe8);
        Point middle = new Spot(cells / 2, cells / 2, Site.Floor);
        painter.Oval(middle.X, middle.Y, 44, 31, Palette.Green.Opacity(0.22));
        painter.OvalLine(middle.X, middle.Y, 44, 31, Palette.Green, width: 3);
        painter.Line([middle - (18, 0), middle + (18, 0)], cream, width: 8);
        painter.Line([middle - (0, 13), middle + (0, 13)], cream, width: 8);
    }

    /// <summary>Not free yet: a lock and the reason under it.</summary>
    public static void Locked(Site site, double cells, string reason)
    {
        DashedLot(site, cells);
        Point middle = new Spot(cells / 2, cells / 2, Site.Floor);
        site.Painter.Place(Catalogue.Find("lock"), middle.X - 34, middle.Y - 62, scale: 0.68);
        var style = TextStyle.Title(42, Palette.PaleGold).Centred.Edged(Palette.Ink.Opacity(0.8), width: 7);
        site.Painter.Text(reason, middle.X, middle.Y + 46, style);
    }

    private static void DashedLot(Site site, double cells)
    {
        site.Plot(cells, Hue.BareLot, paved: false);
        var end = cells - Inset;
        Spot[] corners = [(Inset, Inset, 0.06), (end, Inset, 0.06), (end, end, 0.06), (Inset, end, 0.06)];
        for (var side = 0; side < corners.Length; side++)
        {
            var (start, stop) = (corners[side], corners[(side + 1) % corners.Length]);
            for (var dash = 0.0; dash < 1; dash += 0.125)
            {
                var (from, to) = (start.Towards(stop, dash), start.Towards(stop, dash + 0.07));
                site.Line([from, to], Palette.Lavender.Opacity(0.65), width: 3);
            }
        }
    }
}
