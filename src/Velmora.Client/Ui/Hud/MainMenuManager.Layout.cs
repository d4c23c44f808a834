namespace Velmora.Managers;

public sealed partial class MainMenuManager
{
    private const double BUTTON_WIDTH = FullScreen.Width / 5;

    public MainMenuManager()
    {
        (Bottom, Height, StopsTouches) = (0, 178, true);
        buttons =
        [
            Map(E_MainMenuButtonType.campaign, E_GameScenes.CampaignMap, OnCampaignSelected),
            Map(E_MainMenuButtonType.crimes, E_GameScenes.CrimesMap, OnCrimesSelected),
            Map(E_MainMenuButtonType.empire, E_GameScenes.EmpireMap, OnEmpireSelected),
            Screen(E_MainMenuButtonType.shop, E_ScreenName.ShopBuildingTab, OnShopSelected),
            Screen(E_MainMenuButtonType.clans, E_ScreenName.ClansJoin, OnClansSelected),
        ];
        Children =
        [
            new Node { Look = new SkinLook(new Skin.MenuBar(buttons.Length)) },
            activeButtonObject = new Node { Width = BUTTON_WIDTH, Look = new SkinLook(new Skin.MenuTab()) },
            new Row { Left = 0, Right = 0, Children = buttons },
        ];
    }

    private static double SelectorPosition(int p_place) => (p_place - 2) * BUTTON_WIDTH;

    private static MainMenuButton Map(E_MainMenuButtonType p_type, E_GameScenes p_scene, Action p_select) =>
        Entry(p_type, () => GameSceneManager.scenes.ContainsKey(p_scene), p_select);

    private static MainMenuButton Screen(E_MainMenuButtonType p_type, E_ScreenName p_screen, Action p_select) =>
        Entry(p_type, () => ScreensManager.Instance.HasScreen(p_screen), p_select);

    private static MainMenuButton Entry(E_MainMenuButtonType p_type, Func<bool> p_isOpen, Action p_select)
    {
        var button = new MainMenuButton(p_type, p_isOpen);
        button.Tapped = () => Select(button, p_select);
        return button;
    }
}
