namespace Velmora.Art.Rooms;

/// <summary>A wooden floor, down to the lower edge of the screen. Where a room goes on in its mirror image, it does, too.</summary>
internal static class Boards
{
    private const double Length = FullScreen.Width / 3;

    /// <param name="painter">Paints the room.</param>
    /// <param name="top">Where the wall ends.</param>
    /// <param name="colours">From there to the player's feet.</param>
    public static void Lay(Painter painter, double top, params SKColor[] colours)
    {
        painter.Rectangle(0, top, FullScreen.Width, FullScreen.Height - top, Brush.Down(colours));
        var seam = Palette.Ink.Opacity(0.3);

        // The nearer a board, the broader.
        for (var (breadth, isOdd) = (40.0, false); top < FullScreen.Height; (top, breadth, isOdd) = (top + breadth, breadth * 1.14, !isOdd))
        {
            painter.Rectangle(0, top, FullScreen.Width, 5, seam);
            for (var x = isOdd ? Length : Length / 2; x < FullScreen.Width; x += Length)
            {
                painter.Rectangle(x - 2, top, 5, breadth, seam);
            }
        }
    }
}
