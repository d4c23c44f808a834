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

    public void Dispose() => _game.Dispose();
}
