namespace Velmora.Ui;

/// <summary>A gold line between two parts.</summary>
public sealed class Divider : Node
{
    public Divider() => (Height, Look) = (24, new SkinLook(new Skin.Divider()));
}
