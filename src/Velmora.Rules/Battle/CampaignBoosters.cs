using static Velmora.E_ItemType;

namespace Velmora;

/// <summary>What the computer may throw in the campaign: more in every area.</summary>
public static class CampaignBoosters
{
    private static readonly (int FromArea, E_ItemType Item)[] all =
    [
        (1, item_bandages),
        (1, item_grenade),
        (2, item_grenade_he),
        (3, item_first_aid_kit),
        (3, item_energy_drink),
        (3, item_flashbang),
        (4, item_homemade_bomb),
        (5, item_c4),
        (6, item_team_recovery),
        (7, item_med_kit),
        (8, item_revive_kit),
        (9, item_dynamite),
    ];

    public static IEnumerable<E_ItemType> Of(int p_area) => all.Where(one => one.FromArea <= p_area).Select(one => one.Item);
}
