using Velmora.Art.People.Cast;

namespace Velmora.Art.People;

/// <summary>The bosses. Two of them must differ in silhouette first, then in colour, then in face.</summary>
internal static class BossList
{
    public static readonly Boss[] All =
        [.. OldGuard.All, .. Street.All, .. HighSociety.All, .. Road.All, .. Trades.All, .. Helpers.All];
}
