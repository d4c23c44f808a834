using System.Text.Json.Serialization;

namespace Velmora.Server.Pvp;

/// <summary>How a player stands with the others: attacks, defence, and what came of both.</summary>
public sealed class Duels : IDocument<Duels>
{
    public const int MostTurns = 3, WinsForChest = 25;

    /// <summary>Before so many attacks of their own, players are left in peace.</summary>
    public const int Lessons = 10;

    private const int MostLogged = 50;

    private static readonly TimeSpan TurnReturns = TimeSpan.FromHours(1);

    public static DocumentKind<Duels> Kind { get; } = new("duels", StoredForms.Default.Duels);

    /// <summary>When all turns are back.</summary>
    public DateTime Rested { get; set; }

    public int Attacks { get; set; }
    public int WonInARow { get; set; }

    /// <summary>Whom the player can attack.</summary>
    public Target? Found { get; set; }

    /// <summary>Who was found last, but for revenge. Until he is attacked, somebody else costs something.</summary>
    public long? Offered { get; set; }

    /// <summary>Whom the player is attacking.</summary>
    public Target? Target { get; set; }

    /// <summary>Whoever was offered lately, the latest last.</summary>
    public List<long> Met { get; set; } = [];

    /// <summary>By somebody real, until that is decided. Two can't rob a city at the same time.</summary>
    public Countdown UnderAttack { get; set; }

    /// <summary>When the player was seen in the game last. Residents attack those who are away.</summary>
    public DateTime Home { get; set; }

    /// <summary>Who defends the city. If nobody was chosen, the strongest do.</summary>
    public List<Pair> Defence { get; set; } = [];

    /// <summary>Victories that count for the next chest.</summary>
    public int InChest { get; set; }

    /// <summary>Until then no victory counts.</summary>
    public Countdown ChestRests { get; set; }

    /// <summary>The latest first.</summary>
    public List<LoggedDuel> Log { get; set; } = [];

    private Recovery Turns => new(Rested, TurnReturns);

    public int TurnsLeft(DateTime now) => Math.Max(0, MostTurns - Turns.Missing(now));

    /// <summary>When the next one comes.</summary>
    public Countdown NextTurn(DateTime now) => Turns.Next(now);

    /// <summary>Refuses if there is none.</summary>
    public void TakeTurn(DateTime now)
    {
        Refuse.If(TurnsLeft(now) == 0, "no_turns");
        Rested = Turns.Spend(1, now);
    }

    public void Note(LoggedDuel duel)
    {
        Log.Insert(0, duel);
        Log = [.. Log.Take(MostLogged)];
    }
}

/// <param name="Trophies">What he had when he was found.</param>
/// <param name="Avenges">The attack that this is the answer to.</param>
public sealed record Target(long Who, int Trophies, long? Avenges = null);

/// <param name="Id">The fight's.</param>
/// <param name="IsOwn">The player attacked.</param>
/// <param name="Loot">What it brought or cost.</param>
public sealed record LoggedDuel(
    long Id, DateTime Time, long Other, bool IsOwn, bool HasWon, int Trophies, Dictionary<Total, int> Loot)
{
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public bool IsAvenged { get; set; }
}
