namespace Velmora.Server.Players;

/// <summary>How strong a player is, and what makes the strength.</summary>
internal static class Strength
{
    public static readonly Feature Feature = new()
    {
        Requests = [new("corvane_power", Explain, CorvanePower)],
    };

    /// <summary>Nobody has bosses or weapons yet: all strength is that of the buildings.</summary>
    private static Json Explain(Turn turn) => new()
    {
        ["bosses"] = 0,
        ["weapons"] = 0,
        ["buildings"] = turn.Economy.PowerOf(turn.Player),
    };
}
