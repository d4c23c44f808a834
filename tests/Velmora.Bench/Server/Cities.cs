using Velmora.Server.Empire;
using Velmora.Server.Turns;
using static Velmora.E_EmpireBuildingType;

namespace Velmora.Bench;

internal static class Cities
{
    /// <summary>Puts so many buildings on all the land there is, besides the headquarter.</summary>
    public static void Fill(City city, int count, DateTime now)
    {
        city.Lots = [.. Enumerable.Range(1, 12)];
        int[] starts = [-6, 9, -21];
        var places =
            from blockX in starts
            from blockY in new[] { -6, -21 }
            from x in Enumerable.Range(0, 4)
            from y in Enumerable.Range(0, 6)
            select (X: blockX + 3 * x, Y: blockY + 2 * y);
        foreach (var (i, (x, y)) in places.Take(count).Index())
        {
            var type = i == 0 ? city_block : i % 8 == 1 ? weed_farm : simple_house;
            var building = city.Add(type, level: 1 + i % 8, x, y);
            (building.ProduceType, building.Production) = (5, new Countdown(now));
        }

        city.Add(headquarter, level: 10, x: -2, y: 13);
    }
}
