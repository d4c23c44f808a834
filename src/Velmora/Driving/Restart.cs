namespace Velmora.Driving;

/// <summary>The game is to quit, and to be started again.</summary>
internal sealed class Restart : Exception;
