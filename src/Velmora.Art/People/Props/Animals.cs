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
    private static readonly SKPath Head = new Pen(346, 346)
        .LineTo(344, 266)
        .LineTo(380, 300)
        .LineTo(420, 298)
        .LineTo(456, 260)
        .LineTo(458, 344)
        .BendTo(450, 396, 402, 398)
        .BendTo(354, 396, 346, 346)
        .Close();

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
        painter.Oval(380, 338, 12, 10, Palette.Gold);
        painter.Oval(426, 338, 12, 10, Palette.Gold);
        painter.Oval(380, 338, 3.5, 9, DollColours.Ink);
        painter.Oval(426, 338, 3.5, 9, DollColours.Ink);
        painter.Fill(Shape.Polygon([(396, 356), (410, 356), (403, 365)]), Palette.Pink);
    }
}
