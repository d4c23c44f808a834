namespace Velmora.API.PVP;

/// <summary>A booster that somebody takes into a fight.</summary>
public sealed class TeamOverviewBooster
{
    public const int CAMPAIGN_MAX_AMOUNT = 5;

    /// <summary>Without "item_".</summary>
    public string name = "";

    /// <summary>In stars.</summary>
    public int rarity;

    /// <summary>How many the owner has.</summary>
    public int amount;

    /// <summary>How many can still be thrown in this fight.</summary>
    public int onBattleAmount;
    public int usedAmount;
    public bool used;

    /// <summary>Points of defence or per cent, whatever it changes.</summary>
    public float effect_value;

    /// <summary>What the owner's research has added.</summary>
    public int research_extra;

    public TeamOverviewBooster()
    {
    }

    public TeamOverviewBooster(E_ItemType p_item, float p_effect, int p_amount = 1)
    {
        name = WireWords.NameOf(p_item);
        (effect_value, amount, onBattleAmount) = (p_effect, p_amount, p_amount);
    }

    public E_ItemType Item => field is E_ItemType.item_unknown ? field = WireWords.Read<E_ItemType>($"item_{name}") : field;

    /// <summary>How many may be taken along.</summary>
    public int GetSelectedAmount(E_BattleType p_battle) =>
        p_battle is E_BattleType.pvp ? 1 : Math.Clamp(amount, 1, CAMPAIGN_MAX_AMOUNT);

    /// <summary>Takes it along into a new fight.</summary>
    public void SetBattleAmount(E_BattleType p_battle) =>
        (onBattleAmount, usedAmount, used) = (GetSelectedAmount(p_battle), 0, false);

    public void UseBooster()
    {
        onBattleAmount--;
        usedAmount++;
        used = onBattleAmount < 1;
    }
}
