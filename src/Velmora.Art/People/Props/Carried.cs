namespace Velmora.Art.People.Props;

/// <summary>Two swords across the back.</summary>
public sealed record Swords(SKColor Grip) : Prop
{
    internal override void DrawBehind(Painter painter, DollColours colours)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var (x, light) = (242 + side * 214, side < 0 ? Grip : Grip.Shaded(0.3));
            painter.Line([(242, 520), (x, 110)], DollColours.Ink, width: 24);
            painter.Line([(242 + side * 158, 216), (x, 110)], light, width: 20);
            painter.Line([(242 + side * 130, 208), (242 + side * 186, 232)], Palette.Gold, width: 13);
            painter.Dot(x, 108, 14, Palette.Gold);
        }
    }
}

/// <summary>A bat on the shoulder, for a sport that nobody plays here.</summary>
public sealed record Bat(SKColor Wood) : Prop
{
    private static readonly SKPath Club = new Pen(330, 560)
        .LineTo(398, 240)
        .CurveTo(404, 150, 410, 60, 440, 44)
        .CurveTo(480, 40, 490, 80, 474, 130)
        .BendTo(450, 200, 424, 250)
        .LineTo(360, 560)
        .Close();

    internal override void DrawBehind(Painter painter, DollColours colours)
    {
        Part(painter, Club, Wood, colours, shadowWidth: 14);
        painter.Line([(398, 150), (470, 168)], Palette.Red, width: 12);
    }
}

/// <summary>A paper parasol, open behind the head.</summary>
public sealed record Parasol(SKColor Paper, SKColor Edge) : Prop
{
    private static readonly Point Middle = (300, 210);

    internal override void DrawBehind(Painter painter, DollColours colours)
    {
        const int Ribs = 14;
        painter.Dot(Middle.X, Middle.Y, 226, Edge);
        painter.Dot(Middle.X, Middle.Y, 206, Paper);
        for (var i = 0; i < Ribs; i++)
        {
            var (from, to) = (i * Math.Tau / Ribs, (i + 0.5) * Math.Tau / Ribs);
            painter.Polygon([Middle, Middle.Around(206, 206, from), Middle.Around(206, 206, to)], Paper.Shaded(0.25));
        }

        painter.Ring(Middle.X, Middle.Y, 120, Edge.Opacity(0.6), width: 10);
    }
}

/// <summary>A ring of neon behind the head, as on a stage.</summary>
public sealed record NeonRing(SKColor Light) : Prop
{
    private static readonly SKPath Ring = Shape.Circle(240, 216, 196);

    internal override void DrawBehind(Painter painter, DollColours colours)
    {
        painter.Glow(240, 216, 270, Light, strength: 0.5);
        painter.Fill(Ring, Light.Darker(0.45).Opacity(0.6));
        painter.Tube(Ring, Light, width: 12);
    }
}

/// <summary>A raised hand, and what it holds up beside the face.</summary>
public abstract record Held : Prop
{
    private static readonly SKPath Arm = new Pen(-30, 645)
        .CurveTo(-20, 560, 20, 500, 40, 462)
        .LineTo(118, 480)
        .CurveTo(130, 540, 120, 600, 128, 645)
        .Close();

    /// <summary>Four fingers round what it holds, the thumb along it.</summary>
    private static readonly SKPath Fist = Shape.Rectangle(42, 396, 74, 26, radius: 13)
        .With(Shape.Rectangle(36, 416, 84, 27, radius: 13))
        .With(Shape.Rectangle(38, 437, 80, 26, radius: 13))
        .With(Shape.Rectangle(46, 456, 68, 28, radius: 13));
    private static readonly SKPath Gaps = new Pen(48, 419)
        .LineTo(104, 420)
        .MoveTo(46, 440)
        .LineTo(106, 441)
        .MoveTo(50, 460)
        .LineTo(104, 461);
    private static readonly SKPath Thumb = new Pen(122, 462)
        .CurveTo(134, 436, 128, 404, 110, 376)
        .CurveTo(98, 362, 82, 372, 88, 388)
        .CurveTo(98, 410, 98, 436, 92, 460)
        .Close();

    internal sealed override void DrawInFront(Painter painter, DollColours colours)
    {
        DrawThing(painter, colours);
        Part(painter, Arm, Sleeve, colours, shadowWidth: 40);
        painter.Line([(42, 474), (116, 488)], Palette.White.Opacity(0.8), width: 12);
        DrawFist(painter, colours);
    }

    /// <summary>The hand alone, round the origin, for people who bring their own arm.</summary>
    internal void DrawInHand(Painter painter, DollColours colours) =>
        painter.Transformed(SKMatrix.CreateTranslation(-80, -440), () =>
        {
            DrawThing(painter, colours);
            DrawFist(painter, colours);
        });

    private static void DrawFist(Painter painter, DollColours colours)
    {
        painter.TwoTone(Fist, colours.Skin, colours.SkinShadow, width: 24);
        painter.Stroke(Gaps, colours.SkinShadow, width: 4);
        painter.Fill(Thumb.Moved(-6, 3).Within(Fist), colours.SkinShadow);
        painter.TwoTone(Thumb, colours.Skin, colours.SkinShadow, width: 12);
    }

    private protected abstract SKColor Sleeve { get; }

    private protected abstract void DrawThing(Painter painter, DollColours colours);
}

/// <summary>Five cards, all of them aces.</summary>
public sealed record Cards(SKColor Cloth) : Held
{
    private protected override SKColor Sleeve => Cloth;

    private protected override void DrawThing(Painter painter, DollColours colours)
    {
        for (var i = 0; i < 4; i++)
        {
            painter.At(80, 440, scale: 1, degrees: -40 + i * 24, () =>
            {
                painter.Rectangle(-34, -156, 68, 104, DollColours.Ink, radius: 10);
                painter.Rectangle(-31, -153, 62, 98, Rgb(0xfff4ff), radius: 8);
                painter.Fill(
                    (i % 2 == 0 ? Emblem.Heart : Emblem.Spade).Placed(-17, -122, scale: 0.34), i % 2 == 0 ? Palette.Red : DollColours.Ink);
            });
        }
    }
}

/// <summary>A folding fan of silk.</summary>
public sealed record Fan(SKColor Cloth, SKColor Silk) : Held
{
    private protected override SKColor Sleeve => Cloth;

    private protected override void DrawThing(Painter painter, DollColours colours)
    {
        const int Folds = 9;
        Point hinge = (80, 442);
        for (var i = 0; i < Folds; i++)
        {
            var (from, to) = (Math.PI * (1.08 + i * 0.094), Math.PI * (1.08 + (i + 1) * 0.094));
            painter.Polygon(
                [hinge, hinge.Around(178, 178, from), hinge.Around(178, 178, to)],
                i % 2 == 0 ? Silk : Silk.Shaded(0.35));
            painter.Line([hinge.Around(178, 178, from), hinge.Around(178, 178, to)], Palette.Gold, width: 9);
        }
    }
}

/// <summary>A glass ball that knows what you did.</summary>
public sealed record CrystalBall(SKColor Cloth, SKColor Light) : Held
{
    private protected override SKColor Sleeve => Cloth;

    private protected override void DrawThing(Painter painter, DollColours colours)
    {
        painter.Glow(80, 340, 150, Light, strength: 0.8);
        painter.Dot(80, 340, 78, Brush.Ball(Light.Lighter(0.7), Light, Light.Darker(0.55)));
        painter.Oval(52, 306, 20, 12, Palette.White.Opacity(0.85));
    }
}

public sealed record Microphone(SKColor Cloth) : Held
{
    private protected override SKColor Sleeve => Cloth;

    private protected override void DrawThing(Painter painter, DollColours colours)
    {
        painter.Line([(80, 450), (110, 350)], DollColours.Ink, width: 28);
        painter.TwoTone(Shape.Circle(118, 324, 42), Rgb(0xe4e8ff), Rgb(0x8a80c0), width: 22);
        painter.Line([(82, 330), (154, 330)], Rgb(0x6a60a8), width: 6);
    }
}

/// <summary>A fan of banknotes.</summary>
public sealed record Banknotes(SKColor Cloth) : Held
{
    private protected override SKColor Sleeve => Cloth;

    private protected override void DrawThing(Painter painter, DollColours colours)
    {
        for (var i = 0; i < 5; i++)
        {
            painter.At(80, 446, scale: 1, degrees: -52 + i * 22, () =>
            {
                painter.Rectangle(-30, -168, 60, 124, Rgb(0x1f6a4a), radius: 5);
                painter.Rectangle(-25, -163, 50, 114, i % 2 == 0 ? Rgb(0x6fe0a0) : Rgb(0x4fc088), radius: 4);
                painter.Dot(0, -106, 14, Rgb(0x1f6a4a));
            });
        }
    }
}

/// <summary>A flask whose contents shouldn't glow.</summary>
public sealed record Potion(SKColor Cloth, SKColor Light) : Held
{
    private static readonly SKPath Flask = new Pen(62, 230)
        .LineTo(98, 230)
        .LineTo(98, 288)
        .LineTo(154, 396)
        .BendTo(160, 420, 130, 420)
        .LineTo(30, 420)
        .BendTo(0, 420, 6, 396)
        .LineTo(62, 288)
        .Close();
    private static readonly SKPath Fluid = Flask.Within(Shape.Rectangle(-20, 330, 200, 120));

    private protected override SKColor Sleeve => Cloth;

    private protected override void DrawThing(Painter painter, DollColours colours)
    {
        painter.Glow(80, 370, 150, Light, strength: 0.8);
        painter.Fill(Flask, Palette.White.Opacity(0.35));
        painter.Fill(Fluid, Light);
        painter.Stroke(Flask, Rgb(0xf0fbff), width: 6);
        painter.Dot(60, 366, 9, Palette.White.Opacity(0.8));
        painter.Dot(104, 390, 6, Palette.White.Opacity(0.8));
        painter.Dot(80, 206, 11, Light.Opacity(0.7));
        painter.Dot(100, 178, 7, Light.Opacity(0.7));
    }
}

/// <summary>A pistol that is too dear to be fired.</summary>
public sealed record GoldenGun(SKColor Cloth) : Held
{
    private static readonly SKPath Gun = new Pen(34, 200)
        .LineTo(84, 196)
        .LineTo(90, 330)
        .LineTo(112, 350)
        .LineTo(112, 410)
        .LineTo(46, 420)
        .Close();

    private protected override SKColor Sleeve => Cloth;

    private protected override void DrawThing(Painter painter, DollColours colours)
    {
        painter.Glow(66, 300, 120, Palette.Amber, strength: 0.5);
        painter.Ring(116, 378, 20, Palette.DarkGold, width: 9);
        Part(painter, Gun, Palette.Gold, colours, shadowWidth: 18);
        painter.Line([(52, 222), (62, 326)], Palette.PaleGold, width: 8);
        painter.Fill(Shape.Star(64, 240, 10, waist: 0.22, points: 4), Palette.White);
    }
}

/// <summary>A list that you would rather not be on.</summary>
public sealed record Clipboard(SKColor Cloth) : Held
{
    private protected override SKColor Sleeve => Cloth;

    private protected override void DrawThing(Painter painter, DollColours colours) =>
        painter.At(84, 420, scale: 1, degrees: -10, () =>
        {
            Part(painter, Shape.Rectangle(-66, -190, 132, 190, radius: 10), Rgb(0xa8683f), colours);
            painter.Rectangle(-54, -172, 108, 160, Rgb(0xfff6ff), radius: 4);
            painter.Rectangle(-26, -200, 52, 26, Palette.Lavender, radius: 8);
            for (var line = 0; line < 4; line++)
            {
                painter.Line(
                    [(-40, -146 + line * 26), (line == 2 ? 4 : 36, -146 + line * 26)], Palette.Violet, width: 6);
            }
        });
}

/// <summary>Books, held up as proof.</summary>
public sealed record Textbooks(SKColor Cloth) : Held
{
    private protected override SKColor Sleeve => Cloth;

    private protected override void DrawThing(Painter painter, DollColours colours)
    {
        Part(painter, Shape.Rectangle(8, 290, 150, 34, radius: 6), Palette.Gold, colours);
        Part(painter, Shape.Rectangle(18, 324, 146, 40, radius: 6), Palette.Pink, colours);
        Part(painter, Shape.Rectangle(4, 364, 156, 44, radius: 6), Rgb(0x3fa0c8), colours);
        painter.Line([(30, 344), (30, 362)], Palette.White, width: 6);
        painter.Line([(20, 386), (60, 386)], Palette.White, width: 6);
    }
}
