namespace Velmora.Managers;

/// <summary>A new VIP level begins, and with it all that is listed here.</summary>
public sealed partial class VipLevelUpScreenManager : BaseScreenManager
{
    /// <summary>There is no room for more, and the best come first.</summary>
    private const int MOST_BENEFITS = 8;

    private readonly AnimatedCharacterManager animatedMasacotManager;
    private readonly ShineEffect shinyEffect;
    private readonly Node rays, levelBadge, news, benefits;
    private readonly Image badgePicture;
    private readonly Label titleLabel, levelLabelText;
    private readonly Button proceedButton;

    private Motion? levelUpAnimation;

    private static VipInfoSO VipInfo => SharedData.vipInfo;

    public override void Confirm() => Leave();

    protected override void OnShown()
    {
        var before = VipInfo.PreviousVipLevel;
        ShowLevel(before);
        VipInfo.ClearLeveledUP();
        var news = SharedData.vipData.GetBenefits(VipInfo.Level, before).Where(benefit => benefit.IsNew);
        benefits.Refill([.. news.Take(MOST_BENEFITS).Select(Describe)]);
        AudioManager.PlaySound("VipLevelUp");
        levelUpAnimation ??= Celebrate().Prepared();
        levelUpAnimation.Restart();
    }

    protected override void OnHidden()
    {
        levelUpAnimation?.Stop();
        animatedMasacotManager.ShowMascot(false);
    }

    private static BenefitCellView Describe(BenefitData p_benefit)
    {
        var cell = new BenefitCellView { Left = 0, Right = 0 };
        cell.SetData(p_benefit);
        return cell;
    }

    private void ShowLevel(int p_level)
    {
        badgePicture.Look = Pictures.Icon($"vip_{p_level}");
        levelLabelText.Text = LocalizationManager.GetKeyValue("vip_level", ("{level}", p_level));
    }

    /// <summary>The old badge swells until the new one comes out of it.</summary>
    private Motion Celebrate() => Together(
        rays.FadeFrom(0, 0.5),
        levelBadge.FadeFrom(0, 0.3),
        InOrder(Rest(0.5), Call(_ => animatedMasacotManager.ShowMascot(true))),
        titleLabel.FadeFrom(0, 0.3).Delayed(1),
        titleLabel.ScaleFrom(2.2, 0.9, Ease.OutBounce).Delayed(1),
        InOrder(
            Rest(1.6),
            levelBadge.ScaleTo(0.9, 0.2, Ease.OutSine),
            levelBadge.ScaleTo(1.3, 1.2, Ease.OutBounce),
            Call(_ => ShowLevel(VipInfo.Level)),
            Call(_ => shinyEffect.Init(p_finalAnchorPos: 600)),
            Rest(0.5),
            levelBadge.ScaleTo(1, 0.5, Ease.OutBounce)),
        news.FadeFrom(0, 0.8).Delayed(3.4),
        news.MoveYFrom(-200, 0.8, Ease.OutSine).Delayed(3.4),
        proceedButton.FadeFrom(0, 0.6).Delayed(4.4),
        proceedButton.MoveYFrom(-300, 0.6, Ease.OutSine).Delayed(4.4));
}
