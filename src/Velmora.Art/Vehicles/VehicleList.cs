namespace Velmora.Art.Vehicles;

/// <summary>
/// What moves on the maps, from all sides that one sees of it. The origin is where it stands or hovers.
/// </summary>
internal static class VehicleList
{
    public static readonly SKColor Hull = Rgb(0x8f7dff);

    private static readonly string[] Winds =
        ["east", "north_east", "north", "north_west", "west", "south_west", "south", "south_east"];

    private static readonly (string Name, Heading Heading)[] Views =
    [
        ("bottom_left", Heading.LowerLeft), ("bottom_right", Heading.LowerRight),
        ("top_left", Heading.UpperLeft), ("top_right", Heading.UpperRight),
    ];

    private static readonly CarModel[] Cars =
    [
        new(Rgb(0xe8425a)),
        new(Hue.SignalYellow) { RoofSign = Palette.PaleGold },
        new(Rgb(0x3fb8a8)) { Cabin = (0.02, 0.5), CabinHeight = 0.2 },
        new(Rgb(0x5a48c8)) { Length = 0.84, Cabin = (0.16, 0.54) },
        new(Rgb(0xf0f0ff)) { Cabin = (0.1, 0.24), CabinHeight = 0.08, BodyHeight = 0.1, Stripe = Palette.Pink },
        new(Rgb(0x4a90f0)),
        new(Rgb(0x8fd04a)) { Length = 0.5, Cabin = (0.02, 0.36), CabinHeight = 0.13 },
        new(Hue.ForgeOrange) { Length = 0.74, Cabin = (0.34, 0.58) },
        new(Rgb(0x3a3fb0)) { RoofSign = Palette.Cyan, Stripe = Palette.White },
        new(Rgb(0xffb83a)) { Length = 1.1, BodyHeight = 0.19, Cabin = (0.02, 1.08), CabinHeight = 0.15, Panes = 6 },
        new(Rgb(0x3c2f6a)) { Length = 0.84, Cabin = (0.02, 0.6), CabinHeight = 0.13, Stripe = Palette.Gold },
        new(Rgb(0xfff0f8)) { Length = 0.74, BodyHeight = 0.2, Cabin = (0.02, 0.66), CabinHeight = 0.14, Panes = 2, RoofSign = Palette.Pink },
        new(Rgb(0xff6fb0)) { Cabin = (0.12, 0.38), IsOpen = true },
        new(Palette.Gold) { Length = 1, Cabin = (0.16, 0.72), Stripe = Palette.PaleGold },
    ];

    public static readonly Picture[] All =
    [
        .. Winds.Select(
            (wind, i) => new Picture($"helicopter_{wind}", painter => Helicopter.Paint(painter, i * 45, Hull))),
        .. Winds.Select((wind, i) =>
            new Picture($"helicopter_shadow_{wind}", painter => Helicopter.PaintShadow(painter, i * 45))),
        new("helicopter_rotor", Helicopter.PaintRotor), new("way_dot", WayDot), new("way_marker", WayMarker),
        .. Cars.SelectMany((car, i) => Views.Select(view => CarPicture($"car_{i + 1}_{view.Name}", car, view.Heading))),
    ];

    /// <summary>Many of them lead to where the helicopter flies.</summary>
    private static void WayDot(Painter painter)
    {
        painter.Dot(0, 3, 13, Palette.Ink.Opacity(0.6));
        painter.Dot(0, 0, 10, Palette.PaleGold);
    }

    private static void WayMarker(Painter painter)
    {
        painter.Ring(0, 0, 34, Palette.Ink.Opacity(0.5), width: 18);
        painter.Ring(0, 0, 34, Palette.Gold, width: 9);
        painter.Dot(0, 0, 13, Palette.Gold);
    }

    private static Picture CarPicture(string name, CarModel car, Heading heading) => new(name, painter =>
    {
        var (sizeX, sizeY) = car.SizeAlong(heading);
        new Site(painter).Car(-sizeX / 2, -sizeY / 2, car, heading);
    });
}
