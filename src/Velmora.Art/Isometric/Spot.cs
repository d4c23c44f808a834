namespace Velmora.Art.Isometric;

/// <summary>
/// A place on the map in cells: x runs to the lower right, y to the lower left, z up. (0, 0) is the back corner.
/// A recipe writes it as (x, y, z).
/// </summary>
public readonly record struct Spot(double X, double Y, double Z = 0)
{
    /// <summary>Half the width of a cell on the picture, and the length of one unit up.</summary>
    public const double HalfCellWidth = 70.65;

    public const double HalfCellHeight = 50;

    /// <summary>A circle of radius 1 on the ground is an ellipse with these radii.</summary>
    public const double CircleWidth = 99.9;
    public const double CircleHeight = 70.65;

    public static implicit operator Spot((double X, double Y, double Z) place) => new(place.X, place.Y, place.Z);

    public static implicit operator Point(Spot spot) => new(
        (spot.X - spot.Y) * HalfCellWidth,
        (spot.X + spot.Y) * HalfCellHeight - spot.Z * HalfCellWidth);

    public Spot Up(double height) => this with { Z = Z + height };

    public Spot Towards(Spot other, double share) => new(
        X + (other.X - X) * share,
        Y + (other.Y - Y) * share,
        Z + (other.Z - Z) * share);
}
