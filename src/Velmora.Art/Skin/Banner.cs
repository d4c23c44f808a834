namespace Velmora.Art.Skin;

/// <summary>A wide card for an offer: light falls on what it shows from the right. The most valuable ones are gold.</summary>
public sealed record Banner(Tone Tone) : Piece
{
    private const double Cut = 24;

    /// <summary>Its light falls on the middle.</summary>
    public bool IsCentred { get; init; }

    public override SKRect Reach(SKRect area) => area.Grown(left: 4, top: 3, right: 4, bottom: 14);

    public override void Draw(Painter painter, SKRect area)
    {
        var colours = ToneColours.Of(Tone);
        var deep = colours.Bottom.Darker(0.45);
        var dark = deep.Darker(0.35);
        var shape = Shape.CutCorners(area, Cut);
        Point light = (area.Left + area.Width * (IsCentred ? 0.5 : 0.74), area.MidY);
        painter.Fill(shape.Moved(0, 11), colours.Lip.Darker(0.3));
        painter.Fill(shape, Brush.Across(dark, deep, IsCentred ? dark : colours.Bottom));
        painter.Framed(shape, () =>
        {
            painter.Glow(light.X, light.Y, area.Width * 0.42, area.Height * 0.95, colours.Top, strength: 0.75);
            painter.Fill(Shape.Rays(light, reach: Math.Max(area.Width, area.Height), count: 16, width: 0.18), colours.Edge.Opacity(0.12));
        });
        painter.Stroke(shape, Brush.Down(colours.Edge, colours.Top), width: 4);
        painter.Stroke(Shape.CutCorners(area.Grown(-9, -9), Cut - 5), colours.Edge.Opacity(0.35), width: 2);
    }
}
