namespace Velmora;

public enum E_CurrencyType { free, cash, gold, ticket, casino_chips, world_recruit_token }

public enum E_CashPack { pack1, pack2, pack3, pack4, pack5, pack6 }

public enum E_AvatarType { unknown, avatar, background }

public enum E_ShopPackType
{
    unknown, pack_ready_for_pvp, red_criminal, blue_criminal, green_criminal, great_help, helpful_tokens, attack,
    combination_box, quick_journey, good_recruit, crime_box, blue_glue, red_hot, mean_green, quick_fix,
    legendary_madness, random_read, bookcase, expansion_pack, production_tools, a_good_bet,
}

/// <summary>Who stands beside lessons, offers and card tables. An offer names them by their number.</summary>
public enum E_AnimatedCharacter
{
    none, guyWithGoldenGun, ladyWithRedDress, guyWithCoat, guyWithArmyPants, ladyLatina, ladyJob, guyInSuit,
    collegeGirl, stripteaseGirl,
}
