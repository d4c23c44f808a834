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
        return new Node
        {
            Grow = 1,
            Order = isOpen ? 1 : 0,
            Look = isOpen ? new SkinLook(new Skin.MenuTab()) : null,
            Children =
            [
                new Image(Pictures.Icon(p_name)) { Width = isOpen ? 152 : 104, Top = isOpen ? -62 : 16 },
                new Label(p_name, isOpen ? Letters.Name : Letters.SmallName) { Bottom = 10 },
            ],
        };
    }
}
