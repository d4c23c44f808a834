namespace Velmora.Art.People.Hats;

public sealed record Headphones(SKColor Shell, SKColor Light) : Hat
{
    private static readonly SKPath Band = new Pen(146, 236).CurveTo(112, 20, 372, 14, 342, 236);

    internal override void Draw(Painter painter, SKColor rim)
    {
        painter.Stroke(Band, Shell.Darker(0.3), width: 24);
        painter.Stroke(Band, Shell, width: 14);
        Part(painter, Shape.Oval(144, 246, 20, 42), Shell, ShadowOf(Shell), rim, shadowWidth: 12);
        Part(painter, Shape.Oval(340, 246, 32, 50), Shell, ShadowOf(Shell), rim, shadowWidth: 22);
        painter.Ring(338, 246, 18, Light, width: 6);
        painter.Glow(338, 246, 60, Light, strength: 0.5);
    }
}

/// <summary>A diver's brass helmet. What looks out of its window is anybody's guess.</summary>
public sealed record DivingHelmet(SKColor Brass, SKColor Light) : Hat
{
    private static readonly SKPath Ball = Shape.Circle(240, 222, 164);
    private static readonly SKPath Collar = new Pen(116, 350)
        .BendTo(240, 410, 366, 346)
        .LineTo(384, 400)
        .BendTo(240, 470, 98, 404)
        .Close();
    private static readonly SKPath Side = Shape.Oval(378, 222, 26, 54);
    private static readonly Point Window = (212, 228);

    internal override void Draw(Painter painter, SKColor rim)
    {
        var shadow = Brass.Darker(0.2).Shaded(0.4);
        Part(painter, Shape.Rectangle(206, 28, 62, 44, radius: 10), Brass, shadow, rim, shadowWidth: 20);
        Part(painter, Ball, Brass, shadow, rim, shadowWidth: 90, height: 10);
        Part(painter, Collar, Brass.Lighter(0.12), shadow, rim, shadowWidth: 90);
        Part(painter, Side, Brass.Lighter(0.1), shadow, rim, shadowWidth: 20);
        painter.Dot(Window.X, Window.Y, 104, shadow);
        painter.Dot(Window.X, Window.Y, 96, Brass.Lighter(0.3));
        painter.Dot(Window.X, Window.Y, 80, DollColours.Ink);
        painter.Dot(Window.X, Window.Y, 76, Brush.Ball(Light.Lighter(0.2), Light.Darker(0.5), DollColours.Ink));
        for (var i = 0; i < 8; i++)
        {
            var bolt = Window.Around(88, 88, i * Math.Tau / 8 + 0.4);
            painter.Dot(bolt.X, bolt.Y, 6, shadow);
        }

        painter.Oval(184, 226, 14, 9, Palette.White);
        painter.Oval(238, 226, 14, 9, Palette.White);
        painter.Glow(Window.X, Window.Y, 130, Light, strength: 0.45);
    }
}

/// <summary>A driver's helmet with its visor up.</summary>
public sealed record RacingHelmet(SKColor Shell, SKColor Stripe) : Hat
{
    private static readonly SKPath Opening = new Pen(138, 200)
        .BendTo(220, 176, 312, 196)
        .BendTo(322, 240, 306, 282)
        .BendTo(220, 300, 146, 288)
        .BendTo(132, 240, 138, 200)
        .Close();

    private static readonly SKPath Ball = new Pen(116, 300)
        .CurveTo(96, 110, 160, 36, 248, 36)
        .CurveTo(350, 36, 396, 130, 376, 260)
        .BendTo(368, 350, 300, 388)
        .BendTo(180, 402, 132, 366)
        .BendTo(118, 340, 116, 300)
        .Close();

    private static readonly SKPath Shown = Ball.Without(Opening);
    private static readonly SKPath StripeArea = Shape.Polygon([(196, 0), (262, 0), (250, 190), (186, 190)]);

    private static readonly SKPath Visor = new Pen(112, 168)
        .BendTo(214, 126, 340, 160)
        .LineTo(344, 196)
        .BendTo(220, 160, 108, 206)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        Part(painter, Shown, Shell, ShadowOf(Shell), rim, shadowWidth: 90);
        painter.Fill(Shown.Within(StripeArea), Stripe);
        painter.Fill(Visor, Brush.Across(Palette.Cyan, Palette.Purple));
        painter.Line([(150, 318), (224, 330), (300, 314)], DollColours.Ink.Opacity(0.6), width: 8);
        painter.Stroke(Opening, DollColours.Ink, width: 6);
    }
}

/// <summary>A doctor's mirror on a band.</summary>
public sealed record HeadMirror(SKColor Band) : Hat
{
    private static readonly SKPath BandShape = new Pen(152, 158)
        .BendTo(240, 122, 334, 156)
        .LineTo(334, 180)
        .BendTo(240, 146, 154, 182)
        .Close();

    internal override void Draw(Painter painter, SKColor rim)
    {
        Part(painter, BandShape, Band, ShadowOf(Band), rim, shadowWidth: 60);
        painter.TwoTone(Shape.Circle(202, 114, 46), Rgb(0xe4f2ff), Rgb(0x8aa2d8), width: 26, height: 8);
        painter.Ring(202, 114, 46, Rgb(0x6a78b8), width: 6);
        painter.Dot(202, 114, 9, DollColours.Ink);
    }
}

/// <summary>Pink rollers all over the head.</summary>
public sealed record HairRollers(SKColor Foam) : Hat
{
    private static readonly (double X, double Y, double Turn)[] Rollers =
        [(142, 190, -70), (160, 128, -40), (208, 80, -14), (270, 76, 10), (326, 116, 44), (348, 182, 76),
        (206, 140, -14), (274, 136, 10)];

    internal override void Draw(Painter painter, SKColor rim)
    {
        foreach (var (x, y, turn) in Rollers)
        {
            painter.At(x, y, scale: 1, turn, () =>
            {
                Part(
                    painter, Shape.Rectangle(-34, -25, 68, 50, radius: 18), Foam, ShadowOf(Foam), rim,
                    shadowWidth: 20, height: 10);
                painter.Line([(-14, -18), (-14, 18)], ShadowOf(Foam).Opacity(0.5), width: 4);
                painter.Line([(12, -18), (12, 18)], ShadowOf(Foam).Opacity(0.5), width: 4);
            });
        }
    }
}

/// <summary>A hood, and in it nothing but a drawn grin of light.</summary>
public sealed record NeonHood(SKColor Cloth, SKColor Light) : Hat
{
    private static readonly SKPath Hood = new Pen(92, 470)
        .CurveTo(60, 300, 84, 30, 250, 22)
        .CurveTo(410, 30, 430, 290, 396, 470)
        .BendTo(240, 520, 92, 470)
        .Close();

    private static readonly SKPath Opening = new Pen(224, 96)
        .CurveTo(320, 110, 340, 200, 322, 300)
        .CurveTo(304, 380, 250, 396, 220, 396)
        .CurveTo(160, 390, 130, 330, 128, 260)
        .CurveTo(124, 170, 160, 110, 224, 96)
        .Close();

    private static readonly SKPath Face = new Pen(164, 214)
        .LineTo(200, 248)
        .MoveTo(200, 214)
        .LineTo(164, 248)
        .MoveTo(246, 214)
        .LineTo(284, 248)
        .MoveTo(284, 214)
        .LineTo(246, 248)
        .MoveTo(162, 304)
        .LineTo(186, 326)
        .LineTo(208, 304)
        .LineTo(230, 326)
        .LineTo(252, 304)
        .LineTo(276, 324);

    internal override void Draw(Painter painter, SKColor rim)
    {
        Part(painter, Hood, Cloth, ShadowOf(Cloth), rim, shadowWidth: 110);
        painter.Fill(Opening, DollColours.Ink.Darker(0.4));
        painter.Stroke(Opening, ShadowOf(Cloth), width: 10);
        painter.Tube(Face, Light, width: 9);
    }
}
