using static Velmora.E_EmpireBuildingType;

namespace Velmora.Server.Residents;

/// <summary>What a visitor sees of a resident's city. It is worked out anew each time, so nobody can change it.</summary>
internal static class ResidentCity
{
    /// <summary>At which levels of the headquarters people usually build the first one, the second and so on.</summary>
    private static readonly (E_EmpireBuildingType Type, int[] Levels)[] Habits =
    [
        (boss_mansion, [1]), (hospital, [1]), (boss_training_camp, [2]), (research_lab, [3]), (casino, [6]),
        (simple_villa, [7, 9, 11, 13, 16, 20]), (temple, [14]), (academy, [19]), (university, [22]),
        (weapon_storage, [1]), (weapon_repair_shop, [1]), (simple_house, [4, 8, 12, 17]), (workshop, [6]),
        (assembly_point, [7]), (library, [12]), (private_lyceum, [10]), (church, [14]), (storehouse_cash, [8]),
        (storehouse_weed, [9]), (storehouse_concrete, [10]), (storehouse_steel, [11]),
    ];

    private static readonly E_EmpireBuildingType[] Ornaments = [flowerbed, bushes, pine_tree, palm_tree, red_maple_tree];

    public static City Build(Economy economy, Resident resident)
    {
        var headquarters = resident[Milestone.headquarter];
        var lots = CityPlan.Lots.Take(CityPlan.START_LOTS + Math.Max(0, headquarters - 5)).ToList();
        var city = new City { Lots = lots.ConvertAll(lot => lot.id) };
        var cells = (
            from lot in lots
            from x in Enumerable.Range(lot.x, lot.width)
            from y in Enumerable.Range(lot.y, lot.height)
            orderby (x * x) + (y * y)
            select (x, y)).ToList();
        var free = cells.ToHashSet();
        foreach (var start in economy.StartCity.Values)
        {
            Add(start.Type, (start.X, start.Y));
        }

        foreach (var (type, levels) in Habits.Where(one => economy.Buildings.ContainsKey(one.Type)))
        {
            for (var i = 0; i < levels.Count(level => level <= headquarters); i++)
            {
                AddSomewhere(type);
            }
        }

        for (var i = 0; i < headquarters; i++)
        {
            AddSomewhere(resident.Luck.In(8).In(i).Of(Ornaments));
        }

        return city;

        // As near to the middle as there is room.
        void AddSomewhere(E_EmpireBuildingType type)
        {
            var index = cells.FindIndex(corner => free.IsSupersetOf(Footprints.CellsOf(type, corner)));
            if (index >= 0)
            {
                Add(type, cells[index]);
            }
        }

        void Add(E_EmpireBuildingType type, (int X, int Y) corner)
        {
            var highest = economy.Buildings.GetValueOrDefault(type)?.Levels.Count ?? 1;
            city.Add(type, Math.Min(headquarters, highest), corner.X, corner.Y);
            free.ExceptWith(Footprints.CellsOf(type, corner));
        }
    }
}
