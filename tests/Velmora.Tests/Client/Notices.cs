using Utility.Localization;

namespace Velmora.Tests;

/// <summary>What the desktop tells a player who has minimised the game.</summary>
public sealed class Notices
{
    [Fact]
    public void EveryBuildingAndTheBooksAreAnnounced()
    {
        using var game = new OnlineGame();
        game.Driver.SetPlayer(["library=1", "vip=17", "cash=50000", "steel=5000", "concrete=5000"]);
        game.Server.Do(turn => turn.PlayerWith(long.Parse(SharedData.userId)).City.Buildings
            .Single(building => building.Type is E_EmpireBuildingType.library).Production = turn.In(TimeSpan.FromDays(1)));
        game.Driver.SetPlayer([]);
        OnlineGame.The(E_EmpireBuildingType.steel_factory).UpgradeStart();
        OnlineGame.The(E_EmpireBuildingType.concrete_factory).UpgradeStart();
        game.Driver.Wait(1);
        Assert.Equal(2, Announced("push_text_upgrade"));
        Assert.Equal(1, Announced("push_text_books"));

        SharedData.pushNotificationsSettings.SwitchCollectBooks();
        Assert.Equal(0, Announced("push_text_books"));

        int Announced(string key)
        {
            var notices = ((TestDevice)Game.Device).Notices;
            notices.Clear();
            game.Driver.Pause(1);
            game.Driver.Wait(2);
            return notices.Count(notice => notice == LocalizationManager.GetKeyValue(key));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void HelicopterIsAnnounced(bool hasSeenTheMap)
    {
        using var game = new OnlineGame();
        game.Server.AskAs(SharedData.username, "crime_prepare", ("location", "jewelry"));
        game.Driver.SetPlayer([]);
        if (hasSeenTheMap)
        {
            game.Driver.Tap("Crimes");
            game.Driver.Wait(3);
        }

        var notices = ((TestDevice)Game.Device).Notices;
        notices.Clear();
        game.Driver.Pause(1);
        Assert.Contains(LocalizationManager.GetKeyValue("push_text_helicopter"), notices);
    }
}
