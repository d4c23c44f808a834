using Utility.Localization;
using Velmora.Driving;
using Velmora.Empire;
using Velmora.Managers;

namespace Velmora.Tests;

public sealed class HostileServer
{
    private const int Rounds = 50;

    /// <summary>It may show nonsense meanwhile, but no message stops it.</summary>
    [Fact]
    public void GameIsItselfAgainWhenTheNonsenseEnds()
    {
        var device = new TestDevice();
        using var server = new DrivenServer(device);
        using var spoiler = new Spoiler(server.Address);
        var stage = Game.Open(device, p_scale: 0.1, Task.FromResult(spoiler.Address));
        using var game = new Driver(stage);
        WaitForCity();
        var (name, buildings) = (SharedData.username, BuilderSystem.Instance.buildingDataList.Count);

        spoiler.IsHostile = true;
        for (var i = 0; i < Rounds; i++)
        {
            GameManager.API.GetUserData();
            GameManager.API.GetUserInventory();
            GameManager.API.UserAreas();
            GameManager.API.GetUserBuildingsData();
            GameManager.API.GetCorvanePowerOverview();
            Thread.Sleep(10);
            game.Wait(0.1);
        }

        Assert.Equal("YES", LocalizationManager.GetKeyValue("yes_button"));
        spoiler.IsHostile = false;
        GameManager.ReloadGame();
        game.Wait(1);
        WaitForCity();
        Assert.Equal((name, buildings), (SharedData.username, BuilderSystem.Instance.buildingDataList.Count));
        stage.Close();

        void WaitForCity() => RealTime.Until(
            () => game.Wait(0.05), () => SharedData.gameDataLoaded && BuilderSystem.Instance.buildingDataList.Count > 0);
    }
}
