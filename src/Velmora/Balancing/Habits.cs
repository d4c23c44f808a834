namespace Velmora.Balancing;

/// <param name="Hours">At which of them the player looks in.</param>
/// <param name="Length">How long the player stays.</param>
internal sealed record Habits(string Name, int[] Hours, TimeSpan Length);
