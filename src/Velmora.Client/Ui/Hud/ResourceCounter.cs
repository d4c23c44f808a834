namespace Velmora.Managers;

/// <summary>How much the player has of one resource.</summary>
public sealed class ResourceCounter : Counter
{
    /// <summary>Where what is gained of it flies.</summary>
    public readonly FlyingTarget target;

    /// <param name="p_resourceType">What it counts.</param>
    /// <param name="p_icon">The name of its picture.</param>
    /// <param name="p_trimType">From where on there is no room for all digits.</param>
    public ResourceCounter(
        E_ResourceType p_resourceType, string p_icon, E_ValueTrimType p_trimType = E_ValueTrimType.None)
        : this(p_icon, new ResourceRollAnimation(p_resourceType, p_trimType)) { }

    private ResourceCounter(string p_icon, ResourceRollAnimation p_rollAnim)
        : base(p_icon, p_rollAnim) => target = new FlyingTarget(Icon, p_rollAnim);

    /// <summary>Where one gets more of it. The plus that leads there comes with that screen.</summary>
    public E_ScreenName Shop { get; init; }

    protected override void OnStarted()
    {
        if (ScreensManager.Instance.HasScreen(Shop))
        {
            PlusTapped = () => HudShortcut.Open(Shop, this, "main_menu_shop");
        }
    }
}
