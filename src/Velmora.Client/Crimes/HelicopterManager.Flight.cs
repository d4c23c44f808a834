using Velmora.Art.Vehicles;

namespace Velmora.Managers.Crimes;

/// <summary>What one sees of it: how it rises, turns and leans.</summary>
public sealed partial class HelicopterManager
{
    private const double LANDING_SECONDS = 0.8;

    /// <summary>How high over its shadow it waits, and how much higher it flies.</summary>
    private const double HOVER_HEIGHT = 100;
    private const double FLIGHT_HEIGHT = 130;

    private const double TURN_SPEED = 260;
    private const double ROTOR_SPEED = 900;

    /// <summary>While it only hovers, it needn't move in every frame.</summary>
    private const double HOVER_STEP = BuildingParticles.SLOW / 2;

    private Point speed;
    private double lift, lean, heading, wantedHeading;

    protected override void OnFrame()
    {
        var isMoving = IsFlying || lift > 0.01 || (Place - Position).Length > 1 || heading != wantedHeading;
        if (isMoving)
        {
            Fly(Delta);
        }
        else if (lean != 0)
        {
            SkipToPlace();
        }
        else if (!Stage.IsTimeFor(HOVER_STEP))
        {
            return;
        }

        rotor.Turn = (rotor.Turn + ROTOR_SPEED * (isMoving ? Delta : HOVER_STEP)) % 360;
        body.Y = lift * FLIGHT_HEIGHT + 5 * Math.Sin(Stage.Time * 2.4);
    }

    /// <summary>Comes nearer to what is wanted, the more the further it is away.</summary>
    private static double Follow(double p_value, double p_wanted, double p_haste, double p_seconds) =>
        p_wanted + (p_value - p_wanted) * Math.Exp(-p_haste * p_seconds);

    /// <summary>From -1 to 1, half of it at the given strength.</summary>
    private static double Soft(double p_value, double p_half) => p_value / (Math.Abs(p_value) + p_half);

    /// <summary>Straight along the screen or up and down if it is nearly so, else from one of the four sides between.</summary>
    private static double HeadingOf(Point p_way)
    {
        var angle = (Math.Atan2(p_way.Y, p_way.X) * 180 / Math.PI + 360) % 360;
        var quarter = Math.Round(angle / 90) * 90;
        return (angle - quarter is > -7.5 and <= 7.5 ? quarter : Math.Floor(angle / 90) * 90 + 45) % 360;
    }

    private void Fly(double p_seconds)
    {
        lift = Follow(lift, travelTimeLeft > LANDING_SECONDS ? 1 : 0, 2.4, p_seconds);
        var before = Position;
        var haste = IsFlying ? 0.5 + 5 * lift : 5;
        Position = (Follow(X, Place.X, haste, p_seconds), Follow(Y, Place.Y, haste, p_seconds));
        speed = p_seconds > 0 ? (Position - before) * (1 / p_seconds) : speed;

        // It leans forwards to gain speed and backwards to lose it.
        var wantedSpeed = IsFlying ? (targetPosition.X - initialPosition.X) / travelTime : 0;
        lean = Follow(lean, 8 * Soft(speed.X, 60) + 14 * Soft(wantedSpeed - speed.X, 150), 6, p_seconds);
        TurnAround(p_seconds);
        ShowFlight();
    }

    private void TurnAround(double p_seconds)
    {
        var rest = (wantedHeading - heading + 540) % 360 - 180;
        heading = Math.Abs(rest) <= TURN_SPEED * p_seconds
            ? wantedHeading
            : (heading + Math.Sign(rest) * TURN_SPEED * p_seconds + 360) % 360;
    }

    private void ShowFlight()
    {
        var view = (int)Math.Round(heading * Flight.Views / 360) % Flight.Views;
        (hull.Look, shadowBody.Look) = (Drawn(Flight.Hulls[view]), Drawn(Flight.Shadows[view]));
        (body.Turn, playerAvatar.Turn) = (lean, -lean);
        shadowBody.Position = (20 + 40 * lift, -HOVER_HEIGHT - 110 * lift);
        shadowBody.Opacity = 1 - 0.3 * lift;
    }

    /// <summary>Without the way there: nobody has seen it, or nothing is left of it.</summary>
    private void SkipToPlace()
    {
        (Position, lift, lean, heading) = (Place, travelTimeLeft > LANDING_SECONDS ? 1 : 0, 0, wantedHeading);
        ShowFlight();
    }
}
