using static Velmora.E_AttributeColor;
using static Velmora.E_ConfrontationResult;

namespace Velmora.Managers;

/// <summary>Green beats blue, blue beats red, red beats green.</summary>
public static class BattleMechanics
{
    public static E_ConfrontationResult GetResult(E_AttributeColor p_color, E_AttributeColor p_other) => (p_color, p_other) switch
    {
        (green, blue) or (blue, red) or (red, green) => Beats,
        (blue, green) or (red, blue) or (green, red) => Loses,
        _ => E_ConfrontationResult.Equals,
    };

    /// <summary>What a hit is multiplied by.</summary>
    public static float Effect(E_ConfrontationResult p_result) => p_result switch
    {
        Beats => 1.25f,
        Loses => 0.75f,
        _ => 1,
    };
}
