namespace Velmora.Managers;

/// <summary>
/// Something round that stops where the server says. Set going, it turns on until somebody knows; then it slows down without a
/// jerk and ends exactly there, always after the same time. If nobody looks any more, it stands there at once.
/// </summary>
public abstract class Spinner : Node
{
    public const double WIND_UP_SECONDS = 0.5;

    private bool isFree;

    /// <summary>In degrees a second.</summary>
    public required double TopSpeed { get; init; }

    /// <summary>So many degrees lie between two notches.</summary>
    public double NotchDistance { get; init; } = 360;

    /// <summary>When a notch goes by, but only once in a frame.</summary>
    public Action? NotchPassed { get; set; }

    public double Speed { get; private set; }

    /// <summary>How far it has turned, in degrees.</summary>
    public double Angle
    {
        get;
        set
        {
            field = value;
            ShowAngle();
        }
    }

    public void Spin() => isFree = true;

    /// <param name="p_angle">Where it ends, after as many whole turns as it takes.</param>
    /// <param name="p_seconds">How long it still turns.</param>
    /// <param name="p_softness">At 1 it keeps its speed to the end and stops dead; at 3 it creeps up to its place.</param>
    public async Routine C_StopOn(double p_angle, double p_seconds, double p_softness)
    {
        isFree = false;
        var start = Angle;
        var shortest = TopSpeed * p_seconds / p_softness;
        var way = shortest + Within(p_angle - start - shortest);

        // It never goes faster to get there in time.
        way -= way > Math.Max(360, TopSpeed * p_seconds) ? 360 : 0;
        var softness = TopSpeed * p_seconds / way;
        for (var time = 0.0; time < p_seconds && IsEnabled; time += Delta)
        {
            var left = 1 - time / p_seconds;
            Speed = TopSpeed * Math.Pow(left, softness - 1);
            TurnTo(start + way * (1 - Math.Pow(left, softness)));
            await Wait.Frame;
        }

        (Speed, Angle) = (0, Within(p_angle));
    }

    protected abstract void ShowAngle();

    protected override void OnFrame()
    {
        if (isFree)
        {
            Speed = Math.Min(TopSpeed, Speed + TopSpeed * Delta / WIND_UP_SECONDS);
            TurnTo(Angle + Speed * Delta);
        }
    }

    private static double Within(double p_angle) => (p_angle % 360 + 360) % 360;

    private void TurnTo(double p_angle)
    {
        var hasPassed = Math.Floor(p_angle / NotchDistance) > Math.Floor(Angle / NotchDistance);
        Angle = p_angle;
        if (hasPassed)
        {
            NotchPassed?.Invoke();
        }
    }
}
