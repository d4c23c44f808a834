using System.Net.WebSockets;
using System.Text;

namespace Velmora.Tests;

/// <summary>Sends nonsense, and requests with something wrong in them. All is answered, and nobody is hurt.</summary>
public sealed class HostileMessages
{
    private const int Messages = 10_000;
    private const int Attackers = 8;

    private static readonly string[] Requests =
    [
        """{"request":"user_register","device_id":"1","platform":"x","language":"en","app_version":"1"}""",
        """{"request":"user_auth","user_id":"1","access_token":"0123456789abcdef","app_version":"1"}""",
        """{"request":"user_data"}""",
        """{"request":"user_inventory"}""",
        """{"request":"user_buildings"}""",
        """{"request":"user_areas"}""",
        """{"request":"building_produce","building_id":"2","produce":"15"}""",
        """{"request":"building_produce_collect","building_id":"2"}""",
        """{"request":"building_produce_instant","building_id":"2","time_left":"60","gold_cost":"1"}""",
        """{"request":"building_upgrade","building_id":"4"}""",
        """{"request":"building_upgrade_confirm","building_id":"4"}""",
        """{"request":"building_upgrade_instant","building_id":"4","time_left":"60","gold_cost":"1"}""",
        """{"request":"building_move","building_id":"4","x":"3","y":"2"}""",
        """{"request":"building_swap","building_id":"2","building_swap":"3"}""",
        """{"request":"city_block_sell"}""",
        """{"request":"currency_exchange","cash":"100","concrete":"40","steel":"25","gold":"3"}""",
        """{"request":"settings_update","username":"Somebody"}""",
        """{"request":"settings_update","push_token":"0123"}""",
        """{"request":"clan_join","clan":"Night Owls","message":"hello"}""",
        """{"request":"clan_accept","username":"Mira_Sand"}""",
        """{"request":"chat_send","section":"global","message":"hello"}""",
        """{"request":"chat_overview"}""",
    ];

    private static readonly string[] Values =
    [
        "-1", "0", "2147483647", "2147483648", "-2147483648", "1e9", "NaN", "", " 7", "0x10", "٣", "null",
        "\\u0000", "\\ud800", "' OR 1=1 --", "<b>", "{cash}", "../../secret",
        new string('9', 400), new string('é', 5000), new string('x', 20_000),
    ];

    [Fact]
    public async Task HurtNobody()
    {
        await using var world = await TestWorld.Open();
        await using var bystander = await Client.Join(world.Server.Address);
        var before = (await bystander.Ask("user_buildings")).ToJsonString();
        await Task.WhenAll(Enumerable.Range(0, Attackers).Select(i => Task.Run(() => Attack(world, new Random(i)))));

        Assert.Equal(before, (await bystander.Ask("user_buildings")).ToJsonString());
        Assert.Null((await bystander.Ask("building_produce_collect", ("building_id", 2)))["error"]);
        Assert.Contains("The client at this machine sends messages that are too long.", world.Log);
        Assert.Contains(world.Log, line => line.StartsWith("The client at this machine can't ask for"));
    }

    private static async Task Attack(TestWorld world, Random chance)
    {
        var player = await Client.Join(world.Server.Address);
        await player.DisposeAsync();
        var logIn = $$"""{"request":"user_auth","user_id":"{{player.Id}}","access_token":"{{player.Token}}"}""";
        ClientWebSocket? socket = null;
        for (var i = 0; i < Messages / Attackers; i++)
        {
            if (socket is not { State: WebSocketState.Open })
            {
                socket = new ClientWebSocket();
                await socket.ConnectAsync(world.Server.Address, default);
                await Ask(socket, Encoding.UTF8.GetBytes(logIn));
            }

            try
            {
                await Ask(socket, AnyMessage(chance));
            }
            catch (WebSocketException)
            {
                // Whoever doesn't even send text is hung up on.
                socket = null;
            }
        }
    }

    private static byte[] AnyMessage(Random chance)
    {
        var request = Requests[chance.Next(Requests.Length)];
        var start = request.IndexOf("\":\"", 12, StringComparison.Ordinal);
        if (start > 0 && chance.Next(2) == 0)
        {
            start += 3;
            request = request[..start] + Values[chance.Next(Values.Length)] + request[request.IndexOf('"', start)..];
        }

        var message = Encoding.UTF8.GetBytes(request);
        switch (chance.Next(4))
        {
            case 0:
                message[chance.Next(message.Length)] = (byte)chance.Next(32, 127);
                break;
            case 1:
                message = [.. message[..chance.Next(message.Length)], .. message[chance.Next(message.Length)..]];
                break;
            case 2 when chance.Next(10) == 0:
                chance.NextBytes(message);
                break;
        }

        return message;
    }

    /// <summary>Waits for a reply, or for the server to hang up.</summary>
    private static async Task Ask(ClientWebSocket socket, byte[] message)
    {
        using var patience = new CancellationTokenSource(RealTime.Patience);
        await socket.SendAsync(message, WebSocketMessageType.Text, endOfMessage: true, patience.Token);
        while (await socket.Hear(patience.Token) is { } text)
        {
            if (!text.StartsWith("""{"response":"chat_receive""") && !text.StartsWith("""{"response":"vip_info"""))
            {
                return;
            }
        }
    }
}
