namespace Velmora.Engine;

/// <summary>Distances on four sides. Written as one number for all of them, or as (across, up and down).</summary>
public readonly record struct Sides(double Left, double Top, double Right, double Bottom)
{
    public double Across => Left + Right;

    public double UpDown => Top + Bottom;

    public static implicit operator Sides(double all) => new(all, all, all, all);

    public static implicit operator Sides((double Across, double UpDown) pair) =>
        new(pair.Across, pair.UpDown, pair.Across, pair.UpDown);
}
