namespace Utility.GraphicalUtilities;

/// <summary>Fades several things on the map as one.</summary>
public sealed class SpritesRendererFader : Node
{
    private readonly List<Node> sprites = [];

    public void AddSprite(Node p_sprite) => sprites.Add(p_sprite);

    /// <summary>Inactive ones stay as they are.</summary>
    public void Fade(
        bool p_in,
        double p_duration,
        Action? p_beforeFadeInAction = null,
        Action? p_afterFadeInAction = null,
        Action? p_beforeFadeOutAction = null,
        Action? p_afterFadeOutAction = null)
    {
        (p_in ? p_beforeFadeInAction : p_beforeFadeOutAction)?.Invoke();
        foreach (var sprite in sprites.Where(sprite => sprite.IsEnabled))
        {
            sprite.FadeTo(p_in ? 1 : 0, p_duration);
        }

        if ((p_in ? p_afterFadeInAction : p_afterFadeOutAction) is { } after)
        {
            After(p_duration, after);
        }
    }

    public void Clear() => sprites.ForEach(sprite => sprite.Opacity = 0);

    public void FullColor() => sprites.ForEach(sprite => sprite.Opacity = 1);
}
