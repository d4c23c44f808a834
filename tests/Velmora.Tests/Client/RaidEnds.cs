using Velmora.Managers;
using Velmora.Managers.Crimes;
using Velmora.Server.Crimes;
using Velmora.Ui;

namespace Velmora.Tests;

public sealed class RaidEnds : IDisposable
{
    private readonly OnlineGame _game = new();

    [Theory]
    [InlineData(true, "Your share is in the bag")]
    [InlineData(false, "The raid went wrong")]
    public void WhoComesBackReadsHowItEndedEvenAfterHisTimeInJail(bool isWon, string news)
    {
        // So many bombs, or so few, that it is certain.
        Raid(E_LootDepotType.depot_cash, bombs: isWon ? 20 : -20, "Ben", "Cleo");
        _game.Server.Stop();
        _game.Driver.Wait(11 * 60);
        _game.Server.Start();
        _game.Driver.Until(news);
        _game.Driver.Wait(1);
        _game.Driver.Gone("Chance of success");
        _game.Driver.Gone("IN JAIL");
    }

    [Theory]
    [InlineData(2)]
    [InlineData(14)]
    [InlineData(21)]
    public void RaidersStandAboveTheirLoot(int kinds)
    {
        Raid(E_LootDepotType.depot_gold, bombs: 20, "Ben", "Cleo", "Dora", "Eve");
        _game.Driver.Wait(9.5);
        var loot = string.Join(',', Enumerable.Repeat("""{"item":"gold","amount":1}""", kinds));
        ScreensManager.Instance.Screen<DepotAttackScreenManager>().ScreenUpdatehandle(
            JSONNode.Parse($$"""{"action":"result","result":"success","content":[{{loot}}]}"""));
        _game.Driver.Until("GO ON", 20);
        var panel = _game.Stage.Shown.OfType<FittedPanel>().Single();
        Assert.All(
            _game.Stage.Shown.OfType<DepotProfileUIFrameView>().SelectMany(raider => raider.Children.OfType<Label>()),
            name => Assert.True(name.ScreenPosition.Y > panel.ScreenPosition.Y + panel.Height / 2));
    }

    [Fact]
    public void WhoIsCaughtCanReadIt()
    {
        Raid(E_LootDepotType.depot_boss, bombs: -20, "Ben", "Cleo", "Dora");
        _game.Driver.Until("They caught you", 20);
        _game.Driver.Wait(2);
        Assert.Empty(_game.Driver.Screen.FindSqueezed());
    }

    /// <summary>There is no camp to keep them in.</summary>
    [Fact]
    public void NobodyOwnsCoinsThatDidNotFitIntoHisSafe()
    {
        Raid(E_LootDepotType.depot_boss, bombs: 20, "Ben", "Cleo", "Dora");
        _game.Driver.Until("THE DOOR IS OPEN!", 30);
        _game.Driver.Wait(1);
        Assert.Equal(0, SharedData.resourcesData.BossCoins);
    }

    [Fact]
    public void DepotThatIsGoneMeanwhileIsntThereWhenThePlayerComesBack()
    {
        _game.Driver.Tap("Crimes");
        _game.Driver.Wait(2);
        Assert.Contains(CrimesManager.Instance!.crimeBuildingsList, building => building.IsDepot);
        _game.Driver.Tap("Empire");
        _game.Driver.Wait(2);
        _game.Server.Do(turn => turn.Port.Depots.RemoveAll(_ => true));
        _game.Driver.Tap("Crimes");
        _game.Driver.Wait(2);
        Assert.DoesNotContain(CrimesManager.Instance.crimeBuildingsList, building => building.IsDepot);
    }

    public void Dispose() => _game.Dispose();

    /// <summary>The player comes first, and with the last of the others it begins.</summary>
    private void Raid(E_LootDepotType type, int bombs, params string[] others)
    {
        var place = _game.Server.Do(turn =>
        {
            var depot = turn.Port.Standing.Single();
            (depot.Type, depot.Bombs) = (type, bombs);
            return depot.Place;
        });
        _game.Driver.Tap("Crimes");
        _game.Driver.Wait(2);
        _game.Driver.Tap($"{type}");
        _game.Driver.Until("FLY THERE");
        _game.Driver.Tap("FLY THERE");
        _game.Driver.Until("it's free");
        _game.Driver.Tap("ARRIVE NOW, IT'S FREE");
        _game.Driver.Wait(4);
        _game.Driver.Tap($"{type}");
        _game.Driver.Until("Chance of success");
        foreach (var other in others)
        {
            _game.Server.AskAs(other, "crime_prepare", ("location", place));
            _game.Server.AskAs(other, "crime_travel_instant");
            _game.Server.AskAs(other, "crime_depot_attack");
        }
    }
}
