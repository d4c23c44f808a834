namespace Velmora.Managers;

/// <summary>The duplicates fly into their boss or weapon, one after the other, and then one sees what that was good for.</summary>
public sealed partial class UpgradeAnimationScreenManager : BaseScreenManager
{
    private const double FLIGHT_SECONDS = 0.4;
    private const double FLIGHT_WAY = 1000;
    private const double SECONDS_TO_LIGHT = 1.5;

    private readonly RevealLight light;
    private readonly BossCard card, mergeableItem;
    private readonly Node banner, statsPanel;
    private readonly Image shineExplosion;
    private readonly Label bannerLabel;
    private readonly ItemStats stats;
    private readonly Button proceedButton;
    private readonly RoutineHandle merging = new();

    private ItemCollected before = new(), after = new();
    private Motion? lighting;

    public override bool GoesOnOverPauses => true;

    /// <param name="p_before">How it was.</param>
    /// <param name="p_merged">What has gone into it.</param>
    public void Show(ItemCollected p_before, IReadOnlyList<ItemCollected> p_merged)
    {
        (before, after) = (p_before, SharedData.currentCollection.selectedItem.Copy());
        ScreensManager.Instance.ShowScreen(E_ScreenName.ItemUpgradeAnimation, p_playOpenSound: false);
        card.Display(after.Face, after.Title, before.level, after.rarity);
        bannerLabel.Text = LocalizationManager.GetKeyValue("boss_upgraded_new", ("{boss_name}", after.Title));
        mergeableItem.IsActive = banner.IsActive = statsPanel.IsActive = proceedButton.IsActive = false;
        lighting?.Stop();
        lighting = null;
        light.Fall(0);
        Run(C_Merge(p_merged), merging, IfRunning.Replace);
    }

    public override void Leave()
    {
        if (proceedButton.IsActive)
        {
            ProceedButtonClicked();
        }
        else
        {
            SkipAnimation();
        }
    }

    public override void Confirm() => Leave();

    protected override void OnShown() => AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeOut);

    protected override void OnHidden()
    {
        merging.Stop();
        AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeIn);
        After(1, SharedData.resourcesData.RunDelayedCorvanePower);
    }

    private async Routine C_Merge(IReadOnlyList<ItemCollected> p_merged)
    {
        await Wait.Seconds(FLIGHT_SECONDS);
        foreach (var merged in p_merged)
        {
            Merge(merged);
            await Wait.Seconds(FLIGHT_SECONDS + 0.1);
        }

        await Wait.Seconds(0.4);
        AudioManager.PlaySound("UpgradeJingle");
        lighting = light.Rise(SECONDS_TO_LIGHT, after.rarity, after.Face.Frame);
        card.Shake((14, 8), SECONDS_TO_LIGHT, swings: 22);
        await Wait.Seconds(SECONDS_TO_LIGHT);
        Reveal(p_countingSeconds: 1.5);
    }

    /// <summary>It flies in from somewhere and is gone with a flash.</summary>
    private void Merge(ItemCollected p_duplicate)
    {
        AudioManager.PlaySound("UpgradeHit");
        var (sin, cos) = Math.SinCos(Stage.Device.Chance.NextDouble() * Math.Tau);
        var edge = Math.Max(FLIGHT_WAY, Stage.Reach.X + CARD_WIDTH / 2);
        mergeableItem.Display(p_duplicate.Face, p_duplicate.Title, p_level: 0, p_duplicate.rarity);
        mergeableItem.IsActive = true;
        (mergeableItem.Position, mergeableItem.Scale) = ((cos * edge, RevealLight.MIDDLE + sin * FLIGHT_WAY), 1);
        Together(
            mergeableItem.MoveXTo(0, FLIGHT_SECONDS, Ease.InQuad), mergeableItem.MoveYTo(RevealLight.MIDDLE, FLIGHT_SECONDS, Ease.InQuad),
            mergeableItem.ScaleTo(0.5, FLIGHT_SECONDS, Ease.InQuad),
            InOrder(Rest(FLIGHT_SECONDS), Call(_ => mergeableItem.IsActive = false)),
            InOrder(Rest(FLIGHT_SECONDS - 0.05), shineExplosion.ScaleTo(1, 0.12), shineExplosion.ScaleTo(0, 0.2)),
            InOrder(Rest(FLIGHT_SECONDS), card.ScaleTo(1.1, 0.08), card.ScaleTo(1, 0.12)));
    }

    private void Reveal(double p_countingSeconds)
    {
        mergeableItem.IsActive = false;
        card.Display(after.Face, after.Title, after.level, after.rarity);
        card.Punch(0.2, 0.8);
        foreach (var node in (Node[])[banner, statsPanel, proceedButton])
        {
            node.IsActive = true;
            node.ScaleFrom(0, 0.5, Ease.OutBack);
        }

        stats.Display(before, before, p_seconds: 0);
        stats.Display(before, after, p_countingSeconds);
    }

    private void SkipAnimation()
    {
        if (!proceedButton.IsActive)
        {
            merging.Stop();
            lighting ??= light.Rise(SECONDS_TO_LIGHT, after.rarity, after.Face.Frame);
            lighting.Complete();
            Reveal(p_countingSeconds: 0);
        }
    }

    /// <summary>Who can't grow any more has nothing to do where one merges.</summary>
    private void ProceedButtonClicked() => ScreensManager.Instance.CloseQueuedScreens(after.IsAtLastLevel ? 2 : 1);
}
