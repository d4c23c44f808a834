using Velmora.Art.Isometric;

namespace Velmora.Art;

/// <summary>A picture that stands on the map, on a square of so many cells a side.</summary>
public sealed class Building(string name, int cells, Action<Site> recipe)
    : Picture(name, painter => recipe(new Site(painter)))
{
    public int Cells { get; } = cells;
}
