namespace Velmora.Art.Scenery;

/// <summary>All that one sees of a car on the other side of the water.</summary>
public static class CarLights
{
    public const float Size = 44;

    public static readonly Picture Front = Create("car_front", Palette.PaleGold);

    public static readonly Picture Back = Create("car_back", Palette.Red);

    private static Picture Create(string name, SKColor light) => new(name, painter =>
    {
        const double Middle = Size / 2;
        painter.Glow(Middle, Middle, 22, 14, light, 0.8);
        painter.Rectangle(Middle - 8, Middle - 2.5, 16, 5, light.Lighter(0.5), radius: 2.5);
    });
}
