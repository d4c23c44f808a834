namespace Velmora.Art.People.Hats;

/// <summary>A knitted cap with a ribbed cuff.</summary>
public sealed record Beanie(SKColor Wool, SKColor Cuff) : Hat
{
    private static readonly SKPath Crown = new Pen(152, 174)
        .CurveTo(142, 96, 190, 62, 244, 62)
        .CurveTo(304, 62, 342, 100, 332, 176)
        .BendTo(240, 148, 152, 174)
        .Close();

    private static readonly SKPath CuffShape = new Pen(146, 170)
        .BendTo(240, 138, 338, 170)
        .LineTo(338, 204)
        .BendTo(240, 172, 148, 206)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Wool);
        Part(painter, Crown, Wool, shadow, rim, shadowWidth: 70);
        Part(painter, CuffShape, Cuff, shadow, rim, shadowWidth: 70);
        for (var rib = 0; rib < 8; rib++)
        {
            var x = 166 + rib * 21;
            var rise = 9 * Math.Sin(rib * Math.PI / 7);
            painter.Line([(x, 162 - rise), (x, 190 - rise)], shadow.Opacity(0.6), width: 3);
        }
    }
}

public sealed record Beret(SKColor Wool) : Hat
{
    private static readonly SKPath Crown = new Pen(128, 150)
        .CurveTo(110, 96, 180, 56, 256, 62)
        .CurveTo(330, 66, 372, 108, 348, 152)
        .BendTo(330, 176, 310, 168)
        .BendTo(236, 146, 160, 172)
        .BendTo(136, 170, 128, 150)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        Part(painter, Crown, Wool, ShadowOf(Wool), rim, shadowWidth: 80);
        painter.Line([(248, 64), (252, 48)], Wool, width: 7);
    }
}

/// <summary>A dotted cloth, knotted behind the ear.</summary>
public sealed record HeadScarf(SKColor Cloth) : Hat
{
    private static readonly SKPath Crown = new Pen(146, 214)
        .CurveTo(130, 118, 178, 66, 244, 66)
        .CurveTo(316, 68, 348, 128, 336, 208)
        .BendTo(326, 172, 300, 156)
        .BendTo(236, 132, 186, 160)
        .BendTo(164, 178, 146, 214)
        .Close();

    private static readonly SKPath Tail = new Pen(322, 150)
        .CurveTo(352, 150, 372, 172, 366, 214)
        .CurveTo(362, 250, 384, 262, 372, 292)
        .CurveTo(350, 286, 336, 262, 334, 230)
        .BendTo(330, 186, 312, 166)
        .Close();

    private static readonly SKPath Hem = new Pen(150, 196).BendTo(168, 150, 236, 134).BendTo(300, 136, 334, 186);

    private static readonly Point[] Dots =
        [(180, 130), (214, 104), (252, 120), (290, 112), (312, 152), (232, 92), (196, 152)];

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Cloth);
        Part(painter, Tail, Cloth.Darker(0.2), shadow, rim, shadowWidth: 20);
        Part(painter, Crown, Cloth, shadow, rim, shadowWidth: 60);
        painter.Stroke(Hem, Cloth.Lighter(0.45).Opacity(0.8), width: 4);
        foreach (var (x, y) in Dots)
        {
            painter.Dot(x, y, 5, Palette.White.Opacity(0.75));
        }
    }
}

public sealed record HeadBand(SKColor Cloth) : Hat
{
    private static readonly SKPath Band = new Pen(152, 168)
        .BendTo(240, 132, 332, 166)
        .LineTo(332, 190)
        .BendTo(240, 156, 154, 192)
        .Close();

    internal override void Draw(Painter painter, SKColor rim) =>
        Part(painter, Band, Cloth, ShadowOf(Cloth), rim, shadowWidth: 60);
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
