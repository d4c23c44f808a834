namespace Utility.GraphicalUtilities;

/// <summary>Fades several things on the map as one.</summary>
public sealed class SpritesRendererFader : Node
{
    private readonly List<Node> sprites = [];

    private Motion? fade;

    public void AddSprite(Node p_sprite) => sprites.Add(p_sprite);

    /// <summary>Inactive ones stay as they are. What still fades the other way turns round, and its last action is forgotten.</summary>
    public Motion Fade(bool p_in, double p_duration, Action? p_afterFadeOutAction = null)
    {
        fade?.Stop();
        fade = Together([.. sprites.Where(sprite => sprite.IsActive).Select(sprite => sprite.FadeTo(p_in ? 1 : 0, p_duration))]);
        return p_in || p_afterFadeOutAction is null ? fade : fade.Then(p_afterFadeOutAction);
    }

    /// <summary>All are transparent at once, also inactive ones.</summary>
    public void Clear() => sprites.ForEach(sprite => sprite.Opacity = 0);
}
