namespace Velmora;

/// <summary>The packs that the shop puts into its window.</summary>
public enum E_ShopPackType
{
    unknown, pack_ready_for_pvp, red_criminal, blue_criminal, green_criminal, great_help, helpful_tokens, attack,
    combination_box, quick_journey, good_recruit, crime_box, blue_glue, red_hot, mean_green, quick_fix,
    legendary_madness, random_read, bookcase, expansion_pack, production_tools, a_good_bet,
}

/// <summary>A guaranteed pack gives all that it shows, a gamble some of it.</summary>
public enum E_PackType { none, guaranteed, gamble }

public enum E_AvatarType { unknown, avatar, background }
