namespace Velmora.Server.WeeklyLeague;

/// <summary>Thirty people of a league. Whoever gains most power until the week ends wins.</summary>
public sealed class WeeklyGroup : IDocument<WeeklyGroup>
{
    public const int Places = 30;

    public static DocumentKind<WeeklyGroup> Kind { get; } = new("weekly_group", StoredForms.Default.WeeklyGroup);

    public E_LeagueType League { get; set; }
    public DateTime Ends { get; set; }
    public List<WeeklyPlace> Rivals { get; set; } = [];

    /// <summary>How it ended, the first first. Empty until then.</summary>
    public List<Standing> Final { get; set; } = [];
}

/// <param name="Start">The power that somebody came with.</param>
public sealed record WeeklyPlace(long Player, int Start);

/// <param name="Score">The power gained since.</param>
public sealed record Standing(long Player, int Score);
