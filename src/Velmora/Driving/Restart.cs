namespace Velmora.Driving;

/// <summary>The game is to quit, and to go on in a new process: its managers live as long as the process.</summary>
internal sealed class Restart : Exception;
