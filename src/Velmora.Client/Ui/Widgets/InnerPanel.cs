namespace Velmora.Ui;

/// <summary>A part of a panel that belongs together.</summary>
public sealed class InnerPanel : Node
{
    public InnerPanel() => Look = new SkinLook(new Skin.InnerPanel());
}
