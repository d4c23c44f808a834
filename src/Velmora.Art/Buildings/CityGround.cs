namespace Velmora.Art.Buildings;

/// <summary>
/// What cities stand on: blocks of paved land between streets with two lanes and a pavement on either side. Copies of a
/// block join without a seam.
/// </summary>
public static class CityGround
{
    internal const double Kerb = 0.5;

    private static readonly SKColor Land = Rgb(0x465cc6);
    private static readonly SKColor PalerLand = Rgb(0x6a54cc);
    private static readonly SKColor[] Slabs = [Rgb(0x8f9fff).Opacity(0.14), Rgb(0x1c1660).Opacity(0.16), Rgb(0xc08fff).Opacity(0.1)];
    private static readonly SKColor Verge = Rgb(0x2f947e);
    private static readonly SKColor Pavement = Rgb(0x5d57b4);
    private static readonly SKColor LaneMark = Rgb(0xffcf7a).Opacity(0.85);
    private static readonly SKColor CrossingMark = Rgb(0xe6e0ff).Opacity(0.5);
    private static readonly Brush DarkLand = Brush.Down(Rgb(0x39409a), Rgb(0x45399a));

    /// <summary>A block from (0, 0) on, with the streets along its two far sides.</summary>
    /// <param name="site">Its cells.</param>
    /// <param name="land">Cells a side.</param>
    /// <param name="street">The width of the streets.</param>
    /// <param name="kind">Of two, which differ in who is in the street.</param>
    public static void Block(Site site, int land, int street, int kind)
    {
        Street(site, land, street, kind);
        Paving(site, land);

        // The light runs along the kerb.
        site.Line([(0, land, 0), (0, 0, 0), (land, 0, 0)], Palette.Pink.Opacity(0.4), width: 2.6);
        site.Line([(0, land, 0), (land, land, 0), (land, 0, 0)], Palette.Cyan.Opacity(0.34), width: 2.6);
        Lights(site, land);
    }

    /// <summary>A block that can never be the player's: other people's houses, far from the light.</summary>
    /// <param name="site">Its cells.</param>
    /// <param name="land">Cells a side.</param>
    /// <param name="street">The width of the streets.</param>
    /// <param name="kind">Blocks of different kinds have different houses.</param>
    public static void Suburb(Site site, int land, int street, int kind)
    {
        Street(site, land, street, kind);
        site.Floorplate(0, 0, land, land, DarkLand, z: 0);
        Lights(site, land);
        Neighbours.Build(site, 0, 0, kind * 5, rows: land / Neighbours.Cells);
    }

    /// <summary>Who lives on the lot with that back corner, so that neighbours differ.</summary>
    public static int NeighboursAt(int x, int y) => Neighbours.KindAt(SquareOf(x), SquareOf(y));

    private static int SquareOf(int cell) => (int)Math.Floor((double)cell / Neighbours.Cells);

    /// <summary>Land that is still somebody else's: what stands there is dark, behind a dashed border.</summary>
    /// <param name="site">Its cells.</param>
    /// <param name="width">Along x.</param>
    /// <param name="depth">Along y.</param>
    /// <param name="kind">Who lives there.</param>
    public static void Lot(Site site, double width, double depth, int kind)
    {
        site.Floorplate(0.05, 0.05, width - 0.1, depth - 0.1, DarkLand, z: 0);
        Border(site, width, depth, Palette.Lavender.Opacity(0.3), thickness: 2.4);
        Neighbours.Build(site, (width - Neighbours.Cells) / 2, (depth - Neighbours.Cells) / 2, kind);
    }

    /// <summary>Land that can be bought: cleared, lit, and marked off.</summary>
    /// <param name="site">Its cells.</param>
    /// <param name="width">Along x.</param>
    /// <param name="depth">Along y.</param>
    public static void ForSale(Site site, double width, double depth)
    {
        site.Floorplate(0.05, 0.05, width - 0.1, depth - 0.1, Brush.Down(Rgb(0x43318c), Rgb(0x5a3f96)), z: 0);
        site.LightPool(width / 2, depth / 2, width * 0.42, Palette.Gold, strength: 0.34);
        Border(site, width, depth, Palette.Gold, thickness: 5);
        foreach (var (x, y) in new[] { (0.18, 0.18), (width - 0.18, 0.18), (0.18, depth - 0.18), (width - 0.18, depth - 0.18) })
        {
            site.Lamp(x, y, height: 0.42, Palette.Gold, radius: 0.5);
        }
    }

    private static void Border(Site site, double width, double depth, SKColor colour, double thickness)
    {
        const double Inset = 0.18;
        const double Dash = 0.3;
        var (right, front) = (width - Inset, depth - Inset);
        Spot[] corners = [(Inset, Inset, 0), (right, Inset, 0), (right, front, 0), (Inset, front, 0)];
        for (var side = 0; side < corners.Length; side++)
        {
            var (start, end) = (corners[side], corners[(side + 1) % corners.Length]);
            var dashes = (int)Math.Round((Math.Abs(end.X - start.X) + Math.Abs(end.Y - start.Y)) / (2 * Dash));
            for (var dash = 0; dash < dashes; dash++)
            {
                site.Line(
                    [start.Towards(end, (double)dash / dashes), start.Towards(end, (dash + 0.5) / dashes)], colour, thickness);
            }
        }
    }

    /// <summary>Slabs that were laid in different years. No two beside each other have the same tone.</summary>
    private static void Paving(Site site, int land)
    {
        site.Floorplate(0, 0, land, land, Brush.Down(Land, PalerLand), z: 0);
        for (var slab = 0; slab < land * land; slab++)
        {
            var (x, y) = Math.DivRem(slab, land);
            var tone = (x * 5 + y * 3 + x * y) % 7;
            if (tone < Slabs.Length)
            {
                site.Floorplate(x, y, 1, 1, Slabs[tone], z: 0);
            }
        }

        // The city's own light over its middle, colder towards the corners.
        site.LightPool(land * 0.5, land * 0.55, land * 0.42, Palette.Pink, strength: 0.2);
        site.LightPool(land * 0.62, land * 0.62, land * 0.3, Palette.Amber, strength: 0.16);
        site.LightPool(land * 0.14, land * 0.14, land * 0.24, Palette.Cyan, strength: 0.2);

        for (var cell = 1; cell < land; cell++)
        {
            site.PavingLine((cell, 0, 0), (cell, land, 0));
            site.PavingLine((0, cell, 0), (land, cell, 0));
        }
    }

    private static void Street(Site site, int land, int street, int kind)
    {
        var middle = -street / 2.0;
        site.Floorplate(-street, -street, land + street, street, Pavement, z: 0);
        site.Floorplate(-street, -street, street, land + street, Pavement, z: 0);
        site.Floorplate(-street, -street + Kerb, land + street, street - 2 * Kerb, Palette.Asphalt, z: 0);
        site.Floorplate(-street + Kerb, -street, street - 2 * Kerb, land + street, Palette.Asphalt, z: 0);
        foreach (var kerb in new[] { -Kerb, Kerb - street })
        {
            site.Line([(0, kerb, 0), (land, kerb, 0)], Palette.Lavender.Opacity(0.3), width: 2.2);
            site.Line([(kerb, 0, 0), (kerb, land, 0)], Palette.Lavender.Opacity(0.3), width: 2.2);
        }

        site.Floorplate(0, -0.36, land, 0.3, Verge, z: 0);
        site.Floorplate(-0.36, 0, 0.3, land, Verge, z: 0);
        LaneMarks(site, land, street);
        foreach (var place in new[] { land * 0.12, land * 0.62 })
        {
            Manhole(site, place, middle - 0.5);
            Manhole(site, middle + 0.5, place);
        }

        WetLight(site, land, middle);
        Manhole(site, middle, middle);
        StreetLife.Draw(site, land, street, kind);
    }

    private static void LaneMarks(Site site, int land, int street)
    {
        var middle = -street / 2.0;
        for (var mark = 0.35; mark < land - 0.4; mark += 0.75)
        {
            site.Floorplate(mark, middle - 0.03, 0.4, 0.06, LaneMark, z: 0);
            site.Floorplate(middle - 0.03, mark, 0.06, 0.4, LaneMark, z: 0);
        }

        foreach (var end in new[] { -0.02, land - 0.34 })
        {
            for (var stripe = -street + Kerb + 0.1; stripe < -Kerb - 0.1; stripe += 0.24)
            {
                site.Floorplate(end, stripe, 0.34, 0.12, CrossingMark, z: 0);
                site.Floorplate(stripe, end, 0.12, 0.34, CrossingMark, z: 0);
            }
        }
    }

    /// <summary>Neon and lamps on wet asphalt.</summary>
    private static void WetLight(Site site, int land, double middle)
    {
        foreach (var (x, y, light) in new[]
        {
            (land * 0.2, middle, Palette.Pink), (land * 0.75, middle, Palette.Cyan),
            (middle, land * 0.3, Palette.Amber), (middle, land * 0.8, Palette.Pink),
        })
        {
            site.LightPool(x, y, 2.2, light, strength: 0.42);
            foreach (var step in new[] { -0.55, 0, 0.5 })
            {
                Reflection(site, x + step, y - step * 0.6, light);
            }
        }

        site.LightPool(middle, middle, radius: 2.4, Palette.Purple, strength: 0.3);
    }

    private static void Manhole(Site site, double x, double y)
    {
        Point middle = new Spot(x, y);
        site.Painter.Oval(middle.X, middle.Y, 15, 10.5, Rgb(0x2c2560));
        site.Painter.OvalLine(middle.X, middle.Y, 11, 7.5, Palette.Lavender.Opacity(0.25), width: 1.6);
    }

    /// <summary>Light that stands upside down in a puddle.</summary>
    private static void Reflection(Site site, double x, double y, SKColor light)
    {
        Point middle = new Spot(x, y);
        site.Painter.Glow(middle.X, middle.Y, 11, 40, light, strength: 0.26);
    }

    /// <summary>Lamps and trees stand on the far pavements only, where they hide no building.</summary>
    private static void Lights(Site site, int land)
    {
        site.Lamp(-0.3, -0.3, height: 0.75, Palette.Cyan, radius: 1.3);
        for (var place = 1.5; place < land; place += 3)
        {
            site.Tree(place - 0.9, -0.2, size: 0.42);
            site.Tree(-0.2, land - place - 0.9, size: 0.42);
            site.Lamp(place, -0.22, height: 0.75, radius: 1.2);
            site.Lamp(-0.22, land - place, height: 0.75, radius: 1.2);
            site.Tree(place + 0.9, -0.2, size: 0.46);
            site.Tree(-0.2, land - place + 0.9, size: 0.46);
        }
    }
}
