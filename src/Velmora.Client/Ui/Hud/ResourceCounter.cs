namespace Velmora.Managers;

/// <summary>How much the player has of one resource.</summary>
public sealed class ResourceCounter : Counter
{
    public readonly ResourceRollAnimation rollAnim;
    public readonly JumpingIconAnimation iconAnimation;

    public ResourceCounter(E_ResourceType p_resourceType, string p_icon)
        : this(p_icon, new ResourceRollAnimation(p_resourceType)) { }

    private ResourceCounter(string p_icon, ResourceRollAnimation p_rollAnim)
        : base(p_icon, p_rollAnim)
    {
        rollAnim = p_rollAnim;
        iconAnimation = Icon.Add(new JumpingIconAnimation());
    }

    public Node target => Icon;
}
