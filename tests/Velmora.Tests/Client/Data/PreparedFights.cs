using Velmora.API.Campaign;
using Velmora.API.PVP;
using Velmora.Data;
using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>What the game makes of an attack's reply, and whether it finds back to a fight that was left.</summary>
public sealed class PreparedFights : GameState
{
    private const string Units =
        """
        "bosses":[{"name":"bugsy","color":"red","attack":900,"defence":800,"rarity":5},{},{},{},{}],
        "weapons":[{"name":"bat","color":"red","attack":100,"defence":200,"rarity":1},{},{},{},{}]
        """;

    private static BattleDataManager Store => SharedData.battleData;

    [Fact]
    public void AnAttackBecomesAFight()
    {
        SharedData.researchesDatabase.SetItemResearchInfo(E_ItemType.item_grenade, 400);
        Store.boosters = [new TeamOverviewBooster { name = "grenade", amount = 7, usedAmount = 3, used = true }];

        Assert.True(Attack($$"""
            {"pvp_id":12,"pvp_duration":8,"pvp_battles":57,"opponent":{"username":"Ann"},{{Units}},
            "boosters":[{"name":"c4","amount":2,"research_extra":400}]}
            """));

        Assert.Equal(("12", 8, 57), (Store.battleId, Store.battleDuration, Store.PvpBattles));
        Assert.Equal((1100, "Ann"), (Math.Round(Store.opponentTeam[0].BattleDefence), SharedData.pvpInfo.OpponentInfo.username));
        Assert.Equal((1600, 1200), (Store.opponentBoosters[0].effect_value, Store.boosters[0].effect_value));
        Assert.Equal((1, 0, false), (Store.boosters[0].onBattleAmount, Store.boosters[0].usedAmount, Store.boosters[0].used));
    }

    [Theory]
    [InlineData("""{"error":"opponent_is_online"}""")]
    [InlineData("""{"pvp_id":12,"bosses":[{},{}],"weapons":[{},{}]}""")]
    public void ARefusalDoesNot(string reply)
    {
        Assert.False(Attack(reply));
        Assert.Empty(Store.battleId);
    }

    [Fact]
    public void ABossInATankIsAsHeWasLeft()
    {
        var reply = new API_CampaignAttackResponse();
        JSONNode.Parse("""{"campaign_id":3,"boosters":2,"boss_defence":0.4,"bosses":[{"color":"red","defence":1000}],"weapons":[{}]}""").Fill(reply);

        Assert.True(Store.UpdateOpponentTeam(reply, p_area: 2, p_stage: 10));
        Assert.Equal((E_BattleType.campaignBoss, 400f), (Store.battleType, Store.opponentTeam[0].BattleDefence));
        Assert.Equal(["bandages", "grenade", "grenade_he"], Store.opponentBoosters.Select(booster => booster.name));

        // What happened in a fight that was never ended doesn't count.
        Store.opponentTeam[0].InflictDamage(100);
        Store.Resume(JSONNode.Parse("""{"campaign_time_out":3,"campaign_result":{"boss_defence":0.4,"boss_escapes_in":60}}"""));
        Assert.Equal((0.4f, 60), (Store.opponentTeam[0].defence_percentage, SharedData.campaignInfo.bossScapesIn.AccurateTimeLeft));
    }

    [Theory]
    [InlineData("""{"still_in_attack":12}""", E_ResumeBattleStatus.Active)]
    [InlineData("""{"attack_time_out":12,"trophies_diff":-9}""", E_ResumeBattleStatus.Finished)]
    [InlineData("""{"still_in_attack":13}""", E_ResumeBattleStatus.None)]
    [InlineData("{}", E_ResumeBattleStatus.None)]
    public void TheServerKnowsWhetherAFightGoesOn(string userData, E_ResumeBattleStatus status)
    {
        Attack($$"""{"pvp_id":12,"pvp_battles":57,{{Units}}}""");
        Store.team[0].InflictDamage(30);
        Store.AutoSave();

        SharedData.BeginSession();
        Store.Resume(JSONNode.Parse(userData));

        var isFound = status is not E_ResumeBattleStatus.None;
        Assert.Equal((status, isFound ? "12" : "", isFound ? 57 : 0), (Store.ResumeStatus, Store.battleId, Store.PvpBattles));
        Assert.Equal(isFound ? 0.7f : null, Store.team.FirstOrDefault()?.defence_percentage);
    }

    [Fact]
    public void AVictoryOfWhichTheServerHasNotHeardInTimeIsNone()
    {
        Attack($$"""{"pvp_id":12,{{Units}}}""");
        Store.BattleHasFinished(E_BattleResult.win);

        Store.Resume(JSONNode.Parse("""{"attack_time_out":12,"trophies_diff":-9}"""));

        Assert.Equal((E_BattleResult.lose, -9), (Store.LastBattleResult, SharedData.pvpInfo.pvpResultResponse.trophies_diff));
    }

    [Fact]
    public void ATurnComesEveryHour()
    {
        Store.SetTurns(1, 10);
        for (var second = 0; second < 3 * 3600; second++)
        {
            Clock.Pass(TimeSpan.FromSeconds(1));
            Store.CheckEnergyTimerPerSecond();
            if (second is 8 or 9 or 3608 or 3609)
            {
                Assert.Equal(second switch { 8 => 1, 3609 => 3, _ => 2 }, Store.pvpTurns);
            }
        }

        Assert.Equal(BattleDataManager.MAX_TURNS_AVAILABLE, Store.pvpTurns);
    }

    private static bool Attack(string text)
    {
        var (reply, fighter) = (new API_PVPAttackResponse(), new TeamOverviewItem { attack = 100, defence = 50 });
        JSONNode.Parse(text).Fill(reply);
        Store.team = [.. Enumerable.Range(0, 5).Select(_ => new BossWeaponPairData(fighter, fighter with { color = E_AttributeColor.red }))];
        return Store.UpdateOpponentTeam(reply);
    }
}
