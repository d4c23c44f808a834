namespace Velmora.Art.People.Players;

/// <summary>
/// The faces that players give themselves, each in a box of 100 by 100. Bought ones wear a ring of neon, those of
/// important customers a golden sun.
/// </summary>
internal static class Avatars
{
    private const int FirstPremium = 19;
    private const int FirstVip = 101;

    private static readonly string[] Plain =
    [
        "finn", "ingrid", "samuel", "june", "viktor", "odile", "leo", "roxy", "dex", "marina", "richie", "nadia",
        "miles", "theo", "florian", "wanda", "tyron", "percy",
    ];

    private static readonly string[] Premium =
    [
        "dario", "lola", "otto", "amara", "mako", "zuri", "hugo", "sabine", "wilma", "dorian", "skye", "wade", "isla",
        "carlotta", "margot",
    ];

    private static readonly string[] Vip =
    [
        "vesna", "hilda", "bugsy", "regina", "kiran", "harry", "hana", "echo", "cormac", "dash", "nia", "rex", "lucho",
        "artie", "vex", "basil", "augustus",
    ];

    public static readonly Picture[] All =
    [
        .. Numbered(Plain, first: 1, _ => { }),
        .. Numbered(Premium, FirstPremium, DrawNeonRing),
        .. Numbered(Vip, FirstVip, DrawSun),
    ];

    private static IEnumerable<Picture> Numbered(string[] names, int first, Action<Painter> drawHonour) => names
        .Select((name, i) => new Picture($"avatar_{first + i}", painter =>
            painter.Framed(Shape.Rectangle(0, 0, 100, 100), () =>
            {
                drawHonour(painter);
                painter.Place(BossList.All.First(boss => boss.Name == name).Bust, -10, -4, scale: 0.25);
            })));

    private static void DrawNeonRing(Painter painter)
    {
        painter.Glow(50, 48, 54, Palette.Cyan, strength: 0.35);
        painter.Tube(Shape.Circle(50, 48, 40), Palette.Cyan, width: 2.6);
    }

    private static void DrawSun(Painter painter)
    {
        painter.Dot(50, 46, 55, Palette.Ink.Opacity(0.45));
        painter.Fill(Shape.Star(50, 46, 52, waist: 0.78, points: 18), Palette.Gold);
        painter.Dot(50, 46, 38, Ornaments.Gilt);
        painter.Ring(50, 46, 34, Palette.DarkGold.Opacity(0.6), width: 1.6);
    }
}
