namespace Velmora.Data;

/// <summary>A boss who can be recruited.</summary>
public sealed record BossData(E_BossType bossType, E_AttributeColor bossColorType, int bossRarityValue, int maxAttack, int maxDefense)
{
    public const string MONTH_TAG = "boss_tag_month";

    /// <summary>Comes only this month.</summary>
    public bool IsBossOfTheMonth { get; init; }

    /// <summary>Was the guest of another month.</summary>
    public bool WasBossOfTheMonth { get; init; }

    public bool IsFromCampaign { get; init; }

    public string bossName => LocalizationManager.GetKeyValue($"{bossType}");

    public int Power => maxAttack + maxDefense;

    /// <summary>Why this one is special; nothing for the others.</summary>
    public string TagKey => IsBossOfTheMonth ? MONTH_TAG : WasBossOfTheMonth ? "boss_tag_former" : IsFromCampaign ? "boss_tag_campaign" : "";

    public static BossData Read(JSONNode p_boss) => new(
        WireWords.Read<E_BossType>($"boss_{p_boss["name"]}"),
        WireWords.Read<E_AttributeColor>(p_boss["color"]),
        p_boss["rarity"],
        p_boss["max_attack"],
        p_boss["max_defence"])
    {
        IsBossOfTheMonth = p_boss["botm"] == "current",
        WasBossOfTheMonth = p_boss["botm"] == "previous",
        IsFromCampaign = p_boss["campaign"] == "las_vegas",
    };
}
