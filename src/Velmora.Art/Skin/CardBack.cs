using Velmora.Art.Items;

namespace Velmora.Art.Skin;

/// <summary>What all cards look like until somebody turns them over.</summary>
public sealed record CardBack() : Card(Tone.Violet)
{
    private const int Diamonds = 5;

    protected override void DrawInside(Painter painter, SKRect area, ToneColours colours)
    {
        painter.Rectangle(area.Left, area.Top, area.Width, area.Height, Brush.Down(Rgb(0x43208c), Rgb(0x1d1052)));
        DrawLattice(painter, area, colours);
        Point middle = (area.MidX, area.Top + area.Height * 0.44);
        var reach = area.Width * 0.31;
        painter.Glow(middle.X, middle.Y, reach * 1.9, colours.Top, strength: 0.45);
        painter.Dot(middle.X, middle.Y, reach, Rgb(0x1d1052));
        painter.Ring(middle.X, middle.Y, reach, Palette.Gold, width: area.Width * 0.018);
        painter.Ring(middle.X, middle.Y, reach * 0.9, Palette.Gold.Opacity(0.4), width: area.Width * 0.007);
        var scale = reach * 1.25 / 100;
        painter.At(middle.X - 50 * scale, middle.Y - 52 * scale, scale, degrees: 0, () => Shortcuts.Hat(painter));
        DrawGround(painter, area, colours, share: 0.3);
    }

    private static void DrawLattice(Painter painter, SKRect area, ToneColours colours)
    {
        var step = area.Width / Diamonds;
        var line = colours.Edge.Opacity(0.13);
        for (var x = area.Left - area.Height; x < area.Right; x += step)
        {
            painter.Line([(x, area.Top), (x + area.Height, area.Bottom)], line, width: area.Width * 0.006);
            painter.Line([(x, area.Bottom), (x + area.Height, area.Top)], line, width: area.Width * 0.006);
        }
    }
}
