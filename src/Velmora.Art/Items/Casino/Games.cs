namespace Velmora.Art.Items.Casino;

/// <summary>The games of the casino that have no machine of their own. In a box of 100 by 100.</summary>
internal static class Games
{
    /// <summary>Higher or lower: one card up, one card down.</summary>
    public static void Cards(Painter icon)
    {
        icon.At(27, 42, scale: 1, degrees: -8, () => Card(icon, Palette.Green, Emblem.Spade, [(0, -14), (17, 14), (-17, 14)]));
        icon.At(72, 57, scale: 1, degrees: 8, () => Card(icon, Palette.Red, Emblem.Heart, [(0, 22), (17, -6), (-17, -6)]));
    }

    private static void Card(Painter icon, SKColor colour, SKPath suit, Point[] arrow)
    {
        icon.Solid(Shape.Rectangle(-24, -38, 48, 76, radius: 8), Rgb(0xf6f0ff), shadowWidth: 7);
        icon.Fill(suit.Placed(-20, -34, scale: 0.17), suit == Emblem.Heart ? Palette.Red : Rgb(0x2a1f5e));
        icon.Polygon(arrow, colour);
    }
}
