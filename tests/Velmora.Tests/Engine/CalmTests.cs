using SkiaSharp;

namespace Velmora.Tests;

/// <summary>A window at rest leaves out frames that have nothing to show, and only those.</summary>
public sealed class CalmTests
{
    private readonly Stage _stage = new(new TestDevice(), width: 400, height: 400) { IsWatched = true };
    private readonly SKBitmap _screen = new(new SKImageInfo(400, 400, SKColorType.Bgra8888, SKAlphaType.Opaque));
    private readonly Calm _calm;
    private double _next = 1 / 60.0;

    public CalmTests() => _calm = new Calm(_stage);

    [Fact]
    public void OnlyWhatMovesByItselfNeedsAllFrames()
    {
        var car = _stage.Scenes.Add(new EmptyScene()).Add(new Node { Width = 20, Height = 20, Look = new Fill(SKColors.Red) });
        Play(seconds: 1, () => { });

        var steps = 0;
        Assert.InRange(Play(seconds: 2, Drive), 40, 60);
        Assert.Equal(40, steps);

        Play(seconds: 0.4, () => car.X += 1);
        Assert.InRange(Play(seconds: 1, () => car.X -= 1), 59, 61);

        Play(seconds: 1, Drive);
        _calm.End();
        Assert.InRange(Play(seconds: 0.4, Drive), 21, 25);

        void Drive()
        {
            if (_stage.IsTimeFor(0.05))
            {
                car.Y += 1.3;
                steps++;
            }
        }
    }

    /// <summary>Returns the number of frames.</summary>
    private int Play(double seconds, Action move)
    {
        var frames = 0;
        for (var end = _stage.Time + seconds - 0.001; _stage.Time < end; frames++)
        {
            _stage.Step(_next);
            move();
            _next = _calm.NextFrame(_stage.Draw(_screen.PeekPixels()));
        }

        return frames;
    }
}
