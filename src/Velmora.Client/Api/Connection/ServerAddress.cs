using System.Net;

namespace Velmora.WSS;

/// <summary>Where the game plays. Only a server on this machine is spoken to without encryption.</summary>
public static class ServerAddress
{
    private static Task<Uri>? chosen;

    /// <summary>Many machines send everything through a proxy, which can't know the server inside the game.</summary>
    static ServerAddress() => HttpClient.DefaultProxy = new ProxyToOthers(HttpClient.DefaultProxy);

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

    private sealed class ProxyToOthers(IWebProxy p_usual) : IWebProxy
    {
        public ICredentials? Credentials { get => p_usual.Credentials; set => p_usual.Credentials = value; }

        public Uri? GetProxy(Uri p_address) => p_usual.GetProxy(p_address);

        public bool IsBypassed(Uri p_address) => p_address.IsLoopback || p_usual.IsBypassed(p_address);
    }
}
