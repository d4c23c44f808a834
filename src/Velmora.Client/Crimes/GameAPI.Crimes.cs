namespace Velmora.API;

public sealed partial class GameAPI
{
    /// <summary>Raiders and loot have come to a depot on the crimes map.</summary>
    public static readonly Signal<JSONNode> OnLootDepotSpawnAsync = new();
    public static readonly Signal<JSONNode> OnLootDepotUpdateAsync = new();
}
