namespace Velmora.Managers;

/// <summary>Where flying icons arrive: the place jumps and sparkles and, if it has a number, that rolls.</summary>
public sealed class FlyingTarget
{
    private static readonly ParticleBurst sparks = new(Pictures.Icon("xp"))
    {
        Count = 7,
        Life = (0.25, 0.5),
        Speed = (120, 320),
        Size = (12, 26),
        EndSize = 0,
        Weight = 400,
    };

    private readonly Node place;
    private readonly Particles particles;
    private readonly JumpingIconAnimation jump;
    private readonly ResourceRollAnimation? rollAnim;

    public FlyingTarget(Node p_place, ResourceRollAnimation? p_rollAnim = null)
    {
        (place, rollAnim) = (p_place, p_rollAnim);
        particles = p_place.Add(new Particles());
        jump = p_place.Add(new JumpingIconAnimation());
    }

    /// <summary>Where things go as long as this place doesn't show.</summary>
    public FlyingTarget? Substitute { get; set; }

    public Point ScreenPosition => Shown.place.ScreenPosition;

    private FlyingTarget Shown => place.IsEnabled ? this : Substitute ?? this;

    public void Land()
    {
        Shown.jump.JumpAnimation();
        Shown.particles.Emit(sparks);
        rollAnim?.TellAll();
    }
}
