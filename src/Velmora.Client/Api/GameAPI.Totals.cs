namespace Velmora.API;

/// <summary>The player's totals. They come with most replies.</summary>
public sealed partial class GameAPI
{
    /// <summary>Sets every main value that a reply names. What it leaves out is as before.</summary>
    /// <param name="p_reply">Whatever the server says.</param>
    /// <param name="p_flying">What has been collected: its counter waits for the icons that fly to it.</param>
    private static void ApplyTotals(JSONNode p_reply, params E_ItemType[] p_flying)
    {
        var resources = SharedData.resourcesData;
        (string Name, Action<int> Live, Action<int>? Roll)[] totals =
        [
            ("gold", resources.ModifyGoldLive, resources.ModifyGoldRoll),
            ("corvane_power", resources.ModifyCorvanePower, null),
            ("cash", resources.ModifyCashLive, resources.ModifyCashRoll),
            ("weed", resources.ModifyWeedLive, resources.ModifyWeedRoll),
            ("concrete", resources.ModifyConcreteLive, resources.ModifyConcreteRoll),
            ("steel", resources.ModifySteelLive, resources.ModifySteelRoll),
            ("research_points", resources.ModifyResearchPointsLive, resources.ModifyResearchPointsRoll),
            ("respect", resources.ModifyRespectPointsLive, null),
            ("casino_chips", resources.ModifyCasinoChipsLive, null),
            ("boss_coins", resources.ModifyBossCoinsLive, null),
        ];
        foreach (var (name, live, roll) in totals)
        {
            if (p_reply[name].Exists)
            {
                var modify = p_flying.Any(item => $"{item}" == $"item_{name}") ? roll ?? live : live;
                modify(p_reply[name]);
            }
        }
    }
}
