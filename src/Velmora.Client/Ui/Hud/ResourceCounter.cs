namespace Velmora.Managers;

/// <summary>How much the player has of one resource.</summary>
public sealed class ResourceCounter : Counter
{
    /// <summary>Where what is gained of it flies.</summary>
    public readonly FlyingTarget target;

    private readonly ResourceRollAnimation rollAnim;

    /// <param name="p_resourceType">What it counts.</param>
    /// <param name="p_icon">The name of its picture.</param>
    /// <param name="p_trimType">From where on there is no room for all digits.</param>
    public ResourceCounter(
        E_ResourceType p_resourceType, string p_icon, E_ValueTrimType p_trimType = E_ValueTrimType.None)
        : this(p_icon, new ResourceRollAnimation(p_resourceType, p_trimType)) { }

    private ResourceCounter(string p_icon, ResourceRollAnimation p_rollAnim)
        : base(p_icon, p_rollAnim) => (rollAnim, target) = (p_rollAnim, new FlyingTarget(Icon, p_rollAnim));

    /// <inheritdoc cref="ResourceRollAnimation.IsHeld"/>
    public bool IsHeld
    {
        set => rollAnim.IsHeld = value;
    }

    /// <summary>Where one gets more of it, if there is such a place.</summary>
    public E_ScreenName? Shop { get; init; }

    protected override void OnCreated() => WhileAlive(TutorialManager.OnMainTutorialStepChange, ShowPlus);

    protected override void OnStarted() => ShowPlus();

    /// <summary>Newcomers get all they need on their way.</summary>
    private void ShowPlus()
    {
        if (Shop is { } shop)
        {
            PlusTapped = TutorialManager.isMainTutorialCompleted ? () => HudShortcut.Open(shop) : null;
        }
    }
}
