namespace Velmora.Tests;

/// <summary>A machine with a data folder of its own, on which chance does the same each time.</summary>
public sealed class TestDevice : Device
{
    public TestDevice()
        : base(TemporaryFolder.Create()) => Chance = new Random(1);

    /// <summary>What the player would be told while the game is minimised.</summary>
    public List<string> Notices { get; } = [];

    public override void NotifyLater(TimeSpan wait, string text) => Notices.Add(text);
}
