namespace Velmora.Server.Core;

/// <summary>
/// What a client reads at the log-in about features that this server doesn't have yet: nothing is owned, running or
/// waiting there. Whoever adds one takes its members out of here.
/// </summary>
internal static class LaterFeatures
{
    public static Json Describe(Turn turn) => new()
    {
        ["offers"] = [],
    };
}
