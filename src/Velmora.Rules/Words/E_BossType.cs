namespace Velmora;

/// <summary>Every boss. On the wire the name stands without "boss_".</summary>
public enum E_BossType
{
    boss_unknown, boss_nicholas, boss_bugsy, boss_harry, boss_ferdinand, boss_artie, boss_tyron, boss_richie,
    boss_lou, boss_gus, boss_pia, boss_basil, boss_carlotta, boss_samuel, boss_otto, boss_augustus, boss_kofi,
    boss_viktor, boss_finn, boss_dario, boss_nadia, boss_zuri, boss_dex, boss_ruby, boss_mako, boss_bruno, boss_jax,
    boss_pip, boss_roxy, boss_miles, boss_echo, boss_skye, boss_bo, boss_tito, boss_vex, boss_vesna, boss_amara,
    boss_rosa, boss_june, boss_ingrid, boss_odile, boss_leo, boss_celeste, boss_dorian, boss_margot, boss_otis,
    boss_sabine, boss_kiran, boss_regina, boss_hugo, boss_lola, boss_percy, boss_florian, boss_silas, boss_nia,
    boss_rex, boss_marina, boss_wade, boss_dixie, boss_yuri, boss_wilma, boss_mateo, boss_isla, boss_gunnar,
    boss_tomas, boss_dash, boss_earl, boss_hilda, boss_enzo, boss_mortimer, boss_lucho, boss_magnus, boss_esme,
    boss_theo, boss_cormac, boss_hana, boss_minka, boss_desmond, boss_chip, boss_agnes, boss_wanda, boss_helper_1,
    boss_helper_2, boss_helper_3, boss_helper_4, boss_helper_5, boss_helper_6, boss_helper_7, boss_helper_8,
    boss_helper_9, boss_helper_10,
}
