namespace Velmora.Art.People.Outfits;

/// <summary>A jacket with lapels over a shirt.</summary>
public abstract record Tailored(SKColor Cloth, SKColor Shirt) : Outfit
{
    private static readonly SKPath ShirtFront = Shape.Polygon(
        [(188, 408), (240, 645), (300, 406), (270, 440), (240, 462), (212, 440)]);

    private static readonly SKPath ShirtShadow = Shape.Polygon([(300, 406), (270, 440), (240, 462), (246, 645)]);
    private static readonly SKPath LeftCollar = Shape.Polygon([(194, 400), (186, 424), (218, 456), (238, 452)]);
    private static readonly SKPath RightCollar = Shape.Polygon([(296, 398), (304, 422), (266, 456), (240, 452)]);

    private static readonly SKPath LeftLapel = Shape.Polygon(
        [(190, 410), (142, 446), (160, 482), (146, 498), (226, 645), (240, 645), (240, 560)]);

    private static readonly SKPath LeftLapelEdge = new Pen(190, 410)
        .LineTo(142, 446)
        .LineTo(160, 482)
        .LineTo(146, 498);

    private static readonly SKPath RightLapel = Shape.Polygon(
        [(298, 408), (348, 442), (332, 480), (346, 496), (262, 645), (240, 645), (240, 560)]);

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Cloth, colours.Rim);
        painter.Fill(ShirtFront, Shirt);
        painter.Fill(ShirtShadow, PaleShadow(Shirt));
        painter.Fill(LeftCollar, Shirt.Lighter(0.3));
        painter.Fill(RightCollar, PaleShadow(Shirt));
        DrawNeckwear(painter);
        painter.Fill(LeftLapel, Cloth.Lighter(0.1));
        painter.Stroke(LeftLapelEdge, Cloth.Lighter(0.4).Opacity(0.6), width: 2.5);
        painter.Fill(RightLapel, ClothShadow(Cloth).Darker(0.12));
    }

    private protected abstract void DrawNeckwear(Painter painter);

    private protected static SKColor SilkShadow(SKColor silk) => silk.Darker(0.2).Shaded(0.4);
}

/// <summary>A suit with a tie and, unless it is plain, a folded cloth in the pocket.</summary>
public sealed record Suit(SKColor Cloth, SKColor Shirt, SKColor Tie, bool Plain = false) : Tailored(Cloth, Shirt)
{
    private static readonly SKPath Knot = Shape.Polygon([(226, 452), (254, 452), (248, 474), (232, 474)]);
    private static readonly SKPath TieShape = Shape.Polygon([(232, 474), (248, 474), (264, 645), (220, 645)]);

    private static readonly SKPath TieStripes = new Pen(226, 510)
        .LineTo(260, 526)
        .MoveTo(224, 546)
        .LineTo(262, 564);

    private static readonly SKPath PocketCloth = Shape.Polygon([(92, 518), (132, 508), (138, 522), (98, 532)]);

    internal override void Draw(Painter painter, DollColours colours)
    {
        base.Draw(painter, colours);
        if (!Plain)
        {
            painter.Fill(PocketCloth, Tie);
        }
    }

    private protected override void DrawNeckwear(Painter painter)
    {
        painter.Fill(Knot, Tie);
        painter.TwoTone(TieShape, Tie, SilkShadow(Tie), width: 20, height: 0);
        painter.Stroke(TieStripes, Palette.White.Opacity(0.25), width: 5);
    }
}

public sealed record Tuxedo(SKColor Cloth, SKColor Shirt, SKColor BowTie) : Tailored(Cloth, Shirt)
{
    private static readonly SKPath LeftLoop = Shape.Polygon([(238, 452), (204, 434), (206, 474)]);
    private static readonly SKPath RightLoop = Shape.Polygon([(240, 452), (276, 434), (274, 474)]);

    private protected override void DrawNeckwear(Painter painter)
    {
        painter.TwoTone(LeftLoop, BowTie, SilkShadow(BowTie));
        painter.Fill(RightLoop, SilkShadow(BowTie));
        painter.Dot(240, 454, 8, BowTie);
        foreach (var button in new[] { 500, 540, 580 })
        {
            painter.Dot(242, button, 4.5, Rgb(0x2a1a55));
        }
    }
}
