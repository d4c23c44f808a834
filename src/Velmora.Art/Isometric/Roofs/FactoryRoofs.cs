namespace Velmora.Art.Isometric.Roofs;

/// <summary>Roofs of large halls.</summary>
public static class FactoryRoofs
{
    /// <summary>Saw teeth with glass towards the lower right.</summary>
    public static Block SawtoothRoof(this Block block, double height, int teeth, Material roof)
    {
        var site = block.Site;
        var (back, front) = (block.Y, block.Front);
        var (foot, tip) = (block.Top, block.Top + height);
        var length = block.Width / teeth;
        for (var i = 0; i < teeth; i++)
        {
            var left = block.X + i * length;
            var right = left + length;
            Point high = new Spot(right, back, tip);
            Point low = new Spot(left, back, foot);

            site.Face([(left, front, foot), (right, front, foot), (right, front, tip)], roof.Left.Darker(0.12));
            site.Face(
                [(left, back, foot), (right, back, tip), (right, front, tip), (left, front, foot)],
                Brush.Between(high, low + (0, 60), roof.Top.Lighter(0.12), roof.Left.Darker(0.15)));
            site.Face(
                [(right, back, foot), (right, front, foot), (right, front, tip), (right, back, tip)],
                roof.Right.Darker(0.3));
            new Wall(site, (right, front, foot), block.Depth, height, facesLeft: false)
                .GlassFront(0.07, height * 0.16, block.Depth - 0.14, height * 0.66, panes: 6);
            site.Line([(left, front, foot), (right, front, tip), (right, back, tip)], roof.LeftRim, width: 2.4);
        }

        return block;
    }

    /// <summary>A barrel of corrugated metal; its round end looks to the lower right.</summary>
    public static Block BarrelRoof(this Block block, double height, Material roof, double ribEvery = 0.4)
    {
        const int Strips = 8;
        var site = block.Site;
        Spot Arch(double x, int step)
        {
            var angle = Math.PI * step / Strips;
            var y = block.Y + block.Depth / 2 * (1 - Math.Cos(angle));
            return (x, y, block.Top + height * Math.Sin(angle));
        }

        Spot[] ArchFrom(double x, int first) =>
            [.. Enumerable.Range(first, Strips + 1 - first).Select(step => Arch(x, step))];

        for (var i = 0; i < Strips; i++)
        {
            site.Face(
                [Arch(block.X, i), Arch(block.Right, i), Arch(block.Right, i + 1), Arch(block.X, i + 1)],
                BarrelLight(roof, (i + 0.5) / Strips));
        }

        site.Face(ArchFrom(block.Right, 0), roof.Right);
        site.Line(ArchFrom(block.Right, 0), roof.RightRim, width: 2.6);
        site.Line([(block.X, block.Front, block.Top), (block.Right, block.Front, block.Top)], roof.LeftRim, width: 2.2);
        for (var x = ribEvery; x < block.Width; x += ribEvery)
        {
            site.Line(ArchFrom(block.X + x, 2), Palette.Ink.Opacity(0.18), width: 2);
        }

        return block;
    }

    /// <summary>Dark at the back, moonlit on the crest, pink towards the street.</summary>
    private static SKColor BarrelLight(Material roof, double share) => share switch
    {
        < 0.3 => roof.Top.Darker(0.3 - share),
        < 0.62 => roof.Top.Lighter(0.1 * (1 - Math.Abs(share - 0.5) * 4)),
        _ => roof.Top.Mix(roof.Left, (share - 0.55) * 2.2),
    };
}
