namespace Velmora.Art.People.Hats;

/// <summary>A soft felt hat with a wide brim.</summary>
public sealed record Fedora(SKColor Felt, SKColor Band) : Hat
{
    private static readonly SKPath Crown = new Pen(158, 168)
        .CurveTo(152, 110, 168, 62, 206, 54)
        .BendTo(236, 66, 262, 50)
        .CurveTo(312, 54, 336, 100, 330, 168)
        .BendTo(244, 140, 158, 168)
        .Close();

    private static readonly SKPath Brim = new Pen(96, 196)
        .CurveTo(130, 150, 190, 142, 246, 144)
        .CurveTo(312, 146, 372, 160, 396, 204)
        .BendTo(372, 206, 340, 188)
        .BendTo(246, 158, 152, 196)
        .BendTo(116, 214, 96, 196)
        .Close();

    private static readonly SKPath BandArea = new Pen(140, 138)
        .BendTo(244, 108, 350, 136)
        .LineTo(350, 180)
        .LineTo(140, 180)
        .Close();

    private static readonly SKPath Dent = new Pen(222, 62).BendTo(236, 90, 262, 54);

    private static readonly SKPath ShadowOnFace = new Pen(154, 196)
        .BendTo(240, 160, 330, 190)
        .LineTo(330, 214)
        .BendTo(240, 180, 156, 216)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Felt);
        painter.Fill(ShadowOnFace, DollColours.Ink.Opacity(0.45));
        Part(painter, Crown, Felt, shadow, rim, shadowWidth: 60);
        painter.Fill(Crown.Within(BandArea), Band);
        painter.Stroke(Dent, shadow.Opacity(0.9), width: 6);
        Part(painter, Brim, Felt.Lighter(0.06), shadow, rim, shadowWidth: 110, height: 2);
    }
}

public sealed record TopHat(SKColor Silk, SKColor Band) : Hat
{
    private static readonly SKPath Crown = new Pen(164, 160)
        .LineTo(156, 30)
        .BendTo(240, 12, 332, 30)
        .LineTo(322, 160)
        .BendTo(244, 136, 164, 160)
        .Close();

    private static readonly SKPath Brim = new Pen(108, 184)
        .CurveTo(150, 150, 200, 142, 246, 144)
        .CurveTo(302, 146, 350, 156, 384, 190)
        .BendTo(350, 190, 330, 180)
        .BendTo(246, 152, 156, 186)
        .BendTo(126, 196, 108, 184)
        .Close();

    private static readonly SKPath BandArea = new Pen(162, 140)
        .BendTo(244, 114, 324, 138)
        .LineTo(322, 162)
        .BendTo(244, 138, 164, 164)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Silk);
        Part(painter, Crown, Silk, shadow, rim, shadowWidth: 60);
        painter.Fill(BandArea, Band);
        Part(painter, Brim, Silk.Lighter(0.06), shadow, rim, shadowWidth: 100, height: 2);
    }
}

/// <summary>A cap with a peak to the left.</summary>
public sealed record PeakedCap(SKColor Cloth) : Hat
{
    private static readonly SKPath Crown = new Pen(146, 176)
        .CurveTo(136, 108, 186, 72, 248, 74)
        .CurveTo(318, 78, 350, 118, 338, 180)
        .BendTo(246, 150, 146, 176)
        .Close();

    private static readonly SKPath Peak = new Pen(140, 178)
        .BendTo(196, 150, 262, 158)
        .BendTo(230, 196, 118, 206)
        .BendTo(116, 190, 140, 178)
        .Close();

    private static readonly SKPath Seams = new Pen(250, 76)
        .BendTo(236, 110, 238, 156)
        .MoveTo(194, 88)
        .BendTo(176, 122, 178, 166)
        .MoveTo(300, 90)
        .BendTo(308, 120, 304, 160);

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Cloth);
        Part(painter, Crown, Cloth, shadow, rim, shadowWidth: 70);
        painter.Stroke(Seams, shadow.Opacity(0.8), width: 3.5);
        painter.TwoTone(Peak, Cloth.Lighter(0.1), shadow, width: 40, height: 2);
    }
}
