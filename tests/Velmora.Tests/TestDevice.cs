namespace Velmora.Tests;

/// <summary>A machine with a data folder of its own, on which chance does the same each time.</summary>
public sealed class TestDevice : Device
{
    public TestDevice()
        : base(TemporaryFolder.Create()) => Chance = new Random(1);
}
