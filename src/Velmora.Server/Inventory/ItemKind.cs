namespace Velmora.Server.Inventory;

/// <param name="List">In which list of the inventory it is.</param>
/// <param name="Rarity">In stars.</param>
public sealed record ItemKind(E_ItemType Type, string List, int Rarity)
{
    internal static ItemKind Read(Row row) =>
        new(row.One<E_ItemType>("item", prefix: "item_"), row.Text("list"), row.Number("rarity", least: 1));
}
