using Velmora.Data;

namespace Velmora.Tests;

public sealed class FirstTeam
{
    /// <summary>Only once: as soon as the mansion knows of them, the next ones cost something.</summary>
    [Fact]
    public void FiveComeForNothingToWhoeverHasNobody()
    {
        using var game = new OnlineGame(isNewcomer: true);
        game.Driver.SetPlayer(["boss_mansion=1"]);
        game.Driver.Wait(1);
        SharedData.isMainTutorialCompleted = false;
        game.Driver.Tap("hat");
        game.Driver.Until("Legends", 10);
        game.Driver.Wait(0.6);
        game.Driver.Drag("Legends", right: 0, up: 900);
        game.Driver.Wait(1);
        game.Driver.Tap("general_recruit");
        game.Driver.Wait(1);
        game.Driver.Gone("RECRUIT 10");
        game.Driver.Tap("claim_five");
        game.Driver.Until("New faces", 60);
        game.Driver.Wait(1);
        game.Driver.Tap("CLAIM");
        game.Driver.Wait(1);
        game.Driver.See("RECRUIT 10");
        Assert.Equal(5, OnlineGame.The(E_EmpireBuildingType.boss_mansion).collectedValue);
    }
}
