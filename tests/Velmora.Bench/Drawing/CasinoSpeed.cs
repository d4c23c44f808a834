using Velmora.Data;
using Velmora.Managers;

namespace Velmora.Bench;

/// <summary>The casino's machines while they turn as fast as they can.</summary>
internal static class CasinoSpeed
{
    private const double Second = 1 / 60.0;
    private const int UntilOpen = 100;
    private const int UntilItRushes = 60;
    private const int Frames = 90;
    private const int Rounds = 3;

    public static IEnumerable<Line> Measure()
    {
        foreach (var screen in new[] { E_ScreenName.CasinoWheelOfFortune, E_ScreenName.CasinoSlotMachine })
        {
            var times = new Times();
            for (var round = 0; round <= Rounds; round++)
            {
                Play(screen, isCounted: round > 0, times);
            }

            yield return new($"{screen}, turning: a frame on one thread", times.Median, "ms", 1000 * Second);
            yield return new($"{screen}, turning: allocated", times.Bytes / 1024, "KB/frame");
        }
    }

    private static void Play(E_ScreenName screen, bool isCounted, Times times)
    {
        var stage = Game.OpenCity(new Device(TemporaryFolder.Create()) { Chance = new Random(1) }, p_scale: 0.5);
        SharedData.casinoData.SetCasinoGeneralData(JSONNode.Parse($$"""
            {"wheel_of_fortune_contents":[{{string.Join(',', Enumerable.Repeat("""{"item":"gold","amount":25}""", 10))}}]}
            """));
        ScreensManager.Instance.ShowScreen(screen);
        using var surface = Screens.New();
        for (var frame = 0; frame < UntilOpen + UntilItRushes + Frames; frame++)
        {
            if (frame == UntilOpen)
            {
                stage.Shown.OfType<Spinner>().ToList().ForEach(machine => machine.Spin());
            }

            times.Add(isCounted && frame > UntilOpen + UntilItRushes, () =>
            {
                stage.Step(Second);
                stage.Draw(surface.Canvas);
            });
        }

        Screens.Save(surface, $"{screen}.png");
        stage.Close();
    }
}
