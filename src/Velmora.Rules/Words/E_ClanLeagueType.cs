namespace Velmora;

/// <summary>The divisions of the clan league, the lowest first.</summary>
public enum E_ClanLeagueType
{
    none, bronze_1, bronze_2, bronze_3, silver_1, silver_2, silver_3, gold_1, gold_2, gold_3, platinum_1, platinum_2, platinum_3,
    diamond_1, diamond_2, diamond_3, diamond_4,
}
