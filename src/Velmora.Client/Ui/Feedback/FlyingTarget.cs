namespace Velmora.Managers;

/// <summary>Where flying icons arrive: the place jumps and, if it has a number, that rolls.</summary>
public sealed class FlyingTarget
{
    private readonly Node place;
    private readonly JumpingIconAnimation jump;
    private readonly ResourceRollAnimation? rollAnim;

    public FlyingTarget(Node p_place, ResourceRollAnimation? p_rollAnim = null)
    {
        (place, rollAnim) = (p_place, p_rollAnim);
        jump = p_place.Add(new JumpingIconAnimation());
    }

    public Point ScreenPosition => place.ScreenPosition;

    public void Land()
    {
        jump.JumpAnimation();
        rollAnim?.ModifyValue();
    }
}
