namespace Velmora.Server.ClanLeague;

/// <summary>What the real members of a clan have done for the league that it plays. What residents do is calculated.</summary>
public sealed class Efforts : IDocument<Efforts>
{
    public static DocumentKind<Efforts> Kind { get; } = new("clan_efforts", StoredForms.Default.Efforts);

    /// <summary>The league. In a new one everybody starts from nothing.</summary>
    public long Contest { get; set; }

    /// <summary>How often, by goal and member.</summary>
    public Dictionary<E_ClanLeagueGoalType, Dictionary<long, int>> Times { get; set; } = [];

    /// <summary>Who has looked at it already.</summary>
    public HashSet<long> Seen { get; set; } = [];

    public int this[E_ClanLeagueGoalType goal, long member] => Times.GetValueOrDefault(goal)?.GetValueOrDefault(member) ?? 0;

    internal void Add(E_ClanLeagueGoalType goal, long member, int times)
    {
        Times.TryAdd(goal, []);
        Times[goal][member] = this[goal, member] + times;
    }
}
