namespace Velmora.WSS;

/// <summary>Where the game plays. Only a server on this machine is spoken to without encryption.</summary>
public static class ServerAddress
{
    private static Task<Uri>? chosen;

    /// <summary>The game's own server gets its address while the game is starting already.</summary>
    public static bool IsKnown => chosen is { IsCompletedSuccessfully: true };

    /// <summary>For the messages.</summary>
    public static Uri Messages => With("ws");

    /// <summary>For texts and pictures.</summary>
    public static Uri Pages => With("http");

    /// <param name="p_address">Its scheme doesn't matter: what is needed follows from the host.</param>
    public static void Set(Task<Uri> p_address) => chosen = p_address;

    private static Uri With(string p_scheme)
    {
        var address = chosen?.Result ?? throw new InvalidOperationException("There is no server to play on: Game.Open names it.");
        return new UriBuilder(address) { Scheme = address.IsLoopback ? p_scheme : p_scheme + "s", Port = address.Port }.Uri;
    }
}
