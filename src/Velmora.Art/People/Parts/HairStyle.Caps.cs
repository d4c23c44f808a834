namespace Velmora.Art.People.Parts;

public sealed partial class HairStyle
{
    /// <summary>Hair that lies close to the head, and the light on it: several cuts start from these.</summary>
    private static class Caps
    {
        public static readonly SKPath Crew = new Pen(154, 196)
            .CurveTo(148, 136, 180, 94, 242, 92)
            .CurveTo(304, 92, 334, 134, 330, 196)
            .LineTo(326, 232)
            .LineTo(316, 230)
            .BendTo(318, 190, 306, 166)
            .BendTo(272, 150, 232, 150)
            .BendTo(190, 150, 174, 166)
            .BendTo(162, 182, 162, 206)
            .Close();

        public static readonly SKPath Shaved = new Pen(156, 190)
            .CurveTo(156, 138, 190, 100, 242, 100)
            .CurveTo(296, 100, 328, 138, 326, 192)
            .LineTo(324, 224)
            .LineTo(316, 222)
            .BendTo(318, 186, 304, 162)
            .BendTo(240, 140, 176, 164)
            .BendTo(164, 178, 162, 194)
            .Close();

        public static readonly SKPath Curls = new Pen(150, 216)
            .CurveTo(132, 200, 138, 178, 148, 168)
            .CurveTo(132, 148, 144, 122, 164, 118)
            .CurveTo(162, 92, 190, 76, 212, 86)
            .CurveTo(226, 64, 262, 64, 276, 82)
            .CurveTo(302, 72, 328, 92, 326, 116)
            .CurveTo(348, 126, 352, 154, 338, 170)
            .CurveTo(350, 190, 344, 214, 328, 226)
            .LineTo(316, 222)
            .BendTo(318, 194, 304, 176)
            .CurveTo(290, 186, 274, 182, 266, 170)
            .CurveTo(250, 184, 230, 180, 222, 168)
            .CurveTo(206, 184, 186, 180, 178, 172)
            .BendTo(164, 190, 164, 214)
            .Close();

        public static readonly SKPath CurlsShine = new Pen(168, 134)
            .BendTo(176, 112, 196, 108)
            .MoveTo(216, 108)
            .BendTo(232, 90, 250, 94)
            .MoveTo(160, 182)
            .BendTo(156, 168, 166, 158);

        public static readonly SKPath Bound = new Pen(152, 216)
            .CurveTo(142, 138, 178, 84, 242, 82)
            .CurveTo(310, 82, 340, 134, 332, 236)
            .LineTo(318, 236)
            .BendTo(322, 190, 298, 158)
            .BendTo(238, 132, 186, 162)
            .BendTo(164, 186, 162, 216)
            .Close();

        public static readonly SKPath BoundShine = new Pen(176, 160)
            .BendTo(200, 112, 236, 100)
            .MoveTo(206, 146)
            .BendTo(222, 112, 248, 100);

        public static readonly SKPath Swept = new Pen(148, 240)
            .CurveTo(138, 150, 172, 84, 244, 80)
            .CurveTo(314, 80, 346, 136, 336, 258)
            .BendTo(324, 262, 318, 246)
            .BendTo(320, 192, 296, 162)
            .BendTo(268, 164, 236, 132)
            .BendTo(210, 176, 172, 186)
            .BendTo(164, 210, 162, 240)
            .Close();

        public static readonly SKPath SweptShine = new Pen(170, 172)
            .BendTo(184, 112, 232, 96)
            .MoveTo(228, 130)
            .BendTo(250, 102, 280, 104);

        public static readonly SKPath Gloss = new Pen(178, 150)
            .BendTo(196, 122, 224, 118)
            .BendTo(204, 134, 190, 158)
            .Close();

        public static readonly SKPath CropShine = new Pen(176, 150).BendTo(196, 116, 236, 112);
    }
}
