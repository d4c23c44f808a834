namespace Velmora.Server.Turns;

/// <summary>What players are told unasked when a turn has ended.</summary>
/// <param name="Players">All if it is null.</param>
/// <param name="Except">Who doesn't want to hear it.</param>
internal sealed record Push(long[]? Players, string Name, Json Content, IReadOnlySet<long> Except);
