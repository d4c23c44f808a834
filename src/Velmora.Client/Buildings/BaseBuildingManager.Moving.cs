namespace Velmora.Managers;

/// <summary>A selected building can be dragged over the map: to free land, or onto another one of its size.</summary>
public partial class BaseBuildingManager
{
    private const double SWAP_SECONDS = 0.4;

    private bool isJumping;

    protected override bool Covers(double p_x, double p_y) => IsOnBuilding(p_x, p_y);

    protected override bool OnBeginDrag(Touch p_touch)
    {
        if (!IsSelected || !buildingData.CanBeMoved || buildingData.IsBusy || isJumping)
        {
            return false;
        }

        Grip(p_touch);
        Lift(HoverPosition ?? buildingData.GridPosition);
        buildingCanvas.IsActive = false;
        BuilderSystem.OnSelectedBuildingChanged.Raise();
        return true;
    }

    /// <summary>Dropped where it can't stand it stays in the air, until it is moved on or deselected.</summary>
    protected override void OnEndDrag(Touch p_touch)
    {
        if (HoverPosition is not { } corner)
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
        var request = partner is not null ? GameManager.API.BuildingSwap(buildingData, partner)
            : p_corner != old ? GameManager.API.BuildingMove(buildingData, p_corner)
            : null;

        // Without a connection nothing was sent, and everything stays where it was.
        if (request is { IsOver: false })
        {
            (buildingData.GridPosition, buildingData.Move) = (p_corner, request);
            partner?.Move = request;
            partner?.buildingManager.JumpTo(old);
        }
    }

    protected override bool CanDropAt(GridPosition p_corner) =>
        Grid.CanStand(buildingData, p_corner) || Grid.SwapPartner(buildingData, p_corner) is not null;

    private void PutDown()
    {
        if (IsInTheAir)
        {
            HoverPosition = null;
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
