using System.Diagnostics;
using System.Net.WebSockets;
using System.Security.Cryptography;
using System.Text;
using Velmora.Server;
using Velmora.Server.Players;

namespace Velmora.Bench;

/// <summary>500 players at once, each waiting for its reply. The server is a process of its own.</summary>
internal static class Load
{
    private const int Players = 500;
    private const int Port = 28443;
    private const string Token = "load";

    private static readonly TimeSpan Length = TimeSpan.FromSeconds(3);

    public static IEnumerable<Line> Measure() => MeasureAll().GetAwaiter().GetResult();

    private static async Task<List<Line>> MeasureAll()
    {
        var lines = new List<Line>();
        var folder = Directory.CreateTempSubdirectory("velmora").FullName;
        var players = await Prepare(folder);
        var program = Path.Combine(AppContext.BaseDirectory, "velmora");
        string[] arguments = ["server", "--data", folder, "--port", $"{Port}"];
        using var server = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
        server.StandardOutput.ReadLine();
        server.Refresh();
        lines.Add(new("Server: memory without players", server.WorkingSet64 >> 20, "MB"));
        try
        {
            var clients = await Task.WhenAll(players.Select(Connect));
            await Run("warming up", server, clients, pause: TimeSpan.Zero);
            lines.AddRange(await Run("as fast as they can", server, clients, pause: TimeSpan.Zero));
            lines.AddRange(await Run("2 requests a second", server, clients, pause: TimeSpan.FromMilliseconds(500)));
            var greedy = Task.Run(() => AskForEverything(clients[0]));
            lines.AddRange(await Run("beside a greedy one", server, clients[1..], TimeSpan.FromMilliseconds(500)));
            await greedy;
            server.Refresh();
            lines.Add(new($"Server: memory with {Players} players", server.WorkingSet64 >> 20, "MB"));
        }
        finally
        {
            server.Kill();
            server.WaitForExit();
        }

        // Opening and closing it moves what was written last into the one file.
        await (await GameServer.Start(new ServerSettings { DataFolder = folder })).DisposeAsync();
        var size = new FileInfo(Path.Combine(folder, "world.db")).Length;
        lines.Add(new("Server: database, each player", size / Players / 1024, "KB"));
        Directory.Delete(folder, recursive: true);
        return lines;
    }

    private static async Task<List<long>> Prepare(string folder)
    {
        await using var server = await GameServer.Start(new ServerSettings { DataFolder = folder });
        return await server.Do(turn => Enumerable.Range(0, Players).Select(i =>
        {
            var player = turn.PlayerWith(turn.NewId());
            player.Account.Name = $"Player_{i}";
            player.Account.Token = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Token)));
            foreach (var total in new[] { Total.Gold, Total.Cash, Total.Weed, Total.Concrete, Total.Steel })
            {
                player.Purse.Earn(total, 1_000_000_000);
            }

            Cities.Fill(player.City, 40, turn.Now);
            player.Bag.Items = Enum.GetValues<E_ItemType>().Take(60).ToDictionary(item => item, item => (int)item);
            return player.Id;
        }).ToList());
    }

    private static async Task<ClientWebSocket> Connect(long player)
    {
        var socket = new ClientWebSocket();
        await socket.ConnectAsync(new Uri($"ws://127.0.0.1:{Port}"), default);
        var buffer = new byte[1 << 16];
        await Ask(socket, buffer, $$"""{"request":"user_auth","user_id":"{{player}}","access_token":"{{Token}}"}""");
        await Ask(socket, buffer, """{"request":"user_data"}""");
        return socket;
    }

    private static async Task<Line[]> Run(string name, Process server, ClientWebSocket[] clients, TimeSpan pause)
    {
        var watch = Stopwatch.StartNew();
        var busy = server.TotalProcessorTime;
        var playing = clients.Select((client, i) => Task.Run(() => Play(client, new Random(i), watch, pause)));
        var all = await Task.WhenAll(playing);
        server.Refresh();
        var cores = (server.TotalProcessorTime - busy) / watch.Elapsed;
        var times = all.SelectMany(own => own).Order().ToArray();
        return
        [
            new($"{clients.Length} players, {name}: requests a second", times.Length / watch.Elapsed.TotalSeconds, ""),
            new($"{clients.Length} players, {name}: median", times[times.Length / 2], "ms"),
            new($"{clients.Length} players, {name}: 99%", times[times.Length * 99 / 100], "ms"),
            new($"{clients.Length} players, {name}: busy", cores, "cores"),
        ];
    }

    private static async Task AskForEverything(ClientWebSocket client)
    {
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < Length;)
        {
            await Ask(client, new byte[1 << 16], """{"request":"user_buildings"}""");
        }
    }

    private static async Task<List<double>> Play(ClientWebSocket client, Random chance, Stopwatch watch, TimeSpan pause)
    {
        var end = watch.Elapsed + Length;
        var times = new List<double>();
        var buffer = new byte[1 << 16];
        while (watch.Elapsed < end)
        {
            await Task.Delay(pause * 2 * chance.NextDouble());
            var request = AnyRequest(chance);
            var started = Stopwatch.GetTimestamp();
            await Ask(client, buffer, request);
            times.Add(Stopwatch.GetElapsedTime(started).TotalMilliseconds);
        }

        return times;
    }

    /// <summary>A third only looks, the rest changes something. A few talk, which all 500 hear.</summary>
    private static string AnyRequest(Random chance)
    {
        var id = chance.Next(1, 41);
        return chance.Next(1000) switch
        {
            < 1 => """{"request":"chat_send","section":"global","message":"Anyone awake?"}""",
            < 60 => """{"request":"user_buildings"}""",
            < 160 => """{"request":"user_inventory"}""",
            < 240 => """{"request":"user_areas"}""",
            < 340 => """{"request":"currency_exchange","cash":"500"}""",
            < 440 => """{"request":"currency_exchange","cash":"500","gold":"5"}""",
            < 600 => $$"""{"request":"building_produce_collect","building_id":"{{id}}"}""",
            < 700 => $$"""{"request":"building_produce_instant","building_id":"{{id}}","time_left":"9"}""",
            < 750 => $$"""{"request":"building_upgrade_instant","building_id":"{{id}}","time_left":"9"}""",
            < 850 => $$"""{"request":"building_swap","building_id":"{{id}}","building_swap":"{{id % 40 + 1}}"}""",
            < 900 => """{"request":"city_block_sell"}""",
            _ => """{"request":"settings_update","sound_music":"1"}""",
        };
    }

    private static async Task Ask(ClientWebSocket socket, byte[] buffer, string request)
    {
        var name = request.Split('"')[3];
        await socket.SendAsync(Encoding.UTF8.GetBytes(request), WebSocketMessageType.Text, endOfMessage: true, default);
        while (true)
        {
            var length = 0;
            ValueWebSocketReceiveResult part;
            do
            {
                part = await socket.ReceiveAsync(buffer.AsMemory(length), default);
                length += part.Count;
            }
            while (!part.EndOfMessage);

            if (buffer.AsSpan(13).StartsWith(Encoding.UTF8.GetBytes(name)))
            {
                if (buffer.AsSpan(0, length).IndexOf("server_fault"u8) >= 0)
                {
                    throw new InvalidOperationException($"\"{name}\" has failed, so its time means nothing.");
                }

                return;
            }
        }
    }
}
