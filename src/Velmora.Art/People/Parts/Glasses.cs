namespace Velmora.Art.People.Parts;

public enum GlassesShape
{
    Aviator,
    Round,
    Cat,
    Square,

    /// <summary>One lens, for the near eye.</summary>
    Monocle,

    /// <summary>One glowing band instead of two lenses.</summary>
    Visor,
}

/// <summary>Glasses. Without a colour for the lenses these are clear.</summary>
public sealed record Glasses(GlassesShape Style, SKColor Frame, SKColor? Lenses = null)
{
    private static readonly SKPath LeftAviator = new Pen(168, 226)
        .BendTo(196, 218, 221, 226)
        .BendTo(224, 256, 200, 266)
        .BendTo(172, 264, 168, 226)
        .Close();

    private static readonly SKPath RightAviator = new Pen(237, 226)
        .BendTo(266, 218, 300, 226)
        .BendTo(300, 262, 268, 268)
        .BendTo(238, 262, 237, 226)
        .Close();

    private static readonly SKPath LeftCat = new Pen(166, 224)
        .BendTo(196, 216, 222, 232)
        .BendTo(220, 262, 194, 262)
        .BendTo(172, 256, 166, 224)
        .Close();

    private static readonly SKPath RightCat = new Pen(238, 232)
        .BendTo(268, 216, 304, 220)
        .BendTo(298, 258, 268, 264)
        .BendTo(240, 260, 238, 232)
        .Close();

    private static readonly SKPath VisorBand = Shape.Polygon(
        [(156, 222), (316, 218), (312, 252), (236, 262), (160, 254)]);

    private static readonly SKPath LeftShine = Shape.Polygon([(176, 210), (194, 210), (178, 270), (160, 270)]);
    private static readonly SKPath RightShine = Shape.Polygon([(252, 210), (274, 210), (254, 274), (232, 274)]);

    internal void Draw(Painter painter)
    {
        if (Style == GlassesShape.Visor)
        {
            painter.Fill(VisorBand, Brush.Across(Frame.Lighter(0.4), Frame.Darker(0.25)));
            painter.Tube(VisorBand, Frame);
            painter.Line([(314, 230), (326, 232)], Frame.Darker(0.3), width: 5);
            return;
        }

        if (Style == GlassesShape.Monocle)
        {
            DrawLens(painter, Shape.Oval(266, 240, 30, 29), RightShine);
            painter.Stroke(new Pen(294, 252).CurveTo(330, 300, 300, 350, 322, 420), Frame.Darker(0.2), width: 4);
            return;
        }

        var (left, right) = Style switch
        {
            GlassesShape.Round => (Shape.Circle(196, 240, 25), Shape.Oval(266, 240, 28, 27)),
            GlassesShape.Cat => (LeftCat, RightCat),
            GlassesShape.Square => (
                Shape.Rectangle(168, 220, 53, 38, radius: 8), Shape.Rectangle(237, 220, 61, 40, radius: 8)),
            _ => (LeftAviator, RightAviator),
        };
        DrawLens(painter, left, LeftShine);
        DrawLens(painter, right, RightShine);
        painter.Line([(221, 232), (238, 232)], Frame, width: 5);
        painter.Line([(302, 230), (326, 232)], Frame.Darker(0.3), width: 5);
    }

    private void DrawLens(Painter painter, SKPath lens, SKPath shine)
    {
        Brush glass = Lenses is { } tint
            ? Brush.Down(tint.Darker(0.6), tint.Lighter(0.12))
            : Rgb(0xbfeaff).Opacity(0.22);
        painter.Fill(lens, glass);
        painter.Fill(lens.Within(shine), Palette.White.Opacity(0.38));
        painter.Stroke(lens, Frame, width: 5);
    }
}
