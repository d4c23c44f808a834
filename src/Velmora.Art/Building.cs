namespace Velmora.Art;

/// <summary>A picture that stands on the map, on a square of so many cells a side.</summary>
public sealed class Building(string name, int cells, Action<Site> recipe)
    : Picture(name, painter => recipe(new Site(painter)))
{
    public int Cells { get; } = cells;

    /// <summary>What it is a picture of. A kind has several if it grows with its level or comes in colours.</summary>
    public string Kind { get; init; } = name;

    public int FromLevel { get; init; } = 1;
}
