namespace Velmora.Managers.Crimes;

/// <summary>
/// The player on the crimes map. Where he is follows from the time that the server has left him, also while nobody looks. What
/// one sees follows that place as something heavy does: it rises, leans into the flight, swings out and sinks.
/// </summary>
public sealed partial class HelicopterManager : Node
{
    /// <summary>The way lies just below.</summary>
    public const double ABOVE_BUILDINGS = 1e6;

    private const double INSTANT_SECONDS = 2;
    private const double CLIMB_SECONDS = 0.5;

    private static readonly Point onBoard = (0, 225);
    private static readonly Point under = (0, -190);

    private readonly Node shadowBody, body, hull, rotor, rope, playerAvatar;
    private readonly RoutineHandle moveToPositionHandle = new();

    private GridPosition fromCell, toCell;
    private Point initialPosition, targetPosition;
    private double travelTime, travelTimeLeft;

    private Motion? climb;

    /// <summary>Where it hovers over a cell.</summary>
    public required Func<GridPosition, Point> HoverPoint { get; init; }

    public required HelicopterPath Path { get; init; }

    public bool helicopterDataLoaded { get; private set; }

    public bool IsFlying => travelTimeLeft > 0;

    /// <summary>What the player can make shorter: nothing once he has.</summary>
    public int TravelTimeLeft => travelTime > INSTANT_SECONDS ? (int)Math.Ceiling(travelTimeLeft) : 0;

    /// <summary>The share of the way that lies behind.</summary>
    public double TravelPercent => IsFlying ? 1 - Math.Min(travelTimeLeft / travelTime, 1) : 1;

    /// <summary>What the server is told when the player turns back.</summary>
    public GridPosition CurrentCell => new(Between(fromCell.xPos, toCell.xPos), Between(fromCell.yPos, toCell.yPos));

    private Point Place => PlaceIn(0);

    /// <summary>Whether it waits there. It doesn't where the player has turned back.</summary>
    public bool IsAt(GridPosition p_cell) => !IsFlying && toCell == p_cell;

    public Point PlaceIn(double p_seconds) => Point.Between(
        initialPosition, targetPosition, IsFlying ? Math.Min(1, TravelPercent + p_seconds / travelTime) : 1);

    /// <param name="p_data">The player stands somewhere, or is on the way.</param>
    public void SetHelicopterData(JSONNode p_data)
    {
        var isStanding = p_data["position"].Exists;
        (fromCell, toCell) = (Cell(p_data[isStanding ? "position" : "travel_from"]), Cell(p_data[isStanding ? "position" : "travel_to"]));
        (initialPosition, targetPosition) = (HoverPoint(fromCell), HoverPoint(toCell));
        travelTimeLeft = p_data["travel_time_left"];
        travelTime = Math.Max(travelTimeLeft, p_data["travel_time"]);
        moveToPositionHandle.Stop();
        Path.Clear();
        if (IsFlying)
        {
            Run(C_MoveToPosition(), moveToPositionHandle, IfRunning.Replace);
        }

        if (!helicopterDataLoaded)
        {
            helicopterDataLoaded = true;
            SkipToPlace();
        }

        ShowHelicopter(!p_data["jail_time"].Exists);

        // On the first visit the map is there before anybody knows where the helicopter is.
        PlayPropeller();
    }

    /// <summary>It goes on from where it is, so fast that the whole way would take two seconds.</summary>
    public void InstantTravel() => (travelTime, travelTimeLeft) = (INSTANT_SECONDS, (1 - TravelPercent) * INSTANT_SECONDS);

    /// <summary>It stays where it is until the next trip.</summary>
    public void StopTravel()
    {
        var place = Place;
        moveToPositionHandle.Stop();
        (fromCell, toCell) = (CurrentCell, CurrentCell);
        (initialPosition, targetPosition, travelTimeLeft) = (place, place, 0);
        Path.Clear();
    }

    /// <summary>In jail there is none.</summary>
    public void ShowHelicopter(bool p_state)
    {
        if (IsVisible == p_state)
        {
            return;
        }

        IsVisible = p_state;
        SkipToPlace();
        if (p_state)
        {
            ShowDoCrimeAnimation(p_isClimbingDown: false);
        }
        else
        {
            // From there he comes back once he is free.
            climb?.Stop();
            PlaceAvatar(under);
        }

        PlayPropeller();
    }

    /// <summary>The player leaves on a rope, and comes back on it.</summary>
    public void ShowDoCrimeAnimation(bool p_isClimbingDown)
    {
        climb?.Stop();
        var (start, end) = (playerAvatar.Position, p_isClimbingDown ? under : onBoard);
        climb = Animate(0, 1, CLIMB_SECONDS, share => PlaceAvatar(Point.Between(start, end, share)), Ease.InOutSine)
            .Delayed(p_isClimbingDown ? 0 : 0.3);
        if (p_isClimbingDown)
        {
            climb.Then(ShowDustVFXAtTarget);
        }
    }

    protected override void OnEnabled()
    {
        SkipToPlace();
        PlayPropeller();
    }

    protected override void OnDisabled() => AudioManager.StopSound("HelicopterPropeller");

    private void PlaceAvatar(Point p_place)
    {
        playerAvatar.Position = p_place;
        playerAvatar.Opacity = Math.Clamp((p_place.Y - under.Y) / 60, 0, 1);
        rope.Height = Math.Max(0, -p_place.Y);
    }

    private static GridPosition Cell(JSONNode p_node) => new(p_node[0], p_node[1]);

    private int Between(int p_from, int p_to) => (int)Math.Round(p_from + (p_to - p_from) * TravelPercent);

    private async Routine C_MoveToPosition()
    {
        AudioManager.SetSoundVolume("HelicopterPropeller", 0.4);
        wantedHeading = HeadingOf(targetPosition - initialPosition);
        Path.Lay(initialPosition, targetPosition);
        while (IsFlying)
        {
            Path.ShowRest((targetPosition - Place).Length);
            await Wait.Frame;
            travelTimeLeft -= Delta;
        }

        Path.Clear();
        AudioManager.SetSoundVolume("HelicopterPropeller", 0.2);
        CrimesManager.OnStateChanged.Raise();
    }

    private void PlayPropeller()
    {
        if (IsVisible && IsEnabled && helicopterDataLoaded)
        {
            AudioManager.PlaySound("HelicopterPropeller", p_stopWhilePlaying: true, p_newVolume: IsFlying ? 0.4 : 0.2);
        }
        else
        {
            AudioManager.StopSound("HelicopterPropeller");
        }
    }

    private static void ShowDustVFXAtTarget()
    {
        AudioManager.PlaySound("UpgradeComplete");
        CrimesManager.Instance?.currentCrimeTargetBuilding?.ShowCrimeDust();
    }
}
