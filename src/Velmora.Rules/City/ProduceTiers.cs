using static Velmora.E_EmpireBuildingType;

namespace Velmora;

/// <summary>How long farms and factories can be told to produce, in minutes.</summary>
public static class ProduceTiers
{
    private static readonly int[] weed = [2, 15, 60, 300, 600, 1440];
    private static readonly int[] concrete = [5, 15, 60, 240, 480, 1440];
    private static readonly int[] steel = [3, 10, 30, 120, 720, 1440];

    /// <summary>Six lengths, or none for buildings that don't produce to order.</summary>
    public static IReadOnlyList<int> Of(E_EmpireBuildingType p_type) => p_type switch
    {
        weed_farm => weed,
        concrete_factory => concrete,
        steel_factory => steel,
        _ => [],
    };
}
