namespace Velmora.Server.Crimes.Jobs;

/// <summary>What people want from a player, and the box that fills with what he delivers.</summary>
public sealed class Orders : IDocument<Orders>
{
    public static DocumentKind<Orders> Kind { get; } = new("orders", StoredForms.Default.Orders);

    /// <summary>One for each open slot. When one ends, the next takes its place behind all others.</summary>
    public List<Job> Jobs { get; set; } = [];

    public int LastId { get; set; }

    /// <summary>Delivered jobs that count for the next box.</summary>
    public int InBox { get; set; }

    /// <summary>Until then no job counts.</summary>
    public Countdown BoxRests { get; set; }
}
