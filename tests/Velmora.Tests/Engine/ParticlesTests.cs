using SkiaSharp;
using Velmora.Ui;

namespace Velmora.Tests;

public sealed class ParticlesTests
{
    private readonly Stage _stage = new(new TestDevice(), width: 400, height: 400);
    private readonly Particles _particles = new();
    private readonly SKBitmap _screen = new(new SKImageInfo(400, 400, SKColorType.Bgra8888, SKAlphaType.Premul));

    public ParticlesTests() => _stage.Scenes.Add(new EmptyScene()).Add(_particles);

    [Fact]
    public void FlyAndLeaveNothingBehind()
    {
        _particles.Emit(new ParticleBurst(Pictures.Icon("gold")) { Count = 60, Life = 0.5, Spin = 200 });
        Step(0.25);
        Assert.InRange(Painted(), 2_000, 100_000);
        Step(0.5);
        Assert.Equal((false, 0), (_particles.IsFlying, Painted()));
    }

    [Fact]
    public void LoopUntilStopped()
    {
        var dots = new ParticleBurst(new Fill(SKColors.White)) { Count = 100, Life = 0.2, Colour = SKColors.Red, Speed = 50 };
        _particles.Loop(dots);
        Step(1);
        Assert.True(_particles.IsFlying);
        Assert.Contains(SKColors.Red, _screen.Pixels);
        _particles.Stop();
        Step(0.3);
        Assert.False(_particles.IsFlying);
    }

    private int Painted() => _screen.Pixels.Count(pixel => pixel != SKColors.Black);

    private void Step(double seconds)
    {
        for (var time = 0.0; time < seconds; time += 1 / 60.0)
        {
            _stage.Step(1 / 60.0);
            _stage.Draw(_screen.PeekPixels());
        }
    }
}
