using static Velmora.E_AttributeColor;
using static Velmora.E_BossType;
using static Velmora.E_RarityType;

namespace Velmora;

/// <summary>How rare a boss is and which colour it fights for. Whoever is rarer looks the part.</summary>
public static class BossRank
{
    private static readonly Dictionary<E_BossType, Rank<E_BossType>> ranks = Rank<E_BossType>.ByMember(
        new(rarity_legendary, red,
            boss_bugsy, boss_harry, boss_vesna, boss_regina),
        new(rarity_legendary, green,
            boss_artie, boss_cormac, boss_rex, boss_kiran),
        new(rarity_legendary, blue,
            boss_kofi, boss_echo, boss_magnus, boss_hilda),
        new(rarity_epic, red,
            boss_zuri, boss_rosa, boss_isla, boss_hana, boss_margot),
        new(rarity_epic, green,
            boss_amara, boss_lucho, boss_nia, boss_wade, boss_vex),
        new(rarity_epic, blue,
            boss_otto, boss_mako, boss_celeste, boss_carlotta, boss_basil),
        new(rarity_rare, red,
            boss_nicholas, boss_dario, boss_dorian, boss_lola, boss_sabine, boss_dash, boss_augustus),
        new(rarity_rare, green,
            boss_nadia, boss_samuel, boss_pia, boss_miles, boss_wilma),
        new(rarity_rare, blue,
            boss_june, boss_skye, boss_hugo, boss_esme, boss_yuri, boss_gunnar),
        new(rarity_uncommon, red,
            boss_tyron, boss_lou, boss_ruby, boss_roxy, boss_odile, boss_dixie, boss_silas),
        new(rarity_uncommon, green,
            boss_bruno, boss_mateo, boss_theo, boss_minka, boss_agnes, boss_otis),
        new(rarity_uncommon, blue,
            boss_ferdinand, boss_richie, boss_ingrid, boss_viktor, boss_dex, boss_mortimer),
        new(rarity_common, red,
            boss_enzo, boss_bo, boss_wanda, boss_percy, boss_tito, boss_helper_3, boss_helper_5, boss_helper_8),
        new(rarity_common, green,
            boss_finn, boss_leo, boss_gus, boss_jax, boss_pip, boss_tomas, boss_helper_1, boss_helper_6,
            boss_helper_9),
        new(rarity_common, blue,
            boss_marina, boss_earl, boss_desmond, boss_chip, boss_florian, boss_helper_2, boss_helper_4,
            boss_helper_7, boss_helper_10));

    public static Rank<E_BossType> Of(E_BossType p_boss) => ranks[p_boss];
}
