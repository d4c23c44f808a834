using Velmora.Art.Audio;

namespace Velmora.Tests;

public sealed class PortSounds : IDisposable
{
    private readonly OnlineGame _game = new();

    [Fact]
    public void TheHelicopterIsHeardFromTheFirstVisitOn()
    {
        Sounds.Get("HelicopterPropeller");
        _game.Driver.Tap("Crimes");
        _game.Driver.Wait(3);
        Assert.Contains("HelicopterPropeller 0.2", _game.Sound.Audible);
        _game.Driver.Tap("jewelry");
        _game.Driver.Until("DO THE CRIME");
        _game.Driver.Tap("DO THE CRIME");
        _game.Driver.Wait(2);
        Assert.Contains("HelicopterPropeller 0.4", _game.Sound.Audible);
        _game.Driver.Tap("Empire");
        _game.Driver.Wait(3);
        Assert.DoesNotContain("HelicopterPropeller", _game.Sound.Audible);
    }

    [Fact]
    public void ABombIsHeardWhenItIsThrown()
    {
        foreach (var name in Sounds.Names.Where(name => name.StartsWith("PvpUseBooster")))
        {
            Sounds.Get(name);
        }

        _game.Driver.SetPlayer(["item_tnt_depot_bomb=1"]);
        _game.Driver.Tap("Crimes");
        _game.Driver.Wait(2);
        _game.Driver.Tap("depot_cash");
        _game.Driver.Until("FLY THERE");
        _game.Driver.Tap("FLY THERE");
        _game.Driver.Until("it's free");
        _game.Driver.Tap("ARRIVE NOW, IT'S FREE");
        _game.Driver.Wait(4);
        _game.Driver.Tap("depot_cash");
        _game.Driver.Until("+5%");
        _game.Driver.Tap("+5%");
        _game.Driver.Wait(0.1);
        Assert.Contains("PvpUseBooster", _game.Sound.Audible);
    }

    public void Dispose() => _game.Dispose();
}
