namespace Velmora.Art.People.Parts;

public enum NoseShape
{
    Fine,
    Broad,
    Long,
    Small,
    Hooked,
}

internal static class Noses
{
    /// <summary>A nose is only its shadow and one nostril.</summary>
    public static void Nose(this Painter painter, Boss boss, DollColours colours)
    {
        var shape = boss.Nose;
        var (width, tip) = shape switch
        {
            NoseShape.Broad => (1.35, 282.0),
            NoseShape.Long => (1.05, 291),
            NoseShape.Small => (0.8, 276),
            NoseShape.Hooked => (1.15, 287),
            _ => (1, 282),
        };
        var bridge = shape == NoseShape.Hooked ? 244 : 236;
        var shadow = boss.Features == Features.Soft ? SoftShadow(width, tip) : new Pen(234, 222)
            .BendTo(bridge, 246, 232 + 4 * width, tip - 22)
            .BendTo(230 + 22 * width, tip - 10, 230 + 19 * width, tip + 2)
            .BendTo(228 + 6 * width, tip + 9, 226 - 10 * width, tip + 4)
            .BendTo(226 - 4 * width, tip - 4, 227, tip - 16)
            .BendTo(224, 246, 226, 224)
            .Close();
        var nostril = 226 - 12 * width;
        painter.Fill(shadow, colours.SkinShadow);
        painter.Stroke(
            new Pen(nostril, tip).BendTo(nostril + 3, tip + 6, nostril + 9, tip + 4),
            colours.Skin.Shaded(0.7).Opacity(0.8),
            width: 3);
    }

    /// <summary>The bridge is in the light: only the tip throws a shadow.</summary>
    private static SKPath SoftShadow(double width, double tip) => new Pen(233, 240)
        .BendTo(234, 258, 234 + 3 * width, tip - 16)
        .BendTo(230 + 17 * width, tip - 8, 230 + 14 * width, tip)
        .BendTo(228 + 4 * width, tip + 6, 226 - 8 * width, tip + 3)
        .BendTo(226 - 2 * width, tip - 4, 229, tip - 14)
        .BendTo(231, 256, 233, 240)
        .Close();
}
