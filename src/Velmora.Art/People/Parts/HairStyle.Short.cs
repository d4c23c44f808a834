namespace Velmora.Art.People.Parts;

public sealed partial class HairStyle
{
    public static readonly HairStyle Slick = new()
    {
        Front = new Pen(154, 214)
            .CurveTo(140, 150, 158, 92, 214, 78)
            .CurveTo(280, 62, 338, 92, 336, 160)
            .BendTo(336, 200, 326, 232)
            .LineTo(314, 232)
            .BendTo(316, 196, 304, 172)
            .CurveTo(276, 146, 214, 140, 184, 164)
            .BendTo(166, 184, 166, 214)
            .Close(),
        Shine = new Pen(176, 140)
            .BendTo(204, 100, 262, 98)
            .MoveTo(190, 150)
            .BendTo(222, 118, 276, 118),
    };

    public static readonly HairStyle Crew = new()
    {
        Front = Caps.Crew,
        Shine = Caps.CropShine,
        ShadowWidth = 60,
    };

    public static readonly HairStyle Shaved = new()
    {
        Front = Caps.Shaved,
        Shine = Caps.CropShine,
        ShadowWidth = 60,
    };

    public static readonly HairStyle SideParting = new()
    {
        Front = new Pen(152, 214)
            .CurveTo(138, 168, 146, 126, 172, 104)
            .CurveTo(160, 98, 176, 78, 204, 80)
            .CurveTo(260, 58, 334, 84, 338, 152)
            .BendTo(340, 196, 328, 238)
            .LineTo(314, 234)
            .BendTo(318, 200, 306, 178)
            .BendTo(270, 176, 232, 154)
            .BendTo(204, 178, 176, 176)
            .BendTo(164, 190, 164, 214)
            .Close(),
        Shine = new Pen(186, 150)
            .BendTo(188, 112, 226, 100)
            .MoveTo(232, 150)
            .BendTo(250, 112, 286, 112),
    };

    public static readonly HairStyle Quiff = new()
    {
        Front = new Pen(156, 208)
            .CurveTo(148, 172, 150, 150, 160, 132)
            .CurveTo(136, 116, 150, 70, 196, 72)
            .CurveTo(230, 46, 318, 56, 330, 112)
            .BendTo(344, 150, 328, 236)
            .LineTo(315, 232)
            .BendTo(318, 196, 304, 170)
            .CurveTo(274, 164, 240, 160, 214, 138)
            .BendTo(188, 166, 174, 168)
            .BendTo(164, 186, 164, 208)
            .Close(),
        Shine = new Pen(174, 124)
            .BendTo(200, 92, 244, 88)
            .MoveTo(196, 132)
            .BendTo(224, 108, 260, 106),
    };

    public static readonly HairStyle Curls = new()
    {
        Front = Caps.Curls,
        Shine = Caps.CurlsShine,
    };

    public static readonly HairStyle FlatTop = new()
    {
        Front = new Pen(153, 208)
            .LineTo(150, 112)
            .BendTo(152, 84, 180, 82)
            .LineTo(306, 74)
            .BendTo(334, 78, 335, 106)
            .LineTo(328, 232)
            .LineTo(316, 230)
            .BendTo(318, 190, 306, 166)
            .BendTo(240, 150, 176, 166)
            .BendTo(164, 184, 162, 208)
            .Close(),
        AccentArea = new Pen(100, 0)
            .LineTo(380, 0)
            .LineTo(380, 106)
            .BendTo(240, 124, 100, 112)
            .Close(),
    };

    public static readonly HairStyle Pixie = new()
    {
        Front = new Pen(146, 236)
            .CurveTo(132, 180, 146, 104, 204, 86)
            .CurveTo(282, 64, 346, 104, 340, 178)
            .BendTo(340, 220, 326, 256)
            .LineTo(314, 250)
            .BendTo(320, 214, 306, 190)
            .BendTo(256, 196, 214, 160)
            .BendTo(204, 190, 172, 198)
            .BendTo(166, 222, 160, 252)
            .Close(),
        Shine = new Pen(170, 180)
            .BendTo(176, 120, 216, 100)
            .MoveTo(206, 150)
            .BendTo(220, 112, 250, 98),
    };
}
