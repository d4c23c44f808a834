namespace Velmora.Server.WeeklyLeague;

/// <summary>How a player gets on in the weekly leagues.</summary>
public sealed class Contender : IDocument<Contender>
{
    public static DocumentKind<Contender> Kind { get; } = new("contender", StoredForms.Default.Contender);

    /// <summary>The present one, or the last.</summary>
    public long? Group { get; set; }
    public int GainedLastWeek { get; set; }

    /// <summary>The groups for whose end the player hasn't been rewarded, the oldest first.</summary>
    public List<long> Prizes { get; set; } = [];

    /// <summary>The place that the player knows of, and since when.</summary>
    public int Place { get; set; }
    public DateTime Told { get; set; }
}
