using System.Net;

namespace Velmora.WSS;

/// <summary>Many machines send everything through a proxy, which can't know the server inside the game.</summary>
internal sealed class ProxyToOthers : IWebProxy
{
    private readonly IWebProxy usual = HttpClient.DefaultProxy;

    public ICredentials? Credentials { get => usual.Credentials; set => usual.Credentials = value; }

    public Uri? GetProxy(Uri p_address) => usual.GetProxy(p_address);

    public bool IsBypassed(Uri p_address) => p_address.IsLoopback || usual.IsBypassed(p_address);
}
