namespace Velmora.Managers;

/// <summary>There is one every day, of the player's own level.</summary>
public sealed class VipFreeChest : VipChestView
{
    public VipFreeChest()
        : base("vip_free_every_day", "chest_vip_free", Tone.Green, "claim_button")
    {
        button.Name = "claim_free_chest";
        button.Asks = () => GameManager.API.VIPChestCollect();
    }

    protected override IReadOnlyList<ItemData> Content => SharedData.vipData.GetFreeChestContent(ChestLevel);

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, ShowState);

    protected override void ShowState()
    {
        var isOwn = ChestLevel == VipInfo.Level;
        ShowState(
            !isOwn ? LocalizationManager.GetKeyValue("vip_level_only", ("{level}", ChestLevel))
            : VipInfo.FreeChestAvailable ? null
            : Notation.ShortDate(VipInfo.NextDayTimeLeft),
            p_isEmpty: isOwn && !VipInfo.FreeChestAvailable);
    }
}
