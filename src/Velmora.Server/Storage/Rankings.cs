using System.Text.Json;

namespace Velmora.Server.Storage;

/// <summary>
/// An order of a kind's documents, such as players by trophies. SQLite keeps an index of it, so the best, a place or the
/// neighbours are found among many thousands without reading them.
/// </summary>
/// <param name="member">A number that each document has.</param>
/// <param name="within">A member by which they are told apart, with an order for each value, such as the country.</param>
public sealed class SortedBy<T>(string member, string? within = null)
    where T : class, IDocument<T>, new()
{
    internal string Name => string.Join("_by_", T.Kind.Name, within ?? "all", member).ToLowerInvariant();
    internal string Value => PathOf(member);
    internal string From => $"FROM document INDEXED BY {Name} WHERE kind = '{T.Kind.Name}'"
        + (within is null ? "" : $" AND {PathOf(within)} = @0");

    internal string Columns => within is null ? $"{Value} DESC, id" : $"{PathOf(within)}, {Value} DESC, id";

    internal string Within => within is null ? "NULL" : PathOf(within);

    private static string PathOf(string name) => $"data ->> '$.{JsonNamingPolicy.SnakeCaseLower.ConvertName(name)}'";
}

/// <summary>Answers from the indexes, as things stood before the turn.</summary>
internal sealed class Rankings(Database database)
{
    /// <summary>So far down places are always exact.</summary>
    private const int MostCounted = 1000;
    private const int AsksToRemember = 500;

    private readonly Dictionary<string, Ranking> _all = [];

    public List<long> Top<T>(SortedBy<T> by, int most, string? within)
        where T : class, IDocument<T>, new() =>
        Of(by).Top.Read(row => row.GetInt64(0), within, most);

    public List<long> Near<T>(SortedBy<T> by, int value, int most, string? within)
        where T : class, IDocument<T>, new() =>
        Of(by).Near.Read(row => row.GetInt64(0), within, most, value);

    public int? PlaceOf<T>(SortedBy<T> by, long id)
        where T : class, IDocument<T>, new()
    {
        var ranking = Of(by);
        return ranking.Own.Read(row => (Value: row.GetInt64(0), Within: row.GetValue(1)), id)
            .Select(own => (int?)(1 + CountAbove(ranking, own.Value, own.Within)
                + ranking.Level.Read(row => row.GetInt32(0), own.Within, id, own.Value)[0]))
            .SingleOrDefault();
    }

    /// <summary>What has been prepared in a transaction that failed isn't there.</summary>
    public void ForgetAll() => _all.Clear();

    /// <summary>
    /// To count from the top takes long for somebody far down. There nobody minds a place more or less, so it goes on from a value
    /// that was asked for lately.
    /// </summary>
    private static int CountAbove(Ranking ranking, long value, object within)
    {
        if (++ranking.Asked % AsksToRemember == 0)
        {
            ranking.Steps.Clear();
        }

        var start = ranking.Steps.Where(step => step.Within.Equals(within) && step.Value >= value)
            .DefaultIfEmpty(new Step(within, long.MaxValue, 0)).MinBy(step => step.Value)!;
        var above = start.Above + ranking.Between.Read(row => row.GetInt32(0), within, value, start.Value)[0];
        if (above > MostCounted && start.Value > value)
        {
            ranking.Steps.Add(new Step(within, value, above));
        }

        return above;
    }

    private Ranking Of<T>(SortedBy<T> by)
        where T : class, IDocument<T>, new()
    {
        if (!_all.TryGetValue(by.Name, out var ranking))
        {
            var (value, from) = (by.Value, by.From);
            database.Prepare(
                $"CREATE INDEX IF NOT EXISTS {by.Name} ON document ({by.Columns}) WHERE kind = '{T.Kind.Name}'").Run();
            _all[by.Name] = ranking = new Ranking(
                Top: database.Prepare($"SELECT id {from} ORDER BY {value} DESC, id LIMIT @1"),
                Near: database.Prepare($"""
                    SELECT id FROM (
                        SELECT * FROM (SELECT id, {value} AS value {from} AND {value} >= @2 ORDER BY {value} LIMIT @1)
                        UNION ALL
                        SELECT * FROM (SELECT id, {value} AS value {from} AND {value} < @2 ORDER BY {value} DESC LIMIT @1))
                    ORDER BY abs(value - @2), id LIMIT @1
                    """),
                Own: database.Prepare(
                    $"SELECT {value}, {by.Within} FROM document WHERE kind = '{T.Kind.Name}' AND id = @0"),
                Between: database.Prepare($"SELECT count(*) {from} AND {value} > @1 AND {value} <= @2"),
                Level: database.Prepare($"SELECT count(*) {from} AND {value} = @2 AND id < @1"));
        }

        return ranking;
    }

    private sealed record Ranking(Statement Top, Statement Near, Statement Own, Statement Between, Statement Level)
    {
        public List<Step> Steps { get; } = [];

        public int Asked { get; set; }
    }

    /// <param name="Above">How many have more than this value.</param>
    private sealed record Step(object Within, long Value, int Above);
}
