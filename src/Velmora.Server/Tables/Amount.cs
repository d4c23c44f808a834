namespace Velmora.Server.Tables;

/// <summary>So many pieces, or what the player's city earns in this time, so that it never gets too little.</summary>
public readonly record struct Amount(int Pieces, TimeSpan Earned);
