namespace Velmora.Managers;

/// <summary>How much the player has of one resource.</summary>
public sealed class ResourceCounter : Node
{
    public readonly ResourceRollAnimation rollAnim;
    public readonly JumpingIconAnimation iconAnimation;
    public readonly Node target;

    public ResourceCounter(E_ResourceType p_resourceType, string p_icon)
    {
        Height = 58;
        Look = new SkinLook(new Skin.Counter(Velmora.Art.Catalogue.Find(p_icon), ""));
        Children =
        [
            target = new Node { Left = 0, Width = 58 },
            rollAnim = new ResourceRollAnimation(p_resourceType) { Left = 60, Right = 20 },
            iconAnimation = new JumpingIconAnimation(),
        ];
    }
}
