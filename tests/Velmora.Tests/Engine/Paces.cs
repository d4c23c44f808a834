namespace Velmora.Tests;

public sealed class Paces
{
    private readonly Stage _stage = new(new TestDevice(), width: 1000, height: 1000);
    private int _hits, _ticks;

    /// <summary>Whatever goes on below a node keeps its pace, also what is inside something else or begins only then.</summary>
    [Theory]
    [InlineData(1, 200, 100, 10)]
    [InlineData(0.5, 150, 75, 7)]
    [InlineData(0, 100, 50, 5)]
    public void EverythingInAnArenaHasItsPace(double paceInBetween, double x, int hits, int ticks)
    {
        var arena = _stage.Scenes.Add(new EmptyScene());
        var card = arena.Add(new Node { Width = 10, Height = 10 });
        card.MoveXTo(400, 4, Ease.Linear);
        card.Run(C_Fight());
        card.Run(C_Tick());
        Step(frames: 5);
        arena.Pace = paceInBetween;
        Step(frames: 10);
        arena.Pace = 1;
        Step(frames: 5);

        Assert.Equal((x, hits, ticks), (Math.Round(card.X), _hits, _ticks));
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _stage.Step(0.1 + 1e-9);
        }
    }

    private async Routine C_Fight()
    {
        for (; ; _hits++)
        {
            await Wait.FixedStep;
        }
    }

    private async Routine C_Tick()
    {
        for (; ; _ticks++)
        {
            await C_TakeTime();
        }
    }

    private static async Routine C_TakeTime() => await Wait.Seconds(0.2);
}
