namespace Velmora.Art.People.Parts;

public enum BeardStyle
{
    Stubble,
    Full,
    Long,
    Goatee,
    Moustache,

    /// <summary>A moustache with curled ends.</summary>
    Curled,

    /// <summary>A moustache that hides the mouth.</summary>
    Walrus,
}

/// <summary>A beard, in the colour of the hair unless it has its own.</summary>
public sealed record Beard(BeardStyle Style, SKColor? Colour = null)
{
    private static readonly SKPath Jaw = new Pen(150, 262)
        .LineTo(172, 282)
        .BendTo(184, 300, 196, 306)
        .BendTo(228, 296, 262, 304)
        .BendTo(284, 298, 304, 262)
        .LineTo(340, 250)
        .LineTo(340, 400)
        .LineTo(150, 400)
        .Close();

    private static readonly SKPath LongTip = new Pen(176, 330)
        .BendTo(182, 400, 206, 436)
        .BendTo(226, 456, 246, 438)
        .BendTo(284, 404, 298, 330)
        .Close();

    private static readonly SKPath LongStrands = new Pen(206, 372)
        .BendTo(212, 410, 222, 430)
        .MoveTo(234, 374)
        .BendTo(236, 410, 232, 432);

    private static readonly SKPath ChinTuft = new Pen(204, 342)
        .BendTo(206, 336, 228, 342)
        .BendTo(250, 336, 256, 342)
        .BendTo(254, 372, 230, 378)
        .BendTo(208, 372, 204, 342)
        .Close();

    private static readonly SKPath Moustache = new Pen(226, 300)
        .BendTo(204, 296, 192, 318)
        .BendTo(186, 328, 192, 330)
        .BendTo(210, 320, 228, 314)
        .BendTo(248, 320, 268, 328)
        .BendTo(272, 324, 266, 314)
        .BendTo(250, 294, 230, 300)
        .Close();

    private static readonly SKPath CurledEnds = new Pen(226, 302)
        .BendTo(204, 298, 192, 318)
        .BendTo(180, 330, 172, 320)
        .BendTo(166, 312, 174, 308)
        .BendTo(162, 304, 162, 318)
        .BendTo(166, 338, 190, 332)
        .BendTo(212, 326, 228, 314)
        .BendTo(246, 326, 272, 332)
        .BendTo(296, 334, 298, 316)
        .BendTo(296, 306, 288, 310)
        .BendTo(292, 318, 284, 322)
        .BendTo(274, 326, 264, 314)
        .BendTo(250, 296, 230, 302)
        .Close();

    private static readonly SKPath Walrus = new Pen(228, 294)
        .CurveTo(196, 288, 168, 318, 166, 356)
        .BendTo(190, 366, 204, 350)
        .BendTo(228, 336, 254, 350)
        .BendTo(272, 364, 296, 350)
        .CurveTo(292, 314, 262, 288, 228, 294)
        .Close();

    private static readonly SKPath MouthGap = Shape.Oval(229, 325, 31, 11);

    internal void Draw(Painter painter, SKPath face, SKColor hair)
    {
        var colour = Colour ?? hair;
        var shadow = colour.Darker(0.25).Shaded(0.4);
        switch (Style)
        {
            case BeardStyle.Stubble:
                painter.Fill(face.Within(Jaw).Without(MouthGap), colour.Shaded(0.45).Opacity(0.34));
                break;
            case BeardStyle.Full:
                painter.TwoTone(OnJaw(face).Without(MouthGap), colour, shadow, width: 44, height: 0);
                break;
            case BeardStyle.Long:
                painter.TwoTone(OnJaw(face).With(LongTip).Without(MouthGap), colour, shadow, width: 44, height: 0);
                painter.Stroke(LongStrands, shadow, width: 4);
                break;
            case BeardStyle.Goatee:
                painter.TwoTone(ChinTuft, colour, shadow, width: 18, height: 0);
                painter.TwoTone(Moustache, colour, shadow, width: 26, height: 0);
                break;
            case BeardStyle.Moustache:
                painter.TwoTone(Moustache, colour, shadow, width: 26, height: 0);
                break;
            case BeardStyle.Walrus:
                painter.TwoTone(Walrus, colour, shadow, width: 34, height: 0);
                break;
            case BeardStyle.Curled:
                painter.TwoTone(CurledEnds, colour, shadow, width: 26, height: 0);
                break;
        }
    }

    /// <summary>A beard stands a little off the face.</summary>
    private static SKPath OnJaw(SKPath face) => face.Fattened(9).Within(Jaw);
}
