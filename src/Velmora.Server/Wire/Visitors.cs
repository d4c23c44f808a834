using System.Net;

namespace Velmora.Server.Wire;

/// <summary>Who is connected, and from where: nobody can take all places. Those on this machine aren't counted.</summary>
internal sealed class Visitors
{
    public const int Most = 5000;

    /// <summary>Enough for a school that goes out by one address.</summary>
    public const int MostFromOneAddress = 200;

    private readonly Dictionary<string, int> _byAddress = [];

    /// <summary>Null on this machine. Whoever has one address of the newer kind has countless, alike in their first 48 bits.</summary>
    public static string? AddressOf(IPAddress? visitor)
    {
        var address = visitor is { IsIPv4MappedToIPv6: true } ? visitor.MapToIPv4() : visitor;
        if (address is null || IPAddress.IsLoopback(address))
        {
            return null;
        }

        var bytes = address.GetAddressBytes();
        return bytes.Length == 4 ? $"{address}" : $"{new IPAddress([.. bytes[..6], .. new byte[10]])}";
    }

    /// <returns>Whether there is room.</returns>
    public bool TryEnter(string? address)
    {
        lock (_byAddress)
        {
            var others = address is null ? 0 : _byAddress.GetValueOrDefault(address);
            if (address is not null && others < MostFromOneAddress)
            {
                _byAddress[address] = others + 1;
            }

            return others < MostFromOneAddress;
        }
    }

    public void Leave(string? address)
    {
        lock (_byAddress)
        {
            if (address is not null && --_byAddress[address] == 0)
            {
                _byAddress.Remove(address);
            }
        }
    }
}
