namespace Velmora.Managers;

public sealed partial class ChangeAvatarScreenManager
{
    public ChangeAvatarScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = 1160,
            Height = 1660,
            Children =
            [
                new TitleRibbon("change_avatar_title"),
                new CloseButton(),
                previewAvatarManager = new ProfileUIFrameViewManager(p_width: 280) { Top = 100, IsTouchable = false },
                tabs = new TabBar("avatars_tab", "backgrounds_tab") { Left = 40, Right = 40, Top = 410, Changed = ChangeTabScreen },
                avatarsScroller = new PortraitsScroller(
                    () => Players.avatarListResponse.avatar,
                    avatar => (avatar, Players.tmpCachedBackground),
                    () => Players.tmpCachedAvatar)
                {
                    Columns = 5, Left = 40, Right = 40, Top = 506, Bottom = 190, Chosen = ChooseAvatar,
                },
                backgroundsScroller = new PortraitsScroller(
                    () => Players.avatarListResponse.background,
                    background => (null, background),
                    () => Players.tmpCachedBackground)
                {
                    Columns = 5, Left = 40, Right = 40, Top = 506, Bottom = 190, Chosen = ChooseBackground,
                },
                loader = new RequestLoader
                {
                    Ask = () => GameManager.API.PlayerProfileAvatarList(),
                    IsKnown = () => Players.avatarListResponse.avatar.Count > 0,
                },
                new Row
                {
                    Left = 40,
                    Right = 40,
                    Bottom = 50,
                    Gap = 30,
                    Children =
                    [
                        buyMoreButton = new Button("buy_more", Tone.Gold) { Grow = 1, Tapped = BuyMoreButton },
                        new Button("save_upper") { Grow = 1, Tapped = SaveAvatarChangeButton },
                    ],
                },
            ],
        };
    }
}
