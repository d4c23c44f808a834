namespace Velmora.Art.Scenery;

/// <summary>What one remembers of the city.</summary>
internal static class Landmarks
{
    private static readonly SKColor Violet = Rgb(0x2c2070);
    private static readonly SKColor NearViolet = Rgb(0x1d1550);

    public static void Moon(this Painter painter, double x, double y, double radius)
    {
        var (light, shade) = (Rgb(0xffe9d8), Rgb(0xe3a6c8));
        painter.Glow(x, y, radius * 2.9, Rgb(0xff9fc4), 0.34);
        painter.Glow(x, y, radius * 1.6, Rgb(0xffd9c8), 0.5);
        using var disc = Shape.Circle(x, y, radius);
        painter.Fill(disc, Brush.Down(light, light, Rgb(0xffc3b4), Rgb(0xf58fb0)));
        painter.Framed(disc, () =>
        {
            foreach (var (left, top, size) in new[]
            {
                (-0.45, -0.3, 0.2), (0.1, -0.55, 0.13), (0.4, -0.1, 0.24), (-0.15, 0.15, 0.12), (-0.55, 0.3, 0.1),
            })
            {
                painter.Dot(x + left * radius, y + top * radius, size * radius, shade.Opacity(0.35));
            }
        });

        // Thin clouds pass in front of it.
        foreach (var (left, top, width) in new[] { (-1.7, 0.28, 2.1), (-0.7, 0.42, 2.3), (-1.2, 0.58, 1.5) })
        {
            painter.Rectangle(
                x + left * radius, y + top * radius, width * radius, 9, Rgb(0x7a3a98).Opacity(0.62), radius: 4.5);
        }
    }

    /// <summary>The tower with the golden roof, from where the city is run.</summary>
    public static void Headquarter(this Painter painter, double x, double y)
    {
        painter.Glow(x, y - 640, 420, Palette.Gold, 0.2);
        Storeys(painter, x, y, width: 300, height: 300);
        Storeys(painter, x, y - 300, width: 220, height: 190);
        Storeys(painter, x, y - 490, width: 146, height: 120);

        painter.Polygon(
            [(x - 84, y - 610), (x, y - 740), (x, y - 610)], Brush.Down(Palette.PaleGold, Palette.Gold));
        painter.Polygon(
            [(x, y - 740), (x + 84, y - 610), (x, y - 610)], Brush.Down(Palette.Gold, Palette.DarkGold));
        painter.Line([(x, y - 740), (x, y - 806)], Palette.PaleGold, width: 4);
        painter.Tube(Emblem.Crown.Placed(x - 45, y - 470, 0.9), Palette.Gold, width: 5);
    }

    /// <summary>Dark blocks on both sides that frame the view, with the signs of the night.</summary>
    public static void NearHouses(this Painter painter, double ground)
    {
        Block(painter, -20, ground, width: 190, height: 640, seed: 1);
        Block(painter, 150, ground, width: 130, height: 300, seed: 2);
        Block(painter, 1062, ground, width: 210, height: 560, seed: 3);
        Block(painter, 930, ground, width: 150, height: 330, seed: 4);
        painter.Mast(60, ground - 640, height: 90, NearViolet);
        Sign(painter, "HOTEL", 182, ground - 560, Palette.Cyan);
        Sign(painter, "CLUB", 1050, ground - 500, Palette.Pink);
    }

    /// <summary>The other halves of those that stand at the edges.</summary>
    public static void NearHousesBeside(this Painter painter, double ground)
    {
        Block(painter, -20, ground, width: 170, height: 640, seed: 5);
        Block(painter, 130, ground, width: 120, height: 260, seed: 6);
        Block(painter, 1122, ground, width: 150, height: 560, seed: 7);
    }

    private static void Storeys(Painter painter, double x, double y, double width, double height)
    {
        var left = x - width / 2;
        painter.Tower(left, y - height, width, height, Violet);
        painter.Rectangle(left - 7, y - height, width + 14, 9, Palette.Gold);
        var columns = (int)(width / 24);
        for (var row = y - height + 26; row < y - 24; row += 34)
        {
            for (var column = 0; column < columns; column++)
            {
                var place = x + (column - (columns - 1) / 2.0) * 24;
                var isLit = (column * 7 + (int)row * 3) % 5 != 0;
                painter.Rectangle(place - 6, row, 12, 20, isLit ? Palette.Lamp.Opacity(0.9) : Palette.Ink.Opacity(0.5));
            }
        }
    }

    private static void Block(Painter painter, double x, double ground, double width, double height, int seed)
    {
        var random = new Random(seed);
        painter.Tower(x, ground - height, width, height, NearViolet);
        for (var row = ground - height + 30; row < ground - 40; row += 42)
        {
            for (var column = x + 18; column < x + width - 26; column += 30)
            {
                var light = random.Next(4) == 0 ? Palette.Lamp : Rgb(0x3a2c84);
                painter.Rectangle(column, row, 15, 22, light.Opacity(0.85));
            }
        }
    }

    private static void Sign(Painter painter, string text, double x, double top, SKColor light)
    {
        const double Step = 58;
        var style = TextStyle.Title(60, light.Lighter(0.75)).Centred;
        painter.Glow(x, top + text.Length * Step / 2, 130, text.Length * Step * 0.8, light, 0.4);
        painter.Rectangle(x - 30, top, 60, text.Length * Step + 16, Palette.Ink, radius: 8);
        painter.Tube(Shape.Rectangle(x - 30, top, 60, text.Length * Step + 16, radius: 8), light, width: 3.4);
        for (var i = 0; i < text.Length; i++)
        {
            painter.Text(text[i].ToString(), x, top + 54 + i * Step, style.Edged(light.Opacity(0.5), 7));
        }
    }
}
