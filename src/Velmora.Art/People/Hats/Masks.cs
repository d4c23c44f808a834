namespace Velmora.Art.People.Hats;

/// <summary>Something before the face, under the hat.</summary>
public abstract record Mask
{
    internal abstract void Draw(Painter painter, SKPath face, DollColours colours);
}

/// <summary>A black strip that has never fooled anybody.</summary>
public sealed record DominoMask(SKColor Silk) : Mask
{
    private static readonly SKPath Strip = new Pen(150, 206)
        .BendTo(190, 186, 230, 210)
        .BendTo(280, 184, 326, 202)
        .BendTo(328, 262, 280, 270)
        .BendTo(246, 268, 230, 252)
        .BendTo(210, 270, 182, 268)
        .BendTo(152, 256, 150, 206)
        .Close();

    private static readonly SKPath Holes = Shape.Oval(197, 238, 23, 13).With(Shape.Oval(264, 238, 26, 14));

    internal override void Draw(Painter painter, SKPath face, DollColours colours)
    {
        var shape = Strip.Without(Holes);
        painter.Fill(shape, Silk);
        painter.Rim(shape, colours.Rim, width: 4);
    }
}

/// <summary>White porcelain over one half of the face.</summary>
public sealed record HalfMask(SKColor Porcelain) : Mask
{
    private static readonly SKPath Half = new Pen(100, 60)
        .LineTo(246, 60)
        .BendTo(228, 170, 230, 226)
        .BendTo(206, 290, 176, 330)
        .LineTo(100, 330)
        .Close();

    private static readonly SKPath Hole = Shape.Oval(197, 238, 23, 12);

    internal override void Draw(Painter painter, SKPath face, DollColours colours)
    {
        var shape = face.Within(Half).Without(Hole);
        painter.TwoTone(shape, Porcelain, Porcelain.Shaded(0.35), width: 12);
        painter.Stroke(Hole, DollColours.Ink, width: 4);
        painter.Stroke(new Pen(174, 206).BendTo(196, 190, 220, 206), Palette.Gold, width: 5);
    }
}

/// <summary>A wrestler's mask, laced tight, with flames round the eyes.</summary>
public sealed record WrestlerMask(SKColor Cloth, SKColor Flames) : Mask
{
    private static readonly SKPath Holes = Shape.Oval(197, 239, 24, 15).With(Shape.Oval(264, 239, 27, 15));
    private static readonly SKPath MouthHole = Shape.Oval(228, 324, 42, 22);

    private static readonly SKPath FlameShapes = new Pen(176, 262)
        .CurveTo(150, 240, 150, 200, 176, 160)
        .BendTo(184, 190, 204, 182)
        .BendTo(220, 196, 230, 250)
        .BendTo(244, 196, 264, 180)
        .BendTo(286, 188, 300, 154)
        .CurveTo(316, 200, 316, 244, 290, 264)
        .BendTo(264, 274, 232, 266)
        .BendTo(200, 274, 176, 262)
        .Close();

    internal override void Draw(Painter painter, SKPath face, DollColours colours)
    {
        var head = face.Fattened(12);
        var cloth = head.Without(Holes).Without(MouthHole);
        var shadow = Cloth.Darker(0.25).Shaded(0.35);
        painter.TwoTone(cloth, Cloth, shadow, width: 52, height: 0);
        painter.Fill(FlameShapes.Without(Holes), Flames);
        painter.Stroke(MouthHole, Flames, width: 8);
        painter.Line([(236, 112), (234, 168)], Flames, width: 12);
        painter.Rim(head, colours.Rim, width: 5);
    }
}

/// <summary>Two round eyes of glass and a filter.</summary>
public sealed record GasMask(SKColor Rubber, SKColor Light) : Mask
{
    private static readonly SKPath Snout = new Pen(150, 262)
        .BendTo(226, 236, 318, 258)
        .BendTo(322, 330, 282, 372)
        .BendTo(228, 396, 182, 374)
        .BendTo(146, 330, 150, 262)
        .Close();

    private static readonly SKPath Filter = Shape.Oval(158, 354, 44, 38);

    internal override void Draw(Painter painter, SKPath face, DollColours colours)
    {
        var shadow = Rubber.Darker(0.3).Shaded(0.3);
        painter.TwoTone(face.Fattened(8), Rubber.Darker(0.15), shadow, width: 52, height: 0);
        painter.TwoTone(Snout, Rubber.Lighter(0.12), shadow, width: 60, height: 0);
        painter.Rim(face.Fattened(8), colours.Rim, width: 5);
        foreach (var (x, radius) in new[] { (192.0, 35.0), (270, 39) })
        {
            painter.Dot(x, 226, radius + 8, shadow);
            painter.Dot(x, 226, radius, Light);
            painter.Dot(x - 8, 216, radius * 0.4, Palette.White.Opacity(0.7));
            painter.Glow(x, 226, radius * 2, Light, strength: 0.5);
        }

        painter.TwoTone(Filter, Rubber.Lighter(0.35), shadow, width: 18);
        painter.Oval(152, 354, 26, 23, shadow);
        painter.Line([(134, 346), (170, 346)], Light, width: 5);
        painter.Line([(134, 360), (170, 360)], Light, width: 5);
    }
}
