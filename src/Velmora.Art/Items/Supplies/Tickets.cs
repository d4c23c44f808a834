namespace Velmora.Art.Items.Supplies;

/// <summary>Paper that opens doors. Every icon fills a box of 100 by 100.</summary>
internal static class Tickets
{
    private static readonly SKColor Paper = Rgb(0xf3edff);
    private static readonly SKColor Ink = Rgb(0x6a55d2);

    public static void Duel(Painter icon) => Ticket(
        icon, Rgb(0xf03a5c), () => icon.At(-29, -29, scale: 0.58, degrees: 0, () => Shortcuts.Duel(icon)));

    public static void Recruit(Painter icon) => Ticket(icon, Rgb(0x5a6cff), () => Hat(icon, Palette.White));

    public static void DailyRecruit(Painter icon)
    {
        Ticket(icon, Rgb(0x22b573), () => Hat(icon, Palette.White));
        icon.Solid(Shape.Circle(78, 76, 20), Palette.White, shadowWidth: 6);
        icon.Line([(78, 64), (78, 77), (86, 82)], Rgb(0x12604a), width: 5);
    }

    public static void LegendaryRecruit(Painter icon)
    {
        Ticket(icon, Palette.Gold, () => Hat(icon, Rgb(0x8a3f12)));
        icon.GoldStar(78, 76, radius: 22);
        icon.Sparkle(16, 24, 14);
    }

    public static void BuildingPermit(Painter icon)
    {
        Sheet(icon);
        icon.Polygon([(20, 40), (43, 20), (66, 40)], Palette.Red);
        icon.Rectangle(27, 40, 32, 20, Rgb(0xffb36a));
        icon.Rectangle(39, 46, 9, 14, Rgb(0x8a3f2a));
        icon.Line([(24, 74), (46, 74)], Ink, width: 5);
        Seal(icon, Palette.Green);
        icon.Line([(64, 79), (71, 86), (83, 71)], Palette.White, width: 6);
    }

    /// <summary>Wings for the helicopter's next flight.</summary>
    public static void FlyPass(Painter icon)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var wing = new Pen(50 + side * 8, 44)
                .BendTo(50 + side * 30, 24, 50 + side * 49, 20)
                .BendTo(50 + side * 48, 36, 50 + side * 40, 42)
                .BendTo(50 + side * 42, 54, 50 + side * 30, 58)
                .BendTo(50 + side * 28, 68, 50 + side * 8, 68)
                .Close();
            icon.Solid(wing, Rgb(0xbdf3ff), shadowWidth: 6);
        }

        icon.Solid(Shape.Circle(50, 56, 26), Rgb(0x2f7fe8), shadowWidth: 10);
        icon.Polygon([(53, 38), (38, 59), (48, 59), (45, 75), (62, 53), (52, 53)], Palette.Gold);
    }

    public static void Builder12Hours(Painter icon) => Contract(icon, "12H", Rgb(0xff9a3d), Palette.Blue);

    public static void Builder2Days(Painter icon) => Contract(icon, "2D", Rgb(0xb0b8f0), Palette.Purple);

    public static void Builder7Days(Painter icon) => Contract(icon, "7D", Palette.Gold, Palette.Red);

    /// <summary>A helmet over its contract.</summary>
    private static void Contract(Painter icon, string duration, SKColor helmet, SKColor ink)
    {
        icon.Solid(Shape.Rectangle(12, 30, 76, 66, radius: 5), Paper, shadowWidth: 10);
        icon.Text(duration, 47, 90, TextStyle.Title(42, ink).Centred);
        icon.Solid(new Pen(20, 44).ArcTo(30, 36, 80, 44).Close(), helmet, shadowWidth: 12);
        icon.Solid(Shape.Rectangle(42, 4, 16, 38, radius: 6), helmet, shadowWidth: 6);
        icon.Solid(Shape.Rectangle(10, 40, 80, 11, radius: 5), helmet, shadowWidth: 12);
    }

    private static void Sheet(Painter icon) =>
        icon.Solid(Shape.Rectangle(10, 6, 68, 86, radius: 6), Paper, shadowWidth: 9);

    private static void Seal(Painter icon, SKColor colour) =>
        icon.Solid(Shape.Star(73, 78, radius: 22, waist: 0.82, points: 10), colour, shadowWidth: 6);

    /// <param name="drawSign">Draws round (0, 0), 44 wide.</param>
    private static void Ticket(Painter icon, SKColor colour, Action drawSign) =>
        icon.At(50, 50, scale: 1, degrees: -16, () =>
        {
            var ticket = Shape.Rectangle(-47, -29, 94, 58, radius: 7)
                .Without(Shape.Circle(-47, 0, 9).With(Shape.Circle(47, 0, 9)));
            icon.Solid(ticket, colour, shadowWidth: 12);
            icon.Line([(-30, -20), (-30, 20)], colour.Shaded(0.3), width: 3);
            icon.Line([(30, -20), (30, 20)], colour.Shaded(0.3), width: 3);
            drawSign();
        });

    private static void Hat(Painter icon, SKColor colour)
    {
        icon.Fill(new Pen(-14, 8).CurveTo(-14, -14, -10, -20, 0, -14).CurveTo(10, -20, 14, -14, 14, 8).Close(), colour);
        icon.Line([(-22, 10), (22, 10)], colour, width: 7);
    }
}
