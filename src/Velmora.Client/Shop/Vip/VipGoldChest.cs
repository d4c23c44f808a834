namespace Velmora.Managers;

/// <summary>Each level has one, which can be bought once.</summary>
public sealed class VipGoldChest : VipChestView
{
    public VipGoldChest()
        : base("vip_golden_chest", "chest_vip_golden", Tone.Gold)
    {
        button.Name = "buy_golden_chest";
        button.Asks = () => GameManager.API.BuyGoldenChest(ChestLevel);
    }

    protected override IReadOnlyList<ItemData> Content => SharedData.vipData.GetGoldenChestContent(ChestLevel);

    public static string ProductOf(int p_level) => $"vip_chest{p_level}";

    protected override void OnCreated() => WhileAlive(Till.OnPricesUpdated, ShowState);

    protected override void ShowState()
    {
        button.Text = Till.Current.PriceTextOf(ProductOf(ChestLevel));
        var isBought = !VipInfo.vipInfoResponse.golden_chest.Contains(ChestLevel);
        ShowState(
            ChestLevel > VipInfo.Level ? LocalizationManager.GetKeyValue("vip_gold_chest_unlock_at_level", ("{level}", ChestLevel))
            : isBought ? LocalizationManager.GetKeyValue("already_purchased_upper")
            : null,
            isBought);
    }
}
