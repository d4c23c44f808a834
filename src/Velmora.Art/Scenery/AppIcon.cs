namespace Velmora.Art.Scenery;

/// <summary>What the game looks like on a desktop, also in sixteen pixels.</summary>
public static class AppIcon
{
    private const double Size = 256;

    public static readonly Picture View = new("app_icon", Paint, SKRect.Create((float)Size, (float)Size));

    private static void Paint(Painter painter)
    {
        Point[] letter = [(52, 92), (128, 214), (204, 92)];
        painter.Rectangle(4, 4, Size - 8, Size - 8, Brush.Down(Rgb(0x3a2386), Palette.Night), radius: 54);
        painter.Glow(128, 150, 120, Palette.Pink, 0.5);
        painter.Line(letter, Palette.Pink, width: 34);
        painter.Line(letter, Palette.Pink.Lighter(0.8), width: 13);
        painter.Fill(Emblem.Crown.Placed(84, 18, 0.88), Palette.Gold);
    }
}
