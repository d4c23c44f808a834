using Velmora.Empire;
using Velmora.Managers;
using Velmora.Server.Guidance;
using Velmora.Server.Players;
using Velmora.Ui;

namespace Velmora.Tests;

/// <summary>A click in a hurry costs what the player has seen, and costs it once.</summary>
public sealed class HastyHands
{
    private static readonly E_ScreenName[] Shops =
        [E_ScreenName.ShopGoldTab, E_ScreenName.ShopResourcesTab, E_ScreenName.PurchaseCasinoChips, E_ScreenName.VipPointsPurchase];

    /// <summary>Whatever is for sale in these shops is clicked once, and then twice.</summary>
    [Theory]
    [InlineData(0, 0.1)]
    [InlineData(0, 0.3)]
    [InlineData(0.5, 0.1)]
    public void PayOnce(double answer, double pause)
    {
        using var online = new OnlineGame();
        online.Driver.SetPlayer(["gold=90000", "casino=1", "areas=10"]);
        var bought = 0;
        foreach (var shop in Shops)
        {
            for (var i = 0; Find(i) is { } place; i++)
            {
                var price = Pay(() => online.Stage.Pointer.Tap(place));
                place = Find(i)!.Value;
                var paid = Pay(() => TapTwice(online, place, answer, pause));
                Assert.True(Math.Abs(paid) <= Math.Abs(price), $"{shop}, button {i}: {paid} in place of {price}");
                bought += paid == 0 ? 0 : 1;
            }

            Point? Find(int number)
            {
                online.Server.SetPlayer(SharedData.userId, ["money=2000"]);
                ScreensManager.Instance.CloseAllScreens();
                ScreensManager.Instance.ShowScreen(shop);
                online.Driver.Wait(1);
                return online.Stage.Shown.OfType<Button>().Where(button => button.IsReachable).ElementAtOrDefault(number)?.ScreenPosition;
            }
        }

        Assert.InRange(bought, 15, 100);

        int Pay(Action act)
        {
            var before = online.Server.Read(SharedData.userId, Owned);
            act();
            online.Driver.Wait(0.5);
            return before - online.Server.Read(SharedData.userId, Owned);
        }
    }

    /// <summary>The shop comes into the place of the button that leads to it, at once or when the server has told what there is.</summary>
    [Theory]
    [InlineData(0, 0.3)]
    [InlineData(0.5, 0.1)]
    public void BuyNothingOnTheWayToTheShop(double answer, double pause)
    {
        using var online = new OnlineGame();
        online.Driver.SetPlayer(["gold=90"]);
        ScreensManager.Instance.ShowScreen(E_ScreenName.ChangeAvatar);
        online.Driver.Wait(1);
        TapTwice(online, online.Driver.Screen.Find("GET MORE").ScreenPosition, answer, pause);
        Assert.Equal(90, SharedData.resourcesData.Gold);
        Assert.Equal(E_ScreenName.ShopSpotlightTab, ScreensManager.Instance.currentScreenName);
    }

    /// <summary>What was there before the server answered needs no second look.</summary>
    [Fact]
    public void WriteAndLeaveJustWhenTheChatComes()
    {
        using var online = new OnlineGame();
        OpenSlowly(online, E_ScreenName.Chat);
        online.Stage.Pointer.Tap(online.Driver.Screen.Find("ChatInput").ScreenPosition);
        online.Stage.Keyboard.Type("Hello");
        Assert.Equal("Hello", online.Stage.Keyboard.Field?.Text);

        ScreensManager.Instance.CloseAllScreens();
        online.Driver.Wait(1);
        OpenSlowly(online, E_ScreenName.Chat);
        online.Stage.Pointer.Tap(online.Driver.Screen.Find("Close").ScreenPosition);
        Assert.True(ScreensManager.Instance.AreAllScreensClosed);
    }

    /// <summary>To finish at once stands where the button was that began it.</summary>
    [Fact]
    public void LeaveTheFactoryAtWorkWhenTheServerIsSlow()
    {
        using var online = new OnlineGame();
        online.Driver.SetPlayer(["gold=90"]);
        BuilderSystem.Instance.Select(OnlineGame.Factory);
        online.Driver.Wait(0.5);
        online.Driver.Tap("building_menu_produce");
        online.Driver.Wait(0.5);
        TapTwice(online, online.Driver.Screen.Find("FORGE").ScreenPosition + (170, 0), answer: 0.5, pause: 0.15);
        Assert.True(OnlineGame.Factory.IsProducing);
        Assert.Equal(90, SharedData.resourcesData.Gold);
    }

    /// <param name="screen">A game of the casino.</param>
    /// <param name="first">What is clicked, a bit to the left of its middle.</param>
    /// <param name="game">The deed that counts how often it is played.</param>
    /// <param name="free">As many games are free.</param>
    /// <param name="next">What costs chips shows in the end.</param>
    [Theory]
    [InlineData(E_ScreenName.CasinoWheelOfFortune, "FREE SPIN", Deed.spin_wheel_of_fortune, 2, "SPIN FOR 250")]
    [InlineData(E_ScreenName.CasinoHigherOrLower, "PLAY FOR FREE", Deed.play_higher_lower, 1, "PLAY FOR 50")]
    public void PlayOnlyWhatIsFree(E_ScreenName screen, string first, Deed game, int free, string next)
    {
        using var online = new OnlineGame();
        online.Driver.SetPlayer(["casino=1", "casino_chips=1000", "areas=10"]);
        ScreensManager.Instance.ShowScreen(E_ScreenName.CasinoScreen);
        online.Driver.Wait(1);
        ScreensManager.Instance.ShowScreen(screen);
        online.Driver.Wait(1);
        var place = online.Driver.Screen.Find(first).ScreenPosition - (150, 0);
        for (var clicks = 0; clicks < 100; clicks++)
        {
            online.Stage.Pointer.Tap(place);
            online.Driver.Wait(0.5);
        }

        Assert.Equal(free, online.Server.Read(SharedData.userId, player => player.Deeds[$"{game}"]));
        online.Driver.See(next);
    }

    [Fact]
    public void HearTheGuideInLargeLetters()
    {
        using var online = new OnlineGame(isNewcomer: true);
        for (var i = 0; i < 3; i++)
        {
            online.Driver.Tap("listen");
        }

        online.Driver.Wait(1);
        Assert.Equal(1, online.Stage.Shown.OfType<SpeechBubble>().Single().Scale);
    }

    /// <param name="online">The game.</param>
    /// <param name="place">What is clicked.</param>
    /// <param name="answer">After so many seconds the server answers.</param>
    /// <param name="pause">So much later comes the second click.</param>
    private static void TapTwice(OnlineGame online, Point place, double answer, double pause)
    {
        online.Server.BeSilent();
        online.Stage.Pointer.Tap(place);
        online.Driver.Wait(answer);
        online.Server.Speak();
        online.Driver.Wait(pause);
        online.Stage.Pointer.Tap(place);
        online.Driver.Wait(0.5);
    }

    /// <summary>What it shows has just come.</summary>
    private static void OpenSlowly(OnlineGame online, E_ScreenName screen)
    {
        online.Server.BeSilent();
        ScreensManager.Instance.ShowScreen(screen);
        online.Driver.Wait(0.5);
        online.Server.Speak();
        online.Driver.Wait(0.1);
    }

    private static int Owned(Player player) =>
        player.Purse[Total.Gold] + player.Purse[Total.CasinoChips] + player.Customer.Money;
}
