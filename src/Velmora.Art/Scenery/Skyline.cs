namespace Velmora.Art.Scenery;

/// <summary>A row of distant houses, always the same for the same seed.</summary>
internal sealed record Skyline(SKColor Colour, int Seed)
{
    private const double Storey = 26;
    private const double WindowStep = 19;

    public required double Lowest { get; init; }

    public required double Highest { get; init; }

    /// <summary>How many windows are lit, and how brightly.</summary>
    public required double Light { get; init; }

    public void Draw(Painter painter, double ground)
    {
        var random = new Random(Seed);
        for (double x = -30, width; x < NightCity.Width; x += width + random.Next(-6, 14))
        {
            width = random.Next(64, 138);
            var height = Lowest + (Highest - Lowest) * random.NextDouble();
            DrawHouse(painter, random, x, ground - height, width, height);
        }
    }

    private void DrawHouse(Painter painter, Random random, double x, double top, double width, double height)
    {
        painter.Tower(x, top, width, height, Colour);
        DrawRoof(painter, random.Next(6), x, top, width);
        DrawWindows(painter, random, x, top, width, height);
    }

    private void DrawRoof(Painter painter, int kind, double x, double top, double width)
    {
        var middle = x + width / 2;
        switch (kind)
        {
            case 0:
                painter.Tower(x + width * 0.22, top - 34, width * 0.56, 34, Colour);
                break;
            case 1:
                painter.Tower(x + width * 0.2, top - 40, width * 0.6, 40, Colour);
                painter.Tower(x + width * 0.36, top - 74, width * 0.28, 34, Colour);
                painter.Mast(middle, top - 74, height: 70, Colour);
                break;
            case 2:
                painter.Mast(x + width * 0.7, top, height: 56, Colour);
                break;
            case 3:
                painter.Polygon([(x, top), (middle, top - width * 0.42), (x + width, top)], Colour.Lighter(0.05));
                break;
        }
    }

    private void DrawWindows(Painter painter, Random random, double x, double top, double width, double height)
    {
        var columns = (int)((width - 18) / WindowStep);
        var left = x + (width - (columns - 1) * WindowStep - 9) / 2;
        for (var row = top + 18; row < top + height - 20; row += Storey)
        {
            // People who are awake live on the same floors.
            var awake = random.NextDouble() * Light;
            for (var column = 0; column < columns; column++)
            {
                if (random.NextDouble() < awake)
                {
                    var light = random.Next(7) switch
                    {
                        0 => Palette.Cyan,
                        1 => Palette.Pink,
                        _ => Palette.Lamp,
                    };
                    painter.Rectangle(
                        left + column * WindowStep, row, 9, 14, light.Opacity(Light * (0.5 + 0.7 * random.NextDouble())));
                }
            }
        }
    }
}

/// <summary>What distant houses are made of.</summary>
internal static class Silhouettes
{
    /// <summary>A block with street light on its left edge and moonlight on its right one.</summary>
    public static void Tower(
        this Painter painter, double x, double top, double width, double height, SKColor colour)
    {
        painter.Rectangle(x, top, width, height, Brush.Across(colour.Lighter(0.07), colour, colour.Darker(0.16)));
        painter.Rectangle(x, top, width, 2, Palette.Pink.Opacity(0.5));
        painter.Rectangle(x + width - 2, top, 2, height, Palette.Cyan.Opacity(0.22));
    }

    /// <summary>With a red light that warns what flies.</summary>
    public static void Mast(this Painter painter, double x, double foot, double height, SKColor colour)
    {
        painter.Line([(x, foot), (x, foot - height)], colour.Lighter(0.12), width: 3);
        painter.Glow(x, foot - height, 18, Palette.Red, 0.7);
        painter.Dot(x, foot - height, 3.4, Palette.Red.Lighter(0.4));
    }
}
