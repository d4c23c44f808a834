namespace Velmora.Managers;

/// <summary>The player chooses a face and what is behind it. Nothing changes before it is saved.</summary>
public sealed partial class ChangeAvatarScreenManager : BaseScreenManager
{
    private readonly RequestLoader loader;
    private readonly ProfileUIFrameViewManager previewAvatarManager;
    private readonly TabBar tabs;
    private readonly PortraitsScroller avatarsScroller, backgroundsScroller;
    private readonly Button buyMoreButton;

    private static SO_PlayerData Players => SharedData.playerData;

    public override void Confirm() => SaveAvatarChangeButton();

    protected override void OnCreated() => WhileAlive(GameAPI.OnAvatarListReceived, () => ChangeTabScreen(tabs.Chosen));

    protected override void OnShown()
    {
        var own = Players.selfPlayerData;
        (Players.tmpCachedAvatar, Players.tmpCachedBackground) = (own.avatar, own.background);
        (tabs.Chosen, avatarsScroller.IsActive, backgroundsScroller.IsActive) = (0, false, false);
        avatarsScroller.Offset = backgroundsScroller.Offset = 0;
        UpdateAvatarPreview();
        loader.Start();
    }

    protected override void OnCovered() { }

    protected override void OnReturned() { }

    /// <summary>Portraits show on the background that is chosen.</summary>
    private void ChangeTabScreen(int p_tabIndex)
    {
        (avatarsScroller.IsActive, backgroundsScroller.IsActive) = (p_tabIndex == 0, p_tabIndex == 1);
        buyMoreButton.IsActive = Players.avatarListResponse.IsAnyForSale;
        avatarsScroller.Refresh();
        backgroundsScroller.Refresh();
    }

    private void ChooseAvatar(int p_avatar)
    {
        Players.tmpCachedAvatar = p_avatar;
        UpdateAvatarPreview();
    }

    private void ChooseBackground(int p_background)
    {
        Players.tmpCachedBackground = p_background;
        UpdateAvatarPreview();
    }

    private void UpdateAvatarPreview()
    {
        var isGolden = SharedData.privacySettingsData.showVipInfo && ProfileUIFrameViewManager.HasGoldenFrame(Players.selfPlayerData.vip);
        previewAvatarManager.SetData(Players.tmpCachedAvatar, Players.tmpCachedBackground, isGolden);
        avatarsScroller.Refresh();
        backgroundsScroller.Refresh();
    }

    private void SaveAvatarChangeButton()
    {
        GameManager.API.PlayerProfileAvatarUpdate(Players.tmpCachedAvatar, Players.tmpCachedBackground);
        ScreensManager.Instance.CloseCurrentScreen();
    }

    private static void BuyMoreButton()
    {
        ScreensManager.Instance.CloseAllScreens();
        ScreensManager.Instance.ShowScreen(E_ScreenName.ShopSpotlightTabEnd);
    }
}
