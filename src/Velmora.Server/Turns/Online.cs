namespace Velmora.Server.Turns;

/// <summary>The players who are there, each by one connection.</summary>
internal sealed class Online(LostReplies lostReplies)
{
    private readonly Dictionary<long, Connection> _connections = [];

    public IEnumerable<Connection> All => _connections.Values;

    public Connection? Of(long player) => _connections.GetValueOrDefault(player);

    /// <summary>Not if its player has logged in again elsewhere.</summary>
    public bool Has(Connection connection) => connection.Player is { } player && Of(player) == connection;

    /// <summary>From now on the connection speaks for this player, and no other does.</summary>
    /// <returns>The one that did until now.</returns>
    public Connection? Enter(Connection connection, long player, DateTime now)
    {
        if (Has(connection))
        {
            _connections.Remove(connection.Player!.Value);
        }

        var other = Of(player);
        if (other is not null)
        {
            Leave(other, now, properly: false);
        }

        _connections[player] = connection;
        connection.Player = player;
        connection.Memory = lostReplies.Remember(player, now, connection.Received);
        return other;
    }

    public void Leave(Connection connection, DateTime now, bool properly)
    {
        if (Has(connection))
        {
            var player = connection.Player!.Value;
            lostReplies.Leave(player, now, properly, counts: connection.Received is not null);
            _connections.Remove(player);
        }
    }

    /// <param name="farewell">Without one the games come back by themselves.</param>
    public void HangUpOnAll(byte[]? farewell)
    {
        foreach (var connection in All)
        {
            if (farewell is null)
            {
                connection.HangUp();
            }
            else
            {
                connection.Dismiss(farewell);
            }
        }

        _connections.Clear();
    }
}
