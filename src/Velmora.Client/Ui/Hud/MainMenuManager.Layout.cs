namespace Velmora.Managers;

public sealed partial class MainMenuManager
{
    private const double BUTTON_WIDTH = FullScreen.Width / 5;

    public MainMenuManager()
    {
        (Bottom, Height, StopsTouches) = (0, 178, true);
        buttons =
        [
            new MainMenuButton(E_MainMenuButtonType.campaign) { Tapped = OnCampaignSelected },
            new MainMenuButton(E_MainMenuButtonType.crimes) { Tapped = OnCrimesSelected },
            new MainMenuButton(E_MainMenuButtonType.empire) { Tapped = OnEmpireSelected },
            new MainMenuButton(E_MainMenuButtonType.shop) { Tapped = OnShopSelected },
            new MainMenuButton(E_MainMenuButtonType.clans) { Tapped = OnClansSelected },
        ];
        Children =
        [
            new Node { Look = new SkinLook(new Skin.MenuBar(buttons.Length)) },
            activeButtonObject = new Node { Width = BUTTON_WIDTH, Look = new SkinLook(new Skin.MenuTab()) },
            new Row { Left = 0, Right = 0, Children = buttons },
        ];
    }

    private static double SelectorPosition(int p_place) => (p_place - 2) * BUTTON_WIDTH;
}
