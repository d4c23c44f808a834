using Velmora.Managers;
using Velmora.Server.Guidance;

namespace Velmora.Tests;

/// <summary>Who goes on clicking where something was free pays for nothing by mistake.</summary>
public sealed class HastyHands
{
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
}
