namespace Velmora.Server.Crimes.Depots;

/// <summary>What all players share on the crimes map: the depots, and the jail.</summary>
public sealed class Port : IDocument<Port>
{
    /// <summary>For so long those who were there can still talk about it.</summary>
    private static readonly TimeSpan Aftermath = TimeSpan.FromMinutes(2);

    public static DocumentKind<Port> Kind { get; } = new("port", StoredForms.Default.Port);

    /// <summary>Those that can be raided, are being raided, or have just been.</summary>
    public List<Depot> Depots { get; set; } = [];

    /// <summary>Players who are in jail, and until when.</summary>
    public Dictionary<long, DateTime> Inmates { get; set; } = [];

    public IEnumerable<Depot> Standing => Depots.Where(depot => depot.Full is null);

    /// <summary>Refuses if others were quicker.</summary>
    public Depot At(E_CrimeBuildingType place) => Standing.FirstOrDefault(depot => depot.Place == place) ?? throw new Refusal("depot_gone");

    /// <summary>The one that the player raids, or has raided last.</summary>
    public Depot? RaidOf(Player player) => Depots.LastOrDefault(depot => depot.Raiders.Contains(player.Id));

    public void Clear(DateTime now) => Depots.RemoveAll(
        depot => depot.Full is { } full ? full + Raid.Attack + Aftermath < now : depot.Raiders.Count == 0 && depot.Closes < now);
}

public sealed class Depot
{
    public E_CrimeBuildingType Place { get; set; }
    public E_LootDepotType Type { get; set; }

    /// <summary>Unless somebody waits there.</summary>
    public DateTime Closes { get; set; }

    /// <summary>In the order in which they came.</summary>
    public List<long> Raiders { get; set; } = [];
    public int Bombs { get; set; }

    /// <summary>When the next resident will look in.</summary>
    public DateTime Company { get; set; }

    /// <summary>Since when all places are taken and nobody can leave. From then on it is known how it ends.</summary>
    public DateTime? Full { get; set; }
    public bool IsWon { get; set; }
}
