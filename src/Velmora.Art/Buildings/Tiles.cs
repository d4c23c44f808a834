namespace Velmora.Art.Buildings;

/// <summary>The ground, one cell each. Tiles join without a seam.</summary>
public static class Tiles
{
    public static readonly SKColor LaneMark = Rgb(0xffcf7a).Opacity(0.6);
    public static readonly SKColor CrossingMark = Rgb(0xd9d2ff).Opacity(0.34);

    public static void Paving(Site site) => Paving(site, Rgb(0x33297a));

    public static void Lawn(Site site) => Paving(site, Hue.Lawn);

    /// <summary>A road to the lower right.</summary>
    public static void RoadAlongX(Site site)
    {
        Ground(site, Palette.Asphalt);
        site.Floorplate(0.11, 0.475, 0.28, 0.05, LaneMark, z: 0);
        site.Floorplate(0.61, 0.475, 0.28, 0.05, LaneMark, z: 0);
    }

    /// <summary>A road to the lower left.</summary>
    public static void RoadAlongY(Site site)
    {
        Ground(site, Palette.Asphalt);
        site.Floorplate(0.475, 0.11, 0.05, 0.28, LaneMark, z: 0);
        site.Floorplate(0.475, 0.61, 0.05, 0.28, LaneMark, z: 0);
    }

    public static void Crossing(Site site)
    {
        Ground(site, Palette.Asphalt);
        foreach (var x in new[] { 0.1, 0.27, 0.44, 0.61, 0.78 })
        {
            site.Floorplate(x, 0.04, 0.09, 0.16, CrossingMark, z: 0);
            site.Floorplate(x, 0.8, 0.09, 0.16, CrossingMark, z: 0);
        }
    }

    public static void Water(Site site)
    {
        Ground(site, Rgb(0x12306e));
        foreach (var (x, y) in new[] { (0.2, 0.3), (0.55, 0.2), (0.4, 0.65), (0.75, 0.7) })
        {
            site.Line([(x, y, 0), (x + 0.16, y, 0)], Palette.Cyan.Opacity(0.4), width: 2.4);
        }
    }

    private static void Paving(Site site, SKColor colour)
    {
        Ground(site, colour);
        site.PavingLine((0.5, 0, 0), (0.5, 1, 0));
        site.PavingLine((0, 0.5, 0), (1, 0.5, 0));
    }

    private static void Ground(Site site, SKColor colour) => site.Floorplate(0, 0, 1, 1, colour, z: 0);
}
