using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>The hand that shows players where to go.</summary>
public sealed class GuidanceTests : IDisposable
{
    private readonly OnlineGame _game = new();

    private static GoToPointer Hand => Assert.Single(GoToManager.Instance.Children.OfType<GoToPointer>());

    [Fact]
    public void HandLeadsThroughMapsListsAndScreens()
    {
        _game.Driver.Tap("crimes");
        _game.Driver.Wait(1.5);
        GoToManager.Instance.StartGoto("empire", "steel_factory", "building_menu_upgrade", "upgrade");
        Follow("empire", "steel_factory", "building_menu_upgrade", "upgrade");

        // It lies far below in the list.
        GoToManager.Instance.StartGoto("shop", "buy_university");
        Follow("shop", "buy_university");
    }

    [Fact]
    public void HandGoesWhenThePlayerDoesSomethingElse()
    {
        GoToManager.Instance.StartGoto("shop", "buy_university");
        _game.Driver.Wait(0.3);
        Assert.Equal("shop", Hand.Target?.Name);
        _game.Driver.Tap("bag");
        _game.Driver.Wait(0.3);
        Assert.Null(Hand.Target);
        Assert.Equal(0, Hand.Opacity);
    }

    public void Dispose() => _game.Dispose();

    private void Follow(params string[] names)
    {
        foreach (var name in names)
        {
            for (var waited = 0.0; Hand.Target?.Name != name && waited < 5; waited += 0.1)
            {
                _game.Driver.Wait(0.1);
            }

            Assert.Equal(name, Hand.Target?.Name);
            _game.Stage.Pointer.Tap(Hand.Target!.ScreenPosition);
        }

        Assert.Null(Hand.Target);
    }
}
