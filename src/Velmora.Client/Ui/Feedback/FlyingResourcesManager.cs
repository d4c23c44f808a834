namespace Velmora.Managers;

/// <summary>Icons of one resource that fly to its counter.</summary>
public sealed class FlyingResourcesManager(Look p_icon, string p_collectSound, FlyingTarget p_counter) : FlyingIcons
{
    private const int MAX_ICONS = 5;

    /// <summary>
    /// The counter rolls to the new total when an icon lands, so set that before, without announcing it.
    /// </summary>
    /// <param name="p_quantity">What was gained: as many icons as that, but no more than five.</param>
    /// <param name="p_showPosition">Where it was gained; the middle of the screen if nothing is said.</param>
    public void ShowFlyingResourcesUI(int p_quantity, Node? p_showPosition = null) =>
        Launch(p_icon, Math.Clamp(p_quantity, 1, MAX_ICONS), p_showPosition, p_counter, p_collectSound);
}
