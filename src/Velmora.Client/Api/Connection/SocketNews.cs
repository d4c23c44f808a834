namespace Velmora.WSS;

/// <summary>Something that has happened to a socket.</summary>
internal abstract record SocketNews;

internal sealed record SocketOpened : SocketNews;

/// <param name="Response">The name of the request that it answers, or of the push.</param>
internal sealed record SocketMessage(string Response, JSONNode Content) : SocketNews;

/// <summary>Always the last.</summary>
internal sealed record SocketEnded(string Reason) : SocketNews;
