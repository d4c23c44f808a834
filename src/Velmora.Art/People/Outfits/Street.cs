namespace Velmora.Art.People.Outfits;

/// <summary>Bare arms and a washed-out vest.</summary>
public sealed record TankTop(SKColor Cloth) : Outfit
{
    private static readonly SKPath Top = new Pen(118, 645)
        .BendTo(150, 540, 132, 436)
        .LineTo(170, 420)
        .BendTo(186, 520, 242, 524)
        .BendTo(302, 516, 316, 418)
        .LineTo(352, 432)
        .BendTo(336, 540, 366, 645)
        .Close();

    internal override void Draw(Painter painter, DollColours colours)
    {
        using var nothing = new SKPath();
        Shoulders(painter, colours.Skin, colours.Rim, neckline: nothing);
        painter.Fill(Top, ClothShadow(Cloth));
        painter.Fill(Top.Within(TorsoShape.Moved(-150, 0)), Cloth);
        painter.Line([(74, 520), (104, 560)], colours.SkinShadow, width: 5);
    }
}

/// <summary>Flowers, an open collar, and no meeting before noon.</summary>
public sealed record FlowerShirt(SKColor Cloth, SKColor Flowers) : Outfit
{
    private static readonly SKPath LeftCollar = Shape.Polygon([(190, 400), (132, 436), (176, 500), (240, 520)]);
    private static readonly SKPath RightCollar = Shape.Polygon([(300, 398), (356, 432), (310, 498), (240, 520)]);
    private static readonly SKPath Chest = Shape.Polygon([(188, 400), (240, 536), (302, 398)]);

    private static readonly Point[] Places =
        [(76, 500), (126, 566), (60, 590), (192, 590), (292, 560), (360, 500), (410, 570), (338, 620)];

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Cloth, colours.Rim);
        for (var i = 0; i < Places.Length; i++)
        {
            var colour = i < 4 ? Flowers : Flowers.Shaded(0.3);
            for (var petal = 0; petal < 5; petal++)
            {
                var place = Places[i].Around(14, 14, petal * Math.Tau / 5 + i);
                painter.Dot(place.X, place.Y, 10, colour);
            }

            painter.Dot(Places[i].X, Places[i].Y, 7, Palette.PaleGold);
        }

        painter.TwoTone(Chest, colours.Skin, colours.SkinShadow, width: 40, height: 0);
        painter.Fill(LeftCollar.Without(Chest), Cloth.Lighter(0.2));
        painter.Fill(RightCollar.Without(Chest), ClothShadow(Cloth));
    }
}

/// <summary>A zipped jacket with two stripes down the arms.</summary>
public sealed record Tracksuit(SKColor Cloth, SKColor Stripes) : Outfit
{
    private static readonly SKPath Collar = new Pen(188, 374)
        .LineTo(160, 424)
        .LineTo(236, 500)
        .LineTo(240, 452)
        .BendTo(196, 430, 188, 374)
        .Close();

    private static readonly SKPath RightCollar = new Pen(302, 372)
        .LineTo(332, 420)
        .LineTo(246, 500)
        .LineTo(240, 452)
        .BendTo(292, 430, 302, 372)
        .Close();

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Cloth, colours.Rim);
        foreach (var (x, colour) in new[] { (0.0, Stripes), (18, Stripes) })
        {
            painter.Line([(134 - x, 438 + x * 0.5), (66 - x, 500), (40 - x * 0.6, 640)], colour, width: 9);
            painter.Line(
                [(352 + x, 436 + x * 0.5), (418 + x, 500), (444 + x * 0.6, 640)], colour.Shaded(0.4), width: 9);
        }

        painter.TwoTone(Collar, Stripes, PaleShadow(Stripes), width: 8, height: 0);
        painter.Fill(RightCollar, PaleShadow(Stripes));
        painter.Line([(241, 490), (241, 645)], Palette.Lavender, width: 5);
    }
}

/// <summary>A quilted jacket, zipped up to the chin.</summary>
public sealed record PufferJacket(SKColor Cloth) : Outfit
{
    private static readonly SKPath Rolls = Shape.Puffs(
        (110, 478, 62), (56, 530, 60), (40, 600, 60), (374, 476, 62), (430, 528, 60), (446, 600, 60));

    private static readonly SKPath Body = Shape.Rectangle(86, 430, 312, 230, radius: 50);
    private static readonly SKPath Collar = Shape.Rectangle(160, 366, 168, 84, radius: 38);

    internal override void Draw(Painter painter, DollColours colours)
    {
        var shadow = ClothShadow(Cloth);
        painter.TwoTone(Rolls, Cloth, shadow, width: 40, height: 14);
        painter.Rim(Rolls, colours.Rim, width: 6);
        painter.TwoTone(Body, Cloth.Lighter(0.06), shadow, width: 120, height: 0);
        foreach (var y in new[] { 496, 556, 612 })
        {
            painter.Line([(92, y - 6), (170, y + 4), (241, y)], shadow.Opacity(0.65), width: 6);
            painter.Line([(241, y), (320, y + 4), (392, y - 6)], DollColours.Ink.Opacity(0.4), width: 6);
        }

        painter.TwoTone(Collar, Cloth.Lighter(0.12), shadow, width: 60, height: 6);
        painter.Rim(Collar, colours.Rim, width: 5);
        painter.Line([(241, 380), (241, 645)], Palette.PaleGold, width: 6);
    }
}

/// <summary>A jumper in stripes.</summary>
public sealed record StripedJumper(SKColor Wool, SKColor Stripes) : Outfit
{
    private static readonly SKPath Lines = CreateLines();

    internal override void Draw(Painter painter, DollColours colours)
    {
        Shoulders(painter, Wool, colours.Rim, shadowWidth: 140);
        painter.Fill(Lines, Stripes.Opacity(0.9));
        painter.Line([(188, 404), (240, 470), (300, 402)], Stripes, width: 12);
    }

    private static SKPath CreateLines()
    {
        var lines = new Pen(0, 0);
        for (var y = 456; y < 660; y += 44)
        {
            lines.MoveTo(0, y + 10)
                .BendTo(240, y + 44, 480, y + 6)
                .LineTo(480, y + 26)
                .BendTo(240, y + 64, 0, y + 30)
                .Close();
        }

        return TorsoShape.Within(lines);
    }
}

/// <summary>A woven blanket with a hole for the head.</summary>
public sealed record Poncho(SKColor Wool, SKColor Stripes) : Outfit
{
    private static readonly SKPath Cloth = new Pen(-40, 645)
        .CurveTo(10, 590, 120, 470, 186, 392)
        .BendTo(242, 432, 304, 390)
        .CurveTo(370, 470, 470, 580, 520, 645)
        .Close();

    private static readonly SKPath Bands = new Pen(60, 540)
        .LineTo(240, 640)
        .LineTo(428, 540)
        .MoveTo(110, 484)
        .LineTo(240, 556)
        .LineTo(378, 484);
    private static readonly SKPath Zigzag = new Pen(90, 520)
        .LineTo(140, 520)
        .LineTo(150, 560)
        .LineTo(196, 552)
        .LineTo(210, 600)
        .LineTo(240, 590)
        .LineTo(272, 600)
        .LineTo(286, 552)
        .LineTo(332, 560)
        .LineTo(344, 520)
        .LineTo(396, 520);

    internal override void Draw(Painter painter, DollColours colours)
    {
        painter.TwoTone(Cloth, Wool, ClothShadow(Wool), width: 160, height: 0);
        painter.Rim(Cloth, colours.Rim, width: 7);
        painter.Stroke(Bands, Stripes, width: 16);
        painter.Stroke(Zigzag, Stripes.Lighter(0.4), width: 6);
    }
}

/// <summary>A coat with a thick scarf wound round the neck.</summary>
public sealed record ScarfCoat(SKColor Cloth, SKColor Scarf) : Outfit
{
    private static readonly SKPath Wound = new Pen(150, 396)
        .CurveTo(156, 360, 326, 356, 336, 392)
        .CurveTo(350, 450, 300, 480, 240, 480)
        .CurveTo(180, 480, 138, 450, 150, 396)
        .Close();

    private static readonly SKPath End = new Pen(170, 450).LineTo(110, 600).LineTo(180, 626).LineTo(232, 470).Close();

    internal override void Draw(Painter painter, DollColours colours)
    {
        var shadow = ClothShadow(Scarf);
        Shoulders(painter, Cloth, colours.Rim);
        painter.Line([(262, 470), (262, 645)], ClothShadow(Cloth), width: 6);
        painter.TwoTone(End, Scarf, shadow, width: 20, height: 0);
        painter.TwoTone(Wound, Scarf.Lighter(0.08), shadow, width: 70, height: 6);
        painter.Rim(Wound, colours.Rim, width: 5);
        painter.Line([(164, 420), (240, 446), (324, 412)], shadow.Opacity(0.7), width: 6);
        painter.Line([(122, 570), (190, 596)], Scarf.Lighter(0.5), width: 9);
    }
}
