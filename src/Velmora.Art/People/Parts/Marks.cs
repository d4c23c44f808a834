namespace Velmora.Art.People.Parts;

/// <summary>What a life leaves on a face.</summary>
[Flags]
public enum Marks
{
    None = 0,
    Wrinkles = 1,
    Freckles = 2,
    Blush = 4,
    Scar = 8,
    Mole = 16,
}

internal static class MarkParts
{
    private static readonly SKPath Wrinkles = new Pen(196, 268)
        .BendTo(188, 284, 190, 302)
        .MoveTo(188, 176)
        .BendTo(214, 170, 240, 176)
        .MoveTo(194, 186)
        .BendTo(214, 181, 234, 186)
        .MoveTo(180, 254)
        .BendTo(188, 260, 198, 259);

    private static readonly Point[] Freckles =
        [(176, 262), (186, 270), (198, 264), (204, 274), (188, 258), (252, 266), (262, 274)];

    public static void SkinMarks(this Painter painter, Marks marks, DollColours colours)
    {
        if (marks.HasFlag(Marks.Wrinkles))
        {
            painter.Stroke(Wrinkles, colours.SkinShadow.Opacity(0.6), width: 3);
        }

        if (marks.HasFlag(Marks.Freckles))
        {
            foreach (var (x, y) in Freckles)
            {
                painter.Dot(x, y, 2.4, colours.SkinShadow.Opacity(0.7));
            }
        }

        if (marks.HasFlag(Marks.Blush))
        {
            painter.Oval(182, 284, 17, 9, Rgb(0xff5f7a).Opacity(0.22));
        }
    }

    /// <summary>These lie above the beard.</summary>
    public static void Scars(this Painter painter, Marks marks, DollColours colours)
    {
        if (marks.HasFlag(Marks.Scar))
        {
            var tissue = colours.Skin.Mix(Rgb(0xff5f7a), 0.45);
            painter.Line([(184, 196), (194, 222), (192, 262), (200, 284)], tissue, width: 4.5);
        }

        if (marks.HasFlag(Marks.Mole))
        {
            painter.Dot(196, 300, 3.4, colours.Skin.Shaded(0.75));
        }
    }
}
