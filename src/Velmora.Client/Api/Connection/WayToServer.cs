using System.Net;
using System.Net.Security;
using System.Net.Sockets;

namespace Velmora.WSS;

/// <summary>
/// How the game comes to its server. A name can stand for several addresses, often an old and a new one, and a firewall may
/// swallow all that goes to one of them. So it tries them all at once.
/// </summary>
internal static class WayToServer
{
    public static SocketsHttpHandler Open(RemoteCertificateValidationCallback p_trust) => new()
    {
        Proxy = new ProxyToOthers(),
        SslOptions = new SslClientAuthenticationOptions { RemoteCertificateValidationCallback = p_trust },
        ConnectCallback = async (context, cancellation) =>
        {
            var place = context.DnsEndPoint;
            var addresses = await Dns.GetHostAddressesAsync(place.Host, cancellation);
            return new NetworkStream(await ConnectToFirst(addresses, place.Port, cancellation), ownsSocket: true);
        },
    };

    /// <summary>Whichever answers first.</summary>
    public static async Task<Socket> ConnectToFirst(IPAddress[] p_addresses, int p_port, CancellationToken p_cancellation)
    {
        using var end = CancellationTokenSource.CreateLinkedTokenSource(p_cancellation);
        var attempts = p_addresses.Select(address => Connect(address, p_port, end.Token)).ToArray();
        Socket? first = null;
        await foreach (var attempt in Task.WhenEach(attempts))
        {
            if (first is not null && attempt.IsCompletedSuccessfully)
            {
                attempt.Result.Dispose();
            }
            else if (attempt.IsCompletedSuccessfully)
            {
                first = attempt.Result;
                end.Cancel();
            }
        }

        return first ?? await attempts[0];
    }

    private static async Task<Socket> Connect(IPAddress p_address, int p_port, CancellationToken p_cancellation)
    {
        var socket = new Socket(p_address.AddressFamily, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync(p_address, p_port, p_cancellation);
            return socket;
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }
}
