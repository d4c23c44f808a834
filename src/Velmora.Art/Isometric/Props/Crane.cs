namespace Velmora.Art.Isometric.Props;

/// <summary>A tower crane whose arm points to the lower right.</summary>
public static class Crane
{
    private const double ArmBack = -0.6;
    private const double ArmFront = 1.9;
    private const double MastHalf = 0.05;
    private static readonly SKColor Steel = Rgb(0xffc24d);
    private static readonly SKColor Cable = Rgb(0xd8d2ff);

    private static readonly Material Cabin = new(
        Left: Steel,
        Right: Steel.Darker(0.45),
        Top: Steel.Lighter(0.4),
        LeftRim: Steel.Lighter(0.7),
        RightRim: Steel.Lighter(0.3));

    public static void TowerCrane(this Site site, double x, double y, double height)
    {
        site.Block(x - 0.16, y - 0.16, 0.32, 0.32, 0.14, Hue.Zinc, floor: 0.05);
        site.CraneMast(x, y, height);
        site.Block(x + ArmBack, y - 0.13, 0.26, 0.24, 0.26, Rgb(0x7d78b8), floor: height - 0.1);
        site.Block(x - 0.1, y - 0.1, 0.22, 0.22, 0.24, Cabin, floor: height)
            .LeftWall.Rectangle(0.03, 0.07, 0.15, 0.13, Palette.PaleGold);
        site.CraneArm(x, y, height);
        site.CraneLoad(x + ArmFront * 0.78, y, height);

        Point lamp = new Spot(x, y, height + 0.78);
        site.Painter.Glow(lamp.X, lamp.Y, 24, Palette.Red, strength: 0.9);
        site.Painter.Dot(lamp.X, lamp.Y, 4.5, Rgb(0xffb0b8));
    }

    private static void CraneMast(this Site site, double x, double y, double height)
    {
        Spot Left(double z) => (x - MastHalf, y + MastHalf, z);
        Spot Right(double z) => (x + MastHalf, y + MastHalf, z);
        Spot Behind(double z) => (x + MastHalf, y - MastHalf, z);

        site.Line([Behind(0.1), Behind(height)], Steel.Darker(0.35), width: 3);
        for (var z = 0.2; z < height - 0.15; z += 0.2)
        {
            site.Line([Left(z), Right(z + 0.2), Right(z), Left(z + 0.2)], Steel.Darker(0.2), width: 2);
        }

        site.Line([Left(0.1), Left(height)], Steel, width: 4);
        site.Line([Right(0.1), Right(height)], Steel.Lighter(0.3), width: 4);
    }

    private static void CraneArm(this Site site, double x, double y, double height)
    {
        var (lower, upper, tip) = (height + 0.25, height + 0.38, height + 0.75);
        for (var i = ArmBack; i < ArmFront - 0.1; i += 0.2)
        {
            site.Line(
                [(x + i, y, lower), (x + i + 0.1, y, upper), (x + i + 0.2, y, lower)], Steel.Darker(0.12), width: 2);
        }

        site.Line([(x + ArmBack, y, lower), (x + ArmFront, y, lower)], Steel, width: 4.5);
        site.Line([(x + ArmBack, y, upper), (x + ArmFront - 0.15, y, upper)], Steel.Lighter(0.35), width: 3);
        site.Line([(x, y, lower), (x, y, tip)], Steel, width: 3);
        site.Line(
            [(x + ArmBack, y, upper), (x, y, tip), (x + ArmFront * 0.75, y, upper)],
            Steel.Lighter(0.4).Opacity(0.8),
            width: 1.8);
    }

    private static void CraneLoad(this Site site, double x, double y, double height)
    {
        site.Line([(x, y, height + 0.25), (x, y, height - 0.55)], Cable, width: 1.8);
        site.Block(x - 0.22, y - 0.08, 0.44, 0.16, 0.12, Rgb(0xb56a7a), floor: height - 0.72);
        site.Line([(x - 0.2, y, height - 0.6), (x, y, height - 0.4), (x + 0.2, y, height - 0.6)], Cable, width: 1.5);
    }
}
