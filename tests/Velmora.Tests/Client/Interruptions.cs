using Velmora.Empire;
using Velmora.Managers;
using Velmora.Server.Turns;
using Velmora.Server.Wire;

namespace Velmora.Tests;

/// <summary>All that can come by itself comes while the player is in the middle of something.</summary>
public sealed class Interruptions : IDisposable
{
    private readonly OnlineGame _game = new();

    private static ScreensManager Screens => ScreensManager.Instance;

    private string State =>
        $"{string.Join(' ', Screens.queuedScreensList.Select(screen => screen.cachedScreenName))} {BuilderSystem.IsHandFull} {_game.Stage.Keyboard.Field?.Text}";

    [Theory]
    [InlineData("places a building")]
    [InlineData("moves a building")]
    [InlineData("writes")]
    [InlineData("fights")]
    public void NothingIsDisturbedAndNothingIsLost(string moment)
    {
        var end = Begin(moment);
        _game.Driver.Wait(1);
        var before = State;
        LetEverythingCome();
        _game.Driver.Wait(5);
        Assert.Equal(before, State);

        end();
        List<E_ScreenName> come = [];
        for (_game.Driver.Wait(2); Screens.CurrentScreen is { } screen; _game.Driver.Wait(2))
        {
            come.Add(screen.cachedScreenName);
            Screens.CloseCurrentScreen();
        }

        E_ScreenName[] all = [E_ScreenName.SimpleDialog, E_ScreenName.ClanRecruitPopUp, E_ScreenName.Communication];
        Assert.Equal(all.Order(), come.Order());
    }

    [Fact]
    public void WhatIsAboutTheChatDoesNotWaitBehindWhatIsForTheMap()
    {
        Begin("writes");
        Screens.ShowUnaskedDialog(E_simpleDialogType.ClanKicked);
        Screens.ShowUnaskedDialog(E_simpleDialogType.ChatLifetimeBan, p_about: Screens.Screen<ChatScreenManager>());
        _game.Driver.Wait(1);
        Assert.True(Screens.simpleDialogScreen.Shows(E_simpleDialogType.ChatLifetimeBan));
        Screens.CloseAllScreens();
        _game.Driver.Wait(1);
        Assert.True(Screens.simpleDialogScreen.Shows(E_simpleDialogType.ClanKicked));
    }

    [Fact]
    public void RewardThatTakesItsTimeLeavesTheBuildingInTheHand()
    {
        var end = Begin("places a building");
        Screens.Screen<RewardsScreenManager>().ShowRewards(RewardSource.JobBox, []);
        _game.Driver.Wait(2);
        Assert.True(BuilderSystem.IsHandFull && Screens.AreAllScreensClosed);
        end();
        _game.Driver.Wait(1);
        Assert.Equal(E_ScreenName.Rewards, Screens.currentScreenName);
    }

    [Fact]
    public void BackKeyLetsGoOfANewBuilding()
    {
        Begin("places a building");
        _game.Driver.Wait(1);
        _game.Driver.GoBack();
        _game.Driver.Wait(1);
        Assert.True(!BuilderSystem.IsHandFull && Screens.AreAllScreensClosed);
    }

    /// <summary>Not even the map moves away from where he looks.</summary>
    [Fact]
    public void CutLineLeavesThePortWhereThePlayerLooks()
    {
        _game.Driver.Tap("Crimes");
        _game.Driver.Wait(3);
        var map = CameraManager.Current!;
        _game.Driver.Drag("jewelry", -300, 200);
        _game.Driver.Wait(2);
        var before = map.Centre;
        _game.Server.Drop();
        _game.Driver.Wait(5);
        Assert.Equal(before, map.Centre);
    }

    [Fact]
    public void WhoWritesWhileTheServerIsAwayWritesOn()
    {
        Begin("writes");
        _game.Server.Stop();
        _game.Driver.Wait(8);
        Assert.True(PopUp_TryingToReconnect.Instance.IsOpen);
        _game.Server.Start();
        _game.Driver.Wait(8);
        _game.Driver.Type("ere");
        Assert.Equal("Hello there", _game.Stage.Keyboard.Field?.Text);
    }

    public void Dispose() => _game.Dispose();

    /// <returns>What ends it.</returns>
    private Action Begin(string moment)
    {
        switch (moment)
        {
            case "places a building":
                BuilderSystem.Instance.SpawnNewBuilding(E_EmpireBuildingType.simple_house);
                return BuilderSystem.Deselect;
            case "moves a building":
                BuilderSystem.Instance.Select(OnlineGame.Factory);
                _game.Driver.Wait(0.5);
                _game.Stage.Pointer.Down(OnlineGame.Factory.buildingManager.ScreenPosition);
                _game.Stage.Pointer.Move(CameraManager.Current!.ToScreen(CityGrid.MiddleOf(new(2, -6), OnlineGame.Factory.Cells)));
                return _game.Stage.Pointer.Up;
            case "writes":
                Screens.ShowScreen(E_ScreenName.Chat);
                _game.Driver.Wait(1);
                _game.Driver.Tap("ChatInput");
                _game.Driver.Type("Hello th");
                return Screens.CloseAllScreens;
            default:
                SharedData.currentScene = E_GameScenes.PVPBattleArena;
                return () => SharedData.currentScene = E_GameScenes.EmpireMap;
        }
    }

    private void LetEverythingCome()
    {
        _game.Server.SetPlayer(SharedData.userId, ["days=6"]);
        for (var cuts = 0; cuts < 2; cuts++)
        {
            _game.Server.Drop();
            _game.Driver.Wait(4);
        }

        _game.Server.Do(turn =>
        {
            turn.Push([long.Parse(SharedData.userId)], "clan_update", new Json { ["clan"] = "", ["clan_role"] = "" });
            return true;
        });
        GameManager.API.ClanRecruitPopup();
        Screens.ShowGameOpenQueuedScreens();
    }
}
