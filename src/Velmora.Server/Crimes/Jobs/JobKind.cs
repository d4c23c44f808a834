namespace Velmora.Server.Crimes.Jobs;

/// <summary>What people order.</summary>
/// <param name="Line">The number of what is said with it.</param>
/// <param name="Place">Where it has to be stolen.</param>
/// <param name="Kinds">So many kinds of things.</param>
/// <param name="Pieces">So many in all.</param>
/// <param name="After">So many jobs done.</param>
/// <param name="Extra">What it pays on top, in per cent.</param>
public sealed record JobKind(string Name, int Line, E_CrimeBuildingType Place, int Kinds, int Pieces, int After, int Extra)
{
    internal static JobKind Read(Row row) => new(
        row.Text("job"),
        row.Number("line", least: 1),
        row.One<E_CrimeBuildingType>("place"),
        row.Number("kinds", least: 1),
        row.Number("pieces", least: row.Number("kinds")),
        row.Number("after"),
        row.Number("extra"));
}

/// <param name="After">So many jobs open it.</param>
/// <param name="Wait">From a job that is done to the next one.</param>
public sealed record JobSlot(int Number, int After, TimeSpan Wait)
{
    internal static JobSlot Read(Row row) => new(row.Number("slot"), row.Number("after"), row.Time("wait"));
}
