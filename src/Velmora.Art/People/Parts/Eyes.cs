namespace Velmora.Art.People.Parts;

public enum EyeShape
{
    Calm,
    Stern,
    Narrow,
    Wide,
    Sly,
    Tired,
}

public enum BrowShape
{
    Plain,
    Thick,
    Angry,
    Arched,
    Thin,
    Worried,
}

internal static class EyeParts
{
    private const double Level = 238;

    // Seen from a little to the side, the far eye is narrower and catches the light.
    private static readonly Socket[] Sockets =
    [
        new(Middle: 197, HalfWidth: 17, Outwards: -1), new(Middle: 264, HalfWidth: 20, Outwards: 1),
    ];

    public static void Eyes(this Painter painter, Boss boss, DollColours colours)
    {
        foreach (var eye in Sockets)
        {
            painter.Eye(eye, boss, colours);
            painter.Brow(eye, boss);
        }
    }

    public static void ClosedEyes(this Painter painter, Boss boss, DollColours colours)
    {
        foreach (var eye in Sockets)
        {
            var (height, slant) = Opening(boss);
            var (x, side) = (eye.Middle, eye.Outwards);
            var reach = side * 5;
            var lid = new Pen(eye.Inner - reach, Level + slant * 0.5)
                .BendTo(x, Level - height * 2.6, eye.Outer + reach, Level - slant - 2)
                .BendTo(x, Level + height * 2, eye.Inner - reach, Level + slant * 0.5)
                .Close();
            var lashes = new Pen(eye.Inner, Level + slant * 0.5)
                .BendTo(x, Level + height, eye.Outer + side * 2, Level - slant);
            painter.Fill(lid, side < 0 ? colours.Skin : colours.Skin.Mix(colours.SkinShadow, 0.25));
            painter.Stroke(lashes, DollColours.Ink, width: 4);
        }
    }

    private static void Eye(this Painter painter, Socket eye, Boss boss, DollColours colours)
    {
        var (height, slant) = Opening(boss);
        var (x, side) = (eye.Middle, eye.Outwards);
        var (innerY, outerY) = (Level + slant * 0.5, Level - slant);
        SKPath white = new Pen(eye.Inner, innerY)
            .BendTo(x - side * 4, Level - height * 1.55, eye.Outer, outerY)
            .BendTo(x + side * 3, Level + height * 1.05, eye.Inner, innerY)
            .Close();

        if (boss.Eyes == EyeShape.Tired)
        {
            var bag = new Pen(eye.Inner, Level + 9).BendTo(x, Level + 19, eye.Outer, Level + 7);
            painter.Stroke(bag, colours.SkinShadow, width: 3.5);
        }

        painter.Fill(white, side < 0 ? Rgb(0xfdf4ff) : Rgb(0xd5c6ef));
        painter.Fill(white.Within(Shape.Oval(x - 1.5, Level - 1, 8.2, 9)), boss.Iris);
        painter.Fill(white.Within(Shape.Oval(x - 1.5, Level - 1, 4.2, 4.6)), DollColours.Ink);
        painter.Dot(x - 4.5, Level - 4, 2.5, Palette.White);

        var hasLashes = boss.Features == Features.Soft;
        var lidHeight = height * 1.55 + (hasLashes ? 5.85 : 4.5);
        var lashes = hasLashes ? (X: eye.Outer + side * 8, Y: outerY - 7) : (X: eye.Outer + side * 3, Y: outerY);
        var lid = new Pen(eye.Inner - side, innerY + 1)
            .BendTo(x - side * 4, Level - lidHeight, lashes.X, lashes.Y)
            .BendTo(x, Level - height, eye.Inner, innerY + 1)
            .Close();
        painter.Fill(lid, DollColours.Ink);
        if (!hasLashes)
        {
            var fold = new Pen(eye.Inner + side * 4, Level - height - 9)
                .BendTo(x, Level - height - 13, eye.Outer, Level - height - 6);
            painter.Stroke(fold, colours.SkinShadow.Opacity(0.55), width: 2.5);
        }
    }

    private static void Brow(this Painter painter, Socket eye, Boss boss)
    {
        var (thickness, frown, lift) = boss.Brows switch
        {
            BrowShape.Thick => (12.0, 0.0, 0.0),
            BrowShape.Angry => (11, 8, 2),
            BrowShape.Arched => (6.5, 3, -4),
            BrowShape.Thin => (5, 2, -2),
            BrowShape.Worried => (8, -7, 0),
            _ => (8.5, 2, 0),
        };
        if (boss.Features == Features.Soft)
        {
            thickness *= 0.8;
        }

        var (x, side) = (eye.Middle, eye.Outwards);
        var y = Level - 25 - Opening(boss).Height * 0.35 + lift;
        var brow = new Pen(eye.Inner - side * 5, y + frown)
            .BendTo(x, y - 7, eye.Outer + side * 7, y + 4 - frown * 0.4)
            .BendTo(x + side * 2, y + thickness * 0.25, eye.Inner - side * 4, y + frown + thickness)
            .Close();
        painter.Fill(brow, boss.Hair.IsBald ? Rgb(0x2c1c48) : boss.Hair.Colour.Darker(0.45));
    }

    private static (double Height, double Slant) Opening(Boss boss)
    {
        var (height, slant) = Opening(boss.Eyes);
        return (boss.Features == Features.Soft ? height + 1.6 : height, slant);
    }

    private static (double Height, double Slant) Opening(EyeShape shape) => shape switch
    {
        EyeShape.Stern => (8, -2),
        EyeShape.Narrow => (6.5, 3),
        EyeShape.Wide => (13, 1),
        EyeShape.Sly => (8.5, 4),
        EyeShape.Tired => (7.5, -3),
        _ => (10, 1),
    };

    /// <summary>Where an eye lies. Outwards is -1 for the far eye, on the left, and 1 for the near one.</summary>
    private readonly record struct Socket(double Middle, double HalfWidth, int Outwards)
    {
        public double Inner => Middle - Outwards * HalfWidth;

        public double Outer => Middle + Outwards * HalfWidth;
    }
}
