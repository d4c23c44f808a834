namespace Velmora.Art.Skin;

/// <summary>One of the letters that rise from whoever sleeps.</summary>
public sealed record Snore : Piece
{
    public override SKRect Reach(SKRect area) => area.Grown(area.Width * 0.27f, area.Width * 0.27f);

    public override void Draw(Painter painter, SKRect area)
    {
        Point[] letter = [(area.Left, area.Top), (area.Right, area.Top), (area.Left, area.Bottom), (area.Right, area.Bottom)];
        painter.Line(letter, Palette.Ink, width: area.Width * 0.54);
        painter.Line(letter, Palette.White, width: area.Width * 0.28);
    }
}
