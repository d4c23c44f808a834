using Velmora.Art.Quarters.Desert;

namespace Velmora.Managers.Campaign;

/// <summary>A city of games in the desert. It has ten areas, and each belongs to whoever beats its boss.</summary>
public sealed class CampaignSceneManager : BaseSceneManager
{
    private readonly CampaignManager campaign;

    public CampaignSceneManager()
    {
        var ground = GamblersCity.Area;
        CampaignAreaManager[] areas = [.. GamblersCity.Areas.Select(area => new CampaignAreaManager(area))];
        var camera = new CameraManager
        {
            MinZoom = CampaignManager.PREFERED_ZOOM_LEVEL,
            MaxZoom = 1.4,
            Zoom = CampaignManager.PREFERED_ZOOM_LEVEL,
            Min = (ground.Left, -ground.Bottom),
            Max = (ground.Right, -ground.Top),
            Centre = CampaignManager.MiddleOfCity,

            // The first area lies in front of the others. Whatever can be read or tapped lies over all of them.
            Children = [new MapGround(GamblersCity.Tiles), .. areas.Reverse().Select(area => area.areaSprite), .. areas],
        };
        (Look, rootMapObject, hudElements, HasOwnCounters) = (new Fill(Palette.Night), camera, new CampaignMainUI(), true);
        Music = "CampaignBackground";
        Children = [camera, campaign = new CampaignManager(camera, areas)];
    }

    public override bool IsReady => campaign.IsReady;

    public override bool StepBack() => campaign.UnfocusCurrentArea();
}
