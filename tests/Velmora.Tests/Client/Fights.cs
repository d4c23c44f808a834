using Velmora.Gallery;
using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>The arena, in a game whose server doesn't know of any fight.</summary>
public sealed class Fights : IDisposable
{
    private readonly OfflineGame _game = new();

    private static BattleDataManager Store => SharedData.battleData;

    /// <summary>Whatever is shown, however fast, and paused or not.</summary>
    [Fact]
    public void PicturesDecideNothing()
    {
        var (calm, hasty) = (Fight(speed: 1, frame: 1 / 60.0, pauses: true), Fight(speed: 5, frame: 1 / 23.0, pauses: false));
        Assert.Equal(calm, hasty);
    }

    [Fact]
    public void EveryFightLeadsHome()
    {
        Enter(SampleFights.PrepareTank);
        Store.opponentTeam[0].InflictDamage(15_900);
        _game.Driver.Until("YOU WON!", seconds: 60);
        _game.Driver.Wait(6);
        Assert.Equal(E_GameScenes.EmpireMap, SharedData.currentScene);
        Assert.Equal((true, E_BattleResult.win), (Store.BattleFinished, Store.LastBattleResult));
    }

    [Fact]
    public void WhoLeavesComesBackToTheSameFight()
    {
        Enter(SampleFights.PrepareDuel);
        _game.Driver.Wait(7);
        _game.Driver.Tap($"{E_ItemType.item_c4}");
        _game.Driver.Wait(0.5);
        _game.Driver.Tap("pause");
        var health = Health();
        _game.Driver.Wait(5);
        Assert.Equal(health, Health());
        _game.Driver.Tap("LEAVE");
        _game.Driver.Wait(2);
        Assert.Equal(E_GameScenes.EmpireMap, SharedData.currentScene);

        SharedData.BeginSession();
        SharedData.currentScene = E_GameScenes.EmpireMap;
        Store.Resume(JSONNode.Parse($$"""{"still_in_attack":{{SampleFights.Id}}}"""));
        GameSceneManager.Instance.MoveToScene(E_GameScenes.PVPBattleArena);
        _game.Driver.Wait(1);
        Assert.Equal(health, Health());
        Assert.Equal((0, 1), (Store.boosters[2].onBattleAmount, Store.boosters[2].usedAmount));
        _game.Driver.Wait(4);
        Assert.NotEqual(health, Health());
    }

    [Fact]
    public void ArrowsAndSwipesBringInANeighbourUnlessTheTeamFightsByItself()
    {
        Enter(SampleFights.PrepareDuel);
        var (driver, first) = (_game.Driver, Store.team[2]);
        driver.Wait(9);
        driver.Tap("left");
        driver.Wait(1);
        Assert.Equal(3, first.slot_id);
        driver.Tap("left");
        driver.Swipe("ShowreelHorizontalSwipe", "left");
        driver.Wait(1);
        Assert.Equal(2, first.slot_id);
        driver.Wait(5);
        driver.Tap("auto");
        driver.Tap("right");
        driver.Until("Your team fights by itself. Switch AUTO off to take over.");
    }

    [Fact]
    public void AFightThatTakesTooLongIsLostOnceItGoesOn()
    {
        Enter(SampleFights.PrepareDuel);
        _game.Driver.Tap("pause");
        _game.Driver.Wait(900);
        _game.Driver.Gone("YOU LOST");
        _game.Driver.Tap("GO ON");
        _game.Driver.Until("YOU LOST", seconds: 15);
    }

    public void Dispose() => _game.Dispose();

    private static string Health() =>
        string.Join(' ', Store.team.Concat(Store.opponentTeam).OrderBy(unit => unit.Boss!.name).Select(unit => unit.defence_percentage));

    private void Enter(Action prepare)
    {
        prepare();
        GameSceneManager.Instance.MoveToScene(E_GameScenes.PVPBattleArena);
        _game.Driver.Wait(1.5);
    }

    private static string Fight(double speed, double frame, bool pauses)
    {
        var stage = Game.CreateStage(new TestDevice(), scale: 0.25);
        SampleFights.PrepareDuel();
        Battle? end = null;
        var arena = stage.Scenes.Add(new Plain { Pace = speed }).Add(new BattleArena { Finished = battle => end = battle });
        for (var i = 0; end is null && i < 20_000; i++)
        {
            arena.IsPaused = pauses && i % 700 is > 300 and < 400;
            stage.Step(frame);
        }

        stage.Close();
        return Health();
    }

    private sealed class Plain : Scene;
}
