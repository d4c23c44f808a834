namespace Velmora.Art.Isometric.Roofs;

/// <summary>Four slopes that meet in one point.</summary>
public static class PyramidRoofs
{
    private const double Thickness = 0.05;

    public static Block PyramidRoof(this Block block, double height, Material roof, double overhang = 0.06)
    {
        var site = block.Site;
        Spot tip = (block.X + block.Width / 2, block.Y + block.Depth / 2, block.Top + height);
        Spot farCorner = (block.X - overhang, block.Y - overhang, block.Top);
        Spot leftCorner = (block.X - overhang, block.Front + overhang, block.Top);
        Spot nearCorner = (block.Right + overhang, block.Front + overhang, block.Top);
        Spot rightCorner = (block.Right + overhang, block.Y - overhang, block.Top);
        Point peak = tip;
        Point foot = nearCorner;
        var leftLight = Brush.Between(peak, (peak.X - 20, foot.Y), roof.Top.Lighter(0.08), roof.Left);
        var rightLight = Brush.Between(peak, (peak.X + 20, foot.Y), roof.Top.Mix(roof.Right, 0.5), roof.Right);

        site.Face([farCorner, rightCorner, tip], roof.Top.Darker(0.25));
        site.Face([farCorner, leftCorner, tip], roof.Top.Lighter(0.02));
        site.Face([leftCorner, nearCorner, tip], leftLight);
        site.Face([nearCorner, rightCorner, tip], rightLight);

        site.Face(
            [leftCorner, nearCorner, nearCorner.Up(-Thickness), leftCorner.Up(-Thickness)], roof.Left.Darker(0.5));
        site.Face(
            [nearCorner, rightCorner, rightCorner.Up(-Thickness), nearCorner.Up(-Thickness)], roof.Right.Darker(0.4));
        site.Line([leftCorner, nearCorner], roof.LeftRim, width: 2.2);
        site.Line([nearCorner, rightCorner], roof.RightRim, width: 2.2);
        site.Line([nearCorner, tip], roof.LeftRim.Opacity(0.8), width: 2.2);
        site.Line([leftCorner, tip], roof.LeftRim.Opacity(0.6), width: 2);
        return block;
    }
}
