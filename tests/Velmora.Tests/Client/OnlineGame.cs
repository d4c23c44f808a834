using Velmora.Driving;

namespace Velmora.Tests;

/// <summary>The whole game in its city, on a real server, both by one clock.</summary>
public sealed class OnlineGame : IDisposable
{
    private readonly DrivenClock _clock = new(DrivenClock.Start);

    public OnlineGame(string language = "en")
    {
        var device = new TestDevice { Clock = _clock, Language = language };
        Server = new DrivenServer(device);
        Stage = Game.Open(device, scale: 0.1, Task.FromResult(Server.Address));
        Driver = new Driver(Stage, clock: _clock, server: Server);
        Driver.WaitForCity();
    }

    public DrivenServer Server { get; }

    public Stage Stage { get; }

    public Driver Driver { get; }

    public void Dispose()
    {
        Driver.Dispose();
        Stage.Close();
        Server.Dispose();
    }
}
