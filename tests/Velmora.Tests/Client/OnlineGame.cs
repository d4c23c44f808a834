using Velmora.Data;
using Velmora.Driving;
using Velmora.Empire;

namespace Velmora.Tests;

/// <summary>The whole game in its city, on a real server, both by one clock.</summary>
public sealed class OnlineGame : IDisposable
{
    private readonly DrivenClock _clock = new(DrivenClock.Start);

    /// <param name="language">The device's.</param>
    /// <param name="by">The address by which the game reaches the server, if not the server's own.</param>
    /// <param name="isNewcomer">Whether the player has nobody yet and is shown around.</param>
    public OnlineGame(string language = "en", Func<Uri, Uri>? by = null, bool isNewcomer = false)
    {
        var device = new TestDevice { Clock = _clock, Language = language, Sound = Sound };
        Server = new DrivenServer(device, hasTutorial: isNewcomer);
        Stage = Game.Open(device, p_scale: 0.1, Task.FromResult(by?.Invoke(Server.Address) ?? Server.Address));
        Driver = new Driver(Stage, clock: _clock, server: Server);
        Driver.WaitForCity();
    }

    /// <summary>One that nothing stands in the way of.</summary>
    public static BaseBuilding Factory => The(E_EmpireBuildingType.steel_factory);

    public DrivenServer Server { get; }

    public Stage Stage { get; }

    /// <summary>What the player hears.</summary>
    public TestSound Sound { get; } = new();

    public Driver Driver { get; }

    public static BaseBuilding The(E_EmpireBuildingType type) => BuilderSystem.Instance.GetBuilding(type)!;

    public void Dispose()
    {
        Driver.Dispose();
        Stage.Close();
        Server.Dispose();
    }
}
