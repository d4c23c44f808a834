using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Velmora.WSS;

/// <summary>
/// Where the game plays. Only a server on this machine is spoken to without encryption. Who has made his server's
/// certificate himself adds its print to the address, after a #: then that one is trusted.
/// </summary>
public static class ServerAddress
{
    private const int PRINT_LENGTH = 32;

    private static Task<Uri>? chosen;
    private static Task world = Task.CompletedTask;

    /// <summary>The game's own server gets its address while the game is starting already.</summary>
    public static bool IsKnown => chosen is { IsCompletedSuccessfully: true };

    /// <summary>The game's own server can be reached a little earlier than its world is open.</summary>
    public static bool IsOpen => world.IsCompletedSuccessfully;

    /// <summary>For the messages.</summary>
    public static Uri Messages => With("ws");

    /// <summary>For texts and pictures.</summary>
    public static Uri Pages => With("http");

    /// <summary>Nobody else can come there.</summary>
    public static bool IsOnThisMachine => Chosen.IsLoopback;

    /// <summary>As the player has named it: with a friend's code, if he came by an invitation.</summary>
    public static Uri Chosen =>
        chosen?.Result ?? throw new InvalidOperationException("There is no server to play on: Game.Open names it.");

    private static string Print => Chosen.Fragment.TrimStart('#');

    /// <param name="p_address">Its scheme doesn't matter: what is needed follows from the rest.</param>
    /// <param name="p_world">Ends when it answers requests. Until then nobody may think that the line is dead.</param>
    public static void Set(Task<Uri> p_address, Task? p_world = null) => (chosen, world) = (p_address, p_world ?? Task.CompletedTask);

    /// <summary>The address that a friend starts his game with.</summary>
    /// <param name="p_code">What he brings along.</param>
    public static Uri InvitationWith(string p_code) => new UriBuilder(Chosen) { Query = $"code={p_code}" }.Uri;

    /// <summary>No two certificates have the same.</summary>
    public static string PrintOf(X509Certificate p_certificate) =>
        p_certificate.GetCertHashString(HashAlgorithmName.SHA256)[..PRINT_LENGTH];

    /// <summary>Whether it is the right server that shows this certificate. Where a print is known nothing else counts.</summary>
    public static bool Trusts(X509Certificate? p_certificate, SslPolicyErrors p_problems) => Print.Length == 0
        ? p_problems == SslPolicyErrors.None
        : p_certificate is not null && PrintOf(p_certificate).Equals(Print, StringComparison.OrdinalIgnoreCase);

    private static Uri With(string p_scheme)
    {
        var isOpen = Chosen.IsLoopback && Print.Length == 0;
        return new UriBuilder(Chosen) { Scheme = isOpen ? p_scheme : p_scheme + "s", Port = Chosen.Port, Query = "", Fragment = "" }.Uri;
    }
}
