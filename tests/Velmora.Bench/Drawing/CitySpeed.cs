using System.Diagnostics;
using SkiaSharp;
using Velmora.API;
using Velmora.Managers;

namespace Velmora.Bench;

/// <summary>A large city with all that stands over its buildings and round the map.</summary>
internal static class CitySpeed
{
    private const double Second = 1 / 60.0;
    private const int Buildings = 120;
    private const int WarmUp = 420;
    private const int Frames = 300;
    private const int IdleSeconds = 20;

    private static readonly E_EmpireBuildingType[] Kinds =
    [
        E_EmpireBuildingType.weed_farm, E_EmpireBuildingType.simple_villa, E_EmpireBuildingType.steel_factory,
        E_EmpireBuildingType.simple_house, E_EmpireBuildingType.concrete_factory, E_EmpireBuildingType.temple,
        E_EmpireBuildingType.city_block, E_EmpireBuildingType.hospital, E_EmpireBuildingType.university,
    ];

    public static IEnumerable<Line> Measure()
    {
        var stage = Game.OpenCity(new Device(TemporaryFolder.Create()), p_scale: 0.5);
        Step(stage, frames: 5);
        Build();
        using var screen = Screens.New();
        using var other = Screens.New();
        var map = CameraManager.Current!;
        var straight = new StraightCity(stage, map);
        var (nodes, drawing) = (new Times(), new Times());
        for (var frame = 0; frame < WarmUp + Frames; frame++)
        {
            var (x, y, zoom) = Plan.Camera(frame);
            (map.Zoom, map.Centre) = (0.8 * zoom, (x * 4, y * 4 - 400));
            nodes.Add(frame >= WarmUp, () =>
            {
                stage.Step(Second);
                stage.Draw(screen.Canvas);
            });
            drawing.Add(frame >= WarmUp, () => straight.Draw(other.Canvas));
        }

        Screens.Save(screen, "city.png");
        Screens.Save(other, "city-straight.png");
        yield return new("City moves and zooms: nodes against drawing it straight", nodes.Median / drawing.Median, "times", 1.25);
        yield return new("City moves and zooms: a frame on one thread", nodes.Median, "ms");
        yield return new("City at rest: share of a core", Idle(stage, screen) * 100, "%", 2);
        stage.Close();
    }

    internal static void Build(int size = Buildings)
    {
        var lots = CityPlan.Lots.Select(lot => $$"""{"area": {{lot.id}}, "status": "owned"}""");
        SharedData.userAreas.SetUserAreaData(JSONNode.Parse($$"""{"areas": [{{string.Join(',', lots)}}]}"""));
        var records =
            from corner in CityPlan.BlockCorners
            from x in Enumerable.Range(0, 4)
            from y in Enumerable.Range(0, 4)
            select (X: corner.x + 3 * x, Y: corner.y + 3 * y);
        var buildings = records.Take(size).Select((place, i) => Record(i, place.X, place.Y));
        GameAPI.OnUserBuildingsDataReceived.Raise(JSONNode.Parse($$"""{"buildings": [{{string.Join(',', buildings)}}]}"""));

        // It calls for a tap all the time.
        SharedData.specialOffers.SetSpecialOffersData(JSONNode.Parse("""
            [{"offer_id": 1, "offer_type": "START", "ends_in": 90000, "pricepoint": "a", "stock": 1}]
            """));
    }

    /// <summary>One is ready, one works, one grows.</summary>
    private static string Record(int number, int x, int y)
    {
        var (produce, upgrade) = (number % 3) switch
        {
            0 => (0, -1),
            1 => (9000, -1),
            _ => (-1, 9000),
        };
        return $$"""
            {"id": {{number + 1}}, "type": "{{Kinds[number % Kinds.Length]}}", "level": 3, "x": {{x}}, "y": {{y}},
            "produce_type": 60, "produce_time_left": {{produce}}, "upgrade_time_left": {{upgrade}},
            "current_level": {"produce_60": 20}, "upgrade_info": {"time": 9999} }
            """;
    }

    /// <summary>What has just moved is painted anew once it stands still: that is over before the measuring begins.</summary>
    private static double Idle(Stage stage, SKSurface screen)
    {
        Play(stage, screen, seconds: 2);
        var start = Process.GetCurrentProcess().TotalProcessorTime;
        Play(stage, screen, IdleSeconds);
        return (Process.GetCurrentProcess().TotalProcessorTime - start).TotalSeconds / IdleSeconds;
    }

    private static void Play(Stage stage, SKSurface screen, int seconds)
    {
        for (var frame = 0; frame < seconds / Second; frame++)
        {
            stage.Step(Second);
            stage.Draw(screen.Canvas);
        }
    }

    private static void Step(Stage stage, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            stage.Step(Second);
        }
    }
}
