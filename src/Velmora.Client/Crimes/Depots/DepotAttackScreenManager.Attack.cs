namespace Velmora.Managers;

/// <summary>What a raid looks like from the countdown to its end.</summary>
public sealed partial class DepotAttackScreenManager
{
    private async Routine C_CountDown()
    {
        buttons.FadeTo(0, 0.3);
        (buttons.IsTouchable, cancelButton.IsInteractable) = (false, false);
        darkness.FadeTo(0.55, 0.4);
        await Wait.Seconds(1);
        (countdownNumberLabel.IsActive, countdownGhost.IsActive) = (true, true);
        for (var count = 3; count > 0; count--)
        {
            countdownNumberLabel.Text = countdownGhost.Text = $"{count}";
            countdownNumberLabel.ScaleFrom(0.6, 0.3, Ease.OutBack);
            (countdownGhost.Scale, countdownGhost.Opacity) = (1, 0.8);
            countdownGhost.ScaleTo(2.3, 1);
            countdownGhost.FadeTo(0, 0.6);
            AudioManager.PlaySound("PvpCountdownNumbers");
            await Wait.Seconds(1);
        }

        (countdownNumberLabel.IsActive, countdownGhost.IsActive) = (false, false);
        (countdownActionLabel.IsActive, countdownActionLabel.Opacity) = (true, 1);
        countdownActionLabel.ScaleFrom(3, 0.6, Ease.OutBack);
        AudioManager.PlaySound("PvpCountdownAction");
        darkness.FadeTo(0, 1);
        await Wait.Seconds(0.6);
        countdownActionLabel.FadeTo(0, 0.4);
        await Wait.Seconds(0.4);
        countdownActionLabel.IsActive = false;
    }

    /// <summary>They run round the depot, ever faster and nearer, until it blows up.</summary>
    private async Routine C_Attack()
    {
        isAttacking = true;
        frames.ForEach(frame => frame.AreNamesShown = false);
        circling = Together(
            Animate(0, 1, ATTACK_SECONDS, share => PlaceFrames(
                p_turn: ATTACK_TURNS * 360 * Math.Pow(share, 3), p_reach: RADIUS * (1 - Math.Pow(share, 5))), Ease.Linear),
            bigCircleObject.ScaleTo(0.35, ATTACK_SECONDS, Ease.InExpo));
        await Wait.Seconds(ATTACK_SECONDS - 0.1);
        depotBuildingImage.ShakeTurn(20, 1);
        await Wait.Seconds(0.1);
        blast.Play();
        screenRectangle.Shake((26, 18), 0.7, swings: 14);
        bigCircleObject.IsVisible = depotBuildingImage.IsVisible = false;
        await Wait.Seconds(1);
        isAttacking = false;
    }

    private void ShowLoot(JSONNode p_loot)
    {
        AudioManager.PlaySound("PvpWon");
        ShowResult("depot_success_upper", Tone.Gold);
        ShowFramesAgain(RADIUS * 0.46);
        (infoBoxObject.IsActive, lootFrameObject.IsActive) = (false, true);
        lootFrameObject.FadeFrom(0, 0.5);
        foreach (var (line, items) in p_loot.Chunk(LOOT_IN_LINE).Index())
        {
            var row = itemRewards.Add(new Row { Height = LOOT_HEIGHT, Gap = 10 });
            foreach (var (i, item) in items.Index())
            {
                ShowItem(row, item, p_delay: 0.8 + 0.25 * (line * LOOT_IN_LINE + i));
            }
        }

        // The raiders stand above it, however much it is.
        bigCircleObject.Y = MIDDLE + (itemRewards.Children.Count - 1) * LOOT_HEIGHT;
        After(1.2 + 0.25 * p_loot.Count, ShowProceedButton);
    }

    private static void ShowItem(Row p_row, JSONNode p_item, double p_delay)
    {
        var slot = p_row.Add(new Column
        {
            Gap = 2,
            Width = 124,
            Children =
            [
                new Image(GameLocalDatabase.GetItemSprite(WireWords.Read<E_ItemType>($"item_{p_item["item"]}"))) { Height = 100 },
                new Label($"x{Notation.TrimNumber(p_item["amount"], E_ValueTrimType.Over10k)}", Letters.Number),
            ],
        });
        slot.Opacity = 0;
        slot.FadeTo(1, 0.2).Delayed(p_delay);
        slot.ScaleFrom(2, 0.3, Ease.OutBack).Delayed(p_delay);
    }

    private async Routine C_ShowArrest(int p_jailTime)
    {
        AudioManager.PlaySound("PvpLost");
        ShowResult("depot_failed_upper", Tone.Red);
        ShowFramesAgain(RADIUS);
        blast.Clear();
        (depotBuildingImage.Look, depotBuildingImage.Scale, depotBuildingImage.IsVisible) = (BuildingPicture("jail"), JAIL_SIZE, true);
        infoBoxTitleLabel.Text = LocalizationManager.GetKeyValue("depot_imprisioned_for");
        (successBar.IsActive, infoBoxObject.Height, arrestedMessageObject.IsActive) = (false, INFO_HEIGHT - 62, true);
        arrestedMessageObject.FadeFrom(0, 0.5);
        After(1.5, ShowProceedButton);
        for (var left = p_jailTime; left > 0; left--)
        {
            infoBoxValueLabel.Text = Notation.ShortDate(left);
            await Wait.Seconds(1);
        }

        ScreensManager.Instance.CloseCurrentScreen();
    }

    private void ShowResult(string p_key, Tone p_tone)
    {
        (depotTitlelabel.IsActive, resultPlate.IsActive, skipOverlayObject.IsActive) = (false, true, true);
        (resultPlate.Look, resultLabel.Text) = (new SkinLook(new Skin.NewsRibbon(p_tone)), LocalizationManager.GetKeyValue(p_key));
        resultLabel.Style = Letters.OnKey(p_tone) with { Size = 100 };
        resultPlate.ScaleFrom(0, 0.5, Ease.OutBack);
        After(1, () =>
        {
            emojiBarObject.IsActive = true;
            emojiBarObject.MoveYFrom(-200, 0.6, Ease.OutExpo);
            delayedReactions.ForEach(reaction => DisplayEmojiReaction(reaction.Username, reaction.Emoji));
            delayedReactions.Clear();
        });
    }

    private void ShowFramesAgain(double p_radius)
    {
        (bigCircleObject.IsVisible, bigCircleObject.Scale) = (true, 1);
        frames.ForEach(frame => frame.AreNamesShown = true);
        Animate(0, p_radius, 0.6, reach => PlaceFrames(p_turn: 0, reach), Ease.OutBack);
    }

    /// <summary>Whoever taps needn't wait for what there is to see.</summary>
    private void SkipResultAnimation()
    {
        lootFrameObject.Pace = AT_ONCE;
        ShowProceedButton();
    }

    private void ShowProceedButton()
    {
        skipOverlayObject.IsActive = false;
        if (result is not null && !proceedButton.IsActive)
        {
            proceedButton.IsActive = true;
            proceedButton.MoveYFrom(-200, 0.7, Ease.OutCirc);
        }
    }

    /// <summary>The first stands at the top, the others follow clockwise.</summary>
    private void PlaceFrames(double p_turn, double p_reach)
    {
        for (var i = 0; i < frames.Count; i++)
        {
            var angle = (i * (360 / frames.Count) + p_turn) * Math.PI / 180;
            frames[i].Position = (Math.Sin(angle) * p_reach, Math.Cos(angle) * p_reach);
        }
    }

    private void ThrowBomb(string p_username)
    {
        if (frames.Find(frame => frame.Player?.username == p_username) is not { } thrower)
        {
            return;
        }

        AudioManager.PlayRandomUseBoosterSound();
        var bomb = bigCircleObject.Add(new Image(Pictures.Icon(BOMB)) { Width = 130, Position = thrower.Position });
        Together(
            bomb.MoveXTo(0, 0.8, Ease.Linear), bomb.MoveYTo(0, 0.8, Ease.InOutSine), bomb.TurnTo(540, 0.8, Ease.Linear),
            InOrder(bomb.ScaleFrom(0, 0.5), bomb.ScaleTo(0.4, 0.3))).Then(() =>
        {
            bomb.Destroy();
            depotBuildingImage.ShakeTurn(10, 1);
        });
    }
}
