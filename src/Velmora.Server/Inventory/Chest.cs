namespace Velmora.Server.Inventory;

/// <summary>What can be in a chest.</summary>
/// <param name="Chance">In per cent.</param>
public sealed record ChestLine(string Chest, Portion Content, int Chance)
{
    internal static ChestLine Read(Row row) => new(
        row.Text("chest"), row.Portion("item", "amount"), row.Number("chance", least: 1));
}

/// <summary>Chests by their names in the table.</summary>
public sealed class Chests
{
    public const string JobBox = "job_box", JobGift = "job_gift", GoldenMachine = "golden_machine_chest", Newcomer = "newcomer";

    private readonly ILookup<string, ChestLine> _lines;

    internal Chests(TableFolder tables) => _lines = tables.ReadList("chests", ChestLine.Read).ToLookup(line => line.Chest);

    public IEnumerable<ChestLine> this[string chest] => _lines[chest];

    /// <summary>Each line comes by its own chance.</summary>
    public IReadOnlyList<Portion> Open(string chest, Random chance) =>
        [.. _lines[chest].Where(line => chance.Hits(line.Chance)).Select(line => line.Content)];

    /// <summary>Just one of the lines.</summary>
    public Portion DrawOne(string chest, Random chance) => chance.Draw(_lines[chest], line => line.Chance).Content;
}
