using Velmora.Managers;

namespace Velmora.Tests;

public sealed class FirstTeam
{
    /// <summary>Only once: as soon as the mansion knows of them, the next ones cost something.</summary>
    [Fact]
    public void FiveComeForNothingToWhoeverHasNobody()
    {
        using var game = new OnlineGame(isNewcomer: true);
        game.Driver.SetPlayer(["boss_mansion=1", "weapon_storage=1", "tutorial=14"]);
        game.Driver.Learn(17);
        Assert.Equal(5, OnlineGame.The(E_EmpireBuildingType.boss_mansion).collectedValue);
        BossRecruitScreenManager.Open(E_BossRecruitType.general);
        game.Driver.Until("RECRUIT 10");
    }

    [Fact]
    public void WhoLosesBeforeAnythingIsExplainedIsShownTheWayBackIntoTheFight()
    {
        using var game = new OnlineGame(isNewcomer: true);
        game.Driver.Learn(23);
        game.Driver.Tap("campaign_attack");
        game.Driver.Until("FIGHT!", 20);
        game.Stage.Shown.OfType<BattleArena>().Single().AutoLoseSituation();
        game.Driver.Until("GIVE UP", 20);
        game.Driver.Wait(3);
        Assert.Equal("campaign_result_give_up", TutorialManager.Current!.Target?.Name);
        game.Driver.Learn(24);
    }
}
