namespace Velmora.Engine;

/// <summary>From one number to another; each particle gets its own between them.</summary>
public readonly record struct Between(double Least, double Most)
{
    public static implicit operator Between(double value) => new(value, value);

    public static implicit operator Between((double Least, double Most) pair) => new(pair.Least, pair.Most);

    internal double Draw(Random chance) => Least + (Most - Least) * chance.NextDouble();
}

/// <summary>What particles look like and how they fly.</summary>
public sealed record ParticleBurst(Look Picture)
{
    public int Count { get; init; } = 20;

    /// <summary>In seconds.</summary>
    public Between Life { get; init; } = (0.6, 1);

    /// <summary>Units a second.</summary>
    public Between Speed { get; init; } = (200, 500);

    /// <summary>In degrees: 0 to the right, 90 upwards.</summary>
    public Between Direction { get; init; } = (0, 360);

    public Between Size { get; init; } = (20, 40);

    /// <summary>What is left of the size in the end.</summary>
    public double EndSize { get; init; } = 1;

    /// <summary>Degrees a second.</summary>
    public Between Spin { get; init; }

    /// <summary>How much faster they fall each second.</summary>
    public double Weight { get; init; }

    /// <summary>White in the picture becomes this.</summary>
    public SKColor Colour { get; init; } = SKColors.White;

    /// <summary>How far from the middle they begin.</summary>
    public Between Distance { get; init; }

    internal double GreatestSize => Size.Most * Math.Max(1, EndSize);
}
