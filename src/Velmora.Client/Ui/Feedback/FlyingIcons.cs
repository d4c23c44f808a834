namespace Velmora.Managers;

/// <summary>The air above the canvas, in which icons fly.</summary>
public abstract class FlyingIcons : Node
{
    private const double SPAWN_TIME = 0.1;

    /// <summary>Sends icons off one after the other, from a node or from the middle of the screen.</summary>
    protected void Launch(Look p_icon, int p_quantity, Node? p_showPosition, FlyingTarget p_target, string p_sound)
    {
        AudioManager.PlaySound(p_sound);
        Run(C_SpawnIcons(p_icon, p_quantity, (p_showPosition ?? Parent!).ScreenPosition, p_target));
    }

    private async Routine C_SpawnIcons(Look p_icon, int p_quantity, Point p_start, FlyingTarget p_target)
    {
        for (var i = 0; i < p_quantity; i++)
        {
            Add(new FlyingResourceItem(p_icon)).Fly(p_start, p_target);
            await Wait.Seconds(SPAWN_TIME);
        }
    }
}
