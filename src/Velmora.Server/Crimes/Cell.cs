namespace Velmora.Server.Crimes;

/// <summary>A place on the crimes map.</summary>
public readonly record struct Cell(int X, int Y)
{
    public static implicit operator Cell((int X, int Y) cell) => new(cell.X, cell.Y);

    public double DistanceTo(Cell other) => double.Hypot(other.X - X, other.Y - Y);

    /// <summary>On the straight way there.</summary>
    public Cell Towards(Cell other, double share) =>
        new((int)Math.Round(X + (other.X - X) * share), (int)Math.Round(Y + (other.Y - Y) * share));

    internal Value ToValue() => [X, Y];
}
