using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Microsoft.Data.Sqlite;
using Velmora.Server;
using Velmora.Server.Storage;

namespace Velmora.Tests;

public sealed class Storage : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("velmora").FullName;

    [Fact]
    public void DocumentsOfOlderVersionsAreBroughtUpToDate()
    {
        using var database = new Database(new ServerSettings { DataFolder = _folder });
        database.Prepare("""INSERT INTO document VALUES ('farm', 1, NULL, 0, '{"Plants": 7, "Colour": "red"}')""")
            .Run();
        var farm = new Documents(database).Get<Farm>(1);
        Assert.Equal((7, "hemp"), (farm.Stalks, farm.Crop));
    }

    [Fact]
    public void WhatCantBeWrittenIsForgotten()
    {
        using var database = new Database(new ServerSettings { DataFolder = _folder });
        var documents = new Documents(database);
        documents.Get<Farm>(1).Acres = double.NaN;
        Assert.ThrowsAny<Exception>(() => documents.Save());
        documents.Undo();
        Assert.Equal(0, documents.Get<Farm>(1).Acres);
        Assert.False(documents.Save());
    }

    [Fact]
    public void WhatIsOnlyLookedAtCantBeChanged()
    {
        using var database = new Database(new ServerSettings { DataFolder = _folder });
        var documents = new Documents(database);
        documents.Look<Farm>(1).Stalks++;
        Assert.Contains("farm 1", Assert.Throws<InvalidOperationException>(() => documents.Save()).Message);
    }

    [Fact]
    public async Task MistakesInTablesAreNamedByFileAndLine()
    {
        var source = Path.Combine(AppContext.BaseDirectory, "economy");
        foreach (var file in Directory.GetFiles(source, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(_folder, Path.GetRelativePath(source, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            var text = await File.ReadAllTextAsync(file);
            text = text.Replace("headquarter:2", "hedquarter:2").Replace("per_gold", "for_gold").Replace("simple_house ", "builders_hut ");
            await File.WriteAllTextAsync(copy, text);
        }

        // On the player's 100th day there would be two.
        await File.WriteAllTextAsync(Path.Combine(_folder, "gold_sales.txt"), """
            sale       day  lasts  again  extra
            payday     9    2d     30d    20
            gold_rush  24   1d     30d    30
            rent_day   2    1d     14d    10
            """);

        var settings = new ServerSettings { DataFolder = _folder, EconomyFolder = _folder };
        var problem = await Assert.ThrowsAsync<InvalidDataException>(() => GameServer.Start(settings));
        Assert.Contains("gold_sales.txt(4): rent_day and payday are sometimes there at the same time", problem.Message);
        Assert.DoesNotContain("gold_sales.txt(3)", problem.Message);
        Assert.Contains("exchange.txt(2): there is no column per_gold", problem.Message);
        Assert.Contains("levels/weed_farm.txt(4): hedquarter can't be required", problem.Message);
        Assert.Contains("levels/builders_hut.txt is missing", problem.Message);
    }

    [Fact]
    public async Task AccessTokensAreNotStoredAsTheyAre()
    {
        var tokens = new List<string>();
        await using (var world = await TestWorld.Open(_folder))
        {
            await using var client = await Client.Join(world.Server.Address);
            await world.Pass(TimeSpan.FromMinutes(1));
            await client.Ask("user_auth", ("user_id", client.Id!), ("access_token", client.Token!));
            var another = await client.Ask("user_register");
            tokens.AddRange(client.Token!, (string)another["access_token"]!);
        }

        var stored = Encoding.Latin1.GetString(await File.ReadAllBytesAsync(Path.Combine(_folder, "world.db")));
        Assert.Contains("Boss_", stored);
        Assert.All(tokens, token => Assert.DoesNotContain(token, stored));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4096 * 2)]
    public async Task DamagedWorldIsLeftAsItIsAndNamed(int place)
    {
        await (await TestWorld.Open(_folder)).DisposeAsync();
        var file = Path.Combine(_folder, "world.db");
        var world = await File.ReadAllBytesAsync(file);
        Array.Fill(world, (byte)'x', place, 4096);
        await File.WriteAllBytesAsync(file, world);

        for (var attempt = 0; attempt < 2; attempt++)
        {
            var problem = await Assert.ThrowsAsync<IOException>(() => TestWorld.Open(_folder));
            Assert.Contains($"{file} is damaged", problem.Message);
            Assert.Equal(world, await File.ReadAllBytesAsync(file));
        }
    }

    [Fact]
    public async Task WorldLivesOnInACopy()
    {
        var file = Path.Combine(_folder, "world.db");
        string id, token;
        await using (var world = await TestWorld.Open(_folder))
        {
            await using var client = await Client.Join(world.Server.Address);
            (id, token) = (client.Id!, client.Token!);
        }

        Assert.Null(Copies.LatestOf(file));
        using (var database = new Database(new ServerSettings { DataFolder = _folder }))
        {
            database.Prepare("PRAGMA user_version = 1").Run();
        }

        // Another program copies it before anything else.
        await (await TestWorld.Open(_folder)).DisposeAsync();
        File.Delete(file);
        File.Copy(Copies.LatestOf(file)!, file);
        await using (var world = await TestWorld.Open(_folder))
        {
            await using var client = await Client.Join(world.Server.Address, id, token);
            Assert.Equal($"Boss_{id}", (string?)client.Data["username"]);
        }
    }

    [Fact]
    public async Task ThreeDaysAreKept()
    {
        var file = Path.Combine(_folder, "world.db");
        var (time, problems) = (new DateTime(2026, 12, 22, 20, 0, 0, DateTimeKind.Utc), new List<string>());
        using var world = new SqliteConnection($"Data Source={file};Pooling=False");
        world.Open();
        new Statement(world, "CREATE TABLE clock (id INTEGER PRIMARY KEY, latest INTEGER)").Run();

        // An older program took one while the machine's clock was wrong. It would be the latest for a year.
        await File.WriteAllTextAsync(Path.Combine(Directory.CreateDirectory(Copies.FolderOf(file)).FullName, "2027-12-22.db"), "");
        var copies = new Copies(file, TimeZoneInfo.Utc, problems.Add);
        for (var hour = 0; hour < 24 * 10; hour++)
        {
            new Statement(world, "INSERT OR REPLACE INTO clock VALUES (0, @0)").Run(time.AddHours(hour).Ticks);
            copies.TakeDaily(world);
        }

        Assert.Empty(problems);
        var names = Directory.GetFiles(Copies.FolderOf(file)).Select(Path.GetFileNameWithoutExtension).Order();
        Assert.Equal(["2026-12-30", "2026-12-31", "2027-01-01"], names);
    }

    /// <summary>Replies are kept until they have arrived, but there are much longer ones that just tell how things are.</summary>
    [Fact]
    public async Task WhoOnlyLooksLeavesNoReplies()
    {
        await using (var world = await TestWorld.Open(_folder))
        {
            await using var client = await Client.Join(world.Server.Address);
            await client.Ask("currency_exchange", ("cash", 1), ("gold", 1));
            foreach (var look in new[] { "league_rankings", "shop_items", "quests_overview" })
            {
                await client.Ask(look);
            }

            using var database = new SqliteConnection($"Data Source={Path.Combine(_folder, "world.db")};Mode=ReadOnly;Pooling=False");
            database.Open();
            var kept = new Statement(database, "SELECT request FROM reply").Read(row => row.GetString(0));
            Assert.Contains("currency_exchange", Assert.Single(kept));
        }
    }

    /// <summary>An older game doesn't know all that a newer one has stored, and must not begin anew in its place.</summary>
    [Theory]
    [InlineData("account")]
    [InlineData("purse")]
    [InlineData("contender")]
    public async Task WhoseStateCantBeReadIsNotLetIn(string kind)
    {
        string id, token;
        await using (var world = await TestWorld.Open(_folder))
        {
            await using var client = await Client.Join(world.Server.Address);
            (id, token) = (client.Id!, client.Token!);
        }

        using (var database = new Database(new ServerSettings { DataFolder = _folder }))
        {
            database.Prepare("UPDATE document SET data = replace(data, '{\"', '{\"from_later\":1,\"') WHERE kind = @0 AND id = @1").Run(kind, id);
        }

        await using (var world = await TestWorld.Open(_folder))
        {
            var reply = await world.Server.Ask(null, "user_auth", ("user_id", id), ("access_token", token));
            Assert.Equal(("error", "server_fault"), ((string)reply["response"]!, (string)reply["error"]!));
            Assert.Contains(world.Log, line => line.Contains($"{kind} {id} is damaged, or comes from a newer version of the game"));
            Assert.DoesNotContain(world.Log, line => line.StartsWith("Nothing can be stored"));
            world.Log.Clear();
        }
    }

    [Fact]
    public async Task TwoServersCantShareAWorld()
    {
        await using var world = await TestWorld.Open(_folder);
        await Assert.ThrowsAsync<IOException>(() => TestWorld.Open(_folder));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private sealed class Farm : IDocument<Farm>
    {
        public static DocumentKind<Farm> Kind { get; } =
            new("farm", (JsonTypeInfo<Farm>)JsonSerializerOptions.Default.GetTypeInfo(typeof(Farm)))
            {
                Steps =
                [
                    farm => farm.Remove("Colour"),
                    farm => farm["Stalks"] = farm["Plants"]!.DeepClone(),
                    farm => farm.Remove("Plants"),
                ],
            };

        public int Stalks { get; set; }

        public string Crop { get; set; } = "hemp";

        public double Acres { get; set; }
    }
}
