using Velmora.Art.Audio;
using Velmora.Data;
using Velmora.Empire;
using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>What a screen has begun ends when the player leaves it: nothing of it may turn up somewhere else.</summary>
public sealed class ScreensLeftBehind : IDisposable
{
    private readonly OnlineGame _game = new();

    private static ScreensManager Screens => ScreensManager.Instance;

    [Fact]
    public void EachScreenLeavesTheGameAsItWas()
    {
        ChooseSomethingEverywhere();
        var offers = Enum.GetValues<E_SpecialOfferType>().Skip(1).Select(OfferOf).ToList();
        var changed = new List<string>();
        foreach (var name in Screens.screensByName.Keys)
        {
            Screens.CloseAllScreens();
            _game.Driver.Wait(2);
            Screens.ShowScreen(name == E_ScreenName.Inventory ? E_ScreenName.Settings : E_ScreenName.Inventory);
            BuilderSystem.Instance.Select(OnlineGame.Factory);
            _game.Driver.Wait(1);
            var (below, before) = (Screens.CurrentScreen, State);
            SharedData.specialOffers.OfferOnShow = offers.Find(offer => offer.Screen == name);

            // Some only break the second time. A raid that was left is over.
            for (var visits = name == E_ScreenName.DepotAttack ? 1 : 2; visits > 0; visits--)
            {
                Screens.ShowScreen(name);
                if (Screens.CurrentScreen != below)
                {
                    Screens.CloseCurrentScreen();
                }

                _game.Driver.Wait(1);
            }

            _game.Driver.Wait(9);
            if (State != before)
            {
                changed.Add($"{name}: {before} -> {State}");
            }
        }

        Assert.True(changed.Count == 0, string.Join('\n', changed));
    }

    public void Dispose() => _game.Dispose();

    private string State
    {
        get
        {
            var open = Screens.queuedScreensList.Select(screen => $"{screen.cachedScreenName}");
            var heard = AudioManager.Instance.Children.Cast<NamedSound>().Where(sound => sound.IsPlaying && Sounds.Get(sound.Name).Loop);
            return string.Join(' ', [
                .. open, .. heard.Select(sound => $"{sound.Name} {sound.Volume:0.0} {sound.Distance:0.0}"),
                $"{CameraManager.Current!.CanMove} {GameManager.allowLoadingScreenUse} {MasterCanvasManager.Instance.IsBlocked}",
                $"{_game.Stage.Device.Sound.MasterVolume}",
            ]);
        }
    }

    private static SpecialOfferData OfferOf(E_SpecialOfferType type) => new(JSONNode.Parse(
        $$"""{"offer_type": "{{type}}", "pricepoint": "a", "pricepoint_small": "a", "pricepoint_big": "b", "pricepoint_day1": "a"}"""));

    /// <summary>Some screens are about a stage, a shop or the depot over which the helicopter waits.</summary>
    private void ChooseSomethingEverywhere()
    {
        foreach (var name in (string[])["Campaign", "area 1", "stage 1", "Close", "back", "Crimes", "jewelry", "Close", "depot_cash", "FLY THERE", "ARRIVE NOW, IT'S FREE"])
        {
            _game.Driver.Tap(name);
            _game.Driver.Wait(3);
        }
    }
}
