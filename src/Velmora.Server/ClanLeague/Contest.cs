using System.Text.Json.Serialization;

namespace Velmora.Server.ClanLeague;

/// <summary>Up to five clans that play a league against each other.</summary>
public sealed class Contest : IDocument<Contest>
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    public static DocumentKind<Contest> Kind { get; } = new("clan_contest", StoredForms.Default.Contest);

    public DateTime Begins { get; set; }
    public DateTime Ends { get; set; }
    public List<ContestGoal> Goals { get; set; } = [];
    public List<ContestTeam> Teams { get; set; } = [];

    /// <summary>The best first, once it is over.</summary>
    public List<ContestResult> Results { get; set; } = [];

    [JsonIgnore]
    public bool IsSettled => Results.Count > 0;

    /// <summary>When the goals of a list count.</summary>
    public (DateTime From, DateTime To) TimeOf(ContestList list) => list is ContestList.FirstTwoDays
        ? (Begins, Begins + 2 * Day)
        : (Begins + ((int)list - 1) * Day, Begins + (int)list * Day);
}

/// <summary>The goals have a list for the first two days together, and one for each day.</summary>
public enum ContestList { FirstTwoDays, First, Second, Third }

/// <param name="Limit">How often it counts for a clan.</param>
public sealed record ContestGoal(E_ClanLeagueGoalType Type, ContestList List, int Limit);

/// <summary>Who is in it when it begins.</summary>
/// <param name="Players">How many of its members are real.</param>
public sealed record ContestTeam(long Clan, List<long> Residents, int Players);

/// <summary>How a clan came out, as it was then.</summary>
/// <param name="Medals">Afterwards.</param>
/// <param name="Won">Below 0 it has lost some.</param>
public sealed record ContestResult(
    long Clan, string Name, int Pattern, int Symbol, int Medals, int Won, int Score, E_ClanLeagueType Division);
