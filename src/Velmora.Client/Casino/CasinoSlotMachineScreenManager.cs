namespace Velmora.Managers;

/// <summary>Three reels that stop one after the other. When the first two are equal, the last one takes its time.</summary>
public sealed partial class CasinoSlotMachineScreenManager : CasinoGameScreenManager
{
    private const double START_DISTANCE = 0.5;
    private const double FIRST_STOPS_AFTER = 1.7;
    private const double NEXT_STOPS_AFTER = 1.5;
    private const double LAST_STOPS_AFTER = 3.38;
    private const double HARD = 1.3;
    private const double SOFT = 2.2;
    private const double LOOP_BEGINS = 1.542;
    private const double LOOP_FADES = 0.6;
    private const double RESULT_AFTER = 0.8;
    private const double RESULT_SECONDS = 3;
    private const double MARQUEE_SPEED = 100;

    /// <summary>From so many times the bet on.</summary>
    private const int JACKPOT_TIMES = 50;

    private static readonly string[] landingSounds = ["SlotMachine_LandFirst", "SlotMachine_LandSecond", "SlotMachine_LandThird"];

    private readonly RoutineHandle idle = new();

    private static SlotBet bet => casinoData.bet;

    public void PlayWithResourceButton(int p_index)
    {
        casinoData.bet = SlotBet.All[p_index];
        for (var i = 0; i < currencySlots.Length; i++)
        {
            currencySlots[i].Rarity = i == p_index ? 5 : 0;
            Counters[i].IsActive = i == p_index;
        }

        SetBet(bet.Start);
    }

    public void BetMinusButton() => SetBet(Math.Max(bet.Lowest, casinoData.betValue - bet.Step));

    public void BetPlusButton() => SetBet(Math.Min(bet.Highest, casinoData.betValue + bet.Step));

    public void SpinButton()
    {
        if (CanPayBet())
        {
            Run(C_Spin());
        }
        else
        {
            AudioManager.PlaySound("SlotMachine_Negative");
        }
    }

    protected override void OnCreated()
    {
        WhileAlive(CasinoSO.OnCasinoPrepareResponse, () => slotMessageLabel.Text = casinoData.slotMachineWinnerMessage);
        slotMessageLabel.Text = casinoData.slotMachineWinnerMessage;
    }

    protected override void OnStarted() => PlayWithResourceButton(0);

    protected override void OnHidden()
    {
        base.OnHidden();
        AudioManager.StopSound("SlotMachine_SpinLoop", LOOP_FADES);
    }

    protected override void OnFrame()
    {
        slotMessageLabel.X -= MARQUEE_SPEED * Delta;
        if (slotMessageLabel.X < -slotMessageLabel.TextWidth)
        {
            slotMessageLabel.X = slotMessageLabel.Parent!.Width;
        }
    }

    /// <summary>If not, the player is shown where there is more of it.</summary>
    private static bool CanPayBet()
    {
        switch (bet.Currency)
        {
            case E_CurrencyType.gold:
                return resourcesData.CanPayGold(casinoData.betValue);
            case E_CurrencyType.cash when casinoData.betValue - resourcesData.Cash is > 0 and var missing:
                new ResourceExchange(p_cash: missing).Offer();
                return false;
            case E_CurrencyType.casino_chips:
                return CanPayChips(casinoData.betValue);
            default:
                return true;
        }
    }

    private async Routine C_Spin()
    {
        var spin = GameManager.API.CasinoSlotMachine(casinoData.betValue, bet);
        BeginGame();
        ShowPlaying(true);
        AudioManager.PlaySound("SlotMachine_StartButton");
        AudioManager.PlaySound("SlotMachine_SpinLoopStart");
        After(LOOP_BEGINS, () => PlayIfSeen("SlotMachine_SpinLoop"));
        double[] before = [.. reels.Select(reel => reel.Angle)];
        reels[0].Spin();
        await Wait.Seconds(START_DISTANCE);
        reels[1].Spin();
        await Wait.Seconds(START_DISTANCE);
        reels[2].Spin();
        await C_WaitForAnswer(spin);
        if (casinoData.slotsWinnerMatch is { } symbols)
        {
            await C_Land(symbols);
            await Wait.Seconds(RESULT_AFTER);
            ShowResult();
        }
        else
        {
            reels[1].Run(reels[1].C_StopOn(before[1], 1, HARD));
            reels[2].Run(reels[2].C_StopOn(before[2], 1, HARD));
            await reels[0].C_StopOn(before[0], 1, HARD);
            AudioManager.StopSound("SlotMachine_SpinLoop", LOOP_FADES);
            EndGame(p_wasPlayed: false);
            ShowPlaying(false);
        }
    }

    private async Routine C_Land(E_SlotMachineItem[] p_symbols)
    {
        for (var i = 0; i < reels.Length; i++)
        {
            var isTense = i == 2 && p_symbols[0] == p_symbols[1];
            var seconds = isTense ? LAST_STOPS_AFTER : i == 0 ? FIRST_STOPS_AFTER : NEXT_STOPS_AFTER;
            if (i == 2)
            {
                After(seconds - LOOP_FADES, () => AudioManager.StopSound("SlotMachine_SpinLoop", LOOP_FADES));
            }

            if (isTense)
            {
                Array.ForEach(lights, lamps => lamps.Chase(0.07));
                idle.Stop();
                ShowMessageBox("slot_machine_one_more", Palette.Gold);
            }

            await reels[i].C_StopOn(p_symbols[i], seconds, isTense ? SOFT : HARD);
            reels[i].Drop();
            PlayIfSeen(landingSounds[i]);
        }
    }

    private void ShowResult()
    {
        idle.Stop();
        var hasWon = casinoData.slotWonAmount > 0;
        Array.ForEach(lights, lamps => lamps.Play(hasWon ? CasinoLamps.Blink : CasinoLamps.Off, 0.2));
        ShowMessageBox(
            hasWon ? "slot_machine_won_prize_message" : "slot_machine_no_prize_message",
            hasWon ? Palette.PaleGold : Palette.Lavender,
            casinoData.slotWonAmount);
        if (hasWon)
        {
            ShowWin(
                new CasinoWheelPrizeData(bet.Item, casinoData.slotWonAmount),
                p_isJackpot: casinoData.slotWonAmount >= JACKPOT_TIMES * casinoData.betValue);
        }

        EndGame();
        ShowKeys(true);
        Run(C_BeIdleAgain(), idle, IfRunning.Replace);
    }

    /// <summary>What is hidden keeps its place, so the word stands still.</summary>
    private async Routine C_CountDots()
    {
        const char Blank = '\u00a0';
        var text = resultMessageLabel.Text;
        var word = text.TrimEnd('.', '…').Length;
        for (var dots = 0; ; dots = (dots + 1) % 4)
        {
            await Wait.Seconds(0.4);
            resultMessageLabel.Text = text[..Math.Min(word + dots, text.Length)].PadRight(text.Length, Blank);
        }
    }

    private async Routine C_BeIdleAgain()
    {
        await Wait.Seconds(RESULT_SECONDS);
        ShowPlaying(false);
    }

    private void ShowPlaying(bool p_state)
    {
        idle.Stop();
        ShowKeys(!p_state);
        foreach (var lamps in lights)
        {
            if (p_state)
            {
                lamps.Chase(0.15);
            }
            else
            {
                lamps.Play(CasinoLamps.Alternate, 0.5);
            }
        }

        if (p_state)
        {
            ShowMessageBox("spinning_ellipsis_upper", Palette.Cyan);
            Run(C_CountDots(), idle, IfRunning.Replace);
        }
        else
        {
            ShowTopPrize();
        }
    }

    private void ShowKeys(bool p_state) =>
        (spinButton.IsInteractable, betPanel.IsTouchable) = (p_state, p_state);

    private void SetBet(int p_value)
    {
        casinoData.betValue = p_value;
        betAmountLabel.Text = Notation.SpacedNumber(p_value);
        ShowTopPrize();
    }

    private void ShowTopPrize() => ShowMessageBox("slot_machine_top_prize", Palette.PaleGold, casinoData.betValue * SlotPay.All[0].Times);

    private void ShowMessageBox(string p_key, SKColor p_colour, int p_amount = 0)
    {
        resultMessageLabel.Style = resultMessageLabel.Style with { Colour = p_colour };
        resultMessageLabel.Text = LocalizationManager.GetKeyValue(p_key, ("{amount}", Notation.SpacedNumber(p_amount)));
    }
}
