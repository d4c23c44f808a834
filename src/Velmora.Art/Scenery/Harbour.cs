namespace Velmora.Art.Scenery;

/// <summary>The water before the city, and the bridge over it.</summary>
internal static class Harbour
{
    public static void Water(this Painter painter, double top)
    {
        const double Width = NightCity.Width;
        var height = NightCity.Height - top;
        painter.Rectangle(
            0, top, Width, height, Brush.Down(Rgb(0x8a3288), Rgb(0x47207a), Rgb(0x1d1450), Palette.Ink).At(0, 0.16f, 0.5f, 1));

        // Every light of the shore runs down the water.
        var random = new Random(8);
        for (var x = 12.0; x < Width; x += random.Next(16, 40))
        {
            var light = random.Next(5) switch
            {
                0 => Palette.Cyan,
                1 => Palette.Pink,
                _ => Palette.Lamp,
            };
            Reflection(painter, random, x, top, length: random.Next(60, 240), width: random.Next(8, 20), light);
        }

        Reflection(painter, random, x: 560, top, length: 300, width: 90, Palette.Gold);
        Reflection(painter, random, x: 905, top, length: 340, width: 130, Rgb(0xffb9c0));
    }

    public static void Bridge(this Painter painter, double deck)
    {
        const double Width = NightCity.Width;
        var iron = Rgb(0x140d3c);
        foreach (var pylon in new double[] { 300, 950 })
        {
            for (var reach = 60; reach <= 300; reach += 40)
            {
                painter.Line([(pylon - reach, deck), (pylon, deck - 40 - reach * 0.86), (pylon + reach, deck)], iron, 2.4);
            }

            painter.Rectangle(pylon - 9, deck - 320, 18, 420, Brush.Across(iron.Lighter(0.2), iron));
            painter.Glow(pylon, deck - 320, 26, Palette.Red, 0.8);
            painter.Dot(pylon, deck - 320, 4, Palette.Red.Lighter(0.5));
        }

        painter.Rectangle(0, deck, Width, 22, Brush.Down(iron.Lighter(0.22), iron));
        painter.Rectangle(0, deck, Width, 2.4, Palette.Pink.Opacity(0.7));
        for (var x = 20; x < Width; x += 58)
        {
            painter.Line([(x, deck), (x, deck - 26)], iron, 3);
            painter.Glow(x, deck - 28, 20, Palette.Lamp, 0.75);
            painter.Dot(x, deck - 28, 3.4, Palette.White);
        }
    }

    /// <summary>A column of short level strokes that get fainter and wider apart.</summary>
    private static void Reflection(
        Painter painter, Random random, double x, double top, double length, double width, SKColor light)
    {
        for (double y = 8, step = 7; y < length; y += step, step *= 1.05)
        {
            var left = x + (random.NextDouble() - 0.5) * width * 0.7;
            var stroke = width * (0.5 + random.NextDouble());
            var strength = 0.62 * (1 - y / length);
            painter.Rectangle(left - stroke / 2, top + y, stroke, 3.2 + y * 0.006, light.Opacity(strength), radius: 1.6);
        }
    }
}
