namespace Velmora.Server.Crimes;

/// <summary>Where a player's helicopter is, what is planned with it, and what the player has learned from crimes.</summary>
public sealed class CriminalRecord : IDocument<CriminalRecord>
{
    public static DocumentKind<CriminalRecord> Kind { get; } = new("crimes", StoredForms.Default.CriminalRecord)
    {
        Steps = [record => record.Remove("raid")],
    };

    /// <summary>Where the helicopter stands or, on a trip, has set off.</summary>
    public Cell Position { get; set; }

    public Trip? Trip { get; set; }

    /// <summary>Until when the player sits in jail.</summary>
    public Countdown Jail { get; set; }

    /// <summary>How the raid has ended for which the helicopter set off last. Null if it was for something else, or isn't over.</summary>
    public bool? IsRaidWon { get; set; }

    /// <summary>Only those that were robbed before.</summary>
    public Dictionary<E_CrimeBuildingType, RobbedPlace> Places { get; set; } = [];

    /// <summary>Places that have been open to the player once.</summary>
    public HashSet<E_CrimeBuildingType> Opened { get; set; } = [];

    public RobbedPlace At(E_CrimeBuildingType place) => Places.GetValueOrDefault(place, new RobbedPlace());

    public bool IsInJail(DateTime now) => Jail.IsSet && !Jail.IsOver(now);
}

/// <param name="Way">How long it takes in all.</param>
public sealed record Trip(E_CrimeBuildingType Target, Cell To, TimeSpan Way, Countdown Arrival)
{
    public double ShareBehind(DateTime now) => Way > TimeSpan.Zero && Arrival.Ends > now ? 1 - (Arrival.Ends.Value - now) / Way : 1;
}

public sealed class RobbedPlace
{
    public int Level { get; set; } = 1;

    /// <summary>Successful ones since the level was reached.</summary>
    public int Crimes { get; set; }

    public Countdown Recovery { get; set; }
}
