namespace Velmora.Managers;

/// <summary>All energy for the campaign at once: for a flask, or for gold.</summary>
public sealed partial class CampaignRefillEnergyScreenManager : BaseScreenManager
{
    private static readonly string flask = WireWords.NameOf(E_ItemType.item_campaign_energy_flask);

    private readonly AnimatedCharacterManager animatedCharacter;
    private readonly Button useEnergyFlaskButton, payGoldButton;
    private readonly Label youOwnLabel;

    private WssRequest? request;

    public static void Open() => ScreensManager.Instance.ShowScreen(E_ScreenName.CampaignRefillEnergy);

    protected override void OnCreated() => WhileAlive(GameAPI.onCampaignRefillReceived, RefillEnergyCallback);

    protected override void OnShown()
    {
        animatedCharacter.ShowMascot(true);
        var flasks = SharedData.resourcesData.GetItemAmount(E_ItemType.item_campaign_energy_flask);
        useEnergyFlaskButton.IsInteractable = flasks > 0;
        youOwnLabel.Text = LocalizationManager.GetKeyValue(
            "campaign_refill_you_own", ("{num}", $"<color=#8ddbd9>{Notation.SpacedNumber(flasks)}</color>"));
    }

    protected override void OnHidden() => animatedCharacter.ShowMascot(false);

    private static void Say(string p_key) =>
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(LocalizationManager.GetKeyValue(p_key));

    private WssRequest? UseFlaskButtonClicked() => Ask(flask);

    private WssRequest? PayGoldButtonClicked() => Ask("gold");

    /// <summary>One way is enough.</summary>
    private WssRequest? Ask(string p_currency)
    {
        if (SharedData.campaignInfo.IsEnergyFull)
        {
            Say("campaign_energy_already_full");
            return null;
        }

        if (request is { IsOver: false })
        {
            return null;
        }

        return p_currency == flask || SharedData.resourcesData.SpendGold(CampaignPrices.REFILL_ENERGY)
            ? request = GameManager.API.CampaignRefillEnergy(p_currency)
            : null;
    }

    private void RefillEnergyCallback()
    {
        Say("campaign_energy_fully_refilled");
        if (ScreensManager.Instance.CurrentScreen == this)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }
}
