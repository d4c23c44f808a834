using System.Net.WebSockets;
using System.Text.Json.Nodes;
using Velmora.Driving;
using Velmora.Managers;
using Velmora.WSS;

namespace Velmora.Tests;

/// <summary>How long a game believes in a server that says nothing, or not what it was asked for.</summary>
public sealed class SilentServers
{
    [Fact]
    public async Task LineThatHasGoneDeadIsNoticed()
    {
        using var server = new DeafServer();
        var socket = new ServerSocket(server.Address, p_pulse: 0.2);
        await socket.Life.WaitAsync(RealTime.Patience);
        Assert.IsType<SocketOpened>(socket.TakeNews());
        Assert.IsType<SocketEnded>(socket.TakeNews());
    }

    [Fact]
    public void OtherRepliesDoNotMakeUpForTheOneThatIsOwed()
    {
        var device = new TestDevice();
        using var server = new DrivenServer(device);
        using var forgetful = new ForgetfulServer(server.Address, forgets: "corvane_power");
        var stage = Game.Open(device, p_scale: 0.1, Task.FromResult(forgetful.Address));
        using var game = new Driver(stage);
        RealTime.Until(() => game.Wait(0.05), () => SharedData.gameDataLoaded);

        GameManager.API.GetCorvanePowerOverview();
        var start = stage.Time;
        while (!game.Screen.Shows("The line is dead"))
        {
            Assert.InRange(stage.Time - start, 0, 5.5);
            var other = GameManager.API.GetUserInventory();
            RealTime.Until(() => game.Wait(0.05), () => other.IsOver || game.Screen.Shows("The line is dead"));
        }

        Assert.InRange(stage.Time - start, 5, 6);
        stage.Close();
    }

    /// <summary>It can be reached earlier than it answers, so whoever asked it something would soon think that the line is dead.</summary>
    [Fact]
    public void OwnServerIsAskedForNothingUntilItsWorldIsOpen()
    {
        var device = new TestDevice();
        using var server = new DrivenServer(device);
        var opening = new TaskCompletionSource();
        var stage = Game.Open(device, p_scale: 0.1, Task.FromResult(server.Address), opening.Task);
        using var game = new Driver(stage);
        RealTime.Until(() => game.Wait(0.05), () => GameManager.API.IsInitialized && SharedData.languageDataLoaded);
        for (var i = 0; i < 50; i++)
        {
            game.Wait(0.2);
            Thread.Sleep(2);
        }

        Assert.False(SharedData.userRegistrationFinished);
        opening.SetResult();
        RealTime.Until(() => game.Wait(0.05), () => SharedData.gameDataLoaded);
        stage.Close();
    }

    /// <summary>It never listens, so it doesn't hear either whether it is still there.</summary>
    private sealed class DeafServer : FakeServer
    {
        protected override Task<byte[]> Page(string path) => Task.FromResult(Array.Empty<byte>());

        protected override Task Talk(WebSocket game, string query) => Task.Delay(Timeout.Infinite);
    }

    private sealed class ForgetfulServer(Uri server, string forgets) : Relay(server)
    {
        protected override IEnumerable<string> ToGame(string message) =>
            (string?)JsonNode.Parse(message)!["response"] == forgets ? [] : [message];
    }
}
