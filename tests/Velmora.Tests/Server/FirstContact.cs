using System.Net;
using System.Net.WebSockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text.Json.Nodes;
using Velmora.Server.Core;
using Velmora.Server.Turns;
using Velmora.Server.Wire;

namespace Velmora.Tests;

/// <summary>What happens before somebody plays.</summary>
public sealed class FirstContact
{
    [Theory]
    [InlineData("""{"request":"user_auth","user_id":"ID","access_token":"TOKEN","app_version":"1.2"}""", null)]
    [InlineData("""{"request":"user_auth","user_id":"ID","access_token":"0","app_version":"1.2"}""", "account_invalidated")]
    [InlineData("""{"request":"user_auth","user_id":"999","access_token":"0","app_version":"1.2"}""", "account_invalidated")]
    [InlineData("""{"request":"user_auth","user_id":"ID","access_token":"TOKEN","app_version":"1.1"}""", "app_needs_update")]
    [InlineData("""{"request":"user_register","app_version":"1.1"}""", "app_needs_update")]
    [InlineData("""{"request":"user_auth","user_id":"ID","access_token":"TOKEN","app_version":"1.2.1"}""", "server_needs_update")]
    public async Task OnlyWhoIsKnownAndOfTheSameVersionGetsIn(string request, string? error)
    {
        await using var world = await TestWorld.Open(change: settings => settings with { Version = new Version(1, 2) });
        var (id, token) = ("", "");
        var newcomer = await Ask("""{"request":"user_register","language":"pl","app_version":"1.2"}""");
        (id, token) = ((string)newcomer["user_id"]!, (string)newcomer["access_token"]!);

        var reply = await Ask(request.Replace("ID", id).Replace("TOKEN", token));
        Assert.Equal(error is null ? "user_auth" : "error", (string)reply["response"]!);
        Assert.Equal(error, (string?)reply["error"]);

        async Task<JsonNode> Ask(string message)
        {
            using var socket = new ClientWebSocket();
            await socket.ConnectAsync(world.Server.Address, default);
            await socket.Say(message);
            return JsonNode.Parse((await socket.Hear())!)!;
        }
    }

    [Fact]
    public async Task WithACertificateTheServerSpeaksToTheWorld()
    {
        using var key = ECDsa.Create();
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256);
        using var own = request.CreateSelfSigned(DateTimeOffset.Now.AddDays(-1), DateTimeOffset.Now.AddDays(1));
        await using var world = await TestWorld.Open(change: settings => settings with { Certificate = own });

        using var socket = new ClientWebSocket();
        socket.Options.RemoteCertificateValidationCallback = (_, shown, _, _) => own.Equals(shown);
        await socket.ConnectAsync(new UriBuilder(world.Server.Address) { Host = "127.0.0.1" }.Uri, default);
        Assert.Equal("wss", world.Server.Address.Scheme);
    }

    [Fact]
    public async Task NoAddressRegistersWithoutEnd()
    {
        await using var world = await TestWorld.Open();
        Task<bool> Register(string address) => world.Server.Do(turn =>
        {
            turn.Get<Newcomers>(0).Add(address, turn.Now);
            return true;
        });
        for (var i = 0; i < 10; i++)
        {
            await Register("192.0.2.7");
        }

        await Assert.ThrowsAsync<Refusal>(() => Register("192.0.2.7"));
        await Register("192.0.2.8");
        await world.Pass(TimeSpan.FromHours(1));
        await Register("192.0.2.7");
    }

    [Fact]
    public void NobodyTakesAllPlaces()
    {
        var visitors = new Visitors();
        string? Enter(string address)
        {
            var place = Visitors.AddressOf(IPAddress.Parse(address));
            return visitors.TryEnter(place) ? place ?? "here" : null;
        }

        for (var i = 0; i < Visitors.MostFromOneAddress; i++)
        {
            Assert.NotNull(Enter(i % 2 == 0 ? "192.0.2.7" : "::ffff:192.0.2.7"));
            Assert.NotNull(Enter($"2001:db8:1:{i:x}::7"));
        }

        Assert.Null(Enter("192.0.2.7"));
        Assert.Null(Enter("2001:db8:1:2:3::"));
        Assert.All(["192.0.2.8", "2001:db8:2::", "127.0.0.1", "::1"], address => Assert.NotNull(Enter(address)));
        visitors.Leave("192.0.2.7");
        Assert.NotNull(Enter("192.0.2.7"));
    }

    [Fact]
    public async Task LogInThatWasHeldUpDoesNotThrowItsOwnGameOut()
    {
        await using var world = await TestWorld.Open();
        var player = await Client.Join(world.Server.Address);

        // It would come back, and throw out the others.
        await player.DisposeAsync();
        var logIn = $$"""{"request":"user_auth","user_id":"{{player.Id}}","access_token":"{{player.Token}}"}""";
        using var heldUp = await Connect("?received=3&game=mine");
        using var present = await Connect("?received=3&game=mine");
        Assert.StartsWith("""{"response":"user_auth""", await Ask(present, logIn));
        Assert.StartsWith("""{"response":"error""", await Ask(heldUp, logIn));
        Assert.StartsWith("""{"response":"user_areas""", await Ask(present, """{"request":"user_areas"}"""));

        async Task<ClientWebSocket> Connect(string query)
        {
            var socket = new ClientWebSocket();
            await socket.ConnectAsync(new Uri(world.Server.Address, query), default);
            return socket;
        }

        static async Task<string> Ask(ClientWebSocket socket, string message)
        {
            await socket.Say(message);
            return (await socket.Hear())!;
        }
    }

    [Fact]
    public async Task TextsAndPicturesComeFromTheSamePort()
    {
        var texts = Directory.CreateTempSubdirectory("velmora");
        await File.WriteAllTextAsync(Path.Combine(texts.FullName, "en.json"), """{"yes": "Yes", "no": "No"}""");
        await File.WriteAllTextAsync(Path.Combine(texts.FullName, "pl.json"), """{"yes": "Tak"}""");
        await using var world = await TestWorld.Open(change: settings => settings with
        {
            TextsFolder = texts.FullName,
            Pictures = name => name == "news" ? [1, 2, 3] : null,
        });
        using var client = new HttpClient { BaseAddress = new UriBuilder(world.Server.Address) { Scheme = "http" }.Uri };

        var polish = JsonNode.Parse(await (await client.PostAsync("/json/velmora/pl", null)).Content.ReadAsStringAsync())!;
        Assert.Equal(("Tak", "No"), ((string)polish["yes"]!, (string)polish["no"]!));
        Assert.Equal("""{"yes":"Yes","no":"No"}""", await client.GetStringAsync("/json/velmora/nl"));
        Assert.Equal([1, 2, 3], await client.GetByteArrayAsync("/pictures/news.png"));
        foreach (var missing in new[] { "/", "/pictures/other.png", "/json/velmora/..%2Fen", "/json/velmora/xyz" })
        {
            Assert.Equal(HttpStatusCode.NotFound, (await client.GetAsync(missing)).StatusCode);
        }

        texts.Delete(recursive: true);
    }
}
