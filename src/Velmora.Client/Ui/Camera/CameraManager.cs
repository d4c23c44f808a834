namespace Velmora.Managers;

/// <summary>
/// The ground of a map scene, which the player drags and zooms. It never shows what lies beyond its borders, can be sent
/// to a place, and stands still while a screen is open or something has it locked.
/// </summary>
public class CameraManager : Map
{
    private const double PAN_DURATION = 1;
    private const double WAY_HOME_DURATION = 0.6;

    private Motion? travel;
    private bool isLocked;

    /// <summary>The ground of the scene that the player is in.</summary>
    public static CameraManager? Current => GameSceneManager.Instance.CurrentScene?.rootMapObject as CameraManager;

    public override bool CanMove => !IsCovered && !isLocked && !IsTravelling;

    /// <summary>On a visit the player's own screens wait out of sight.</summary>
    private static bool IsCovered => MasterCanvasManager.Instance.IsVisible && !ScreensManager.Instance.AreAllScreensClosed;

    private bool IsTravelling => travel is { IsPlaying: true };

    /// <summary>Brings a place to the middle of the screen. While it is on its way to one place, it takes no other.</summary>
    public void PanCameraToPosition(Point p_targetPosition)
    {
        if (!IsTravelling)
        {
            travel = CentreTo(p_targetPosition, PAN_DURATION, Ease.InOutCubic);
        }
    }

    public void SetCameraPositionAndZoom(Point p_targetPosition, double p_zoomLevel, bool p_lockAfterZoom) =>
        (isLocked, Zoom, Centre) = (p_lockAfterZoom, p_zoomLevel, p_targetPosition);

    /// <param name="p_targetPosition">What comes to the middle of the screen.</param>
    /// <param name="p_zoomLevel">How near one is there.</param>
    /// <param name="p_lockAfterZoom">Whether the player stays there until <see cref="UnFocusAndEnable"/>.</param>
    /// <param name="p_zoomDuration">In seconds.</param>
    public void PanAndZoomCameraToPosition(
        Point p_targetPosition, double p_zoomLevel, bool p_lockAfterZoom, double p_zoomDuration)
    {
        isLocked = p_lockAfterZoom;
        travel?.Stop();
        travel = Together(
            ZoomTo(p_zoomLevel, p_zoomDuration, Ease.OutCubic),
            CentreTo(p_targetPosition, p_zoomDuration, Ease.OutCubic));
    }

    /// <summary>Leaves what was in focus, and gives the map back to the player.</summary>
    public void UnFocusAndEnable(double p_zoomLevel, double p_zoomDuration) =>
        PanAndZoomCameraToPosition(Centre, p_zoomLevel, p_lockAfterZoom: false, p_zoomDuration);

    /// <summary>Where the player arrives.</summary>
    public (Point Place, double Zoom) Home { get; set; }

    /// <summary>Back there, from wherever on the map.</summary>
    public void GoHome() =>
        PanAndZoomCameraToPosition(Home.Place, Home.Zoom, p_lockAfterZoom: false, WAY_HOME_DURATION);

    /// <summary>How much of it there is from side to side, with what lies beyond its borders.</summary>
    public double GroundWidth { get; init; } = double.PositiveInfinity;

    /// <summary>A window that is larger than the layout shows no more than there is.</summary>
    protected override double FarthestZoom => IsEnabled && Stage.Margin != default
        ? Math.Clamp(Math.Max(Width / GroundWidth, Height / (Max.Y - Min.Y)), MinZoom, MaxZoom)
        : MinZoom;

    protected override void OnCreated() => WhileAlive(Stage.MarginChanged, KeepToGround);

    protected override void OnEnabled() => KeepToGround();

    private void KeepToGround() => Zoom = Zoom;

    protected override void OnStarted() => Home = (Centre, Zoom);

    /// <summary>The borders are those of the ground, so the nearer one looks, the further one can go.</summary>
    protected override Point Limit(Point p_centre) => (
        Limit(p_centre.X, Min.X, Max.X, Width / 2 / Zoom),
        Limit(p_centre.Y, Min.Y, Max.Y, Height / 2 / Zoom));

    /// <summary>A ground that is smaller than the screen stays in the middle.</summary>
    private static double Limit(double p_place, double p_min, double p_max, double p_halfView) =>
        p_max - p_min > 2 * p_halfView
            ? Math.Clamp(p_place, p_min + p_halfView, p_max - p_halfView)
            : (p_min + p_max) / 2;
}
