namespace Velmora.Managers;

/// <summary>
/// Brings on stage what the player has won, one after the other: bosses, weapons, things. Whatever gives something away can use it.
/// </summary>
public sealed partial class BossRevealScreenManager : BaseScreenManager
{
    /// <summary>From the first fog to the card; rare ones keep the player waiting longer.</summary>
    private const double SECONDS_TO_CARD = 2.4;

    /// <summary>A tap so soon was meant for the one before.</summary>
    private const double SECONDS_DEAF = 0.35;

    /// <summary>Nobody shall miss by a quick finger that somebody rare is coming.</summary>
    private const double SECONDS_DEAF_IF_RARE = 3.2;

    /// <summary>From the card until its name can be read, and until it goes.</summary>
    private const double SECONDS_TO_NAME = 1.5;
    private const double SECONDS_TO_LEAVE = 2;
    private const double HURRIED_SPEED = 2.5;

    /// <summary>The more come, the faster they come, until somebody rare makes everybody look up.</summary>
    private const double MORE_SPEED_EACH = 0.15;
    private const double MOST_SPEED = 1.7;

    /// <summary>Those whom the player has already only walk by.</summary>
    private const double MOST_SPEED_IF_KNOWN = 3;

    private readonly RevealLight light;
    private readonly Node dataGroup, rarityTag, newBanner;
    private readonly RevealCard card;
    private readonly Label amountLabel, rarityLabel, nameLabel, newLabel, tapLabel;
    private readonly Tag tagLabel;
    private readonly TimePlate stepPlate;
    private readonly RoutineHandle queueHandle = new();

    private Motion? sequence;
    private double secondsToCard;
    private bool isKnown;

    public override bool GoesOnOverPauses => true;

    private bool IsRare => secondsToCard > SECONDS_TO_CARD;

    /// <summary>Shows them all and goes on, mostly to another screen. What is won meanwhile waits for its turn.</summary>
    public void Reveal(IReadOnlyList<SimpleItemData> p_items, Action p_done) => Run(C_Reveal(p_items, p_done), queueHandle, IfRunning.Queue);

    protected override void OnShown()
    {
        AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeOut);
        AudioManager.PlaySound("BossRevealAmbience", p_fadeDuration: 1);
    }

    protected override void OnHidden()
    {
        AudioManager.StopSound("BossRevealAmbience", p_fadeDuration: 1);
        AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeIn);
    }

    /// <summary>Nobody is told to tap as long as that does nothing.</summary>
    protected override void OnFrame() => tapLabel.IsVisible = !IsRare || sequence?.Time > SECONDS_DEAF_IF_RARE;

    /// <summary>0, 2 and 4 seconds more for three, four and five stars.</summary>
    private static double ExtraTime(int p_rarity) => Math.Clamp(p_rarity - 3, 0, 2) * 2;

    private async Routine C_Reveal(IReadOnlyList<SimpleItemData> p_items, Action p_done)
    {
        if (p_items.Count == 0)
        {
            p_done();
            return;
        }

        ScreensManager.Instance.ShowScreen(E_ScreenName.BossReveal, p_playOpenSound: false);
        tapLabel.Text = LocalizationManager.GetKeyValue(p_items.Count > 1 ? "boss_reveal_tap" : "tap_to_go_on");
        var (step, steps) = (0, p_items.Count(item => !IsExtra(item)));
        foreach (var item in p_items)
        {
            step += IsExtra(item) ? 0 : 1;
            stepPlate.Text = steps > 1 ? $"{step} / {steps}" : "";
            Fill(item);
            sequence = Enter(item, ExtraTime(item.itemRarity));
            sequence.Speed = IsRare
                ? 1
                : Math.Min(isKnown ? MOST_SPEED_IF_KNOWN : MOST_SPEED, 1 + MORE_SPEED_EACH * (step - 1));
            await Wait.Until(() => !sequence.IsPlaying);
        }

        p_done();
        await C_Leave();
    }

    /// <summary>What has opened over the stage fades in before the stage goes, so that nothing else shines through.</summary>
    private async Routine C_Leave()
    {
        var screens = ScreensManager.Instance;
        if (screens.CurrentScreen == this)
        {
            screens.CloseCurrentScreen();
            return;
        }

        await Wait.Seconds(0.5);
        screens.queuedScreensList.Remove(this);
        ShowScreen(false);
    }

    /// <summary>What makes a boss special. The guest of the month comes on top of those who were recruited.</summary>
    private static string TagKeyOf(SimpleItemData p_item) =>
        p_item is ItemBossData boss && SharedData.bossCenterDatabase.GetBossDataInfo(boss.bossType) is { } data ? data.TagKey : "";

    private static bool IsExtra(SimpleItemData p_item) => TagKeyOf(p_item) == BossData.MONTH_TAG;

    private void Fill(SimpleItemData p_item)
    {
        var tone = Skin.ToneColours.OfRarity(p_item.itemRarity);
        card.SetData(p_item);
        nameLabel.Text = p_item.itemName;
        tagLabel.Text = TagKeyOf(p_item) is { Length: > 0 } key ? LocalizationManager.GetKeyValue(key) : "";
        amountLabel.Text = p_item is ItemOfType ? $"x{Notation.SpacedNumber(p_item.itemAmount)}" : "";
        rarityTag.Look = new SkinLook(new Skin.NewsRibbon(tone));
        rarityTag.IsVisible = p_item.itemRarity > 0;
        rarityLabel.Text = LocalizationManager.GetKeyValue($"{(E_RarityType)p_item.itemRarity}");
        rarityLabel.Style = (tone == Tone.Grey ? Letters.Name : Letters.OnKey(tone)) with { Size = 92 };
        newLabel.Text = p_item switch
        {
            ItemBossData { isNewBoss: true } => LocalizationManager.GetKeyValue("boss_collection_card_new_boss"),
            ItemWeaponData { isNewWeapon: true } => LocalizationManager.GetKeyValue("weapon_collection_card_new_weapon"),
            _ => "",
        };
        newBanner.IsVisible = newLabel.Text.Length > 0;
    }

    private Motion Enter(SimpleItemData p_item, double p_extraTime)
    {
        secondsToCard = SECONDS_TO_CARD + p_extraTime;
        isKnown = p_extraTime == 0 && p_item is ItemBossData { isNewBoss: false } or ItemWeaponData { isNewWeapon: false };
        (dataGroup.Opacity, dataGroup.Scale, newBanner.Opacity, newBanner.Scale) = (1, 1, 1, 1);
        var leaving = secondsToCard + SECONDS_TO_LEAVE;
        return Together(
            light.Rise(secondsToCard, p_item.itemRarity, p_fog: CardFaces.Of(p_item).Frame),
            InOrder(Rest(secondsToCard), Call(_ => AudioManager.PlaySound(SoundOf(p_item.itemRarity)))),
            card.Come(secondsToCard), Pop(rarityTag, 0.3, 0.6), Pop(amountLabel, 0.6, 0.6), Pop(nameLabel, 0.9, 0.6),
            tagLabel.ScaleFrom(0, 0.4, Ease.OutBounce).Delayed(secondsToCard + 1.2),
            newBanner.MoveYFrom(newBanner.Y + 700, 0.5, Ease.OutBounce).Delayed(secondsToCard + 0.1),
            InOrder(Rest(secondsToCard + SECONDS_TO_NAME), Call(_ => LetRead())),
            Leave(newBanner, leaving), Leave(dataGroup, leaving), InOrder(Rest(leaving), light.Fall(0.4)));
    }

    private void LetRead()
    {
        if (!isKnown)
        {
            sequence!.Speed = 1;
        }
    }

    private Motion Pop(Node p_node, double p_delay, double p_seconds) =>
        p_node.ScaleFrom(0, p_seconds, Ease.OutBounce).Delayed(secondsToCard + p_delay);

    private Motion Leave(Node p_node, double p_start) =>
        InOrder(Rest(p_start), Together(p_node.ScaleTo(1.3, 0.4), p_node.FadeTo(0, 0.4)));

    private static string SoundOf(int p_rarity) => p_rarity switch
    {
        5 => "RevealLegendary",
        4 => "RevealEpic",
        _ => "RevealCommon",
    };

    /// <summary>
    /// A tap leads straight to the card, the next one has all that is on it come faster. Only when everything can be read, a tap
    /// goes on, so nobody is missed; whom the player has already, it sends on at once.
    /// </summary>
    private void Hurry()
    {
        if (sequence is not { IsPlaying: true } playing)
        {
            return;
        }

        var since = playing.Time - secondsToCard;
        if (since >= (isKnown ? 0 : SECONDS_TO_NAME))
        {
            playing.JumpTo(Math.Max(playing.Time, secondsToCard + SECONDS_TO_LEAVE));
        }
        else if (since >= 0)
        {
            playing.Speed = HURRIED_SPEED;
        }
        else if (playing.Time > (IsRare ? SECONDS_DEAF_IF_RARE : SECONDS_DEAF))
        {
            playing.JumpTo(secondsToCard - 0.01);
        }
    }
}
