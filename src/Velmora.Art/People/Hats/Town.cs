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

    private static readonly SKPath Dent = new Pen(222, 62).BendTo(236, 90, 262, 54);

    private static readonly SKPath ShadowOnFace = new Pen(154, 196)
        .BendTo(240, 160, 330, 190)
        .LineTo(330, 214)
        .BendTo(240, 180, 156, 216)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        painter.Fill(ShadowOnFace, DollColours.Ink.Opacity(0.45));
        CrownAndBrim(painter, Crown, Brim, Felt, Band, rim);
        painter.Stroke(Dent, ShadowOf(Felt).Opacity(0.9), width: 6);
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

/// <summary>A round crown with a small curled brim.</summary>
public sealed record Bowler(SKColor Felt, SKColor Band) : Hat
{
    private static readonly SKPath Crown = new Pen(156, 168)
        .CurveTo(142, 60, 196, 40, 244, 40)
        .CurveTo(298, 40, 346, 66, 334, 166)
        .BendTo(244, 138, 156, 168)
        .Close();

    private static readonly SKPath Brim = new Pen(112, 168)
        .BendTo(130, 164, 156, 160)
        .BendTo(244, 130, 334, 158)
        .BendTo(362, 162, 380, 164)
        .BendTo(362, 202, 330, 190)
        .BendTo(244, 160, 158, 194)
        .BendTo(126, 206, 112, 168)
        .Close();

    internal override void Draw(Painter painter, SKColor rim) =>
        CrownAndBrim(painter, Crown, Brim, Felt, Band, rim);
}

/// <summary>Flat on top and round the brim, for fine weather.</summary>
public sealed record Boater(SKColor Straw, SKColor Band) : Hat
{
    private static readonly SKPath Crown = new Pen(162, 166)
        .LineTo(160, 84)
        .BendTo(244, 62, 332, 84)
        .LineTo(328, 164)
        .BendTo(244, 138, 162, 166)
        .Close();

    private static readonly SKPath Brim = new Pen(84, 182)
        .CurveTo(120, 150, 190, 140, 246, 140)
        .CurveTo(310, 140, 374, 152, 408, 182)
        .BendTo(372, 196, 330, 186)
        .BendTo(246, 160, 156, 190)
        .BendTo(112, 200, 84, 182)
        .Close();

    private static readonly SKPath WideBand = new Pen(140, 112)
        .BendTo(244, 90, 350, 112)
        .LineTo(350, 170)
        .LineTo(140, 170)
        .Close();

    internal override void Draw(Painter painter, SKColor rim) =>
        CrownAndBrim(painter, Crown, Brim, Straw, Band, rim, WideBand);
}

/// <summary>A soft hat whose brim hangs down all round.</summary>
public sealed record BucketHat(SKColor Cloth) : Hat
{
    private static readonly SKPath Crown = new Pen(158, 160)
        .LineTo(172, 74)
        .BendTo(244, 54, 318, 74)
        .LineTo(332, 158)
        .BendTo(244, 132, 158, 160)
        .Close();

    private static readonly SKPath Brim = new Pen(158, 148)
        .BendTo(244, 122, 332, 146)
        .LineTo(372, 214)
        .BendTo(244, 172, 112, 222)
        .Close();

    private static readonly SKPath Seams = new Pen(144, 180)
        .BendTo(244, 146, 350, 176)
        .MoveTo(130, 200)
        .BendTo(244, 160, 362, 196);

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Cloth);
        Part(painter, Crown, Cloth, shadow, rim, shadowWidth: 60);
        Part(painter, Brim, Cloth.Lighter(0.08), shadow, rim, shadowWidth: 80);
        painter.Stroke(Seams, shadow.Opacity(0.6), width: 3.5);
    }
}
