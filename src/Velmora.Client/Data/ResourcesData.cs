namespace Velmora.Data;

/// <summary>
/// The player's wallet. The server owns every amount and sends new totals, which are stored in one of three forms.
/// Live: the counters roll at once. Roll: they roll when the flying icons land on them. Delayed: nobody hears of it
/// until the caller's reward animation is over and it calls RunDelayed.
/// </summary>
public sealed partial class ResourcesData
{
    public static readonly Signal OnCashModify = new();
    public static readonly Signal OnWeedModify = new();
    public static readonly Signal OnSteelModify = new();
    public static readonly Signal OnConcreteModify = new();
    public static readonly Signal OnGoldModify = new();
    public static readonly Signal OnResearchPointsModify = new();
    public static readonly Signal OnCorvanePowerModify = new();
    public static readonly Signal OnCasinoChipsModify = new();
    public static readonly Signal OnBossCoinsModify = new();

    // For those who test again whether something can now be paid.
    public static readonly Signal OnCashModifyCheck = new();
    public static readonly Signal OnResearchPointsModifyCheck = new();
    public static readonly Signal OnRespectPointsModifyCheck = new();
    public static readonly Signal OnBossCoinsModifyCheck = new();

    private static readonly Dictionary<E_ResourceType, Signal> mainEvents = new()
    {
        [E_ResourceType.Cash] = OnCashModify,
        [E_ResourceType.Weed] = OnWeedModify,
        [E_ResourceType.Steel] = OnSteelModify,
        [E_ResourceType.Concrete] = OnConcreteModify,
        [E_ResourceType.Gold] = OnGoldModify,
        [E_ResourceType.ResearchPoints] = OnResearchPointsModify,
        [E_ResourceType.RespectPoints] = OnRespectPointsModifyCheck,
        [E_ResourceType.CorvanePower] = OnCorvanePowerModify,
        [E_ResourceType.CasinoChips] = OnCasinoChipsModify,
        [E_ResourceType.BossCoins] = OnBossCoinsModify,
    };

    private readonly Dictionary<E_ResourceType, int> mainValues = mainEvents.Keys.ToDictionary(type => type, _ => 0);

    public int Cash => mainValues[E_ResourceType.Cash];

    public int Weed => mainValues[E_ResourceType.Weed];

    public int Steel => mainValues[E_ResourceType.Steel];

    public int Concrete => mainValues[E_ResourceType.Concrete];

    public int Gold => mainValues[E_ResourceType.Gold];

    public int ResearchPoints => mainValues[E_ResourceType.ResearchPoints];

    public int RespectPoints => mainValues[E_ResourceType.RespectPoints];

    public int CorvanePower => mainValues[E_ResourceType.CorvanePower];

    public int CasinoChips => mainValues[E_ResourceType.CasinoChips];

    public int BossCoins => mainValues[E_ResourceType.BossCoins];

    /// <summary>Raised when the counter of a main value should roll.</summary>
    public static Signal OnModify(E_ResourceType p_resourceType) => mainEvents[p_resourceType];

    /// <summary>A main value, or -1 for what is none.</summary>
    public int GetResourceValue(E_ResourceType p_resourceType) => mainValues.GetValueOrDefault(p_resourceType, -1);

    /// <summary>In gold, for this player: what it takes to have at once what still takes so long.</summary>
    public static int FinishCost(int p_secondsLeft) => TimeSkip.GoldCost(p_secondsLeft);

    /// <summary>Whether the player has so much gold. If not, the shop shows where there is some.</summary>
    public bool CanPayGold(int p_gold)
    {
        if (Gold >= p_gold)
        {
            return true;
        }

        MasterCanvasManager.Instance.OfferGold();
        return false;
    }

    /// <summary>The same for what is paid on the spot: the coins can be heard.</summary>
    public bool SpendGold(int p_gold)
    {
        if (!CanPayGold(p_gold))
        {
            return false;
        }

        if (p_gold > 0)
        {
            AudioManager.PlaySound("SpendGold");
        }

        return true;
    }

    public void ModifyCashLive(int p_value) => Set(E_ResourceType.Cash, p_value, OnCashModify, OnCashModifyCheck);

    public void ModifyCashRoll(int p_value) => Set(E_ResourceType.Cash, p_value, OnCashModifyCheck);

    public void ModifyDelayedCash(int p_value) => Set(E_ResourceType.Cash, p_value);

    public void RunDelayedCash() => OnCashModify.Raise();

    public void ModifyWeedLive(int p_value) => Set(E_ResourceType.Weed, p_value, OnWeedModify);

    public void ModifyWeedRoll(int p_value) => Set(E_ResourceType.Weed, p_value);

    public void ModifySteelLive(int p_value) => Set(E_ResourceType.Steel, p_value, OnSteelModify);

    public void ModifySteelRoll(int p_value) => Set(E_ResourceType.Steel, p_value);

    public void ModifyConcreteLive(int p_value) => Set(E_ResourceType.Concrete, p_value, OnConcreteModify);

    public void ModifyConcreteRoll(int p_value) => Set(E_ResourceType.Concrete, p_value);

    public void ModifyGoldLive(int p_value) => Set(E_ResourceType.Gold, p_value, OnGoldModify);

    public void ModifyGoldRoll(int p_value) => Set(E_ResourceType.Gold, p_value);

    public void ModifyDelayedGold(int p_value) => Set(E_ResourceType.Gold, p_value);

    public void RunDelayedGold() => OnGoldModify.Raise();

    public void ModifyResearchPointsLive(int p_value) =>
        Set(E_ResourceType.ResearchPoints, p_value, OnResearchPointsModify, OnResearchPointsModifyCheck);

    public void ModifyResearchPointsRoll(int p_value) =>
        Set(E_ResourceType.ResearchPoints, p_value, OnResearchPointsModifyCheck);

    public void ModifyDelayedResearchPoints(int p_value) => Set(E_ResourceType.ResearchPoints, p_value);

    public void RunDelayedResearchPoints() => OnResearchPointsModify.Raise();

    public void ModifyRespectPointsLive(int p_value) =>
        Set(E_ResourceType.RespectPoints, p_value, OnRespectPointsModifyCheck);

    /// <summary>The first time that the player is seen to be this strong is a milestone worth counting.</summary>
    public void ModifyCorvanePower(int p_value)
    {
        EventsManager.LogReach30KCP(p_value);
        Set(E_ResourceType.CorvanePower, p_value, OnCorvanePowerModify);
    }

    public void ModifyDelayedCorvanePower(int p_value) => Set(E_ResourceType.CorvanePower, p_value);

    public void RunDelayedCorvanePower() => OnCorvanePowerModify.Raise();

    public void ModifyCasinoChipsLive(int p_value) => Set(E_ResourceType.CasinoChips, p_value, OnCasinoChipsModify);

    public void ModifyDelayedCasinoChips(int p_value) => Set(E_ResourceType.CasinoChips, p_value);

    public void RunDelayedCasinoChips() => OnCasinoChipsModify.Raise();

    public void ModifyBossCoinsLive(int p_value) =>
        Set(E_ResourceType.BossCoins, p_value, OnBossCoinsModify, OnBossCoinsModifyCheck);

    private void Set(E_ResourceType p_resourceType, int p_value, params ReadOnlySpan<Signal> p_announcements)
    {
        mainValues[p_resourceType] = p_value;
        foreach (var announcement in p_announcements)
        {
            announcement.Raise();
        }
    }
}
