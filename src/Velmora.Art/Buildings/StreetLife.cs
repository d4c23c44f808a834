namespace Velmora.Art.Buildings;

/// <summary>
/// Who is out at night on the streets behind a block. Cars stand along the kerb, some with their engine running: the lanes
/// stay free for those that drive.
/// </summary>
internal static class StreetLife
{
    private static readonly CarModel[] Cars =
    [
        Hue.CabinBlue, Hue.Mustard, Hue.Plum, Hue.SeaMetal, Hue.Coral, new(Hue.SignalYellow) { RoofSign = Palette.PaleGold },
        Hue.BrightViolet, Hue.Ivory,
    ];

    private static readonly SKColor[] Coats =
        [Hue.Plum, Hue.SeaMetal, Hue.Rust, Hue.BlueTiles, Hue.Coral, Hue.Mustard, Hue.Magenta, Hue.Taupe, Hue.Jade];

    public static void Draw(Site site, int land, int street, int kind)
    {
        DrawCars(site, land, street, kind);
        DrawPeople(site, land, street, kind);
    }

    private static void DrawCars(Site site, int land, int street, int kind)
    {
        const double Gap = 0.06;
        const double Length = 1.15;
        var (near, far) = (-CityGround.Kerb - Gap - CarModel.Width, CityGround.Kerb + Gap - street);
        double Along(double share) => kind == 0 ? land * share : land * (1 - share) - Length;
        (double X, double Y, Heading Heading, bool IsParked)[] places =
        [
            (Along(0.3), far, Heading.UpperLeft, true), (far, Along(0.46), Heading.LowerLeft, true),
            (near, Along(0.22), Heading.UpperRight, true), (Along(0.48), near, Heading.LowerRight, true),
            (Along(0.56), near, Heading.LowerRight, true), (land - Length, near, Heading.LowerRight, false),
            (far, land - Length, Heading.LowerLeft, false), (near, 0.5, Heading.UpperRight, false),
        ];
        for (var i = 0; i < places.Length; i++)
        {
            var (x, y, heading, isParked) = places[i];
            site.Car(x, y, Cars[(i + 3 * kind) % Cars.Length], heading, isParked);
        }
    }

    private static void DrawPeople(Site site, int land, int street, int kind)
    {
        // on the crossings, under the lamps, and on the other side
        (double X, double Y)[] places =
        [
            (land - 0.2, -1.9), (land - 0.1, -1.2), (-1.5, land - 0.15), (land * 0.4, -0.24), (land * 0.43, -0.3),
            (-0.26, land * 0.36), (-0.3, land * 0.68), (land * 0.86, 0.4 - street), (0.35 - street, land * 0.6),
        ];
        for (var i = kind; i < places.Length; i++)
        {
            var coat = Coats[(i + 4 * kind) % Coats.Length];
            site.Passer(places[i].X, places[i].Y, coat, hat: i % 3 == 0 ? null : coat.Darker(0.35), size: 0.85);
        }
    }
}
