using System.Diagnostics;
using SkiaSharp;
using Velmora;
using Velmora.Empire;
using Velmora.Managers;
using Velmora.Ui;

const double Frame = 1 / 60.0;
using var screen = SKSurface.Create(new SKImageInfo(621, 1104, SKColorType.Bgra8888, SKAlphaType.Premul));

ManyObjects();
var game = Game.Open(new Device("data"), scale: 0.5);
Measure("city, everything drawn anew", game, frames: 60, everything: true);
Measure("city with three signs in motion", game, frames: 300);
EmpireSceneManager.Instance.Building("simple_house").buildingCanvas.ShowCollectButton(false);
EmpireSceneManager.Instance.Building("weed_farm").buildingCanvas.IsActive = false;
Measure("idle city", game, frames: 300);
for (var i = 0; i < 3; i++)
{
    ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.CancelUpgrade);
    Measure("dialog opens", game, frames: 16, warmUp: 0);
    Measure("open dialog", game, frames: 30);
    ScreensManager.Instance.CloseCurrentScreen();
    Measure("dialog closes", game, frames: 16, warmUp: 0);
}

var watch = Stopwatch.StartNew();
var before = GC.GetTotalMemory(forceFullCollection: true);
var screens = Enumerable.Range(0, 114).Select(_ => new QuestsScreenManager()).ToList();
Console.WriteLine($"114 screens constructed: {watch.Elapsed.TotalMilliseconds:F0} ms, "
    + $"{(GC.GetTotalMemory(forceFullCollection: true) - before) / 1e6:F1} MB, {screens.Sum(Count)} nodes");

int Count(Node node) => 1 + node.Children.Sum(Count);

void ManyObjects()
{
    var stage = new Stage(new Device("data"), width: 1242, height: 2208, scale: 0.5);
    var icon = Pictures.Icon("cash");
    var scene = stage.Scenes.Add(new Crowd());
    for (var i = 0; i < 10_000; i++)
    {
        var (x, y) = (i % 100 * 12 - 600, i / 100 * 21 - 1050);
        var node = scene.Add(i % 50 == 0 ? new Mover(icon) : new Image(icon));
        (node.Width, node.Position) = (20, (x, y));
    }

    Measure("10 000 objects, 200 move", stage, frames: 300);
    stage.Close();
}

void Measure(string what, Stage stage, int frames, bool everything = false, int warmUp = 120)
{
    for (var i = 0; i < warmUp; i++)
    {
        stage.Step(Frame);
        stage.Draw(screen.Canvas, everything);
    }

    var (steps, draws, worst, drawn) = (0.0, 0.0, 0.0, 0);
    var bytes = GC.GetAllocatedBytesForCurrentThread();
    for (var i = 0; i < frames; i++)
    {
        var start = Stopwatch.GetTimestamp();
        stage.Step(Frame);
        var middle = Stopwatch.GetTimestamp();
        drawn += stage.Draw(screen.Canvas, everything) ? 1 : 0;
        steps += Stopwatch.GetElapsedTime(start, middle).TotalMilliseconds;
        draws += Stopwatch.GetElapsedTime(middle).TotalMilliseconds;
        worst = Math.Max(worst, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }

    bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
    Console.WriteLine($"{what}: update and layout {steps / frames:F3} ms, drawing {draws / frames:F3} ms, worst {worst:F1} ms, "
        + $"{bytes / frames:N0} bytes a frame, {drawn} of {frames} frames drawn");
}

internal sealed class Crowd : Scene;

internal sealed class Mover(Look look) : Image(look)
{
    private double _time;

    protected override void OnFrame()
    {
        _time += Delta;
        X += Math.Sin(_time * 3);
        Y += Math.Cos(_time * 3);
    }
}
