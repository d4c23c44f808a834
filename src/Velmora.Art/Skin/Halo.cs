namespace Velmora.Art.Skin;

/// <summary>Light round something that is to be tapped next.</summary>
public sealed record Halo : Piece
{
    private const double Gap = 6;
    private const double Cut = 18;
    private const double Width = 30;

    public override SKRect Reach(SKRect area) => area.Grown(Gap + Width, Gap + Width);

    public override void Draw(Painter painter, SKRect area)
    {
        var edge = Shape.CutCorners(area.Grown(Gap, Gap), Cut);
        painter.Stroke(edge, Palette.Gold.Opacity(0.16), width: Width);
        painter.Stroke(edge, Palette.Gold.Opacity(0.3), width: Width / 2);
        painter.Stroke(edge, Palette.PaleGold, width: 5);
    }
}
