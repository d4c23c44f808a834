using Velmora.Art.Colours;

namespace Velmora.Managers;

/// <summary>Is the next number higher or lower? Numbers roll until the server has drawn one.</summary>
public sealed partial class CasinoHigherOrLowerScreenManager : CasinoGameScreenManager
{
    private const double ANIM_LENGHT = 0.3;
    private const double ROLL_STEP = 0.05;
    private const int LEAST_ROLLS = 13;
    private const int LOCKED_SECONDS = 3600;

    private static readonly SKColor rolling = Palette.White.WithAlpha(160);

    public void PlayForFreeButton() => Run(C_Play(E_HigherLowerAction.start, E_CasinoGamesCurrency.free));

    public void PlayWithChipsButton()
    {
        if (CanPayChips(CasinoPrices.HIGHER_LOWER))
        {
            Run(C_Play(E_HigherLowerAction.start, E_CasinoGamesCurrency.casino_chips));
        }
    }

    public void HigherButton() => Run(C_Play(E_HigherLowerAction.higher));

    public void LowerButton() => Run(C_Play(E_HigherLowerAction.lower));

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, ShowFreePlay);

    protected override void OnShown()
    {
        base.OnShown();
        dealer.ShowMascot(true);
        foreach (var (box, prize) in roundBoxesList.Zip(casinoData.higherLowerPrizePerRound))
        {
            box.Prize = prize;
        }

        if (!IsPlaying)
        {
            UpdateScreenStatus();
        }
    }

    /// <summary>Who leaves gives up the game, also a free one.</summary>
    protected override void OnHidden()
    {
        base.OnHidden();
        dealer.ShowMascot(false);
        if (casinoData.higherLowerRound >= 0 && casinoData.HasHigherLowerFreePlay)
        {
            casinoData.higherLowerPlayForFreeTimer.SetTimerValue = LOCKED_SECONDS;
        }

        casinoData.HigherLowerDataReset();
    }

    /// <summary>Who only fetches gold for more chips plays on.</summary>
    protected override void OnCovered() { }

    private async Routine C_Play(E_HigherLowerAction p_action, E_CasinoGamesCurrency p_currency = default)
    {
        var request = GameManager.API.CasinoHigherLower(p_action, p_currency);
        BeginGame();
        ShowGame();
        playButtons.IsTouchable = guessButtons.IsTouchable = false;
        Run(C_RollNumbers(), rollingNumber, IfRunning.Replace);
        await Wait.Seconds(ROLL_STEP * LEAST_ROLLS);
        await C_WaitForAnswer(request);
        rollingNumber.Stop();
        playButtons.IsTouchable = guessButtons.IsTouchable = true;
        if (!casinoData.hasHigherLowerAnswer)
        {
            EndGame(p_wasPlayed: false);
            casinoData.HigherLowerDataReset();
            UpdateScreenStatus();
            return;
        }

        var hasWon = casinoData.higherLowerContinues || casinoData.higherLowerRound == HigherLowerRules.ROUNDS;
        ShowNumber($"{casinoData.higherLowerNumber}", hasWon ? Palette.Green : Palette.Red);
        numberBoxLabel.Punch(0.15, 0.4);
        ShowRound();
        if (casinoData.higherLowerContinues)
        {
            EndGame();
            GiveUpIfLeft();
            UpdateScreenStatus();
        }
        else
        {
            await C_FinishGameResult(hasWon, casinoData.higherLowerRound > 0 ? casinoData.higherLowerWon : null);
        }
    }

    /// <summary>Who isn't at the table any more when the number comes plays no further.</summary>
    private void GiveUpIfLeft()
    {
        if (!ScreensManager.Instance.queuedScreensList.Contains(this))
        {
            casinoData.HigherLowerDataReset();
        }
    }

    private async Routine C_RollNumbers()
    {
        while (true)
        {
            ShowNumber($"{Stage.Device.Chance.Next(1, HigherLowerRules.HIGHEST_NUMBER + 1)}", rolling);
            await Wait.Seconds(ROLL_STEP);
        }
    }

    private async Routine C_FinishGameResult(bool p_hasWon, CasinoWheelPrizeData? p_reward)
    {
        guessButtons.IsActive = false;
        await Wait.Seconds(1.2);
        ShowMessageBox(p_hasWon ? "you_won_the_game_upper" : "you_lost_upper", p_hasWon ? Palette.Green : Palette.Red);
        if (p_hasWon && p_reward is not null)
        {
            ShowWin(p_reward, p_isJackpot: true);
        }
        else
        {
            PlayIfSeen("SlotMachine_Negative");
            if (p_reward is not null)
            {
                ShowReward(p_reward);
            }
            else
            {
                ShowMessage(LocalizationManager.GetKeyValue("oh_no_you_lost"));
            }
        }

        EndGame();
        await Wait.Seconds(2);
        casinoData.HigherLowerDataReset();
        UpdateScreenStatus();
    }

    private void UpdateScreenStatus()
    {
        if (casinoData.higherLowerRound >= 0)
        {
            ShowGame();
            return;
        }

        ShowNumber("?", Palette.Green);
        ShowMessageBox("tap_start_to_play_upper", Palette.Green);
        (playButtons.IsActive, guessButtons.IsActive) = (true, false);
        ShowFreePlay();
        ShowRound();
    }

    private void ShowGame()
    {
        ShowMessageBox("higher_lower_game_question", Palette.White);
        (playButtons.IsActive, guessButtons.IsActive, hint.IsActive) = (false, true, true);
    }

    private void ShowFreePlay()
    {
        var isFree = casinoData.HasHigherLowerFreePlay;
        (playForFreeButton.IsActive, playWithChipsButton.IsActive) = (isFree, !isFree);
        hint.IsActive = isFree || !playButtons.IsActive;
        playWithChipsButton.IsTooDear = resourcesData.CasinoChips < CasinoPrices.HIGHER_LOWER;
        playForFreeTimerLabel.Text = isFree ? "" : LocalizationManager.GetKeyValue(
            "casino_next_free_game", ("{time}", Notation.ShortDate(casinoData.higherLowerPlayForFreeTimer.AccurateTimeLeft)));
    }

    /// <summary>The arrow shows the round that the next guess is about.</summary>
    private void ShowRound()
    {
        var now = casinoData.higherLowerRound;
        for (var i = 0; i < roundBoxesList.Length; i++)
        {
            roundBoxesList[i].Show(i < now ? Tone.Green : i == now ? Tone.Gold : Tone.Grey);
        }

        roundSelectedArrow.IsVisible = now >= 0;
        var place = ArrowPlace(Math.Clamp(now, 0, roundBoxesList.Length - 1));
        if (now <= 0)
        {
            roundSelectedArrow.Position = place;
        }
        else
        {
            roundSelectedArrow.MoveXTo(place.X, ANIM_LENGHT, Ease.InOutQuad);
            roundSelectedArrow.MoveYTo(place.Y, ANIM_LENGHT, Ease.InOutQuad);
        }
    }

    private void ShowNumber(string p_number, SKColor p_colour)
    {
        numberBoxLabel.Text = p_number;
        numberBoxLabel.Style = numberBoxLabel.Style with { Colour = p_colour.Lighter(0.6), Edge = p_colour.Darker(0.55) };
    }

    private void ShowMessageBox(string p_key, SKColor p_colour)
    {
        messageBoxLabel.Text = LocalizationManager.GetKeyValue(p_key);
        messageBoxLabel.Style = messageBoxLabel.Style with { Colour = p_colour };
    }
}
