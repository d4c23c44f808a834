namespace Velmora.Managers;

/// <summary>The duplicates fly into their boss or weapon, one after the other, and then one sees what that was good for.</summary>
public sealed class UpgradeAnimationScreenManager : BaseScreenManager
{
    private const double FLIGHT = 0.4;
    private const double DISTANCE = 900;

    private readonly Node rays, banner, stats;
    private readonly BossCard card, mergeableItem;
    private readonly GainLabel levelText, corvanePowerText, attackText, defenseText;
    private readonly Label bannerLabel, maxLevelReachedText;
    private readonly Button proceedButton;
    private readonly RoutineHandle playing = new();

    private ItemCollected before = new();

    public UpgradeAnimationScreenManager()
        : base(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut)
    {
        screenRectangle = new Node
        {
            Look = new Fill(Palette.Ink),
            StopsTouches = true,
            Tapped = SkipAnimation,
            Children =
            [
                rays = new Node { Width = CentredLook.Breadth, Height = CentredLook.Breadth, Y = 260, Look = Pictures.Part("reveal_rays"), Opacity = 0.5 },
                mergeableItem = new BossCard(width: 300) { Y = 260, IsTouchable = false },
                card = new BossCard(width: 520) { Y = 260, IsTouchable = false },
                banner = new Node
                {
                    Y = 720,
                    Width = 900,
                    Height = 130,
                    Look = new SkinLook(new Skin.NewsRibbon(Tone.Green)),
                    Children = [bannerLabel = new Label("", Letters.Title) { Width = 760, Shrinks = true, Y = 8 }],
                },
                stats = new Column
                {
                    Y = -380,
                    Gap = 18,
                    Children =
                    [
                        levelText = new GainLabel("xp"),
                        corvanePowerText = new GainLabel("power"),
                        attackText = new GainLabel("duel"),
                        defenseText = new GainLabel("shield"),
                        maxLevelReachedText = new Label("", Letters.Sentence) { Width = 900 },
                    ],
                },
                proceedButton = new Button("proceed_upper") { Width = 480, Bottom = 110, Tapped = ProceedButtonClicked },
            ],
        };
    }

    private static ItemCollected Item => SharedData.currentCollection.selectedItem;

    /// <param name="p_before">How it was.</param>
    /// <param name="p_merged">What has gone into it.</param>
    public void Show(ItemCollected p_before, IReadOnlyList<ItemCollected> p_merged)
    {
        before = p_before;
        ScreensManager.Instance.ShowScreen(E_ScreenName.ItemUpgradeAnimation, p_playOpenSound: false);
        card.Display(Item.Face, Item.Title, p_before.level, Item.rarity);
        bannerLabel.Text = LocalizationManager.GetKeyValue("boss_upgraded_new", ("{boss_name}", Item.Title));
        maxLevelReachedText.Text = Item.IsAtLastLevel ? LocalizationManager.GetKeyValue("item_at_last_level", ("{name}", Item.Title)) : "";
        (rays.IsActive, banner.IsActive, stats.IsActive, proceedButton.IsActive) = (false, false, false, false);
        Run(C_Merge(p_merged), playing, IfRunning.Replace);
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

    protected override void OnShown()
    {
        GameManager.allowLoadingScreenUse = false;
        AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeOut);
    }

    protected override void OnHidden()
    {
        playing.Stop();
        GameManager.allowLoadingScreenUse = true;
        AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeIn);
        After(1, SharedData.resourcesData.RunDelayedCorvanePower);
    }

    private async Routine C_Merge(IReadOnlyList<ItemCollected> p_merged)
    {
        await Wait.Seconds(FLIGHT);
        foreach (var merged in p_merged)
        {
            var direction = Stage.Device.Chance.NextDouble() * 2 * Math.PI;
            mergeableItem.Display(merged.Face, merged.Title, level: 0, merged.rarity);
            (mergeableItem.IsActive, mergeableItem.Opacity, mergeableItem.Scale) = (true, 1, 1);
            AudioManager.PlaySound("UpgradeHit");
            Together(
                mergeableItem.MoveXFrom(Math.Cos(direction) * DISTANCE, FLIGHT, Ease.InQuad),
                mergeableItem.MoveYFrom(260 + Math.Sin(direction) * DISTANCE, FLIGHT, Ease.InQuad),
                mergeableItem.ScaleTo(0.5, FLIGHT, Ease.InQuad));
            await Wait.Seconds(FLIGHT);
            mergeableItem.IsActive = false;
            card.Punch(0.12, 0.25, swings: 2);
            await Wait.Seconds(0.15);
        }

        await Wait.Seconds(0.4);
        Reveal(p_isCounted: true);
    }

    private void Reveal(bool p_isCounted)
    {
        mergeableItem.IsActive = false;
        (rays.IsActive, banner.IsActive, stats.IsActive, proceedButton.IsActive) = (true, true, true, true);
        AudioManager.PlaySound("UpgradeJingle");
        card.Display(Item.Face, Item.Title, Item.level, Item.rarity);
        card.Punch(0.25, 0.6, swings: 3);
        rays.ScaleFrom(0, 0.8, Ease.OutBack);
        banner.ScaleFrom(0, 0.5, Ease.OutBounce);
        stats.FadeFrom(0, 0.4);
        proceedButton.FadeFrom(0, 0.6);
        foreach (var (label, from, to) in ((GainLabel, int, int)[])
            [(levelText, before.level, Item.level), (corvanePowerText, before.Power, Item.Power), (attackText, before.attack, Item.attack), (defenseText, before.defence, Item.defence)])
        {
            label.Show(from, from, isCounted: false);
            label.Show(from, to, p_isCounted);
        }
    }

    private void SkipAnimation()
    {
        if (!proceedButton.IsActive)
        {
            playing.Stop();
            Reveal(p_isCounted: false);
        }
    }

    /// <summary>Who can't grow any more has nothing to do where one merges.</summary>
    private static void ProceedButtonClicked() => ScreensManager.Instance.CloseQueuedScreens(Item.IsAtLastLevel ? 2 : 1);
}
