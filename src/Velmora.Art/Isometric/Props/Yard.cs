namespace Velmora.Art.Isometric.Props;

/// <summary>What lies and stands in the yards of works.</summary>
public static class Yard
{
    /// <summary>A pipe with a streak of light along its upper side.</summary>
    public static void Pipe(this Site site, ReadOnlySpan<Spot> points, SKColor colour, double width = 6)
    {
        var shine = new Spot[points.Length];
        for (var i = 0; i < shine.Length; i++)
        {
            shine[i] = points[i].Up(width * 0.0028);
        }

        site.Line(points, colour.Darker(0.5), width);
        site.Line(shine, colour.Lighter(0.25), width * 0.38);
    }

    /// <summary>Steel girders in a stack that narrows upwards.</summary>
    public static void Girders(
        this Site site, double x, double y, double length, int girders, int layers, SKColor colour)
    {
        for (var layer = 0; layer < layers; layer++)
        {
            for (var i = 0; i < girders - layer; i++)
            {
                var (side, floor) = (y + i * 0.15 + layer * 0.075, 0.07 + layer * 0.13);
                site.Block(x, side, length, 0.11, 0.035, colour, floor, footShade: 0.2);
                site.Block(x, side + 0.035, length, 0.04, 0.045, colour, floor + 0.035, footShade: 0.2);
                site.Block(x, side, length, 0.11, 0.035, colour, floor + 0.08, footShade: 0.2);
            }
        }
    }

    /// <summary>Two crates with a third on top.</summary>
    public static void Crates(this Site site, double x, double y, SKColor colour, double size = 0.24)
    {
        site.Block(x, y, size, size, size, colour);
        site.Block(x + size * 1.15, y + 0.03, size, size, size, colour);
        site.Block(x + size * 0.5, y + 0.02, size, size, size * 0.9, colour, Site.Floor + size);
    }

    public static void TrafficCone(this Site site, double x, double y)
    {
        Point foot = new Spot(x, y, Site.Floor);
        site.Painter.Oval(foot.X + 2, foot.Y + 1, 10, 6, Palette.Ink.Opacity(0.5));
        site.Painter.Polygon([foot - (8, 0), foot - (1.5, 22), foot + (1.5, -22), foot + (8, 0)], Rgb(0xff6a3a));
        site.Painter.Polygon([foot - (5.5, 8), foot - (3.8, 13), foot + (3.8, -13), foot + (5.5, -8)], Palette.White);
    }

    /// <summary>Notes under a paper band, as big as a mattress.</summary>
    public static void NoteBundle(this Site site, double x, double y, double floor)
    {
        var bundle = site.Block(x, y, width: 0.44, depth: 0.32, height: 0.16, Rgb(0x4fc47a), floor, footShade: 0.2);
        site.Floorplate(x + 0.17, y, width: 0.1, depth: 0.32, Palette.PaleGold, bundle.Top);
        bundle.LeftWall.Rectangle(0.17, 0, width: 0.1, height: 0.16, Rgb(0xffdf9a));
    }

    /// <summary>A heap of sand or gravel.</summary>
    public static void Heap(this Site site, double x, double y, double radius, double height, SKColor colour)
    {
        var painter = site.Painter;
        Point foot = new Spot(x, y, Site.Floor);
        var (width, depth) = (radius * Spot.CircleWidth, radius * Spot.CircleHeight);
        var top = foot.Y - height * Spot.HalfCellWidth;
        var slope = foot.Y - (foot.Y - top) * 0.45;
        SKPath heap = new Pen(foot.X - width, foot.Y)
            .BendTo(foot.X - width * 0.5, slope, foot.X - 4, top)
            .BendTo(foot.X + 4, top - 2, foot.X + 9, top + 3)
            .BendTo(foot.X + width * 0.5, slope, foot.X + width, foot.Y)
            .ArcTo(width, depth, foot.X - width, foot.Y)
            .Close();
        SKPath darkSide = new Pen(foot.X + 3, top - 5)
            .LineTo(foot.X + width * 0.12, foot.Y - depth * 0.2)
            .LineTo(foot.X - width * 0.02, foot.Y + depth * 0.35)
            .LineTo(foot.X + width * 0.16, foot.Y + depth + 5)
            .LineTo(foot.X + width + 5, foot.Y + depth + 5)
            .LineTo(foot.X + width + 5, top - 5)
            .Close();
        var rimSide = Shape.Rectangle(foot.X, top - 5, width + 9, foot.Y - top + depth * 0.6);

        painter.Oval(foot.X + 8, foot.Y + 5, width, depth, Palette.Ink.Opacity(0.4));
        painter.Fill(heap, Brush.Down(colour.Lighter(0.22), colour.Darker(0.12)));
        painter.Fill(heap.Within(darkSide), colour.Darker(0.36));
        painter.Fill(heap.Without(heap.Moved(-7 * radius, 1)).Within(rimSide), colour.Mix(Palette.Cyan, 0.6));
    }

    /// <summary>A conveyor belt that climbs or falls to the lower right.</summary>
    public static void ConveyorBelt(this Site site, Spot start, Spot end, double width, SKColor colour)
    {
        const double Thickness = 0.1;
        var (back, front) = (start.Y, start.Y + width);
        for (var x = start.X + 0.25; x < end.X; x += 0.5)
        {
            var z = start.Towards(end, (x - start.X) / (end.X - start.X)).Z;
            if (z > 0.2)
            {
                site.Line([(x, front, 0.05), (x, front, z)], Hue.DarkIron, width: 4);
            }
        }

        var (startTop, endTop) = (start.Z + Thickness, end.Z + Thickness);
        site.Face(
            [(start.X, front, start.Z), (end.X, front, end.Z), (end.X, front, endTop), (start.X, front, startTop)],
            colour.Darker(0.25));
        site.Face(
            [(start.X, back, startTop), (end.X, back, endTop), (end.X, front, endTop), (start.X, front, startTop)],
            Rgb(0x4b4296));
        site.Line([(start.X, front, startTop), (end.X, front, endTop)], Rgb(0xffe0a0), width: 2.2);
        for (var share = 0.15; share < 1; share += 0.16)
        {
            var rib = start.Towards(end, share);
            var top = rib.Z + Thickness;
            site.Line([(rib.X, back, top), (rib.X, front, top)], Palette.White.Opacity(0.2), width: 2);
        }
    }

    /// <summary>Posts and two rails along the lower left side of a plot.</summary>
    public static void Fence(this Site site, double x, double y, double length, SKColor colour, double height = 0.22)
    {
        for (var post = 0.0; post <= length + 0.01; post += 0.25)
        {
            site.Line([(x + post, y, 0.05), (x + post, y, height)], colour, width: 2.4);
        }

        foreach (var rail in new[] { height * 0.55, height })
        {
            site.Line([(x, y, rail), (x + length, y, rail)], colour.Opacity(0.8), width: 2);
        }
    }
}
