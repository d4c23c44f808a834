namespace Velmora.Art.CasinoHall;

/// <summary>The room in which all games of the casino stand, as large as the screen; each game has it in a light of its own.</summary>
public static class CasinoRoom
{
    private const double Width = FullScreen.Width;
    private const double Height = FullScreen.Height;
    private const double Middle = FullScreen.Middle;

    /// <summary>Where the carpet begins.</summary>
    private const double Floor = 1500;

    private const int Panels = 5;

    public static Picture Lobby { get; } = Create("casino_lobby", Rgb(0xb02a78));

    public static Picture Wheel { get; } = Create("casino_wheel", Rgb(0x3a56d0));

    public static Picture Slots { get; } = Create("casino_slots", Rgb(0x9a2ac0));

    public static Picture Table { get; } = Create("casino_table", Rgb(0x12886a));

    public static Picture Shop { get; } = Create("casino_counter", Rgb(0xb8602a));

    private static Picture Create(string name, SKColor light) => FullScreen.Create(name, painter =>
    {
        var cloth = light.Mix(Rgb(0xc01840), 0.62);
        Wall(painter, light);
        Carpet(painter, light);
        Chandelier(painter, Middle, y: 246);
        Curtain(painter, cloth);
        painter.Transformed(SKMatrix.CreateScale(-1, 1, (float)Middle, 0), () => Curtain(painter, cloth));
        Valance(painter, cloth);
    });

    private static void Wall(Painter painter, SKColor light)
    {
        painter.Rectangle(0, 0, Width, Floor, Brush.Down(light.Darker(0.78), light.Darker(0.5), light.Darker(0.66)));
        painter.Glow(Middle, 700, 900, 760, light.Lighter(0.15), strength: 0.5);
        for (var panel = 0; panel < Panels; panel++)
        {
            var left = 148 + panel * 194;
            var frame = Shape.CutCorners(Shape.Area(left, 330, 170, 900), 28);
            painter.Fill(frame, light.Lighter(0.1).Opacity(0.1));
            painter.Stroke(frame, Palette.Gold.Opacity(0.34), width: 4);
            if (panel is 0 or Panels - 1)
            {
                painter.Glow(left + 85, 700, 120, 170, Palette.Lamp, strength: 0.5);
                painter.Rectangle(left + 73, 670, 24, 54, Brush.Down(Palette.PaleGold, Palette.Amber), radius: 10);
            }
        }

        painter.Rectangle(0, 1290, Width, Floor - 1290, Brush.Down(light.Darker(0.62), light.Darker(0.8)));
        painter.Rectangle(0, 1286, Width, 7, Palette.Gold.Opacity(0.6));
        painter.Rectangle(0, Floor - 16, Width, 16, Brush.Down(Palette.Gold, Palette.DarkGold));
    }

    /// <summary>Diamonds that run away to the wall.</summary>
    private static void Carpet(Painter painter, SKColor light)
    {
        const double Shrinking = 0.42;
        var (dark, bright) = (light.Mix(Rgb(0x7a1038), 0.5).Darker(0.5), light.Mix(Rgb(0xc02a58), 0.5).Darker(0.3));
        painter.Rectangle(0, Floor, Width, Height - Floor, Brush.Down(dark, dark.Darker(0.4)));

        static Point At(double across, double depth)
        {
            var share = 1 / (1 + depth * Shrinking);
            return (Middle + across * 250 * share, Floor + (Height + 80 - Floor) * (share - 0.2) / 0.8);
        }

        for (var row = 0; row < 10; row++)
        {
            for (var column = -12; column <= 12; column++)
            {
                var across = column + row % 2 * 0.5;
                painter.Polygon(
                    [At(across, row + 1), At(across + 0.42, row), At(across, Math.Max(row - 1, -0.9)), At(across - 0.42, row)],
                    bright.Opacity(0.5));
                var (x, y) = At(across, row);
                var size = 1 / (1 + row * Shrinking);
                painter.Oval(x, y, 13 * size, 8 * size, Palette.Gold.Opacity(0.6));
            }
        }

        painter.Rectangle(0, Floor, Width, 190, Brush.Down(Palette.Ink.Opacity(0.6), Palette.Ink.Opacity(0)));
    }

    private static void Chandelier(Painter painter, double x, double y)
    {
        const double Flatness = 0.17;
        painter.Glow(x, y + 60, 560, 330, Palette.Lamp, strength: 0.5);
        painter.Line([(x, 0), (x, y)], Palette.DarkGold, width: 8);
        foreach (var (top, radius, lamps) in new[] { (y, 250.0, 11), (y + 46, 160.0, 8), (y + 92, 76.0, 5) })
        {
            painter.OvalLine(x, top, radius, radius * Flatness, Palette.DarkGold, width: 13);
            painter.OvalLine(x, top - 3, radius, radius * Flatness, Palette.Gold, width: 5);
            for (var lamp = 0; lamp < lamps; lamp++)
            {
                var place = new Point(x, top).Around(radius, radius * Flatness, Math.PI * (lamp + 0.5) / lamps);
                painter.Polygon([place + (-7, 4), place + (7, 4), place + (0, 38)], Rgb(0xcff6ff).Opacity(0.85));
                painter.Glow(place.X, place.Y - 10, 30, Palette.Lamp, strength: 0.8);
                painter.Oval(place.X, place.Y - 9, 7, 11, Palette.White);
            }
        }
    }

    /// <summary>At the left side, held back by a golden band.</summary>
    private static void Curtain(Painter painter, SKColor cloth)
    {
        SKPath drape = new Pen(-10, 0)
            .LineTo(176, 0)
            .CurveTo(180, 420, 120, 700, 46, 860)
            .CurveTo(86, 1060, 96, 1290, 92, 1560)
            .LineTo(-10, 1560)
            .Close();
        painter.Fill(drape.Moved(16, 10), Palette.Ink.Opacity(0.34));
        painter.Fill(drape, Brush.Across(cloth.Darker(0.2), cloth.Darker(0.4)));
        painter.Framed(drape, () =>
        {
            for (var pleat = 0; pleat < 6; pleat++)
            {
                painter.Fill(Pleat(top: 6 + pleat * 32, waist: -4 + pleat * 9), cloth.Lighter(0.24).Opacity(0.5));
            }
        });
        painter.Rectangle(-10, 842, 72, 34, Ornaments.Gilt, radius: 12);
        painter.Polygon([(40, 876), (62, 876), (68, 950), (34, 950)], Brush.Down(Palette.Gold, Palette.DarkGold));
    }

    private static SKPath Pleat(double top, double waist)
    {
        var foot = top / 2;
        return new Pen(top, 0)
            .CurveTo(top, 420, waist + 30, 700, waist, 860)
            .CurveTo(waist + 14, 1060, foot, 1290, foot, 1560)
            .LineTo(foot + 8, 1560)
            .CurveTo(foot + 8, 1290, waist + 20, 1060, waist + 5, 860)
            .CurveTo(waist + 40, 700, top + 15, 420, top + 15, 0)
            .Close();
    }

    private static void Valance(Painter painter, SKColor cloth)
    {
        const int Swags = 6;
        for (var swag = 0; swag < Swags; swag++)
        {
            var (left, right) = (swag * Width / Swags, (swag + 1) * Width / Swags);
            SKPath bow = new Pen(left, -10).LineTo(right, -10).LineTo(right, 60).BendTo((left + right) / 2, 196, left, 60).Close();
            painter.Fill(bow.Moved(0, 9), Palette.Ink.Opacity(0.34));
            painter.Fill(bow, Brush.Down(cloth.Darker(0.35), cloth.Lighter(0.05)));
            painter.Stroke(new Pen(left, 60).BendTo((left + right) / 2, 196, right, 60), Palette.Gold, width: 7);
        }

        for (var knob = 0; knob <= Swags; knob++)
        {
            painter.Dot(knob * Width / Swags, 70, 15, Ornaments.GoldBall);
        }
    }
}
