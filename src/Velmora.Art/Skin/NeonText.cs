namespace Velmora.Art.Skin;

/// <summary>A word over a casino in glass tubes, as large as its area allows.</summary>
public sealed record NeonText(string Text, SKColor Light) : Piece
{
    private const double Size = 280;

    public override SKRect Reach(SKRect area) => area.Grown(area.Width * 0.1, area.Height * 0.2);

    public override void Draw(Painter painter, SKRect area)
    {
        var (letters, width) = Typefaces.CanWrite(Text) ? Lettering.Outline(Text, Typeface.Title, Size, spacing: 16) : Suits();
        var scale = Math.Min(area.Width / width, area.Height / Size);
        var word = letters.Placed(area.MidX - width * scale / 2, area.MidY + Size * scale * 0.35, scale);
        painter.Glow(area.MidX, area.MidY, area.Width * 0.6, area.Height * 0.7, Light, strength: 0.3);
        painter.Fill(word.Moved(6, 10), Palette.Ink.Opacity(0.7));
        painter.Fill(word, Brush.Down(Light.Darker(0.5), Light.Darker(0.75)));
        painter.Tube(word, Palette.Gold, width: 8 * scale);
    }

    /// <summary>Everybody can read these, on any machine.</summary>
    private static (SKPath Path, double Width) Suits() =>
        (Emblem.Spade.Placed(0, -Size * 0.75, Size / 125).With(Emblem.Heart.Placed(Size, -Size * 0.75, Size / 125)), Size * 1.8);
}
