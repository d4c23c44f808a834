namespace Velmora.Art.Skin;

/// <summary>A scrap of white paper, for particles that give it a colour.</summary>
public sealed record Confetti : Piece
{
    public override void Draw(Painter painter, SKRect area) =>
        painter.Rectangle(area.Left, area.Top + area.Height * 0.25, area.Width, area.Height * 0.5, Palette.White, radius: area.Width * 0.1);
}
