namespace Velmora.Art.People.Parts;

/// <summary>Hair that is recognised from the other side of the street.</summary>
public sealed partial class HairStyle
{
    private static readonly SKPath Crest = Shape.Polygon(
        [
            (194, 150), (166, 80), (202, 106), (198, 38), (234, 88), (252, 16), (268, 84), (314, 34), (300, 98), (348, 82),
            (308, 132), (296, 152), (244, 158),
        ]);

    public static readonly HairStyle Mohawk = new()
    {
        Front = Caps.Shaved.With(Crest),
        AccentArea = Crest,
        ShadowWidth = 60,
    };

    public static readonly HairStyle Pompadour = new()
    {
        Front = new Pen(154, 214)
            .CurveTo(146, 186, 150, 170, 164, 156)
            .CurveTo(86, 150, 78, 44, 170, 30)
            .CurveTo(250, 2, 356, 32, 344, 120)
            .BendTo(350, 170, 328, 240)
            .LineTo(315, 234)
            .BendTo(318, 196, 304, 174)
            .CurveTo(270, 176, 220, 176, 186, 158)
            .BendTo(166, 184, 164, 212)
            .Close(),
        Shine = new Pen(122, 110)
            .BendTo(130, 62, 196, 54)
            .MoveTo(150, 124)
            .BendTo(170, 88, 240, 78),
        ShadowWidth = 56,
    };

    public static readonly HairStyle Beehive = new()
    {
        Front = Caps.Bound,
        Knot = new Pen(150, 156)
            .CurveTo(118, 60, 170, -6, 246, -8)
            .CurveTo(326, -6, 372, 60, 336, 160)
            .Close(),
        Shine = new Pen(150, 96)
            .BendTo(232, 60, 330, 92)
            .MoveTo(156, 60)
            .BendTo(236, 26, 318, 54)
            .MoveTo(160, 132)
            .BendTo(232, 100, 320, 128),
    };

    /// <summary>Swept up from the face into wide wings, with a bun on top.</summary>
    public static readonly HairStyle Chignon = new()
    {
        Front = new Pen(158, 232)
            .CurveTo(104, 216, 96, 134, 158, 100)
            .CurveTo(196, 70, 290, 68, 328, 98)
            .CurveTo(392, 132, 384, 222, 326, 240)
            .BendTo(326, 186, 296, 154)
            .BendTo(238, 128, 186, 158)
            .BendTo(162, 186, 158, 232)
            .Close(),
        Knot = new Pen(176, 92)
            .CurveTo(150, 20, 200, 4, 242, 10)
            .CurveTo(290, 0, 338, 24, 308, 92)
            .Close(),
        Shine = new Pen(130, 186)
            .BendTo(130, 138, 172, 118)
            .MoveTo(196, 126)
            .BendTo(214, 100, 250, 96)
            .MoveTo(196, 44)
            .BendTo(208, 28, 240, 28),
    };

    /// <summary>Two tails, tied off again and again.</summary>
    public static readonly HairStyle BubbleTails = new()
    {
        Front = new Pen(150, 232)
            .CurveTo(140, 138, 178, 78, 242, 76)
            .CurveTo(312, 78, 344, 134, 334, 240)
            .LineTo(318, 240)
            .LineTo(312, 186)
            .BendTo(240, 206, 166, 190)
            .LineTo(162, 232)
            .Close(),
        Back = Shape.Puffs(
            (140, 118, 34), (108, 150, 36), (88, 200, 37), (80, 254, 36), (80, 306, 33), (88, 352, 26),
            (346, 116, 36), (380, 148, 38), (400, 200, 39), (408, 254, 38), (408, 306, 35), (400, 352, 28)),
        BackStrands = new Pen(80, 174).LineTo(116, 180)
            .MoveTo(66, 228).LineTo(102, 230)
            .MoveTo(64, 281).LineTo(98, 281)
            .MoveTo(374, 180).LineTo(410, 172)
            .MoveTo(388, 230).LineTo(424, 227)
            .MoveTo(392, 281).LineTo(426, 281),
        Shine = new Pen(172, 158).BendTo(186, 112, 232, 98).MoveTo(210, 164).BendTo(222, 126, 256, 110),
        BackShadowWidth = 22,
    };

    public static readonly HairStyle TopKnot = new()
    {
        Front = Caps.Bound,
        Knot = new Pen(216, 104)
            .CurveTo(200, 76, 200, 36, 240, 28)
            .CurveTo(300, 18, 362, 44, 374, 104)
            .CurveTo(382, 144, 374, 176, 362, 196)
            .CurveTo(358, 150, 338, 96, 286, 76)
            .LineTo(276, 104)
            .Close(),
        Shine = Caps.BoundShine,
    };

    public static readonly HairStyle Locs = new()
    {
        Front = new Pen(136, 296)
            .BendTo(150, 240, 146, 196)
            .CurveTo(138, 122, 180, 70, 248, 68)
            .CurveTo(322, 70, 358, 128, 350, 206)
            .LineTo(350, 300)
            .BendTo(330, 300, 322, 240)
            .BendTo(316, 190, 290, 160)
            .BendTo(276, 204, 262, 160)
            .BendTo(244, 212, 226, 160)
            .BendTo(208, 214, 190, 170)
            .BendTo(172, 200, 168, 232)
            .BendTo(166, 290, 136, 296)
            .Close(),
        Back = new Pen(144, 190)
            .CurveTo(128, 110, 176, 60, 248, 60)
            .CurveTo(322, 60, 366, 118, 356, 190)
            .BendTo(402, 270, 396, 404)
            .BendTo(378, 432, 364, 404)
            .BendTo(350, 450, 332, 420)
            .LineTo(150, 420)
            .BendTo(130, 452, 116, 404)
            .BendTo(98, 430, 86, 396)
            .BendTo(90, 270, 144, 190)
            .Close(),
        BackStrands = new Pen(118, 262)
            .BendTo(110, 330, 116, 400)
            .MoveTo(372, 262)
            .BendTo(378, 330, 364, 404)
            .MoveTo(346, 270)
            .LineTo(340, 410),
        Shine = new Pen(172, 160).BendTo(190, 110, 236, 96).MoveTo(210, 164).BendTo(226, 118, 262, 98),
    };

    public static readonly HairStyle LongCurls = new()
    {
        Front = Caps.Curls,
        Back = Shape.Puffs(
            (240, 150, 110), (130, 170, 44), (112, 230, 46), (104, 294, 48), (112, 356, 48), (134, 410, 44),
            (354, 170, 46), (376, 230, 48), (388, 294, 50), (382, 358, 50), (358, 412, 44)),
        Shine = Caps.CurlsShine,
        BackShadowWidth = 50,
    };

    public static readonly HairStyle Perm = new()
    {
        Front = Shape.Puffs(
            (154, 190, 30), (156, 146, 34), (184, 108, 38), (228, 90, 40),
            (274, 96, 40), (314, 124, 38), (338, 168, 34), (344, 212, 28),
            (196, 142, 22), (232, 134, 24), (270, 140, 22)),
        Shine = new Pen(166, 130)
            .BendTo(176, 104, 200, 100)
            .MoveTo(222, 84)
            .BendTo(240, 70, 258, 78)
            .MoveTo(300, 110)
            .BendTo(316, 108, 324, 122),
    };

    public static readonly HairStyle Spikes = new()
    {
        Front = new Pen(152, 214)
            .LineTo(114, 170)
            .LineTo(146, 160)
            .LineTo(110, 98)
            .LineTo(164, 112)
            .LineTo(158, 40)
            .LineTo(212, 80)
            .LineTo(238, 18)
            .LineTo(266, 76)
            .LineTo(324, 30)
            .LineTo(322, 96)
            .LineTo(376, 92)
            .LineTo(342, 150)
            .LineTo(368, 186)
            .LineTo(328, 234)
            .LineTo(316, 230)
            .LineTo(306, 172)
            .LineTo(270, 190)
            .LineTo(256, 160)
            .LineTo(218, 196)
            .LineTo(206, 162)
            .LineTo(168, 192)
            .Close(),
    };

    public static readonly HairStyle Mullet = new()
    {
        Front = Caps.Crew,
        Back = new Pen(300, 120)
            .CurveTo(360, 140, 356, 240, 372, 320)
            .CurveTo(382, 380, 410, 400, 418, 440)
            .LineTo(96, 446)
            .CurveTo(108, 400, 140, 380, 150, 320)
            .Close(),
        BackStrands = new Pen(352, 300).BendTo(360, 370, 384, 420).MoveTo(140, 350).BendTo(130, 390, 116, 420),
        Shine = Caps.CropShine,
        ShadowWidth = 60,
    };

    /// <summary>All hair falls to one side, the other one is shaved.</summary>
    public static readonly HairStyle Sidecut = new()
    {
        Front = new Pen(120, 392)
            .CurveTo(92, 320, 134, 250, 130, 190)
            .CurveTo(118, 90, 190, 50, 254, 62)
            .CurveTo(306, 70, 330, 110, 322, 160)
            .BendTo(306, 140, 280, 140)
            .BendTo(256, 190, 206, 206)
            .CurveTo(172, 250, 196, 330, 120, 392)
            .Close(),
        Shine = new Pen(140, 300).BendTo(156, 240, 150, 190).MoveTo(166, 200).BendTo(180, 130, 250, 96),
    };

    public static readonly HairStyle FingerWaves = new()
    {
        Front = new Pen(150, 306)
            .CurveTo(118, 286, 130, 256, 142, 240)
            .CurveTo(118, 214, 126, 180, 146, 164)
            .CurveTo(142, 112, 190, 76, 246, 78)
            .CurveTo(316, 80, 352, 120, 342, 168)
            .CurveTo(366, 190, 360, 222, 346, 240)
            .CurveTo(366, 266, 356, 300, 326, 312)
            .BendTo(312, 290, 318, 250)
            .BendTo(318, 196, 290, 160)
            .CurveTo(262, 168, 214, 160, 176, 206)
            .CurveTo(154, 240, 190, 270, 150, 306)
            .Close(),
        Shine = new Pen(148, 196)
            .CurveTo(190, 150, 220, 170, 262, 128)
            .MoveTo(156, 150)
            .CurveTo(190, 116, 220, 130, 250, 98),
    };

    public static readonly HairStyle TwinTails = new()
    {
        Front = Caps.Bound,
        Back = new Pen(166, 110)
            .CurveTo(90, 70, 24, 120, 34, 210)
            .CurveTo(40, 270, 24, 300, 30, 350)
            .CurveTo(84, 330, 110, 270, 108, 210)
            .BendTo(112, 160, 166, 160)
            .LineTo(320, 156)
            .BendTo(372, 160, 376, 210)
            .CurveTo(374, 270, 402, 330, 456, 346)
            .CurveTo(460, 300, 444, 270, 450, 206)
            .CurveTo(456, 116, 390, 66, 318, 108)
            .Close(),
        Shine = new Pen(62, 240).BendTo(54, 160, 96, 130).MoveTo(176, 160).BendTo(200, 112, 236, 100),
        BackShadowWidth = 24,
    };

    public static readonly HairStyle TwinBraids = new()
    {
        Front = Caps.Swept,
        Back = Shape.Puffs(
            (146, 290, 26), (132, 326, 28), (122, 364, 28), (112, 402, 26), (102, 436, 20),
            (344, 290, 28), (358, 326, 30), (368, 364, 30), (378, 402, 28), (388, 438, 22)),
        Shine = Caps.SweptShine,
        BackShadowWidth = 16,
    };

    /// <summary>What is left over the ears.</summary>
    public static readonly HairStyle Tufts = new()
    {
        Back = Shape.Puffs(
            (148, 200, 32), (132, 232, 32), (146, 262, 26), (340, 192, 34), (358, 228, 34), (346, 264, 28)),
        Gloss = Caps.Gloss,
        BackShadowWidth = 14,
    };

    /// <summary>As after a short circuit.</summary>
    public static readonly HairStyle Electric = new()
    {
        Back = CreateBurst(),
        Front = new Pen(150, 226)
            .LineTo(120, 180)
            .BendTo(150, 90, 240, 84)
            .BendTo(336, 90, 360, 180)
            .LineTo(328, 232)
            .BendTo(320, 176, 282, 150)
            .LineTo(256, 168)
            .LineTo(232, 146)
            .LineTo(204, 170)
            .LineTo(186, 156)
            .BendTo(164, 184, 150, 226)
            .Close(),
        BackShadowWidth = 30,
    };

    /// <summary>A judge's white rolls.</summary>
    public static readonly HairStyle Wig = new()
    {
        Front = Shape.Puffs(
            (152, 184, 32), (172, 134, 36), (214, 104, 36), (262, 102, 36), (308, 128, 36), (334, 176, 34),
            (136, 226, 32), (128, 270, 32), (122, 314, 32), (118, 358, 32), (116, 402, 32),
            (350, 226, 34), (360, 270, 34), (366, 314, 34), (370, 358, 34), (372, 402, 34)),
        Back = Shape.Rectangle(130, 130, 226, 280, radius: 60),
        Shine = new Pen(112, 262)
            .LineTo(140, 262)
            .MoveTo(106, 306)
            .LineTo(136, 306)
            .MoveTo(102, 350)
            .LineTo(132, 350)
            .MoveTo(160, 126)
            .BendTo(186, 92, 220, 92),
    };

    /// <summary>Parted in the middle, falling over both temples.</summary>
    public static readonly HairStyle Curtains = new()
    {
        Front = new Pen(150, 262)
            .CurveTo(104, 214, 130, 108, 194, 86)
            .BendTo(226, 66, 246, 84)
            .BendTo(270, 64, 300, 84)
            .CurveTo(362, 108, 376, 210, 328, 262)
            .BendTo(322, 180, 246, 118)
            .BendTo(176, 170, 150, 262)
            .Close(),
        Shine = new Pen(148, 180).BendTo(166, 122, 214, 100).MoveTo(276, 100).BendTo(316, 118, 332, 164),
    };

    public static readonly HairStyle Cornrows = new()
    {
        Front = Caps.Shaved,
        Back = new Pen(306, 180).LineTo(352, 260).LineTo(366, 360).LineTo(350, 400).LineTo(330, 300).Close(),
        Shine = new Pen(176, 158)
            .BendTo(190, 116, 236, 104)
            .MoveTo(206, 152)
            .BendTo(220, 118, 262, 104)
            .MoveTo(240, 148)
            .BendTo(256, 122, 288, 114)
            .MoveTo(276, 152)
            .BendTo(290, 134, 310, 132),
        ShadowWidth = 60,
    };

    private static SKPath CreateBurst()
    {
        const int Tips = 15;
        var corners = new Point[Tips * 2 + 1];
        for (var i = 0; i < corners.Length; i++)
        {
            var reach = i % 2 == 0 ? 142 : 192 + 20 * Math.Sin(i * 2.3);
            var angle = Math.PI * (0.86 + 1.3 * i / (corners.Length - 1));
            corners[i] = new Point(242, 190).Around(reach, reach * 0.96, angle);
        }

        return Shape.Polygon(corners);
    }
}
