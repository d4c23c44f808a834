namespace Velmora.Art.Items.Emblems;

/// <summary>What stands on a clan's shield: light with a dark edge, to be read on every pattern.</summary>
internal static class ClanSymbols
{
    // Each in a box of 100 by 100, which lies on the middle of the shield. Symbol 0 is none.
    private static readonly Func<SKPath>[] All =
    [
        () => Emblem.Crown.Within(Shape.Rectangle(0, 0, 100, 77)).With(Shape.Rectangle(14, 80, 72, 12)),
        () => Emblem.Spade,
        () => Emblem.Heart,
        Leaf,
        () => Emblem.Wrench,
        () => Shape.Star(50, 54, radius: 50),
        () => Shape.Polygon([(60, 0), (16, 56), (46, 56), (34, 100), (86, 38), (54, 38)]),
        () => Shape.Polygon([(50, 2), (90, 50), (50, 98), (10, 50)]),
        Club,
        Skull,
        Dagger,
        Anchor,
        Hat,
        Die,
        Flame,
        Eye,
    ];

    public static IEnumerable<Picture> Pictures =>
        All.Select((create, index) => new Picture($"clan_symbol_{index + 1}", icon =>
        {
            var symbol = create().Placed(27, 23, scale: 0.46);
            icon.Fill(symbol.Fattened(7), Rgb(0x1b1445));
            icon.Solid(symbol, Rgb(0xfff3d0), shadowWidth: 6);
        }));

    private static SKPath Leaf()
    {
        SKPath leaf = Shape.Rectangle(47, 66, 6, 34, radius: 3);
        foreach (var (degrees, length) in new[] { (-100, 38), (100, 38), (-66, 54), (66, 54), (-33, 64), (33, 64), (0, 74) })
        {
            SKPath finger = new Pen(50, 76)
                .CurveTo(36, 76 - length * 0.4, 40, 76 - length * 0.75, 50, 76 - length)
                .CurveTo(60, 76 - length * 0.75, 64, 76 - length * 0.4, 50, 76)
                .Close();
            leaf = leaf.With(finger.Turned(degrees, (50, 76)));
        }

        return leaf;
    }

    private static SKPath Club() => Shape.Circle(50, 26, 23)
        .With(Shape.Circle(26, 58, 23))
        .With(Shape.Circle(74, 58, 23))
        .With(Shape.Polygon([(44, 40), (56, 40), (66, 96), (34, 96)]));

    private static SKPath Skull() => Shape.Circle(50, 42, 41)
        .With(Shape.Rectangle(28, 62, 44, 36, radius: 7))
        .Without(Shape.Circle(33, 46, 12))
        .Without(Shape.Circle(67, 46, 12))
        .Without(Shape.Polygon([(50, 58), (57, 70), (43, 70)]))
        .Without(Shape.Rectangle(40, 82, 5, 20))
        .Without(Shape.Rectangle(55, 82, 5, 20));

    private static SKPath Dagger() => Shape.Polygon([(50, 0), (64, 16), (60, 62), (40, 62), (36, 16)])
        .With(Shape.Rectangle(20, 60, 60, 11, radius: 4))
        .With(Shape.Rectangle(43, 68, 14, 30, radius: 5));

    private static SKPath Anchor() => Shape.Circle(50, 14, 13)
        .Without(Shape.Circle(50, 14, 5))
        .With(Shape.Rectangle(44, 24, 12, 70))
        .With(Shape.Rectangle(26, 32, 48, 11, radius: 4))
        .With(Shape.Circle(50, 54, 45).Without(Shape.Circle(50, 50, 34)).Within(Shape.Rectangle(0, 58, 100, 42)));

    private static SKPath Hat() => Shape.Oval(50, 72, 50, 13).With(
        new Pen(24, 58).CurveTo(24, 22, 28, 6, 42, 12).BendTo(50, 18, 58, 12).CurveTo(72, 6, 76, 22, 76, 58).Close());

    private static SKPath Die() => Shape.Rectangle(10, 10, 80, 80, radius: 16)
        .Without(Shape.Circle(32, 32, 9))
        .Without(Shape.Circle(68, 32, 9))
        .Without(Shape.Circle(50, 50, 9))
        .Without(Shape.Circle(32, 68, 9))
        .Without(Shape.Circle(68, 68, 9));

    private static SKPath Flame()
    {
        SKPath flame = new Pen(54, 0)
            .CurveTo(60, 24, 90, 38, 86, 68)
            .CurveTo(84, 88, 68, 99, 50, 99)
            .CurveTo(32, 99, 14, 88, 14, 66)
            .CurveTo(14, 48, 28, 42, 30, 24)
            .CurveTo(40, 30, 42, 38, 42, 46)
            .CurveTo(54, 36, 58, 18, 54, 0)
            .Close();
        return flame.Without(new Pen(52, 56).CurveTo(66, 72, 66, 88, 50, 88).CurveTo(36, 88, 38, 72, 52, 56).Close());
    }

    private static SKPath Eye()
    {
        SKPath lids = new Pen(0, 50).BendTo(50, -2, 100, 50).BendTo(50, 102, 0, 50).Close();
        return lids.Without(Shape.Circle(50, 50, 21)).With(Shape.Circle(50, 50, 11));
    }
}
