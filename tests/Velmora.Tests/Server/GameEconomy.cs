using Velmora.Server.Buildings;
using Velmora.Server.Empire;
using Velmora.Server.Inventory;
using Velmora.Server.Research;
using Velmora.Server.Tables;

namespace Velmora.Tests;

/// <summary>The game's own tables. How they play is for <c>velmora economy</c> to show; here is what must always hold.</summary>
public sealed class GameEconomy
{
    private static readonly Economy Economy = new(Path.Combine(AppContext.BaseDirectory, "assets", "economy"));

    [Fact]
    public void EveryBuildingCanReachItsLastLevel()
    {
        var levels = Economy.StartCity.Values.GroupBy(start => start.Type).ToDictionary(city => city.Key, _ => 1);
        int lastSum;
        do
        {
            lastSum = levels.Values.Sum();
            foreach (var kind in Economy.Buildings.Values.Where(kind => kind.Price > 0 || levels.ContainsKey(kind.Type)))
            {
                var level = levels.GetValueOrDefault(kind.Type);
                levels[kind.Type] = level + (kind.After(level) is { } next && next.Requirements.All(IsMet) ? 1 : 0);
            }
        }
        while (levels.Values.Sum() > lastSum);

        var stuck = Economy.Buildings.Values.Where(kind => levels.GetValueOrDefault(kind.Type) < kind.Levels.Count);
        Assert.Empty(stuck.Select(kind => $"{kind.Type} ends at {levels.GetValueOrDefault(kind.Type)}"));
        Assert.Equal(Enum.GetValues<E_EmpireBuildingType>().Skip(1).Order(), Economy.Buildings.Keys.Order());

        // Strength and VIP levels come by playing on.
        bool IsMet(KeyValuePair<string, int> requirement) =>
            !Enum.TryParse<E_EmpireBuildingType>(requirement.Key, out var type)
            || levels.GetValueOrDefault(type) >= requirement.Value;
    }

    [Fact]
    public void EveryItemLiesInTheListOfItsGroup()
    {
        Assert.All(Economy.Items.Values, item => Assert.Equal(
            item.List,
            item.Type.IsCrimeLoot ? "crime_loot"
            : item.Type.IsProductionMaterial ? "production_materials"
            : item.Type.IsTrainingMaterial ? "training_materials"
            : "resources"));
        var shops = Economy.Items.Keys.Where(item => item.IsCrimeLoot).CountBy(item => item.CrimeBuilding);
        Assert.All(shops, shop => Assert.Equal(10, shop.Value));
        Assert.Equal(5, shops.Count());
    }

    [Fact]
    public void EachLevelCostsMoreAndIsBetter()
    {
        var steps = Economy.Buildings.Values.SelectMany(kind => kind.Levels.Values.Zip(kind.Levels.Values.Skip(1)));
        Assert.All(steps, step =>
        {
            var (last, next) = step;
            Assert.True(next.Price.Cash > last.Price.Cash && next.Power > last.Power);
            Assert.All(last.Yields, gain => Assert.True(next[gain.Key] >= gain.Value));
            Assert.Contains(last.Yields, gain => next[gain.Key] > gain.Value);
        });
    }

    [Fact]
    public void LongerWaitsGiveMoreButLessAnHour()
    {
        foreach (var kind in Economy.Buildings.Values.Where(kind => ProduceTiers.Of(kind.Type).Count > 0))
        {
            Assert.All(kind.Levels.Values, level =>
            {
                var yields = ProduceTiers.Of(kind.Type).Select(minutes => level[YieldList.Produce(minutes)]).ToList();
                var rates = ProduceTiers.Of(kind.Type).Zip(yields, (minutes, yield) => -(double)yield / minutes).ToList();
                Assert.Equal(yields.Distinct().Order(), yields);
                Assert.Equal(rates.Distinct().Order(), rates);
            });
        }
    }

    [Fact]
    public void EveryResearchCanBeDone()
    {
        var done = new Knowledge();
        foreach (var research in Economy.Research.Tree.Values)
        {
            Assert.True(done.Has(research.Needs), $"{research.Type} comes before {research.Needs}.");
            Assert.InRange(research.Laboratory, 1, Economy.Buildings[E_EmpireBuildingType.research_lab].Levels.Count);
            done.Done.Add(research.Type);
        }

        Assert.Equal(Enum.GetValues<E_ResearchType>().Skip(1).Order(), done.Done.Order());
    }

    [Fact]
    public void EveryBossTurnsUpSomewhere()
    {
        var chance = new Random(1);
        var pools = Enum.GetValues<E_BossRecruitType>().Skip(1);
        var recruited = pools.SelectMany(pool => Enumerable.Range(0, 20_000)
            .SelectMany(i => Economy.Bosses.Recruiting.Draw(pool, month: i % 12 + 1, chance)));
        Assert.Equal(Enum.GetValues<E_BossType>().Skip(1).Order(), recruited.Distinct().Order());
    }

    /// <summary>So the player really finds so many of a hundred.</summary>
    [Fact]
    public void WhatCrimesYieldAddsUp() => Assert.All(Economy.Crimes.Places.Keys.Where(place => place > E_CrimeBuildingType.jail), place =>
        Assert.All(Economy.Crimes.Skills.Keys, level => Assert.Equal(100, Economy.Crimes.LootAt(place).Sum(loot => loot.ChanceAt(level)), 5)));

    [Fact]
    public void NoChestIsMissing()
    {
        var named = Economy.Quests.OnlineRewards.Values.Select(reward => reward.Chest)
            .Concat(Economy.Crimes.Depots.Keys.Select(depot => $"{depot}"))
            .Concat([Chests.JobBox, Chests.JobGift, Chests.GoldenMachine]);
        Assert.All(named, chest => Assert.NotEmpty(Economy.Chests[chest]));
    }

    [Fact]
    public async Task TheStartCityStandsOnOwnLandWithRoomToBuild()
    {
        await using var world = await TestWorld.Open(change: settings => settings with
        {
            EconomyFolder = Path.Combine(AppContext.BaseDirectory, "assets", "economy"),
        });
        await using var client = await Client.Join(world.Server.Address);
        await world.Server.Do(turn =>
        {
            var city = turn.PlayerWith(long.Parse(client.Id!)).City;
            city.Buildings.ForEach(building => Places.RefuseBadPlace(city, building));
            var taken = city.Buildings.Sum(building => Math.Pow(Footprints.SizeOf(building.Type), 2));
            Assert.True(taken < 0.5 * CityPlan.START_LOTS * Math.Pow(CityPlan.BLOCK_SIZE, 2), $"{taken} cells are taken.");
            return true;
        });
    }
}
