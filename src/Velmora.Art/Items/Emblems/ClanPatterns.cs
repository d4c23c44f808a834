namespace Velmora.Art.Items.Emblems;

/// <summary>
/// The fields of clan shields. A clan chooses one by its number and puts a symbol on it. The first is for those without a clan.
/// </summary>
internal static class ClanPatterns
{
    private static readonly SKPath Outline = new Pen(50, 2)
        .LineTo(94, 12)
        .LineTo(94, 50)
        .BendTo(90, 82, 50, 98)
        .BendTo(10, 82, 6, 50)
        .LineTo(6, 12)
        .Close();

    // what the second colour covers, in a box of 100 by 100
    private static readonly (SKColor Ground, SKColor Second, Func<SKPath> Division)[] All =
    [
        (Rgb(0x5a4fb0), Rgb(0x4a3f9a), () => Shape.Rectangle(50, 0, 50, 100)),
        (Rgb(0xe8325a), Rgb(0x2a2f8a), () => Shape.Rectangle(50, 0, 50, 100)),
        (Rgb(0x2f7fe8), Palette.Gold, () => Shape.Polygon([(0, 0), (100, 0), (0, 100)])),
        (Rgb(0x1f9a6a), Palette.White, Chevron),
        (Rgb(0x2a1f5e), Palette.Pink, Cross),
        (Palette.Gold, Rgb(0x7a2fc0), () => Bars(horizontal: true)),
        (Rgb(0xf07a2a), Rgb(0x3a1f5e), () => Bars(horizontal: false)),
        (Rgb(0x1f2a6a), Rgb(0x5fd0d8), Checks),
        (Rgb(0x7a3cf0), Palette.Cyan, () => Shape.Rays((50, 50), reach: 90, count: 8, width: Math.PI / 8, turn: Math.PI / 16)),
        (Rgb(0x17807e), Rgb(0xffd98a), () => Shape.Rectangle(0, 0, 50, 50).With(Shape.Rectangle(50, 50, 50, 50))),
        (Rgb(0xb8324a), Palette.PaleGold, () => Shape.Rectangle(38, 0, 24, 100).With(Shape.Rectangle(0, 34, 100, 24))),
        (Rgb(0x3f58e0), Rgb(0xbdf3ff), Waves),
        (Rgb(0x352c72), Palette.Green, () => Shape.Polygon([(50, 0), (100, 50), (50, 100), (0, 50)])),
        (Rgb(0xff5fa8), Rgb(0x4a1f78), () => Shape.Circle(50, 48, 32)),
        (Rgb(0x6fd03a), Rgb(0x1a4a5e), Hourglass),
        (Rgb(0x2a1f5e), Palette.Gold, Border),
        (Rgb(0x146a94), Rgb(0xffb36a), Bends),
    ];

    public static IEnumerable<Picture> Pictures =>
        All.Select((pattern, number) => new Picture($"clan_pattern_{number}", icon =>
        {
            icon.Solid(Outline, pattern.Ground, shadowWidth: 8);
            icon.Solid(pattern.Division().Within(Outline), pattern.Second, shadowWidth: 0.1);
            icon.Fill(Outline.Without(Outline.Moved(-8, 0)), Palette.Ink.Opacity(0.3));
            icon.Stroke(Outline, Rgb(0xe9e4ff), width: 3.5);
        }));

    private static SKPath Chevron() =>
        Shape.Polygon([(0, 70), (50, 34), (100, 70), (100, 100), (50, 62), (0, 100)]);

    private static SKPath Cross() =>
        Shape.Bar((0, 4), (100, 100), width: 20).With(Shape.Bar((100, 4), (0, 100), width: 20));

    private static SKPath Hourglass() =>
        Shape.Polygon([(0, 0), (50, 50), (100, 0)]).With(Shape.Polygon([(0, 100), (50, 50), (100, 100)]));

    private static SKPath Bends() =>
        Shape.Bar((-4, 26), (76, 106), width: 15).With(Shape.Bar((24, -6), (104, 74), width: 15));

    private static SKPath Border() => Outline.Without(Outline.Placed(14, 13, scale: 0.72));

    private static SKPath Bars(bool horizontal) => Enumerable.Range(0, 3)
        .Select(bar => 15 + bar * 30)
        .Select(start => horizontal ? Shape.Rectangle(0, start, 100, 15) : Shape.Rectangle(start, 0, 15, 100))
        .Aggregate((all, bar) => all.With(bar));

    private static SKPath Checks()
    {
        var checks = new SKPath();
        for (var field = 0; field < 25; field++)
        {
            if (field % 2 == 0)
            {
                checks = checks.With(Shape.Rectangle(field % 5 * 20, field / 5 * 20, 20, 20));
            }
        }

        return checks;
    }

    private static SKPath Waves()
    {
        var waves = new SKPath();
        foreach (var y in new[] { 18, 46, 74 })
        {
            waves = waves.With(new Pen(0, y)
                .CurveTo(17, y - 16, 33, y - 16, 50, y)
                .CurveTo(67, y + 16, 83, y + 16, 100, y)
                .LineTo(100, y + 13)
                .CurveTo(83, y + 29, 67, y + 29, 50, y + 13)
                .CurveTo(33, y - 3, 17, y - 3, 0, y + 13)
                .Close());
        }

        return waves;
    }
}
