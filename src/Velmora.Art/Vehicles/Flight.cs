namespace Velmora.Art.Vehicles;

/// <summary>The player's helicopter from so many sides that it can turn.</summary>
public static class Flight
{
    /// <summary>From one to the next it turns by 15 degrees; the first looks to the right, the next ones away from the viewer.</summary>
    public const int Views = 24;

    /// <summary>Without a rotor: that turns by itself.</summary>
    public static IReadOnlyList<Picture> Hulls { get; } =
        FromAllSides("hull", (painter, degrees) => Helicopter.Paint(painter, degrees, VehicleList.Hull));

    public static IReadOnlyList<Picture> Shadows { get; } = FromAllSides("hull_shadow", Helicopter.PaintShadow);

    private static Picture[] FromAllSides(string name, Action<Painter, double> paint) =>
        [.. Enumerable.Range(0, Views).Select(view => new Picture($"{name}_{view}", painter => paint(painter, view * 360.0 / Views)))];
}
