namespace Velmora;

/// <summary>What the player is told the amount of.</summary>
public enum E_ResourceType
{
    Cash, Weed, Concrete, Steel, Gold, CorvanePower, LootItem, ResearchPoints, RespectPoints, VipPoints,
    CasinoChips, BossCoins,
}
