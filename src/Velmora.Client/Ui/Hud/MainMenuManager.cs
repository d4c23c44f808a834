namespace Velmora.Managers;

/// <summary>The menu at the bottom. Here it only shows.</summary>
public sealed class MainMenuManager : Node
{
    public MainMenuManager()
    {
        (Bottom, Height, Look, StopsTouches) = (0, 178, new Fill(Palette.Ground), true);
        Children =
        [
            new Row
            {
                Left = 0,
                Right = 0,
                Children = [Entry("campaign"), Entry("crimes"), Entry("empire"), Entry("shop"), Entry("clans")],
            },
        ];
    }

    private static Node Entry(string p_name)
    {
        var isOpen = p_name == "empire";
        var button = new Skin.MenuButton(Velmora.Art.Catalogue.Find(p_name), p_name.ToUpperInvariant(), isOpen);
        return new Node { Grow = 1, Order = isOpen ? 1 : 0, Look = new SkinLook(button) };
    }
}
