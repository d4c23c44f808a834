using SkiaSharp;
using Velmora.Managers;
using Velmora.Ui;
using Velmora.Utility.UI;

namespace Velmora.Tests;

/// <summary>The shop fills the window, also if that changes its shape while the player looks.</summary>
public sealed class WideShop : IDisposable
{
    private readonly OnlineGame _game = new();

    [Fact]
    public void HasAsManyColumnsAsTheWindowHasRoomFor()
    {
        _game.Driver.Tap("shop");
        _game.Driver.Until("Villa");
        var buildings = _game.Stage.Shown.OfType<ShopBuildingsScroller>().Single();
        foreach (var (width, height, columns) in new[] { (608, 1080, 2), (1920, 1080, 6), (1280, 800, 4), (3840, 2160, 6), (600, 1200, 2) })
        {
            ChangeWindow(width, height);
            Assert.Equal((width, columns), (width, buildings.Columns));
            _game.Driver.See("Villa");
        }
    }

    [Fact]
    public void SellsGoldInEveryShape()
    {
        _game.Driver.SetPlayer(["money=2000"]);
        _game.Driver.Tap("shop");
        _game.Driver.Until("Gold");
        _game.Driver.Tap("shop_tab_gold");
        foreach (var (width, gold) in new[] { (1920, 120), (608, 140), (1920, 160) })
        {
            ChangeWindow(width, height: 1080);
            _game.Driver.Tap("buy_gold_pack1");
            _game.Driver.Wait(2);
            Assert.Equal(gold, SharedData.resourcesData.Gold);
        }
    }

    [Fact]
    public void NothingLiesOnTheFacesOfTheDay()
    {
        ScreensManager.Instance.ShowScreen(E_ScreenName.ShopSpotlightTabEnd);
        _game.Driver.Until("Portrait of the day");
        foreach (var width in new[] { 608, 1920 })
        {
            ChangeWindow(width, height: 1080);
            var shown = _game.Stage.Shown.Where(node => node.IsWithin(_game.Stage.Shown.OfType<ShopAvatarItemCellView>().First())).ToList();
            var (face, time) = (shown.OfType<ProfileUIFrameViewManager>().Single(), shown.OfType<TimePlate>().Single());
            Assert.True(face.ScreenPosition.Y - face.Height * face.Scale / 2 > time.ScreenPosition.Y + time.Height / 2, $"It does at {width}.");
        }
    }

    public void Dispose() => _game.Dispose();

    private void ChangeWindow(int width, int height)
    {
        _game.Stage.Fit(new SKSizeI(width, height));
        _game.Driver.Wait(0.5);
    }
}
