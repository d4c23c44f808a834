namespace Velmora.Managers;

/// <summary>
/// The ground of a map scene, which the player drags and zooms. It never shows what lies beyond its borders, can be sent
/// to a place, and stands still while a screen is open or something has it locked.
/// </summary>
public class CameraManager : Map
{
    private const double PAN_DURATION = 1;

    private static readonly RoutineHandle panToPositionHandle = new();

    private static bool _internalCanMove = true;
    private static bool _campaignInternalLock;

    /// <summary>The ground of the scene that the player is in.</summary>
    public static CameraManager? Current { get; private set; }

    /// <summary>One lock for all maps. Whoever sets it last decides; an area of the campaign in focus keeps it closed.</summary>
    public static bool canMove
    {
        get => _internalCanMove && !(_campaignInternalLock && SharedData.currentScene == E_GameScenes.CampaignMap);
        set => _internalCanMove = value;
    }

    public override bool CanMove
    {
        get => canMove;
        set => canMove = value;
    }

    /// <summary>Brings a place to the middle of the screen. While it is on its way to one place, it takes no other.</summary>
    public void PanCameraToPosition(Point p_targetPosition) =>
        Run(C_PanToPosition(p_targetPosition), panToPositionHandle, IfRunning.Keep);

    public void SetCameraPositionAndZoom(Point p_targetPosition, double p_zoomLevel, bool p_lockAfterZoom)
    {
        (Zoom, Centre) = (p_zoomLevel, p_targetPosition);
        Release(p_lockAfterZoom);
    }

    public void PanAndZoomCameraToPosition(
        Point p_targetPosition, double p_zoomLevel, bool p_lockAfterZoom, double p_zoomDuration)
    {
        canMove = false;
        Together(
            ZoomTo(p_zoomLevel, p_zoomDuration, Ease.OutCubic),
            CentreTo(p_targetPosition, p_zoomDuration, Ease.OutCubic)).Then(() => Release(p_lockAfterZoom));
    }

    /// <summary>Leaves what was in focus, and gives the map back to the player.</summary>
    public void UnFocusAndEnable(double p_zoomLevel, double p_zoomDuration) =>
        PanAndZoomCameraToPosition(Centre, p_zoomLevel, p_lockAfterZoom: false, p_zoomDuration);

    protected override void OnCreated() => canMove = true;

    protected override void OnEnabled() => Current = this;

    /// <summary>The borders are those of the ground, so the nearer one looks, the further one can go.</summary>
    protected override Point Limit(Point centre) => (
        Limit(centre.X, Min.X, Max.X, Width / 2 / Zoom),
        Limit(centre.Y, Min.Y, Max.Y, Height / 2 / Zoom));

    /// <summary>A ground that is smaller than the screen stays in the middle.</summary>
    private static double Limit(double p_place, double p_min, double p_max, double p_halfView) =>
        p_max - p_min > 2 * p_halfView
            ? Math.Clamp(p_place, p_min + p_halfView, p_max - p_halfView)
            : (p_min + p_max) / 2;

    private void Release(bool p_lockAfterZoom)
    {
        _campaignInternalLock = p_lockAfterZoom;
        canMove = ScreensManager.Instance.AreAllScreensClosed && !p_lockAfterZoom;
    }

    private async Routine C_PanToPosition(Point p_targetPosition)
    {
        canMove = false;
        CentreTo(p_targetPosition, PAN_DURATION, Ease.InOutCubic);
        await Wait.Seconds(PAN_DURATION);
        canMove = ScreensManager.Instance.AreAllScreensClosed;
    }
}
