namespace Velmora.Driving;

/// <summary>A step that can't be done. Its message is for the writer of the script.</summary>
public sealed class StepFailed(string message) : Exception(message);
