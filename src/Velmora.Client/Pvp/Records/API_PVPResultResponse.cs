namespace Velmora.API.PVP;

/// <summary>What an attack has brought. What it says nothing about is -1.</summary>
public sealed class API_PVPResultResponse
{
    public int cash = -1;
    public int weed = -1;
    public int steel = -1;
    public int concrete = -1;
    public int trophies_diff = -1;

    /// <summary>The player's league from now on.</summary>
    public E_LeagueType league;

    /// <summary>How many victories count for the next chest.</summary>
    public int pvp_chest_counter = -1;

    /// <summary>In seconds, until victories count again.</summary>
    public int pvp_chest_next = -1;

    /// <summary>The things among the loot.</summary>
    public IReadOnlyList<SimpleItemData> LootList { get; set; } = [];
}
