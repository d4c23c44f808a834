namespace Velmora.Art.Items.Supplies;

/// <summary>
/// What comes in sizes. The smallest pack is one box, the largest is a pallet: the number of boxes says the size.
/// </summary>
internal static class Packs
{
    private static readonly SKColor Hospital = Rgb(0xe6fbff);
    private static readonly SKColor Repair = Rgb(0xff8f3a);

    // where the boxes of a pack stand and how large they are, back to front
    private static readonly (double X, double Y, double Size)[][] Piles =
    [
        [(50, 52, 0.8)],
        [(31, 33, 0.64), (65, 65, 0.7)],
        [(50, 28, 0.52), (27, 68, 0.55), (73, 68, 0.55)],
        [(28, 26, 0.5), (72, 26, 0.5), (28, 71, 0.54), (72, 71, 0.54)],
    ];

    public static void HospitalSmall(Painter icon) => Pile(icon, size: 0, HospitalBox);

    public static void HospitalMedium(Painter icon) => Pile(icon, size: 1, HospitalBox);

    public static void HospitalLarge(Painter icon) => Pile(icon, size: 2, HospitalBox);

    public static void HospitalHuge(Painter icon) => Pile(icon, size: 3, HospitalBox);

    public static void RepairSmall(Painter icon) => Pile(icon, size: 0, RepairBox);

    public static void RepairMedium(Painter icon) => Pile(icon, size: 1, RepairBox);

    public static void RepairLarge(Painter icon) => Pile(icon, size: 2, RepairBox);

    public static void RepairHuge(Painter icon) => Pile(icon, size: 3, RepairBox);

    public static void Shield3Hours(Painter icon) => Shield(icon, "3H", Rgb(0xd07a45));

    public static void Shield1Day(Painter icon) => Shield(icon, "1D", Palette.Blue);

    public static void Shield2Days(Painter icon) => Shield(icon, "2D", Rgb(0x9a5cf5));

    public static void Shield7Days(Painter icon) => Shield(icon, "7D", Palette.Gold);

    private static void Pile(Painter icon, int size, Action<Painter> drawBox)
    {
        foreach (var (x, y, scale) in Piles[size])
        {
            icon.At(x, y, scale, degrees: 0, () => drawBox(icon));
        }
    }

    private static void HospitalBox(Painter icon)
    {
        icon.Solid(Shape.Rectangle(-40, -36, 80, 72, radius: 9), Hospital, shadowWidth: 13);
        icon.Plus(-4, 0, 23, Rgb(0x14b89a));
    }

    private static void RepairBox(Painter icon)
    {
        icon.Solid(Shape.Rectangle(-40, -36, 80, 72, radius: 9), Repair, shadowWidth: 13);
        icon.Fill(Emblem.Wrench.Placed(-33, -29, scale: 0.56), Rgb(0x4a2460));
    }

    private static void Shield(Painter icon, string duration, SKColor colour)
    {
        icon.Solid(Ornaments.Shield, colour, shadowWidth: 14);
        icon.Text(
            duration, 47, 68, TextStyle.Title(50, colour == Palette.Gold ? Rgb(0x6a3410) : Palette.White).Centred);
    }
}
