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

    private Motion? glide;
    private double lastMoveSound;
    private bool isJumping;

    /// <summary>The player has lifted it and not put it down yet.</summary>
    public bool IsInTheAir => hoverPosition is not null;

    private static GridManager Grid => BuilderSystem.Instance.gridManager;

    private Map Map => Above<Map>();

    /// <summary>Its ground and what stands on it.</summary>
    protected override bool Covers(double x, double y) =>
        Math.Abs(x / Width - 0.5) + Math.Abs(y / Height - 0.5) <= 0.5 || body.IsSolidAt(x - Width / 2, y);

    protected override bool OnBeginDrag(Touch touch)
    {
        if (!IsSelected || !buildingData.CanBeMoved || buildingData.IsBusy || isJumping)
        {
            return false;
        }

        grip = Map.FromScreen(touch.Start) - Position;
        hoverPosition ??= buildingData.GridPosition;
        Order = LIFTED;
        body.ShowLifted(true);
        body.ShowPlacement(CanDropAt(hoverPosition.Value));
        buildingCanvas.IsActive = false;
        BuilderSystem.OnSelectedBuildingChanged.Raise();
        return true;
    }

    /// <summary>Once it is deselected the finger holds nothing any more.</summary>
    protected override void OnDrag(Touch touch)
    {
        if (!IsInTheAir)
        {
            return;
        }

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
        if (hoverPosition is not { } corner)
        {
            return;
        }

        if (!CanDropAt(corner))
        {
            TooltipManager.Instance.ShowTooltip(LocalizationManager.GetKeyValue("no_room_here"), this);
            return;
        }

        MoveTo(corner);
        AudioManager.PlaySound("GridMove");
        PutDown();
        if (IsSelected)
        {
            body.ShowSelected(true, p_canBeMoved: true);
        }
    }

    private void MoveTo(GridPosition p_corner)
    {
        var (old, partner) = (buildingData.GridPosition, Grid.SwapPartner(buildingData, p_corner));
        if (partner is not null)
        {
            GameManager.API.BuildingSwap(buildingData, partner);
        }
        else if (p_corner != old)
        {
            GameManager.API.BuildingMove(buildingData, p_corner);
        }

        // Without a connection nothing was sent, and everything stays where it was.
        if (buildingData.IsBusy)
        {
            buildingData.GridPosition = p_corner;
            partner?.buildingManager.JumpTo(old);
        }
    }

    private bool CanDropAt(GridPosition p_corner) =>
        Grid.CanStand(buildingData, p_corner) || Grid.SwapPartner(buildingData, p_corner) is not null;

    private void PutDown()
    {
        if (IsInTheAir)
        {
            hoverPosition = null;
            TooltipManager.Instance.CloseTooltip();
            body.ShowLifted(false);
            ShowState();
        }
    }

    /// <summary>Stands it where the model says. One that jumps is on its way there.</summary>
    private void ShowPlace()
    {
        if (isJumping)
        {
            return;
        }

        var middle = CityGrid.MiddleOf(buildingData.GridPosition, buildingData.Cells);
        glide?.Stop();
        Position = middle;
        Order = -middle.Y;
        buildingCanvas.IsActive = true;
    }

    private Motion GlideTo(GridPosition p_corner, double p_seconds)
    {
        var middle = CityGrid.MiddleOf(p_corner, buildingData.Cells);
        glide?.Stop();
        return glide = Together(MoveXTo(middle.X, p_seconds), MoveYTo(middle.Y, p_seconds));
    }

    /// <summary>Makes room for the building that takes its place.</summary>
    private void JumpTo(GridPosition p_corner)
    {
        buildingData.GridPosition = p_corner;
        (isJumping, Order) = (true, LIFTED);
        body.Hop(SWAP_SECONDS);
        GlideTo(p_corner, SWAP_SECONDS).Then(() =>
        {
            isJumping = false;
            ShowState();
        });
    }
}
