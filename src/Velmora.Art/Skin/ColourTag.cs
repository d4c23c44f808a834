namespace Velmora.Art.Skin;

/// <summary>
/// Tells what a boss or a weapon fights for, with or without a level on it. Each colour has a shape of its own, for those who
/// can't tell red from green: a shield, a hexagon, a circle.
/// </summary>
public sealed record ColourTag(Tone Tone) : Piece
{
    public override SKRect Reach(SKRect area) => area.Grown(area.Width * 0.1 + 3, area.Height * 0.16 + 3);

    public override void Draw(Painter painter, SKRect area)
    {
        var colours = ToneColours.Of(Tone);
        using var shape = Outline(area);
        painter.Fill(shape, Brush.Down(colours.Top.Darker(0.06), colours.Bottom));
        painter.Stroke(shape, colours.Edge.Opacity(0.8), Math.Min(2.4, area.Height * 0.06));
    }

    private SKPath Outline(SKRect area)
    {
        var (width, height) = (area.Width, area.Height);
        return Tone switch
        {
            Tone.Green => Shape.Oval(area.MidX, area.MidY, width * 0.53, height * 0.58),
            Tone.Red => new Pen(area.Left, area.Top)
                .LineTo(area.Right, area.Top)
                .LineTo(area.Right, area.Top + height * 0.7)
                .LineTo(area.MidX, area.Bottom + height * 0.15)
                .LineTo(area.Left, area.Top + height * 0.7)
                .Close(),
            Tone.Blue => Shape.Polygon(
            [
                (area.Left + width * 0.16, area.Top), (area.Right - width * 0.16, area.Top), (area.Right + width * 0.09, area.MidY),
                (area.Right - width * 0.16, area.Bottom), (area.Left + width * 0.16, area.Bottom), (area.Left - width * 0.09, area.MidY),
            ]),
            _ => Shape.CutCorners(area, height * 0.24),
        };
    }
}
