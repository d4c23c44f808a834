namespace Velmora.Server.Inventory;

internal static class InventoryFeature
{
    public static readonly Feature Feature = new() { Requests = [new("user_inventory", ListItems) { IsVital = true }] };

    private static Json ListItems(Turn turn)
    {
        var owned = turn.Player.Bag.Items.Where(item => item.Value > 0);
        var items = owned.ToLookup(
            item => turn.Economy.Items[item.Key].List, item => turn.Describe(item.Key, item.Value));
        return new Json
        {
            ["crime_loot"] = [.. items["crime_loot"]],
            ["resources"] = [.. items["resources"]],
            ["production_materials"] = [.. items["production_materials"]],
            ["training_materials"] = [.. items["training_materials"]],
            ["researches"] = turn.Player.Knowledge.BoosterExtras(),
        };
    }
}
