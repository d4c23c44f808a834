using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>A game to look into, that writes down what is announced.</summary>
public abstract class GameState : IDisposable
{
    private readonly Stage _stage;
    private readonly Ear _ear = new();

    protected GameState()
    {
        _stage = Game.Open(new TestDevice { Clock = Clock, Sound = Sound }, scale: 0.25);
        GameManager.Instance.Add(_ear);
    }

    protected ManualClock Clock { get; } = new();

    protected TestSound Sound { get; } = new();

    protected List<string> Heard => _ear.Heard;

    public void Dispose() => _stage.Close();

    protected void Listen(Signal signal, string name) => _ear.Listen(signal, name);

    protected void Wait(double seconds)
    {
        for (var i = 0; i < Math.Round(seconds * 60); i++)
        {
            _stage.Step(1 / 60.0);
        }
    }

    private sealed class Ear : Node
    {
        public readonly List<string> Heard = [];

        public void Listen(Signal signal, string name) => WhileAlive(signal, () => Heard.Add(name));
    }
}

/// <summary>Remembers what was played.</summary>
public sealed class TestSound : SoundOutput
{
    public List<PlayingSound> Played { get; } = [];

    /// <summary>What is heard now, and how loud.</summary>
    public string Audible => string.Join(
        ", ",
        Played.Where(sound => !sound.HasEnded).Select(sound => $"{sound.Sound.Name} {sound.Volume:0.0}").Order());

    protected override PlayingSound Create(Sound sound, bool isLoop)
    {
        Played.Add(base.Create(sound, isLoop));
        return Played[^1];
    }
}
