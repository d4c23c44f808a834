namespace Velmora.Managers;

/// <summary>
/// A bought building that hangs over the city. The player drags it to its place, then confirms it or lets it go. Until then all other
/// touches do no more than move the map, for it lies over everything there.
/// </summary>
public sealed class NewBuildingManager : MovableBuilding
{
    private const double COMING_SECONDS = 0.25;
    private const double BUTTONS_ABOVE = 100;

    private readonly BuildingPlacementCanvasManager buildingPlacementCanvas;
    private readonly Point view;

    private Motion? pan;

    /// <param name="p_building">What was bought.</param>
    /// <param name="p_corner">Over which cells it hangs at first.</param>
    /// <param name="p_view">What comes to the middle of the screen with it.</param>
    public NewBuildingManager(BaseBuilding p_building, GridPosition p_corner, Point p_view)
        : base(p_building)
    {
        view = p_view;
        (HoverPosition, Position, StopsTouches) = (p_corner, CityGrid.MiddleOf(p_corner, p_building.Cells), true);
        Children =
        [
            body,
            buildingPlacementCanvas = new BuildingPlacementCanvasManager(
                () => Confirmed!(HoverPosition.Value), () => Cancelled!()),
        ];
    }

    /// <summary>Is told where it shall stand.</summary>
    public required Action<GridPosition> Confirmed { get; init; }

    public required Action Cancelled { get; init; }

    /// <summary>Back into the sky, and back to whoever sells it.</summary>
    public void Vanish()
    {
        (IsTouchable, buildingPlacementCanvas.IsActive) = (false, false);
        Together(body.MoveYTo(body.Y + 120, COMING_SECONDS, Ease.InQuad), body.FadeTo(0, COMING_SECONDS)).Then(Destroy);
    }

    protected override void OnStarted()
    {
        body.Show(buildingData, p_isWorking: false, p_isIdle: false);
        buildingPlacementCanvas.Y = Height / 2 + body.WallHeight + BUTTONS_ABOVE;
        Lift(HoverPosition!.Value);
        pan = Map.CentreTo(view, COMING_SECONDS, Ease.OutCubic);
        Together(body.MoveYFrom(120, COMING_SECONDS, Ease.OutCubic), body.FadeFrom(0, COMING_SECONDS));
    }

    protected override bool CanDropAt(GridPosition p_corner)
    {
        var canStand = Grid.CanStand(buildingData, p_corner);
        buildingPlacementCanvas.BlockConfirmButton(!canStand);
        return canStand;
    }

    protected override bool Covers(double p_x, double p_y) => true;

    /// <summary>Small things can be held beside them, too.</summary>
    protected override bool OnBeginDrag(Touch p_touch)
    {
        const double Finger = 90;
        var way = Map.FromScreen(p_touch.Start) - Position;
        var isHeld = way.Length * Map.Zoom < Finger || IsOnBuilding(way.X + Width / 2, Height / 2 - way.Y);
        pan?.Stop();
        if (isHeld)
        {
            Grip(p_touch);
        }

        return isHeld;
    }
}
