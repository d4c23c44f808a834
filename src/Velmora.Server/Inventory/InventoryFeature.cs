namespace Velmora.Server.Inventory;

internal static class InventoryFeature
{
    public static readonly Feature Feature = new() { Requests = [new("user_inventory", ListItems) { IsVital = true }] };

    private static Json ListItems(Turn turn)
    {
        var owned = turn.Player.Bag.Items.Where(item => item.Value > 0);
        var items = owned.ToLookup(item => turn.Economy.Items[item.Key].List);
        return new Json
        {
            ["crime_loot"] = [.. items["crime_loot"].Select(Describe)],
            ["resources"] = [.. items["resources"].Select(Describe)],
            ["production_materials"] = [.. items["production_materials"].Select(Describe)],
            ["training_materials"] = [.. items["training_materials"].Select(Describe)],
            ["researches"] = new Json(),
        };

        Json Describe(KeyValuePair<E_ItemType, int> item) => new()
        {
            ["item"] = item.Key.ToString()["item_".Length..],
            ["amount"] = item.Value,
            ["rarity"] = turn.Economy.Items[item.Key].Rarity,
        };
    }
}
