namespace Velmora.Art.People.Outfits;

/// <summary>A closed tunic with a high collar; the grand one has epaulettes and medals.</summary>
public sealed record Uniform(SKColor Cloth, SKColor Trim, bool IsGrand = false) : Outfit
{
    private static readonly SKPath Collar = new Pen(186, 376)
        .BendTo(242, 410, 304, 372)
        .LineTo(308, 424)
        .BendTo(242, 460, 184, 428)
        .Close();
    private static readonly SKPath LeftPad = new Pen(14, 470)
        .CurveTo(16, 430, 90, 414, 148, 430)
        .LineTo(152, 452)
        .BendTo(90, 452, 24, 498)
        .Close();
    private static readonly SKPath RightPad = new Pen(470, 468)
        .CurveTo(468, 428, 396, 412, 338, 428)
        .LineTo(336, 450)
        .BendTo(398, 450, 462, 496)
        .Close();

    internal override void Draw(Painter painter, DollColours colours)
    {
        var shadow = ClothShadow(Cloth);
        Shoulders(painter, Cloth, colours.Rim);
        painter.TwoTone(Collar, Cloth.Darker(0.2), shadow, width: 50, height: 0);
        painter.Line([(186, 424), (242, 454), (306, 420)], Trim, width: 6);
        foreach (var y in new[] { 490, 534, 578 })
        {
            painter.Dot(196, y, 8, Trim);
            painter.Dot(282, y, 8, Trim.Shaded(0.3));
        }

        if (IsGrand)
        {
            DrawHonours(painter);
        }
    }

    private void DrawHonours(Painter painter)
    {
        for (var fringe = 0; fringe < 7; fringe++)
        {
            painter.Line(
                [(28 + fringe * 16, 474 - fringe * 4), (22 + fringe * 15, 506 - fringe * 4)], Trim.Darker(0.2),
                width: 8);
            painter.Line(
                [(456 - fringe * 16, 474 - fringe * 4), (462 - fringe * 15, 506 - fringe * 4)], Trim.Shaded(0.4),
                width: 8);
        }

        painter.Fill(LeftPad, Trim);
        painter.Fill(RightPad, Trim.Shaded(0.3));
        painter.Line([(96, 524), (158, 524)], Palette.Red, width: 13);
        painter.Dot(108, 550, 13, Palette.PaleGold);
        painter.Dot(144, 550, 13, Palette.Cyan);
    }
}

/// <summary>A collar that stands up behind the whole head.</summary>
public sealed record StandingCollar(SKColor Cloth, SKColor Lining) : Outfit
{
    private static readonly SKPath LeftWing = new Pen(86, 474)
        .CurveTo(58, 400, 46, 316, 34, 214)
        .CurveTo(84, 262, 146, 282, 168, 340)
        .LineTo(196, 424)
        .Close();

    private static readonly SKPath RightWing = new Pen(400, 472)
        .CurveTo(428, 398, 440, 312, 450, 210)
        .CurveTo(402, 260, 340, 280, 318, 338)
        .LineTo(292, 422)
        .Close();

    private static readonly SKPath LeftEdge = new Pen(86, 474).CurveTo(58, 400, 46, 316, 34, 214).CurveTo(84, 262, 146, 282, 168, 340);
    private static readonly SKPath RightEdge = new Pen(450, 210).CurveTo(402, 260, 340, 280, 318, 338);
    private static readonly SKPath Folds = new Pen(62, 262)
        .BendTo(96, 360, 140, 446)
        .MoveTo(106, 290)
        .BendTo(134, 360, 164, 430)
        .MoveTo(422, 258)
        .BendTo(390, 356, 346, 444);

    private static readonly SKPath Front = Shape.Polygon(
        [(186, 408), (240, 645), (302, 406), (270, 440), (240, 456), (212, 440)]);

    internal override void Draw(Painter painter, DollColours colours)
    {
        var shadow = ClothShadow(Lining);
        painter.Fill(LeftWing, Brush.Across(Lining, Lining, shadow).At(0, 0.55f, 1));
        painter.Fill(RightWing, Brush.Across(shadow.Darker(0.3), Lining.Mix(shadow, 0.65)));
        painter.Stroke(Folds, shadow.Opacity(0.45), width: 5);
        painter.Rim(RightWing, colours.Rim, width: 6);
        Shoulders(painter, Cloth, colours.Rim);
        painter.Fill(Front, Lining.Darker(0.3));
        painter.Stroke(LeftEdge, Palette.Gold, width: 7);
        painter.Stroke(RightEdge, Palette.DarkGold, width: 7);
        painter.TwoTone(Shape.Circle(242, 470, 20), Palette.Gold, Palette.DarkGold, width: 10);
        painter.Dot(241, 469, 10, Lining.Lighter(0.3));
    }
}

/// <summary>A pleated ruff, wide as a plate.</summary>
public sealed record Ruff(SKColor Cloth, SKColor Linen) : Outfit
{
    private static readonly SKPath Plate = CreatePlate(reachX: 150, reachY: 58, pleat: 27);
    private static readonly SKPath Inside = CreatePlate(reachX: 92, reachY: 32, pleat: 18);

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Cloth, colours.Rim);
        painter.Line([(240, 470), (240, 640)], Palette.Gold, width: 8);
        painter.Line([(170, 500), (190, 640)], Cloth.Lighter(0.3).Opacity(0.5), width: 6);
        painter.TwoTone(Plate, Linen, PaleShadow(Linen), width: 90, height: 8);
        painter.Rim(Plate, colours.Rim, width: 5);
        painter.Fill(Inside, PaleShadow(Linen).Opacity(0.55));
    }

    private static SKPath CreatePlate(double reachX, double reachY, double pleat)
    {
        const int Pleats = 16;
        var puffs = new (double X, double Y, double Radius)[Pleats];
        for (var i = 0; i < Pleats; i++)
        {
            var (x, y) = new Point(242, 416).Around(reachX, reachY, i * Math.Tau / Pleats);
            puffs[i] = (x, y, pleat);
        }

        return Shape.Oval(242, 416, reachX, reachY).With(Shape.Puffs(puffs));
    }
}

/// <summary>A coat that only hangs over the shoulders, above a suit.</summary>
public sealed record CapeCoat(SKColor Cloth, SKColor Suit, SKColor Shirt, SKColor Tie) : Outfit
{
    private static readonly SKPath Left = new Pen(196, 396)
        .LineTo(92, 420)
        .BendTo(10, 430, -30, 500)
        .LineTo(-40, 645)
        .LineTo(128, 645)
        .CurveTo(112, 560, 150, 470, 196, 396)
        .Close();

    private static readonly SKPath Right = new Pen(294, 394)
        .LineTo(396, 418)
        .BendTo(476, 428, 514, 500)
        .LineTo(522, 645)
        .LineTo(356, 645)
        .CurveTo(374, 560, 338, 470, 294, 394)
        .Close();

    internal override void Draw(Painter painter, DollColours colours)
    {
        new Suit(Suit, Shirt, Tie, Plain: true).Draw(painter, colours);
        painter.TwoTone(Left, Cloth, ClothShadow(Cloth), width: 12, height: 0);
        painter.Fill(Right, ClothShadow(Cloth));
        painter.Rim(Right, colours.Rim, width: 7);
        painter.Line([(194, 400), (144, 490), (128, 640)], Cloth.Lighter(0.35), width: 7);
    }
}

/// <summary>Feathers from one shoulder to the other.</summary>
public sealed record FeatherBoa(SKColor Dress, SKColor Feathers) : Outfit
{
    private static readonly SKPath Boa = Shape.Puffs(
        (34, 506, 44), (76, 466, 48), (122, 440, 48), (170, 436, 42), (206, 462, 36), (236, 500, 40), (256, 548, 42),
        (262, 600, 44),
        (292, 458, 36), (330, 434, 44), (376, 444, 48), (420, 470, 48), (456, 512, 42));

    private static readonly SKPath Quills = new Pen(50, 490)
        .BendTo(70, 470, 60, 446)
        .MoveTo(104, 460)
        .BendTo(124, 440, 112, 414)
        .MoveTo(166, 450)
        .BendTo(176, 430, 168, 410)
        .MoveTo(236, 520)
        .BendTo(256, 510, 262, 490)
        .MoveTo(240, 590)
        .BendTo(262, 580, 276, 560);

    internal override bool BaresShoulders => true;

    internal override void Draw(Painter painter, DollColours colours)
    {
        new Dress(Dress).Draw(painter, colours);
        painter.TwoTone(Boa, Feathers, PaleShadow(Feathers), width: 30, height: 12);
        painter.Rim(Boa, colours.Rim, width: 5);
        painter.Stroke(Quills, Feathers.Lighter(0.5), width: 5);
    }
}

/// <summary>A dress with sleeves like balloons.</summary>
public sealed record PuffSleeves(SKColor Cloth) : Outfit
{
    private static readonly SKPath LeftSleeve = Shape.Puffs((66, 496, 66), (40, 556, 60));
    private static readonly SKPath RightSleeve = Shape.Puffs((418, 492, 66), (444, 554, 60));

    internal override bool BaresShoulders => true;

    internal override void Draw(Painter painter, DollColours colours)
    {
        var shadow = ClothShadow(Cloth);
        new Dress(Cloth).Draw(painter, colours);
        painter.TwoTone(LeftSleeve, Cloth.Lighter(0.12), shadow, width: 36, height: 8);
        painter.TwoTone(RightSleeve, Cloth.Shaded(0.25), shadow, width: 60, height: 8);
        painter.Rim(RightSleeve, colours.Rim, width: 6);
        painter.Line([(100, 450), (78, 500), (88, 550)], shadow.Opacity(0.5), width: 5);
    }
}

/// <summary>Golden rings all the way up the neck.</summary>
public sealed record NeckRings(SKColor Cloth) : Outfit
{
    internal override bool BaresShoulders => true;

    internal override void Draw(Painter painter, DollColours colours)
    {
        new Dress(Cloth).Draw(painter, colours);
        for (var ring = 0; ring < 6; ring++)
        {
            var (y, reach) = (392 + ring * 17, 56 + ring * (ring > 3 ? 14 : 5));
            painter.Stroke(
                new Pen(243 - reach, y).BendTo(243, y + 40, 243 + reach, y - 4), Palette.DarkGold, width: 17);
            painter.Stroke(
                new Pen(243 - reach, y - 2).BendTo(243, y + 38, 243 + reach * 0.5, y + 10), Palette.Gold, width: 12);
        }
    }
}
