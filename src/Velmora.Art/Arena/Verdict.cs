namespace Velmora.Art.Arena;

/// <summary>
/// The arms over a battle that is decided, in parts that fly in one by one: gold for "battle_won_wreath", "_shield",
/// "_left_shield" and "_right_shield", red for "battle_lost_wreath" and so on. Guns and stars are for a victory only. All parts
/// have the same origin, the middle of the large shield.
/// </summary>
internal static class Verdict
{
    private static readonly Arms Won = new(Field: Rgb(0x5a48e0), Metal: Palette.Gold, Crown);

    private static readonly Arms Lost = new(Field: Rgb(0x8a1a40), Metal: Rgb(0xe0506a), Crack);

    public static readonly Picture[] All =
    [
        .. Parts("battle_won", Won), .. Parts("battle_lost", Lost), new("battle_won_guns", Guns), new("battle_won_stars", Stars),
    ];

    private static Picture[] Parts(string name, Arms arms) =>
    [
        new($"{name}_wreath", painter => Wreath(painter, arms.Metal)),
        new($"{name}_shield", painter => Shield(painter, arms, x: 0, y: 0, size: 3.6)),
        new($"{name}_left_shield", painter => Shield(painter, arms, x: -190, y: 50, size: 2.3)),
        new($"{name}_right_shield", painter => Shield(painter, arms, x: 190, y: 50, size: 2.3)),
    ];

    private static void Wreath(Painter painter, SKColor metal)
    {
        painter.Glow(0, 0, 430, metal, strength: 0.5);
        SKPath leaf = new Pen(-62, 0).BendTo(-8, -46, 62, 0).BendTo(-8, 46, -62, 0).Close();
        SKPath shade = new Pen(-62, 0).LineTo(62, 0).BendTo(-8, 46, -62, 0).Close();
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 9; i++)
            {
                var angle = Math.PI / 2 + side * (0.32 + i * 0.255);
                var (x, y) = new Point(0, 0).Around(286, 262, angle);
                painter.At(x, y, scale: 1.3 - i * 0.05, degrees: angle * 180 / Math.PI + side * 62, () =>
                {
                    painter.Fill(leaf, Brush.Across(metal.Darker(0.1), metal.Lighter(0.4)));
                    painter.Fill(shade, metal.Shaded(0.42));
                });
            }
        }
    }

    private static void Shield(Painter painter, Arms arms, double x, double y, double size) =>
        painter.At(x, y, size, degrees: 0, () =>
        {
            var shield = Ornaments.Shield.Moved(-50, -50);
            var inside = shield.Placed(0, 0, scale: 0.84);
            painter.Fill(shield.Moved(0, 4), Palette.Ink.Opacity(0.5));
            painter.Fill(shield, Brush.Down(arms.Metal.Lighter(0.5), arms.Metal, arms.Metal.Shaded(0.4)));
            painter.Fill(inside, Brush.Down(arms.Field.Lighter(0.2), arms.Field));
            painter.Fill(inside.Within(Shape.Rectangle(0, -50, 50, 100)), arms.Field.Shaded(0.42));
            arms.Sign(painter);
        });

    private static void Crown(Painter painter) =>
        painter.Fill(Emblem.Crown.Placed(-26, -30, scale: 0.52), Brush.Down(Palette.PaleGold, Palette.Gold));

    private static void Crack(Painter painter) =>
        painter.Line([(8, -38), (-8, -12), (9, 4), (-5, 36)], Palette.Ink.Opacity(0.8), width: 4.4);

    private static void Guns(Painter painter)
    {
        var gun = Catalogue.Find("drumgun");
        foreach (var side in new[] { -1, 1 })
        {
            painter.At(side * 20, 0, scale: 2.7, degrees: side * 38, () => painter.Place(gun, side * 100, -60, mirrored: side > 0));
        }
    }

    private static void Stars(Painter painter)
    {
        painter.GoldStar(-130, -212, radius: 50);
        painter.GoldStar(0, -250, radius: 68);
        painter.GoldStar(130, -212, radius: 50);
    }

    private sealed record Arms(SKColor Field, SKColor Metal, Action<Painter> Sign);
}
