namespace Velmora.Art.Isometric.Props;

/// <summary>Where a car drives to, as the viewer sees it.</summary>
public enum Heading
{
    LowerRight,
    LowerLeft,
    UpperLeft,
    UpperRight,
}

/// <summary>What distinguishes a car from others, in cells.</summary>
public sealed record CarModel(SKColor Paint)
{
    public const double Width = 0.3;

    public double Length { get; init; } = 0.62;

    public double BodyHeight { get; init; } = 0.13;

    /// <summary>From where to where, counted from the tail.</summary>
    public (double Start, double End) Cabin { get; init; } = (0.13, 0.44);

    public double CabinHeight { get; init; } = 0.11;

    /// <summary>How many windows there are on a side.</summary>
    public int Panes { get; init; } = 1;

    /// <summary>Without a roof, one sees who drives.</summary>
    public bool IsOpen { get; init; }

    public SKColor? RoofSign { get; init; }

    public SKColor? Stripe { get; init; }

    public static implicit operator CarModel(SKColor paint) => new(paint);

    public (double X, double Y) SizeAlong(Heading heading) =>
        heading is Heading.LowerRight or Heading.UpperLeft ? (Length, Width) : (Width, Length);
}
