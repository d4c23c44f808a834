namespace Velmora.Engine;

/// <summary>The machine can't show a window. The message is for the player.</summary>
public sealed class WindowProblem(string message) : Exception(message);
