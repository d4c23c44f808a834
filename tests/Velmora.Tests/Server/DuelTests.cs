using System.Text.Json;
using System.Text.Json.Nodes;
using Velmora.Driving;
using Velmora.Server.Players;
using Velmora.Server.Pvp;
using Velmora.Server.Turns;

namespace Velmora.Tests;

/// <summary>Fights against others, as the server hears of them.</summary>
public sealed class DuelTests : IAsyncLifetime
{
    private const string Bosses = "enzo,finn,earl,bruno,zuri", Weapons = "bat,golf_club,knuckles,katana,sabre";

    private TestWorld _world = null!;
    private Client _client = null!;

    public async Task InitializeAsync()
    {
        _world = await TestWorld.Open();
        _client = await Client.Join(_world.Server.Address);
        await Arm(_client);
    }

    public async Task DisposeAsync()
    {
        await _client.DisposeAsync();
        await _world.DisposeAsync();
    }

    [Fact]
    public async Task AVictoryBringsLootAndTrophiesOnceAndADefeatWounds()
    {
        var opponent = await _client.Ask("pvp_opponent");
        Assert.Equal("", (string)opponent["error"]!);
        var attack = await Attack();
        Assert.Equal((2, 0, 5), ((int)attack["pvp_turns"]!, (int)attack["pvp_battles"]!, attack["weapons"]!.AsArray().Count));
        await _client.Ask("pvp_use_booster", ("item", "grenade"));
        Assert.Equal(2, (int)(await _client.Ask("pvp_use_booster", ("item", "grenade")))["boosters"]!["amount"]!);
        await _world.Pass(TimeSpan.FromMinutes(2));

        var won = await Report(attack, E_BattleResult.win);
        Assert.Equal((int)opponent["loot"]!["trophies"]![0]!, (int)won["trophies_diff"]!);
        Assert.Equal((int)opponent["loot"]!["cash"]!, (int)won["loot"]![0]!["amount"]!);
        Assert.Equal(1, (int)won["pvp_chest_counter"]!);
        Assert.Equal("no_such_fight", (string)(await Report(attack, E_BattleResult.win))["error"]!);
        var news = (await _client.Ask("chat_overview"))["global"]!.AsArray().Single(line => (string)line!["message"]! == "succesful_pvp");
        Assert.Equal((string)opponent["username"]!, (string)news!["data"]!["opponent"]!);
        Assert.Equal((1, 1), await RowOfVictories());

        await _client.Ask("pvp_opponent");
        var lost = await Report(await Attack(), E_BattleResult.lose);
        Assert.Equal((0, 1), await RowOfVictories());
        Assert.True((int)lost["trophies_diff"]! < 0);
        Assert.Empty(lost["loot"]!.AsArray());
        var wounds = await Change(_client, turn => turn.Player.Gang.Bosses.Values.Sum(boss => boss.Wound));
        Assert.Equal(5 * 0.15, wounds, tolerance: 0.001);
    }

    /// <summary>Whoever claims it has lost.</summary>
    [Theory]
    [InlineData("after a second", "can't have been won")]
    [InlineData("with a wrong digest", "wasn't reported by the game")]
    [InlineData("over somebody else", "names others than those who fought")]
    public async Task NobodyWinsByWordsAlone(string how, string log)
    {
        await _client.Ask("pvp_opponent");
        var attack = await Attack();
        await _world.Pass(TimeSpan.FromSeconds(how == "after a second" ? 1 : 120));
        var reply = await Report(
            attack,
            E_BattleResult.win,
            how == "with a wrong digest" ? "0123" : null,
            how == "over somebody else" ? "bugsy" : null);
        Assert.True((int)reply["trophies_diff"]! <= 0);
        Assert.Contains(_world.Log, line => line.Contains(log));
        _world.Log.Clear();
    }

    /// <summary>Whoever sends it can still report as the game does.</summary>
    [Theory]
    [InlineData("""[{"name":"enzo","defence_percentage":"NaN"}]""", "bad_bosses")]
    [InlineData("""[{"name":"enzo","defence_percentage":1e999}]""", "bad_bosses")]
    [InlineData("""[{"name":null},{"name":""},{"name":""},null]""", null)]
    public async Task NonsenseInAReportHurtsNobody(string bosses, string? error)
    {
        await _client.Ask("pvp_opponent");
        var attack = await Attack();
        await _world.Pass(TimeSpan.FromMinutes(2));
        Assert.Equal(error, (string?)(await Report(attack, E_BattleResult.win, bosses: bosses))["error"]);
        Assert.Equal(error is null ? "no_such_fight" : null, (string?)(await Report(attack, E_BattleResult.win))["error"]);
        _world.Log.RemoveAll(line => line.Contains("names others than those who fought"));
    }

    /// <summary>Also for those who look again instead of asking for somebody else, or look at somebody they could pay back.</summary>
    [Fact]
    public async Task AnotherOpponentCostsSomething()
    {
        var first = await _client.Ask("pvp_opponent");
        var (name, cost) = ((string)first["username"]!, (int)first["skip_cost"]!);
        await Change(_client, turn =>
        {
            turn.Player.Purse[Total.Cash] = cost;
            turn.Player.Duels.Note(new LoggedDuel(1, turn.Now, turn.Player.Duels.Met[0], IsOwn: false, HasWon: true, 0, []));
        });
        Assert.Equal("", (string)(await _client.Ask("pvp_opponent", ("revenge_id", 1)))["error"]!);
        Assert.Equal(name, (string)(await _client.Ask("pvp_opponent"))["username"]!);
        Assert.NotEqual(name, (string)(await _client.Ask("pvp_opponent", ("skip", 1)))["username"]!);
        Assert.Equal("not_enough_cash", (string)(await _client.Ask("pvp_opponent", ("skip", 1)))["error"]!);
        Assert.Equal(0, await Change(_client, turn => turn.Player.Purse[Total.Cash]));
    }

    [Fact]
    public async Task AFightThatNobodyEndsIsLost()
    {
        await Change(_client, turn => turn.Player.Account.Trophies = 100);
        await _client.Ask("pvp_opponent");
        var id = (string)(await Attack())["pvp_id"]!;
        Assert.Equal((id, ""), await LogInAgain());
        await _world.Pass(TimeSpan.FromMinutes(16));
        Assert.Equal(("", id), await LogInAgain());
        Assert.True((int)_client.Data["trophies_diff"]! < 0);
        Assert.Equal(("", ""), await LogInAgain());
    }

    /// <summary>Not while they learn, and only for those who stay away.</summary>
    [Fact]
    public async Task WhoIsAwayIsAttackedAndHasPeaceAfterwards()
    {
        await Change(_client, turn => (turn.Player.Account.Trophies, turn.Player.Purse[Total.Cash]) = (100, 10_000));
        await StayAway(days: 6);
        Assert.Empty(await Change(_client, turn => turn.Player.Duels.Log));

        await Change(_client, turn =>
        {
            turn.Player.Duels.Attacks = Duels.Lessons;
            foreach (var fighter in turn.Player.Gang.Bosses.Values.Concat(turn.Player.Gang.Weapons.Values))
            {
                fighter.Level = 1;
            }
        });
        await StayAway(days: 6);
        var log = await Change(_client, turn => turn.Player.Duels.Log);
        Assert.InRange(log.Count, 4, 20);
        Assert.Contains(log, duel => duel.HasWon);
        Assert.Contains(log, duel => !duel.HasWon && duel.Trophies == -6 && duel.Loot[Total.Cash] > 0);
        foreach (var (later, earlier) in log.Zip(log.Skip(1)).Where(two => !two.Second.HasWon))
        {
            Assert.True(later.Time - earlier.Time >= TimeSpan.FromHours(8));
        }

        // Whoever came last can be paid back, once.
        var latest = (await _client.Ask("pvp_logs"))["logs"]![0]!;
        Assert.True((bool)latest["can_revenge"]!);
        var revenge = ("revenge_id", (object)(string)latest["pvp_id"]!);
        Assert.Equal((string)latest["username"]!, (string)(await _client.Ask("pvp_opponent", revenge))["username"]!);
        await Report(await Attack(), E_BattleResult.lose);
        Assert.Equal("no_opponent_found", (string)(await _client.Ask("pvp_opponent", revenge))["error"]!);

        // Nor is it possible for ever.
        await Change(_client, turn => turn.Player.Duels.Note(log.Last() with { Id = 1, Time = turn.Now, IsAvenged = false }));
        await _world.Pass(TimeSpan.FromHours(47));
        Assert.True((bool)(await _client.Ask("pvp_logs"))["logs"]![0]!["can_revenge"]!);
        await _world.Pass(TimeSpan.FromHours(1));
        Assert.False((bool)(await _client.Ask("pvp_logs"))["logs"]![0]!["can_revenge"]!);
        Assert.Equal("no_opponent_found", (string)(await _client.Ask("pvp_opponent", ("revenge_id", 1)))["error"]!);
    }

    [Fact]
    public async Task RealPlayersAreAttackedWhenTheyAreAwayAndOnlyByOne()
    {
        await using var victim = await Client.Join(_world.Server.Address);
        var id = long.Parse(victim.Id!);
        await Arm(victim);
        await Change(victim, turn => (turn.Player.Account.Trophies, turn.Player.Purse[Total.Weed]) = (50, 10));
        await Find(id);
        await Change(_client, turn => turn.Player.Customer.Shield = turn.In(TimeSpan.FromDays(1)));
        Assert.Equal("opponent_is_online", (string)(await Attack())["error"]!);
        Assert.True(await Change(_client, turn => turn.Player.Customer.Shield.IsSet));

        await victim.DisposeAsync();
        await using var late = await Client.Join(_world.Server.Address);
        await Arm(late);
        await Change(late, turn => turn.Player.Duels.Found = new Target(id, 50));
        var attack = await Attack();
        Assert.Equal(Bosses.Split(',').Order(), attack["bosses"]!.AsArray().Select(boss => (string)boss!["name"]!).Order());
        Assert.False(await Change(_client, turn => turn.Player.Customer.Shield.IsSet));
        Assert.Equal("opponent_already_attacked", (string)(await Attack(late))["error"]!);
        await _world.Pass(TimeSpan.FromMinutes(2));
        Assert.True((int)(await Report(attack, E_BattleResult.win))["trophies_diff"]! > 0);
        Assert.Equal("opponent_has_shield", (string)(await Attack(late))["error"]!);
        Assert.Equal(44, await Change(late, turn => turn.PlayerWith(id).Account.Trophies));

        // Friends compare: one has lost what the other has got.
        var got = await Change(_client, turn => turn.Player.Duels.Log[0].Loot);
        var lost = await Change(late, turn => turn.PlayerWith(id).Duels.Log[0].Loot);
        Assert.Equal((got[Total.Cash], got[Total.Steel], 10), (lost[Total.Cash], lost[Total.Steel], lost[Total.Weed]));
        Assert.False(await Change(late, turn => turn.PlayerWith(id).Duels.Log[0].HasWon));
        Assert.True(await Change(late, turn => turn.CanAvenge(turn.PlayerWith(id).Duels.Log[0])));

        // Revenge isn't avenged, or two could go on for ever.
        await Change(_client, turn =>
        {
            turn.PlayerWith(id).Customer.Shield = Countdown.None;
            turn.Player.Duels.Found = new Target(id, 50, Avenges: 1);
        });
        await Report(await Attack(), E_BattleResult.lose);
        Assert.False(await Change(late, turn => turn.CanAvenge(turn.PlayerWith(id).Duels.Log[0])));
    }

    /// <summary>Or he would give up the peace that follows without being asked.</summary>
    [Fact]
    public async Task WhoComesHomeDuringAnAttackHearsOfHisShield()
    {
        var victim = await Client.Join(_world.Server.Address);
        await Arm(victim);
        await victim.Leave(_world);
        await Find(long.Parse(victim.Id!));
        var attack = await Attack();
        await using var back = await Client.Join(_world.Server.Address, victim.Id, victim.Token);
        await _world.Pass(TimeSpan.FromMinutes(2));
        await Report(attack, E_BattleResult.win);
        var told = await back.Push("exclamation_mark", push => (string?)push["type"] is "pvp_logs");
        Assert.Equal(TimeSpan.FromHours(8).TotalSeconds, (int)told["shield_left"]!);
    }

    private async Task<(int Now, int Best)> RowOfVictories()
    {
        var profile = await _client.Ask("player_profile");
        return ((int)profile["pvp_current"]!, (int)profile["pvp_streak"]!);
    }

    private Task Find(long who) => Change(_client, turn => turn.Player.Duels.Found = new Target(who, 50));

    private async Task StayAway(int days)
    {
        await _client.DisposeAsync();
        await _world.Pass(TimeSpan.FromDays(days));
        _client = await Client.Join(_world.Server.Address, _client.Id, _client.Token);
    }

    private async Task<(string, string)> LogInAgain()
    {
        var (before, patience) = (_client.LogIns, DateTime.UtcNow + RealTime.Patience);
        _client.Cut();
        while (_client.LogIns == before && DateTime.UtcNow < patience)
        {
            await Task.Delay(5);
        }

        return ((string)_client.Data["still_in_attack"]!, (string)_client.Data["attack_time_out"]!);
    }

    private Task Arm(Client client) => Change(client, turn =>
    {
        foreach (var value in Bosses.Split(',').Select(boss => $"boss_{boss}=5").Concat(Weapons.Split(',').Select(weapon => $"weapon_{weapon}=5")))
        {
            PlayerValues.Set(turn.Player, value);
        }

        turn.Player.Bag.Add(E_ItemType.item_grenade, 3);
    });

    private Task<JsonObject> Attack(Client? client = null) => (client ?? _client).Ask(
        "pvp_attack", ("currency", "pvp_turns"), ("bosses", Bosses), ("weapons", Weapons), ("boosters", "grenade"));

    private Task<JsonObject> Report(JsonObject attack, E_BattleResult result, string? verify = null, string? defeated = null, string? bosses = null)
    {
        var id = (string)attack["pvp_id"]!;
        var rivals = attack["bosses"]!.AsArray().Select(boss => (string)boss!["name"]!);
        return _client.Ask(
            "pvp_result",
            ("pvp_id", id),
            ("result", result),
            ("defeated_bosses", JsonSerializer.Serialize(result is E_BattleResult.win ? rivals.Append(defeated ?? rivals.First()) : [])),
            ("bosses", bosses ?? JsonSerializer.Serialize(Bosses.Split(',').Select(name => new { name, defence_percentage = 1 }))),
            ("verify", verify ?? ResultDigest.Of(id, result)));
    }

    private Task<T> Change<T>(Client client, Func<Turn, T> act) => _world.Server.Do(long.Parse(client.Id!), act);

    private Task Change(Client client, Action<Turn> act) => Change(client, turn =>
    {
        act(turn);
        return true;
    });
}
