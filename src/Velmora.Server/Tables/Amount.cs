namespace Velmora.Server.Tables;

/// <summary>
/// So many pieces, or what the player's city earns of something in a time: then it never gets too little. See
/// <see cref="CityHourTurn"/>.
/// </summary>
public readonly record struct Amount(int Pieces, TimeSpan Time = default, Total Of = default);
