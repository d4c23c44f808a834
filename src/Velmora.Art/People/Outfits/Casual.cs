namespace Velmora.Art.People.Outfits;

public sealed record Turtleneck(SKColor Wool) : Outfit
{
    private static readonly SKPath NoNeckline = new();

    private static readonly SKPath Collar = new Pen(186, 372)
        .BendTo(240, 404, 304, 368)
        .LineTo(308, 424)
        .BendTo(244, 466, 184, 426)
        .Close();

    private static readonly SKPath Fold = new Pen(190, 396).BendTo(244, 430, 304, 392);

    internal override void Draw(Painter painter, DollColours colours)
    {
        var shadow = ClothShadow(Wool);
        Shoulders(painter, Wool, colours.Rim, NoNeckline, shadowWidth: 140);
        painter.TwoTone(Collar, Wool.Lighter(0.12), shadow, width: 56, height: 0);
        painter.Rim(Collar, colours.Rim);
        painter.Stroke(Fold, shadow.Opacity(0.6), width: 4);
    }
}

public sealed record Hoodie(SKColor Cloth) : Outfit
{
    private static readonly SKPath Hood = new Pen(182, 380)
        .CurveTo(130, 396, 104, 428, 116, 456)
        .BendTo(180, 500, 238, 526)
        .BendTo(310, 500, 376, 454)
        .CurveTo(384, 424, 356, 396, 306, 378)
        .BendTo(316, 430, 242, 462)
        .BendTo(176, 432, 182, 380)
        .Close();

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Cloth, colours.Rim);
        painter.TwoTone(Hood, Cloth.Lighter(0.1), ClothShadow(Cloth), width: 90, height: 0);
        painter.Rim(Hood, colours.Rim, width: 6);
        painter.Line([(206, 486), (202, 556)], Rgb(0xf0eaff), width: 5);
        painter.Line([(276, 486), (282, 550)], Rgb(0xc0b2e4), width: 5);
        painter.Dot(202, 560, 5, Palette.Gold);
        painter.Dot(282, 554, 5, Palette.Gold);
    }
}

/// <summary>A dress with a wide round neckline.</summary>
public sealed record Dress(SKColor Cloth) : Outfit
{
    private static readonly SKPath Neckline = new Pen(146, 380)
        .BendTo(160, 486, 242, 494)
        .BendTo(318, 486, 338, 380)
        .Close();

    private static readonly SKPath Hem = new Pen(151, 436).BendTo(172, 488, 242, 494).BendTo(312, 488, 333, 436);

    private static readonly SKPath Folds = new Pen(92, 560)
        .BendTo(150, 540, 176, 500)
        .MoveTo(110, 600)
        .BendTo(180, 580, 214, 524);

    internal override bool BaresShoulders => true;

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Cloth, colours.Rim, Neckline);
        painter.Stroke(Hem, Cloth.Lighter(0.5).Opacity(0.85), width: 4);
        painter.Stroke(Folds, ClothShadow(Cloth).Opacity(0.55), width: 5);
    }
}

/// <summary>A robe that is folded over the chest, with a band along its edge.</summary>
public sealed record WrapRobe(SKColor Cloth, SKColor Lining, SKColor Band) : Outfit
{
    private static readonly SKPath LeftLining = Shape.Polygon(
        [(186, 404), (160, 424), (256, 645), (296, 645), (310, 590)]);

    private static readonly SKPath RightLining = Shape.Polygon([(302, 400), (328, 422), (226, 645), (180, 645)]);
    private static readonly SKPath BandShape = Shape.Polygon([(296, 404), (320, 424), (232, 580), (222, 560)]);

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Cloth, colours.Rim);
        painter.Fill(LeftLining, Lining);
        painter.Fill(RightLining, Lining.Shaded(0.3));
        painter.Fill(BandShape, Band.Opacity(0.9));
    }
}
