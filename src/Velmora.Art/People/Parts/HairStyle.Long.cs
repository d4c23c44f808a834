namespace Velmora.Art.People.Parts;

public sealed partial class HairStyle
{
    public static readonly HairStyle Bob = new()
    {
        Front = new Pen(144, 330)
            .CurveTo(130, 286, 148, 240, 146, 196)
            .CurveTo(140, 122, 184, 76, 248, 76)
            .CurveTo(318, 78, 350, 130, 344, 200)
            .CurveTo(346, 260, 350, 300, 334, 342)
            .BendTo(318, 320, 318, 262)
            .BendTo(324, 206, 312, 184)
            .BendTo(250, 196, 180, 190)
            .BendTo(166, 214, 166, 252)
            .BendTo(168, 300, 144, 330)
            .Close(),
        Back = new Pen(146, 200)
            .CurveTo(136, 120, 180, 74, 246, 74)
            .CurveTo(318, 74, 350, 124, 344, 200)
            .CurveTo(346, 262, 352, 300, 334, 346)
            .BendTo(300, 366, 268, 350)
            .LineTo(180, 352)
            .BendTo(146, 350, 138, 330)
            .BendTo(150, 280, 146, 200)
            .Close(),
        Shine = new Pen(172, 178)
            .BendTo(180, 120, 226, 100)
            .MoveTo(212, 186)
            .BendTo(212, 140, 244, 108),
    };

    public static readonly HairStyle Waves = new()
    {
        Front = new Pen(142, 330)
            .CurveTo(122, 290, 150, 246, 146, 200)
            .CurveTo(138, 122, 180, 72, 248, 70)
            .CurveTo(322, 70, 360, 128, 350, 206)
            .CurveTo(348, 246, 362, 270, 350, 306)
            .BendTo(328, 280, 318, 246)
            .BendTo(320, 190, 288, 146)
            .BendTo(252, 184, 186, 190)
            .BendTo(164, 214, 164, 248)
            .BendTo(166, 296, 142, 330)
            .Close(),
        Back = new Pen(144, 200)
            .CurveTo(128, 116, 176, 66, 248, 66)
            .CurveTo(322, 66, 362, 124, 352, 204)
            .CurveTo(346, 250, 378, 284, 372, 336)
            .CurveTo(368, 376, 392, 400, 380, 446)
            .BendTo(350, 474, 310, 462)
            .LineTo(150, 462)
            .BendTo(96, 470, 92, 434)
            .CurveTo(88, 398, 122, 382, 118, 340)
            .CurveTo(114, 296, 146, 262, 144, 200)
            .Close(),
        Shine = new Pen(170, 180)
            .BendTo(184, 120, 230, 96)
            .MoveTo(156, 270)
            .BendTo(164, 236, 162, 206),
    };

    public static readonly HairStyle Straight = new()
    {
        Front = new Pen(136, 420)
            .CurveTo(126, 330, 150, 250, 146, 200)
            .CurveTo(140, 124, 184, 74, 248, 74)
            .CurveTo(320, 76, 356, 130, 348, 206)
            .LineTo(356, 420)
            .BendTo(326, 330, 318, 240)
            .BendTo(312, 184, 250, 138)
            .BendTo(186, 176, 168, 230)
            .BendTo(166, 340, 136, 420)
            .Close(),
        Back = new Pen(146, 200)
            .CurveTo(134, 118, 180, 72, 246, 72)
            .CurveTo(318, 72, 356, 124, 350, 204)
            .LineTo(366, 470)
            .BendTo(330, 486, 300, 470)
            .LineTo(160, 470)
            .BendTo(124, 480, 112, 462)
            .Close(),
        Shine = new Pen(160, 300)
            .BendTo(158, 200, 214, 120)
            .MoveTo(176, 180)
            .BendTo(196, 130, 232, 104),
    };

    public static readonly HairStyle Bun = new()
    {
        Front = Caps.Bound,
        Knot = new Pen(196, 74)
            .CurveTo(194, 34, 226, 16, 256, 22)
            .CurveTo(292, 26, 306, 58, 290, 88)
            .BendTo(240, 104, 196, 74)
            .Close(),
        Shine = Caps.BoundShine,
    };

    public static readonly HairStyle Afro = new()
    {
        Front = new Pen(150, 210)
            .CurveTo(138, 170, 148, 140, 172, 126)
            .CurveTo(196, 106, 288, 104, 312, 128)
            .CurveTo(336, 146, 342, 178, 328, 226)
            .LineTo(318, 222)
            .BendTo(320, 190, 300, 168)
            .BendTo(240, 146, 180, 170)
            .BendTo(164, 186, 164, 210)
            .Close(),
        Back = new Pen(240, 34)
            .CurveTo(300, 20, 352, 50, 366, 96)
            .CurveTo(404, 124, 410, 184, 384, 222)
            .CurveTo(388, 270, 350, 302, 316, 296)
            .LineTo(160, 296)
            .CurveTo(120, 300, 86, 266, 96, 222)
            .CurveTo(70, 184, 80, 124, 116, 98)
            .CurveTo(130, 50, 184, 22, 240, 34)
            .Close(),
        Shine = new Pen(126, 130)
            .BendTo(148, 80, 196, 66)
            .MoveTo(112, 190)
            .BendTo(110, 160, 122, 146),
        IsCloud = true,
    };

    public static readonly HairStyle PonyTail = new()
    {
        Front = Caps.Bound,
        Back = new Pen(300, 96)
            .CurveTo(350, 84, 398, 116, 402, 176)
            .CurveTo(406, 236, 386, 300, 404, 356)
            .CurveTo(380, 360, 352, 330, 350, 280)
            .CurveTo(348, 230, 352, 190, 318, 160)
            .Close(),
        Shine = Caps.BoundShine,
    };

    public static readonly HairStyle Braid = new()
    {
        Front = Caps.Swept,
        Back = new Pen(306, 250)
            .CurveTo(340, 262, 350, 290, 340, 312)
            .CurveTo(358, 330, 356, 356, 340, 370)
            .CurveTo(354, 390, 350, 414, 332, 424)
            .BendTo(338, 446, 322, 466)
            .BendTo(306, 450, 310, 424)
            .CurveTo(296, 410, 298, 386, 312, 372)
            .CurveTo(296, 354, 300, 330, 314, 314)
            .CurveTo(300, 296, 296, 270, 306, 250)
            .Close(),
        BackStrands = new Pen(306, 312)
            .BendTo(324, 322, 342, 310)
            .MoveTo(306, 370)
            .BendTo(324, 380, 342, 368)
            .MoveTo(306, 424)
            .BendTo(324, 434, 342, 422),
        Shine = Caps.SweptShine,
    };
}
