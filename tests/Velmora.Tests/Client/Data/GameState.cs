using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>A game to look into, that writes down what is announced.</summary>
public abstract class GameState : IDisposable
{
    private readonly Stage _stage;
    private readonly Ear _ear = new();

    protected GameState()
    {
        _stage = Game.OpenCity(new TestDevice { Clock = Clock, Sound = Sound }, p_scale: 0.25);
        GameManager.Instance.Add(_ear);
    }

    protected ManualClock Clock { get; } = new();

    protected TestSound Sound { get; } = new();

    protected List<string> Heard => _ear.Heard;

    public void Dispose() => _stage.Close();

    protected void Listen(Signal signal, string name) => _ear.Listen(signal, name);

    protected void Wait(double seconds) => _stage.Play(seconds);

    private sealed class Ear : Node
    {
        public readonly List<string> Heard = [];

        public void Listen(Signal signal, string name) => WhileAlive(signal, () => Heard.Add(name));
    }
}
