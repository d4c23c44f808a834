using Velmora.Driving;

namespace Velmora.Tests;

/// <summary>The game in its city without a server.</summary>
public sealed class OfflineGame : IDisposable
{
    public OfflineGame() => Driver = new Driver(Stage);

    public Stage Stage { get; } = Game.OpenCity(new TestDevice(), p_scale: 0.25);

    public Driver Driver { get; }

    public void Dispose()
    {
        Driver.Dispose();
        Stage.Close();
    }
}
