using Velmora.API;
using Velmora.Data;
using static Velmora.E_EmpireBuildingType;

namespace Velmora.Tests;

/// <summary>What follows from the buildings as the server has told them.</summary>
public sealed class BuildingModels : GameState
{
    [Fact]
    public void RowsCompareLevelsAndCountResearchInHalvesToTheEvenNumber()
    {
        SharedData.researchesDatabase.SetBuildingResearchInfo(weapon_repair_shop, 15);
        var shop = new BaseBuilding(weapon_repair_shop);
        shop.Read(JSONNode.Parse("""
            {"level": 4, "current_level": {"corvane_power": 1200, "recovery_slots": 3, "recovery_per_minute": 10},
            "next_level": {"corvane_power": 1350, "recovery_slots": 3, "recovery_per_minute": 30}}
            """));
        Assert.Equal(["1 200", "3", "12"], shop.InfoRows().Select(row => row.objectInfoValue));
        Assert.Equal(
            ["4 <sprite=0><color=white> 5", "1 200 <color=white>+ 150", "3 <sprite=0><color=white> 3", "12 <color=white>+ 22"],
            shop.UpgradeRows().Select(row => row.objectInfoValue));
    }

    [Theory]
    [InlineData(boss_mansion, """{"bosses_collected": 12, "bosses_duplicate": 3, "bosses_power": 4500}""", "30 | 12 | 4 500 | 3 / 20")]
    [InlineData(weapon_storage, """{"weapons_collected": 7, "weapons_power": 90}""", "30 | 7 | 90 | 0 / 20")]
    [InlineData(library, """{"daily_books": 3, "produce_time_left": 7200}""", "30 | 3 | 2h 0m")]
    public void TellsWhatItHolds(E_EmpireBuildingType type, string news, string expected)
    {
        var building = new BaseBuilding(type);
        building.Read(JSONNode.Parse("""{"level": 1, "current_level": {"corvane_power": 30, "duplicate_boss_capacity": 20}}"""));
        building.Read(JSONNode.Parse(news));
        Assert.Equal(expected, string.Join(" | ", building.InfoRows().Select(row => row.objectInfoValue)));
    }

    [Theory]
    [InlineData(0, 0, "", 60, true, null)]
    [InlineData(0, 0, "500", 60, false, 500)]
    [InlineData(6, 0, "500", 60, false, 500)]
    [InlineData(7, 0, "500", 60, true, null)]
    [InlineData(7, 0, "500,400", 60, false, 400)]
    [InlineData(0, 300, "500", 60, true, null)]
    [InlineData(0, 300, "500", 300, true, null)]
    [InlineData(0, 300, "500", 301, false, 500)]
    [InlineData(0, 300, "200", 9999, true, null)]
    [InlineData(0, 300, "500,200", 100, false, 200)]
    [InlineData(0, 300, "500,200", 9999, false, 500)]
    public void ContractBuilderTakesWhatHeCanFinish(int vip, int contract, string jobs, int wanted, bool canTake, int? nearest)
    {
        SharedData.playerData.selfPlayerData.vip = vip;
        var builders = SharedData.builderManagement;
        builders.thirdBuilderExpireTimer.SetTimerValue = contract;
        var records = jobs.Split(',', StringSplitOptions.RemoveEmptyEntries).Select((seconds, i) =>
            $$"""{"id": {{i + 1}}, "type": "simple_house", "level": 1, "x": {{2 * i}}, "y": 0, "upgrade_time_left": {{seconds}}}""");
        GameAPI.OnUserBuildingsDataReceived.Raise(JSONNode.Parse($$"""{"buildings": [{{string.Join(',', records)}}]}"""));

        Assert.Equal(canTake, builders.CanTake(wanted));
        if (nearest is not null)
        {
            Assert.Equal(nearest, builders.FirstBuildingNearCompletion(wanted)?.UpgradeTime);
        }
    }
}
