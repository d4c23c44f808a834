using Velmora.API;
using Velmora.Managers;
using Velmora.Managers.Campaign;

namespace Velmora.Bench;

/// <summary>The campaign's map, half of it lit: as smooth as the city.</summary>
internal static class CampaignSpeed
{
    private const double Second = 1 / 60.0;
    private const int WarmUp = 420;
    private const int Frames = 300;

    public static IEnumerable<Line> Measure()
    {
        var stage = Game.OpenCity(new Device(TemporaryFolder.Create()) { Chance = new Random(1) }, p_scale: 0.5);
        GameSceneManager.Instance.CurrentScene!.IsActive = false;
        var map = (CameraManager)stage.Scenes.Add(new CampaignSceneManager()).rootMapObject!;
        var areas = string.Join(',', Enumerable.Range(0, 10).Select(Area));
        SharedData.campaignInfo.SetOverview(JSONNode.Parse($$"""{"locations": {"las_vegas": {"areas": [{{areas}}] } } }"""));
        GameAPI.onCampaignOverviewReceived.Raise();
        using var screen = Screens.New();
        var times = new Times();
        for (var frame = 0; frame < WarmUp + Frames; frame++)
        {
            var (x, y, zoom) = Plan.Camera(frame);
            (map.Zoom, map.Centre) = (0.8 * zoom, (x * 4, y * 4 - 1600));
            times.Add(frame >= WarmUp, () =>
            {
                stage.Step(Second);
                stage.Draw(screen.Canvas);
            });
        }

        Screens.Save(screen, "campaign.png");
        yield return new("Campaign moves and zooms: a frame on one thread", times.Median, "ms", 1000 * Second);
        stage.Close();
    }

    private static string Area(int index)
    {
        var stages = string.Join(',', Enumerable.Repeat("""{"status": "complete"}""", 10));
        return $$"""{"status": "{{(index < 5 ? "available" : "locked")}}", "levels": [{{stages}}] }""";
    }
}
