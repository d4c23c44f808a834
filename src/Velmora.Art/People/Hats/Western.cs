namespace Velmora.Art.People.Hats;

/// <summary>A dented crown, and a brim that turns up at both ends.</summary>
public sealed record CowboyHat(SKColor Felt, SKColor Band) : Hat
{
    private static readonly SKPath Crown = new Pen(156, 168)
        .CurveTo(148, 110, 156, 40, 196, 32)
        .BendTo(222, 58, 246, 56)
        .BendTo(274, 54, 300, 30)
        .CurveTo(338, 46, 342, 110, 332, 168)
        .BendTo(244, 138, 156, 168)
        .Close();

    private static readonly SKPath Brim = new Pen(54, 118)
        .CurveTo(86, 176, 150, 150, 246, 148)
        .CurveTo(340, 150, 404, 174, 434, 112)
        .CurveTo(450, 190, 376, 214, 336, 194)
        .BendTo(246, 164, 152, 200)
        .CurveTo(108, 220, 40, 194, 54, 118)
        .Close();

    private static readonly SKPath BandArea = new Pen(140, 134)
        .BendTo(244, 108, 350, 132)
        .LineTo(350, 180)
        .LineTo(140, 180)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Felt);
        Part(painter, Crown, Felt, shadow, rim, shadowWidth: 64);
        painter.Fill(Crown.Within(BandArea), Band);
        painter.Fill(Shape.Star(214, 140, 15), Palette.PaleGold);
        Part(painter, Brim, Felt.Lighter(0.08), shadow, rim, shadowWidth: 120, height: 2);
    }
}

/// <summary>Plaited straw with a frayed edge, as wide as the shoulders.</summary>
public sealed record StrawHat(SKColor Straw, SKColor Band) : Hat
{
    private static readonly SKPath Crown = new Pen(160, 166)
        .CurveTo(150, 90, 176, 48, 216, 44)
        .BendTo(244, 58, 274, 42)
        .CurveTo(316, 46, 340, 90, 330, 164)
        .BendTo(244, 136, 160, 166)
        .Close();

    private static readonly SKPath Brim = new Pen(28, 166)
        .CurveTo(96, 176, 160, 146, 246, 144)
        .CurveTo(330, 146, 396, 174, 462, 158)
        .LineTo(444, 178)
        .LineTo(450, 192)
        .LineTo(418, 194)
        .BendTo(372, 206, 332, 190)
        .BendTo(246, 160, 154, 196)
        .BendTo(110, 212, 74, 202)
        .LineTo(44, 200)
        .LineTo(50, 184)
        .Close();

    private static readonly SKPath BandArea = new Pen(140, 132)
        .BendTo(244, 104, 350, 130)
        .LineTo(350, 180)
        .LineTo(140, 180)
        .Close();

    private static readonly SKPath Weave = new Pen(170, 106)
        .BendTo(240, 82, 320, 104)
        .MoveTo(184, 78)
        .BendTo(242, 64, 308, 76)
        .MoveTo(74, 182)
        .BendTo(150, 172, 176, 164)
        .MoveTo(320, 164)
        .BendTo(370, 178, 416, 176);

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Straw);
        Part(painter, Crown, Straw, shadow, rim, shadowWidth: 64);
        painter.Fill(Crown.Within(BandArea), Band);
        Part(painter, Brim, Straw.Lighter(0.1), shadow, rim, shadowWidth: 130, height: 2);
        painter.Stroke(Weave, shadow.Opacity(0.5), width: 4);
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

    private static readonly SKPath BandArea = new Pen(140, 136)
        .BendTo(244, 108, 350, 134)
        .LineTo(350, 180)
        .LineTo(140, 180)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Felt);
        Part(painter, Crown, Felt, shadow, rim, shadowWidth: 62);
        painter.Fill(Crown.Within(BandArea), Band);
        Part(painter, Brim, Felt.Lighter(0.08), shadow, rim, shadowWidth: 100, height: 2);
    }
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

    private static readonly SKPath BandArea = new Pen(140, 112)
        .BendTo(244, 90, 350, 112)
        .LineTo(350, 170)
        .LineTo(140, 170)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Straw);
        Part(painter, Crown, Straw, shadow, rim, shadowWidth: 60);
        painter.Fill(Crown.Within(BandArea), Band);
        Part(painter, Brim, Straw.Lighter(0.15), shadow, rim, shadowWidth: 110, height: 2);
    }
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
