namespace Velmora.Art.Arena;

/// <summary>
/// The tank of an area's boss, from above and in front, in each of the bosses' colours: "boss_tank_red", and
/// "boss_tank_cannon_red", which points down at the player's team. Its boss's card stands in the cradle between the tracks.
/// The origin of both pictures is the point round which the cannon turns.
/// </summary>
public static class BossTank
{
    /// <summary>What the card may cover.</summary>
    public static readonly SKRect Cradle = new(-170, -574, 170, -120);

    /// <summary>Where the cannon's barrel ends.</summary>
    public const double Muzzle = 314;

    private static readonly (string Colour, SKColor Paint)[] Paints =
        [("red", Rgb(0xd23a58)), ("green", Rgb(0x2f9a6c)), ("blue", Rgb(0x3f6fe0))];

    internal static IEnumerable<Picture> Pictures => Paints.SelectMany(tank => new Picture[]
    {
        new($"boss_tank_{tank.Colour}", painter => Body(painter, tank.Paint)),
        new($"boss_tank_cannon_{tank.Colour}", painter => Cannon(painter, tank.Paint)),
    });

    private static void Body(Painter painter, SKColor paint)
    {
        painter.Oval(0, 70, 500, 96, Palette.Ink.Opacity(0.5));
        Track(painter, left: -430, paint);
        Track(painter, left: 250, paint);

        SKPath hull = new Pen(-262, -560)
            .LineTo(-220, -630)
            .LineTo(220, -630)
            .LineTo(262, -560)
            .LineTo(262, 10)
            .LineTo(196, 84)
            .LineTo(-196, 84)
            .LineTo(-262, 10)
            .Close();
        painter.TwoTone(hull, Brush.Down(paint.Lighter(0.12), paint.Darker(0.18)), paint.Shaded(0.5), width: 60, height: 0);
        painter.Rim(hull, paint.Lighter(0.7), width: 5);
        Prow(painter, paint);

        var frame = Shape.CutCorners(SKRect.Inflate(Cradle, 16, 16), 22);
        painter.Fill(frame, Brush.Down(paint.Darker(0.72), paint.Darker(0.5)));
        painter.Stroke(frame, Palette.Gold, width: 6);
        foreach (var (x, y) in new[] { (-226, -580), (226, -580), (-230, -340), (230, -340), (-230, -60), (230, -60) })
        {
            painter.Dot(x, y, 10, paint.Darker(0.5));
            painter.Dot(x - 2, y - 2, 7, paint.Lighter(0.45));
        }
    }

    private static void Track(Painter painter, double left, SKColor paint)
    {
        var track = Shape.Rectangle(left, -560, 180, 650, radius: 62);
        painter.TwoTone(track, Brush.Across(Rgb(0x3c3580), Rgb(0x2a2462)), Rgb(0x140f3a), width: 40, height: 0);
        painter.Framed(track, () =>
        {
            for (var tread = -566; tread < 90; tread += 46)
            {
                painter.Rectangle(left + 10, tread, 160, 25, Brush.Down(Rgb(0x7a70c0), Rgb(0x453c8c)), radius: 8);
            }
        });
        painter.Rim(track, Palette.Cyan.Opacity(0.7), width: 4);

        var guard = Shape.CutCorners(Shape.Area(left - 14, -430, 208, 360), 26);
        painter.TwoTone(guard, Brush.Down(paint.Lighter(0.18), paint), paint.Shaded(0.5), width: 40, height: 0);
        painter.Rim(guard, paint.Lighter(0.7), width: 4);
        foreach (var (y, light) in new[] { (-330, Palette.Gold), (-268, Palette.PaleGold), (-206, Palette.Gold) })
        {
            painter.Line([(left + 36, y), (left + 90, y + 44), (left + 144, y)], light, width: 19);
        }
    }

    /// <summary>Stripes and lamps: it wants to be seen.</summary>
    private static void Prow(Painter painter, SKColor paint)
    {
        SKPath plate = new Pen(-230, 4).LineTo(230, 4).LineTo(180, 70).LineTo(-180, 70).Close();
        painter.Fill(plate, paint.Darker(0.6));
        painter.Framed(plate, () =>
        {
            for (var x = -300; x < 300; x += 76)
            {
                painter.Polygon([(x, 74), (x + 38, 74), (x + 78, 0), (x + 40, 0)], Palette.Gold);
            }
        });
        painter.Stroke(plate, paint.Lighter(0.5), width: 4);
        foreach (var x in new[] { -206, 206 })
        {
            painter.Glow(x, 30, 110, Palette.Lamp, strength: 0.7);
            painter.Dot(x, 30, 27, paint.Darker(0.6));
            painter.Dot(x, 30, 20, Brush.Ball(Palette.White, Palette.Lamp, Palette.Amber));
        }
    }

    private static void Cannon(Painter painter, SKColor paint)
    {
        painter.Oval(12, 16, 98, 88, Palette.Ink.Opacity(0.45));
        var barrel = Shape.Rectangle(-36, 40, 72, 250, radius: 8);
        painter.TwoTone(barrel, Brush.Across(paint.Lighter(0.4), paint), paint.Shaded(0.55), width: 26, height: 0);
        foreach (var y in new[] { 120, 160 })
        {
            painter.Rectangle(-44, y, 88, 20, Brush.Across(Palette.PaleGold, Palette.Gold, Palette.DarkGold), radius: 6);
        }

        var mouth = Shape.Rectangle(-56, 252, 112, 66, radius: 14);
        painter.TwoTone(mouth, Brush.Across(paint.Lighter(0.5), paint.Darker(0.1)), paint.Shaded(0.6), width: 34, height: 0);
        painter.Rim(mouth, paint.Lighter(0.75), width: 4);
        painter.Oval(0, Muzzle, 42, 13, Palette.Ink);

        painter.Dot(0, 0, 92, paint.Darker(0.55));
        painter.TwoTone(
            Shape.Circle(0, -4, 84), Brush.Ball(paint.Lighter(0.5), paint, paint.Darker(0.25)), paint.Shaded(0.5), width: 26);
        painter.Ring(0, -4, 63, paint.Darker(0.4), width: 6);
        painter.Coin(0, -4, 42);
    }
}
