namespace Velmora.Art.Quarters.Port;

/// <summary>A level rectangle of cells.</summary>
internal readonly record struct Plot(double X, double Y, double Width, double Depth)
{
    public double Right => X + Width;

    public double Front => Y + Depth;

    /// <summary>Whether its longer sides run to the lower left, not to the lower right.</summary>
    public bool RunsLeft => Depth > Width;

    public double Length => Math.Max(Width, Depth);

    public Plot Grown(double margin) => new(X - margin, Y - margin, Width + 2 * margin, Depth + 2 * margin);

    public bool Meets(Plot other) => X < other.Right && other.X < Right && Y < other.Front && other.Y < Front;

    public bool Contains(double x, double y) => x >= X && x <= Right && y >= Y && y <= Front;

    /// <summary>A place so far along its longer side, and so far from it.</summary>
    public Point Along(double distance, double aside) => RunsLeft ? (X + aside, Y + distance) : (X + distance, Y + aside);
}
