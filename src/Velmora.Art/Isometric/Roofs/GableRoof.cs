namespace Velmora.Art.Isometric.Roofs;

/// <summary>Two slopes that meet in a ridge.</summary>
public static class GableRoof
{
    private const double Thickness = 0.05;
    private static readonly SKColor Seam = Palette.Ink.Opacity(0.16);

    /// <summary>The ridge runs to the lower right: the viewer sees one slope and the gable of the right wall.</summary>
    public static Block RidgeRoof(
        this Block block, double height, Material roof, double overhang = 0.1, double seamEvery = 0.25)
    {
        var site = block.Site;
        var (left, right) = (block.X - overhang, block.Right + overhang);
        var (back, front) = (block.Y - overhang, block.Front + overhang);
        var middle = block.Y + block.Depth / 2;
        var eaves = block.Top - height * overhang * 2 / block.Depth;
        Spot ridgeLeft = (left, middle, block.Top + height);
        Spot ridgeRight = ridgeLeft with { X = right };
        Spot frontLeft = (left, front, eaves);
        Spot frontRight = (right, front, eaves);
        Spot backRight = (right, back, eaves);

        site.Face([(left, back, eaves), backRight, ridgeRight, ridgeLeft], roof.Top.Darker(0.35));
        site.Face(
            [
                (block.Right, block.Y, block.Top),
                (block.Right, block.Front, block.Top),
                ridgeRight with { X = block.Right },
            ],
            block.Material.Right);
        site.Face(
            [frontLeft, frontRight, ridgeRight, ridgeLeft],
            SlopeLight(ridgeLeft, frontLeft, slant: -0.3, roof.Top.Lighter(0.12), roof.Left));
        for (var x = left + seamEvery; x < right - 0.05; x += seamEvery)
        {
            site.Line([frontLeft with { X = x }, ridgeLeft with { X = x }], Seam, width: 2);
        }

        site.Face([frontLeft, frontRight, frontRight.Up(-Thickness), frontLeft.Up(-Thickness)], roof.Left.Darker(0.45));
        GableEdge(site, frontRight, ridgeRight, roof.Right);
        GableEdge(site, backRight, ridgeRight, roof.Right);
        site.Line([frontLeft, frontRight], roof.LeftRim, width: 2.2);
        site.Line([ridgeLeft, ridgeRight], roof.LeftRim, width: 2.4);
        site.Line([frontRight, ridgeRight, backRight], roof.RightRim, width: 2.4);
        return block;
    }

    /// <summary>The ridge runs to the upper right: the left wall carries the gable, as on a temple.</summary>
    public static Block TempleRoof(
        this Block block, double height, Material roof, double overhang = 0.1, double seamEvery = 0.25)
    {
        var site = block.Site;
        var (left, right) = (block.X - overhang, block.Right + overhang);
        var (back, front) = (block.Y - overhang, block.Front + overhang);
        var middle = block.X + block.Width / 2;
        var eaves = block.Top - height * overhang * 2 / block.Width;
        Spot ridgeFront = (middle, front, block.Top + height);
        Spot ridgeBack = ridgeFront with { Y = back };
        Spot frontLeft = (left, front, eaves);
        Spot frontRight = (right, front, eaves);
        Spot backRight = (right, back, eaves);

        site.Face([(left, back, eaves), frontLeft, ridgeFront, ridgeBack], roof.Top.Lighter(0.04));
        site.Face(
            [
                (block.X, block.Front, block.Top),
                (block.Right, block.Front, block.Top),
                ridgeFront with { Y = block.Front },
            ],
            block.Material.Left.Darker(0.05));
        site.Face(
            [backRight, frontRight, ridgeFront, ridgeBack],
            SlopeLight(ridgeBack, backRight, slant: 0.3, roof.Top.Mix(roof.Right, 0.45), roof.Right));
        for (var y = back + seamEvery; y < front - 0.05; y += seamEvery)
        {
            site.Line([frontRight with { Y = y }, ridgeFront with { Y = y }], Seam, width: 2);
        }

        site.Face([backRight, frontRight, frontRight.Up(-Thickness), backRight.Up(-Thickness)], roof.Right.Darker(0.4));
        GableEdge(site, frontRight, ridgeFront, roof.Left);
        GableEdge(site, frontLeft, ridgeFront, roof.Left);
        site.Line([frontRight, backRight], roof.RightRim, width: 2.2);
        site.Line([frontLeft, ridgeFront, frontRight], roof.LeftRim, width: 2.4);
        site.Line([ridgeFront, ridgeBack], roof.RightRim, width: 2.2);
        return block;
    }

    private static void GableEdge(Site site, Spot eaves, Spot ridge, SKColor colour) =>
        site.Face([eaves, ridge, ridge.Up(-Thickness * 1.6), eaves.Up(-Thickness)], colour);

    /// <summary>The slope darkens from the ridge down, a little aslant.</summary>
    private static Brush SlopeLight(Spot ridge, Spot eaves, double slant, SKColor top, SKColor bottom)
    {
        Point start = ridge;
        Point end = eaves;
        return Brush.Between(start, (start.X + (end.Y - start.Y) * slant, end.Y), top, bottom);
    }
}
