using Velmora.Managers;

namespace Velmora.Tests;

public sealed class ScreenStack : IDisposable
{
    private readonly Stage _stage = Game.Open(new TestDevice(), scale: 0.25);
    private readonly ScreensManager _screens = ScreensManager.Instance;

    public ScreenStack() => Wait(0.1);

    [Fact]
    public void PanelHidesThePanelBelowAndGivesItBack()
    {
        _screens.ShowScreen(E_ScreenName.QuestsScreen);
        _screens.ShowScreen(E_ScreenName.PlayerProfile);
        Assert.False(_screens.questsScreen.isScreenOpen);
        _screens.CloseCurrentScreen();
        Assert.True(_screens.questsScreen.isScreenOpen);
    }

    [Fact]
    public void FullScreenHidesThePanelBelowAfterASecond()
    {
        _screens.ShowScreen(E_ScreenName.QuestsScreen);
        _screens.ShowScreen(E_ScreenName.PlayerProfileFullScreen);
        Wait(0.9);
        Assert.True(_screens.questsScreen.isScreenOpen);
        Wait(0.2);
        Assert.False(_screens.questsScreen.isScreenOpen);
        _screens.CloseCurrentScreen();
        Assert.True(_screens.questsScreen.isScreenOpen);
    }

    [Fact]
    public void LateHidingDoesNothingWhenTheFullScreenHasClosed()
    {
        _screens.ShowScreen(E_ScreenName.QuestsScreen);
        _screens.ShowScreen(E_ScreenName.PlayerProfileFullScreen);
        Wait(0.5);
        _screens.CloseCurrentScreen();
        Wait(1);
        Assert.True(_screens.questsScreen.isScreenOpen);
    }

    [Fact]
    public void DialogLeavesTheScreenBelow()
    {
        _screens.ShowScreen(E_ScreenName.QuestsScreen);
        _screens.ShowSimpleDialog(E_simpleDialogType.ChatBlock);
        _screens.ShowSimpleDialog(E_simpleDialogType.CancelUpgrade);
        Assert.Equal(2, _screens.queuedScreensList.Count);
        Assert.True(_screens.questsScreen.isScreenOpen);
        _screens.CloseCurrentScreen();
        Assert.Same(_screens.questsScreen, _screens.CurrentScreen);
    }

    [Fact]
    public void ClosingHalfwayRunsBackFromThere()
    {
        var dialog = _screens.simpleDialogScreen;
        _screens.ShowSimpleDialog(E_simpleDialogType.CancelUpgrade);
        Wait(0.1);
        _screens.CloseCurrentScreen();
        Wait(0.05);
        Assert.True(dialog.IsVisible);
        Wait(0.1);
        Assert.False(dialog.IsVisible);
    }

    [Fact]
    public void CameraIsLockedWhileAScreenIsOpen()
    {
        _screens.ShowScreen(E_ScreenName.QuestsScreen);
        Assert.False(Empire.EmpireSceneManager.Instance.map.CanMove);
        _screens.CloseAllScreens();
        Assert.True(Empire.EmpireSceneManager.Instance.map.CanMove);
    }

    public void Dispose()
    {
        _screens.CloseAllScreens();
        _stage.Close();
    }

    private void Wait(double seconds)
    {
        for (var i = 0; i < Math.Round(seconds * 60); i++)
        {
            _stage.Step(1 / 60.0);
        }
    }
}
