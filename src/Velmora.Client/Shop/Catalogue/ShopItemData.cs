namespace Velmora.Data;

/// <summary>Something on the shelves of the shop, for gold.</summary>
public abstract class ShopItemData(int p_goldCost)
{
    public readonly int itemGoldCost = p_goldCost;

    public abstract string ItemName { get; }

    public abstract Look ItemSprite { get; }

    /// <summary>What stands on the picture.</summary>
    public virtual string Tag => "";

    /// <summary>Asks the server for it.</summary>
    public abstract WssRequest Buy();

    public abstract void Explain();

    protected static void Explain(string p_description) =>
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(p_description);
}

public sealed class CashItemData(int p_index, int p_cash, int p_gold) : ShopItemData(p_gold)
{
    public readonly E_CashPack packType = (E_CashPack)p_index;

    public override string ItemName => LocalizationManager.GetKeyValue("cash_pack", ("{amount}", Notation.SpacedNumber(p_cash)));

    public override Look ItemSprite => GameLocalDatabase.GetCashPackSprite(packType);

    public override WssRequest Buy() => GameManager.API.ShopBuyCash(packType);

    public override void Explain() => Explain(LocalizationManager.GetKeyValue("item_description_cash_pack"));
}

/// <summary>A thing for the bag.</summary>
/// <param name="p_type">What it is.</param>
/// <param name="p_request">Boosters and other things are asked for by different names.</param>
/// <param name="p_gold">What it costs.</param>
public sealed class ThingItemData(E_ItemType p_type, string p_request, int p_gold) : ShopItemData(p_gold)
{
    public override string ItemName => LocalizationManager.GetKeyValue($"{p_type}");

    public override Look ItemSprite => GameLocalDatabase.GetItemSprite(p_type);

    public override WssRequest Buy() => GameManager.API.ShopBuyThing(p_request, p_type);

    public override void Explain() => Explain(LocalizationManager.GetItemDescription(p_type));
}

public sealed class ShieldItemData(E_ItemType p_type, int p_hours, int p_gold) : ShopItemData(p_gold)
{
    public override string ItemName => LocalizationManager.GetKeyValue($"{p_type}");

    public override Look ItemSprite => GameLocalDatabase.GetItemSprite(p_type);

    public override string Tag => Notation.HoursShortDate(p_hours);

    public override WssRequest Buy() => GameManager.API.ShopBuyShield(p_type);

    public override void Explain()
    {
        SharedData.shieldTimeBuyed = p_hours;
        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.ShieldInfo);
    }
}
