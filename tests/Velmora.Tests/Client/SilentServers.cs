using System.Net;
using System.Net.Sockets;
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
    public async Task AddressThatSwallowsEverythingHoldsNobodyUpWhoseServerHasAnotherOne()
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var (silent, port) = (IPAddress.Parse("127.0.0.2"), ((IPEndPoint)server.LocalEndpoint).Port);

        // Nobody takes the first connection, so there is no room for another.
        using var full = new TcpListener(silent, port);
        full.Start(backlog: 0);
        using var first = new TcpClient();
        await first.ConnectAsync(silent, port);

        using var socket = await WayToServer.ConnectToFirst([silent, IPAddress.Loopback], port, default).WaitAsync(RealTime.Patience);
        Assert.Equal(server.LocalEndpoint, socket.RemoteEndPoint);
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

    /// <summary>A machine that is off is given up after some 3 seconds, so each attempt lasts as long as the break after it.</summary>
    [Fact]
    public void PlayerHearsThatNobodyIsThereHoweverLongEachAttemptTakes()
    {
        using var server = new AbsentServer();
        var stage = Game.Open(new TestDevice(), p_scale: 0.1, Task.FromResult(server.Address), Task.CompletedTask);
        using var game = new Driver(stage);
        for (var attempt = 1; attempt <= 3; attempt++)
        {
            RealTime.Until(() => game.Wait(0.01), () => server.Attempts == attempt);
            game.Wait(3.1);
            server.GiveUp();
        }

        RealTime.Until(() => game.Wait(0.01), () => server.Attempts == 4);
        Assert.True(game.Screen.Shows("The line is dead"));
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

    private sealed class AbsentServer : FakeServer
    {
        private TaskCompletionSource<bool> _end = new();

        public int Attempts { get; private set; }

        public void GiveUp() => Interlocked.Exchange(ref _end, new TaskCompletionSource<bool>()).SetResult(false);

        protected override Task<byte[]> Page(string path) => Task.FromResult("{}"u8.ToArray());

        protected override Task Talk(WebSocket game, string query) => Task.CompletedTask;

        protected override Task<bool> LetsIn()
        {
            var end = _end.Task;
            Attempts++;
            return end;
        }
    }

    private sealed class ForgetfulServer(Uri server, string forgets) : Relay(server)
    {
        protected override IEnumerable<string> ToGame(string message) =>
            (string?)JsonNode.Parse(message)!["response"] == forgets ? [] : [message];
    }
}
