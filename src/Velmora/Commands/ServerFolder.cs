using System.Text;
using Velmora.Engine;
using Velmora.Server;

namespace Velmora.Commands;

/// <summary>Where the game keeps a player's key to another server than its own, and all that goes with it.</summary>
internal static class ServerFolder
{
    /// <summary>Notes where this world was last open to other games.</summary>
    public static void NoteOwn(string dataFolder, params string[] addresses) =>
        SafeFile.Write(OwnIn(dataFolder), Encoding.UTF8.GetBytes(string.Join('\n', addresses)));

    /// <summary>
    /// A key is for one server alone: no other may see it, nor replace it. A print says who that is wherever it moves. Whoever
    /// lets others into his own world goes on in his city there.
    /// </summary>
    /// <returns>Two, the older first, if a player has got a second city in his own world.</returns>
    public static string[] For(Uri address, string dataFolder)
    {
        var print = address.Fragment.TrimStart('#');
        var server = print.Length > 0 ? print.ToUpperInvariant() : address.Authority;
        var folder = Path.Combine(dataFolder, "servers", Uri.EscapeDataString(server));

        // A place without a print can belong to another world by now, unless this one is open.
        var own = print.Length > 0 || GameServer.RunsOn(dataFolder) ? SafeFile.Read(OwnIn(dataFolder))?.Split('\n') ?? [] : [];
        return own.Any(place => place.Split('#')[^1].Equals(server, StringComparison.OrdinalIgnoreCase))
            ? [.. new[] { dataFolder, folder }.Where(Device.HasKeyIn).DefaultIfEmpty(dataFolder)]
            : [folder];
    }

    private static string OwnIn(string dataFolder) => Path.Combine(dataFolder, "own-server.txt");
}
