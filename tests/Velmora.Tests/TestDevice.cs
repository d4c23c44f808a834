namespace Velmora.Tests;

/// <summary>A machine with a data folder of its own.</summary>
public sealed class TestDevice() : Device(TemporaryFolder.Create());
