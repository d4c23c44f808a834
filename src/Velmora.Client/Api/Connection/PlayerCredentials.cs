namespace Velmora.WSS;

/// <summary>What a player proves to be oneself with.</summary>
public sealed record PlayerCredentials(string UserId, string AccessToken, string AppVersion);
