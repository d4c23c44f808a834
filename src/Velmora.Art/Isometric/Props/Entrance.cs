namespace Velmora.Art.Isometric.Props;

/// <summary>What makes a front door grand.</summary>
public static class Entrance
{
    /// <summary>Three steps that run out of a left wall.</summary>
    public static void Steps(this Site site, double x, double y, double width, Material stone)
    {
        const int Count = 3;
        for (var step = Count; step > 0; step--)
        {
            var height = 0.06 + 0.05 * (Count - step + 1);
            site.Block(x, y, width, depth: 0.09 * step, height, stone, floor: 0.03, footShade: 0.2);
        }
    }

    /// <summary>A row of columns along a left wall.</summary>
    public static void Columns(
        this Site site, int count, double x, double y, double length, double height, Material stone, double floor)
    {
        for (var i = 0; i < count; i++)
        {
            site.Cylinder(x + length * i / (count - 1), y, radius: 0.075, height, stone, floor);
        }
    }

    /// <summary>A carpet from a door in a left wall to the street.</summary>
    public static void Carpet(this Site site, double x, double y, double width, double length, SKColor colour) =>
        site.Floorplate(x, y, width, length, colour, Site.Floor + 0.01);
}
