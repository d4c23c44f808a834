namespace Velmora.Managers;

/// <summary>The portrait and background that only a VIP of this level can wear.</summary>
public sealed class VipAvatarCellView : Node
{
    /// <summary>Where those of the VIPs begin.</summary>
    private const int FIRST_PORTRAIT = 100;

    private readonly ProfileUIFrameViewManager avatarFrame;
    private readonly Label vipAvatarBackgroundText;

    public VipAvatarCellView() => Children =
    [
        new ListRow { Left = 0, Right = 0, Top = 0, Bottom = 12 },
        avatarFrame = new ProfileUIFrameViewManager(p_width: 136) { Left = 24, Top = 14, IsTouchable = false },
        vipAvatarBackgroundText = new Label("", Letters.Message) { Left = 192, Right = 30, Y = 6, Align = Align.Left, MaxLines = 2 },
    ];

    public void SetData(int p_level)
    {
        avatarFrame.IsActive = p_level > 0;
        avatarFrame.SetData(
            p_level + FIRST_PORTRAIT, p_level + FIRST_PORTRAIT, ProfileUIFrameViewManager.HasGoldenFrame(p_level));
        vipAvatarBackgroundText.Left = p_level > 0 ? 192 : 40;
        vipAvatarBackgroundText.Text = LocalizationManager.GetKeyValue(
            p_level == 0 ? "vip_exclusive_avatar_starting_lvl_1"
            : p_level == VipFeatures.Levels[E_BenefitType.golden_vip_frame] ? "vip_exclusive_8_frame_avatar_background"
            : "vip_exclusive_avatar_background",
            ("{level}", p_level));
    }
}
