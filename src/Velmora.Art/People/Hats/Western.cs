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

    internal override void Draw(Painter painter, SKColor rim)
    {
        CrownAndBrim(painter, Crown, Brim, Felt, Band, rim);
        painter.Fill(Shape.Star(214, 134, 14), Palette.PaleGold);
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
        CrownAndBrim(painter, Crown, Brim, Straw, Band, rim);
        painter.Stroke(Weave, ShadowOf(Straw).Opacity(0.5), width: 4);
    }
}
