namespace Velmora.Utility.UI;

/// <summary>
/// A player's picture in its frame, which is golden for high VIP levels, with the level below. It shows whom it is told
/// to or, as the player's own, keeps up with what the player changes. It fits on a map as well.
/// </summary>
public sealed class ProfileUIFrameViewManager : TweenButton
{
    private readonly bool isSelfPlayersFrame;
    private readonly Image avatarIconImage, avatarBackgroundImage;
    private readonly Node frameImage;
    private readonly Tag level;

    public ProfileUIFrameViewManager(bool p_isSelfPlayersFrame = false, double p_width = 154)
    {
        isSelfPlayersFrame = p_isSelfPlayersFrame;
        (Width, Height) = (p_width, p_width);
        Children =
        [
            new Node
            {
                Mask = Mask.Of((path, area) =>
                    path.AddPath(Velmora.Art.Drawing.Shape.CutCorners(area, Skin.AvatarFrame.Cut(area)))),
                Children =
                [
                    avatarBackgroundImage = new Image { Left = 0, Right = 0 },
                    avatarIconImage = new Image { Left = 0, Right = 0 },
                ],
            },
            frameImage = new Node(),
            level = new Tag { Anchor = (0.5, 0), Y = 2, Tone = Tone.Violet, Scale = p_width / 190 },
        ];
        SetData(p_avatar: 0, p_background: 0, p_useGoldenFrame: false);
    }

    public string Level
    {
        set => level.Text = value;
    }

    public static bool HasGoldenFrame(int p_vip) => E_BenefitType.golden_vip_frame.IsFor(p_vip);

    public void SetData(int p_avatar, int p_background, bool p_useGoldenFrame)
    {
        avatarIconImage.Look = GameLocalDatabase.GetProfileAvatarSprite(p_avatar);
        avatarBackgroundImage.Look = GameLocalDatabase.GetProfileBackgroundSprite(p_background);
        frameImage.Look = new SkinLook(new Skin.AvatarFrame(p_useGoldenFrame ? Tone.Gold : Tone.Violet));
    }

    protected override void OnCreated()
    {
        if (isSelfPlayersFrame)
        {
            WhileAlive(GameAPI.OnUserDataReceived, UpdateProfileFrame);
            WhileAlive(GameAPI.OnAvatarUpdated, UpdateProfileFrame);
            WhileAlive(GameAPI.onVipInfoReceived, UpdateProfileFrame);
            WhileAlive(SettingsScreenManager.OnGoldenFrameSettingHasChanged, UpdateProfileFrame);
            UpdateProfileFrame();
        }
    }

    private void UpdateProfileFrame()
    {
        var player = SharedData.playerData.selfPlayerData;
        SetData(
            player.avatar,
            player.background,
            SharedData.privacySettingsData.showVipInfo && HasGoldenFrame(player.vip));
    }
}
