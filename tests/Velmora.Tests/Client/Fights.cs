using SkiaSharp;
using Velmora.Driving;
using Velmora.Gallery;
using Velmora.Managers;
using Velmora.Ui;

namespace Velmora.Tests;

/// <summary>The arena, in a game whose server doesn't know of any fight.</summary>
public sealed class Fights : IDisposable
{
    private readonly Stage _stage;
    private readonly Driver _driver;

    public Fights()
    {
        var clock = new DrivenClock(DrivenClock.Start);
        _stage = Game.OpenCity(new TestDevice { Clock = clock }, p_scale: 0.25);
        _driver = new Driver(_stage, clock: clock);
    }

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
        _driver.Until("YOU WON!", seconds: 60);
        _driver.Wait(6);
        Assert.Equal(E_GameScenes.CampaignMap, SharedData.currentScene);
        Assert.Equal((true, E_BattleResult.win), (Store.BattleFinished, Store.LastBattleResult));
    }

    [Fact]
    public void WhoLeavesComesBackToTheSameFight()
    {
        Enter(SampleFights.PrepareDuel);
        _driver.Wait(7);
        _driver.Tap($"{E_ItemType.item_c4}");
        _driver.Wait(0.5);
        _driver.Tap("pause");
        var health = Health();
        _driver.Wait(5);
        Assert.Equal(health, Health());
        LeaveAndComeBack($$"""{"still_in_attack":{{SampleFights.ID}}}""");
        _driver.See("Night Shift");     // the opponent's clan
        Assert.Equal(health, Health());
        Assert.Equal((0, 1), (Store.boosters[2].onBattleAmount, Store.boosters[2].usedAmount));
        _driver.Wait(4);
        Assert.NotEqual(health, Health());
    }

    /// <summary>It has hit as soon as it takes aim, though nobody sees that yet.</summary>
    [Fact]
    public void ATankShotCountsOnceWhateverInterruptsIt()
    {
        Enter(() =>
        {
            SampleFights.PrepareTank();

            // So that only the tank does harm.
            (Store.opponentTeam[0].Boss!.attack, Store.opponentTeam[0].Weapon!.attack) = (0, 0);
        });
        for (var second = 0.0; Harm() == 0 && second < 60; second += 0.1)
        {
            _driver.Wait(0.1);
        }

        _driver.Tap("pause");
        LeaveAndComeBack($$"""{"still_in_campaign":{{SampleFights.ID}}}""");
        _driver.Wait(3);
        Assert.Equal(0.2, Harm(), tolerance: 0.001);

        static double Harm() => Store.team.Sum(unit => 1 - unit.defence_percentage);
    }

    [Fact]
    public void ArrowsAndSwipesBringInANeighbourUnlessTheTeamFightsByItself()
    {
        Enter(SampleFights.PrepareDuel);
        var (driver, first) = (_driver, Store.team[2]);
        driver.Wait(9);
        driver.Tap("left");
        driver.Wait(1);
        Assert.Equal(3, first.slot_id);
        driver.Tap("left");
        driver.Swipe("ShowreelHorizontalSwipe", "left");
        driver.Wait(1);
        Assert.Equal(2, first.slot_id);
        driver.Tap("auto");
        driver.Swipe("ShowreelHorizontalSwipe", "left");
        driver.Until("Your team fights by itself. Switch AUTO off to take over.");

        // The next fight remembers it.
        driver.Tap("pause");
        driver.Tap("LEAVE");
        driver.Wait(2);
        Enter(SampleFights.PrepareStage);
        driver.Wait(9);
        driver.Swipe("ShowreelHorizontalSwipe", "left");
        driver.Until("Your team fights by itself. Switch AUTO off to take over.");
    }

    /// <summary>Also if it takes another shape while somebody changes places.</summary>
    [Theory]
    [InlineData(false, 4)]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void NothingIsCutOrCoveredInAnyWindow(bool hasTank, int boosters)
    {
        Enter(() =>
        {
            (hasTank ? SampleFights.PrepareTank : (Action)SampleFights.PrepareDuel)();
            Store.boosters = Store.boosters[..boosters];
        });
        _driver.Wait(9);
        foreach (var window in new SKSizeI[] { new(1920, 1080), new(608, 1300), new(1280, 800), new(1080, 1080), new(1440, 1080), new(2560, 1080) })
        {
            _driver.Tap("left");
            _driver.Wait(0.1);
            _stage.Fit(window);
            var whole = SKRect.Inflate(SKRect.Create((float)_stage.Width, (float)_stage.Height), (float)_stage.Margin.X, (float)_stage.Margin.Y);
            var things = _stage.Shown
                .Where(node => node is BossBattleCard or ItemSlot or AutobattleButton or BattleArenaArrowButton or BattleOpponentPlate or RoundButton
                    || (node is ProgressBar && node.Parent is BossBattleCard))
                .Select(Area).ToList();
            Assert.Equal((hasTank ? 12 : 20) + 6 + boosters, things.Count);
            Assert.All(things, (area, i) => Assert.True(
                whole.Contains(area) && !things.Skip(i + 1).Any(area.IntersectsWith), $"{area} in a window of {window}"));
            _driver.Wait(2);
        }
    }

    [Fact]
    public void ButtonsComeWhenTheFightBegins()
    {
        Enter(SampleFights.PrepareDuel);
        _stage.Fit(new SKSizeI(1920, 1080));
        Assert.Empty(Buttons());
        _driver.Wait(8);
        Assert.Equal(3, Buttons().Count());

        IEnumerable<Node> Buttons() => _stage.Shown.Where(node => node is BattleArenaArrowButton or AutobattleButton);
    }

    [Fact]
    public void WhatIsInTheAirArrivesThoughTheWindowChangesItsShape()
    {
        Enter(SampleFights.PrepareDuel);
        _driver.Wait(9);
        _driver.Tap($"{E_ItemType.item_c4}");
        _driver.Wait(0.5);
        _stage.Fit(new SKSizeI(1920, 1080));
        var target = _stage.Shown.OfType<BossBattleCard>().Where(card => card.X == 0).MaxBy(card => card.Y)!;
        var rest = double.MaxValue;
        while (_stage.Shown.OfType<ThrowInIcon>().SingleOrDefault() is { } flying)
        {
            rest = (flying.ScreenPosition - target.ScreenPosition).Length;
            _stage.Step(0.01);
        }

        Assert.InRange(rest, 0, 50);
        _driver.Wait(0.5);
        _stage.Fit(new SKSizeI(608, 1080));
        Assert.Contains(_stage.Shown.OfType<Label>(), text => text.Text.StartsWith('-') && Area(target).Contains(Area(text).MidX, Area(text).MidY));
    }

    [Fact]
    public void AFightThatTakesTooLongIsLostOnceItGoesOn()
    {
        Enter(SampleFights.PrepareDuel);
        _driver.Tap("pause");
        _driver.Wait(900);
        _driver.Gone("YOU LOST");
        _driver.Tap("GO ON");
        _driver.Until("YOU LOST", seconds: 15);
    }

    [Fact]
    public void WhoComesBackTooLateIsntCountedIn()
    {
        Enter(SampleFights.PrepareDuel);
        _driver.Tap("pause");
        LeaveAndComeBack($$"""{"still_in_attack":{{SampleFights.ID}}}""", secondsAway: 900);
        _driver.Until("YOU LOST", seconds: 5);
    }

    /// <summary>The server says after each log-in how it stands.</summary>
    [Theory]
    [InlineData($$"""{"still_in_attack":{{SampleFights.ID}}}""", "FIGHT!")]
    [InlineData($$"""{"attack_time_out":{{SampleFights.ID}}}""", "YOU LOST")]
    [InlineData("{}", "Empire")]
    public void WhoPutsTheGameAwayMissesNothing(string userData, string sight)
    {
        Enter(SampleFights.PrepareDuel);
        _driver.Wait(9);
        GameManager.OnBeforeSoftClose.Raise();
        var health = Health();
        _driver.Wait(40);
        Assert.Equal(health, Health());

        Store.Resume(JSONNode.Parse(userData));
        API.GameAPI.OnUserDataReceived.Raise();
        GameManager.OnAfterSoftClose.Raise();
        _driver.Until(sight);
        _driver.Wait(4);
        Assert.NotEqual(sight == "Empire", health != Health());
    }

    [Fact]
    public void WhoLooksTheOpponentUpPausesTheFight()
    {
        Enter(SampleFights.PrepareDuel);
        _driver.Wait(9);
        _driver.Tap("BattleOpponentPlate");
        var health = Health();
        _driver.Wait(3);
        Assert.Equal((health, "Velvet Room"), (Health(), SharedData.playerData.currentProfileRequested));
        ScreensManager.Instance.CloseCurrentScreen();
        _driver.Wait(1);
        Assert.NotEqual(health, Health());
    }

    [Fact]
    public void NobodyFightsBelowADialogAboutTheConnection()
    {
        Enter(SampleFights.PrepareDuel);
        _driver.Wait(9);
        PopUp_TryingToReconnect.Instance.Show();
        _driver.Wait(0.1);
        var health = Health();
        _driver.Wait(3);
        Assert.Equal(health, Health());
        PopUp_TryingToReconnect.Instance.ClosePopUpAfterReconnect();
        _driver.Wait(1);
        Assert.NotEqual(health, Health());
    }

    [Fact]
    public void AFightThatIsCalledOffLeadsHome()
    {
        Enter(SampleFights.PrepareDuel);
        API.GameAPI.onPVPCancelledAsyncReceived.Raise();
        _driver.Until("Fight cancelled");
        _driver.Wait(1);
        _driver.Tap("OK");
        _driver.Until("Empire");
        Assert.Equal((true, E_BattleResult.none), (Store.BattleFinished, Store.LastBattleResult));
    }

    public void Dispose()
    {
        _driver.Dispose();
        _stage.Close();
    }

    private static SKRect Area(Node node)
    {
        var scale = 1.0;
        for (var around = node; around is not null; around = around.Parent)
        {
            scale *= around.Scale;
        }

        var (middle, width, height) = (node.ScreenPosition, node.Width * scale, node.Height * scale);
        return SKRect.Create((float)(middle.X - width / 2), (float)(middle.Y - height / 2), (float)width, (float)height);
    }

    private static string Health() =>
        string.Join(' ', Store.team.Concat(Store.opponentTeam).OrderBy(unit => unit.Boss!.name).Select(unit => unit.defence_percentage));

    private void LeaveAndComeBack(string userData, double secondsAway = 2)
    {
        _driver.Tap("LEAVE");
        _driver.Wait(secondsAway);
        Assert.Equal(E_GameScenes.EmpireMap, SharedData.currentScene);
        SharedData.BeginSession();
        SharedData.currentScene = E_GameScenes.EmpireMap;
        Store.Resume(JSONNode.Parse(userData));
        GameSceneManager.Instance.MoveToScene(E_GameScenes.PVPBattleArena);
        _driver.Wait(1);
    }

    private void Enter(Action prepare)
    {
        prepare();
        GameSceneManager.Instance.MoveToScene(E_GameScenes.PVPBattleArena);
        _driver.Wait(1.5);
    }

    private static string Fight(double speed, double frame, bool pauses)
    {
        var stage = Game.CreateStage(new TestDevice(), p_scale: 0.25);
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
