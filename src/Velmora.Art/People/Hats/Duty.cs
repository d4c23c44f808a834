namespace Velmora.Art.People.Hats;

/// <summary>A white top, a dark band and a golden badge.</summary>
public sealed record CaptainCap(SKColor Top, SKColor Band) : Hat
{
    private static readonly SKPath Disc = new Pen(114, 112)
        .CurveTo(124, 54, 196, 40, 250, 40)
        .CurveTo(326, 42, 380, 64, 384, 116)
        .BendTo(356, 142, 334, 144)
        .BendTo(244, 112, 154, 146)
        .BendTo(126, 136, 114, 112)
        .Close();

    private static readonly SKPath BandShape = new Pen(154, 138)
        .BendTo(244, 104, 336, 136)
        .LineTo(334, 178)
        .BendTo(244, 146, 156, 182)
        .Close();

    private static readonly SKPath Peak = new Pen(150, 180)
        .BendTo(206, 146, 282, 160)
        .BendTo(240, 206, 126, 208)
        .BendTo(124, 192, 150, 180)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        Part(painter, Disc, Top, Top.Shaded(0.4), rim, shadowWidth: 90);
        Part(painter, BandShape, Band, ShadowOf(Band), rim, shadowWidth: 70);
        painter.Dot(214, 132, 17, Palette.Gold);
        painter.Dot(210, 128, 7, Palette.PaleGold);
        painter.TwoTone(Peak, Band.Lighter(0.15), DollColours.Ink, width: 40, height: 2);
        painter.Line([(158, 172), (218, 154), (280, 158)], Palette.Gold, width: 4);
    }
}

/// <summary>A white cap with its rim turned up.</summary>
public sealed record SailorCap(SKColor Cloth) : Hat
{
    private static readonly SKPath Top = new Pen(166, 120).CurveTo(166, 54, 326, 48, 330, 118).Close();

    private static readonly SKPath Edge = new Pen(150, 172)
        .LineTo(138, 104)
        .BendTo(244, 74, 352, 102)
        .LineTo(338, 168)
        .BendTo(244, 138, 150, 172)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = Cloth.Shaded(0.4);
        Part(painter, Top, Cloth, shadow, rim, shadowWidth: 50);
        Part(painter, Edge, Cloth.Lighter(0.1), shadow, rim, shadowWidth: 74);
        painter.Line([(146, 124), (244, 94), (346, 122)], shadow.Opacity(0.5), width: 4);
    }
}

/// <summary>A leather cap with flaps, and goggles for the next start.</summary>
public sealed record AviatorCap(SKColor Leather, SKColor Glass) : Hat
{
    private static readonly SKPath Cap = new Pen(148, 216)
        .CurveTo(128, 100, 184, 62, 244, 62)
        .CurveTo(312, 62, 356, 106, 346, 200)
        .CurveTo(356, 250, 350, 306, 326, 336)
        .BendTo(306, 300, 314, 236)
        .BendTo(318, 184, 292, 158)
        .BendTo(236, 140, 184, 166)
        .BendTo(162, 184, 160, 236)
        .Close();

    private static readonly SKPath Strap = new Pen(146, 152).BendTo(240, 104, 348, 146);
    private static readonly SKPath Seams = new Pen(238, 64).BendTo(228, 90, 230, 140).MoveTo(330, 200).LineTo(338, 290);
    private static readonly SKPath ChinStrap = new Pen(326, 326).BendTo(334, 350, 322, 376);

    internal override void Draw(Painter painter, SKColor rim)
    {
        painter.Stroke(ChinStrap, Leather.Darker(0.3), width: 12);
        painter.Dot(322, 376, 8, Palette.Gold);
        Part(painter, Cap, Leather, ShadowOf(Leather), rim, shadowWidth: 56);
        painter.Stroke(Seams, Leather.Lighter(0.45).Opacity(0.8), width: 4);
        painter.Stroke(Strap, DollColours.Ink, width: 14);
        foreach (var (x, y) in new[] { (190.0, 134.0), (256, 122) })
        {
            painter.Dot(x, y, 34, Rgb(0xd9b05a));
            painter.Dot(x, y, 25, Glass.Darker(0.35));
            painter.Dot(x - 5, y - 6, 15, Glass);
            painter.Dot(x - 9, y - 10, 6, Palette.White.Opacity(0.85));
        }
    }
}

/// <summary>A helmet for people who work with their hands.</summary>
public sealed record HardHat(SKColor Shell) : Hat
{
    private static readonly SKPath Dome = new Pen(148, 172)
        .CurveTo(136, 72, 190, 44, 244, 44)
        .CurveTo(304, 44, 354, 76, 342, 172)
        .BendTo(244, 140, 148, 172)
        .Close();

    private static readonly SKPath Ridge = new Pen(206, 154)
        .BendTo(202, 70, 234, 40)
        .BendTo(264, 40, 262, 60)
        .BendTo(240, 90, 244, 152)
        .Close();

    private static readonly SKPath Brim = new Pen(110, 194)
        .BendTo(144, 158, 244, 144)
        .BendTo(326, 146, 362, 176)
        .BendTo(350, 190, 334, 186)
        .BendTo(244, 164, 156, 198)
        .BendTo(126, 210, 110, 194)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = Shell.Darker(0.12).Shaded(0.36);
        Part(painter, Dome, Shell, shadow, rim, shadowWidth: 66);
        painter.TwoTone(Ridge, Shell.Lighter(0.35), shadow, width: 12);
        Part(painter, Brim, Shell.Lighter(0.12), shadow, rim, shadowWidth: 90, height: 2);
    }
}

/// <summary>A kitchen's highest office.</summary>
public sealed record ChefHat(SKColor Cloth) : Hat
{
    private static readonly SKPath Top = Shape.Puffs(
        (156, 76, 42), (196, 46, 42), (248, 36, 42), (300, 46, 42), (338, 78, 40),
        (200, 90, 40), (250, 90, 46), (300, 90, 40));

    private static readonly SKPath Band = new Pen(158, 172)
        .LineTo(152, 96)
        .BendTo(244, 76, 338, 96)
        .LineTo(332, 170)
        .BendTo(244, 142, 158, 172)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = Cloth.Shaded(0.38);
        Part(painter, Top, Cloth, shadow, rim, shadowWidth: 50);
        Part(painter, Band, Cloth.Lighter(0.1), shadow, rim, shadowWidth: 66);
        painter.Line([(200, 96), (204, 150)], shadow.Opacity(0.45), width: 4);
        painter.Line([(248, 92), (248, 142)], shadow.Opacity(0.45), width: 4);
    }
}

/// <summary>A square board and a tassel: somebody has read a book.</summary>
public sealed record Mortarboard(SKColor Cloth, SKColor Tassel) : Hat
{
    private static readonly SKPath Cap = new Pen(156, 176)
        .LineTo(160, 110)
        .LineTo(332, 110)
        .LineTo(332, 174)
        .BendTo(244, 144, 156, 176)
        .Close();

    private static readonly SKPath Board = Shape.Polygon([(48, 92), (252, 28), (446, 84), (246, 150)]);

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Cloth);
        Part(painter, Cap, Cloth.Darker(0.2), shadow, rim, shadowWidth: 60);
        Part(painter, Board, Cloth, shadow, rim, shadowWidth: 40, height: 26);
        painter.Line([(248, 88), (112, 104), (104, 186)], Tassel, width: 6);
        painter.Fill(Shape.Polygon([(96, 180), (112, 180), (120, 234), (88, 234)]), Tassel);
    }
}

/// <summary>A green eyeshade keeps the figures readable and the face out of the photograph.</summary>
public sealed record Eyeshade(SKColor Glass) : Hat
{
    private static readonly SKPath Band = new Pen(152, 164)
        .BendTo(240, 128, 334, 162)
        .LineTo(334, 184)
        .BendTo(240, 150, 154, 188)
        .Close();

    private static readonly SKPath Shade = new Pen(152, 176)
        .BendTo(216, 138, 300, 158)
        .BendTo(250, 224, 92, 226)
        .BendTo(106, 190, 152, 176)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        Part(painter, Band, DollColours.Ink.Lighter(0.15), DollColours.Ink, rim, shadowWidth: 60);
        painter.Fill(Shade, Glass.Opacity(0.82));
        painter.Line([(96, 222), (180, 212), (250, 186)], Glass.Lighter(0.5), width: 4);
    }
}

/// <summary>A porter's round cap with a strap.</summary>
public sealed record PorterCap(SKColor Cloth, SKColor Trim) : Hat
{
    private static readonly SKPath Drum = new Pen(166, 162)
        .LineTo(172, 82)
        .BendTo(246, 62, 320, 82)
        .LineTo(328, 160)
        .BendTo(244, 136, 166, 162)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        Part(painter, Drum, Cloth, ShadowOf(Cloth), rim, shadowWidth: 58);
        painter.Line([(170, 102), (246, 82), (322, 102)], Trim, width: 7);
        painter.Line([(166, 154), (244, 130), (326, 152)], Trim, width: 7);
    }
}
