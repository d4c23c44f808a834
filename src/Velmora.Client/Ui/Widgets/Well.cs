namespace Velmora.Ui;

/// <summary>A sunken field for an icon, a list or a text.</summary>
public sealed class Well : Node
{
    public Well() => Look = new SkinLook(new Skin.Well());
}
