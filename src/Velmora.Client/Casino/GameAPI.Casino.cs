namespace Velmora.API;

/// <summary>The casino's games, all decided by the server. Who shows one waits for the request and finds the result in the store.</summary>
public sealed partial class GameAPI
{
    /// <summary>So many more. The counters don't know of them yet.</summary>
    public static readonly Signal<int> OnCasinoChipsPurchased = new();

    public WssRequest CasinoPrepare() => AskFor("casino_prepare", SharedData.casinoData.SetCasinoGeneralData);

    public WssRequest CasinoChipsProduce(BaseBuilding p_casino) => AskFor("casino_chips_produce", p_casino.Read);

    public WssRequest CasinoWheelOfFortune(E_CasinoGamesCurrency p_currency)
    {
        int? chips = p_currency == E_CasinoGamesCurrency.casino_chips ? CasinoPrices.WHEEL : null;
        SharedData.casinoData.wheelPrize = null;
        TakeBet(E_ItemType.item_casino_chips, chips ?? 0);
        return AskFor(
            "casino_wheel_of_fortune", SharedData.casinoData.UpdateCasinoWheelData, ("currency", p_currency), ("amount", chips));
    }

    public WssRequest CasinoSlotMachine(int p_bet, SlotBet p_rules)
    {
        SharedData.casinoData.slotsWinnerMatch = null;
        TakeBet(p_rules.Item, p_bet);
        return AskFor(
            "casino_slot_machine", SharedData.casinoData.SetSlotMachineWinResponse, ("bet", p_bet), ("currency", p_rules.Currency));
    }

    public WssRequest CasinoHigherLower(E_HigherLowerAction p_action, E_CasinoGamesCurrency p_currency = default)
    {
        SharedData.casinoData.hasHigherLowerAnswer = false;
        var isStart = p_action == E_HigherLowerAction.start;
        int? chips = isStart && p_currency == E_CasinoGamesCurrency.casino_chips ? CasinoPrices.HIGHER_LOWER : null;
        return AskFor(
            "casino_higher_lower",
            SharedData.casinoData.SetHigherLowerRoundData,
            ("action", p_action),
            ("currency", isStart ? p_currency : null),
            ("amount", chips));
    }

    public WssRequest PurchaseCasinoChips(int p_chipsAmount)
    {
        AudioManager.PlaySound("SpendGold");
        return AskFor(
            "casino_buy_chips",
            reply =>
            {
                var resources = SharedData.resourcesData;
                var gained = reply["casino_chips"] - resources.CasinoChips;
                resources.ModifyGoldLive(reply["gold"]);
                resources.ModifyDelayedCasinoChips(reply["casino_chips"]);
                OnCasinoChipsPurchased.Raise(gained);
            },
            TellPurchaseRefusal,
            ("amount", p_chipsAmount));
    }

    public WssRequest CasinoShopItems() => AskFor("casino_shop_items", SharedData.casinoData.SetCasinoShopData);

    /// <summary>What is left on the shelves the shop says anew, however it ends.</summary>
    public WssRequest CasinoShopBuy(string p_item) => AskFor(
        "casino_shop_buy",
        reply =>
        {
            ApplyTotals(reply);
            CasinoSO.UpdateShopBoughtIten(reply["content"]);
            ReadStorage(reply);
            CasinoShopItems();
        },
        refusal =>
        {
            TellPurchaseRefusal(refusal);
            CasinoShopItems();
        },
        ("item", p_item));

    public WssRequest CasinoCollectFreeChips() => AskFor("casino_collect_free_chips", reply =>
    {
        SharedData.casinoData.CollectShopFreeChips(reply["free_chips_in"]);
        ApplyTotals(reply);
    });

    /// <summary>It goes at once, the prize comes when it has been seen. A refusal brings the true total back.</summary>
    private static void TakeBet(E_ItemType p_currency, int p_bet)
    {
        if (p_bet > 0)
        {
            SharedData.resourcesData.ModifyConsumablesValue(p_currency, -p_bet);
        }
    }
}
