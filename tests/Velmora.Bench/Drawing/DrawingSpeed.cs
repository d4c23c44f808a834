using SkiaSharp;
using Velmora.Ui;

namespace Velmora.Bench;

/// <summary>Nodes against the same drawing done straight, turn by turn in one run, so that both meet the same machine.</summary>
internal static class DrawingSpeed
{
    private const double Second = 1 / 60.0;
    private const int WarmUp = 150;
    private const int Frames = 300;

    public static IEnumerable<Line> Measure() => [.. MeasureTestScene(), .. MeasureCrowd(), .. MeasureIdle()];

    private static IEnumerable<Line> MeasureTestScene()
    {
        var stage = NewStage(new NodeScene());
        using var screen = Screens.New();
        using var other = Screens.New();
        var straight = new StraightScene();
        var nodes = new Times();
        var drawing = new Times();
        for (var frame = 0; frame < WarmUp + Frames; frame++)
        {
            nodes.Add(frame >= WarmUp, () => StepAndDraw(stage, screen.Canvas));
            drawing.Add(frame >= WarmUp, () => straight.Draw(other.Canvas, frame));
        }

        Screens.Save(screen, "nodes.png");
        Screens.Save(other, "straight.png");
        var strips = new Times();
        using var pixels = screen.PeekPixels();
        for (var frame = 0; frame < Frames; frame++)
        {
            strips.Add(frame >= WarmUp, () =>
            {
                stage.Step(Second);
                stage.Draw(pixels);
            });
        }

        yield return new("Test scene: nodes against drawing it straight", nodes.Median / drawing.Median, "times", 1.25);
        yield return new("Test scene: allocated", nodes.Bytes / 1024, "KB/frame", 10);
        yield return new("Test scene: a frame on one thread", nodes.Median, "ms");
        yield return new("Test scene: a frame on several threads", strips.Median, "ms");
    }

    private static IEnumerable<Line> MeasureCrowd()
    {
        const int Count = 10_000;
        var picture = Pictures.Icon("cash");
        var scene = new Crowd(picture, Count);
        var stage = NewStage(scene);
        using var screen = Screens.New();
        using var other = Screens.New();
        using var image = ImageOf(picture);
        var (steps, draws, straight) = (new Times(), new Times(), new Times());
        for (var frame = 0; frame < WarmUp + Frames; frame++)
        {
            steps.Add(frame >= WarmUp, () => stage.Step(Second));
            draws.Add(frame >= WarmUp, () => stage.Draw(screen.Canvas));
            straight.Add(frame >= WarmUp, () =>
            {
                other.Canvas.Clear(SKColors.Black);
                for (var i = 0; i < Count; i++)
                {
                    other.Canvas.DrawImage(image, i % 100 * 6, i / 100 * 10.5f, new SKSamplingOptions(SKFilterMode.Nearest));
                }
            });
        }

        yield return new("10,000 nodes, 200 move: update and layout", steps.Median, "ms", 1);
        yield return new("10,000 nodes, 200 move: against drawing all straight", draws.Median / straight.Median, "times", 1.25);
    }

    private static IEnumerable<Line> MeasureIdle()
    {
        var stage = NewStage(new Crowd(Pictures.Icon("cash"), 2000) { IsStill = true });
        using var screen = Screens.New();
        var (times, drawn) = (new Times(), 0);
        for (var frame = 0; frame < WarmUp + Frames; frame++)
        {
            times.Add(frame >= WarmUp, () => drawn += StepAndDraw(stage, screen.Canvas) && frame >= WarmUp ? 1 : 0);
        }

        yield return new("Idle scene: frames drawn", drawn, "frames", 0);
        yield return new("Idle scene: share of a core", times.Median / (Second * 1000) * 100, "%", 1);
    }

    private static Stage NewStage(Scene scene)
    {
        var stage = new Stage(new Device(TemporaryFolder.Create()), Plan.Width, Plan.Height, Plan.Scale);
        stage.Scenes.Add(scene);
        return stage;
    }

    private static bool StepAndDraw(Stage stage, SKCanvas canvas)
    {
        stage.Step(Second);
        return stage.Draw(canvas);
    }

    private static SKImage ImageOf(Look look)
    {
        using var surface = SKSurface.Create(new SKImageInfo(10, 10, SKColorType.Bgra8888));
        look.Paint(surface.Canvas, SKRect.Create(10, 10));
        return surface.Snapshot();
    }

    private sealed class Crowd : Scene
    {
        private readonly List<Node> _nodes = [];
        private double _time;

        public Crowd(Look picture, int count)
        {
            for (var i = 0; i < count; i++)
            {
                _nodes.Add(Add(new Image(picture) { Width = 20, Left = i % 100 * 12, Top = i / 100 * 21 }));
            }
        }

        public bool IsStill { get; init; }

        protected override void OnFrame()
        {
            _time += Delta;
            for (var i = 0; i < _nodes.Count && !IsStill; i += 50)
            {
                _nodes[i].X += Math.Sin(_time * 3);
                _nodes[i].Y += Math.Cos(_time * 3);
            }
        }
    }
}
