using SkiaSharp;

namespace Velmora.Tests;

/// <summary>A node that goes wrong again and again must not take the game with it, nor fill the log.</summary>
public sealed class Faults : IDisposable
{
    private readonly Stage _stage = new(new TestDevice(), width: 100, height: 100) { PlaysOnAfterFaults = true };
    private readonly Signal _signal = new();
    private readonly List<string> _errors = [];
    private readonly SKBitmap _screen = new(new SKImageInfo(100, 100, SKColorType.Bgra8888, SKAlphaType.Premul));

    public Faults() => Log.Written += Note;

    [Theory]
    [InlineData("created")]
    [InlineData("enabled")]
    [InlineData("started")]
    [InlineData("frame")]
    [InlineData("late frame")]
    [InlineData("signal")]
    [InlineData("routine")]
    [InlineData("condition")]
    [InlineData("motion")]
    [InlineData("tap")]
    [InlineData("drag")]
    [InlineData("layout")]
    [InlineData("picture")]
    [InlineData("moving picture")]
    [InlineData("disabled")]
    [InlineData("destroyed")]
    public void GamePlaysOn(string place)
    {
        var scene = _stage.Scenes.Add(new EmptyScene());
        var faulty = scene.Add(new Faulty(place, _signal) { Name = "Faulty one" });
        var sound = scene.Add(new Faulty("", _signal));
        for (var i = 0; i < 5; i++)
        {
            _stage.Step(0.1);
            _signal.Raise();
            _stage.Pointer.Tap((50, 50));
            _stage.Pointer.Down((50, 50));
            _stage.Pointer.Move((90, 50));
            _stage.Pointer.Up();
            _stage.Draw(_screen.PeekPixels());
        }

        faulty.Destroy();
        _stage.Step(0.1);
        Assert.All(_errors, error => Assert.StartsWith("[Faulty one]", error));

        // What keeps changing is painted in another way than what rests.
        Assert.Equal(place == "moving picture" ? 2 : 1, _errors.Count);
        Assert.Equal(5, sound.Heard);
        Assert.True(faulty.IsDestroyed);
    }

    [Fact]
    public void RoutineThatAwaitsAFaultyOneIsOver()
    {
        var handle = new RoutineHandle();
        var scene = _stage.Scenes.Add(new EmptyScene());
        scene.Run(C_Outer(), handle, IfRunning.Keep);
        _stage.Step(0.1);
        _stage.Step(0.1);
        Assert.False(handle.IsRunning);
    }

    [Fact]
    public void WhoTestsTheGameSeesTheFault()
    {
        _stage.PlaysOnAfterFaults = false;
        _stage.Scenes.Add(new EmptyScene()).Add(new Faulty("frame", _signal));
        Assert.Throws<InvalidOperationException>(() => _stage.Step(0.1));
    }

    public void Dispose() => Log.Written -= Note;

    private static async Routine C_Outer() => await C_Inner();

    private static async Routine C_Inner()
    {
        await Wait.Frame;
        throw new InvalidOperationException();
    }

    private void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error)
        {
            _errors.Add(line);
        }
    }

    private sealed class Faulty(string place, Signal signal) : Node
    {
        public int Heard { get; private set; }

        protected internal override void OnCreated()
        {
            (StopsTouches, IsTouchable) = (true, place.Length > 0);
            WhileAlive(signal, () =>
            {
                Heard++;
                FailAt("signal");
            });
            FailAt("created");
        }

        protected internal override void OnEnabled() => FailAt("enabled");

        protected internal override void OnStarted()
        {
            Animate(0, 1, seconds: 1, _ => FailAt("motion"));
            Run(C_Fail());
            FailAt("started");
        }

        protected internal override void OnFrame()
        {
            if (place.Contains("picture"))
            {
                Look = new FaultyLook(Changes: place == "moving picture" ? Stage.Frame : 0);
            }

            FailAt("frame");
        }

        protected internal override void OnLateFrame() => FailAt("late frame");

        protected internal override void OnPointerClick(Touch touch) => FailAt("tap");

        protected internal override bool OnBeginDrag(Touch touch)
        {
            FailAt("drag");
            return true;
        }

        protected internal override void OnDisabled() => FailAt("disabled");

        protected internal override void OnDestroyed() => FailAt("destroyed");

        protected override void PlaceChildren(SKRect inside) => FailAt("layout");

        private async Routine C_Fail()
        {
            await Wait.Frame;
            FailAt("routine");
            await Wait.Until(() =>
            {
                FailAt("condition");
                return true;
            });
        }

        private void FailAt(string here)
        {
            if (here == place)
            {
                throw new InvalidOperationException($"At {here}.");
            }
        }
    }

    private sealed record FaultyLook(long Changes) : Look
    {
        public override void Paint(SKCanvas canvas, SKRect area)
        {
            canvas.Save();
            throw new InvalidOperationException("While it is painted.");
        }
    }
}
