namespace Velmora.Server.Residents;

/// <summary>
/// All about the residents follows from this and the time. Beyond it only their accounts are stored, so players find them
/// as they find each other.
/// </summary>
public sealed class Town : IDocument<Town>
{
    public static DocumentKind<Town> Kind { get; } = new("town", StoredForms.Default.Town);

    public int Seed { get; set; }

    /// <summary>A Monday's first moment, by the clock of the machine.</summary>
    public DateTime Founded { get; set; }

    /// <summary>When the accounts were last brought up to date.</summary>
    public DateTime Looked { get; set; }

    /// <summary>The accounts of those who live here now, by flat.</summary>
    public Dictionary<string, long> Tenants { get; set; } = [];

    /// <summary>The residents' clans, by their names in the table.</summary>
    public Dictionary<string, long> Clans { get; set; } = [];

    public Luck LuckOf(string what) => new Luck((ulong)Seed).In(what);

    public double DaysUntil(DateTime now) => (now - Founded).TotalDays;

    /// <summary>The last of the days that come every so often from the first one on. If the server has travelled, that is the nearest.</summary>
    public DateTime LastDay(Turn turn, int every)
    {
        var first = turn.DayOf(Founded.AddDays(0.5));
        return turn.Today.AddDays(-((turn.Today - first).Days % every));
    }
}

/// <summary>Where a resident lives, which tells who it is.</summary>
/// <param name="Tenant">How many have lived there before.</param>
public sealed record Home(string Flat, int Tenant);
