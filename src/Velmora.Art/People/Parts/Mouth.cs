namespace Velmora.Art.People.Parts;

public enum MouthShape
{
    Flat,
    Smile,
    Smirk,
    Frown,

    /// <summary>For full lips.</summary>
    Pout,

    /// <summary>Shows the teeth.</summary>
    Grin,
}

internal static class Mouths
{
    private static readonly SKColor Ink = Rgb(0x4a1440);

    public static void Mouth(this Painter painter, Boss boss, DollColours colours)
    {
        var y = boss.Face == FaceShape.Long ? 328 : 322;
        if (boss.Mouth == MouthShape.Grin)
        {
            painter.Grin(y);
        }
        else if (boss.Features == Features.Soft)
        {
            painter.FullLips(boss.Mouth, y, boss.Lipstick ?? Rgb(0xd8345f));
        }
        else
        {
            painter.ThinLips(boss.Mouth, y, boss.Lipstick ?? colours.Skin.Mix(Rgb(0xa83a5a), 0.42), colours);
        }
    }

    private static void Grin(this Painter painter, double y)
    {
        var mouth = new Pen(194, y - 6)
            .BendTo(228, y + 4, 264, y - 9)
            .BendTo(256, y + 20, 228, y + 21)
            .BendTo(202, y + 18, 194, y - 6)
            .Close();
        var teeth = new Pen(200, y - 2)
            .BendTo(228, y + 6, 258, y - 5)
            .BendTo(254, y + 8, 228, y + 10)
            .BendTo(206, y + 8, 200, y - 2)
            .Close();
        painter.Fill(mouth, Ink);
        painter.Fill(teeth, Rgb(0xfbf3ff));
    }

    private static void FullLips(this Painter painter, MouthShape shape, double y, SKColor lipstick)
    {
        var corners = shape switch
        {
            MouthShape.Smile => -6,
            MouthShape.Smirk => -4,
            MouthShape.Frown => 4,
            _ => 0,
        };
        var (left, right) = (y + corners, y + corners - (shape == MouthShape.Smirk ? 3 : 0));
        var inner = y + 2 + corners * 0.3;
        var lips = new Pen(199, left)
            .BendTo(212, y - 9, 221, y - 7)
            .BendTo(226, y - 4, 231, y - 7)
            .BendTo(244, y - 10, 258, right)
            .BendTo(244, y + 19, 228, y + 19)
            .BendTo(210, y + 17, 199, left)
            .Close();
        var lowerLip = new Pen(206, inner)
            .BendTo(228, y + (shape == MouthShape.Pout ? 3 : 6), 252, inner)
            .BendTo(242, y + 17, 228, y + 17)
            .BendTo(212, y + 15, 206, inner)
            .Close();
        var line = new Pen(200, left).BendTo(214, y + 2, 228, y + 2).BendTo(244, y + 2, 258, right);
        painter.Fill(lips, lipstick);
        painter.Fill(lowerLip, lipstick.Mix(Palette.White, 0.16));
        painter.Stroke(line, Ink, width: 3.2);
        painter.Stroke(new Pen(214, y + 11).BendTo(222, y + 15, 230, y + 13), Palette.White.Opacity(0.55), width: 3);
    }

    private static void ThinLips(this Painter painter, MouthShape shape, double y, SKColor lips, DollColours colours)
    {
        var (left, right) = shape switch
        {
            MouthShape.Smile => (-6, -6),
            MouthShape.Smirk => (-1, -9),
            MouthShape.Frown => (6, 6),
            _ => (0, 0),
        };
        var bend = y + 3 - left * 0.3;
        var lowerLip = new Pen(198, y + left)
            .BendTo(226, bend, 260, y + right)
            .BendTo(250, y + 14, 228, y + 14)
            .BendTo(208, y + 13, 198, y + left)
            .Close();
        painter.Fill(lowerLip, lips);
        painter.Stroke(new Pen(196, y + left).BendTo(226, bend, 262, y + right), Ink, width: 4.2);
        painter.Stroke(
            new Pen(212, y + 20).BendTo(228, y + 25, 244, y + 19), colours.SkinShadow.Opacity(0.8), width: 4);
    }
}
