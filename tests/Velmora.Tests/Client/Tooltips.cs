using Velmora.Managers;

namespace Velmora.Tests;

public sealed class Tooltips : IDisposable
{
    private readonly OfflineGame _game = new();

    [Fact]
    public void TooltipRunsDownAndItsButtonActsOnce()
    {
        var (paid, price) = (0, 9);
        TooltipManager.Instance.ShowTooltip(
            "Opens in {time_left}",
            p_button: new TooltipButtonData("Now", () => paid += price) { goldPrice = () => price },
            p_timerUpdateValue: 3);
        _game.Driver.See("Opens in 3s");
        price = 8;
        _game.Driver.Until("Opens in 2s", 1.1);
        _game.Driver.Tap("8");
        _game.Driver.Wait(0.3);
        _game.Driver.Gone("Opens in");
        Assert.Equal(8, paid);

        TooltipManager.Instance.ShowTooltip("Over in {time_left}", p_timerUpdateValue: 2);
        _game.Driver.Wait(1.05);
        _game.Driver.See("Over in 1s");
        _game.Driver.Wait(1.2);
        _game.Driver.Gone("Over in");
    }

    [Fact]
    public void TooltipsListChoicesAndThings()
    {
        var chosen = "";
        TooltipManager.Instance.ShowMultiButtonTooltip([new("Greet", () => chosen = "greet"), new("Block", () => chosen = "block")]);
        _game.Driver.Tap("Block");
        _game.Driver.Wait(0.2);
        Assert.Equal("block", chosen);
        _game.Driver.Gone("Greet");

        TooltipManager.Instance.ShowMultiItemsTooltip([new(E_ItemType.item_cash, 1, 5_000), new(E_ItemType.item_gold, 2, 25)]);
        _game.Driver.See("5 000");
        _game.Driver.See("25");
    }

    [Theory]
    [InlineData("gear")]
    [InlineData("list")]
    [InlineData("clans")]
    [InlineData("item_cash")]
    public void TooltipStaysOnTheScreen(string anchor)
    {
        TooltipManager.Instance.ShowTooltip(string.Join(' ', Enumerable.Repeat("long", 80)), _game.Driver.Screen.Find(anchor));
        var balloon = TooltipManager.Instance.Children.OfType<TooltipBalloon>().Single();
        Assert.InRange(balloon.Left, 39, 1242);
        Assert.InRange(balloon.Right, 39, 1242);
        Assert.InRange(balloon.Top, 0, 2208);
        Assert.InRange(balloon.Bottom, 0, 2208);
    }

    /// <summary>And the back key closes nothing else.</summary>
    [Theory]
    [InlineData("screen")]
    [InlineData("list")]
    [InlineData("key")]
    public void TooltipGoesWithWhatItExplains(string reason)
    {
        ScreensManager.Instance.ShowScreen(E_ScreenName.CorvanePowerOverview);
        _game.Driver.Wait(0.5);
        var anchor = ScreensManager.Instance.CurrentScreen!.Children[^1];
        TooltipManager.Instance.ShowTooltip("Explained", anchor);
        _game.Driver.Wait(0.3);
        _game.Driver.See("Explained");
        switch (reason)
        {
            case "screen":
                ScreensManager.Instance.CloseCurrentScreen();
                break;
            case "list":
                _game.Stage.Pointer.Wheel((600, 300), (0, -1));
                break;
            default:
                _game.Driver.GoBack();
                break;
        }

        _game.Driver.Wait(0.2);
        _game.Driver.Gone("Explained");
        Assert.Equal(reason == "screen", ScreensManager.Instance.AreAllScreensClosed);
    }

    public void Dispose() => _game.Dispose();
}
