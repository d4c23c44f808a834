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
}
