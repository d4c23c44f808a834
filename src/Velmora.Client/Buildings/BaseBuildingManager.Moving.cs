using Velmora.Empire;

namespace Velmora.Managers;

/// <summary>A selected building can be dragged over the map: to free land, or onto another one of its size.</summary>
public partial class BaseBuildingManager
{
    private const double GLIDE_SECONDS = 0.12;
    private const double SWAP_SECONDS = 0.4;
    private const double MOVE_SOUND_SECONDS = 0.1;

    /// <summary>In front of everything that stands.</summary>
    private const double LIFTED = 100_000;

    /// <summary>From the middle of the building to where the finger holds it.</summary>
    private Point grip;

    /// <summary>Where it hovers; nothing while it stands.</summary>
    private GridPosition? hoverPosition;

    private double lastMoveSound;

    private Map Map => Above<Map>();

    /// <summary>Its ground and what stands on it.</summary>
    protected override bool Covers(double x, double y) =>
        Math.Abs(x / Width - 0.5) + Math.Abs(y / Height - 0.5) <= 0.5 || body.IsSolidAt(x - Width / 2, y);

    protected override bool OnBeginDrag(Touch touch)
    {
        if (!IsSelected || !buildingData.CanBeMoved || waitingFor is { IsOver: false })
        {
            return false;
        }

        grip = Map.FromScreen(touch.Start) - Position;
        hoverPosition ??= buildingData.GridPosition;
        Order = LIFTED;
        body.ShowLifted(true);
        buildingCanvas.IsActive = false;
        return true;
    }

    protected override void OnDrag(Touch touch)
    {
        var wanted = CityGrid.CornerAt(Map.FromScreen(touch.Place) - grip, buildingData.Cells);
        var corner = GridManager.Clamp(wanted, buildingData.Cells);
        if (corner == hoverPosition)
        {
            return;
        }

        hoverPosition = corner;
        GlideTo(corner, GLIDE_SECONDS);
        body.ShowPlacement(CanDropAt(corner));
        if (Stage.Time - lastMoveSound >= MOVE_SOUND_SECONDS)
        {
            lastMoveSound = Stage.Time;
            AudioManager.PlaySound("GridMove");
        }
    }

    /// <summary>Dropped where it can't stand it stays in the air, until it is moved on or deselected.</summary>
    protected override void OnEndDrag(Touch touch)
    {
        if (hoverPosition is not { } corner || !CanDropAt(corner))
        {
            return;
        }

        if (corner == buildingData.GridPosition)
        {
            ShowPlace();
        }
        else if (BuilderSystem.Instance.gridManager.SwapPartner(buildingData, corner) is { } other)
        {
            (other.GridPosition, buildingData.GridPosition) = (buildingData.GridPosition, corner);
            ShowPlace();
            other.buildingManager.JumpTo(other.GridPosition);
            waitingFor = GameManager.API.BuildingSwap(buildingData, other);
        }
        else
        {
            buildingData.GridPosition = corner;
            ShowPlace();
            waitingFor = GameManager.API.BuildingMove(buildingData);
        }
    }

    private bool CanDropAt(GridPosition p_corner) =>
        BuilderSystem.Instance.gridManager.CanStand(buildingData, p_corner)
        || BuilderSystem.Instance.gridManager.SwapPartner(buildingData, p_corner) is not null;

    /// <summary>Puts it down where the model says.</summary>
    private void ShowPlace()
    {
        hoverPosition = null;
        var middle = CityGrid.MiddleOf(buildingData.GridPosition, buildingData.Cells);
        Motions.Stop(MotionName);
        Position = middle;
        Order = -middle.Y;
        body.ShowLifted(false);
        buildingCanvas.IsActive = true;
    }

    private string MotionName => $"{buildingData.buildingType}{buildingData.buildingId}";

    private Motion GlideTo(GridPosition p_corner, double p_seconds)
    {
        var middle = CityGrid.MiddleOf(p_corner, buildingData.Cells);
        return Together(MoveXTo(middle.X, p_seconds), MoveYTo(middle.Y, p_seconds)).Named(MotionName);
    }

    /// <summary>Makes room for the building that takes its place.</summary>
    private void JumpTo(GridPosition p_corner)
    {
        Order = LIFTED;
        GlideTo(p_corner, SWAP_SECONDS).Then(ShowPlace);
    }
}
