namespace Velmora.Managers;

/// <summary>What is there only at times: the golden machine's next turn, and gold on sale.</summary>
public sealed class SideBarTopRightManager : Column
{
    public static readonly Signal OnSaleStarts = new();
    public static readonly Signal OnSaleFinished = new();

    private readonly HudShortcut saleButtonObject;

    public SideBarTopRightManager()
    {
        Gap = 40;
        Children =
        [
            new HudShortcut("machine", E_ScreenName.GoldenMachine)
            {
                Countdown = () => SharedData.goldMachineCountdownTimer.AccurateTimeLeft,
                ReadyKey = "gold_machine_spin_button_spin",
                RestsMeanwhile = true,
            },
            saleButtonObject = new HudShortcut("gold", E_ScreenName.ShopGoldTab)
            {
                IsActive = false,
                IsGold = true,
                Countdown = () => SharedData.saleEndTimeSeconds.AccurateTimeLeft,
            },
        ];
    }

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.OnUserDataReceived, UpdateUI);
        WhileAlive(GameManager.OnTimersUpdate, UpdateUI);
    }

    protected override void OnStarted() => UpdateUI();

    private void UpdateUI()
    {
        var isSaleActive = SharedData.IsSaleActive;
        if (saleButtonObject.IsActive != isSaleActive)
        {
            saleButtonObject.IsActive = isSaleActive;
            (isSaleActive ? OnSaleStarts : OnSaleFinished).Raise();
        }
    }
}
