namespace Velmora.Balancing.Parts;

/// <summary>Where there is still room in a city.</summary>
internal sealed class Ground
{
    /// <summary>Room for a ring around the map.</summary>
    private const int Margin = 1;

    private readonly bool[,] _free = new bool[
        CityPlan.MAX_X - CityPlan.MIN_X + 2 * Margin, CityPlan.MAX_Y - CityPlan.MIN_Y + 2 * Margin];

    private readonly List<(int X, int Y)> _land = [];
    private readonly Dictionary<int, (int X, int Y)?> _best = [];

    public Ground(Server.Empire.City city)
    {
        foreach (var lot in CityPlan.Lots.Where(lot => city.Lots.Contains(lot.id)))
        {
            for (var x = lot.x; x < lot.x + lot.width; x++)
            {
                for (var y = lot.y; y < lot.y + lot.height; y++)
                {
                    _land.Add((x - CityPlan.MIN_X + Margin, y - CityPlan.MIN_Y + Margin));
                }
            }
        }

        _land.ForEach(cell => _free[cell.X, cell.Y] = true);
        foreach (var (x, y) in city.Buildings.SelectMany(building => Footprints.CellsOf(building.Type, (building.X, building.Y))))
        {
            _free[x - CityPlan.MIN_X + Margin, y - CityPlan.MIN_Y + Margin] = false;
        }
    }

    /// <summary>How many cells.</summary>
    public int Free => _land.Count(cell => _free[cell.X, cell.Y]);

    /// <summary>Where it touches most, so that there is room left for big ones.</summary>
    public (int X, int Y)? Find(E_EmpireBuildingType type)
    {
        var size = Footprints.SizeOf(type);
        if (!_best.TryGetValue(size, out var best))
        {
            var most = -1;
            foreach (var (x, y) in _land.Where(corner => CountFree(corner.X, corner.Y, size) == size * size))
            {
                var touching = (size + 2) * (size + 2) - CountFree(x - Margin, y - Margin, size + 2);
                if (touching > most)
                {
                    (most, best) = (touching, (x + CityPlan.MIN_X - Margin, y + CityPlan.MIN_Y - Margin));
                }
            }

            _best[size] = best;
        }

        return best;
    }

    /// <summary>In a square.</summary>
    private int CountFree(int left, int top, int size)
    {
        var count = 0;
        for (var x = left; x < Math.Min(left + size, _free.GetLength(0)); x++)
        {
            for (var y = top; y < Math.Min(top + size, _free.GetLength(1)); y++)
            {
                count += _free[x, y] ? 1 : 0;
            }
        }

        return count;
    }
}
