namespace Velmora.Art.Items.Prizes;

/// <summary>
/// A league's banner, its weapon, its shield, and the three together as its crest. In a box of 100 by 100.
/// </summary>
internal static class Leagues
{
    private static readonly (string Name, SKColor Metal, SKColor Cloth, SKPath Weapon)[] All =
    [
        ("bronze", Rgb(0xd9834c), Rgb(0x8a3f4a), Bat()),
        ("silver", Rgb(0xe2e8ff), Rgb(0x7d86a8), Knife()),
        ("gold", Palette.Gold, Rgb(0xc8801c), Pistol()),
        ("platinum", Rgb(0x8ff0dc), Rgb(0x17807e), Sabre()),
        ("diamond", Rgb(0x8fdcff), Rgb(0x6a3cd8), DrumGun()),
    ];

    public static IEnumerable<Picture> Pictures => All.SelectMany(league => new Picture[]
    {
        new($"league_{league.Name}", icon => Crest(icon, league.Metal, league.Cloth, league.Weapon)),
        new($"league_banner_{league.Name}", icon => Banner(icon, league.Metal, league.Cloth)),
        new($"league_weapon_{league.Name}", icon => Weapon(icon, league.Metal, league.Weapon)),
        new($"league_shield_{league.Name}", icon => Shield(icon, league.Metal, league.Cloth)),
    });

    private static void Crest(Painter icon, SKColor metal, SKColor cloth, SKPath weapon)
    {
        Shield(icon, metal, cloth);
        icon.At(16, 15, scale: 0.68, degrees: 0, () =>
        {
            icon.Stroke(weapon, cloth.Darker(0.6), width: 9);
            Weapon(icon, metal.Lighter(0.55), weapon);
        });
    }

    private static void Banner(Painter icon, SKColor metal, SKColor cloth)
    {
        icon.Solid(Shape.Polygon([(14, 8), (86, 8), (86, 97), (50, 78), (14, 97)]), cloth, shadowWidth: 12);
        icon.Line([(20, 84), (50, 68), (80, 84)], metal, width: 5);
        icon.Solid(Shape.Rectangle(6, 3, 88, 12, radius: 5), metal, shadowWidth: 12);
    }

    private static void Weapon(Painter icon, SKColor metal, SKPath weapon) => icon.Solid(weapon, metal, shadowWidth: 5);

    private static void Shield(Painter icon, SKColor metal, SKColor cloth)
    {
        icon.Solid(Ornaments.Shield, metal, shadowWidth: 12);
        icon.At(9, 9, scale: 0.82, degrees: 0, () => icon.Solid(Ornaments.Shield, cloth, shadowWidth: 30));
    }

    // Every weapon lies aslant in the box, its handle at the lower left.

    private static SKPath Bat() => Slanted(
        Shape.Rectangle(-58, -9, 9, 18, radius: 4).With(
            new Pen(-54, -5)
                .LineTo(-14, -6)
                .BendTo(14, -14, 44, -14)
                .BendTo(62, -12, 62, 0)
                .BendTo(62, 12, 44, 14)
                .BendTo(14, 14, -14, 6)
                .LineTo(-54, 5)
                .Close()));

    private static SKPath Knife() => Slanted(
        new Pen(-54, -7)
            .LineTo(-47, -10)
            .LineTo(-42, -6)
            .LineTo(-18, -6)
            .LineTo(-18, -20)
            .LineTo(-9, -20)
            .LineTo(-9, -11)
            .LineTo(30, -12)
            .LineTo(62, 0)
            .LineTo(30, 12)
            .LineTo(-9, 11)
            .LineTo(-9, 20)
            .LineTo(-18, 20)
            .LineTo(-18, 6)
            .LineTo(-42, 6)
            .LineTo(-47, 10)
            .LineTo(-54, 7)
            .Close());

    private static SKPath Pistol() => Slanted(
        new Pen(-46, -30)
            .LineTo(42, -30)
            .LineTo(42, -34)
            .LineTo(50, -34)
            .LineTo(50, -8)
            .LineTo(14, -8)
            .BendTo(16, 14, -2, 14)
            .LineTo(-16, 14)
            .LineTo(-21, 34)
            .LineTo(-48, 34)
            .LineTo(-38, -6)
            .LineTo(-48, -14)
            .Close()
            .MoveTo(-10, -6)
            .LineTo(-13, 6)
            .LineTo(-3, 6)
            .BendTo(6, 5, 5, -6)
            .Close());

    private static SKPath Sabre() => Slanted(
        new Pen(-56, 4)
            .LineTo(-28, 4)
            .LineTo(-28, -8)
            .LineTo(-20, -8)
            .LineTo(-20, 2)
            .BendTo(26, 4, 58, -20)
            .BendTo(40, 18, -20, 18)
            .LineTo(-20, 26)
            .LineTo(-28, 26)
            .LineTo(-28, 16)
            .LineTo(-56, 16)
            .Close());

    private static SKPath DrumGun() => Slanted(
        Shape.Circle(6, 12, 15).With(
            new Pen(-56, -8)
                .LineTo(-26, -14)
                .LineTo(22, -14)
                .LineTo(22, -10)
                .LineTo(56, -10)
                .LineTo(56, -2)
                .LineTo(22, -2)
                .LineTo(22, 4)
                .LineTo(-12, 4)
                .LineTo(-18, 26)
                .LineTo(-30, 26)
                .LineTo(-26, 4)
                .LineTo(-52, 14)
                .Close()));

    private static SKPath Slanted(SKPath weapon) => weapon.Turned(-40, (0, 0)).Moved(50, 50);
}
