using Velmora.Art;

namespace Velmora.Managers.Campaign;

/// <summary>Leads over the map. From afar one sees all areas, from near one of them with its stages.</summary>
public sealed class CampaignManager(CameraManager p_cameraManager, IReadOnlyList<CampaignAreaManager> p_areasManagers) : Node
{
    /// <summary>From here one sees the whole city.</summary>
    public const double PREFERED_ZOOM_LEVEL = 0.56;

    /// <summary>From here one sees the area that is next, with its neighbours.</summary>
    private const double CLOSE_ZOOM_LEVEL = 0.9;

    private const double FOCUSED_ZOOM_LEVEL = 1.2;
    private const double ZOOM_DURATION = 0.4;

    /// <summary>The player has gone into an area, or out of one.</summary>
    public static readonly Signal OnAreaFocused = new();

    public static readonly Point MiddleOfCity = (0, -1565);

    private WssRequest? overview;

    /// <summary>Whether the server has said how far the player is.</summary>
    public bool IsReady => overview is { IsOver: true };

    private static CampaignInfoSO Info => SharedData.campaignInfo;

    /// <summary>In a wide window the whole city would be small.</summary>
    private (Point Place, double Zoom) Overview =>
        p_cameraManager.Width >= 2 * FullScreen.Width && !Info.City.IsCompleted
            && p_areasManagers.ElementAtOrDefault(Info.AreasInfo.Count(area => area.IsAvailable) - 1) is { } next
                ? (next.FocusPosition, CLOSE_ZOOM_LEVEL)
                : (MiddleOfCity, PREFERED_ZOOM_LEVEL);

    private CampaignAreaManager? Focused => p_areasManagers.ElementAtOrDefault(Info.CurrentlyFocusedAreaIndex - 1);

    /// <returns>False if the player sees the whole city already.</returns>
    public bool UnfocusCurrentArea()
    {
        if (Focused is null)
        {
            return false;
        }

        Info.CurrentlyFocusedAreaIndex = -1;
        ShowFocus(ZOOM_DURATION);
        return true;
    }

    protected override void OnCreated()
    {
        WhileEnabled(GameAPI.onCampaignOverviewReceived, InitializeCampaignMap);
        WhileEnabled(GameAPI.OnUserDataReceived, AskForOverview);
        WhileEnabled(CampaignMainUI.OnBackButtonPressed, () => UnfocusCurrentArea());
        WhileEnabled(ScreensManager.OnMapShown, () => p_areasManagers.ToList().ForEach(area => area.LightUp()));
    }

    protected override void OnEnabled()
    {
        NotificationManager.NotificationHasBeenViewed(E_NotificationZoneType.campaign_energy_full);
        AskForOverview();
    }

    private void AskForOverview() => overview = GameManager.API.CampaignOverview();

    private void InitializeCampaignMap()
    {
        foreach (var (area, info) in p_areasManagers.Zip(Info.AreasInfo))
        {
            area.SetAreaInfo(info, SaveFocusedAreaCallback);
        }

        ShowFocus(p_duration: 0);
    }

    private void SaveFocusedAreaCallback(int p_area)
    {
        if (Focused is null && p_cameraManager.CanMove)
        {
            Info.CurrentlyFocusedAreaIndex = p_area;
            ShowFocus(ZOOM_DURATION);
        }
    }

    private void ShowFocus(double p_duration)
    {
        p_cameraManager.Home = Overview;
        var (place, zoom) = Focused is null ? p_cameraManager.Home : (Focused.FocusPosition, FOCUSED_ZOOM_LEVEL);
        if (p_duration > 0)
        {
            p_cameraManager.PanAndZoomCameraToPosition(place, zoom, p_lockAfterZoom: Focused is not null, p_duration);
        }
        else
        {
            p_cameraManager.SetCameraPositionAndZoom(place, zoom, p_lockAfterZoom: Focused is not null);
        }

        foreach (var area in p_areasManagers)
        {
            area.ShowSign(Focused is null);
            area.ShowStages(Focused == area);
        }

        OnAreaFocused.Raise();
    }
}
