namespace Velmora;

/// <summary>What somebody gets who has beaten all ten stages of an area.</summary>
/// <param name="Name">A thing, or a place that opens to the player.</param>
/// <param name="Amount">0 for a place.</param>
public sealed record AreaReward(string Name, int Amount = 0)
{
    private static readonly AreaReward[] all =
    [
        new("casino"),
        new("research_points", 200),
        new("gold", 50),
        new("cash", 20_000),
        new("book_rare", 5),
        new("gold", 75),
        new("book_epic", 2),
        new("cash", 30_000),
        new("book_legendary", 1),
        new("higher_lower"),
    ];

    /// <summary>Unknown for a place.</summary>
    public E_ItemType Item => WireWords.Read<E_ItemType>($"item_{Name}");

    /// <param name="p_area">From 1 on.</param>
    /// <returns>Nothing for an area that there isn't.</returns>
    public static AreaReward? Of(int p_area) => all.ElementAtOrDefault(p_area - 1);
}
