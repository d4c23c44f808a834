namespace Velmora.Managers;

/// <summary>Ten prizes, and the server says which.</summary>
public sealed partial class CasinoWheelOfFortuneScreenManager : CasinoGameScreenManager
{
    private const double SPIN_SECONDS = 8;
    private const double SOFTNESS = 2.2;
    private const double FADE_SECONDS = 0.5;

    public void SpinForFreeButton() => Run(C_SpinWheel(E_CasinoGamesCurrency.free));

    public void SpinWithAdAction() => WatchAd(
        E_AdPlacement.casino, casinoData.canCasinoSkipAds, p_earned: () => Run(C_SpinWheel(E_CasinoGamesCurrency.bonus)));

    public void SpinWithChipsButton()
    {
        if (CanPayChips(CasinoPrices.WHEEL))
        {
            Run(C_SpinWheel(E_CasinoGamesCurrency.casino_chips));
        }
    }

    protected override void OnCreated()
    {
        wheel.NotchPassed = () => AudioManager.PlaySound("GoldMachineTick", p_stopWhilePlaying: true);
        WhileAlive(CasinoSO.OnCasinoPrepareResponse, ShowPrizes);
        WhileEnabled(GameManager.OnTimersUpdate, UpdateButtonsStatus);
    }

    protected override void OnShown()
    {
        base.OnShown();
        UpdateButtonsStatus();
        ShowPrizes();
    }

    private async Routine C_SpinWheel(E_CasinoGamesCurrency p_currency)
    {
        var spin = GameManager.API.CasinoWheelOfFortune(p_currency);
        BeginGame();
        var start = wheel.Angle;
        wheel.IsIdle = false;
        wheel.Spin();
        outterLights.Chase(0.1);
        innerLights.Chase(0.1, p_backwards: true);
        resultMessageLabel.Text = LocalizationManager.GetKeyValue("casino_good_luck");
        ShowButtons(false);
        await Wait.Seconds(Spinner.WIND_UP_SECONDS);
        await C_WaitForAnswer(spin);
        if (casinoData.wheelPrize is { } prize)
        {
            var seconds = SPIN_SECONDS - Spinner.WIND_UP_SECONDS;
            await wheel.C_StopOn(FortuneWheelView.AngleOf(casinoData.wheelPrizePosition!.Value), seconds, SOFTNESS);
            GivePrize(prize);
            await Wait.Seconds(2);
            await wheel.C_UpdatePrizes(casinoData.casinoWheelData);
        }
        else
        {
            await wheel.C_StopOn(start, p_seconds: 2, p_softness: 2);
            EndGame(p_wasPlayed: false);
        }

        wheel.IsIdle = true;
        outterLights.Play(CasinoLamps.Alternate, 0.6);
        innerLights.Play(CasinoLamps.Alternate, 0.6);
        ShowButtons(true);
    }

    /// <summary>What comes next isn't shown before the wheel has stopped.</summary>
    private void ShowPrizes()
    {
        if (wheel.IsIdle)
        {
            wheel.SetPrizes(casinoData.casinoWheelData);
        }
    }

    private void GivePrize(CasinoWheelPrizeData p_prize)
    {
        outterLights.Play(CasinoLamps.Blink, 0.1);
        innerLights.Play(CasinoLamps.Blink, 0.1);
        PlayIfSeen("Casino_Win");
        resultMessageLabel.Text = $"<sprite={$"{p_prize.prizeType}"["item_".Length..]}> {Notation.SpacedNumber(p_prize.prizeAmount)}";
        resultMessageLabel.Punch(0.2, 0.5);
        ShowReward(p_prize);
        EndGame();
    }

    private void ShowButtons(bool p_state)
    {
        UpdateButtonsStatus();
        buttonsCanvasGroup.IsTouchable = p_state;
        buttonsCanvasGroup.FadeTo(p_state ? 1 : 0, FADE_SECONDS);
        resultMessageLabel.FadeTo(p_state ? 0 : 1, FADE_SECONDS);
    }

    /// <summary>Once a day it is free, and once more for whoever can wait a little. Chips always do.</summary>
    private void UpdateButtonsStatus()
    {
        var isFree = casinoData.HasWheelDailyFreeSpin;
        (spinForFreeButton.IsActive, spinForChipsButton.IsActive, spinForFreeLabel.IsActive) = (isFree, !isFree, !isFree);
        watchAdButton.IsActive = !isFree && casinoData.HasWheelDailyBonusAdSpin;
        hint.IsActive = !watchAdButton.IsActive;
        spinForChipsButton.IsTooDear = resourcesData.CasinoChips < CasinoPrices.WHEEL;
        spinForFreeLabel.Text = LocalizationManager.GetKeyValue(
            "casino_next_free_spin", ("{time}", Notation.ShortDate(casinoData.wheelFreeSpinTimer.AccurateTimeLeft)));
    }
}
