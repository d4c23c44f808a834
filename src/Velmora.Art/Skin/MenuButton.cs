namespace Velmora.Art.Skin;

/// <summary>A button of the bottom menu. The open one rises over the bar.</summary>
public sealed record MenuButton(Picture Icon, string Text, bool IsOpen = false) : Piece
{
    public string? Badge { get; init; }

    public override void Draw(Painter painter, SKRect area)
    {
        if (IsOpen)
        {
            DrawOpen(painter, area);
            return;
        }

        painter.Place(Icon, area.MidX - 52, area.Top + 16, scale: 1.04);
        painter.Text(Text, area.MidX, area.Bottom - 26, TextStyle.Title(39, Rgb(0xd8d0ff)).Centred);
        if (Badge is not null)
        {
            new Badge(Badge).DrawAt(painter, area.MidX + 56, area.Top + 28);
        }
    }

    private void DrawOpen(Painter painter, SKRect area)
    {
        Point[] outline =
        [
            (area.Left - 6, area.Bottom),
            (area.Left - 6, area.Top - 26),
            (area.Left + 20, area.Top - 52),
            (area.Right - 20, area.Top - 52),
            (area.Right + 6, area.Top - 26),
            (area.Right + 6, area.Bottom),
        ];
        painter.Glow(area.MidX, area.Top - 20, area.Width * 0.9, 120, Palette.Gold, strength: 0.35);
        painter.Polygon(outline, Brush.Down(Rgb(0x6a55e6), Rgb(0x2a1f7c)));
        painter.Line(outline, Palette.Gold, width: 4.5);
        painter.Place(Icon, area.MidX - 76, area.Top - 62, scale: 1.52);
        painter.Text(Text, area.MidX, area.Bottom - 26, TextStyle.Title(48, Palette.PaleGold).Centred);
    }
}
