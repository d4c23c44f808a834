namespace Velmora.Managers;

/// <summary>An icon that jumps out of what was gained and flies in a curve to where it belongs.</summary>
public sealed class FlyingResourceItem : Image
{
    private const double JUMP_DURATION = 0.35;
    private const double FLIGHT_DURATION = 0.75;
    private const double JUMP_WIDTH = 130;
    private const double CURVE = 0.25;

    public FlyingResourceItem(Look p_icon)
        : base(p_icon) => (Width, IsTouchable) = (84, false);

    /// <summary>Goes when it has arrived.</summary>
    public void Fly(Point p_start, FlyingTarget p_target) => Run(C_Fly(p_start, p_target));

    private async Routine C_Fly(Point p_start, FlyingTarget p_target)
    {
        var chance = Stage.Device.Chance;
        Point jump = ((chance.NextDouble() - 0.5) * 2 * JUMP_WIDTH, (chance.NextDouble() - 0.2) * JUMP_WIDTH);
        var top = p_start + jump;
        ScaleFrom(0.3, JUMP_DURATION, Ease.OutBack);
        await C_Move(JUMP_DURATION, Ease.OutCubic, share => Point.Between(p_start, top, share));
        await C_Move(FLIGHT_DURATION, Ease.InOutCubic, share => OnCurve(top, InSight(p_target.ScreenPosition), share));
        p_target.Land();
        Destroy();
    }

    /// <summary>What has made room at the side is reached at the screen's edge.</summary>
    private Point InSight(Point p_place) => (Math.Clamp(p_place.X, -Stage.Margin.X, Stage.Width + Stage.Margin.X), p_place.Y);

    private async Routine C_Move(double p_duration, Ease p_ease, Func<double, Point> p_way)
    {
        for (var journey = 0.0; journey < p_duration; journey += Delta)
        {
            ScreenPosition = p_way(p_ease.At(journey / p_duration));
            await Wait.Frame;
        }
    }

    private static Point OnCurve(Point p_start, Point p_end, double p_share)
    {
        var way = p_end - p_start;
        var middle = p_start + way * 0.5 + new Point(way.Y, -way.X) * CURVE;
        return Point.Between(Point.Between(p_start, middle, p_share), Point.Between(middle, p_end, p_share), p_share);
    }
}
