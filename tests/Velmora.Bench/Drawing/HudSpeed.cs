using Velmora.Managers;

namespace Velmora.Bench;

/// <summary>What the controls round the map cost while the player's wealth changes. The map itself is empty.</summary>
internal static class HudSpeed
{
    private const double Second = 1 / 60.0;
    private const int WarmUp = 120;
    private const int Frames = 300;

    public static IEnumerable<Line> Measure()
    {
        var city = GameSceneManager.scenes[E_GameScenes.EmpireMap];
        GameSceneManager.scenes[E_GameScenes.EmpireMap] = () => new EmptyMap();
        var stage = Game.OpenCity(new Device(TemporaryFolder.Create()), p_scale: 0.5);
        using var screen = Screens.New();
        var times = new Times();
        for (var frame = 0; frame < WarmUp + Frames; frame++)
        {
            if (frame % 60 == 0)
            {
                ChangeEverything(frame * 1_234_567);
            }

            times.Add(frame >= WarmUp, () =>
            {
                stage.Step(Second);
                stage.Draw(screen.Canvas);
            });
        }

        stage.Close();
        GameSceneManager.scenes[E_GameScenes.EmpireMap] = city;
        yield return new("Controls over an empty map, all counters roll", times.Median, "ms", 1.5);
        yield return new("Controls over an empty map: allocated", times.Bytes / 1024, "KB/frame");
    }

    private static void ChangeEverything(int total)
    {
        var resources = SharedData.resourcesData;
        Action<int>[] totals =
        [
            resources.ModifyCashLive, resources.ModifyGoldLive, resources.ModifyWeedLive, resources.ModifyConcreteLive,
            resources.ModifySteelLive, resources.ModifyResearchPointsLive, resources.ModifyCorvanePower,
        ];
        Array.ForEach(totals, modify => modify(total));
    }

    private sealed class EmptyMap : BaseSceneManager
    {
        public EmptyMap() => Children = [rootMapObject = new CameraManager()];
    }
}
