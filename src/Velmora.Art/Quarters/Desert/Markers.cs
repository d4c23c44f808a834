using Velmora.Art.Skin;

namespace Velmora.Art.Quarters.Desert;

/// <summary>
/// What stands on the map of a campaign: areas, their stages, the dots of the way between them, each done, to do next or still
/// locked. The origin is the middle.
/// </summary>
internal static class Markers
{
    public static readonly Picture[] All =
    [
        .. InAllStates("stage", current: Tone.Gold, Stage), .. InAllStates("stage_boss", current: Tone.Red, Boss),
        .. InAllStates("path", current: Tone.Gold, Dot), .. InAllStates("area", current: Tone.Gold, Area),
    ];

    private static Picture[] InAllStates(string name, Tone current, Action<Painter, Tone> recipe) =>
    [
        new($"{name}_complete", painter => recipe(painter, Tone.Green)),
        new($"{name}_current", painter => recipe(painter, current)),
        new($"{name}_locked", painter => recipe(painter, Tone.Grey)),
    ];

    /// <summary>With room for its number.</summary>
    private static void Stage(Painter painter, Tone tone) => Coin(painter, tone, radius: 46, thickness: 11);

    /// <summary>A thick coin that lies a little aslant. What is to be done next glows.</summary>
    private static void Coin(Painter painter, Tone tone, double radius, double thickness)
    {
        const double Slant = 0.84;
        var (top, bottom, lip, edge) = ToneColours.Of(tone);
        if (tone is Tone.Gold or Tone.Red)
        {
            painter.Glow(0, 0, radius * 2.1, top, strength: 0.75);
        }

        painter.Oval(4, thickness + 9, radius * 1.08, radius * 0.88, Palette.Ink.Opacity(0.5));
        painter.Oval(0, thickness, radius, radius * Slant, lip);
        painter.Rectangle(-radius, 0, radius * 2, thickness, lip);
        painter.Oval(0, 0, radius, radius * Slant, Brush.Down(top, bottom));
        painter.OvalLine(0, 0, radius - 3, radius * Slant - 3, edge, width: 4.5);
        painter.OvalLine(0, 0, radius * 0.74, radius * 0.74 * Slant, lip.Opacity(0.4), width: 4);
    }

    /// <summary>The boss's coin has horns and a skull.</summary>
    private static void Boss(Painter painter, Tone tone)
    {
        var (top, bottom, lip, edge) = ToneColours.Of(tone);
        foreach (var side in new[] { -1, 1 })
        {
            SKPath horn = new Pen(side * 30, -34).BendTo(side * 82, -44, side * 70, -96).BendTo(side * 112, -44, side * 62, 4).Close();
            painter.Fill(horn.Moved(0, 7), lip);
            painter.Fill(horn, Brush.Down(edge, top));
        }

        Coin(painter, tone, radius: 68, thickness: 15);
        var (bone, hole) = (tone == Tone.Grey ? Rgb(0xb6b0e0) : Rgb(0xfffaf0), bottom.Darker(0.45));
        var skull = Shape.Oval(0, -9, 35, 30).With(Shape.Rectangle(-19, 6, 38, 25, radius: 7));
        painter.Fill(skull.Moved(0, 4), lip);
        painter.Fill(skull, bone);
        painter.Oval(-13, -6, 9, 10, hole);
        painter.Oval(13, -6, 9, 10, hole);
        painter.Polygon([(0, 4), (5, 13), (-5, 13)], hole);
        foreach (var tooth in new[] { -8, 0, 8 })
        {
            painter.Line([(tooth, 20), (tooth, 30)], hole, width: 3);
        }
    }

    private static void Dot(Painter painter, Tone tone)
    {
        var (top, _, lip, edge) = ToneColours.Of(tone);
        painter.Oval(0, 4, 11, 9, lip);
        painter.Oval(0, 0, 11, 9, top);
        painter.Oval(-2, -3, 5, 3, edge);
    }

    /// <summary>The sign over an area, with room for its name.</summary>
    private static void Area(Painter painter, Tone tone)
    {
        var (top, bottom, lip, edge) = ToneColours.Of(tone);
        var board = Shape.CutCorners(Shape.Area(-150, -48, 300, 96), 22).With(Shape.Polygon([(-26, 44), (26, 44), (0, 80)]));
        if (tone == Tone.Gold)
        {
            painter.Glow(0, 0, 260, 150, top, strength: 0.7);
        }

        painter.Fill(board.Moved(0, 12), Palette.Ink.Opacity(0.5));
        painter.Fill(board.Moved(0, 8), lip);
        painter.Fill(board, Brush.Down(top, bottom));
        painter.Fill(Shape.CutCorners(Shape.Area(-150, -48, 300, 44), 22), Palette.White.Opacity(0.14));
        painter.Stroke(Shape.CutCorners(Shape.Area(-145, -43, 290, 86), 19), edge, width: 3.4);
    }
}
