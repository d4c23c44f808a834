using Velmora.Art.Isometric;

namespace Velmora.Managers;

/// <summary>What the player can hold over the map: it follows the finger from cell to cell, and shows where it may stand.</summary>
public abstract class MovableBuilding : Node
{
    protected const double GLIDE_SECONDS = 0.12;

    /// <summary>In front of everything that stands.</summary>
    protected const double LIFTED = 100_000;

    private const double MOVE_SOUND_SECONDS = 0.1;

    public readonly BaseBuilding buildingData;

    protected readonly BuildingBody body;

    protected Motion? glide;

    /// <summary>From the middle of the building to where the finger holds it.</summary>
    private Point grip;

    private double lastMoveSound;

    protected MovableBuilding(BaseBuilding p_building)
    {
        buildingData = p_building;
        body = new BuildingBody(p_building.Cells);
        (Width, Height) = (p_building.Cells * 2 * Spot.HalfCellWidth, p_building.Cells * 2 * Spot.HalfCellHeight);
    }

    /// <summary>The player has lifted it and not put it down yet.</summary>
    public bool IsInTheAir => HoverPosition is not null;

    /// <summary>Where it hovers; nothing while it stands.</summary>
    protected GridPosition? HoverPosition { get; set; }

    protected static GridManager Grid => BuilderSystem.Instance.gridManager;

    protected Map Map => Above<Map>();

    protected abstract bool CanDropAt(GridPosition p_corner);

    /// <summary>Whether a place, from its upper left corner, is on its ground or on what stands there.</summary>
    protected bool IsOnBuilding(double p_x, double p_y) =>
        Math.Abs(p_x / Width - 0.5) + Math.Abs(p_y / Height - 0.5) <= 0.5 || body.IsSolidAt(p_x - Width / 2, p_y);

    protected void Lift(GridPosition p_corner)
    {
        (HoverPosition, Order) = (p_corner, LIFTED);
        body.ShowLifted(true);
        body.ShowPlacement(CanDropAt(p_corner));
    }

    protected void Grip(Touch p_touch) => grip = Map.FromScreen(p_touch.Start) - Position;

    /// <summary>Once it is put down the finger holds nothing any more.</summary>
    protected override void OnDrag(Touch p_touch)
    {
        if (!IsInTheAir)
        {
            return;
        }

        var wanted = CityGrid.CornerAt(Map.FromScreen(p_touch.Place) - grip, buildingData.Cells);
        var corner = GridManager.Clamp(wanted, buildingData.Cells);
        if (corner == HoverPosition)
        {
            return;
        }

        HoverPosition = corner;
        GlideTo(corner, GLIDE_SECONDS);
        body.ShowPlacement(CanDropAt(corner));
        if (Stage.Time - lastMoveSound >= MOVE_SOUND_SECONDS)
        {
            lastMoveSound = Stage.Time;
            AudioManager.PlaySound("GridMove");
        }
    }

    protected Motion GlideTo(GridPosition p_corner, double p_seconds)
    {
        var middle = CityGrid.MiddleOf(p_corner, buildingData.Cells);
        glide?.Stop();
        return glide = Together(MoveXTo(middle.X, p_seconds), MoveYTo(middle.Y, p_seconds));
    }
}
