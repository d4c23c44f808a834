namespace Velmora.Art.People.Hats;

public sealed record Crown(SKColor Jewel) : Hat
{
    private static readonly SKPath Points = new Pen(150, 178)
        .LineTo(124, 62)
        .LineTo(182, 112)
        .LineTo(208, 28)
        .LineTo(246, 102)
        .LineTo(290, 26)
        .LineTo(310, 110)
        .LineTo(368, 58)
        .LineTo(340, 176)
        .BendTo(244, 142, 150, 178)
        .Close();

    private static readonly SKPath BandArea = new Pen(120, 156)
        .BendTo(244, 116, 370, 154)
        .LineTo(370, 190)
        .LineTo(120, 190)
        .Close();

    private static readonly Point[] Tips = [(124, 62), (208, 28), (290, 26), (368, 58)];

    internal override void Draw(Painter painter, SKColor rim)
    {
        Part(painter, Points, Palette.Gold, Rgb(0xc4761f), rim, shadowWidth: 74);
        painter.Fill(Points.Within(BandArea), Palette.PaleGold.Opacity(0.7));
        foreach (var (x, y) in Tips)
        {
            painter.Dot(x, y, 11, Jewel);
            painter.Dot(x - 3, y - 3, 4, Palette.White.Opacity(0.8));
        }

        painter.Dot(176, 154, 8, Jewel);
        painter.Dot(230, 140, 10, Jewel);
        painter.Dot(290, 146, 8, Jewel.Shaded());
    }
}

/// <summary>Wound cloth with a jewel and a plume.</summary>
public sealed record Turban(SKColor Cloth, SKColor Jewel) : Hat
{
    private static readonly SKPath Dome = new Pen(146, 200)
        .CurveTo(92, 130, 136, 30, 240, 28)
        .CurveTo(346, 28, 402, 124, 344, 200)
        .BendTo(312, 162, 226, 132)
        .BendTo(176, 160, 146, 200)
        .Close();

    private static readonly SKPath Folds = new Pen(226, 132)
        .BendTo(140, 140, 122, 124)
        .MoveTo(226, 132)
        .BendTo(160, 104, 150, 70)
        .MoveTo(226, 132)
        .BendTo(290, 120, 358, 92)
        .MoveTo(226, 132)
        .BendTo(300, 150, 364, 150)
        .MoveTo(226, 132)
        .BendTo(256, 90, 300, 46);

    private static readonly SKPath Plume = new Pen(222, 112)
        .CurveTo(196, 70, 206, 20, 246, 2)
        .CurveTo(238, 34, 256, 70, 232, 112)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Cloth);
        Part(painter, Dome, Cloth, shadow, rim, shadowWidth: 80);
        painter.Stroke(Folds, shadow.Opacity(0.75), width: 6);
        Part(painter, Plume, Palette.White, Rgb(0xb9a6e0), rim, shadowWidth: 12);
        painter.TwoTone(Shape.Oval(226, 124, 17, 21), Palette.Gold, Palette.DarkGold, width: 10);
        painter.Oval(225, 123, 9, 12, Jewel);
    }
}

/// <summary>Iron, and two horns that nobody asks about.</summary>
public sealed record HornedHelmet(SKColor Metal) : Hat
{
    private static readonly SKPath Dome = new Pen(148, 196)
        .CurveTo(134, 96, 186, 58, 244, 58)
        .CurveTo(306, 58, 354, 98, 340, 196)
        .BendTo(300, 164, 236, 164)
        .BendTo(184, 166, 148, 196)
        .Close();

    private static readonly SKPath Horns = new Pen(158, 134)
        .CurveTo(96, 140, 34, 100, 48, 4)
        .CurveTo(74, 66, 120, 82, 178, 84)
        .Close();

    private static readonly SKPath RightHorn = new Pen(330, 132)
        .CurveTo(390, 140, 456, 96, 440, 2)
        .CurveTo(412, 64, 366, 80, 310, 82)
        .Close();

    private static readonly SKPath BandArea = new Pen(120, 160)
        .BendTo(240, 116, 366, 156)
        .LineTo(366, 200)
        .LineTo(120, 206)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Metal);
        var ivory = Rgb(0xf6e6cf);
        Part(painter, Horns, ivory, ivory.Shaded(0.4), rim, shadowWidth: 10, height: 14);
        Part(painter, RightHorn, ivory, ivory.Shaded(0.4), rim, shadowWidth: 14, height: 10);
        Part(painter, Dome, Metal, shadow, rim, shadowWidth: 72);
        painter.Fill(Dome.Within(BandArea), Palette.Gold);
        painter.Line([(236, 62), (232, 140)], Palette.Gold, width: 12);
        foreach (var x in new[] { 172, 232, 296 })
        {
            painter.Dot(x, 162 - 16 * Math.Sin((x - 140) / 64.0), 6, Palette.DarkGold);
        }
    }
}

/// <summary>A fur hat with its flaps down.</summary>
public sealed record Ushanka(SKColor Fur, SKColor Cloth) : Hat
{
    private static readonly SKPath Top = new Pen(150, 120)
        .CurveTo(142, 26, 200, 20, 244, 20)
        .CurveTo(296, 20, 350, 30, 342, 120)
        .Close();
    private static readonly SKPath Front = Fluffy(
        Shape.Polygon([(146, 160), (152, 96), (244, 74), (336, 94), (344, 156), (244, 132)]),
        (146, 160), (172, 148), (198, 140), (224, 135), (250, 134), (276, 137), (302, 143), (328, 152), (344, 156),
        (152, 100), (178, 91), (204, 84), (230, 78), (256, 77), (282, 82), (308, 88), (334, 96));

    private static readonly SKPath LeftFlap = Fluffy(
        Shape.Polygon([(128, 150), (170, 150), (166, 290), (146, 318), (122, 290)]),
        (128, 170), (124, 196), (122, 222), (120, 248), (122, 274), (132, 298), (148, 312), (162, 294), (167, 268), (168, 242));

    private static readonly SKPath RightFlap = Fluffy(
        Shape.Polygon([(316, 150), (360, 150), (368, 290), (346, 318), (322, 290)]),
        (360, 170), (364, 196), (366, 222), (368, 248), (366, 274), (358, 298), (342, 312), (328, 294), (322, 268), (320, 242));

    private static readonly SKPath Tufts = new Pen(176, 112)
        .LineTo(172, 126)
        .MoveTo(202, 104)
        .LineTo(199, 118)
        .MoveTo(284, 104)
        .LineTo(287, 118)
        .MoveTo(312, 112)
        .LineTo(316, 126)
        .MoveTo(142, 206)
        .LineTo(139, 224)
        .MoveTo(146, 252)
        .LineTo(143, 270);

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Fur);
        Part(painter, LeftFlap, Fur.Darker(0.08), shadow, rim, shadowWidth: 12);
        Part(painter, RightFlap, Fur.Shaded(0.3), shadow, rim, shadowWidth: 20);
        Part(painter, Top, Cloth, ShadowOf(Cloth), rim, shadowWidth: 60);
        Part(painter, Front, Fur, shadow, rim, shadowWidth: 70);
        painter.Stroke(Tufts, Fur.Lighter(0.4), width: 5);
        painter.Fill(Shape.Star(240, 108, 24), Palette.Gold);
    }

    /// <summary>A shape with a soft edge.</summary>
    private static SKPath Fluffy(SKPath shape, params ReadOnlySpan<(double X, double Y)> edge)
    {
        var tufts = new (double X, double Y, double Radius)[edge.Length];
        for (var i = 0; i < edge.Length; i++)
        {
            tufts[i] = (edge[i].X, edge[i].Y, 15);
        }

        return shape.With(Shape.Puffs(tufts));
    }
}

/// <summary>Three corners, a gold edge and a feather.</summary>
public sealed record Tricorn(SKColor Felt, SKColor Feather) : Hat
{
    private static readonly SKPath Body = new Pen(52, 150)
        .CurveTo(120, 100, 178, 58, 246, 52)
        .CurveTo(318, 58, 380, 98, 446, 142)
        .CurveTo(400, 178, 350, 172, 334, 194)
        .BendTo(246, 150, 150, 198)
        .CurveTo(120, 178, 84, 182, 52, 150)
        .Close();

    private static readonly SKPath Trim = new Pen(52, 150).BendTo(150, 74, 246, 100).BendTo(350, 70, 446, 142);

    private static readonly SKPath Plume = new Pen(300, 110)
        .CurveTo(330, 30, 410, 4, 466, 30)
        .CurveTo(440, 40, 452, 62, 424, 66)
        .CurveTo(430, 90, 390, 92, 370, 96)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        Part(painter, Plume, Feather, Feather.Shaded(0.4), rim, shadowWidth: 14, height: 10);
        Part(painter, Body, Felt, ShadowOf(Felt), rim, shadowWidth: 110);
        painter.Stroke(Trim, Palette.Gold, width: 8);
        painter.Dot(236, 112, 13, Palette.Gold);
    }
}

/// <summary>A brim as wide as an entrance, worn at a slant.</summary>
public sealed record SunHat(SKColor Straw, SKColor Band) : Hat
{
    private static readonly SKPath Top = new Pen(168, 150)
        .CurveTo(160, 70, 200, 48, 250, 44)
        .CurveTo(304, 44, 338, 70, 334, 140)
        .Close();

    private static readonly SKPath Brim = Shape.Oval(246, 154, 216, 48).Turned(-8, (246, 154));
    private static readonly SKPath BandArea = new Pen(140, 130)
        .BendTo(250, 80, 360, 112)
        .LineTo(360, 160)
        .LineTo(140, 170)
        .Close();

    private static readonly SKPath Bow = new Pen(318, 118)
        .LineTo(378, 82)
        .LineTo(372, 124)
        .LineTo(396, 152)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = ShadowOf(Straw);
        Part(painter, Brim, Straw, shadow, rim, shadowWidth: 60, height: 14);
        Part(painter, Top, Straw.Lighter(0.12), shadow, rim, shadowWidth: 60);
        painter.Fill(Top.Within(BandArea), Band);
        Part(painter, Bow, Band, ShadowOf(Band), rim, shadowWidth: 20);
    }
}

/// <summary>A small round hat with a net before the eyes.</summary>
public sealed record VeiledHat(SKColor Felt, SKColor Flower) : Hat
{
    private static readonly SKPath Drum = new Pen(196, 104)
        .LineTo(188, 34)
        .BendTo(262, 0, 338, 40)
        .LineTo(344, 118)
        .BendTo(266, 78, 196, 104)
        .Close();

    private static readonly SKPath Net = new Pen(186, 96)
        .BendTo(130, 150, 138, 262)
        .BendTo(230, 310, 336, 262)
        .BendTo(360, 160, 340, 108)
        .BendTo(262, 74, 186, 96)
        .Close();

    private static readonly SKPath Mesh = CreateMesh();

    internal override void Draw(Painter painter, SKColor rim)
    {
        painter.Fill(Net, DollColours.Ink.Opacity(0.26));
        painter.Stroke(Mesh, DollColours.Ink.Opacity(0.55), width: 2.4);
        painter.Stroke(Net, DollColours.Ink.Opacity(0.7), width: 4);
        Part(painter, Drum, Felt, ShadowOf(Felt), rim, shadowWidth: 50);
        for (var i = 0; i < 5; i++)
        {
            var petal = new Point(206, 74).Around(17, 17, i * Math.Tau / 5);
            painter.Dot(petal.X, petal.Y, 14, i < 3 ? Flower : Flower.Shaded(0.25));
        }

        painter.Dot(206, 74, 8, Palette.Gold);
    }

    private static SKPath CreateMesh()
    {
        var lines = new Pen(0, 0);
        for (var x = -100; x < 500; x += 32)
        {
            lines.MoveTo(x, 80).LineTo(x + 130, 300).MoveTo(x + 130, 80).LineTo(x, 300);
        }

        return ((SKPath)lines).Fattened(1).Within(Net);
    }
}
