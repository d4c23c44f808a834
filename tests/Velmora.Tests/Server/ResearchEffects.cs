using Velmora.Server;
using Velmora.Server.Buildings;
using Velmora.Server.Players;
using Velmora.Server.Repair;
using Velmora.Server.Tables;
using Velmora.Server.Turns;

namespace Velmora.Tests;

/// <summary>Whoever researches something feels it: the server does or says something else than before.</summary>
public sealed class ResearchEffects
{
    private static readonly E_EmpireBuildingType[] Producers =
        [E_EmpireBuildingType.weed_farm, E_EmpireBuildingType.concrete_factory, E_EmpireBuildingType.steel_factory];

    [Fact]
    public async Task NoneOfThemIsInVain()
    {
        await using var world = await TestWorld.Open(change: settings => settings with { EconomyFolder = TableFolder.OfTheGame });
        await using var client = await Client.Join(world.Server.Address);
        var id = long.Parse(client.Id!);
        await world.Server.Do(id, Prepare);

        var nothing = await Feel(world.Server, id, E_ResearchType.unknown);
        var inVain = new List<E_ResearchType>();
        foreach (var research in Enum.GetValues<E_ResearchType>().Skip(1))
        {
            if (await Feel(world.Server, id, research) == nothing)
            {
                inVain.Add(research);
            }
        }

        Assert.Empty(inVain);

        // Nothing else has changed meanwhile.
        Assert.Equal(nothing, await Feel(world.Server, id, E_ResearchType.unknown));
    }

    private static bool Prepare(Turn turn)
    {
        var player = turn.Player;
        player.Purse[Total.Cash] = player.Purse[Total.Gold] = 1_000_000;
        player.City.Add(E_EmpireBuildingType.hospital, level: 1, x: 0, y: 0);
        player.City.Add(E_EmpireBuildingType.weapon_repair_shop, level: 1, x: 0, y: 0);
        player.City.Buildings.ForEach(building => building.Production = Countdown.None);
        foreach (var booster in ResearchEffect.Boosters.Keys)
        {
            player.Bag.Add(booster, 1);
        }

        return true;
    }

    /// <summary>All that the player could notice, in one text.</summary>
    private static async Task<string> Feel(GameServer server, long id, E_ResearchType research)
    {
        await server.Do(id, turn => turn.Player.Knowledge.Done = [research]);
        var texts = new List<string>();
        foreach (var request in new[] { "shop_items", "user_areas", "workshop_overview", "pvp_team_inventory" })
        {
            texts.Add($"{await server.Ask(id, request)}");
        }

        texts.Add(await server.Do(id, turn => string.Join(' ', Harvests(turn), Repairs(turn), Crimes(turn), GoldenMachine(turn))));
        return string.Join('\n', texts);
    }

    private static string Harvests(Turn turn) => string.Join(' ', Producers.Select(type =>
    {
        var building = turn.Player.City.Buildings.Find(building => building.Type == type)!;
        return Production.YieldOf(turn, building, ProduceTiers.Of(type)[^1]);
    }));

    /// <summary>What ten minutes in bed does for a boss, or on the workbench for a weapon.</summary>
    private static string Repairs(Turn turn)
    {
        var gang = turn.Player.Gang;
        var (boss, weapon) = (gang.Bosses.First(), gang.Weapons.First());
        (boss.Value.Wound, weapon.Value.Wound) = (1, 1);
        (gang.Hospital.Slots, gang.RepairShop.Slots) = ([boss.Key], [weapon.Key]);
        gang.Hospital.Since = gang.RepairShop.Since = turn.Now.AddMinutes(-10);
        turn.GangOf(turn.Player);
        var left = $"{boss.Value.Wound} {weapon.Value.Wound}";
        (boss.Value.Wound, weapon.Value.Wound) = (0, 0);
        (gang.Hospital.Slots, gang.RepairShop.Slots) = ([], []);
        return left;
    }

    private static string Crimes(Turn turn) =>
        string.Join(' ', turn.Economy.Crimes.Places.Values.Select(place => place.IsOpenTo(place.Power / 2, turn.Player.Knowledge)));

    private static int GoldenMachine(Turn turn)
    {
        var chance = new Random(1);
        return Enumerable.Range(0, 1_000).Sum(_ => turn.Economy.Casino.DrawGold(turn.Player.Knowledge, chance));
    }
}
