namespace Velmora.Art.People.Guides;

/// <summary>What a guide wears from the collar to the hips: the clothes of a bust, and what follows below the chest.</summary>
internal static class GuideClothes
{
    private static readonly SKPath StrongTorso = new Pen(70, 456)
        .CurveTo(84, 540, 118, 620, 122, 716)
        .CurveTo(122, 780, 106, 830, 100, 900)
        .LineTo(386, 900)
        .CurveTo(380, 830, 364, 780, 364, 716)
        .CurveTo(368, 620, 402, 540, 416, 456)
        .Close();

    private static readonly SKPath SoftTorso = new Pen(84, 456)
        .CurveTo(88, 550, 146, 610, 148, 690)
        .CurveTo(148, 760, 84, 800, 70, 900)
        .LineTo(416, 900)
        .CurveTo(402, 800, 338, 760, 338, 690)
        .CurveTo(340, 610, 398, 550, 402, 456)
        .Close();

    // The clothes of a bust reach down only to the chest.
    private static readonly SKPath BelowChest = Shape.Rectangle(0, 638, 500, 300);
    private static readonly SKPath Shoulders = Shape.Rectangle(-200, -200, 900, 657);

    /// <summary>The tips of lapels that come from the chest.</summary>
    private static readonly SKPath LeftLapel = Shape.Polygon([(221, 636), (240, 636), (244, 676)]);
    private static readonly SKPath RightLapel = Shape.Polygon([(240, 636), (267, 636), (244, 676)]);

    private static readonly SKPath RightFlank = Shape.Rectangle(243, 600, 300, 310);

    private static readonly SKPath Closing = new Pen(241, 640).LineTo(246, 748);

    /// <summary>Where a jacket opens below its last button.</summary>
    private static readonly SKPath Opening = new Pen(246, 748)
        .BendTo(232, 820, 184, 900)
        .LineTo(322, 900)
        .BendTo(268, 820, 246, 748)
        .Close();

    private static readonly SKPath Pockets = new Pen(128, 806)
        .LineTo(186, 790)
        .MoveTo(306, 790)
        .LineTo(362, 806);

    /// <summary>The cloth is drawn together at the waist.</summary>
    private static readonly SKPath Folds = new Pen(158, 668)
        .BendTo(182, 700, 218, 706)
        .MoveTo(154, 734)
        .BendTo(180, 744, 206, 730)
        .MoveTo(328, 682)
        .BendTo(312, 706, 284, 712);

    private static readonly SKPath BeltArea = new Pen(0, 786)
        .BendTo(243, 812, 500, 782)
        .LineTo(500, 820)
        .BendTo(243, 850, 0, 824)
        .Close();
    private static readonly SKPath BelowBelt = new Pen(0, 822)
        .BendTo(243, 848, 500, 818)
        .LineTo(500, 910)
        .LineTo(0, 910)
        .Close();

    public static void DrawTorso(Painter painter, Guide guide, DollColours colours)
    {
        painter.Framed(TorsoOf(guide).With(Shoulders), () => guide.Person.Outfit.Draw(painter, colours));
        DrawWaist(painter, guide, colours);
    }

    public static void DrawWaist(Painter painter, Guide guide, DollColours colours)
    {
        var torso = TorsoOf(guide);
        var waist = torso.Within(BelowChest);
        var crease = guide.Waist.Darker(0.3).Shaded(0.3);
        DrawLit(painter, waist, guide.Waist);
        painter.Stroke(Folds, crease.Opacity(0.6), width: 5);
        if (guide.Trousers is { } trousers)
        {
            DrawLit(painter, waist.Within(guide.Belt is null ? Opening : BelowBelt), trousers);
        }

        if (guide.IsButtoned)
        {
            painter.Stroke(Closing, crease, width: 5);
            painter.Dot(230, 676, 8, Palette.Gold);
            painter.Dot(232, 732, 8, Palette.Gold);
        }

        if (guide.Belt is null)
        {
            painter.Stroke(Pockets, crease, width: 7);
            painter.Fill(LeftLapel, guide.Waist.Lighter(0.1));
            painter.Fill(RightLapel, guide.Waist.Darker(0.3).Shaded(0.35).Darker(0.1));
        }

        if (guide.Belt is { } belt)
        {
            DrawLit(painter, waist.Within(BeltArea), belt);
            painter.Rectangle(214, 792, 56, 48, Palette.Gold, radius: 8);
            painter.Rectangle(226, 804, 32, 24, belt.Darker(0.3), radius: 4);
        }

        painter.Fill(torso.Without(torso.Moved(-5, 0)).Within(RightFlank), colours.Rim);
    }

    private static SKPath TorsoOf(Guide guide) => guide.Person.Features == Features.Soft ? SoftTorso : StrongTorso;

    /// <summary>The light ends on the same line as on the chest.</summary>
    private static void DrawLit(Painter painter, SKPath shape, SKColor cloth) =>
        painter.Fill(shape, Brush.Between((316, 0), (317, 0), cloth, cloth.Darker(0.3).Shaded(0.35)));
}
