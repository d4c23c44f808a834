namespace Velmora.WSS;

/// <summary>Where the game plays. Only a server on this machine is spoken to without encryption.</summary>
public static class ServerAddress
{
    private static Uri? chosen;

    /// <summary>For the messages.</summary>
    public static Uri Messages => With("ws");

    /// <summary>For texts and pictures.</summary>
    public static Uri Pages => With("http");

    /// <param name="p_address">Its scheme doesn't matter: what is needed follows from the host.</param>
    public static void Set(Uri p_address) => chosen = p_address;

    private static Uri With(string p_scheme)
    {
        var address = chosen ?? throw new InvalidOperationException("There is no server to play on: Game.Open names it.");
        return new UriBuilder(address) { Scheme = address.IsLoopback ? p_scheme : p_scheme + "s", Port = address.Port }.Uri;
    }
}
