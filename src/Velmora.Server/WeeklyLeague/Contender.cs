namespace Velmora.Server.WeeklyLeague;

/// <summary>How a player gets on in the weekly leagues.</summary>
public sealed class Contender : IDocument<Contender>
{
    public static DocumentKind<Contender> Kind { get; } = new("contender", StoredForms.Default.Contender);

    /// <summary>The present one, or the last.</summary>
    public long? Group { get; set; }

    /// <summary>The group that the player has looked at.</summary>
    public long? Seen { get; set; }

    /// <summary>How the last week ended: with how much power, and how much of it was new. A newcomer has had none.</summary>
    public int? Power { get; set; }
    public int GainedLastWeek { get; set; }

    /// <summary>The groups for whose end the player hasn't been rewarded, the oldest first.</summary>
    public List<long> Prizes { get; set; } = [];

    /// <summary>The place that the player knows of, and when it was last compared.</summary>
    public int Place { get; set; }
    public DateTime Compared { get; set; }
}
