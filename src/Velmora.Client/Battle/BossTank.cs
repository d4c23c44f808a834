namespace Velmora.Managers;

/// <summary>The tank round a boss. Its cannon looks at one after the other until it fires.</summary>
public sealed class BossTank : Node
{
    private readonly Image body, cannon, muzzle;

    public BossTank(E_AttributeColor p_color)
    {
        (Width, Height, IsTouchable) = (0, 0, false);
        Children =
        [
            body = new Image(Pictures.Part($"boss_tank_{p_color}")),
            cannon = new Image(Pictures.Part($"boss_tank_cannon_{p_color}"))
            {
                Children = [muzzle = new Image(Pictures.Part("muzzle_fire")) { Y = -314, Opacity = 0, Pivot = (0.5, 0.5) }],
            },
        ];
    }

    public void AimToTarget(Node p_target, double p_seconds)
    {
        var way = p_target.ScreenPosition - ScreenPosition;
        cannon.TurnTo(Math.Atan2(-way.X, -way.Y) * 180 / Math.PI, p_seconds, Ease.InOutQuad);
    }

    /// <summary>It has nobody to shoot at yet.</summary>
    public void LookAround(double p_degrees, double p_seconds) => InOrder(
        cannon.TurnTo(p_degrees, p_seconds, Ease.InOutSine),
        Rest(p_seconds / 2),
        cannon.TurnTo(-p_degrees, 2 * p_seconds, Ease.InOutSine),
        Rest(p_seconds / 2),
        cannon.TurnTo(0, p_seconds, Ease.InOutSine)).Repeated();

    public void Shot()
    {
        muzzle.Opacity = 1;
        InOrder(muzzle.ScaleFrom(0.3, 0.1, Ease.OutBack), Rest(0.1), muzzle.FadeTo(0, 0.2));
        body.Shake((0, 10), 0.5);
        cannon.Punch(-0.08, 0.4, swings: 2);
    }
}
