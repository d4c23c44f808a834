using SkiaSharp;
using Velmora.Ui;

namespace Velmora.Tests;

public sealed class EngineBasics
{
    private readonly Stage _stage = new(new TestDevice(), width: 1000, height: 1000);
    private readonly EmptyScene _scene = new();
    private readonly List<string> _log = [];

    public EngineBasics() => _stage.Scenes.Add(_scene);

    [Theory]
    [InlineData(IfRunning.Replace, "a1 b1 b2")]
    [InlineData(IfRunning.Keep, "a1 a2")]
    [InlineData(IfRunning.Queue, "a1 a2 b1 b2")]
    public void OneRoutineAHandle(IfRunning ifRunning, string expected)
    {
        var handle = new RoutineHandle();
        _scene.Run(C_Log("a"), handle, ifRunning);
        _scene.Run(C_Log("b"), handle, ifRunning);
        Step(frames: 30);
        Assert.Equal(expected, string.Join(' ', _log));
    }

    [Fact]
    public void RoutineEndsWithItsNode()
    {
        var node = _scene.Add(new Node());
        node.Run(C_Log("a"));
        node.Destroy();
        Step(frames: 30);
        Assert.Equal(["a1"], _log);
        Assert.Null(node.Alive);
    }

    [Fact]
    public void SequencePassesItsStartInBothDirections()
    {
        var node = _scene.Add(new Node());
        var start = node.Call(forward => _log.Add(forward ? "on" : "off"));
        var show = node.Together(start, node.FadeFrom(0, 0.2)).Prepared();
        Step(frames: 5);
        show.PlayForward();
        Step(frames: 20);
        Assert.Equal(1, node.Opacity);
        show.PlayBackwards();
        Step(frames: 20);
        Assert.Equal(0, node.Opacity);
        Assert.Equal(["on", "off"], _log);
    }

    [Fact]
    public void RowSharesItsSpace()
    {
        Node fixedOne, growing;
        _scene.Add(new Row
        {
            Left = 100,
            Right = 100,
            Gap = 20,
            Padding = 10,
            Children = [fixedOne = new Node { Width = 200, Height = 50 }, growing = new Node { Grow = 1, Height = 80 }],
        });
        Assert.Equal((10, 560), (fixedOne.Left, growing.Width));
        Assert.Equal(100, growing.Parent!.Height);
        fixedOne.IsActive = false;
        Assert.Equal((10, 780), (growing.Left, growing.Width));
    }

    [Fact]
    public void TwoFingersZoomAndTapNothing()
    {
        var map = _scene.Add(new Map());
        map.Add(new Node { Width = 100, Height = 100, Tapped = () => _log.Add("tapped") });
        _stage.Pointer.Down((500, 500));
        _stage.Pointer.Pinch((500, 500), 1.5);
        _stage.Pointer.Up();
        Assert.Equal(1.5, map.Zoom, precision: 6);
        Assert.Empty(_log);
        _stage.Pointer.Tap((500, 500));
        Assert.Equal(["tapped"], _log);
    }

    [Fact]
    public void APauseLetsGoOfWhatIsHeld()
    {
        var map = _scene.Add(new Map());
        _stage.Pointer.Down((500, 500));
        _stage.Pointer.Move((600, 500));
        var centre = map.Centre;
        _stage.IsPaused = true;
        _stage.IsPaused = false;
        _stage.Pointer.Move((800, 500));
        Assert.NotEqual(default, centre);
        Assert.Equal(centre, map.Centre);
    }

    /// <summary>On a slow machine, a whole drag can come between two frames.</summary>
    [Fact]
    public void AMapGlidesOnTheWayItWasDraggedLast()
    {
        var map = _scene.Add(new Map());
        _stage.Pointer.Down((500, 500));
        _stage.Pointer.Move((800, 500));
        _stage.Pointer.Up();
        Step(frames: 1);
        _stage.Pointer.Down((500, 500));
        _stage.Pointer.Move((400, 500));
        Step(frames: 1);
        _stage.Pointer.Up();
        var released = map.Centre.X;
        Step(frames: 30);
        Assert.True(map.Centre.X > released);
    }

    [Fact]
    public void AnyNodeStandsSomewhereOnTheScreen()
    {
        var map = _scene.Add(new Map { Centre = (100, 0), Zoom = 2 });
        var house = map.Add(new Node { Width = 10, Height = 10, X = 150, Y = 20 });
        Assert.Equal(new Point(600, 540), house.ScreenPosition);
        house.MoveTo(_scene);
        Assert.Equal(new Point(600, 540), house.ScreenPosition);
        Assert.Equal(new Point(150, 20), map.FromScreen((600, 540)));
        Assert.Equal(new Point(600, 540), map.ToScreen((150, 20)));
    }

    [Theory]
    [InlineData(500, 500, "building")]
    [InlineData(500, 455, "lot")]
    [InlineData(545, 545, "ground")]
    [InlineData(555, 500, "lot")]
    public void TheFrontmostShapeIsTouched(double x, double y, string expected)
    {
        var map = _scene.Add(new Map { Name = "ground" });
        map.Add(Touchable("building", TouchArea.Circle(40))).Order = 1;
        map.Add(Touchable("lot", TouchArea.Polygon((0, -60), (60, 0), (0, 60), (-60, 0))));
        Step(frames: 1);
        Assert.Equal(expected, _stage.Pointer.NodeAt((x, y))?.Name);
    }

    /// <summary>The second click of a quick player can come in the same frame.</summary>
    [Fact]
    public void WhatIsAboutToGoKeepsTouchesFromWhatLiesBehindIt()
    {
        _scene.Add(Touchable("shop", TouchArea.Circle(40))).Tapped = () => _log.Add("shop");
        var question = _scene.Add(new Node { Width = 200, Height = 200 });
        question.Add(new Node { Width = 100, Height = 100 }).Tapped = () =>
        {
            _log.Add("yes");
            question.Destroy();
        };
        Step(frames: 1);
        _stage.Pointer.Tap((500, 500));
        _stage.Pointer.Tap((500, 500));
        Assert.Equal(["yes"], _log);

        // Nor does it get there if it comes a bit later.
        Step(frames: 20);
        _stage.Pointer.Tap((500, 500));
        Assert.Equal(["yes"], _log);
        _stage.Pointer.Tap((535, 500));
        _stage.Pointer.Tap((535, 500));
        Assert.Equal(["yes", "shop", "shop"], _log);
    }

    [Fact]
    public void WhatLiesBehindTakesTheNextTap()
    {
        _scene.Add(Touchable("shop", TouchArea.Circle(40))).Tapped = () => _log.Add("shop");
        var question = _scene.Add(new Node { Width = 100, Height = 100 });
        question.Tapped = question.Destroy;
        Step(frames: 1);
        _stage.Pointer.Tap((500, 500));
        Step(frames: 30);
        _stage.Pointer.Tap((500, 500));
        Assert.Equal(["shop"], _log);
    }

    [Fact]
    public void WhatIsGoneCantBeDragged()
    {
        var map = _scene.Add(new Map());
        _stage.Pointer.Down((500, 500));
        map.Destroy();
        Step(frames: 1);
        _stage.Pointer.Move((600, 500));
        Assert.Equal(default, map.Centre);
    }

    [Fact]
    public void TextWrapsAndMixesFonts()
    {
        const string Text = "A <b>bold</b> word, 市政厅 and 🎉 <size=50%>small</size>";
        var label = _scene.Add(new Label(Text, Letters.Sentence) { Width = 200 });
        Assert.Equal("A bold word, 市政厅 and 🎉 small", label.ReadableText);
        Assert.True(label.Height > 2 * Letters.Sentence.Size);
        Assert.InRange(label.TextWidth, 100, 200);
    }

    [Fact]
    public void ScenesComeAndGo()
    {
        var session = _stage.Scenes.Keep(new Node());
        var map = new EmptyScene();
        Assert.False(map.IsEnabled);
        _stage.Scenes.Replace(map);
        Step(frames: 1);
        Assert.Equal((true, true, true), (_scene.IsDestroyed, map.IsEnabled, session.IsEnabled));
        Assert.Equal([map], _stage.Scenes.Open);
    }

    [Fact]
    public void OnlyWhatChangesIsPainted()
    {
        using var screen = SKSurface.Create(new SKImageInfo(1000, 1000));
        var node = _scene.Add(new Node { Width = 10, Height = 10, Look = new Fill(SKColors.Red) });
        Step(frames: 1);
        Assert.True(_stage.Draw(screen.Canvas));
        Step(frames: 1);
        Assert.False(_stage.Draw(screen.Canvas));
        node.X += 5;
        Step(frames: 1);
        Assert.True(_stage.Draw(screen.Canvas));
    }

    /// <summary>A clock that was a year ahead for a moment leaves such news. Nobody waits for them, so a fault would end the game.</summary>
    [Fact]
    public void NewsOfNextYearAreForgotten()
    {
        var (usual, faults) = (SynchronizationContext.Current, new Faults());
        SynchronizationContext.SetSynchronizationContext(faults);
        new Desktop(TemporaryFolder.Create()).NotifyLater(TimeSpan.FromDays(365), "Your casino is ready.");
        SynchronizationContext.SetSynchronizationContext(usual);
        Assert.False(faults.Any);
    }

    private static Node Touchable(string name, TouchArea area) =>
        new() { Name = name, Width = 120, Height = 120, TouchArea = area, StopsTouches = true };

    private async Routine C_Log(string name)
    {
        _log.Add(name + 1);
        await Wait.Seconds(0.1);
        _log.Add(name + 2);
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _stage.Step(1 / 60.0);
        }
    }

    private sealed class Faults : SynchronizationContext
    {
        public bool Any { get; private set; }

        public override void Post(SendOrPostCallback d, object? state) => Any = true;
    }
}
