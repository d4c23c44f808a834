namespace Velmora.Tests;

public sealed class FirstTeam
{
    [Fact]
    public void FiveComeForNothingToWhoeverIsShownAround()
    {
        using var game = new OnlineGame(isNewcomer: true);
        game.Driver.Learn(17);
        Assert.Equal(5, OnlineGame.The(E_EmpireBuildingType.boss_mansion).collectedValue);
        Assert.Equal(100, SharedData.resourcesData.Gold);
    }
}
