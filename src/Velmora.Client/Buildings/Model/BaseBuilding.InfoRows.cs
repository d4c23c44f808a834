using static Velmora.E_EmpireBuildingType;

namespace Velmora.Data;

/// <summary>A line about a building: what, and how much.</summary>
public readonly record struct ObjectInfoItem(string objectInfoPrefix, string objectInfoValue);

/// <summary>What the info and upgrade screens tell of a building.</summary>
public sealed partial class BaseBuilding
{
    public IEnumerable<ObjectInfoItem> InfoRows() =>
        InfoValues().Prepend((Key: "corvane_power", Value: Number(CurrentLevel.CorvanePower)))
            .Select(row => new ObjectInfoItem(LabelOf(row.Key), row.Value));

    /// <summary>This level beside the next one.</summary>
    public IEnumerable<ObjectInfoItem> UpgradeRows() =>
    [
        new(LabelOf("level"), $"{BuildingLevel} <sprite=0><color=white> {BuildingLevel + 1}"),
        .. UpgradeValues().Prepend(("corvane_power", level => level.CorvanePower)).Select(row =>
            new ObjectInfoItem(LabelOf(row.Key), $"{Notation.UpgradeInfoValue(row.Read(CurrentLevel), row.Read(NextLevel))}{UnitOf(row.Key)}")),
    ];

    private static string Number(int p_value) => Notation.SpacedNumber(p_value);

    /// <summary>Of what isn't counted in pieces.</summary>
    private static string UnitOf(string p_key) => p_key == "timer_help_duration" ? $" {LocalizationManager.GetKeyValue("s")}" : "";

    private string LabelOf(string p_key) => p_key == "resource_protection_capacity"
        ? LocalizationManager.GetKeyValue(p_key, ("{resource}", StoredResource))
        : LocalizationManager.GetKeyValue(p_key);

    private IEnumerable<(string Key, string Value)> InfoValues() => buildingType switch
    {
        headquarter => [("daily_cash_bonus", Number(CurrentLevel.CollectBonus)), NextBonus],
        simple_house => [("5m_cash_bonus", Number(CurrentLevel.CollectBonus)), NextBonus],
        simple_villa => [("1h_cash_bonus", Number(CurrentLevel.CollectBonus)), NextBonus],
        weed_farm or concrete_factory or steel_factory =>
            ProduceValues().Select(row => (row.Key, Number(row.Read(CurrentLevel)))),
        city_block =>
        [
            ("weed_demand_per_hour", Number(CurrentLevel.HourlyDemand)),
            ("weed_price", Number(CurrentLevel.SellPrice)),
            ("cash_capacity", $"{Number(stock)} / {Number(CurrentLevel.CashCapacity)}"),
            ("weed_in_stock", Notation.TrimNumber(SharedData.resourcesData.Weed, E_ValueTrimType.Over1M)),
        ],
        builders_hut => [("builders_available", SharedData.builderManagement.AvailableBuildersInfoData)],
        weapon_storage or boss_mansion =>
        [
            ($"{Collection}_collected", Number(collectedValue)),
            ($"corvane_power_{Collection}", Number(collectionPower)),
            ($"duplicate_{Collection}_stored", $"{Number(duplicateValue)} / {Number(CurrentLevel.DuplicateCapacity)}"),
        ],
        casino =>
        [
            ("casino_chips_per_hour", Number(CurrentLevel.ChipsPerHour)),
            ("casino_chips_capacity", $"{Number(stock)} / {Number(CurrentLevel.ChipsCapacity)}"),
        ],
        assembly_point =>
        [
            ("max_timer_helps", Number(CurrentLevel.TimerHelps)),
            ("timer_help_duration", Notation.ShortDate(CurrentLevel.TimerHelpDuration)),
        ],
        boss_training_camp =>
        [
            ("available_trainings", Number(CurrentLevel.AvailableTrainings)),
            ("boss_coin_capacity", $"{Number(SharedData.resourcesData.BossCoins)} / {Number(CurrentLevel.BossCoinCapacity)}"),
        ],
        library => [("daily_books", Number(dailyBooks)), ("next_books_in", NextBonus.Value)],
        _ when IsPrestige => [("daily_research_points", Number(CurrentLevel.CollectBonus)), NextBonus],
        _ when IsDecoration => [("respect", Number(CurrentLevel.Respect))],
        _ => UpgradeValues().Select(row => (row.Key, Number(row.Read(CurrentLevel)))),
    };

    private (string Key, string Value) NextBonus =>
        ("next_bonus_in", CanCollect ? LocalizationManager.GetKeyValue("collect_now") : Notation.ShortDate(ProduceTime));

    private IEnumerable<(string Key, Func<BuildingLevel, int> Read)> UpgradeValues() => buildingType switch
    {
        headquarter => [("daily_cash_bonus", level => level.CollectBonus)],
        simple_house => [("5m_cash_bonus", level => level.CollectBonus)],
        simple_villa => [("1h_cash_bonus", level => level.CollectBonus)],
        research_lab => [("available_researches", level => level.CollectBonus)],
        workshop => [("available_boosters", level => level.CollectBonus)],
        weed_farm or concrete_factory or steel_factory => ProduceValues(),
        city_block => [("weed_demand_per_hour", level => level.HourlyDemand), ("cash_capacity", level => level.CashCapacity)],
        weapon_storage => [("duplicate_weapon_storage", level => level.DuplicateCapacity)],
        boss_mansion => [("duplicate_boss_storage", level => level.DuplicateCapacity)],
        hospital or weapon_repair_shop =>
        [
            (buildingType == hospital ? "hospital_beds" : "weapon_slots", level => level.RecoverySlots),
            ("defense_power_per_min_new", level => Bonus(level.RecoveryPerMinute)),
        ],
        assembly_point =>
            [("max_timer_helps", level => level.TimerHelps), ("timer_help_duration", level => level.TimerHelpDuration)],
        boss_training_camp =>
            [("available_trainings", level => level.AvailableTrainings), ("boss_coin_capacity", level => level.BossCoinCapacity)],
        casino =>
            [("casino_chips_per_hour", level => level.ChipsPerHour), ("casino_chips_capacity", level => level.ChipsCapacity)],
        _ when buildingType.IsStorehouse =>
            [("resource_protection_capacity", level => level.ProtectionCapacity)],
        _ => [],
    };

    /// <summary>The shortest and the longest production.</summary>
    private IEnumerable<(string Key, Func<BuildingLevel, int> Read)> ProduceValues()
    {
        var tiers = ProduceTiers.Of(buildingType);
        return
        [
            ($"{buildingType}_info_grow_amount_{tiers[0]}m", level => Bonus(level.Produce(tiers[0]))),
            ($"{buildingType}_info_grow_amount_24h", level => Bonus(level.Produce(tiers[^1]))),
        ];
    }
}
