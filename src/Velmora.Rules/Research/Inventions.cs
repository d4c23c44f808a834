using static Velmora.E_ItemType;

namespace Velmora;

/// <summary>Which booster comes with which research. Bandages need none.</summary>
public static class Inventions
{
    private static readonly IReadOnlyDictionary<E_ItemType, E_ResearchType> researches = new Dictionary<E_ItemType, E_ResearchType>
    {
        [item_first_aid_kit] = E_ResearchType.first_aid_kit,
        [item_med_kit] = E_ResearchType.med_kit,
        [item_team_recovery] = E_ResearchType.team_recovery_drink,
        [item_team_recovery_xl] = E_ResearchType.team_recovery_drink_xl,
        [item_grenade] = E_ResearchType.grenade,
        [item_grenade_he] = E_ResearchType.he_grenade,
        [item_homemade_bomb] = E_ResearchType.homemade_bomb,
        [item_c4] = E_ResearchType.c4_bomb,
        [item_dynamite] = E_ResearchType.dynamite,
        [item_explosive_belt] = E_ResearchType.explosive_belt,
        [item_energy_drink] = E_ResearchType.energy_drink,
        [item_flashbang] = E_ResearchType.flashbang,
        [item_revive_kit] = E_ResearchType.revive_kit,
        [item_revive_kit_team] = E_ResearchType.team_revive_kit,
    };

    extension(E_ItemType p_booster)
    {
        public E_ResearchType Research => researches.GetValueOrDefault(p_booster);
    }
}
