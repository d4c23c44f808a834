namespace Velmora.Art.People.Outfits;

/// <summary>A shirt, and before it what keeps it clean.</summary>
public sealed record Apron(SKColor Shirt, SKColor Cloth) : Outfit
{
    private static readonly SKPath Bib = new Pen(150, 500).LineTo(334, 498).LineTo(362, 645).LineTo(122, 645).Close();

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Shirt, colours.Rim);
        painter.Line([(192, 408), (240, 470), (298, 406)], Shirt.Lighter(0.4), width: 14);
        painter.Line([(154, 504), (176, 416)], Cloth, width: 13);
        painter.Line([(330, 502), (310, 414)], PaleShadow(Cloth), width: 13);
        painter.TwoTone(Bib, Cloth, PaleShadow(Cloth), width: 60, height: 0);
        painter.Line([(180, 580), (290, 578)], PaleShadow(Cloth), width: 5);
    }
}

/// <summary>Denim with two buckles.</summary>
public sealed record Overalls(SKColor Shirt, SKColor Denim) : Outfit
{
    private static readonly SKPath Bib = new Pen(146, 512).LineTo(338, 510).LineTo(420, 645).LineTo(60, 645).Close();

    internal override void Draw(Painter painter, DollColours colours)
    {
        var shadow = ClothShadow(Denim);
        Shoulders(painter, Shirt, colours.Rim);
        painter.Line([(162, 524), (126, 440)], Denim, width: 26);
        painter.Line([(322, 522), (356, 438)], shadow, width: 26);
        painter.TwoTone(Bib, Denim, shadow, width: 70, height: 0);
        painter.Dot(164, 526, 11, Palette.Gold);
        painter.Dot(320, 524, 11, Palette.DarkGold);
        painter.Line([(196, 566), (288, 564)], Denim.Lighter(0.35), width: 5);
    }
}

/// <summary>A vest that cars see in time.</summary>
public sealed record SafetyVest(SKColor Shirt, SKColor Vest) : Outfit
{
    private static readonly SKPath Left = Shape.Polygon([(186, 410), (120, 440), (88, 645), (226, 645), (236, 500)]);
    private static readonly SKPath Right = Shape.Polygon([(304, 408), (366, 438), (398, 645), (256, 645), (246, 500)]);
    private static readonly SKPath Bands = Shape.Polygon([(60, 560), (420, 560), (424, 588), (56, 588)]);

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Shirt, colours.Rim);
        painter.Fill(Left, Vest);
        painter.Fill(Right, Vest.Shaded(0.4));
        painter.Fill(Left.With(Right).Within(Bands), Rgb(0xe8ecff));
        painter.Line([(152, 430), (144, 560)], Rgb(0xe8ecff), width: 18);
        painter.Line([(336, 428), (344, 560)], Rgb(0xa89ad0), width: 18);
    }
}

/// <summary>Rolled sleeves and a waistcoat.</summary>
public sealed record Waistcoat(SKColor Shirt, SKColor Cloth, SKColor Tie) : Outfit
{
    private static readonly SKPath Left = Shape.Polygon([(170, 424), (132, 440), (104, 645), (240, 645), (240, 560)]);
    private static readonly SKPath Right = Shape.Polygon([(318, 422), (356, 438), (384, 645), (240, 645), (240, 560)]);
    private static readonly SKPath Knot = Shape.Polygon([(240, 452), (200, 432), (202, 476)]);
    private static readonly SKPath RightKnot = Shape.Polygon([(240, 452), (280, 432), (278, 476)]);

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Shirt, colours.Rim);
        painter.Fill(Left, Cloth);
        painter.Fill(Right, ClothShadow(Cloth));
        painter.Fill(Right.Within(TorsoShape.Moved(-150, 0)), Cloth);
        painter.Line([(240, 560), (241, 645)], ClothShadow(Cloth), width: 4);
        painter.Line([(192, 404), (240, 456), (298, 402)], Shirt.Lighter(0.5), width: 16);
        painter.Fill(Knot, Tie);
        painter.Fill(RightKnot, Tie.Shaded(0.4));
        painter.Dot(240, 594, 6, Palette.Gold);
        painter.Dot(240, 628, 6, Palette.Gold);
    }
}
