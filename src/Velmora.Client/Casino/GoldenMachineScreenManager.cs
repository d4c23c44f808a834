namespace Velmora.Managers;

/// <summary>Gold for nothing, once in a while. Ten spins fill the bonus chest.</summary>
public sealed partial class GoldenMachineScreenManager : CasinoGameScreenManager
{
    private const double LEVER_SECONDS = 0.5;
    private const double SPIN_SECONDS = 10;
    private const double SOFTNESS = 2.2;

    /// <summary>In gold.</summary>
    private const int LEAST_JACKPOT = 50;

    /// <summary>In their order on the drum.</summary>
    private static readonly int[] prizes = [1, 3, 5, 7, 10, 25, 50, 100, 250];

    protected override string Music => "EmpireBackground";

    private static GoldMachineData machine => SharedData.goldMachineData;

    /// <summary>Who leaves a full chest behind takes it along.</summary>
    public override void Leave()
    {
        if (machine.IsChestFull && !IsPlaying)
        {
            OpenBonusChestButtonClicked();
        }
        else
        {
            base.Leave();
        }
    }

    protected override void OnCreated() => drum.NotchPassed = () => AudioManager.PlaySound("GoldMachineTick", p_stopWhilePlaying: true);

    protected override void OnShown()
    {
        base.OnShown();
        if (!IsPlaying)
        {
            drum.Angle = 0;
            Run(C_Prepare());
        }
    }

    private async Routine C_Prepare()
    {
        spinButton.IsWaiting = true;
        var request = GameManager.API.GoldMachinePrepare();
        await Wait.Until(() => request.IsOver);
        blankLabel.Text = machine.researchExtraOnGoldMachinePrepare ? LocalizationManager.GetKeyValue("n_a") : $"{prizes[0]}";
        spinButton.Text = LocalizationManager.GetKeyValue(
            machine.canSkipAd ? "gold_machine_spin_button_spin" : "gold_machine_spin_button_watch");
        ShowChest(p_seconds: 1.5f);
        spinButton.IsWaiting = false;
        spinButton.IsInteractable = !SharedData.IsGoldMachineBlocked;
    }

    private void SpinButton() => WatchAd(E_AdPlacement.goldmachine, machine.canSkipAd, SpinGold, p_left: base.Leave);

    private void SpinGold() => Run(C_SpinGoldMachine());

    private async Routine C_SpinGoldMachine()
    {
        var spin = GameManager.API.GoldMachineSpin();
        BeginGame();
        spinButton.IsInteractable = false;
        AudioManager.PlaySound("GoldMachineLeverPull");
        await Wait.Seconds(LEVER_SECONDS);
        var start = drum.Angle;
        drum.Spin();
        await Wait.Seconds(Spinner.WIND_UP_SECONDS);
        await C_WaitForAnswer(spin);
        if (machine.GoldMachinePrizeValue is not { } prize)
        {
            await drum.C_StopOn(start, p_seconds: 2, p_softness: 2);
            EndGame(p_wasPlayed: false);
            spinButton.IsInteractable = true;
            return;
        }

        await drum.C_StopOn(AngleOf(prize), SPIN_SECONDS - Spinner.WIND_UP_SECONDS, SOFTNESS);
        ShowChest(p_seconds: 0.5f);
        await Wait.Seconds(0.55);
        if (prize >= LEAST_JACKPOT)
        {
            ShowWin(new CasinoWheelPrizeData(E_ItemType.item_gold, prize), p_isJackpot: true);
            await Wait.Until(() => ScreensManager.Instance.currentScreenName != E_ScreenName.Jackpot);
        }
        else
        {
            ShowMessage($"+ {Notation.SpacedNumber(prize)}", E_ItemType.item_gold);
        }

        if (isScreenOpen)
        {
            flyingGold.ShowFlyingResourcesUI(prize, messagePlace);
            await Wait.Seconds(1);
        }

        EndGame();
        await Wait.Seconds(1);
        if (ScreensManager.Instance.CurrentScreen == this && !machine.IsChestFull)
        {
            base.Leave();
        }
    }

    private void OpenBonusChestButtonClicked()
    {
        base.Leave();
        GameManager.API.GoldenMachineBonusChestCollect();
    }

    /// <summary>A prize that isn't on the drum changes nothing about it.</summary>
    private double AngleOf(int p_prize) =>
        Array.IndexOf(prizes, p_prize) is >= 0 and var place ? place * 360.0 / prizes.Length : drum.Angle;

    private void ShowChest(float p_seconds)
    {
        var points = machine.bonusChestCounter;
        fillBar.AnimateFillBar((float)points / GoldMachineData.MAX_BAR_POINTS, p_seconds, points, GoldMachineData.MAX_BAR_POINTS, p_asInt: true);
        chest.Opacity = machine.IsChestFull ? 1 : 0.5;
        chest.IsTouchable = openButton.IsInteractable = machine.IsChestFull;
        barDescriptionLabel.Text = machine.IsChestFull
            ? LocalizationManager.GetKeyValue("open_your_bonus_chest")
            : LocalizationManager.GetMarkedValue("spin_for_a_bonus_chest", ("{number}", GoldMachineData.MAX_BAR_POINTS));
        if (machine.IsChestFull)
        {
            shine.Init(CHEST_SIZE);
        }
        else
        {
            shine.StopSequence();
        }
    }
}
