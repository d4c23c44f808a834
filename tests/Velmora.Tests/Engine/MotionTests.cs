namespace Velmora.Tests;

/// <summary>Motions and routines, step by step, in both directions.</summary>
public sealed class MotionTests
{
    private readonly Stage _stage = new(new TestDevice(), width: 1000, height: 1000);
    private readonly Node _node;
    private readonly List<string> _log = [];

    public MotionTests()
    {
        var scene = _stage.Scenes.Add(new EmptyScene());
        _node = scene.Add(new Node { Width = 10, Height = 10 });
    }

    public static TheoryData<string, Func<Node, Motion>, double[]> Sequences => new()
    {
        // The X after each tenth of a second, five times on and five times back.
        { "in order", node => node.InOrder(To(node, 100), To(node, 300)), [50, 100, 200, 300, 300, 200, 100, 50, 0, 0] },
        {
            "inserted",
            node => node.Together(To(node, 100), node.Animate(0, 100, 0.2, y => node.Y = y, Ease.Linear).Delayed(0.2)),
            [50, 100, 100, 100, 100, 100, 100, 50, 0, 0]
        },
        {
            "nested",
            node => node.InOrder(node.Rest(0.1), node.InOrder(To(node, 100), node.Rest(0.1))),
            [0, 50, 100, 100, 100, 100, 50, 0, 0, 0]
        },
        {
            "from",
            node => node.InOrder(node.Rest(0.2), node.MoveXFrom(-100, 0.2, Ease.Linear)),
            [-100, -100, -50, 0, 0, -50, -100, -100, -100, -100]
        },
        { "no time left", node => node.InOrder(node.Rest(-0.1), To(node, 100).Delayed(-0.1)), [50, 100, 100, 100, 100, 50, 0, 0, 0, 0] },
        { "yoyo", node => node.InOrder(To(node, 100).BackAndForth(2)), [50, 100, 50, 0, 0, 50, 100, 50, 0, 0] },
    };

    [Theory]
    [MemberData(nameof(Sequences))]
    public void SequencesRunBothWays(string name, Func<Node, Motion> create, double[] expected)
    {
        var motion = create(_node).Prepared();
        motion.PlayForward();
        var found = new List<double>();
        for (var i = 0; i < expected.Length; i++)
        {
            if (i == expected.Length / 2)
            {
                motion.PlayBackwards();
            }

            _stage.Step(0.1);
            found.Add(Math.Round(_node.X, 3) + 0.0);
        }

        Assert.True(expected.SequenceEqual(found), $"{name}: {string.Join(", ", found)}");
    }

    [Fact]
    public void WhatStandsStillCanBeCompleted()
    {
        var motion = To(_node, 100);
        motion.Speed = 0;
        _stage.Step(1);
        Assert.Equal(0, _node.X);
        motion.Complete();
        Assert.Equal(100, _node.X);
    }

    [Fact]
    public void ControlsOfAMotion()
    {
        var motion = _node.InOrder(To(_node, 100), _node.Call(forward => _log.Add(forward ? "on" : "back")), To(_node, 300))
            .Then(() => _log.Add("done")).Prepared();
        motion.Complete();
        Assert.Equal((300, "on done"), (_node.X, string.Join(' ', _log)));
        motion.Speed = 4;
        motion.PlayBackwards();
        _stage.Step(0.05);
        Assert.Equal((100, "on done back"), (Math.Round(_node.X), string.Join(' ', _log)));
        motion.Rewind();
        Assert.Equal((0, false), (_node.X, motion.IsPlaying));
        motion.JumpTo(0.1);
        Assert.Equal((50, 0.1), (_node.X, motion.Time));
    }

    [Fact]
    public void PartsOfASequenceSayWhenTheyAreDone()
    {
        _node.InOrder(To(_node, 100).Then(() => _log.Add("first")), To(_node, 300).Then(() => _log.Add("second")));
        Step(3);
        Assert.Equal(["first"], _log);
        Step(2);
        Assert.Equal(["first", "second"], _log);
    }

    [Fact]
    public void ShakesAndPunchesEndWhereTheyBegan()
    {
        _node.Position = (7, 8);
        _node.Together(_node.Shake((25, 0), 0.4), _node.Punch(0.2, 0.4), _node.ShakeTurn(16, 0.4));
        Step(1);
        Assert.NotEqual((7, 0), (_node.X, _node.Turn));
        Step(5);
        Assert.Equal((7, 8, 1, 0), (Math.Round(_node.X, 6), _node.Y, Math.Round(_node.Scale, 6), _node.Turn));
    }

    [Fact]
    public void RoutesTellTheirPointsEachTime()
    {
        var drive = _node.Follow(Route.Straight((0, 0), (100, 0), (100, 300)), 0.4, point => _log.Add($"{point}")).Prepared();
        drive.PlayForward();
        Step(1);
        Assert.Equal(new Point(100, 0), _node.Position);
        Step(4);
        drive.Restart();
        Step(5);
        Assert.Equal(new Point(100, 300), _node.Position);
        Assert.Equal("0 1 2 0 1 2", string.Join(' ', _log));

        _log.Clear();
        _node.Follow(Route.Round((0, 0), (9, 9)), 0.35, point => _log.Add($"{point}")).Repeated(2);
        Step(8);
        Assert.Equal("0 1 0 1", string.Join(' ', _log));
    }

    [Theory]
    [InlineData(0.02, 5)]
    [InlineData(0.1, 5)]
    public void FixedStepsDontDependOnFrames(double frame, int expected)
    {
        _node.Run(C_CountSteps());
        for (var time = 0.0; time < 0.0999; time += frame)
        {
            _stage.Step(frame + 1e-9);
        }

        Assert.Equal(expected, _log.Count);
    }

    [Fact]
    public void RoutineEndsThoseThatWaitForIt()
    {
        var handle = new RoutineHandle();
        _node.Run(C_Outer(), "battle");
        _node.Run(C_Outer(), handle, IfRunning.Keep);
        Step(5);
        Assert.Equal("outer inner outer inner after", string.Join(' ', _log));
        Assert.False(handle.IsRunning);
    }

    private static Motion To(Node node, double x) => node.MoveXTo(x, 0.2, Ease.Linear);

    private async Routine C_CountSteps()
    {
        while (true)
        {
            await Wait.FixedStep;
            _log.Add("step");
        }
    }

    private async Routine C_Outer()
    {
        _log.Add("outer");
        await C_Inner();
        _log.Add("after");
    }

    private async Routine C_Inner()
    {
        _log.Add("inner");
        _stage.Routines.Stop("battle");
        await Wait.Frame;
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _stage.Step(0.1);
        }
    }
}
