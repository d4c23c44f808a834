namespace Velmora.Art.People.Outfits;

/// <summary>A biker's jacket, open over a shirt.</summary>
public sealed record LeatherJacket(SKColor Leather, SKColor Shirt, bool IsSpiked = false) : Outfit
{
    private static readonly SKPath Spike = Shape.Polygon([(-17, 16), (0, -46), (17, 16)]);
    private static readonly SKPath SpikeShadow = Shape.Polygon([(0, -46), (17, 16), (2, 16)]);

    /// <summary>Along the left shoulder, and how far each is turned; the right one is its mirror image.</summary>
    private static readonly (double X, double Y, double Degrees)[] Spikes =
        [(28, 552, -70), (44, 508, -56), (76, 474, -40), (114, 452, -26), (150, 436, -22)];

    private static readonly SKPath ShirtFront = Shape.Polygon(
        [(190, 410), (240, 645), (298, 408), (268, 440), (240, 454), (214, 440)]);

    private static readonly SKPath ShirtShadow = Shape.Polygon([(298, 408), (268, 440), (240, 454), (244, 645)]);

    private static readonly SKPath LeftFlap = Shape.Polygon(
        [(188, 404), (128, 440), (176, 520), (228, 645), (240, 645)]);

    private static readonly SKPath LeftFlapEdge = new Pen(128, 440).LineTo(176, 520);

    private static readonly SKPath RightFlap = Shape.Polygon(
        [(300, 402), (362, 438), (310, 520), (252, 645), (240, 645)]);

    private static readonly SKPath Creases = new Pen(100, 470)
        .BendTo(80, 520, 84, 600)
        .MoveTo(410, 480)
        .BendTo(420, 540, 412, 600);

    internal override void Draw(Painter painter, DollColours colours)
    {
        var stud = Rgb(0xe9e2ff);
        if (IsSpiked)
        {
            DrawSpikes(painter, stud);
        }

        Shoulders(painter, Leather, colours.Rim);
        painter.Fill(ShirtFront, Shirt);
        painter.Fill(ShirtShadow, PaleShadow(Shirt));
        painter.Fill(LeftFlap, Leather.Lighter(0.14));
        painter.Fill(RightFlap, ClothShadow(Leather).Darker(0.05));
        painter.Stroke(LeftFlapEdge, Palette.White.Opacity(0.55), width: 3);
        painter.Line([(70, 500), (150, 560)], Palette.Lavender, width: 4);
        painter.Stroke(Creases, Palette.White.Opacity(0.16), width: 5);
        painter.Dot(150, 466, 4.5, stud);
        painter.Dot(338, 464, 4.5, stud.Opacity(0.7));
    }

    private static void DrawSpikes(Painter painter, SKColor metal)
    {
        foreach (var (x, y, degrees) in Spikes)
        {
            Draw(x, degrees, metal);
            Draw(484 - x, -degrees, metal.Shaded(0.25));

            void Draw(double place, double turn, SKColor light) => painter.At(place, y, scale: 1, turn, () =>
            {
                painter.Fill(Spike, light);
                painter.Fill(SpikeShadow, PaleShadow(light));
            });
        }
    }
}

/// <summary>A jacket over a low top, with skin between them.</summary>
public sealed record Blazer(SKColor Cloth, SKColor Top) : Outfit
{
    private static readonly SKPath Skin = Shape.Polygon([(190, 410), (240, 600), (298, 408), (240, 440)]);

    private static readonly SKPath SkinShadow = Shape.Polygon(
        [(298, 408), (240, 440), (232, 420), (196, 380), (240, 600)]);

    private static readonly SKPath TopShape = new Pen(206, 480)
        .LineTo(240, 645)
        .LineTo(282, 478)
        .BendTo(244, 496, 206, 480)
        .Close();

    private static readonly SKPath TopShadow = Shape.Polygon([(250, 490), (282, 478), (240, 645)]);

    private static readonly SKPath LeftLapel = Shape.Polygon(
        [(186, 404), (130, 446), (170, 494), (232, 645), (240, 645), (240, 586)]);

    private static readonly SKPath RightLapel = Shape.Polygon(
        [(302, 402), (358, 442), (318, 492), (250, 645), (240, 645), (240, 586)]);

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Cloth, colours.Rim);
        painter.Fill(Skin, colours.Skin);
        painter.Fill(SkinShadow, colours.SkinShadow);
        painter.Fill(TopShape, Top);
        painter.Fill(TopShadow, PaleShadow(Top));
        painter.Fill(LeftLapel, Cloth.Lighter(0.12));
        painter.Fill(RightLapel, ClothShadow(Cloth).Darker(0.08));
    }
}

/// <summary>A coat with its collar up.</summary>
public sealed record Coat(SKColor Cloth, SKColor Shirt) : Outfit
{
    private static readonly SKPath ShirtFront = Shape.Polygon([(196, 412), (240, 645), (294, 410), (240, 446)]);
    private static readonly SKPath ShirtShadow = Shape.Polygon([(294, 410), (240, 446), (244, 645)]);

    private static readonly SKPath LeftCollar = new Pen(180, 366)
        .LineTo(126, 420)
        .LineTo(156, 508)
        .LineTo(236, 645)
        .LineTo(240, 560)
        .BendTo(196, 480, 194, 406)
        .Close();

    private static readonly SKPath LeftCollarEdge = new Pen(180, 366).LineTo(126, 420).LineTo(156, 508);

    private static readonly SKPath RightCollar = new Pen(308, 362)
        .LineTo(368, 418)
        .LineTo(330, 508)
        .LineTo(248, 645)
        .LineTo(240, 560)
        .BendTo(286, 480, 296, 402)
        .Close();

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Cloth, colours.Rim);
        painter.Fill(ShirtFront, Shirt);
        painter.Fill(ShirtShadow, PaleShadow(Shirt));
        painter.Fill(LeftCollar, Cloth.Lighter(0.13));
        painter.Fill(RightCollar, ClothShadow(Cloth).Darker(0.08));
        painter.Stroke(LeftCollarEdge, Palette.White.Opacity(0.4), width: 3);
        painter.Line([(309, 364), (367, 418), (331, 506)], colours.Rim, width: 4);
    }
}

/// <summary>A coat with a thick fur collar.</summary>
public sealed record FurCoat(SKColor Cloth, SKColor Fur, SKColor Top) : Outfit
{
    private static readonly SKPath TopShape = Shape.Polygon([(200, 412), (240, 645), (292, 410), (240, 440)]);

    private static readonly SKPath LeftFur = new Pen(186, 382)
        .CurveTo(150, 384, 130, 404, 126, 424)
        .CurveTo(96, 430, 84, 458, 98, 480)
        .CurveTo(84, 504, 102, 532, 126, 534)
        .CurveTo(128, 564, 158, 580, 176, 572)
        .BendTo(196, 600, 230, 645)
        .LineTo(240, 560)
        .BendTo(206, 500, 196, 420)
        .Close();

    private static readonly SKPath RightFur = new Pen(302, 378)
        .CurveTo(338, 380, 360, 400, 364, 420)
        .CurveTo(396, 428, 408, 456, 394, 480)
        .CurveTo(408, 504, 388, 534, 364, 536)
        .CurveTo(362, 566, 332, 582, 312, 574)
        .BendTo(290, 600, 256, 645)
        .LineTo(240, 560)
        .BendTo(282, 500, 292, 418)
        .Close();

    private static readonly SKPath Tufts = new Pen(150, 430)
        .BendTo(164, 442, 158, 460)
        .MoveTo(124, 480)
        .BendTo(142, 484, 146, 502)
        .MoveTo(166, 500)
        .BendTo(178, 510, 174, 526);

    internal override void Draw(Painter painter, DollColours colours)
    {
        var shadow = PaleShadow(Fur);
        Shoulders(painter, Cloth, colours.Rim);
        painter.Fill(TopShape, Top);
        painter.TwoTone(LeftFur, Fur, shadow, width: 46, height: 0);
        painter.TwoTone(RightFur, shadow, Fur.Shaded(0.62), width: 40, height: 0);
        painter.Rim(RightFur, colours.Rim, width: 6);
        painter.Stroke(Tufts, shadow.Opacity(0.7), width: 4.5);
    }
}
