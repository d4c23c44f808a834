using static Velmora.E_CrimeBuildingType;

namespace Velmora;

/// <summary>The yards of the old port in which depots turn up. The helicopter counts its way in these cells.</summary>
public static class PortPlan
{
    private static readonly (int x, int y)[] yards =
    [
        (-53, -17), (-45, -33), (-33, -1), (-26, -18), (-9, 9), (-46, -45), (-21, -26), (-30, -54), (-16, -62), (-5, -37),
        (14, -27), (-9, 29), (-2, 11), (10, 15), (-3, -10), (11, 2), (27, 17), (30, -6), (45, 3),
    ];

    /// <summary>From depot_1 on.</summary>
    public static IReadOnlyList<(int x, int y)> Yards => yards;

    public static bool IsDepot(this E_CrimeBuildingType p_place) => p_place < none;

    public static (int x, int y) YardOf(E_CrimeBuildingType p_depot) => yards[(int)p_depot];
}
