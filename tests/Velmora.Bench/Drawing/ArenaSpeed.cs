using SkiaSharp;
using Velmora.Gallery;

namespace Velmora.Bench;

/// <summary>A duel in which one booster after the other flies, against the same pictures put on the canvas straight.</summary>
internal static class ArenaSpeed
{
    private const double Second = 1 / 60.0;
    private const int UntilTheFight = 500;
    private const int Frames = 1200;
    private const int FramesBetweenThrows = 170;

    /// <summary>While something flies, bursts and smokes.</summary>
    private const int FramesOfAThrow = 130;
    private const int Rounds = 3;

    private static readonly SKSizeI Largest = new(3840, 2160);

    private static readonly E_ItemType[] Boosters =
        [E_ItemType.item_c4, E_ItemType.item_grenade_he, E_ItemType.item_energy_drink, E_ItemType.item_first_aid_kit];

    public static IEnumerable<Line> Measure()
    {
        var (nodes, drawing, calm) = (new Times(), new Times(), new Times());
        for (var round = 0; round <= Rounds; round++)
        {
            Fight(isCounted: round > 0, nodes, drawing, calm);
        }

        yield return new("Arena, boosters fly: nodes against drawing it straight", nodes.Median / drawing.Median, "times", 1.25);
        yield return new("Arena, boosters fly: a frame on one thread", nodes.Median, "ms");
        yield return new("Arena, boosters fly: allocated", nodes.Bytes / 1024, "KB/frame");
        yield return new("Arena, they only shoot: a frame on one thread", calm.Median, "ms");
        yield return new($"Arena, boosters fly at {Largest.Width} x {Largest.Height}: a frame", WideFight(), "ms", 1000 * Second);
    }

    /// <summary>As a player sees it.</summary>
    private static double WideFight()
    {
        var stage = Game.CreateStage(new Device(TemporaryFolder.Create()) { Chance = new Random(1) }, p_scale: 0.5);
        SampleFights.PrepareDuel();
        stage.Scenes.Add(new FightScene());
        stage.Fit(Largest);
        stage.IsWatched = true;
        using var bitmap = new SKBitmap(new SKImageInfo(Largest.Width, Largest.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        using var screen = bitmap.PeekPixels();
        var times = new Times();
        for (var frame = 0; frame < Frames; frame++)
        {
            Throw(stage, frame);
            times.Add(frame - UntilTheFight > FramesBetweenThrows, () =>
            {
                stage.Step(Second);
                stage.Draw(screen);
            });
        }

        stage.Close();
        return times.Median;
    }

    private static void Throw(Stage stage, int frame)
    {
        var since = frame - UntilTheFight;
        if (since > 0 && since % FramesBetweenThrows == 0)
        {
            var booster = $"{Boosters[since / FramesBetweenThrows - 1]}";
            stage.Pointer.Tap(stage.Shown.First(node => node.Name == booster).ScreenPosition);
        }
    }

    private static void Fight(bool isCounted, Times nodes, Times drawing, Times calm)
    {
        var stage = Game.CreateStage(new Device(TemporaryFolder.Create()) { Chance = new Random(1) }, p_scale: 0.5);
        SampleFights.PrepareDuel();
        stage.Scenes.Add(new FightScene());
        using var screen = Screens.New();
        using var other = Screens.New();
        var straight = new StraightNodes(stage);
        for (var frame = 0; frame < Frames; frame++)
        {
            var since = frame - UntilTheFight;
            Throw(stage, frame);
            var isThick = since > FramesBetweenThrows && since % FramesBetweenThrows < FramesOfAThrow;
            (isThick ? nodes : calm).Add(isCounted && since > 0, () =>
            {
                stage.Step(Second);
                stage.Draw(screen.Canvas);
            });
            if (isCounted && isThick)
            {
                using var picture = straight.Record();
                drawing.Add(counts: true, () => other.Canvas.DrawPicture(picture));
            }

            if (since == FramesBetweenThrows + 75)
            {
                Screens.Save(screen, "arena.png");
                Screens.Save(other, "arena-straight.png");
            }
        }

        stage.Close();
    }
}
