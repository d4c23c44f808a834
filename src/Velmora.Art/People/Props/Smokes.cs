namespace Velmora.Art.People.Props;

/// <summary>A cigar in the corner of the mouth.</summary>
public sealed record Cigar : Prop
{
    private static readonly SKPath Smoke = new Pen(84, 330)
        .CurveTo(50, 290, 104, 260, 76, 214)
        .CurveTo(58, 184, 86, 160, 78, 130);

    internal override void DrawAtMouth(Painter painter, DollColours colours)
    {
        painter.Stroke(Smoke, Palette.White.Opacity(0.3), width: 12);
        painter.Line([(204, 328), (104, 344)], Rgb(0x5f2f24), width: 24);
        painter.Line([(200, 324), (108, 338)], Rgb(0xa8643c), width: 13);
        painter.Line([(162, 334), (154, 336)], Palette.Gold, width: 24);
        painter.Dot(96, 345, 13, Palette.Amber);
        painter.Glow(96, 345, 46, Palette.Amber, strength: 0.7);
    }
}

/// <summary>A thin white one at the end of a long holder.</summary>
public sealed record CigaretteHolder : Prop
{
    private static readonly SKPath Smoke = new Pen(40, 262)
        .CurveTo(12, 220, 66, 190, 38, 140)
        .CurveTo(20, 110, 50, 80, 40, 50);

    internal override void DrawAtMouth(Painter painter, DollColours colours)
    {
        painter.Stroke(Smoke, Palette.White.Opacity(0.3), width: 9);
        painter.Line([(208, 328), (92, 290)], DollColours.Ink, width: 10);
        painter.Line([(92, 290), (50, 276)], Palette.White, width: 11);
        painter.Dot(46, 275, 7, Palette.Amber);
        painter.Glow(46, 275, 30, Palette.Amber, strength: 0.7);
    }
}

public sealed record Pipe : Prop
{
    private static readonly SKPath Bowl = new Pen(84, 312)
        .LineTo(140, 312)
        .BendTo(148, 380, 112, 386)
        .BendTo(78, 380, 84, 312)
        .Close();
    private static readonly SKPath Smoke = new Pen(108, 296)
        .CurveTo(70, 256, 130, 236, 96, 190)
        .CurveTo(80, 160, 108, 140, 100, 112);

    internal override void DrawAtMouth(Painter painter, DollColours colours)
    {
        painter.Stroke(Smoke, Palette.White.Opacity(0.3), width: 14);
        painter.Stroke(new Pen(206, 328).BendTo(160, 336, 134, 366), DollColours.Ink, width: 12);
        Part(painter, Bowl, Rgb(0x8a4a2c), colours, shadowWidth: 18);
        painter.Oval(112, 312, 26, 7, Palette.Amber);
    }
}

public sealed record Lollipop(SKColor Sugar) : Prop
{
    internal override void DrawAtMouth(Painter painter, DollColours colours)
    {
        painter.Line([(208, 330), (122, 352)], Palette.White, width: 8);
        painter.Dot(94, 358, 40, Sugar);
        painter.Ring(94, 358, 26, Palette.White.Opacity(0.8), width: 8);
        painter.Dot(94, 358, 10, Palette.White.Opacity(0.8));
    }
}

/// <summary>A pink bubble of gum, about to burst.</summary>
public sealed record BubbleGum : Prop
{
    internal override void DrawAtMouth(Painter painter, DollColours colours)
    {
        painter.Dot(206, 340, 50, Rgb(0xff8fc0));
        painter.Dot(200, 334, 42, Rgb(0xffb0d2));
        painter.Oval(184, 316, 13, 9, Palette.White.Opacity(0.85));
    }
}
