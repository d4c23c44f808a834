namespace Velmora.Art.People.Props;

/// <summary>A parrot on the shoulder, who has heard everything.</summary>
public sealed record Parrot(SKColor Feathers, SKColor Wing) : Prop
{
    private static readonly SKPath Body = new Pen(404, 226)
        .CurveTo(360, 220, 340, 262, 356, 300)
        .CurveTo(360, 360, 370, 420, 402, 436)
        .LineTo(430, 560)
        .LineTo(452, 440)
        .CurveTo(470, 380, 460, 240, 404, 226)
        .Close();

    private static readonly SKPath WingShape = new Pen(420, 300)
        .CurveTo(470, 320, 472, 420, 444, 470)
        .BendTo(400, 420, 420, 300)
        .Close();
    private static readonly SKPath Beak = new Pen(364, 252)
        .BendTo(326, 262, 340, 304)
        .BendTo(352, 296, 366, 292)
        .Close();

    internal override void DrawInFront(Painter painter, DollColours colours)
    {
        Part(painter, Body, Feathers, colours, shadowWidth: 26);
        Part(painter, WingShape, Wing, colours, shadowWidth: 12);
        painter.Fill(Beak, Palette.Gold);
        painter.Dot(380, 262, 15, Palette.White);
        painter.Dot(377, 262, 7, DollColours.Ink);
    }
}

/// <summary>A cat that owns the shoulder it sits on.</summary>
public sealed record Cat(SKColor Fur) : Prop
{
    private static readonly SKPath Head = new Pen(338, 346)
        .BendTo(336, 300, 350, 258)
        .BendTo(372, 272, 384, 294)
        .BendTo(402, 288, 420, 293)
        .BendTo(432, 270, 454, 254)
        .BendTo(468, 300, 466, 344)
        .CurveTo(462, 382, 430, 398, 402, 398)
        .CurveTo(372, 398, 342, 382, 338, 346)
        .Close();

    private static readonly SKPath Ears = Shape.Polygon([(354, 276), (372, 296), (352, 310)])
        .With(Shape.Polygon([(450, 272), (434, 294), (453, 308)]));

    private static readonly SKPath Stripes = new Pen(402, 300)
        .LineTo(402, 318)
        .MoveTo(389, 303)
        .LineTo(391, 315)
        .MoveTo(415, 302)
        .LineTo(413, 315)
        .MoveTo(352, 440)
        .BendTo(366, 446, 372, 458)
        .MoveTo(346, 468)
        .BendTo(362, 472, 370, 484);

    private static readonly SKPath Whiskers = new Pen(374, 362)
        .LineTo(344, 356)
        .MoveTo(374, 370)
        .LineTo(346, 374)
        .MoveTo(432, 362)
        .LineTo(462, 354)
        .MoveTo(432, 370)
        .LineTo(460, 374);

    private static readonly SKPath Paws = Shape.Rectangle(372, 502, 40, 34, radius: 16)
        .With(Shape.Rectangle(414, 504, 40, 34, radius: 16));

    private static readonly SKPath Body = new Pen(360, 380)
        .CurveTo(316, 440, 320, 520, 372, 534)
        .BendTo(420, 552, 470, 530)
        .CurveTo(506, 480, 480, 410, 446, 376)
        .Close();
    private static readonly SKPath Tail = new Pen(360, 510).CurveTo(280, 540, 250, 500, 214, 520);

    internal override void DrawInFront(Painter painter, DollColours colours)
    {
        painter.Stroke(Tail, Fur.Shaded(0.3), width: 26);
        Part(painter, Body, Fur, colours, shadowWidth: 40);
        Part(painter, Head, Fur.Lighter(0.08), colours, shadowWidth: 30);
        Part(painter, Paws, Fur.Lighter(0.2), colours, shadowWidth: 8);
        painter.Fill(Ears, Palette.Pink.Mix(Fur, 0.35));
        painter.Stroke(Stripes, Fur.Shaded(0.35), width: 5);
        foreach (var x in new[] { 378, 427 })
        {
            painter.Oval(x, 338, 14, 11, DollColours.Ink);
            painter.Oval(x, 338, 12, 9.5, Palette.Gold);
            painter.Oval(x, 338, 3.6, 9, DollColours.Ink);
            painter.Dot(x - 4, 334, 2.6, Palette.White);
        }

        painter.Fill(Shape.Polygon([(395, 355), (411, 355), (403, 364)]), Palette.Pink);
        painter.Stroke(new Pen(391, 372).BendTo(398, 376, 403, 364).BendTo(408, 376, 415, 372), DollColours.Ink, width: 3);
        painter.Stroke(Whiskers, Palette.White.Opacity(0.75), width: 2.4);
    }
}
